namespace Quenmara;

/// <summary>Raises the stamina that the hero can hold.</summary>
public sealed class StoryTileMaxStamina : StoryTileFind
{
    public override StorySceneState GetNextStorySceneState() => StorySceneState.MaxStamina;

    public override void Collect(DateTime now, Player player) => player.storyInfo.LevelUpStaminaGenerator();
}
