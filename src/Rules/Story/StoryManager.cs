namespace Quenmara;

/// <summary>What of the story map outlives a visit of its screen.</summary>
public sealed class StoryManager
{
    public bool storyPlayerHeroRebuiltRequired;

    /// <summary>Where the hero stands.</summary>
    public StoryTile? currentStoryTile;

    /// <summary>What the player is dealing with. A combat that begins while it is set is a story combat.</summary>
    public StoryTile? clickedStoryTile;
}
