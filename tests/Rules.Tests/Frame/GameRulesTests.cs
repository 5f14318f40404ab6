/*
 * Checks that separate GameRules objects share no player state and that frames can run before a
 * player is loaded.
 */
namespace Quenmara.Tests;

public sealed class GameRulesTests
{
    [Fact]
    public void Two_games_run_side_by_side()
    {
        var first = TestRules.Create();
        var second = TestRules.Create();
        first.player.AddDiamond(5);
        Assert.Same(first, first.player.rules);
        Assert.Equal(0u, second.player.diamond);
    }

    [Fact]
    public void Frames_run_before_a_player_is_loaded()
    {
        var rules = TestRules.Create();
        // The test fails if one of these updates throws or leaves a player loaded.
        rules.clock.OnUpdate(rules.player.IsPlayerLoaded());
        rules.playerManager.OnUpdate(force: false);
        rules.advisorManager.OnUpdate(force: false);
        Assert.False(rules.player.IsPlayerLoaded());
    }
}
