/*
 * Compares the quest tables with each other and with fixed totals, since drawing and claiming
 * depend on their agreement. The lists say which quests a period or ladder may hold, and the
 * config gives each its goal and rewards; a quest in one must have its entry in the other. Further
 * tests check that the luck of the draw does not change the pay, that ladders rise and end
 * properly, and that sums and goals are as expected. Describe turns rewards into the text that
 * most of these comparisons use.
 */
using System.Collections.Immutable;
using static Quenmara.QuestManager;

namespace Quenmara.Tests;

/// <summary>What drawing and claiming rely on.</summary>
public sealed class QuestTableTests
{
    /// <summary>
    /// In the order of the enum, which the comparison with the sorted lists needs.
    /// </summary>
    static readonly Quest.Id[] AllIds = [.. Enumerable.Range(0, (int)Quest.Id.Count).Select(id => (Quest.Id)id)];

    /// <summary>
    /// Sorting keeps duplicates, so a quest that stands twice in a list fails as surely as one that
    /// is missing or has no goal.
    /// </summary>
    [Fact]
    public void The_lists_hold_exactly_the_quests_that_have_a_goal()
    {
        AssertSame(Quest.Type.Daily, DailyQuestVariants.SelectMany(variants => variants));
        AssertSame(Quest.Type.Weekly, WeeklyQuestVariants.SelectMany(variants => variants));
        AssertSame(Quest.Type.Monthly, MonthlyQuests);
        AssertSame(Quest.Type.General, GeneralQuests);
        // Count is not a type of quest, and asking for it must give null, not an exception.
        Assert.All(AllIds, id => Assert.Null(QuestsConfig[id].GetQuestInternalConfig(Quest.Type.Count, 0)));

        static void AssertSame(Quest.Type type, IEnumerable<Quest.Id> ids) =>
            Assert.Equal(AllIds.Where(id => QuestsConfig[id].GetQuestInternalConfig(type, 0) != null), ids.Order());
    }

    /// <summary>
    /// A row holds quests that can be drawn in each other's place, so their rewards have to be
    /// identical. The goals are not compared.
    /// </summary>
    [Fact]
    public void Whatever_is_drawn_pays_the_same()
    {
        AssertSame(DailyQuestVariants, config => config.dailyQuest!);
        AssertSame(WeeklyQuestVariants, config => config.weeklyQuest!);

        // Describe keeps the order of the rewards, so the same rewards listed in another order
        // count as different here.
        static void AssertSame(
            ImmutableArray<ImmutableArray<Quest.Id>> rows, Func<QuestConfig, QuestConfig.QuestInternalConfig> getConfig) =>
            Assert.All(rows, row => Assert.Single(row.Select(id => Describe(getConfig(QuestsConfig[id]))).Distinct()));
    }

    /// <summary>
    /// QuestManager divides the resources of a period by these numbers. If a reward is added to the
    /// table without changing them, a period pays more or less in total than its formula intends.
    /// </summary>
    [Theory]
    [InlineData(Quest.Type.Daily, 2)]
    [InlineData(Quest.Type.Weekly, 4)]
    [InlineData(Quest.Type.Monthly, 9)]
    public void A_period_pays_wood_as_often_as_its_size_assumes(Quest.Type type, int count)
    {
        // The first quest can stand for its whole row, because the rows pay the same throughout.
        // The monthly quests have no variants.
        var ids = type switch
        {
            Quest.Type.Daily => DailyQuestVariants.Select(variants => variants[0]),
            Quest.Type.Weekly => WeeklyQuestVariants.Select(variants => variants[0]),
            _ => MonthlyQuests,
        };
        var rewards = ids.SelectMany(id => QuestsConfig[id].GetQuestInternalConfig(type, 0)!.rewards);
        Assert.Equal(count, rewards.Count(reward => reward.rewardType == CommonReward.Type.WoodRelative));
        Assert.Equal((uint)count, QuestResourceRewardOccurrence[(int)type]);
    }

