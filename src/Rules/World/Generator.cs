namespace Quenmara;

/// <summary>A building that produces a resource over time.</summary>
public sealed partial class Generator(PlayerWorld.ResourceType resourceType) : IStringEncodable
{
    /// <summary>Of the sawmill, the quarry and the gold mine.</summary>
    public const uint MaxLevel = 24;

    /// <summary>Amounts are counted in hundredths.</summary>
    public const uint CapacityResolution = 100;

    /// <summary>What makes one energy.</summary>
    public const uint EnergyMaxCapacityInUnits = 3500;

    /// <summary>What makes one gem.</summary>
    public const uint GemMaxCapacityInUnits = 4500;

    public readonly PlayerWorld.ResourceType resourceType = resourceType;

    /// <summary>0 while it isn't built.</summary>
    public uint level;

    /// <summary>In hundredths.</summary>
    public uint currentCapacityScaled;

    public DateTime lastUpdate = DateUtil.MinValue;
    public DateTime lastCollect = DateUtil.MinValue;

    /// <summary>When the generators of stored resources stop. The others stop when they are full.</summary>
    public DateTime activeUntil = DateUtil.MinValue;

    /// <summary>By <see cref="PlayerWorld.RegionType"/>.</summary>
    public readonly WorkerConfig[] workers = ArrayUtil.InitializeAllValues(new WorkerConfig[(int)PlayerWorld.RegionType.Count]);

    /// <summary>By time slot.</summary>
    public readonly SortedList<uint, MultiplierSlotBonus> speedUps = [];

    public uint currentCapacity => currentCapacityScaled / CapacityResolution;

    /// <summary>How long a generator of a stored resource works after a collection.</summary>
    public static uint GetStoragedMaxCapacityInMinutes(uint generatorLevel) => generatorLevel == 0 ? 0 : 100 + 20 * generatorLevel;

    public bool IsStoraged() => (int)resourceType < PlayerWorld.StoragedCount;

    public uint GetMaxLevel() => (uint)GetUpgradeTable().Length;

    public bool IsBuildingPossible(uint cityHallLevel) => !IsAtCurrentMaxLevel(cityHallLevel);

    public bool IsAtCurrentMaxLevel(uint cityHallLevel) => level >= GetMaxLevel() || cityHallLevel < GetCityHallReq();

    /// <summary>The city hall's level that the next level asks for. Not to be asked at the highest level.</summary>
    public uint GetCityHallReq() => resourceType switch
    {
        PlayerWorld.ResourceType.Energy => EnergyReq[level],
        PlayerWorld.ResourceType.Gem => GemReq[level],
        _ => level + 1,
    };

    /// <summary>Not to be asked at the highest level.</summary>
    public Resources GetLevelUpPrice() => GetUpgradeTable()[level];

    public bool IsLevelUpPossible(uint cityHallLevel, Resources stock) =>
        !IsAtCurrentMaxLevel(cityHallLevel) && stock.Covers(GetLevelUpPrice());

    public void LevelUp(DateTime now)
    {
        level++;
        if (level > 1) return;
        lastUpdate = now;
        lastCollect = now;
    }

    /// <summary>Adds what a combat has brought.</summary>
    public void AddToCapacity(DateTime now, Region[] regions, uint value)
    {
        UpdateCurrentCapacity(now, regions);
        AddScaled((ulong)value * CapacityResolution);
    }

    public void SubtractFromCapacity(uint value) => currentCapacityScaled -= value * CapacityResolution;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(level).Add(currentCapacityScaled).Add(lastUpdate).Add(lastCollect).Add(activeUntil)
        .Add(workers).Add(speedUps.Values).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        level = reader.ReadNumber();
        currentCapacityScaled = reader.ReadNumber();
        lastUpdate = reader.ReadTime();
        lastCollect = reader.ReadTime();
        activeUntil = reader.ReadTime();
        reader.ReadObjects(() => new WorkerConfig()).CopyTo(workers, 0);
        foreach (var speedUp in reader.ReadObjects(() => new MultiplierSlotBonus())) speedUp.AddTo(speedUps);
    }

    Resources[] GetUpgradeTable() => resourceType switch
    {
        PlayerWorld.ResourceType.Wood => WoodUpgrade,
        PlayerWorld.ResourceType.Stone => StoneUpgrade,
        PlayerWorld.ResourceType.Gold => GoldUpgrade,
        PlayerWorld.ResourceType.Energy => EnergyUpgrade,
        _ => GemUpgrade,
    };

    /// <summary>In hundredths. A generator of a stored resource is stopped by time alone.</summary>
    uint GetMaxCapacityScaled() => resourceType switch
    {
        PlayerWorld.ResourceType.Energy => EnergyMaxCapacityInUnits * CapacityResolution,
        PlayerWorld.ResourceType.Gem => GemMaxCapacityInUnits * CapacityResolution,
        _ => uint.MaxValue,
    };

    void AddScaled(ulong value) => currentCapacityScaled = (uint)Math.Min(currentCapacityScaled + value, GetMaxCapacityScaled());
}
