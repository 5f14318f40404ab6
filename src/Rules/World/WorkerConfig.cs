namespace Quenmara;

/// <summary>The workers that a region's current and previous ranks give one generator.</summary>
public sealed class WorkerConfig : IStringEncodable
{
    public uint current;
    public uint previous;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
