/*
 * A gate only carries its colour and orientation; unlike the finds it has no Collect, and a tap
 * leads to StorySceneState.Gate.
 */
namespace Quenmara;

/// <summary>Opens with a key of its colour.</summary>
public sealed partial class StoryTileGate(StoryTileGate.Type type, StoryTileGate.Orientation orientation) : StoryTileExtension
{
    public readonly Type type = type;
    public readonly Orientation orientation = orientation;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Gate;
}
