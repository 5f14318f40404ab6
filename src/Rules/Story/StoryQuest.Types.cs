namespace Quenmara;

public sealed partial class StoryQuest
{
    public enum Id : byte { Chapter1_FiveGates, Chapter1_AncientTablet, Count }
}
