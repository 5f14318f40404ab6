namespace Quenmara;

public sealed partial class QuestManager
{
    /// <summary>A quest's variants by period; an id has only some of them.</summary>
    public sealed class QuestConfig
    {
        /// <summary>One goal, and what it pays.</summary>
        public sealed class QuestInternalConfig(uint targetValue, params CommonReward[] rewards)
        {
            public readonly uint targetValue = targetValue;
            public readonly CommonReward[] rewards = rewards;
        }

        public QuestInternalConfig? dailyQuest { get; init; }

        public QuestInternalConfig? weeklyQuest { get; init; }

        public QuestInternalConfig? monthlyQuest { get; init; }

        /// <summary>By the quest's level.</summary>
        public QuestInternalConfig[] generalQuest { get; init; } = [];

        /// <summary>Each step of the ladder counts afresh. The others are running totals.</summary>
        public bool resetable { get; init; }

        /// <summary>None for a variant that doesn't exist, and past the end of the ladder.</summary>
        public QuestInternalConfig? GetQuestInternalConfig(Quest.Type questType, uint level) => questType switch
        {
            Quest.Type.Daily => dailyQuest,
            Quest.Type.Weekly => weeklyQuest,
            Quest.Type.Monthly => monthlyQuest,
            Quest.Type.General => generalQuest.ElementAtOrDefault((int)level),
            _ => null,
        };
    }
}
