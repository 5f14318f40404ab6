/*
 * Finds the price of each offer by buying it, then checks that price from both sides. The theory
 * buys once with plenty of everything and notes what is gone, then with exactly that much, then
 * once for each paid stock with one piece too few. Create makes a fresh player for each of these
 * purchases from one grown player and sets the amounts through Stock.All. A refused purchase must
 * leave every saved field as it was.
 */
using static Quenmara.PlayerWorld;

namespace Quenmara.Tests;

/// <summary>Whatever the game sells: who has just enough gets it, and who lacks one of anything neither gets nor loses anything.</summary>
public sealed class PricesTests
{
    /// <summary>
    /// Has to exceed every price, or the first purchase would fail.
    /// </summary>
    const uint Plenty = 1_000_000;

    /// <summary>
    /// Must stand above the grown player, who is made with it: static fields are set in the order
    /// they are written.
    /// </summary>
    static readonly DateTime now = GameDay.At(2002, 3);
    static readonly Player grown = GrownPlayer.Create(now);

    /// <summary>What each thing costs, and how the player buys it.</summary>
    static readonly Dictionary<string, (string price, Func<Player, bool> buy)> offers = new()
    {
        ["sawmill"] = ("Stone Gold", player => player.playerWorld.LevelUpGenerator(now, ResourceType.Wood)),
        ["gold mine"] = ("Wood Stone", player => player.playerWorld.LevelUpGenerator(now, ResourceType.Gold)),
        ["gem mine"] = ("Stone Gold", player => player.playerWorld.LevelUpGenerator(now, ResourceType.Gem)),
        ["stone storage"] = ("Stone", player => player.playerWorld.LevelUpStorage(now, ResourceType.Stone)),
        ["city hall"] = ("Wood Stone Gold", player => player.playerWorld.LevelUpCityHall(now)),
        ["war room"] = ("Wood Stone Gold", player => player.playerWorld.LevelUpWarRoom(now)),
        ["spin of the wheel"] = ("Diamond", player => player.playerWorld.BuyVpWheelSpin(now)),
        ["new offers"] = ("Diamond", player => player.rules.marketManager.BuyNextMarketOffer(now)),
        ["special offer"] = ("Stone Diamond", player => player.rules.marketManager.UseOffer(now, player.rules.marketManager.GetMarketOffers()[MarketManager.SpecialOfferId])),
        ["chest"] = ("Gold", player => StoreGoods.BuyChest(now, player, ChestManager.ChestType.Epic)),
        ["minion"] = ("NormalSummonToken", player => StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreNormal)),
        ["special minion"] = ("SpecialSummonToken", player => StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreSpecial)),
        ["recruit"] = ("Wood RecruitToken", player => player.minionInfo.StartRecruit(now, 1)),
        ["level of a card"] = ("Stone", player => player.minionInfo.handCards[0].LevelUp([player.minionInfo.poolCards[0]])),
        ["ascension of a card"] = ("Gold RopeOfCourage", player => player.minionInfo.handCards[1].Ascend()),
        ["better gem"] = ("Gold Gem1", player => GemWorkshop.UpgradeGem(player, 1)),
        ["gem in an item"] = ("Gem1", player => GemWorkshop.InsertGem(player, GetItem(player), 1, Element.ElementType.Fire)),
        ["gem out of an item"] = ("Gold", player => GemWorkshop.RemoveGem(player, GetItem(player), 0)),
        ["skin"] = ("SkinToken", player => SkinShop.Buy(now, player, GetSkin(player), Skin.Type.Normal)),
        ["premium skin"] = ("Diamond", player => SkinShop.Buy(now, player, GetSkin(player), Skin.Type.Premium)),
        ["duel"] = ("Ticket", player => player.pvpInfo.OnStartCombat()),
        ["fight"] = ("Stamina", player => player.storyInfo.OnStartCombat(5, OpponentMinionCard.RankType.Easy)),
        ["full power"] = ("Energy", player => player.UseEnergy()),
    };

    public static TheoryData<string> Offers => [.. offers.Keys];

    [Theory]
    [MemberData(nameof(Offers))]
    public void Everything_has_its_price(string offer)
    {
        var (price, buy) = offers[offer];
        var player = Create(_ => Plenty);
        Assert.True(buy(player));
        // A purchase may also give something, such as what is in a chest. Min keeps the unsigned
        // difference from wrapping: 999,700 left means 300 paid, while 1,000,050 counts as
        // 1,000,000 and so as nothing paid. If a stock is both taken and given, only the net loss
        // shows.
        var paid = Stock.All.ToDictionary(stock => stock, stock => Plenty - Math.Min(stock.Get(player), Plenty));
        Assert.Equal(price, string.Join(' ', Stock.All.Where(stock => paid[stock] > 0).Select(stock => stock.Name)));

        // Stocks that cost nothing are now at 0, so this purchase also shows that no other stock
        // is silently required.
        player = Create(stock => paid[stock]);
        Assert.True(buy(player));
        // Nothing is left only if the price is the same for a poor player as for one with plenty.
        Assert.All(Stock.All.Where(stock => paid[stock] > 0), stock => Assert.Equal(0u, stock.Get(player)));

        foreach (var missing in Stock.All.Where(stock => paid[stock] > 0))
        {
            // Only stocks with a price above 0 get here, so taking one off can't wrap. The others
            // are plentiful, so a refusal can only be due to the missing one.
            player = Create(stock => stock == missing ? paid[stock] - 1 : Plenty);
            // The list is filled before the purchase, as the later comparison needs the old values
            // and not a fresh look at the player.
            var before = PlayerSaveData.Prepare(player).Fields.ToList();
            Assert.False(buy(player));
            Assert.Equal(before, PlayerSaveData.Prepare(player).Fields);
        }
    }

    /// <summary>One that holds a gem and has room for another.</summary>
    static Item GetItem(Player player) => player.equippedItems.Values.First(item => item.socketCount > 1);

    /// <summary>The first that isn't owned.</summary>
    static uint GetSkin(Player player) => (uint)Array.FindIndex(player.skinDescs, desc => !player.skins.ContainsKey(desc.id));

    /// <summary>A player who may have everything.</summary>
    static Player Create(Func<Stock, uint> amounts)
    {
        // Reloading gives a separate player, so a purchase never changes the grown one that all
        // offers share.
        var player = grown.Reload();
        // The highest level, a high city hall and unused market offers clear away conditions other
        // than the price.
        player.heroLevel = Experience.MaxLevel;
        player.playerWorld.cityHall.level = 20;
        player.market.usedMarketOffers = 0;
        // The ascension offer uses the second hand card, so that place gets a card whose
        // experience is taken from the level requirements.
        player.minionInfo.handCards[1] = player.CreateCard(PlayerMinionCard.Type.Skarde, 1, PlayerMinionCard.LevelRequirements[9]);
        // The second socket must be free for the offer that inserts a gem, while the first keeps
        // its gem for the offer that takes one out.
        if (GetItem(player).gems[1].level > 0) GetItem(player).RemoveGem(1);
        // Amounts are set last, so whatever the steps above gave or took, such as the gem just
        // removed, can't shift them.
        foreach (var stock in Stock.All) stock.Set(player, amounts(stock));
        return player;
    }
}
