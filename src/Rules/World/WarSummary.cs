namespace Quenmara;

/// <summary>How one war went for the player.</summary>
public sealed class WarSummary : IStringEncodable, IComparable<WarSummary>
{
    public uint day;
    public uint playerVp;
    public uint refFriendVp;

    // By PlayerWorld.ResourceType: before and after the day's result took effect.
    public uint[] prevWorkerCounts = new uint[(int)PlayerWorld.ResourceType.Count];
    public uint[] workerCounts = new uint[(int)PlayerWorld.ResourceType.Count];

    /// <summary>By <see cref="PlayerWorld.RegionType"/>.</summary>
    public readonly uint[] regionRanks = new uint[(int)PlayerWorld.RegionType.Count];

    public uint regionRankScore;
    public uint warRank;
    public bool consumed;

    public int CompareTo(WarSummary? other) => day.CompareTo(other?.day ?? 0);

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
