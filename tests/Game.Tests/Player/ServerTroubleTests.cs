/*
 * Puts a Road between the game and the rehearsal server and lets accidents happen on it. While
 * road.accident is set, it decides what becomes of a request: it may call arrive to let the server
 * handle it, and may answer, wait or throw instead. Most tests open the hub, set an accident,
 * save, and run until the stored save is gone or a panel shows. StartElsewhere then starts another
 * game on the same data folder and server to see what has survived.
 */
using System.Net;
using Quenmara.Engine;
using Quenmara.Server;
using Quenmara.Tools;
using Panel = Quenmara.UtilityPanelManager.UtilityPanelType;

namespace Quenmara.Tests;

/// <summary>Whatever happens between the game and its server, nothing is lost and the player is told.</summary>
public sealed class ServerTroubleTests : GameTest
{
    readonly Road road = new();

    /// <summary>
    /// The base constructor has to run first, as it supplies run and rehearsal. The network is
    /// replaced before a test starts the host, so the requests of the game's start take the road
    /// too.
    /// </summary>
    public ServerTroubleTests() : base(new GameSettings { DataFolder = Directory.CreateTempSubdirectory("quenmara-").FullName }) =>
        run.network = new Network(rehearsal.server.UrlPrefix, rehearsal.time, road);

    public override void Dispose()
    {
        // The game goes first, then the folder it keeps its data in.
        base.Dispose();
        Directory.Delete(run.settings.DataFolder!, true);
    }

    [Theory]
    [InlineData(HttpStatusCode.InternalServerError, "", Panel.ConnectionLost)]
    [InlineData(HttpStatusCode.Unauthorized, "", Panel.ConnectionLost)]
    [InlineData(HttpStatusCode.NotFound, "", Panel.Maintenance)]
    [InlineData(HttpStatusCode.OK, "<html>Log in to the hotel's network</html>", Panel.ConnectionLost)]
    [InlineData(HttpStatusCode.OK, "{\"code\":-101}", Panel.InvalidVersion)]
    [InlineData(null, "", Panel.ConnectionLost)] // no answer at all
    public void A_start_without_a_player_ends_in_the_panel_that_says_why(HttpStatusCode? status, string body, Panel panel)
    {
        rehearsal.waitsForServer = status != null;
        road.accident = async (_, aborted) =>
        {
            // Ends only when the request is aborted, and then by throwing, so the line below never
            // reads a status that is null.
            if (status == null) await Task.Delay(Timeout.Infinite, aborted);
            return new(status!.Value) { Content = new StringContent(body) };
        };

        host.RunUntil(() =>
        {
            // Looked at in every round, because the start may stop at the question for consent
            // before a panel can come. The game manager may still be null in the first rounds.
            if (run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true) game.gameSceneManager.splashScreen.OnPolicyAcceptButton();
            return run.gameManager?.utilityPanelManager.IsUtilityPanelVisible() == true;
        }, "a panel shows");

        Assert.Equal(panel, game.utilityPanelManager.currentUtilityPanelType);
    }

    [Fact]
    public void A_server_that_forgot_the_session_or_whose_answer_is_lost_is_asked_again()
    {
        OpenHub();
        // The first trouble refuses the request before it reaches the server. The second lets the
        // server do the work and loses the answer, so the repeated save meets a server that
        // already has it.
        foreach (var trouble in (Func<Func<Task<HttpResponseMessage>>, Task<HttpResponseMessage>>[])
        [
            _ => Task.FromResult(new HttpResponseMessage(HttpStatusCode.Unauthorized)),
            async arrive =>
            {
                await arrive();
                throw new HttpRequestException("the cable was pulled");
            },
        ])
        {
            road.accident = (arrive, _) =>
            {
                // Cleared before the trouble runs, so just one request is hit and the next attempt
                // gets through.
                road.accident = null;
                return trouble(arrive);
            };
            // Each round adds 5, so the save of this round can be told from that of the round
            // before.
            game.player.diamond += 5;
            game.saveManager.SavePlayerSync("test", forced: true);
            host.RunUntil(() => game.storageManager.LoadPlayerSave() == null, "the save is confirmed");
            Assert.False(game.utilityPanelManager.IsUtilityPanelVisible());
            Assert.Equal(game.player.diamond, StartElsewhere().player.diamond);
        }
    }

