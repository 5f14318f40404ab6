namespace Quenmara;

/// <summary>Starts and ends the periods of the quests, counts their progress and pays their rewards.</summary>
public sealed partial class QuestManager
{
    const int TypeCount = (int)Quest.Type.Count;

    /// <summary>The quest that the player tapped in the city.</summary>
    public Quest? clickedSuggestedQuest;

    // By Quest.Type.
    public readonly bool[] sortedQuestDirty = new bool[TypeCount];
    public readonly bool[] questRebuiltRequired = new bool[TypeCount];
    public readonly bool[] questClaimedSinceRebuilt = new bool[TypeCount];

    public uint completedAndClaimedGeneralQuests;
    public bool suggestedQuestDirty;

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;
}
