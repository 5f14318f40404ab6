namespace Quenmara;

/// <summary>The market's current offers, unpriced. <see cref="MarketManager"/> reads them.</summary>
public sealed class Market : IStringEncodable
{
    /// <summary>When the next set is due.</summary>
    public DateTime nextMarketOffer = DateUtil.MinValue;

    /// <summary>Three decimal digits for each offer; 0 before the first set.</summary>
    public uint currentMarketOffer;

    /// <summary>A bit for each offer.</summary>
    public uint usedMarketOffers;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(nextMarketOffer).Add(currentMarketOffer).Add(usedMarketOffers).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        nextMarketOffer = reader.ReadTime();
        currentMarketOffer = reader.ReadNumber();
        usedMarketOffers = reader.ReadNumber();
    }
}
