namespace Quenmara;

public sealed partial class Player
{
    /// <summary>Adds a loose gem of a level, from 1 on.</summary>
    public void AddGem(uint level, bool forceNotificationsDisabled) { }
}
