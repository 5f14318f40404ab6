namespace Quenmara;

public sealed partial class StoryInfo
{
    public enum Chapter : uint { Introduction, Rifts }

    /// <summary>Whether an enemy offers an extra reward, and whether the player has switched it on.</summary>
    public enum ExtraRewardStatus : uint { Disabled, Off, On }
}
