namespace Quenmara;

/// <summary>Pays for the extra rewards that some enemies offer.</summary>
public sealed partial class StoryTilePowerCrystal(StoryTilePowerCrystal.Type type) : StoryTileFind
{
    public readonly Type type = type;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.PowerCrystal;

    public override void Collect(DateTime now, Player player) => player.storyInfo.AddPowerCrystal(type);
}
