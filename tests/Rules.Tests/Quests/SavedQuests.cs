namespace Quenmara.Tests;

/// <summary>A player's quests as the server keeps them.</summary>
public static class SavedQuests
{
    /// <summary>What a new player begins with.</summary>
    public static LoadPlayerResponse None => new() { questInfo = new QuestInfo().EncodeAsString(0) };

    public static LoadPlayerResponse Save(Player player) => PlayerSaveData.Prepare(player).ToResponse();

    /// <summary>Rules whose player has just begun.</summary>
    public static GameRules CreateRules(DateTime now, ISaves? saves = null)
    {
        var rules = TestRules.Create(saves: saves);
        rules.player.heroLevel = 1;
        rules.questManager.Load(now, None);
        return rules;
    }

    public static Quest GetQuest(this GameRules rules, Quest.Type type, Quest.Id id) => rules.player.quests[(int)type][(uint)id];
}
