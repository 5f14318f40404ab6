namespace Quenmara;

public sealed partial class QuestManager
{
    /// <summary>Reads the quests of the player, whose other state is loaded, and brings them up to the time.</summary>
    public void Load(DateTime now, LoadPlayerResponse playerConfiguration)
    {
        Player.questInfo = SavedField.Read(playerConfiguration.questInfo, new QuestInfo());
        foreach (var quests in Player.quests) quests.Clear();
        SavedField.ReadList(playerConfiguration.quests, () => new Quest(), quest => Player.quests[(int)quest.type].Add((uint)quest.id, quest));
        for (var type = Quest.Type.Daily; type < Quest.Type.Count; type++) OverrideTargetValues(type);

        foreach (var quests in Player.unclaimedExpiredQuests) quests.Clear();
        foreach (var quest in SavedField.ReadList(playerConfiguration.unclaimedExpiredQuests, () => new Quest()))
        {
            // It was completed, even if its period had a lower target than the table.
            quest.targetValue = Math.Min(quest.targetValue, quest.currentValue);
            Player.unclaimedExpiredQuests[(int)quest.type].Add(quest);
        }

        Array.Fill(sortedQuestDirty, true);
        RefreshQuests(now, DateUtil.DateTimeToDaysExcludingMidnightTicks(now), forceRebuildQuests: true);
        RebuildQuests(Quest.Type.General);
    }
}
