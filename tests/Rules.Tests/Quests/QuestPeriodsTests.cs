/*
 * Checks when the quests of a day, a week and a month run out, and what takes their place. Refresh
 * hands a moment to the quest manager, which moves the expirations on, sets aside what was
 * completed but not claimed, and starts new quests. Draw rebuilds a single list from the
 * expirations and build days in QuestInfo, so a test has to set these first. The same numbers give
 * the same quests again, which is why whole lists can be expected by name.
 */
namespace Quenmara.Tests;

public sealed class QuestPeriodsTests
{
    const uint Day = 2000;

    readonly GameRules rules = TestRules.Create();
    readonly QuestManager questManager;
    readonly QuestInfo info;

    public QuestPeriodsTests()
    {
        questManager = rules.questManager;
        info = rules.player.questInfo;
    }

    /// <summary>
    /// From 22:00 on, the starting day is the following one. At 22:00 on day 2000 it is 2001, and
    /// the periods end on 2002, 2008 and 2031.
    /// </summary>
    [Theory]
    [InlineData(21, 59, Day)]
    [InlineData(22, 0, Day + 1)] // the rest of the day is a gift
    [InlineData(23, 59, Day + 1)]
    public void First_periods(int hour, int minute, uint firstDay)
    {
        Refresh(GameDay.At(Day, hour, minute));
        Assert.Equal([firstDay + 1, firstDay + 7, firstDay + 30], info.expirations);
        Assert.Equal(firstDay, info.startingDay);
    }

    /// <summary>
    /// A period is over on its expiration day itself, so 99 changes nothing and 100 does. Weeks and
    /// months advance in whole steps from the old expiration until they lie after today: on day 115
    /// the week goes 107, 114, 121. The day just ends tomorrow.
    /// </summary>
    [Theory]
    [InlineData(99u, new[] { 100u, 100u, 100u })]
    [InlineData(100u, new[] { 101u, 107u, 130u })]
    [InlineData(115u, new[] { 116u, 121u, 130u })]
    [InlineData(130u, new[] { 131u, 135u, 160u })]
    public void Weeks_and_months_go_on_while_nobody_plays(uint today, uint[] expirations)
    {
        Array.Fill(info.expirations, 100u);
        Refresh(GameDay.At(today));
        Assert.Equal(expirations, info.expirations);
    }

    // Drawn by another program. An update of the game must not change the quests of a running period.
    [Theory]
    [InlineData(2001u, 0u, "Booster Adventurer Gambler Stonemason")] // no laboratory for an Alchemist
    [InlineData(2001u, 1u, "Booster Adventurer Gambler Alchemist")]
    [InlineData(2008u, 0u, "Perfectionist Adventurer Gambler Stonemason")] // a second draw changes those after it
    [InlineData(2008u, 2007u, "Perfectionist Adventurer Gambler Stonemason")]
    [InlineData(2008u, 2006u, "Buffed General Gambler GoldMiner")]
    public void Daily_quests(uint expiration, uint buildDay, string quests)
    {
        (info.laboratoryBuildDay, info.gemMineBuildDay) = (buildDay, buildDay);
        // The expiration takes part in the draw, and it tells when the period began. A day that
        // ends on 2008 began on 2007, so a building of 2007 changes nothing, while one of 2006
        // adds its quests to the choice. A build day of 0 means not built.
        info.expirations[(int)Quest.Type.Daily] = expiration;
        Assert.Equal($"Courageous Victorious {quests} Completionist", Draw(Quest.Type.Daily));
        // Courageous, Victorious and the four drawn quests.
        Assert.Equal(6u, rules.GetQuest(Quest.Type.Daily, Quest.Id.Completionist).targetValue);
    }

    [Theory]
    [InlineData(0u, 0u, "Perfectionist Booster Adventurer Opportunist Gambler Stonemason", 8u)]
    [InlineData(1u, 0u, "Buffed Booster Adventurer Opportunist Gambler Stonemason Alchemist", 9u)]
    [InlineData(2000u, 1u, "Perfectionist Booster Adventurer Opportunist Gambler Stonemason Jeweler", 9u)]
    public void Weekly_quests(uint laboratoryBuildDay, uint gemMineBuildDay, string quests, uint others)
    {
        (info.laboratoryBuildDay, info.gemMineBuildDay) = (laboratoryBuildDay, gemMineBuildDay);
        // This week began on day 2000, so a laboratory of that day brings no Alchemist, but a gem
        // mine of day 1 brings the Jeweler. Each of these two quests raises the goal of the
        // Completionist from 8 to 9.
        info.expirations[(int)Quest.Type.Weekly] = 2007;
        Assert.Equal($"Courageous Victorious {quests} Completionist", Draw(Quest.Type.Weekly));
        Assert.Equal(others, rules.GetQuest(Quest.Type.Weekly, Quest.Id.Completionist).targetValue);
    }

    [Fact]
    public void Buildings_count_from_the_next_period_on()
    {
        Refresh(GameDay.At(Day));
        string daily = Draw(Quest.Type.Daily);
        string weekly = Draw(Quest.Type.Weekly);
        (info.laboratoryBuildDay, info.gemMineBuildDay) = (Day, Day);
        // Drawing again within the same period must give the same lists, although both buildings
        // stand by now.
        Assert.Equal((daily, weekly), (Draw(Quest.Type.Daily), Draw(Quest.Type.Weekly)));
    }

