namespace Quenmara;

/// <summary>How one war went for the player: its ranks so far, and the battle day whose result was applied last.</summary>
public sealed class WarSummary : IStringEncodable, IComparable<WarSummary>
{
    /// <summary>The battle day, or the war's last day once the war is over.</summary>
    public uint day;

    public uint playerVp;
    public uint refFriendVp;

    // By PlayerWorld.ResourceType: before and after the day's result took effect.
    public uint[] prevWorkerCounts = new uint[(int)PlayerWorld.ResourceType.Count];
    public uint[] workerCounts = new uint[(int)PlayerWorld.ResourceType.Count];

    /// <summary>By <see cref="PlayerWorld.RegionType"/>; 0 where none was earned.</summary>
    public readonly uint[] regionRanks = new uint[(int)PlayerWorld.RegionType.Count];

    public uint regionRankScore;
    public uint warRank;

    /// <summary>The player has seen it since its last change.</summary>
    public bool consumed;

    /// <summary>The mean of the region ranks, rounded up.</summary>
    public void CalculateWarRank()
    {
        regionRankScore = (uint)regionRanks.Sum(rank => rank);
        warRank = Ranking.CalculateWarRank(regionRankScore);
    }

    /// <summary>The war rank that the best rank in one more region would give.</summary>
    public uint CheckWarRankWithNextMaxRegionRank() => Ranking.CalculateWarRank(regionRankScore + Region.MaxRank);

    public int CompareTo(WarSummary? other) => day.CompareTo(other?.day ?? 0);

    public string EncodeAsString(uint levelInHierarchy)
    {
        var writer = new SaveWriter(levelInHierarchy).Add(day).Add(playerVp).Add(refFriendVp);
        foreach (uint number in (uint[])[.. prevWorkerCounts, .. workerCounts, .. regionRanks]) writer.Add(number);
        return writer.Add(consumed).ToString();
    }

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        day = reader.ReadNumber();
        playerVp = reader.ReadNumber();
        refFriendVp = reader.ReadNumber();
        foreach (uint[] numbers in (uint[][])[prevWorkerCounts, workerCounts, regionRanks])
            for (int i = 0; i < numbers.Length; i++) numbers[i] = reader.ReadNumber();
        consumed = reader.ReadFlag();
        CalculateWarRank();
    }
}
