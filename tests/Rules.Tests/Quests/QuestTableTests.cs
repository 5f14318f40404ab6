using System.Collections.Immutable;
using static Quenmara.QuestManager;

namespace Quenmara.Tests;

/// <summary>What drawing and claiming rely on.</summary>
public sealed class QuestTableTests
{
    static readonly Quest.Id[] AllIds = [.. Enumerable.Range(0, (int)Quest.Id.Count).Select(id => (Quest.Id)id)];

    [Fact]
    public void The_lists_hold_exactly_the_quests_that_have_a_goal()
    {
        AssertSame(Quest.Type.Daily, DailyQuestVariants.SelectMany(variants => variants));
        AssertSame(Quest.Type.Weekly, WeeklyQuestVariants.SelectMany(variants => variants));
        AssertSame(Quest.Type.Monthly, MonthlyQuests);
        AssertSame(Quest.Type.General, GeneralQuests);
        Assert.All(AllIds, id => Assert.Null(QuestsConfig[id].GetQuestInternalConfig(Quest.Type.Count, 0)));

        static void AssertSame(Quest.Type type, IEnumerable<Quest.Id> ids) =>
            Assert.Equal(AllIds.Where(id => QuestsConfig[id].GetQuestInternalConfig(type, 0) != null), ids.Order());
    }

    [Fact]
    public void Whatever_is_drawn_pays_the_same()
    {
        AssertSame(DailyQuestVariants, config => config.dailyQuest!);
        AssertSame(WeeklyQuestVariants, config => config.weeklyQuest!);

        static void AssertSame(
            ImmutableArray<ImmutableArray<Quest.Id>> rows, Func<QuestConfig, QuestConfig.QuestInternalConfig> getConfig) =>
            Assert.All(rows, row => Assert.Single(row.Select(id => Describe(getConfig(QuestsConfig[id]))).Distinct()));
    }

    [Theory]
    [InlineData(Quest.Type.Daily, 2)]
    [InlineData(Quest.Type.Weekly, 4)]
    [InlineData(Quest.Type.Monthly, 9)]
    public void A_period_pays_wood_as_often_as_its_size_assumes(Quest.Type type, int count)
    {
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
            Assert.Equal(config.resetable ? targets.Select(_ => 1u) : targets.Distinct().Order(), targets);
            Assert.Null(config.GetQuestInternalConfig(Quest.Type.General, (uint)targets.Count));
        });
        var last = QuestsConfig[Quest.Id.Mayor].GetQuestInternalConfig(Quest.Type.General, 22)!;
        Assert.Equal("Energy 12, Gem 10, Diamond 1", Describe(last));
    }

    static string Describe(QuestConfig.QuestInternalConfig config) =>
        string.Join(", ", config.rewards.Select(reward => $"{reward.rewardType} {reward.rewardValue}"));
}
