/*
 * Checks what follows a combat: the summary, the rewards, the way back to the hub and the report
 * to the server. The tests skip the fight itself: they open a combat, and End sets its result by
 * hand and calls for the summary. Listener sits in front of the real HTTP handler, so requests are
 * noted and still reach the rehearsal server.
 */
using System.Web;
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class CombatSummaryTests : CombatTest
{
    /// <summary>Notes what the server is told.</summary>
    sealed class Listener() : DelegatingHandler(new SocketsHttpHandler())
    {
        public readonly List<string> forms = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // The body is read before the request is passed on. Reading buffers it, so it can
            // still be sent afterwards. A request without a body would throw here.
            string form = await request.Content!.ReadAsStringAsync(cancellationToken);
            // Requests may overlap on several threads, and a List does not bear that without a
            // lock.
            lock (forms) forms.Add(form);
            return await base.SendAsync(request, cancellationToken);
        }
    }

    void End(CombatManager.CombatResult result)
    {
        game.combatManager.combatResult = result;
        Combat.ShowCombatSummary();
        // Three seconds give the summary time to come in and its numbers time to stand.
        host.Run(3);
    }

    [Fact]
    public void A_new_level_is_shown_and_its_chest_opened_before_the_hub()
    {
        uint level = player.heroLevel;
        CombatScreens.MeetEnemy(game, 0);
        OpenCombat();
        End(CombatManager.CombatResult.Win);
        Assert.Equal(level + 1, player.heroLevel);
        Assert.Contains($"{level + 1}", ShownTexts());

        Press("Continue");
        Assert.Equal(AdvisorManager.AdviceTrigger.MatchThreeCombat_CollectRewards, game.advisorManager.currentTrigger);
        // The chest opens as a panel above the combat, which remains the current scene until the
        // panel is unloaded. Only then does the hub follow.
        host.RunUntil(() => game.panelsSceneManager.currentScene is ChestOpening, "the chest");
        host.Run(1);
        Assert.IsType<MatchThreeCombat>(game.gameSceneManager.currentScene);
        game.panelsSceneManager.UnloadCurrent();
        WaitForHub();
        Assert.False(game.combatManager.IsCombatInProgress());
    }

    [Theory]
    [InlineData(3)]   // the summary is still on its way
    [InlineData(120)]
    public void Who_leaves_the_summary_early_sees_the_next_combat(int frames)
    {
        CombatScreens.MeetRival(game);
        OpenCombat();
        Combat.ShowCombatSummary();
        Frames(frames);
        host.Press(Key.Escape);
        WaitForHub();
        CombatScreens.MeetRival(game);
        OpenCombat();
        host.Run(2);
        // The board and the lanes must be in sight again and the summary's button gone, whether
        // the first summary was left half shown or complete.
        Assert.True(Combat.boardTurn.grid.ActiveInTree && Combat.lanes.ActiveInTree);
        Assert.DoesNotContain("Continue", ShownTexts());
    }

    [Fact]
    public void A_lost_duel_pays_once_and_leads_back()
    {
        uint tokens = player.minionInfo.recruitToken, played = player.pvpInfo.combatWithoutChestCount;
        CombatScreens.MeetRival(game);
        OpenCombat();
        End(CombatManager.CombatResult.Lost);
        // The expected sum is worked out by the rules for a medium rival, so a changed reward
        // table does not break the test.
        uint paid = MinionInfo.GetPvpReward(CombatManager.CombatResult.Lost, BotPvp.Difficulty.Medium);
        Assert.Equal((tokens + paid, played + 1), (player.minionInfo.recruitToken, player.pvpInfo.combatWithoutChestCount));
        Assert.Contains($"{paid}", ShownTexts());
        Press("Continue");
        WaitForHub();
    }

    [Fact]
    public void The_server_hears_with_what_a_duel_was_fought_and_what_was_left()
    {
        var listener = new Listener();
        // The network must be exchanged before the combat ends, or its report would pass the
        // listener by.
        run.network = new Network(rehearsal.server.UrlPrefix, rehearsal.time, listener);
        CombatScreens.MeetRival(game);
        OpenCombat();
        var combat = game.combatManager;
        (combat.currentRound, combat.currentMatchThreeSwapCounter, combat.spawnMinionPowerCount) = (4, 10, 399);
        // The extra point keeps rounding from falling below half: a maximum of 101 gives 51, which
        // is 50.49 percent and is reported as 50, where 50 points would give 49.
        combat.currentHealthPoints = player.maxHealthPoints / 2 + 1;
        foreach (var lane in combat.combatOpponentMinions) lane.minion!.currentHp = lane.lane == 1 ? lane.minion.maxHp : 0;
        End(CombatManager.CombatResult.Win);

        var log = HttpUtility.ParseQueryString(Assert.Single(listener.forms, form => form.Contains("op=LogCombat")));
        string[] fields = ["type", "difficulty", "result", "playerLevel", "wave", "round", "avgSwap", "playerHpLeft", "oppMinionsHpLeft", "avgSpawnMinionPower"];
        // Averages are per round and cut off: 10 swaps in 4 rounds are 2.5, sent in hundredths as
        // 250, and 399 / 4 = 99.75 is sent as 99. Health is in percent, so the lanes read 0, 100,
        // 0.
        Assert.Equal(["P", "M", "W", $"{player.heroLevel}", "1", "4", "250", "50", "0,100,0", "99"], fields.Select(field => log[field]));
        Assert.Equal(player.stats.Length + 2, log["playerStats"]!.Split(',').Length);
        Assert.Equal(MinionInfo.HandMinionCount, (uint)log["minions"]!.Split(',').Length);
    }
}
