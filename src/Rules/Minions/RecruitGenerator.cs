namespace Quenmara;

/// <summary>The queue of one kind of recruits.</summary>
public sealed class RecruitGenerator(uint overallRank) : IStringEncodable
{
    // In seconds: of all recruits in the queue, and of what has passed.
    public uint maxCapacity;
    public uint currentCapacity;

    public DateTime lastUpdate = DateUtil.MinValue;

    /// <summary>The overall rank that offers them.</summary>
    public uint currentRecruit = overallRank;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
