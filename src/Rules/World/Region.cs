namespace Quenmara;

/// <summary>A region's ranks, and the victory points of its battle day.</summary>
public sealed class Region(PlayerWorld.RegionType regionType) : IStringEncodable
{
    public readonly PlayerWorld.RegionType regionType = regionType;

    /// <summary>In force from <see cref="currentRankSince"/> on; until then the previous one is.</summary>
    public uint currentRank;

    public uint previousRank;
    public DateTime currentRankSince = DateUtil.MinValue;

    // What the current rank was worked out from.
    public uint rankedPlayerVp;
    public uint rankedRefFriendVp;
    public uint lastRankDay;

    // The victory points of one battle day.
    public uint activeVp;
    public uint passiveVp;
    public uint refFriendVp;
    public uint currentDayForVp;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
