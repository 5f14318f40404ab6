using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The player's victory points and ranks of the day, of the war and over all.</summary>
public sealed partial class Ranking(QuestManager questManager)
{
    public const uint MaxOverallRank = 12;

    /// <summary>What each war takes of the overall points.</summary>
    public const uint OverallVpLossPercent = 10;

    const float OverallVpMultiplier = (100 - OverallVpLossPercent) / 100f;

    /// <summary>By rank, the first one first.</summary>
    public static readonly ImmutableArray<uint> RegionRankVpReq =
        [0, 20000, 40000, 70000, 100000, 140000, 180000, 220000, 260000, 300000];

    /// <summary>By rank, the first one first.</summary>
    public static readonly ImmutableArray<uint> OverallRankVpReq =
    [
        0, 200000, 1000000, 2000000, 3000000, 4000000, 5000000, 6500000, 8000000, 10000000, 12000000, 15000000,
    ];

    readonly QuestManager questManager = questManager;

    /// <summary>The cached rankings are out of date.</summary>
    public bool getRankingVictoryPointsDirty;

    public uint regionDay;
    public uint regionVp;

    /// <summary>The internal id of the war that the next three belong to.</summary>
    public uint warDay;

    public uint warRank;
    public uint warVp;

    /// <summary>By <see cref="PlayerWorld.RegionType"/>.</summary>
    public readonly SecureUintArray warRegionRanks = new(PlayerWorld.WarLength);

    /// <summary>As it was in that war; it has shrunk since.</summary>
    public uint overallVp;

    public uint lastWarDay;
    public uint lastWarRank;
    public uint lastWarVp;
    public uint lastOverallVp;

    /// <summary>From 1 on.</summary>
    public static uint CalculateRegionRank(uint vp) => CalculateRank(RegionRankVpReq, vp);

    /// <summary>With the percentage of the way to the next rank. Without any points there is no rank.</summary>
    public static uint CalculateRegionRankAndProgress(uint vp, out uint progress)
    {
        uint rank = vp == 0 ? 0 : CalculateRegionRank(vp);
        progress = rank is 0 or Region.MaxRank ? 0 : CalculateProgress(RegionRankVpReq, rank, vp);
        return rank;
    }

    /// <summary>From 1 on.</summary>
    public static uint CalculateOverallRank(uint vp) => CalculateRank(OverallRankVpReq, vp);

    /// <summary>With the percentage of the way to the next rank.</summary>
    public static uint CalculateOverallRankAndProgress(uint vp, out uint progress)
    {
        uint rank = CalculateOverallRank(vp);
        progress = rank == MaxOverallRank ? 100 : CalculateProgress(OverallRankVpReq, rank, vp);
        return rank;
    }

    /// <summary>The mean of the region ranks, rounded up.</summary>
    public static uint CalculateWarRank(SecureUintArray regionRanks) => CalculateWarRank(regionRanks.Sum());

    public static uint CalculateWarRank(uint regionRankSum) => (regionRankSum + PlayerWorld.WarLength - 1) / PlayerWorld.WarLength;

    public void Load(LoadPlayerResponse playerConfiguration)
    {
        regionDay = playerConfiguration.regionDay;
        regionVp = playerConfiguration.regionVp;
        warDay = playerConfiguration.warDay;
        warRank = playerConfiguration.warRank;
        warVp = playerConfiguration.warVp;
        if (playerConfiguration.warRegionRanks != "")
            SavedField.Read(playerConfiguration.warRegionRanks, text => warRegionRanks.DecodeFromString(text, StringUtil.ListSeparator));
        overallVp = playerConfiguration.overallVp;
        lastWarDay = playerConfiguration.lastWarDay;
        lastWarRank = playerConfiguration.lastWarRank;
        lastWarVp = playerConfiguration.lastWarVp;
        lastOverallVp = playerConfiguration.lastOverallVp;
    }

    /// <summary>Regions call this with whatever they have taken in.</summary>
    public void AddVp(uint currentDay, uint vp)
    {
        if (vp == 0) return;
        if (currentDay != regionDay) StartDay(currentDay);
        regionVp += vp;
        warVp += vp;
        overallVp += vp;
        uint regionRank = CalculateRegionRank(regionVp);
        warRegionRanks[(int)PlayerWorld.GetRegion(currentDay)] = regionRank;
        warRank = CalculateWarRank(warRegionRanks);
        questManager.OnAcquireRegionRank(regionRank);
        questManager.OnAcquireWarRank(warRank);
        questManager.OnAcquireOverallRank(CalculateOverallRank(overallVp));
        getRankingVictoryPointsDirty = true;
    }

    /// <summary>0 on a day without points.</summary>
    public uint GetRegionRank(uint currentDay) => regionDay == currentDay ? CalculateRegionRank(regionVp) : 0;

    /// <summary>0 on a day without points.</summary>
    public uint GetRegionRank(uint currentDay, out uint progress) =>
        CalculateRegionRankAndProgress(regionDay == currentDay ? regionVp : 0, out progress);

    /// <summary>As of a day, whether the player has won points in its war or not.</summary>
    public uint GetOverallRank(uint currentDay, out uint progress) =>
        CalculateOverallRankAndProgress(GetRemainingOverallVp(overallVp, warDay, PlayerWorld.GetInternalWarId(currentDay)), out progress);

    /// <summary>What a later war has left of the overall points of another.</summary>
    public static uint GetRemainingOverallVp(uint overallVp, uint warDay, uint currentWarDay)
    {
        if (currentWarDay <= warDay || warDay == 0) return overallVp;
        uint wars = (currentWarDay - warDay) / PlayerWorld.WarLength;
        return (uint)((float)Math.Pow(OverallVpMultiplier, wars) * overallVp);
    }

    static uint CalculateRank(ImmutableArray<uint> requirements, uint vp) => (uint)requirements.Count(requirement => requirement <= vp);

    static uint CalculateProgress(ImmutableArray<uint> requirements, uint rank, uint vp)
    {
        uint start = requirements[(int)rank - 1];
        return (uint)((float)(vp - start) * 100 / (requirements[(int)rank] - start));
    }

    void StartDay(uint currentDay)
    {
        regionDay = currentDay;
        regionVp = 0;
        uint currentWarDay = PlayerWorld.GetInternalWarId(currentDay);
        if (currentWarDay != warDay) StartWar(currentWarDay);
    }

    void StartWar(uint currentWarDay)
    {
        lastWarDay = warDay;
        lastWarRank = warRank;
        lastWarVp = warVp;
        lastOverallVp = overallVp;
        overallVp = GetRemainingOverallVp(overallVp, warDay, currentWarDay);
        warDay = currentWarDay;
        warVp = 0;
        warRegionRanks.ResetAllValues();
    }
}
