namespace Quenmara;

public sealed partial class Generator
{
    /// <summary>The workers that the city hall gives every generator.</summary>
    public const uint WorkerCityHall = 4500;

    const int RegionCount = (int)PlayerWorld.RegionType.Count;

    /// <summary>How long one worker takes for ten units on the first level.</summary>
    const float SecondsForTenUnits = 450000;

    /// <summary>What each level adds to the production.</summary>
    public const uint LevelBonusInPercent = 10;

    const float ResourceMultiplier = 1.1f;

    /// <summary>What one worker of a region counts for, by the region's rank: a fifth more for each one, rounded up.</summary>
    static readonly uint[] RankWeights = [0, 100, 121, 144, 173, 208, 249, 299, 359, 430, 516];

    /// <summary>Rounded from a double, since powers in single precision differ between machines.</summary>
    static readonly float[] LevelFactors =
        [.. Enumerable.Range(0, (int)MaxLevel).Select(level => (float)Math.Pow(ResourceMultiplier, level))];

    /// <summary>In seconds.</summary>
    public static uint GetGenerationTime(uint speedPerHour, decimal requiredUnits) =>
        (uint)decimal.Ceiling(requiredUnits * DateUtil.PerHourSecondCount / speedPerHour);

    /// <summary>Produces for the time since the last update. Workers and speed are those of each moment.</summary>
    public void UpdateCurrentCapacity(DateTime now, Region[] regions)
    {
        if (level > 0)
        {
            var end = IsStoraged() && activeUntil < now ? activeUntil : now;
            if (lastUpdate < end && currentCapacityScaled < GetMaxCapacityScaled()) Produce(end, regions);
            lastUpdate = now;
        }
        MultiplierSlotBonus.CleanUp(speedUps, now);
    }

    /// <summary>
    /// The workers at a time, of one region or, with Count, of all and the city hall.
    /// One region may be given another rank, to see what that would bring.
    /// </summary>
    public uint GetWorkerCount(
        DateTime validFor, Region[] regions, PlayerWorld.RegionType forRegion = PlayerWorld.RegionType.Count,
        PlayerWorld.RegionType overrideRegionRankForRegion = PlayerWorld.RegionType.Count, uint overriddenRegionRank = 0)
    {
        Span<RegionWorkers> regionWorkers = stackalloc RegionWorkers[RegionCount];
        SetupRegionWorkers(validFor, regions, regionWorkers);
        if (overrideRegionRankForRegion < PlayerWorld.RegionType.Count)
        {
            uint workers = PlayerWorld.DefaultWorkerDistribution[(int)overrideRegionRankForRegion, (int)resourceType];
            regionWorkers[(int)overrideRegionRankForRegion].current = RankWeights[overriddenRegionRank] * workers;
        }
        return forRegion < PlayerWorld.RegionType.Count
            ? regionWorkers[(int)forRegion].At(validFor)
            : WorkerCityHall + Sum(regionWorkers, validFor);
    }

    /// <summary>In units per hour.</summary>
    public uint EstimateGenerationSpeed(
        DateTime now, Region[] regions,
        PlayerWorld.RegionType overrideRegionRankForRegion = PlayerWorld.RegionType.Count, uint overriddenRegionRank = 0)
    {
        if (level == 0) return 0;
        uint workerCount = GetWorkerCount(now, regions, PlayerWorld.RegionType.Count, overrideRegionRankForRegion, overriddenRegionRank);
        return GetScaledResource(workerCount, DateUtil.PerHourSecondCount, MultiplierSlotBonus.GetMultiplier(speedUps, now)) / CapacityResolution;
    }

    static uint Sum(ReadOnlySpan<RegionWorkers> regionWorkers, DateTime time)
    {
        uint sum = 0u;
        foreach (var region in regionWorkers) sum += region.At(time);
        return sum;
    }

    void Produce(DateTime end, Region[] regions)
    {
        Span<RegionWorkers> regionWorkers = stackalloc RegionWorkers[RegionCount];
        SetupRegionWorkers(end, regions, regionWorkers);
        while (lastUpdate < end)
        {
            var next = end;
            foreach (var region in regionWorkers)
                if (lastUpdate < region.since && region.since < next) next = region.since;
            uint speedUp = MultiplierSlotBonus.GetMultiplier(speedUps, lastUpdate, ref next);
            uint seconds = (uint)((next - lastUpdate).Ticks / TimeSpan.TicksPerSecond);
            AddScaled(GetScaledResource(WorkerCityHall + Sum(regionWorkers, lastUpdate), seconds, speedUp));
            lastUpdate = next;
        }
    }

    /// <summary>In hundredths. Single precision in this order gives the last digit that the game is balanced with.</summary>
    uint GetScaledResource(uint workerCount, uint seconds, uint speedUp)
    {
        float levelFactor = resourceType == PlayerWorld.ResourceType.Gem ? 1 : LevelFactors[level - 1];
        return (uint)(speedUp * 0.1f * workerCount * seconds * levelFactor / SecondsForTenUnits * CapacityResolution);
    }

    void SetupRegionWorkers(DateTime validFor, Region[] regions, Span<RegionWorkers> regionWorkers)
    {
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(validFor);
        foreach (var region in regions)
        {
            int i = (int)region.regionType;
            regionWorkers[i] = GetRegionWorkers(region, workers[i], PlayerWorld.GetLastBattleEnd(day, region.regionType));
        }
    }

    /// <summary>A result counts from the end of its battle on. Until it is worked out, the rank from before stays, but no older one.</summary>
    static RegionWorkers GetRegionWorkers(Region region, WorkerConfig workers, DateTime battleEnd)
    {
        uint current = RankWeights[region.currentRank] * workers.current;
        if (region.currentRankSince >= battleEnd)
            return new RegionWorkers(RankWeights[region.previousRank] * workers.previous, current, region.currentRankSince);
        return region.currentRankSince >= battleEnd.AddDays(-RegionCount)
            ? new RegionWorkers(current, current, battleEnd)
            : new RegionWorkers(0, 0, battleEnd);
    }

    /// <summary>What a region adds before and after its rank changed.</summary>
    struct RegionWorkers(uint previous, uint current, DateTime since)
    {
        public uint current = current;
        public readonly DateTime since = since;

        public readonly uint At(DateTime time) => time < since ? previous : current;
    }
}
