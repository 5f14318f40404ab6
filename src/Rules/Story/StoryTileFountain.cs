namespace Quenmara;

/// <summary>Gives back fitness that minions lost in a rift. One that finds nothing to heal runs dry all the same.</summary>
public sealed partial class StoryTileFountain(StoryTileFountain.Type type) : StoryTileFind
{
    public readonly Type type = type;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Fountain;

    public override void Collect(DateTime now, Player player)
    {
        if (player.storyInfo.riftInfo.ApplyFountain(type)) player.rules.OnCardsChanged();
    }
}
