namespace Quenmara;

/// <summary>Produces victory points over time.</summary>
public sealed class VpGenerator : IStringEncodable
{
    public uint currentCapacity;

    /// <summary>In tenths.</summary>
    public uint currentCapacityScaled;

    public uint refFriendCapacity;
    public DateTime lastUpdate = DateUtil.MinValue;
    public DateTime lastCollect = DateUtil.MinValue;
    public DateTime activeUntil = DateUtil.MinValue;
    public DateTime bonusStartDateTime = DateUtil.MinValue;
    public DateTime bonusEndDateTime = DateUtil.MinValue;
    public DateTime freeSpinDateTime = DateUtil.MinValue;

    /// <summary>1 while the bonus wheel gives nothing.</summary>
    public uint bonusMultiplier = 1;

    /// <summary>By time slot.</summary>
    public readonly SortedDictionary<uint, MultiplierSlotBonus> speedUps = [];

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
