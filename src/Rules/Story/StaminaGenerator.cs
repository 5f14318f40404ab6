namespace Quenmara;

/// <summary>What story combats cost, and how it comes back over time.</summary>
public sealed class StaminaGenerator : IStringEncodable
{
    public uint level = 1;
    public uint maxCapacity;
    public uint currentCapacity;

    /// <summary>In thousandths.</summary>
    public uint currentCapacityScaled;

    public DateTime lastUpdate = DateUtil.MinValue;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