    [Fact]
    public void A_save_that_the_answer_to_another_asks_for_is_sent_with_its_own_task()
    {
        OpenHub();
        string? guild = null;
        // The second save is asked for while the answer to the first is being handled. Its task
        // must not get lost there, or guild stays null and the wait fails.
        game.saveManager.SavePlayerSync("test", forced: true, handler: (_, _) =>
            game.saveManager.SavePlayerSync("test", SavePlayerTask.CreateGuild, "Owls", handler: (_, reply) => guild = reply!.taskRet));
        host.RunUntil(() => guild != null, "both saves are answered");
        Assert.Equal("1", guild);
    }

    [Fact]
    public void A_message_is_confirmed_after_the_restart_when_it_could_not_be_before()
    {
        OpenHub();
        road.accident = (_, _) => Task.FromResult(new HttpResponseMessage(HttpStatusCode.InternalServerError));
        game.queueManager.HandleQueueAndStatusMessages([new QueueMessage { id = 7, content = "3|120" }], 0);
        host.RunUntil(game.utilityPanelManager.IsUtilityPanelVisible, "a panel shows");

        // The confirmation waits among the stored saves, with the message's id, 7, as its task
        // data.
        Assert.Contains(("6", "7"), game.storageManager.LoadPlayerSaves().Select(save => (save.taskId, save.taskData))); // else the server sends it again, and it counts twice
    }

    [Fact]
    public void What_the_server_was_asked_to_do_survives_a_restart_and_is_done_once()
    {
        OpenHub();
        string? answer = null;
        var sent = new List<string>();
        road.accident = async (arrive, _) =>
        {
            // The list is empty for the first request alone. It reaches the server but is answered
            // with an error like the later ones, which never arrive.
            if (sent.Count == 0) await arrive(); // the first task is done, but nobody hears of it
            sent.Add("save");
            return new HttpResponseMessage(HttpStatusCode.InternalServerError);
        };
        game.saveManager.SavePlayerSync("test", SavePlayerTask.CreateGuild, "Owls");
        game.saveManager.SavePlayerSync("test", SavePlayerTask.LeaveGuild, handler: (_, _) => answer = "too early");
        // Changed after both calls and without asking for another save; the value must still be
        // there after the restart.
        game.player.diamond = 321;
        host.RunUntil(game.utilityPanelManager.IsUtilityPanelVisible, "a panel shows");
        // The stored saves keep the order of the two calls, and a third one without either task
        // follows them.
        Assert.Equal(["3", "5", "0"], game.storageManager.LoadPlayerSaves().Select(save => save.taskId));

        var next = StartElsewhere();
        // The next game sends what is stored and ends with none left. The answer stays null, since
        // the handler belonged to the game before.
        Assert.Equal((321u, 0, null), (next.player.diamond, next.storageManager.LoadPlayerSaves().Length, answer));
    }

    [Fact]
    public void A_save_goes_on_when_the_screen_is_closed_that_asked_for_it()
    {
        OpenHub();
        rehearsal.waitsForServer = false;
        var gate = new TaskCompletionSource();
        // Holds the request until the gate opens, so that the screen can change while the save is
        // under way.
        road.accident = async (arrive, _) =>
        {
            await gate.Task;
            return await arrive();
        };
        game.saveManager.SavePlayerSync("test", forced: true, handler: (_, _) => { });
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.ShowRoom);
        host.RunUntil(() => game.gameSceneManager.currentScene is ShowRoom, "the screen has changed");
        // The held request is already inside its accident and goes on waiting for the gate; only
        // later requests are spared. Both saves must then be confirmed, and the later value, 55,
        // has to win.
        road.accident = null;
        gate.SetResult();
        rehearsal.waitsForServer = true;

