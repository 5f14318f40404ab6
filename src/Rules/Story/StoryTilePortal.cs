namespace Quenmara;

/// <summary>The way out of a map, and into the next one.</summary>
public sealed class StoryTilePortal(StoryTilePortal.Type type) : StoryTileExtension
{
    public enum Type : byte { CompleteIntro, CompleteRift }

    public readonly Type type = type;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Portal;
}
