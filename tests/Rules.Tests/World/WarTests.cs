/*
 * Plays days and wars through the real rules while the test moves the clock. Points are collected,
 * time passes, and the player manager's update closes the day, which gives the region its rank and
 * leaves a war summary. Tests then look at ranks and workers, and consume the summaries, which
 * pays for a finished war. The clock stands an hour into the game day, so whole days always lead
 * to the same hour.
 */
namespace Quenmara.Tests;

/// <summary>Days and wars on a clock that the test moves, in a game that is opened now and then.</summary>
public sealed class WarTests
{
    const uint DesertDay = 2000;

    readonly ManualTime time = new();
    readonly RecordedSaves saves = new();
    readonly GameRules rules;
    readonly Player player;

    public WarTests()
    {
        rules = TestRules.Create(time, saves: saves);
        player = rules.player;
        player.userId = "someone";
        player.heroId = 1;
        rules.clock.OnPlayerLoaded(GameDay.At(DesertDay, 1));
        player.playerWorld.Load(Now, SavedWorld.Save(player.playerWorld), null);
        // Brings the days up to date before a test begins; the saves this causes are cleared so
        // that tests see only their own.
        rules.playerManager.OnUpdate(force: true);
        saves.syncs.Clear();
    }

    DateTime Now => rules.clock.CurrentDateTime;

    PlayerWorld World => player.playerWorld;

    [Fact]
    public void A_war()
    {
        // by day: points won, rank, the city's workers of the five resources
        (uint vp, uint rank, uint[] workers)[] days =
        [
            (300_000, 10, [5016, 6048, 5532, 5016, 5532]),
            (45_000, 3, [5304, 6192, 5676, 5304, 5964]),
            (0, 0, [5304, 6192, 5676, 5304, 5964]), // nothing won, and no rank to lose
            (1, 1, [5404, 6292, 5976, 5504, 6164]),
            (100_000, 5, [5820, 6708, 6184, 6128, 6372]),
        ];
        for (int i = 0; i < days.Length; i++)
        {
            var (vp, rank, workers) = days[i];
            if (vp > 0) World.CollectActiveVp(Now, vp);
            OpenAgainAfter(hours: 24);
            Assert.Equal(rank, World.GetRegionRank(Now, (PlayerWorld.RegionType)i));
            Assert.Equal(workers, World.GetWorkerCount(Now));

            var summary = World.GetWarSummaryToConsume()!;
            Assert.Equal((DesertDay + (uint)i, vp), (summary.day, summary.playerVp));
            Assert.Equal(workers, summary.workerCounts);
            // Consumed twice on purpose: the second time must not pay again, which the diamonds at
            // the end prove.
            World.ConsumeWarSummary(summary);
            World.ConsumeWarSummary(summary);
            Assert.False(World.IsWarSummaryToConsume());
        }
        // 10 + 3 + 0 + 1 + 5 are four on average, rounded up
        Assert.Equal(4u, player.diamond);
        // War rank 4 is found at index 3 and brings two chests. In the whole war only its end was
        // saved at once.
        Assert.Equal(
            [ChestManager.ChestTypeAfterWar[3, 0], ChestManager.ChestTypeAfterWar[3, 1]],
            player.rules.chestManager.chestsToOpen.Select(chest => chest.chestType));
        Assert.Equal([("WarSummary", SavePlayerTask.None, "")], saves.syncs);
        Assert.Empty(World.warSummaries);
    }

    /// <summary>
    /// The rank won on day 0 holds through the next Desert day. Only when that battle has passed
    /// without points does it go, and the workers fall back to 4500.
    /// </summary>
    [Fact]
    public void Ranks_that_are_not_renewed_go_after_the_next_battle()
    {
        World.CollectActiveVp(Now, 300_000);
        OpenAgainAfter(hours: 24);
        for (int day = 1; day < 5; day++) OpenAgainAfter(hours: 24);
        Assert.Equal(10u, World.GetRegionRank(Now, PlayerWorld.RegionType.Desert));
        Assert.Equal(516u * 3, World.GetWorkerCount(Now, PlayerWorld.RegionType.Desert)[1]);

        OpenAgainAfter(hours: 24);
        Assert.Equal(0u, World.GetRegionRank(Now, PlayerWorld.RegionType.Desert));
        Assert.Equal([4500u, 4500u, 4500u, 4500u, 4500u], World.GetWorkerCount(Now));
    }

