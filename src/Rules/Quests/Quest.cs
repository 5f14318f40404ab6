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

    // The place in the list.
    public uint currentOrder;
    public uint staticOrder;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    public int CompareTo(Quest? other) => other == null
        ? -1
        : (currentOrder, staticOrder, id).CompareTo((other.currentOrder, other.staticOrder, other.id));
}
