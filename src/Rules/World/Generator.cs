namespace Quenmara;

/// <summary>A building that produces a resource over time.</summary>
public sealed partial class Generator(PlayerWorld.ResourceType resourceType) : IStringEncodable
{
    public readonly PlayerWorld.ResourceType resourceType = resourceType;

    /// <summary>0 while it isn't built.</summary>
    public uint level;

    public uint currentCapacity;

    /// <summary>In hundredths.</summary>
    public uint currentCapacityScaled;

    public DateTime lastUpdate = DateUtil.MinValue;
    public DateTime lastCollect = DateUtil.MinValue;
    public DateTime activeUntil = DateUtil.MinValue;

    /// <summary>By <see cref="PlayerWorld.RegionType"/>.</summary>
    public readonly WorkerConfig[] workers = ArrayUtil.InitializeAllValues(new WorkerConfig[(int)PlayerWorld.RegionType.Count]);

    /// <summary>By time slot.</summary>
    public readonly SortedDictionary<uint, MultiplierSlotBonus> speedUps = [];

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
