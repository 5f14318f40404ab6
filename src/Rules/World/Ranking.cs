namespace Quenmara;

/// <summary>The player's victory points and ranks of the day, of the war and over all.</summary>
public sealed partial class Ranking(QuestManager questManager)
{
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
    public readonly SecureUintArray warRegionRanks = new((uint)PlayerWorld.RegionType.Count);

    public uint overallVp;
    public uint lastWarDay;
    public uint lastWarRank;
    public uint lastWarVp;
    public uint lastOverallVp;

    public void Load(LoadPlayerResponse playerConfiguration) { }
}