    [Fact]
    public void Ladders_rise_and_end()
    {
        Assert.All(QuestsConfig.Values, config =>
        {
            var targets = config.generalQuest.Select(step => step.targetValue).ToList();
            // An ordinary ladder must rise at each step: an equal or a lower goal would break the
            // comparison with the sorted, distinct list. A resetable one asks for 1 each time, as
            // its progress is measured anew from the next step.
            Assert.Equal(config.resetable ? targets.Select(_ => 1u) : targets.Distinct().Order(), targets);
            // One past the last step there is no config, and this null is how the end of a ladder
            // can be told.
            Assert.Null(config.GetQuestInternalConfig(Quest.Type.General, (uint)targets.Count));
        });
        // Level 22 is the last of the Mayor's 23 steps.
        var last = QuestsConfig[Quest.Id.Mayor].GetQuestInternalConfig(Quest.Type.General, 22)!;
        Assert.Equal("Energy 12, Gem 10, Diamond 1", Describe(last));
    }

    /// <summary>Steps, their goals and what they pay, added up.</summary>
    [Theory]
    [InlineData(Quest.Id.Courageous, 15, 5613u, "Wood 321560, Stone 304800, Gold 332400")]
    [InlineData(Quest.Id.Buffed, 15, 5591u, "Wood 332480, Stone 321560, Gold 304840")]
    [InlineData(Quest.Id.Perfectionist, 15, 11970u, "Wood 288180, Stone 308950, Gold 299260")]
    [InlineData(Quest.Id.Godlike, 15, 8485u, "Wood 321800, Stone 332480, Gold 305180")]
    [InlineData(Quest.Id.Bomber, 15, 5592u, "Wood 305180, Stone 321800, Gold 332480")]
    [InlineData(Quest.Id.Booster, 15, 8485u, "Wood 332480, Stone 304840, Gold 321560")]
    [InlineData(Quest.Id.Prodigy, 10, 275u, "NormalSummonToken 300, SpecialSummonToken 300")]
    [InlineData(Quest.Id.Trendy, 2, 2u, "Diamond 2")]
    [InlineData(Quest.Id.JewelFreak, 12, 12u, "Energy 30")]
    [InlineData(Quest.Id.Careerist, 11, 11u, "NormalSummonToken 250, SpecialSummonToken 650")]
    [InlineData(Quest.Id.Victorious, 15, 5615u, "NormalSummonToken 420, SpecialSummonToken 100")]
    [InlineData(Quest.Id.Trickster, 15, 5591u, "Energy 45")]
    [InlineData(Quest.Id.Sprinter, 6, 6u, "Diamond 6")]
    [InlineData(Quest.Id.Veteran, 6, 6u, "Diamond 6")]
    [InlineData(Quest.Id.GoldMineBuilder, 1, 1u, "Diamond 1")]
    [InlineData(Quest.Id.LaboratoryBuilder, 1, 1u, "Diamond 1")]
    [InlineData(Quest.Id.WarRoomBuilder, 1, 1u, "Diamond 1")]
    [InlineData(Quest.Id.GemMineBuilder, 1, 1u, "Diamond 1")]
    [InlineData(Quest.Id.Explorer, 1, 1u, "Diamond 1")]
    [InlineData(Quest.Id.Decorator, 20, 1717u, "Energy 39, Diamond 20")]
    [InlineData(Quest.Id.Mayor, 23, 23u, "Energy 78, Gem 55, Diamond 23")]
    [InlineData(Quest.Id.Barterer, 15, 599u, "Diamond 15")]
    [InlineData(Quest.Id.Shopaholic, 15, 599u, "Diamond 15")]
    [InlineData(Quest.Id.Gambler, 15, 5591u, "Diamond 15")]
    [InlineData(Quest.Id.Opportunist, 15, 5591u, "Diamond 15")]
    [InlineData(Quest.Id.Fashionable, 7, 107u, "RecruitToken 725")]
    public void Ladders_pay_altogether(Quest.Id id, int steps, uint goals, string rewards)
    {
        var ladder = QuestsConfig[id].generalQuest;
        // The goals of the steps are added up, so a change to any one of them shows unless another
        // makes up for it. Trendy has two steps with a goal of 1 each, which gives 2.
        Assert.Equal((steps, goals), (ladder.Length, (uint)ladder.Sum(step => step.targetValue)));
        // Amounts of one type are added over the steps and listed in the order of the reward enum,
        // not by name.
        Assert.Equal(rewards, string.Join(", ",
            from reward in ladder.SelectMany(step => step.rewards)
            group reward.rewardValue by reward.rewardType into amounts
            orderby amounts.Key
            select $"{amounts.Key} {amounts.Sum()}"));
    }

