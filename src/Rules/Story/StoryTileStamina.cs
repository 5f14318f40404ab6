/*
 * Adds stamina to the player's story info when collected, with the amount looked up by rift and
 * uniqueId.
 */
namespace Quenmara;

/// <summary>Strengthens the hero, even beyond what he can hold.</summary>
public sealed class StoryTileStamina(uint uniqueId) : StoryTileFind(uniqueId)
{
    public static readonly uint[] IntroConfigurations = [20, 10, 10, 10, 10, 10, 10];

    /// <summary>By rift.</summary>
    public static readonly uint[][] RiftConfigurations = [[10], [10], [10], [10]];

    /// <summary>
    /// Each rift has a single row, so there only uniqueId 0 works; the introduction takes 0 to 6.
    /// </summary>
    public uint value => GetRow(IntroConfigurations, RiftConfigurations);

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Stamina;

    public override void Collect(DateTime now, Player player) => player.storyInfo.AddStamina(now, value);
}
