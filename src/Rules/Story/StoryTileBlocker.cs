namespace Quenmara;

/// <summary>Stands in the way for good.</summary>
public sealed class StoryTileBlocker : StoryTileExtension
{
    public override StorySceneState GetNextStorySceneState() => StorySceneState.TileBlocked;
}