        game.player.diamond = 55;
        game.saveManager.SavePlayerSync("test", forced: true);
        host.RunUntil(() => game.storageManager.LoadPlayerSave() == null, "both saves are confirmed");
        Assert.Equal(55u, StartElsewhere().player.diamond);
    }

    [Fact]
    public void A_question_ends_with_its_screen()
    {
        OpenHub();
        rehearsal.waitsForServer = false;
        road.accident = async (_, aborted) =>
        {
            await Task.Delay(Timeout.Infinite, aborted);
            // Not reached, as the delay above ends only by throwing; it stands in for a return
            // value.
            throw new HttpRequestException("given up");
        };
        var tabs = hub.tabsSceneManager;
        var heard = new List<(string, BackendManager.ResponseStatus)>();
        Ask(TabsSceneManager.SceneType.RankingBattle);
        host.Run(5);
        Assert.True(IsSpinnerShown);

        Ask(TabsSceneManager.SceneType.Help);
        host.Run(45); // all retries
        // The ranking screen was left with its question open, so its handler must stay silent. The
        // second question, asked from Help, is the only one heard, and it ends in a timeout.
        Assert.Equal([("Help", BackendManager.ResponseStatus.Timeout)], heard);
        Assert.Equal((0, false), (game.DefaultLoadingSpinnerRequestedCount, IsSpinnerShown));

        void Ask(TabsSceneManager.SceneType scene)
        {
            tabs.LoadScene(scene);
            Frames(5);
            tabs.backendManager.GetRanking("#", (status, _) => heard.Add(($"{scene}", status)));
        }
    }

    [Theory]
    [InlineData("player.data")] // his last save waits for the server
    [InlineData("identity.data")]
    public void A_damaged_file_costs_the_player_nothing(string file)
    {
        OpenHub();
        string userId = game.player.userId;
        road.accident = (_, _) => throw new HttpRequestException("no road");
        game.player.diamond = 888;
        game.saveManager.SavePlayerSync("test", forced: true);
        Frames(2);
        // Overwritten after two frames, in which the save could reach the folder. With no road the
        // server knows nothing of the 888, so the value has to come from what the folder still
        // holds.
        File.WriteAllText(Path.Combine(run.settings.DataFolder!, file), "dust");

        var next = StartElsewhere();
        Assert.Equal((userId, 888u), (next.player.userId, next.player.diamond));
    }

    [Fact]
    public void Who_has_lost_the_key_is_told_so()
    {
        OpenHub();
        // Both copies of the identity are spoiled here, whereas the test above spoils one and
        // expects the player back.
        foreach (string? file in new[] { "identity.data", "identity.copy.data" }) File.WriteAllText(Path.Combine(run.settings.DataFolder!, file), "dust");

        // Not made with Start, which would open the hub and so go past the splash screen that has
        // to be looked at.
        using var next = new Rehearsal(width: 192, height: 108, settings: new GameSettings { DataFolder = run.settings.DataFolder }, server: rehearsal.server);
        next.run.log.handler = run.log.handler;
        next.host.RunUntil(() => next.run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true, "the game begins anew");
        next.host.Run(1);
        var told = next.host.stage.root.FindAll<Label>().Single(label => label.Text == next.game.languageManager.playerKeyLost);
        Assert.True(told.ActiveInTree);
        // Y grows downwards, so the text has to end above the top edge of the panel.
        Assert.True(told.StageBox.Bottom < next.host.stage.root.Find<TitledPanel>()!.StageBox.Y, "the policies cover it");
    }

    [Fact]
    public void Errors_in_every_frame_are_kept_once_and_never_stop_the_next_start()
    {
        OpenHub();
        host.stage.root.Add(new Faulty());
        Frames(30);
        // Thirty frames throw the same error. The copies are folded into one here, while the
        // stored list must hold a single entry by itself.
        Assert.Single(TakeErrors().Distinct());
        Assert.Single(game.storageManager.LoadExceptions()!.exceptions);

        // 300 entries of 10,000 characters each make three million, and the next start has to get
        // through with them waiting.
        game.storageManager.StoreExceptions(new() { exceptions = [.. Enumerable.Range(0, 300).Select(i => new ExceptionsData.ExceptionDesc { logString = $"{i}", stackTrace = new('x', 10_000) })] });
        Assert.True(StartElsewhere().IsPlayerLoaded);
    }

    sealed class Faulty : Node, IStep
    {
        void IStep.Step(FrameTime time) => throw new InvalidOperationException("a nut is loose");
    }

    [Fact]
    public void A_game_killed_while_it_saves_goes_on_where_it_was()
    {
        OpenHub();
        road.accident = (_, _) => throw new HttpRequestException("no road");
        game.player.diamond = 777;
        game.saveManager.SavePlayerSync("test", forced: true);
        Frames(2);

        // The first game is neither closed nor told to finish, so the next has only what was
        // already in the folder.
        Assert.Equal(777u, StartElsewhere().player.diamond);
    }

    [Fact]
    public void A_save_that_no_game_could_load_is_given_up()
    {
        OpenHub();
        game.player.diamond = 99;
        game.saveManager.SavePlayerSync("test", forced: true);
        host.RunUntil(() => game.storageManager.LoadPlayerSave() == null, "the save is confirmed");
        // Raised before the save is prepared, so the broken save is one version further than the
        // player was when the good one was confirmed.
        game.player.version++;
        var dust = PlayerSaveData.Prepare(game.player);
        dust.minionInfo = "dust";
        game.storageManager.StorePlayerSave(dust);

        // The stored save cannot be read, so the start has to drop it and go on with the 99 that
        // was confirmed.
        Assert.Equal(99u, StartElsewhere().player.diamond);
    }

    /// <summary>
    /// Shifts only the date and time of day. Timers and timestamps come from the TimeProvider base
    /// class and not from the wrapped one.
    /// </summary>
    sealed class LaterTime(TimeProvider time) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => time.GetUtcNow().AddDays(2);
    }

    [Fact]
    public async Task Who_has_a_wrong_clock_can_play_as_well()
    {
        await using var server = GameServer.Start(new ServerSettings { Time = new LaterTime(rehearsal.time), SkipsTutorial = true });
        using var late = new Rehearsal(server: server);
        Screens.OpenHub(late.host, late.run);
        Assert.True(late.game.player.IsPlayerLoaded());
    }

    [Fact]
    public void Of_two_games_with_one_player_the_later_goes_on()
    {
        OpenHub();
        // Started after the first game is in the hub, which makes it the later of the two on the
        // same folder and server.
        using var second = Start();
        second.game.player.diamond = 42;
        second.game.saveManager.SavePlayerSync("test", forced: true);
        second.host.RunUntil(() => second.game.storageManager.LoadPlayerSave() == null, "the save is confirmed");

        game.player.diamond = 7;
        game.saveManager.SavePlayerSync("test", forced: true);
        host.RunUntil(game.utilityPanelManager.IsUtilityPanelVisible, "a panel shows");

        Assert.Equal(Panel.RestartRequired, game.utilityPanelManager.currentUtilityPanelType);
        // The first game's 7 is refused, and the value of the later game stands.
        Assert.Equal(42u, StartElsewhere().player.diamond);
    }

    /// <summary>The game's next start, or the same player's game beside it.</summary>
    Rehearsal Start()
    {
        // The shared folder and server make this the same player. The log handler is passed on, so
        // messages of this game end up where the first game's do.
        var next = new Rehearsal(width: 192, height: 108, settings: new GameSettings { DataFolder = run.settings.DataFolder }, server: rehearsal.server);
        next.run.log.handler = run.log.handler;
        Screens.OpenHub(next.host, next.run);
        return next;
    }

    GameManager StartElsewhere()
    {
        // Disposed on return, so callers get a game that has ended and only read its state.
        using var next = Start();
        return next.game;
    }
}
