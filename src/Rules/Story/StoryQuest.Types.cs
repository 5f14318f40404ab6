namespace Quenmara;

public sealed partial class StoryQuest
{
    /// <summary>In the order in which they follow one another. Count stands for none left.</summary>
    public enum Id : byte { Chapter1_FiveGates, Chapter1_AncientTablet, Count }
}
