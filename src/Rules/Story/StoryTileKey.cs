/*
 * Collecting it adds one key to the player's story info, in one of the colours that StoryTileGate
 * defines.
 */
namespace Quenmara;

/// <summary>Opens one gate of its colour.</summary>
public sealed class StoryTileKey(StoryTileGate.Type type) : StoryTileFind
{
    public readonly StoryTileGate.Type type = type;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Key;

    public override void Collect(DateTime now, Player player) => player.storyInfo.AddKey(type);
}
