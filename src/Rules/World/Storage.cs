namespace Quenmara;

/// <summary>Where wood, stone or gold is kept. Rewards may fill it beyond its limit.</summary>
public sealed class Storage(PlayerWorld.ResourceType resourceType) : IStringEncodable
{
    public readonly PlayerWorld.ResourceType resourceType = resourceType;
    public uint level = 1;
    public uint maxCapacity;
    public uint currentCapacity;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