    [Fact]
    public void The_first_month_asks_for_fewer_gems()
    {
        // The month that begins on the starting day asks for 30 gems, the one after it for 60. The
        // 13 other quests of the month stay the same in number.
        Refresh(GameDay.At(Day));
        Assert.Equal((30u, 13u), (GetMonthlyTarget(Quest.Id.Jeweler), GetMonthlyTarget(Quest.Id.Completionist)));
        Refresh(GameDay.At(Day + 30));
        Assert.Equal((60u, 13u), (GetMonthlyTarget(Quest.Id.Jeweler), GetMonthlyTarget(Quest.Id.Completionist)));
    }

    [Theory]
    [InlineData(AdvisorManager.Advice.TutorialCompleted, true)]
    [InlineData(AdvisorManager.Advice.GoToCity, false)]
    public void What_was_done_but_not_claimed_outlives_its_period(AdvisorManager.Advice advice, bool hasBadge)
    {
        var player = rules.player;
        player.currentAdvice = advice;
        player.xp = 500;
        Refresh(GameDay.At(Day));
        // Cleared, so that what the second refresh sets can be seen.
        player.newElement.questsDailyNotification = false;
        player.newElement.dailyQuests = 0;
        Complete(Quest.Id.Victorious);
        Complete(Quest.Id.Gambler).claimed = true;
        var courageous = Complete(Quest.Id.Courageous);

        player.xp = 9000;
        Refresh(GameDay.At(Day + 1));
        // The Gambler was claimed and is gone. The other two keep the experience their period
        // began with, 500, while the new period notes 9000.
        Assert.Equal([Quest.Id.Victorious, Quest.Id.Courageous], player.unclaimedExpiredQuests[0].Select(quest => quest.id));
        Assert.Equal((500u, 9000u), (courageous.initialXp, info.initialXp[0]));
        Assert.All(player.quests[0].Values, quest => Assert.Equal(0u, quest.currentValue));
        // Two quests are waiting, yet the count is 1; before the tutorial is completed, neither
        // the badge nor the count is set.
        Assert.Equal((hasBadge, hasBadge ? 1 : 0), (player.newElement.questsDailyNotification, player.newElement.dailyQuests));
    }

    [Fact]
    public void The_newest_hundred_are_kept()
    {
        for (uint day = Day; day < Day + 60; day++)
        {
            Refresh(GameDay.At(day));
            // The level serves as a mark of the day. 60 days leave 120 quests, so the 20 oldest
            // go, and those of day 2010 come first.
            Complete(Quest.Id.Courageous).level = day;
            Complete(Quest.Id.Victorious).level = day;
        }
        Refresh(GameDay.At(Day + 60));
        var unclaimed = rules.player.unclaimedExpiredQuests[0];
        Assert.Equal((100, Day + 10, Day + 59), (unclaimed.Count, unclaimed[0].level, unclaimed[^1].level));
    }

    /// <summary>
    /// The divisors 2, 4 and 9 are the entries of QuestResourceRewardOccurrence, which spread the
    /// amount over the rewards of a period. The results are rounded: 97.5 becomes 100, 981.5
    /// becomes 980 and 4585 becomes 4600.
    /// </summary>
    [Theory]
    [InlineData(Quest.Type.Daily, 0u, 100u)]     // level 4: 39 * 5 / 2
    [InlineData(Quest.Type.Weekly, 0u, 980u)]    // level 10: 151 * 26 / 4
    [InlineData(Quest.Type.Monthly, 0u, 4600u)]  // level 20: 439 * 94 / 9
    [InlineData(Quest.Type.Monthly, 84000u, 39800u)]
    public void Resource_rewards_grow_with_the_player(Quest.Type type, uint xp, uint reward) =>
        Assert.Equal(reward, QuestManager.GetPeriodicalQuestReward(type, xp));

    void Refresh(DateTime now) => questManager.RefreshQuests(now, DateUtil.DateTimeToDaysExcludingMidnightTicks(now), false);

    /// <summary>In the order of the rows that they were drawn from.</summary>
    string Draw(Quest.Type type)
    {
        var quests = rules.player.quests[(int)type];
        // Emptied first, so that just the new draw is found. The result follows the rows of the
        // table, and any type but Daily is looked up in the weekly one.
        quests.Clear();
        questManager.RebuildQuests(type);
        var rows = type == Quest.Type.Daily ? QuestManager.DailyQuestVariants : QuestManager.WeeklyQuestVariants;
        return string.Join(' ', rows.SelectMany(row => row.Where(id => quests.ContainsKey((uint)id))));
    }

    uint GetMonthlyTarget(Quest.Id id) => rules.GetQuest(Quest.Type.Monthly, id).targetValue;

    /// <summary>
    /// Writes the value directly instead of going through ProgressQuest, so the Completionist does
    /// not count it.
    /// </summary>
    Quest Complete(Quest.Id id)
    {
        var quest = rules.GetQuest(Quest.Type.Daily, id);
        quest.currentValue = quest.targetValue;
        return quest;
    }
}
