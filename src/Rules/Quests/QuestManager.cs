namespace Quenmara;

/// <summary>
/// Draws the quests of each period, counts their progress and pays their rewards. Periods end when somebody asks, and
/// those that nobody played in are skipped at once.
/// </summary>
public sealed partial class QuestManager
{
    const int TypeCount = (int)Quest.Type.Count;

    /// <summary>The quest that the player tapped in the city.</summary>
    public Quest? clickedSuggestedQuest;

    // By Quest.Type.
    public readonly bool[] sortedQuestDirty = new bool[TypeCount];
    public readonly bool[] questRebuiltRequired = new bool[TypeCount];
    public readonly bool[] questClaimedSinceRebuilt = new bool[TypeCount];

    /// <summary>At the last step of their ladders.</summary>
    public uint completedAndClaimedGeneralQuests;

    public bool suggestedQuestDirty;

    readonly IReadOnlyList<Quest>[] sortedQuestCache = ArrayUtil.SetAllValues(new IReadOnlyList<Quest>[TypeCount], []);
    GameRules rules = null!;

    Player Player => rules.player;

    QuestInfo QuestInfo => Player.questInfo;

    public void OnStart(GameRules rules) => this.rules = rules;

    Quest? GetQuest(Quest.Type questType, Quest.Id questId) => Player.quests[(int)questType].GetValueOrDefault((uint)questId);

    void OnQuestsChanged(Quest.Type questType)
    {
        sortedQuestDirty[(int)questType] = true;
        questRebuiltRequired[(int)questType] = true;
        if (questType == Quest.Type.General) suggestedQuestDirty = true;
    }

    /// <summary>Raises the badge of the list.</summary>
    void HandleNotifications(Quest.Type questType)
    {
        var badges = Player.newElement;
        switch (questType)
        {
            case Quest.Type.Daily: (badges.dailyQuests, badges.questsDailyNotification) = (1, true); break;
            case Quest.Type.Weekly: (badges.weeklyQuests, badges.questsWeeklyNotification) = (1, true); break;
            case Quest.Type.Monthly: (badges.monthlyQuests, badges.questsMonthlyNotification) = (1, true); break;
            case Quest.Type.General: (badges.generalQuests, badges.questsGeneralNotification) = (1, true); break;
        }
    }
}
