namespace Quenmara;

/// <summary>Where wood, stone or gold is kept. Rewards may fill it beyond its limit.</summary>
public sealed class Storage : IStringEncodable
{
    public const uint MaxLevel = 24;

    /// <summary>By level, the first level first.</summary>
    public static readonly uint[] MaxCapacity =
    [
        300, 1700, 4200, 7400, 18500, 43000, 76000, 105000, 140000, 175000, 210000, 250000,
        300000, 345000, 410000, 480000, 560000, 655000, 745000, 870000, 1050000, 1200000, 1350000, 1500000,
    ];

    /// <summary>What the next level costs, in the resource that is kept here, by level.</summary>
    public static readonly uint[] Upgrade =
    [
        0, 180, 800, 2000, 3500, 9000, 20500, 36000, 48500, 65000, 82500, 98500, 120000,
        145000, 165000, 195000, 230000, 265000, 310000, 355000, 415000, 490000, 550000, 625000,
    ];

    public readonly PlayerWorld.ResourceType resourceType;
    public uint level;
    public uint maxCapacity;
    public uint currentCapacity;

    public Storage(PlayerWorld.ResourceType resourceType)
    {
        this.resourceType = resourceType;
        SetLevel(1);
    }

    public static uint GetLimitForLevel(uint level) => level == 0 ? 0 : MaxCapacity[level - 1];

    public void SetLevel(uint level)
    {
        this.level = level;
        maxCapacity = GetLimitForLevel(level);
    }

    public bool IsAtCurrentMaxLevel(uint cityHallLevel) => level >= Math.Min(MaxLevel, cityHallLevel);

    /// <summary>Not to be asked at the highest level.</summary>
    public Resources GetLevelUpPrice() => resourceType switch
    {
        PlayerWorld.ResourceType.Wood => new Resources(Upgrade[level], 0, 0),
        PlayerWorld.ResourceType.Stone => new Resources(0, Upgrade[level], 0),
        _ => new Resources(0, 0, Upgrade[level]),
    };

    public bool IsLevelUpPossible(uint cityHallLevel, Resources stock) =>
        !IsAtCurrentMaxLevel(cityHallLevel) && stock.Covers(GetLevelUpPrice());

    public void LevelUp() => SetLevel(level + 1);

    public uint GetAvailableCapacity() => maxCapacity - Math.Min(maxCapacity, currentCapacity);

    public bool IsFull() => GetAvailableCapacity() == 0;

    /// <summary>Takes what fits, and tells how much that was.</summary>
    public uint AddToCapacityUpToMaxCapacity(uint value)
    {
        uint added = Math.Min(value, GetAvailableCapacity());
        currentCapacity += added;
        return added;
    }

    /// <summary>Takes everything, whatever the limit.</summary>
    public void AddToCapacity(uint value) => currentCapacity += Math.Min(value, uint.MaxValue - currentCapacity);

    /// <summary>Pays, and tells whether there was enough.</summary>
    public bool SubtractFromCapacity(uint value)
    {
        if (currentCapacity < value) return false;
        currentCapacity -= value;
        return true;
    }

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(level).Add(currentCapacity).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        SetLevel(reader.ReadNumber());
        currentCapacity = reader.ReadNumber();
    }
}
