namespace Quenmara;

public sealed partial class PlayerWorld
{
    public bool AreAllBuildingsAtCurrentMaxLevels() => false;
}
