namespace Quenmara;

/// <summary>The market's current offers.</summary>
public sealed class Market : IStringEncodable
{
    public DateTime nextMarketOffer = DateUtil.MinValue;

    /// <summary>Three decimal digits for each offer.</summary>
    public uint currentMarketOffer;

    public uint usedMarketOffers;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
