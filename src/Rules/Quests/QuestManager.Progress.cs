namespace Quenmara;

public sealed partial class QuestManager
{
    const uint CompletedOrder = 1_000_000;
    const uint CompletionistOrder = 3_000_000;
    const uint ClaimedOrder = 4_000_000;

    /// <summary>Counts for the quest with that id in every list that has it.</summary>
    public void ProgressQuest(Quest.Id questId, uint progress)
    {
        if (progress == 0) return;
        for (var type = Quest.Type.Daily; type < Quest.Type.Count; type++)
            if (GetQuest(type, questId) is { } quest) SetCurrentValue(quest, quest.currentValue + progress);
    }

    /// <summary>Sets a general quest's progress from a measured value, as far as that lies beyond the steps already claimed.</summary>
    public void ProgressNonAdditiveQuest(Quest.Id questId, uint max)
    {
        if (GetQuest(Quest.Type.General, questId) is { } quest && quest.level < max) SetCurrentValue(quest, max - quest.level);
    }

    /// <summary>
    /// Pays the rewards of a completed quest, of this period or an earlier one, and tells whether it did. A general quest
    /// that isn't claimed afterwards has moved to its next step.
    /// </summary>
    public bool ClaimReward(DateTime now, Quest quest)
    {
        // Rewards come back as progress. A period that is over must end before that, or it would end in between.
        RefreshQuests(now);
        bool expired = quest.type != Quest.Type.General && Player.unclaimedExpiredQuests[(int)quest.type].Remove(quest);
        if (!expired && GetQuest(quest.type, quest.id) != quest || !quest.ClaimReward(now, Player, expired)) return false;

        sortedQuestDirty[(int)quest.type] = true;
        questClaimedSinceRebuilt[(int)quest.type] = true;
        if (quest.type != Quest.Type.General) return true;
        suggestedQuestDirty = true;
        if (quest.claimed) completedAndClaimedGeneralQuests++;
        return true;
    }

    /// <summary>Those that can be claimed come first, then the others by how far they are, and the claimed ones last.</summary>
    public IReadOnlyList<Quest> GetSortedQuests(Quest.Type questType)
    {
        if (!sortedQuestDirty[(int)questType]) return sortedQuestCache[(int)questType];
        var sorted = Player.quests[(int)questType].Values.ToList();
        foreach (var quest in sorted) quest.currentOrder = GetOrder(quest);
        sorted.Sort();
        if (questType == Quest.Type.General) completedAndClaimedGeneralQuests = (uint)sorted.Count(quest => quest.claimed);
        sortedQuestDirty[(int)questType] = false;
        return sortedQuestCache[(int)questType] = sorted;
    }

    /// <summary>The general quest that helps the player most, for the city to show.</summary>
    public Quest? GetSuggestedQuest()
    {
        var world = Player.playerWorld;
        uint cityHallLevel = world.cityHall.level;
        return Find(Quest.Id.Courageous, quest => quest.level == 0)
            ?? Find(Quest.Id.GoldMineBuilder, _ => true)
            ?? Find(Quest.Id.Mayor, quest => quest.level < 2 && world.AreAllBuildingsAtCurrentMaxLevels())
            ?? Find(Quest.Id.LaboratoryBuilder, _ => CanBuild(PlayerWorld.ResourceType.Energy))
            ?? Find(Quest.Id.WarRoomBuilder, _ => world.warRoom.IsBuildingPossible(cityHallLevel))
            ?? Find(Quest.Id.GemMineBuilder, _ => CanBuild(PlayerWorld.ResourceType.Gem))
            ?? GetSortedQuests(Quest.Type.General).FirstOrDefault(quest => !quest.IsCompleted());

        Quest? Find(Quest.Id id, Predicate<Quest> condition) =>
            GetQuest(Quest.Type.General, id) is { } quest && !quest.IsCompleted() && condition(quest) ? quest : null;

        bool CanBuild(PlayerWorld.ResourceType resourceType) => world.generators[(int)resourceType].IsBuildingPossible(cityHallLevel);
    }

    static uint GetOrder(Quest quest)
    {
        if (quest.IsCompleted()) return quest.claimed ? ClaimedOrder : CompletedOrder;
        if (quest.id == Quest.Id.Completionist) return CompletionistOrder;
        return CompletionistOrder - 1 - (uint)((float)quest.currentValue * CompletedOrder / quest.targetValue);
    }

    void RefreshQuests(DateTime now) =>
        RefreshQuests(now, DateUtil.DateTimeToDaysExcludingMidnightTicks(now), forceRebuildQuests: false);

    void SetCurrentValue(Quest quest, uint value)
    {
        bool wasCompleted = quest.IsCompleted();
        quest.currentValue = value;
        OnQuestsChanged(quest.type);
        if (wasCompleted || !quest.IsCompleted()) return;
        if (GetQuest(quest.type, Quest.Id.Completionist) is { } completionist) completionist.currentValue++;
        HandleNotifications(quest.type);
    }
}
