namespace Quenmara;

public sealed partial class QuestManager
{
    /// <summary>Reads the quests of the player, whose other state is loaded, and brings them up to the time.</summary>
    public void Load(DateTime now, LoadPlayerResponse playerConfiguration)
    {
        Player.questInfo = new QuestInfo();
        QuestInfo.DecodeFromString(playerConfiguration.questInfo, 0);
        foreach (var quests in Player.quests) quests.Clear();
        foreach (var quest in DecodeQuests(playerConfiguration.quests)) Player.quests[(int)quest.type].Add((uint)quest.id, quest);
        for (var type = Quest.Type.Daily; type < Quest.Type.Count; type++) OverrideTargetValues(type);

        foreach (var quests in Player.unclaimedExpiredQuests) quests.Clear();
        foreach (var quest in DecodeQuests(playerConfiguration.unclaimedExpiredQuests))
        {
            // It was completed, even if its period had a lower target than the table.
            quest.targetValue = Math.Min(quest.targetValue, quest.currentValue);
            Player.unclaimedExpiredQuests[(int)quest.type].Add(quest);
        }

        Array.Fill(sortedQuestDirty, true);
        RefreshQuests(now, DateUtil.DateTimeToDaysExcludingMidnightTicks(now), forceRebuildQuests: true);
        RebuildQuests(Quest.Type.General);
    }

    /// <summary>The quests of the running periods. Those without progress come back by themselves.</summary>
    public string EncodeQuests() => EncodeQuests(Player.quests.SelectMany(quests => quests.Values)
        .Where(quest => quest.currentValue > 0 || quest.level > 0));

    public string EncodeUnclaimedExpiredQuests() => EncodeQuests(Player.unclaimedExpiredQuests.SelectMany(quests => quests));

    static string EncodeQuests(IEnumerable<Quest> quests) =>
        string.Join(StringUtil.ListSeparator, quests.Select(quest => quest.EncodeAsString(0)));

    static Quest[] DecodeQuests(string text) => text == "" ? [] : Array.ConvertAll(text.Split(StringUtil.ListSeparator), item =>
    {
        var quest = new Quest();
        quest.DecodeFromString(item, 0);
        return quest;
    });
}
