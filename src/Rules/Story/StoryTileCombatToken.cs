/*
 * Gives the player tickets for duels: value takes their number from the table of the introduction
 * or of the rifts, and Collect books them in pvpInfo with the given time.
 */
namespace Quenmara;

/// <summary>Tickets for duels.</summary>
public sealed class StoryTileCombatToken(uint uniqueId) : StoryTileFind(uniqueId)
{
    public static readonly uint[] IntroConfigurations = [1, 1, 1, 1];

    /// <summary>By rift.</summary>
    public static readonly uint[][] RiftConfigurations = [[1, 1], [1, 1], [1, 1], [1, 1]];

    public uint value => GetRow(IntroConfigurations, RiftConfigurations);

    public override StorySceneState GetNextStorySceneState() => StorySceneState.CombatToken;

    public override void Collect(DateTime now, Player player) => player.pvpInfo.AddTicket(now, value);
}
