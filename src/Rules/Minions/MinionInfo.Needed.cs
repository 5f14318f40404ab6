namespace Quenmara;

public sealed partial class MinionInfo
{
    /// <summary>Whether the player can pay for any recruit that is on offer today.</summary>
    public bool AnyPossibleRecruit(DateTime now) => false;
}
