using System.Collections.Immutable;

namespace Quenmara;

/// <summary>Draws, prices and closes the offers of the market.</summary>
public sealed class MarketManager
{
    /// <summary>The city hall's level that opens the market.</summary>
    public const uint MarketReq = 3;

    /// <summary>How many hours a set lasts.</summary>
    public const uint MarketNewOfferFrequency = 5;

    public const uint OfferCount = 3;

    /// <summary>The one offer that is worth its price.</summary>
    public const uint SpecialOfferId = 1;

    /// <summary>Three decimal digits hold one offer.</summary>
    const uint EncodedOfferCount = 1000;

    /// <summary>Units paid for each one received.</summary>
    const decimal SpecialTradeRatio = 0.9m;

    const decimal GoldExtraTradeRatio = 1.5m;

    /// <summary>The share of the storage that an offer fills.</summary>
    static readonly ImmutableArray<decimal> AvailableQuantity = [0.06m, 0.04m, 0.03m, 0.02m];

    /// <summary>Units paid for each one received.</summary>
    static readonly ImmutableArray<decimal> NormalTradeRatio = [1.15m, 1.2m, 1.25m, 1.3m];

    static readonly ImmutableArray<(PlayerWorld.ResourceType paid, PlayerWorld.ResourceType offered)> TradeTypes =
    [
        (PlayerWorld.ResourceType.Wood, PlayerWorld.ResourceType.Stone),
        (PlayerWorld.ResourceType.Wood, PlayerWorld.ResourceType.Gold),
        (PlayerWorld.ResourceType.Stone, PlayerWorld.ResourceType.Wood),
        (PlayerWorld.ResourceType.Stone, PlayerWorld.ResourceType.Gold),
        (PlayerWorld.ResourceType.Gold, PlayerWorld.ResourceType.Wood),
        (PlayerWorld.ResourceType.Gold, PlayerWorld.ResourceType.Stone),
    ];

    GameRules rules = null!;

    Market Market => rules.player.market;

    public void OnStart(GameRules rules) => this.rules = rules;

    /// <summary>Draws a new set. The market's screen asks for it once the old one's time is over.</summary>
    public void LoadNextMarketOffer(DateTime now)
    {
        Market.currentMarketOffer = CreateAndEncodeMarketOffers();
        Market.usedMarketOffers = 0;
        Market.nextMarketOffer = now.AddHours(MarketNewOfferFrequency);
        rules.saves.SaveDelayed();
    }

    /// <summary>Pays for a new set at once, and tells whether that was possible. One that is due anyway costs nothing.</summary>
    public bool BuyNextMarketOffer(DateTime now)
    {
        if (now >= Market.nextMarketOffer || !rules.player.UseDiamond(Diamond.MarketNewOfferCost)) return false;
        GrantNextMarketOffer();
        return true;
    }

    /// <summary>Makes a new set due.</summary>
    public void GrantNextMarketOffer()
    {
        Market.nextMarketOffer = DateUtil.MinValue;
        rules.saves.SaveDelayed();
    }

    /// <summary>Prices the current set for today's storages. There has to be one.</summary>
    public MarketOffer[] GetMarketOffers()
    {
        var offers = new MarketOffer[OfferCount];
        uint digits = Market.currentMarketOffer;
        for (uint id = OfferCount; id-- > 0; digits /= EncodedOfferCount)
            offers[id] = GetMarketOffer(id, digits / 100 % 10 - 1, digits / 10 % 10, digits % 10);
        return offers;
    }

    public bool IsOfferUsed(uint offerId) => (Market.usedMarketOffers & GetOfferFlag(offerId)) != 0;

    public bool IsOfferAffordable(MarketOffer offer) =>
        rules.player.diamond >= offer.neededDiamonds && GetStorage(offer.neededResource).currentCapacity >= offer.neededValue;

    /// <summary>Trades, and tells whether that was possible.</summary>
    public bool UseOffer(DateTime now, MarketOffer offer)
    {
        if (IsOfferUsed(offer.id) || !IsOfferAffordable(offer)) return false;
        rules.player.UseDiamond(offer.neededDiamonds);
        GetStorage(offer.neededResource).SubtractFromCapacity(offer.neededValue);
        GetStorage(offer.offeredResource).AddToCapacity(offer.offeredValue);
        rules.OnResourcesChanged();
        // A set whose time is over is about to be replaced, and its marks with it.
        if (now < Market.nextMarketOffer) Market.usedMarketOffers |= GetOfferFlag(offer.id);
        rules.questManager.OnUseMarket(now);
        rules.saves.SaveDelayed();
        return true;
    }

    static uint GetOfferFlag(uint offerId) => 1u << (int)offerId;

    /// <summary>For each offer a digit for the trade, from 1 on, one for the quantity and one for the ratio.</summary>
    uint CreateAndEncodeMarketOffers()
    {
        uint digits = 0u;
        for (uint id = 0u; id < OfferCount; id++)
        {
            uint tradeType = Draw(TradeTypes.Length);
            uint quantity = Draw(AvailableQuantity.Length);
            uint ratio = id == SpecialOfferId ? 0 : Draw(NormalTradeRatio.Length);
            digits = digits * EncodedOfferCount + (tradeType + 1) * 100 + quantity * 10 + ratio;
        }
        return digits;
    }

    uint Draw(int count) => rules.random.GetRandomValueFromRange(0u, (uint)count);

    MarketOffer GetMarketOffer(uint id, uint tradeType, uint quantity, uint ratio)
    {
        var (paid, offered) = TradeTypes[(int)tradeType];
        bool isSpecial = id == SpecialOfferId;
        decimal price = isSpecial ? SpecialTradeRatio : NormalTradeRatio[(int)ratio];
        if (offered == PlayerWorld.ResourceType.Gold) price *= GoldExtraTradeRatio;
        uint offeredValue = (uint)decimal.Ceiling(GetStorage(offered).maxCapacity * AvailableQuantity[(int)quantity]);
        uint neededValue = (uint)decimal.Ceiling(offeredValue * price);
        return new MarketOffer(id, offered, offeredValue, paid, neededValue, isSpecial ? Diamond.MarketSpecialOfferCost : 0);
    }

    Storage GetStorage(PlayerWorld.ResourceType resourceType) => rules.player.playerWorld.storages[(int)resourceType];
}
