/*
 * Covers what a running game does when its window is paused, resumed or quit, and whether two
 * games can live side by side. Time comes from the rehearsal and moves by hand with Skip, so five
 * hours away cost nothing. The constructor opens the hub, gives the player an id and tells the
 * clock that a player was loaded.
 */
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class GameRunTests : GameTest
{
    static readonly TimeSpan Away = TimeSpan.FromHours(5);

    DateTime Now => game.rules.clock.CurrentDateTime;

    /// <summary>
    /// Read from storage, not from the player in memory, so it shows what was really saved; without
    /// a saved player it counts from zero seconds.
    /// </summary>
    DateTime LastActive => DateUtil.SecondsToDateTime(game.storageManager.LoadPlayer()?.lastActive ?? 0);

    public GameRunTests()
    {
        OpenHub();
        game.player.heroId = 1;
        game.rules.clock.OnPlayerLoaded(Now);
    }

    [Fact]
    public void A_minimised_window_notes_the_time_and_has_the_right_one_when_it_is_back()
    {
        var left = Now;
        host.PauseChanged(true);
        Assert.Equal(left, LastActive);

        rehearsal.time.Skip(Away);
        host.PauseChanged(false);
        Assert.Equal(left + Away, Now);
    }

    [Fact]
    public void Nothing_is_noted_any_more_once_a_panel_has_stopped_the_game()
    {
        var stopped = Now;
        game.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.ConnectionLost);
        rehearsal.time.Skip(Away);
        host.PauseChanged(true);
        host.PauseChanged(false);
        host.Quit();

        // Showing the panel saved the player; pausing, returning and quitting five hours later
        // must not.
        Assert.Equal(stopped, LastActive);
    }

    [Fact]
    public void Every_rehearsal_has_the_same_new_player()
    {
        using var other = new Rehearsal(width: 192, height: 108);
        Screens.OpenHub(other.host, other.run);
        Assert.Equal(game.player.userId, other.game.player.userId);
        Assert.Equal(game.player.bestItems, other.game.player.bestItems);
    }

    [Fact]
    public void Two_games_side_by_side_know_nothing_of_each_other()
    {
        using var other = new Rehearsal("pl", 192, 108);
        Screens.OpenHub(other.host, other.run);
        other.game.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.ConnectionLost);
        // One game restarts while the other stands stopped; neither may take over state or
        // language from the other.
        game.Restart();
        host.Frame();
        OpenHub();

        Assert.Equal((true, false), (game.active, other.game.active));
        Assert.Equal((LanguageManager.Language.English, LanguageManager.Language.Polish), (game.languageManager.language, other.game.languageManager.language));
        Assert.True(other.game.gameSceneManager.IsMainSceneLoaded());
    }
}
