/*
 * Checks the market: how a set of three offers is packed into one number, what the offers cost,
 * and how they are drawn, traded and replaced. MarketManager does the work, while the state lies
 * in the player's market, storages and diamonds. Tests often load a set and then overwrite its
 * number, so that the offers are known but the waiting time of the load remains. Each offer takes
 * three digits: the trade, the quantity and the ratio.
 */
namespace Quenmara.Tests;

public sealed class MarketTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly GameRules rules = TestRules.Create();
    readonly Player player;
    readonly MarketManager marketManager;

    public MarketTests()
    {
        player = rules.player;
        marketManager = rules.marketManager;
        // Values are shares of the capacity, and this one gives fractions that show the rounding:
        // 4% of 12,345 is 493.8 and becomes 494.
        foreach (var storage in player.playerWorld.storages) storage.maxCapacity = 12345;
    }

    [Fact]
    public void A_set_is_kept_as_digits_and_priced_for_the_storages()
    {
        // The leftmost group is offer 0. In 412 the 4 gives gold for stone, the 1 stands for 494
        // gold, and the 2 sets the price of 927. The group in the middle is the special offer,
        // which also costs diamonds.
        player.market.currentMarketOffer = 412_100_531;
        Assert.Equal(
        [
            new MarketOffer(0, PlayerWorld.ResourceType.Gold, 494, PlayerWorld.ResourceType.Stone, 927, 0),
            new MarketOffer(1, PlayerWorld.ResourceType.Stone, 741, PlayerWorld.ResourceType.Wood, 667, 2),
            new MarketOffer(2, PlayerWorld.ResourceType.Wood, 247, PlayerWorld.ResourceType.Gold, 297, 0),
        ], marketManager.GetMarketOffers());
    }

    [Theory]
    [InlineData(0u, new uint[] { 853, 890, 927, 964 }, 667u, new uint[] { 1279, 1334, 1390, 1445 }, 1001u)]
    [InlineData(1u, new uint[] { 569, 593, 618, 643 }, 445u, new uint[] { 853, 890, 927, 964 }, 667u)]
    [InlineData(2u, new uint[] { 427, 446, 464, 483 }, 334u, new uint[] { 640, 668, 696, 724 }, 501u)]
    [InlineData(3u, new uint[] { 285, 297, 309, 322 }, 223u, new uint[] { 427, 445, 464, 482 }, 334u)]
    public void Prices(uint quantity, uint[] normal, uint special, uint[] normalForGold, uint specialForGold)
    {
        for (uint ratio = 0u; ratio < 4; ratio++)
        {
            Assert.Equal((normal[ratio], special), GetPrices(trade: 1, quantity, ratio));
            Assert.Equal((normalForGold[ratio], specialForGold), GetPrices(trade: 2, quantity, ratio));
        }
    }

    [Fact]
    public void Every_drawn_set_can_be_read()
    {
        for (int i = 0; i < 1000; i++)
        {
            marketManager.LoadNextMarketOffer(Now);
            // The middle group has to end in 0, since the special offer has a single price. No
            // trade is 0, so the number keeps its nine digits.
            Assert.Matches("^([1-6][0-3][0-3])([1-6][0-3]0)([1-6][0-3][0-3])$", player.market.currentMarketOffer.ToString());
            Assert.Equal(2u, marketManager.GetMarketOffers()[MarketManager.SpecialOfferId].neededDiamonds);
        }
    }

    [Fact]
    public void An_offer_is_traded_once_if_it_can_be_paid()
    {
        marketManager.LoadNextMarketOffer(Now);
        player.market.currentMarketOffer = 412_100_531;
        var special = marketManager.GetMarketOffers()[1];
        var storages = player.playerWorld.storages;
        // Enough wood for two trades, so the second refusal below can't come from the stock.
        storages[0].currentCapacity = 667 + 667;
        player.diamond = 1;
        // The wood would do, but one diamond is less than the two that the special offer costs.
        Assert.False(marketManager.UseOffer(Now, special));

        player.diamond = 5;
        Assert.True(marketManager.UseOffer(Now, special));
        Assert.False(marketManager.UseOffer(Now, special));
        Assert.Equal((667u, 741u, 3u), (storages[0].currentCapacity, storages[1].currentCapacity, player.diamond));
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(id => marketManager.IsOfferUsed((uint)id)));
        // The saved text has the time of the next set, five hours on, then the set, then 2, which
        // fits a bit mask with the bit of offer 1 set.
        Assert.Equal($"{DateUtil.DateTimeToSeconds(Now) + 5 * 3600}|412100531|2", player.market.EncodeAsString(0));

        marketManager.LoadNextMarketOffer(Now);
        Assert.False(marketManager.IsOfferUsed(1));
    }

    [Fact]
    public void A_new_set_is_bought_once()
    {
        player.diamond = 2;
        marketManager.LoadNextMarketOffer(Now);
        Assert.True(marketManager.BuyNextMarketOffer(Now));
        // One diamond is left, so the refusal comes from the cleared waiting time: the next set is
        // already free to load.
        Assert.False(marketManager.BuyNextMarketOffer(Now));
        Assert.Equal((1u, DateUtil.MinValue), (player.diamond, player.market.nextMarketOffer));
    }

    (uint, uint) GetPrices(uint trade, uint quantity, uint ratio)
    {
        // Builds a set with the wanted digits in the first group and the same trade and quantity,
        // with ratio 0, in the special one; the third group is only a valid filler.
        player.market.currentMarketOffer = (trade * 100 + quantity * 10 + ratio) * 1_000_000 + (trade * 100 + quantity * 10) * 1000 + 100;
        var offers = marketManager.GetMarketOffers();
        return (offers[0].neededValue, offers[1].neededValue);
    }
}
