namespace Quenmara;

/// <summary>The bank of tickets for duels, which refills over time.</summary>
public sealed class PvpTicketGenerator : IStringEncodable
{
    /// <summary>In seconds of refilling.</summary>
    public uint currentCapacity;

    public DateTime lastUpdate = DateUtil.MinValue;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
