/*
 * Plays many weeks by the clicks a person would make, and checks on the way that the numbers on
 * screen match the player's data. The test loops over visits six hours apart: each tends the city,
 * and the first of a new day also trades, checks the city and goes to the regions. The helpers
 * count what happened in shared fields, which the end of the test examines. Properties such as Day
 * and War are worked out anew at each use, so they move with the clock.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using RegionType = PlayerWorld.RegionType;

/// <summary>Somebody looks in some times a day, for weeks: his town grows, and the war goes on with him or without.</summary>
public sealed class WeeksOfPlayTests : GameTest
{
    const int HoursBetweenVisits = 6;

    readonly Diary diary;
    readonly Person person;
    readonly uint firstWar;
    uint messages;
    int battles, lostBattles, wars, spins, trades, recruits;

    public WeeksOfPlayTests()
    {
        OpenHub();
        diary = new(new StringWriter(), rehearsal.time, tellsAll: false);
        person = new(rehearsal, new(), diary, new(diary), pictureFolder: null);
        Player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        Player.heroLevel = 50; // fights belong to other tests
        Player.minionInfo.recruitToken = 12;
        foreach (var storage in World.storages) storage.currentCapacity = storage.maxCapacity / 2;
        firstWar = PlayerWorld.GetPublicWarId(Day);
    }

    Player Player => game.player;
    PlayerWorld World => Player.playerWorld;
    City City => hub.mainSceneManager.city;
    Regions Regions => hub.mainSceneManager.regions;
    DateTime Now => game.rules.clock.CurrentDateTime;
    uint Day => DateUtil.DateTimeToDaysExcludingMidnightTicks(Now);
    RegionType Today => PlayerWorld.GetRegion(Day);
    /// <summary>
    /// Counted from the war the test began in, so War is 0 at first and the pattern of IsFighting
    /// repeats after four wars.
    /// </summary>
    uint War => PlayerWorld.GetPublicWarId(Day) - firstWar;

    /// <summary>Two wars are fought, of one half the battles, and one is missed.</summary>
    bool IsFighting => (War % 4) switch { 2 => Today is RegionType.Desert or RegionType.Forest, 3 => false, _ => true };

    [Fact]
    public void A_town_grows_from_nothing_while_battles_and_wars_are_won_and_lost_by_clicks_alone_and_all_numbers_are_true()
    {
        // 300 visits of six hours are 75 days, a limit that ends the loop should the town stop
        // growing.
        const int MostVisits = 300, CityHallLevel = 10;
        for (int visit = 0; visit < MostVisits && World.cityHall.level < CityHallLevel; visit++)
        {
            uint yesterday = Day;
            rehearsal.time.Skip(TimeSpan.FromHours(HoursBetweenVisits));
            person.Wait(0.1);
            TendCity();
            // Four visits make a day, so what follows runs on one visit in four.
            if (Day == yesterday) continue;
            if (City.map.marketButton.Active) Trade();
            CheckCity();
            MindRegions();
        }
        Assert.Equal(CityHallLevel, (int)World.cityHall.level);
        // At least three of each kind are asked for, or the run could pass without having tried
        // that part of the game.
        Assert.All([battles, lostBattles, wars, spins, trades, recruits], count => Assert.InRange(count, 3, MostVisits));
        Assert.Empty(diary.Faults);
    }

    /// <summary>
    /// Except compares sets, so a text that is told twice needs to be on screen only once.
    /// </summary>
    void CheckTexts(string[] told) => Assert.Empty(told.Except(ShownTexts()));

    // ---- the city

    void TendCity()
    {
        foreach (var bubble in City.marks.collectButtons) person.Press(bubble);
        foreach (var view in City.map.buildings.Where(view => view.building != null)) Raise(view);
    }

    void Raise(BuildingView view)
    {
        if (!view.building!.IsLevelUpPossible()) return;
        person.Press(view);
        person.Press(City.details.cityDetailsBuildButton);
        person.Wait(0.5);
        CheckTexts([$"{view.building.Level}", .. view.building.GetRequirements().Select(detail => detail.Text)]);
        person.GoHome();
    }

    void Trade()
    {
        person.Press(City.map.marketButton);
        var offers = City.market.offers;
        Assert.All(offers, panel => Assert.Contains(NumberUtil.NumberWithShortendEncoding(panel.Offer.offeredValue, false), ShownTexts()));
        // The first offer with an enabled button is taken; if there is none, the person goes home
        // without a trade. The sum must be exact, so an offer cut short by a full storage would
        // fail.
        if (offers.FirstOrDefault(panel => panel.button.Enabled) is { } chosen)
        {
            var storage = World.storages[(int)chosen.Offer.offeredResource];
            uint held = storage.currentCapacity;
            person.Press(chosen.button);
            person.Press(City.market.trade.tradeButton);
            Assert.Equal(held + chosen.Offer.offeredValue, storage.currentCapacity);
            trades++;
        }
        person.GoHome();
    }

    void CheckCity()
    {
        person.Wait(4); // the bars have arrived
        foreach (var (bar, storage) in City.marks.storageBars.Zip(World.storages))
        {
            string[] held = [NumberUtil.NumberWithSeparator(storage.currentCapacity), $"Max: {NumberUtil.NumberWithSeparator(storage.maxCapacity)}"];
            Assert.Equal(held, bar.FindAll<Label>().Select(label => label.Text));
        }
        foreach (var view in City.map.buildings.Where(view => view.building != null))
        {
            Assert.Equal(view.building!.Level > 0, view.sign.Active);
            var level = view.sign.Find<Label>()!;
            // Null stands for a hidden label. A building of level 3 shows "3" while it cannot be
            // raised, and hides the number when it can.
            if (view.sign.Active) Assert.Equal(view.building.IsLevelUpPossible() ? null : $"{view.building.Level}", level.Active ? level.Text : null);
        }
    }

    // ---- the regions

    void MindRegions()
    {
        // The texts must be taken before the press, because opening the regions empties the
        // summary. The spread into an array matters: TextsOf is lazy, and would otherwise read the
        // summary too late.
        var due = World.GetWarSummaryToConsume();
        string[] told = due == null ? [] : [.. TextsOf(due)];
        person.Press(hub.view.regions);
        if (due != null) SeeSummary(due, told);
        // Wars 3, 7 and so on are the missed ones, so this check falls in wars 4 and 8. War > 0
        // leaves out the start, which has no missed war behind it.
        if (Today == RegionType.Desert && War > 0 && War % 4 == 0) Assert.All(World.GetWorkerCount(Now), count => Assert.Equal(Generator.WorkerCityHall, count)); // a whole war was missed
        // The counter gives each message its own id and makes the friends' points grow: the third
        // has id 3 and ends in 15000.
        if (IsFighting)
        {
            // What friends have won comes through the server, and is collected with the player's own.
            game.queueManager.HandleQueueAndStatusMessages([new QueueMessage { id = ++messages, content = $"3|{messages * 5000}" }], 0);
            person.Press(Regions.view.marks[(int)Today].vpCollectButton);
        }
        if (Regions.view.wheelButton.badge.Active) TurnWheel();
        Recruit();
        CheckRegions();
        person.Press(hub.view.city);
    }

    /// <summary>It opens by itself, and empties the summary.</summary>
    void SeeSummary(WarSummary due, string[] told)
    {
        person.Wait(3.5);
        CheckTexts(told);
        if (due.regionRanks[(int)PlayerWorld.GetRegion(due.day)] > 0) battles++;
        else lostBattles++;
        // The exit button is taken as the sign that the war is over. Its chests must all have been
        // opened once the press is done.
        if (Regions.summary.exitButton.ActiveInTree)
        {
            wars++;
            person.Press(Regions.summary.exitButton);
            Assert.Empty(game.chestManager.chestsToOpen);
        }
        person.GoHome();
    }

    static IEnumerable<string> TextsOf(WarSummary summary)
    {
        yield return NumberUtil.NumberWithShortendEncoding(summary.playerVp, false);
        yield return NumberUtil.NumberWithShortendEncoding(summary.refFriendVp, false);
        yield return $"War Rewards Tier {summary.warRank}";
        // Workers going from 120 to 100 give "100" and "-20", and an unchanged count gives "+0".
        // The comparison makes sure that the smaller number is taken from the larger.
        foreach (var (before, now) in summary.prevWorkerCounts.Zip(summary.workerCounts))
        {
            yield return NumberUtil.NumberWithSeparator(now);
            yield return now < before ? $"-{NumberUtil.NumberWithSeparator(before - now)}" : $"+{NumberUtil.NumberWithSeparator(now - before)}";
        }
    }

    void TurnWheel()
    {
        const double SpinSeconds = 8;
        person.Press(Regions.view.wheelButton);
        person.Press(Regions.wheel.spinButton);
        person.Wait(SpinSeconds);
        Assert.Contains($"{World.vpGenerator.bonusMultiplier}x", ShownTexts());
        Assert.False(Regions.wheel.spinButton.ActiveInTree);
        spins++;
        person.GoHome();
    }

    void Recruit()
    {
        uint minions = Player.minionInfo.GetMinionCount();
        // With the badge on, the button hands over the finished recruits at once; without it, the
        // same button opens the panel. That is why it may be pressed twice in one call.
        if (Regions.view.recruitButton.badge.Active)
        {
            person.Press(Regions.view.recruitButton);
            Assert.True(Player.minionInfo.GetMinionCount() > minions);
            recruits++;
        }
        if (Player.minionInfo.recruitGenerators.Count > 0) return;
        person.Press(Regions.view.recruitButton);
        person.Press(Regions.recruits.recruitOptions[0].recruitButton);
        person.Wait(0.5); // the counter has arrived
        Assert.Contains($"{Player.minionInfo.recruitToken}", ShownTexts());
        person.GoHome();
    }

    void CheckRegions()
    {
        person.Wait(2.1); // all numbers have arrived
        var region = World.regions[(int)Today];
        // A region holds its points under the day they were won, so what is left from an earlier
        // day must count as zero.
        bool hasPoints = region.currentDayForVp == Day;
        uint vp = hasPoints ? region.activeVp + region.passiveVp : 0, friendVp = hasPoints ? region.refFriendVp : 0;
        uint rank = Ranking.CalculateRegionRankAndProgress(vp + friendVp, out uint progress);
        // The battle ends at the coming midnight, and the war at the midnight that closes
        // Volcanic's day: two days later if today is two before it, and at the same moment on that
        // day itself.
        var battleEnd = DateUtil.DaysToDateTimeIncludingMidnightTicks(Day + 1);
        string[] told =
        [
            NumberUtil.NumberWithShortendEncoding(vp, false), NumberUtil.NumberWithShortendEncoding(friendVp, false), $"{progress}%",
            DateUtil.FormatAsCountdown(battleEnd - Now), DateUtil.FormatAsCountdown(battleEnd.AddDays((int)RegionType.Volcanic - (int)Today) - Now),
            .. World.GetWorkerCount(Now).Select(NumberUtil.NumberWithSeparator),
        ];
        CheckTexts(told);
        // Rank 0 has no seal of its own here and is shown with that of rank 1.
        Assert.Contains($"UI/WaxSeal{Math.Max(rank, 1)}", person.eyes.See<Image>().Select(image => image.PictureName));
    }
}