    /// <summary>
    /// After 48 hours the battle's own closing day has been missed, so neither a rank nor a summary
    /// comes of it.
    /// </summary>
    [Fact]
    public void A_battle_counts_only_if_the_game_is_opened_the_next_day()
    {
        World.CollectActiveVp(Now, 300_000);
        OpenAgainAfter(hours: 48);
        Assert.Equal(0u, World.GetRegionRank(Now, PlayerWorld.RegionType.Desert));
        Assert.Empty(World.warSummaries);
    }

    /// <summary>
    /// The summary is that of the war with the won rank: 10 over five regions gives 2, and 2
    /// diamonds. Later wars without ranks add none, and the unread summary of the first day no
    /// longer comes up. Both worker counts are today's, so no change is shown.
    /// </summary>
    [Theory]
    [InlineData(12)] // two wars have ended meanwhile
    [InlineData(40)]
    public void A_war_that_ended_unseen_is_still_paid(int days)
    {
        World.CollectActiveVp(Now, 300_000);
        OpenAgainAfter(hours: 24);
        OpenAgainAfter(hours: 24 * days);
        var summary = World.GetWarSummaryToConsume()!;
        Assert.Equal((DesertDay + 4, 0u, 2u), (summary.day, summary.playerVp, summary.warRank));
        Assert.Equal(World.GetWorkerCount(Now), summary.workerCounts);
        Assert.Equal(World.GetWorkerCount(Now), summary.prevWorkerCounts);
        World.ConsumeWarSummary(summary);
        Assert.Equal(2u, player.diamond);
        Assert.False(World.IsWarSummaryToConsume());
    }

    /// <summary>
    /// Being skipped as #Dev does not mark the day as closed: with another userId the next update
    /// closes it, without any time passing. A forced update after that saves nothing more.
    /// </summary>
    [Fact]
    public void The_day_is_closed_once_and_only_for_players_that_are_saved()
    {
        World.CollectActiveVp(Now, 300_000);
        player.userId = "#Dev";
        OpenAgainAfter(hours: 24);
        Assert.Empty(World.warSummaries);

        player.userId = "someone";
        rules.playerManager.OnUpdate(force: false);
        Assert.Single(World.warSummaries);
        int savedCount = saves.delayedCount;
        rules.playerManager.OnUpdate(force: true);
        Assert.Equal(savedCount, saves.delayedCount);
    }

    /// <summary>
    /// The bought spin is not part of the save text, so it has to be handed over through
    /// VpWheelExtraSpin. The kept value works only until the next spin.
    /// </summary>
    [Fact]
    public void An_extra_spin_of_the_wheel_outlives_a_restart()
    {
        player.diamond = 3;
        World.SpinVpWheel(Now);
        Assert.Equal(0u, World.VpWheelExtraSpin);
        World.BuyVpWheelSpin(Now);
        uint kept = World.VpWheelExtraSpin;

        var loaded = new PlayerWorld(player);
        loaded.Load(Now, SavedWorld.Save(World), null);
        Assert.False(loaded.IsVpWheelSpinFree(Now));
        loaded.VpWheelExtraSpin = kept;
        Assert.True(loaded.IsVpWheelSpinFree(Now));

        loaded.SpinVpWheel(Now.AddMinutes(1));
        loaded.VpWheelExtraSpin = kept; // an old file gives nothing more
        Assert.False(loaded.IsVpWheelSpinFree(Now.AddMinutes(1)));
    }

    /// <summary>
    /// The clock is updated first, so that the player manager finds the new day. Time passes in one
    /// leap, with no update for the days in between.
    /// </summary>
    void OpenAgainAfter(int hours)
    {
        time.Pass(hours * 3600.0);
        rules.clock.OnUpdate(isPlayerLoaded: true);
        rules.playerManager.OnUpdate(force: false);
    }
}
