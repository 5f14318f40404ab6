/*
 * Tests the panel that stops the game: what brings it up, what its buttons do and which errors are
 * kept. Errors come from the log, from exceptions that leave the main loop and from calls of the
 * host between frames, and they must end in IsStopped. Since the base class fails a test that
 * leaves errors behind, those that provoke some call TakeErrors. Complaining adds an error while a
 * warning is being handled.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

using Panel = UtilityPanelManager.UtilityPanelType;

public sealed class UtilityPanelTests : GameTest
{
    /// <summary>
    /// Both halves matter: the game must stand still and the panel must be there to say why.
    /// </summary>
    bool IsStopped => !game.active && game.gameSceneManager.IsUtilityPanelVisible();

    LanguageManager texts => game.languageManager;

    public UtilityPanelTests() => OpenHub();

    [Fact]
    public void The_button_starts_everything_anew()
    {
        var before = game;
        hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.Skins);
        Frames(5);
        game.utilityPanelManager.ShowUtilityPanel(Panel.ConnectionLost);
        Press(texts.restartButtonText);
        OpenHub();

        // The game property follows the run, so after the restart it gives a new manager, while
        // the local variable holds the old one.
        Assert.NotSame(before, game);
        Assert.Equal([run.root], host.stage.root.Children);
        Assert.False(game.gameSceneManager.IsUtilityPanelVisible());
        Press(texts.skinsTitle);
        Frames(5);
        Assert.IsType<Skins>(hub.tabsSceneManager.currentScene);
    }

    [Fact]
    public void The_panel_stops_the_game_even_when_saving_fails_and_complains()
    {
        game.player.heroId = 1;
        game.player.gadabout = null!; // whatever saves the player now fails
        run.log.handler = new Complaining(run.log);

        game.utilityPanelManager.ShowUtilityPanel(Panel.Maintenance);

        Assert.True(IsStopped);
        Assert.Contains(texts.maintenanceText, ShownTexts());
        Assert.NotEmpty(TakeErrors());
    }

    [Theory]
    [InlineData(LanguageManager.Language.English)]
    [InlineData(LanguageManager.Language.Polish)]
    public void Every_notice_fits_its_panel(LanguageManager.Language language)
    {
        texts.OnStart(language);
        foreach (var panel in Enum.GetValues<Panel>().Skip(1))
        {
            game.utilityPanelManager.ShowUtilityPanel(panel);
            host.Frame();
            Assert.All(game.utilityPanelManager.ultilityPanel.FindAll<Label>(), label => Assert.True(label.Fits, label.Text));
        }
    }

    [Fact]
    public void An_outdated_game_leaves_for_its_page()
    {
        game.utilityPanelManager.ShowUtilityPanel(Panel.InvalidVersion);
        Assert.Equal(GameManager.RestartGameStatus.None, game.restartGameStatus);
        Press(texts.updateButtonText);

        // This button opens the store page and quits instead of restarting.
        Assert.Equal((run.settings.StoreUrl, true), (host.OpenedAddress, host.HasQuit));
    }

    [Fact]
    public void Two_errors_in_one_frame_are_both_kept()
    {
        var mainLoop = host.MainLoop;
        // Wrapped around the real loop: an error is logged before it and an exception thrown after
        // it, within one frame. The warning must not be kept.
        host.MainLoop = () =>
        {
            run.log.Warning("nothing to worry about");
            run.log.Error("one");
            mainLoop();
            throw new InvalidOperationException("two");
        };
        host.Frame();

        Assert.True(IsStopped);
        Assert.Equal(["one", "InvalidOperationException: two"], KeptErrors());
        Assert.Equal(KeptErrors(), TakeErrors());
    }

    [Fact]
    public void An_error_from_another_thread_is_shown_in_the_next_frame_with_its_own_time()
    {
        // Taken before the thread logs. The clock then jumps an hour before the frame shows the
        // error, so a time stamped at display would be 3600 seconds off.
        uint time = DateUtil.DateTimeToSeconds(game.rules.clock.GetPhoneUtcTimeTruncatedToSeconds());
        var thread = new Thread(() => run.log.Error("far away"));
        thread.Start();
        thread.Join();
        // The error has been logged, but the panel waits for the next frame.
        Assert.False(IsStopped);

        rehearsal.time.Skip(TimeSpan.FromHours(1));
        host.Frame();

        Assert.True(IsStopped);
        Assert.Equal(time, game.storageManager.LoadExceptions()!.exceptions.Single().exceptionDateTime);
        Assert.Equal(["far away"], TakeErrors());
    }

    [Fact]
    public void An_error_in_what_the_host_calls_between_frames_is_shown_too()
    {
        game.player.heroId = 1;
        game.player.gadabout = null!;
        // Pausing saves the player, which fails here; no frame runs before the checks.
        host.PauseChanged(true);

        Assert.True(IsStopped);
        Assert.Single(TakeErrors());
    }

    IEnumerable<string> KeptErrors() => game.storageManager.LoadExceptions()!.exceptions.Select(error => error.logString);

    /// <summary>Answers each warning with an error.</summary>
    sealed class Complaining(Logger log) : ILogHandler
    {
        public void Log(LogType type, string message)
        {
            // Only warnings are answered, so the error logged here brings no further one.
            if (type == LogType.Warning) log.Error(message);
        }

        public void LogException(Exception exception) { }
    }
}
