namespace Quenmara;

/// <summary>Something to do that pays a reward.</summary>
public sealed partial class Quest : IStringEncodable, IComparable<Quest>
{
    public Id id;
    public Type type;

    /// <summary>The step of a general quest's ladder.</summary>
    public uint level;

    public uint currentValue;
    public uint targetValue;
    public bool claimed;

    /// <summary>Shared with the table, and never changed.</summary>
    public CommonReward[] rewards = [];

    /// <summary>The player's experience when the quest's period began, once that is over.</summary>
    public uint initialXp;

    /// <summary>The place in the list.</summary>
    public uint currentOrder;

    public Quest() { }

    public Quest(Id id, Type type)
    {
        this.id = id;
        this.type = type;
        LoadConfig();
    }

    public bool IsCompleted() => currentValue >= targetValue;

    /// <summary>Takes target and rewards from the table, and tells whether it has them.</summary>
    public bool LoadConfig()
    {
        if (QuestManager.QuestsConfig[id].GetQuestInternalConfig(type, level) is not { } config) return false;
        targetValue = config.targetValue;
        rewards = config.rewards;
        return true;
    }

    /// <summary>
    /// Pays the rewards of a completed quest, once, and tells whether it did. A general quest that isn't claimed
    /// afterwards has moved to its next step.
    /// </summary>
    public bool ClaimReward(DateTime now, Player player, bool expired)
    {
        if (claimed || !IsCompleted()) return false;
        claimed = true;
        foreach (var reward in rewards) reward.Claim(now, player, this, expired, updateStorages: true);
        if (type == Type.General) MoveToNextStep();
        player.rules.saves.SaveDelayed();
        return true;
    }

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add((uint)id).Add((uint)type).Add(level).Add(currentValue).Add(claimed).Add(initialXp).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        id = (Id)reader.ReadNumberBelow((uint)Id.Count);
        type = (Type)reader.ReadNumberBelow((uint)Type.Count);
        level = reader.ReadNumber();
        currentValue = reader.ReadNumber();
        claimed = reader.ReadNumber() == 1;
        initialXp = reader.ReadNumber();
        LoadConfig();
    }

    public int CompareTo(Quest? other) => other == null ? -1 : (currentOrder, id).CompareTo((other.currentOrder, other.id));

    void MoveToNextStep()
    {
        uint reachedValue = targetValue;
        level++;
        if (!LoadConfig())
        {
            level--;
            return;
        }
        claimed = false;
        if (QuestManager.QuestsConfig[id].resetable) currentValue -= reachedValue;
    }
}