    /// <summary>In a day, a week and a month. Relative rewards grow with the hero.</summary>
    [Theory]
    [InlineData(Quest.Id.Courageous, "8: WoodRelative, StoneRelative", "56: WoodRelative, GoldRelative", "240: StoneRelative, GoldRelative")]
    [InlineData(Quest.Id.Victorious, "5: SkinToken 10", "35: StoneRelative, GoldRelative", "150: WoodRelative, StoneRelative, GoldRelative")]
    [InlineData(Quest.Id.Buffed, "2: StoneRelative, GoldRelative", "14: WoodRelative, StoneRelative", "60: WoodRelative, GoldRelative")]
    [InlineData(Quest.Id.Specialist, "20: StoneRelative, GoldRelative", "", "")]
    [InlineData(Quest.Id.Perfectionist, "15: StoneRelative, GoldRelative", "105: WoodRelative, StoneRelative", "450: WoodRelative, GoldRelative")]
    [InlineData(Quest.Id.Booster, "15: StoneRelative, GoldRelative", "105: RecruitToken 50", "450: WoodRelative, StoneRelative")]
    [InlineData(Quest.Id.Adventurer, "100000: WoodRelative, GoldRelative", "700000: SkinToken 25", "")]
    [InlineData(Quest.Id.General, "7: WoodRelative, GoldRelative", "49: SkinToken 25", "210: WoodRelative, GoldRelative")]
    [InlineData(Quest.Id.Gambler, "3: RecruitToken 20", "21: SpecialSummonToken 20, NormalSummonToken 50", "90: WoodRelative, StoneRelative")]
    [InlineData(Quest.Id.Lumberjack, "7: Stamina 10", "49: WoodRelative, GoldRelative", "210: StoneRelative, GoldRelative")]
    [InlineData(Quest.Id.Stonemason, "7: Stamina 10", "49: WoodRelative, GoldRelative", "210: WoodRelative, GoldRelative")]
    [InlineData(Quest.Id.GoldMiner, "7: Stamina 10", "49: WoodRelative, GoldRelative", "210: WoodRelative, StoneRelative")]
    [InlineData(Quest.Id.Alchemist, "2: Stamina 10", "14: WoodRelative, StoneRelative", "60: WoodRelative, StoneRelative")]
    [InlineData(Quest.Id.Jeweler, "2: Stamina 10", "14: WoodRelative, StoneRelative", "60: StoneRelative, GoldRelative")]
    [InlineData(Quest.Id.Opportunist, "2: WoodRelative, GoldRelative", "14: Stamina 25", "60: StoneRelative, GoldRelative")]
    [InlineData(Quest.Id.Completionist, "1: NormalSummonToken 100, RecruitToken 30, VictoryPoints 30000", "1: Energy 5, Diamond 1", "1: SpecialSummonToken 100, Energy 10, Diamond 1")]
    public void Periods_ask_for_more_the_longer_they_are(Quest.Id id, string day, string week, string month)
    {
        // Goals grow with the days: 8 combats a day are 56 a week and 240 a month, while the
        // Completionist stays at 1 because its real goal is set when the quests are drawn. The
        // Jeweler's 60 gems are likewise the value of the table, which the first month lowers to
        // 30.
        var types = new[] { Quest.Type.Daily, Quest.Type.Weekly, Quest.Type.Monthly };
        // Relative rewards hold 0 in the table, and the replacement removes it from the text. It
        // needs the space before the zero, so "SkinToken 10" stays whole. A quest that the period
        // does not have gives an empty text.
        Assert.Equal([day, week, month], types.Select(type => QuestsConfig[id].GetQuestInternalConfig(type, 0) is { } config
            ? $"{config.targetValue}: {Describe(config).Replace(" 0", "")}" : ""));
    }

    /// <summary>
    /// Leaves out the goal, so callers that care about it have to add it themselves.
    /// </summary>
    static string Describe(QuestConfig.QuestInternalConfig config) =>
        string.Join(", ", config.rewards.Select(reward => $"{reward.rewardType} {reward.rewardValue}"));
}
