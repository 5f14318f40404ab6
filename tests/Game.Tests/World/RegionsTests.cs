/*
 * Plays the regions screen by clicks: collecting points on the map, recruiting, the bonus wheel
 * and the summary of a war. Tests set the player's data directly, click, and then compare that
 * data and the texts on screen. Time moves in two ways: rehearsal.time.Skip moves the game's
 * clock, while host.Run and Frames let the screen catch up, so a check of the screen needs some of
 * the latter first. The wheel's arithmetic is also tested without the screen.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class RegionsTests : GameTest
{
    Regions OpenRegions()
    {
        OpenHub();
        var regions = hub.mainSceneManager.regions;
        host.Click(hub.view.regions);
        WaitFor(regions);
        return regions;
    }

    [Fact]
    public void A_press_on_todays_region_collects_its_points_and_on_any_other_tells_of_its_last_battle()
    {
        var aside = new Vector2(-100, 20);
        var regions = OpenRegions();
        var world = game.player.playerWorld;
        // The generator has to be active through the half hour that is skipped, or there would be
        // nothing to collect.
        world.vpGenerator.activeUntil = game.rules.clock.CurrentDateTime.AddDays(1);
        rehearsal.time.Skip(TimeSpan.FromMinutes(30));
        host.Run(1.5);

        // Today is worked out after the skip, since half an hour can carry the clock past midnight
        // into another region.
        var today = PlayerWorld.GetRegion(game.rules.clock.CurrentDateTime);
        var marks = regions.view.marks[(int)today];
        Assert.True(marks.vpCollectButton.Active);
        Assert.Single(regions.view.marks, other => other.vpCollectButton.Active);
        host.Click(RegionsMap.Middles[(int)today] + aside);
        host.Run(1.5);
        uint collected = world.regions[(int)today].passiveVp;
        Assert.True(collected > 0);
        Assert.Equal(collected, regions.view.playerVp.targetValue);
        Assert.False(marks.vpCollectButton.Active);
        Assert.False(regions.details.IsOpen);

        // Desert serves as the other region unless it is today's, and then Lakes does, so the two
        // differ on whatever day the test runs.
        var other = PlayerWorld.RegionType.Desert == today ? PlayerWorld.RegionType.Lakes : PlayerWorld.RegionType.Desert;
        host.Click(RegionsMap.Middles[(int)other] + aside);
        Frames(2);
        Assert.Contains(game.languageManager.regionNames[(int)other], ShownTexts());
        Assert.False(game.gameSceneManager.IsRegionsVisible());
        host.Press(Key.Escape);
        host.Run(0.5);
        Assert.True(game.gameSceneManager.IsRegionsVisible());
    }

    [Fact]
    public void Recruits_are_paid_for_queued_hurried_and_summoned_by_clicks()
    {
        var regions = OpenRegions();
        var minions = game.player.minionInfo;
        var wood = game.player.playerWorld.storages[0];
        (minions.recruitToken, wood.currentCapacity, game.player.diamond) = (6, 60, 40);
        game.player.ranking.overallVp = Ranking.OverallRankVpReq[0];
        int owned = (int)minions.GetMinionCount();

        host.Click(regions.view.recruitButton);
        host.Run(0.5);
        var bar = regions.recruits.recruitOptions[0];
        host.Click(bar.recruitButton);
        host.Click(bar.recruitButton);
        Assert.Equal(40u, game.player.diamond); // a double click hurries nobody
        host.Click(bar.incrementButton);
        host.Click(bar.incrementButton);
        Assert.Equal((0u, 0u), (minions.recruitToken, wood.currentCapacity));
        Assert.False(bar.incrementButton.Enabled);
        host.Click(bar.decrementButton);
        Assert.Equal((2u, 20u), (minions.recruitToken, wood.currentCapacity));
        host.Run(0.5);
        host.Click(bar.skipButton);
        Assert.Equal(10u, game.player.diamond); // half an hour
        host.Click(bar.claimButton);
        host.RunUntil(() => game.panelsSceneManager.currentScene is MinionSummon, "the cards");
        Assert.Equal(owned + 2, (int)minions.GetMinionCount());
    }

    [Fact]
    public void Wherever_the_wheels_arrow_starts_it_rests_on_what_was_drawn()
    {
        OpenHub();
        // The multiplier on each section, in order. Neighbours differ all the way round, so an
        // arrow that rests one section off is noticed.
        uint[] wheel = [2, 3, 2, 3, 2, 3, 2, 4];
        var random = game.rules.random;
        foreach (uint multiplier in VpGenerator.BonusMultiplierValues)
            for (int trial = 0; trial < 100; trial++)
            {
                // The multiplier is given first and the spin is built to reach it from a random
                // start in the full circle, so the result must hold wherever the arrow stood.
                var spin = WheelSpin.To(multiplier, random.GetNormalizedRandomValue() * 360, random);
                while (!spin.IsOver) spin.Step();
                Assert.Equal(multiplier, wheel[spin.Section]);
            }
    }

    [Fact]
    public void A_spin_boosts_at_once_and_the_next_one_has_its_price()
    {
        var regions = OpenRegions();
        game.player.diamond = 3;
        host.Click(regions.view.wheelButton);
        host.Run(0.5);
        host.Click(regions.wheel.spinButton);
        Frames(2);
        var generator = game.player.playerWorld.vpGenerator;
        Assert.True(generator.bonusMultiplier > 1);
        // Escape is refused during the spin. The same key closes the wheel at the end of the test,
        // once the arrow rests.
        host.Press(Key.Escape);
        Assert.True(regions.wheel.IsOpen);
        host.RunUntil(() => !regions.wheel.IsSpinning, "the arrow rests");
        Frames(2);
        Assert.Contains($"{generator.bonusMultiplier}x", ShownTexts());
        host.Click(regions.wheel.diamondsButton);
        Frames(2);
        Assert.Equal(0u, game.player.diamond);
        Assert.True(regions.wheel.spinButton.ActiveInTree);
        host.Press(Key.Escape);
        Assert.False(regions.wheel.IsOpen);
        Assert.Equal(AdvisorManager.AdviceTrigger.Regions_VpBonusWheelExit, game.advisorManager.currentTrigger);
    }

    [Fact]
    public void Who_leaves_during_the_tutorials_spin_has_it_all_the_same_and_no_advisor_runs_after_him()
    {
        var regions = OpenRegions();
        game.player.currentAdvice = AdvisorManager.Advice.RegionsVpBonusWheelSpin;
        regions.OnVictoryPointsButton();
        host.Run(0.5);
        host.Click(regions.wheel.spinButton);
        host.Run(1);
        Assert.True(regions.wheel.IsSpinning);
        // The screen is left one second into the spin, before the arrow rests. The result must
        // still be complete: the multiplier of 3, the next advice, and the arrow on a section that
        // bears a 3, which are 1, 3 and 5 in the wheel of the test above.
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.ShowRoom);
        host.RunUntil(() => game.gameSceneManager.currentScene is ShowRoom, "another screen");
        host.Run(1);
        Assert.False(game.gameSceneManager.IsAdvisorActive());
        Assert.False(regions.wheel.IsSpinning);
        Assert.Equal((3u, AdvisorManager.Advice.RegionsVpBonusWheelSpinCompleted), (game.player.playerWorld.vpGenerator.bonusMultiplier, game.player.currentAdvice));
        Assert.Contains(PlayerWorld.GetVpWheelSection(game.player.playerWorld.vpWheelArrowRotate), new[] { 1, 3, 5 });
    }

    /// <summary>
    /// Day 4 ends a war and day 2 falls within one. With rank 7 the finished war pays 7 diamonds
    /// and opens a chest, and the unfinished one pays nothing yet. Rank 0 pays nothing even when
    /// the war is over.
    /// </summary>
    [Theory]
    [InlineData(4, true, 7)]
    [InlineData(2, false, 7)]
    [InlineData(4, true, 0)] // damaged data
    public void The_summary_of_a_battle_opens_by_itself_and_pays_once_when_the_war_is_over(uint day, bool isOver, uint rank)
    {
        OpenHub();
        game.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        var summary = new WarSummary { day = day, playerVp = 271_000 };
        for (uint region = 0; region <= day; region++) summary.regionRanks[region] = rank;
        summary.CalculateWarRank();
        game.player.playerWorld.warSummaries.Add(PlayerWorld.GetInternalWarId(day), summary);
        uint diamonds = game.player.diamond;

        // The regions are opened by hand here instead of by OpenRegions, since the summary must be
        // in place before the screen shows.
        var regions = hub.mainSceneManager.regions;
        host.Click(hub.view.regions);
        host.RunUntil(() => regions.GetSceneStatus() == Scene.SceneStatus.Showing && regions.summary.IsOpen, "the summary");
        Assert.Equal(diamonds + (isOver ? rank : 0), game.player.diamond);
        host.Run(3.5);
        Assert.Contains("271k", ShownTexts());
        host.Click(isOver ? regions.summary.exitButton : regions.summary.closeButton);
        host.Run(1);
        Assert.Equal(isOver && rank > 0, game.panelsSceneManager.currentScene is ChestOpening);
        Assert.False(regions.summary.IsOpen);
        Assert.False(game.player.playerWorld.IsWarSummaryToConsume());
    }
}
