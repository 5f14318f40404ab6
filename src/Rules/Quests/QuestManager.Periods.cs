using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class QuestManager
{
    public const int UnclaimedExpiredQuestLimitCount = 100;

    /// <summary>A first period that would begin with less of its day left begins with the next one.</summary>
    const int MinRequirementForFullDayInMinutes = 120;

    /// <summary>What replaces a quest that lacks its building is drawn from the first ones of its row.</summary>
    const int DailyQuestWithoutBuildingCount = 3;

    /// <summary>The gem mine comes late in a player's first month.</summary>
    const uint FirstMonthJewelerTarget = 30;

    /// <summary>In game days, by <see cref="Quest.Type"/>.</summary>
    static readonly ImmutableArray<uint> PeriodLength = [1, 7, 30];

    /// <summary>A resource reward of a period, for a player who had that experience when it began.</summary>
    public static uint GetPeriodicalQuestReward(Quest.Type questType, uint xp)
    {
        uint predictedXp = Experience.GetPredictedXp(xp, QuestCompletionEstimation[(int)questType]);
        uint reward = CommonReward.BaseResourceReward[(int)Experience.GetLevelFromXp(predictedXp) - 1];
        return NumberUtil.NumberBeautification(
            reward * QuestRewardMultiplier[(int)questType] / QuestResourceRewardOccurrence[(int)questType]);
    }

    /// <summary>Brings the daily, weekly and monthly quests up to the day.</summary>
    public void RefreshQuests(DateTime now, uint currentDay, bool forceRebuildQuests)
    {
        for (var type = Quest.Type.Daily; type < Quest.Type.General; type++) RefreshQuests(now, currentDay, type, forceRebuildQuests);
    }

    /// <summary>Starts the next period if the old one is over. If not, it can be forced to add the quests that are missing.</summary>
    public void RefreshQuests(DateTime now, uint currentDay, Quest.Type questType, bool forceRebuildQuests)
    {
        if (questType == Quest.Type.General || currentDay < QuestInfo.expirations[(int)questType])
        {
            if (forceRebuildQuests) RebuildQuests(questType);
            return;
        }
        KeepUnclaimedQuests(questType);
        Player.quests[(int)questType].Clear();
        SetNextExpiration(now, currentDay, questType);
        QuestInfo.initialXp[(int)questType] = Player.xp;
        if (Player.currentAdvice == AdvisorManager.Advice.TutorialCompleted) HandleNotifications(questType);
        RebuildQuests(questType);
    }

    /// <summary>
    /// Adds the quests of the period that are missing. A period has the same ones however often it is asked, so those
    /// without progress needn't be saved.
    /// </summary>
    public void RebuildQuests(Quest.Type questType)
    {
        foreach (var id in GetQuestIds(questType)) Player.quests[(int)questType].TryAdd((uint)id, new Quest(id, questType));
        OverrideCurrentValues(questType);
        OverrideTargetValues(questType);
        OnQuestsChanged(questType);
    }

    /// <summary>The hero begins at level 1, without having reached it.</summary>
    public void OverrideCurrentValues(Quest.Type questType)
    {
        if (questType != Quest.Type.General || GetQuest(questType, Quest.Id.Prodigy) is not { } prodigy) return;
        prodigy.currentValue = Math.Max(prodigy.currentValue, 1);
    }

    /// <summary>Sets the targets that follow from the period.</summary>
    public void OverrideTargetValues(Quest.Type questType)
    {
        if (GetQuest(questType, Quest.Id.Completionist) is { } completionist)
            completionist.targetValue = (uint)GetQuestIds(questType).Count() - 1;
        if (questType == Quest.Type.Monthly && GetFirstDay(questType) == QuestInfo.startingDay
            && GetQuest(questType, Quest.Id.Jeweler) is { } jeweler) jeweler.targetValue = FirstMonthJewelerTarget;
    }

    /// <summary>Quests that are done but weren't claimed outlive their period, the newest ones at least.</summary>
    void KeepUnclaimedQuests(Quest.Type questType)
    {
        var unclaimed = Player.unclaimedExpiredQuests[(int)questType];
        foreach (var quest in GetSortedQuests(questType).Reverse())
        {
            if (!quest.IsCompleted() || quest.claimed) continue;
            quest.initialXp = QuestInfo.initialXp[(int)questType];
            unclaimed.Add(quest);
        }
        unclaimed.RemoveRange(0, Math.Max(0, unclaimed.Count - UnclaimedExpiredQuestLimitCount));
    }

    /// <summary>Weeks and months follow one another from the player's first day on, whether somebody played in them or not.</summary>
    void SetNextExpiration(DateTime now, uint currentDay, Quest.Type questType)
    {
        uint length = PeriodLength[(int)questType];
        uint expiration = QuestInfo.expirations[(int)questType];
        if (expiration == 0)
        {
            expiration = DateUtil.DateTimeToDaysExcludingMidnightTicks(now.AddMinutes(MinRequirementForFullDayInMinutes));
            if (questType == Quest.Type.Daily) QuestInfo.startingDay = expiration;
        }
        else expiration = currentDay - (currentDay - expiration) % length;
        QuestInfo.expirations[(int)questType] = expiration + length;
    }

    uint GetFirstDay(Quest.Type questType) => QuestInfo.expirations[(int)questType] - PeriodLength[(int)questType];

    IEnumerable<Quest.Id> GetQuestIds(Quest.Type questType) => questType switch
    {
        Quest.Type.Daily => DrawDailyQuests(),
        Quest.Type.Weekly => DrawWeeklyQuests(),
        Quest.Type.Monthly => MonthlyQuests,
        _ => GeneralQuests,
    };

    /// <summary>The seed is the period's, and only buildings from before it count: nothing changes the draw while it runs.</summary>
    List<Quest.Id> DrawDailyQuests()
    {
        var random = new Random((int)(QuestInfo.expirations[(int)Quest.Type.Daily] * 7 + 13));
        var ids = new List<Quest.Id>();
        foreach (var variants in DailyQuestVariants)
        {
            var id = variants[random.Next(variants.Length)];
            ids.Add(HasBuilding(Quest.Type.Daily, id) ? id : variants[random.Next(DailyQuestWithoutBuildingCount)]);
        }
        return ids;
    }

    List<Quest.Id> DrawWeeklyQuests()
    {
        var random = new Random((int)(QuestInfo.expirations[(int)Quest.Type.Weekly] * 13 + 7));
        var ids = new List<Quest.Id>();
        foreach (var variants in WeeklyQuestVariants)
        {
            var id = variants[random.Next(variants.Length)];
            if (!HasBuilding(Quest.Type.Weekly, id)) id = GetOtherVariant(id);
            if (HasBuilding(Quest.Type.Weekly, id)) ids.Add(id);
        }
        return ids;
    }

    static Quest.Id GetOtherVariant(Quest.Id id) => id switch
    {
        Quest.Id.Buffed => Quest.Id.Perfectionist,
        Quest.Id.Alchemist => Quest.Id.Jeweler,
        _ => Quest.Id.Alchemist,
    };

    /// <summary>Whether the building that a quest needs, if any, stood before the period began.</summary>
    bool HasBuilding(Quest.Type questType, Quest.Id id)
    {
        return id switch
        {
            Quest.Id.Buffed or Quest.Id.Alchemist => IsBuiltBefore(QuestInfo.laboratoryBuildDay),
            Quest.Id.Jeweler => IsBuiltBefore(QuestInfo.gemMineBuildDay),
            _ => true,
        };

        bool IsBuiltBefore(uint buildDay) => 0 < buildDay && buildDay < GetFirstDay(questType);
    }
}
