/*
 * Checks how chests are filled, queued and opened, and how the free chest and the store hand them
 * out. Each test gets a new player from the constructor, with quests loaded and saves recorded.
 * The item goes into the inventory when the chest is added, and opening only takes the chest off
 * the queue. Tests therefore look at the inventory for what was won and at chestsToOpen for what
 * still waits.
 */
using static Quenmara.ChestManager;

namespace Quenmara.Tests;

public sealed class ChestTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly RecordedSaves saves = new();
    readonly GameRules rules;
    readonly ChestManager chestManager;
    readonly Player player;

    public ChestTests()
    {
        rules = SavedQuests.CreateRules(Now, saves);
        chestManager = rules.chestManager;
        player = rules.player;
        player.userId = "someone";
    }

    [Fact]
    public void The_first_chests_fill_the_slots_that_are_open()
    {
        // Level 9 is just below what a ring needs, so four of the first items can be given and the
        // next has to wait.
        player.heroLevel = 9;
        Assert.Equal([(Item.Slot.Belt, 0u), (Item.Slot.Hands, 3u), (Item.Slot.Legs, 3u)], Enumerable.Range(0, 3).Select(_ =>
        {
            var item = Add(ChestType.Common);
            return (item.slot, item.setId);
        }));
        Assert.Equal(Item.Slot.Amulet, Add(ChestType.Common).slot);
        // One bit is set for each first item given, four so far. The fifth chest sets none, so the
        // ring is still due when the level reaches 15.
        Assert.Equal(0b1111u, player.itemStatus);
        Add(ChestType.Common); // a ring has to wait for level 10
        Assert.Equal(0b1111u, player.itemStatus);

        player.heroLevel = 15;
        Assert.Equal([Item.Slot.Ring, Item.Slot.Crystal], Enumerable.Range(0, 2).Select(_ => Add(ChestType.Common).slot));
    }

    [Fact]
    public void A_forced_chest_leaves_the_first_ones_for_later()
    {
        // Slot and set are named by the caller here. The status stays 0 afterwards, so such a
        // chest uses up none of the first items.
        chestManager.AddChest(ChestType.Magic, true, ItemManager.FirstItemSlots[0], ItemManager.FirstItemSetIds[0]);
        var item = Assert.Single(player.inventoryItems);
        Assert.Equal((Item.Slot.Torso, 2u, Item.Rarity.Magic, 1u), (item.slot, item.setId, item.rarity, item.level));
        Assert.Equal(0u, player.itemStatus);
    }

    [Theory]
    [InlineData(ChestType.Common, Item.Rarity.Common, Item.Rarity.Uncommon, Item.Rarity.Magic)]
    [InlineData(ChestType.Epic, Item.Rarity.Epic, Item.Rarity.Legendary, Item.Rarity.Legendary)]
    [InlineData(ChestType.Legendary, Item.Rarity.Legendary, Item.Rarity.Legendary, Item.Rarity.Legendary)]
    public void Few_items_are_rarer_than_their_chest(ChestType type, Item.Rarity mostly, Item.Rarity seldom, Item.Rarity hardlyEver)
    {
        // With true the chest's own rarity comes out each time; with false it is drawn by chance.
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(mostly, chestManager.GetItemRarityBasedOnChestType(type, true)));
        // Of 10,000 draws about 500 should be one rarity higher and about 200 two higher. An epic
        // chest has only legendary above it, so both shares fall together there: 500 + 200 = 700,
        // hence 600 to 800. The ranges leave room for chance.
        var counts = Enumerable.Range(0, 10_000)
            .CountBy(_ => chestManager.GetItemRarityBasedOnChestType(type, false)).ToDictionary();
        if (mostly == seldom) Assert.Equal(10_000, counts[mostly]);
        else if (seldom == hardlyEver) Assert.InRange(counts[seldom], 600, 800);
        else
        {
            Assert.InRange(counts[seldom], 430, 570);
            Assert.InRange(counts[hardlyEver], 150, 250);
        }
    }

    [Fact]
    public void Chests_are_opened_in_their_order()
    {
        // Add returns each item before any chest is opened, so the inventory has the same two
        // items before and after the opening.
        var items = new[] { Add(ChestType.Epic), Add(ChestType.Common) };
        Assert.Equal(new Chest(ChestType.Epic, items[0]), chestManager.OpenChest());
        Assert.Equal(new Chest(ChestType.Common, items[1]), chestManager.OpenChest());
        Assert.Null(chestManager.OpenChest());
        Assert.Equal(items, player.inventoryItems);
        Assert.True(rules.itemManager.heroProfileInventoryInventoryRebuiltRequired);
    }

    [Fact]
    public void The_free_chest_comes_every_four_hours()
    {
        Assert.True(chestManager.ClaimPeriodicalChest(Now));
        // The refused try, one second early, must not start the wait again: the claim at exactly
        // four hours still succeeds. Only the two successes queue a chest and count for the quest.
        Assert.False(chestManager.ClaimPeriodicalChest(Now.AddHours(4).AddSeconds(-1)));
        Assert.True(chestManager.ClaimPeriodicalChest(Now.AddHours(4)));
        Assert.Equal(2, chestManager.chestsToOpen.Count);
        Assert.Equal(2u, rules.GetQuest(Quest.Type.General, Quest.Id.Opportunist).currentValue);
    }

    [Theory]
    [InlineData(1u, 50u, 0u)]
    [InlineData(10u, 1200u, 0u)]
    [InlineData(50u, 62_500u, 1u)]
    public void The_store_sells_chests_to_those_who_can_pay(uint heroLevel, uint price, uint change)
    {
        player.heroLevel = heroLevel;
        var gold = player.GetGoldStorage();
        // One gold short: the purchase is refused, and neither the gold nor the queue may change.
        gold.currentCapacity = price - 1;
        Assert.False(StoreGoods.BuyChest(Now, player, ChestType.Uncommon));
        Assert.Equal((price - 1, 0), (gold.currentCapacity, chestManager.chestsToOpen.Count));

        gold.currentCapacity = price + change;
        Assert.True(StoreGoods.IsChestAffordable(player, ChestType.Uncommon));
        Assert.True(StoreGoods.BuyChest(Now, player, ChestType.Uncommon));
        // Only the change is left, at most 1 gold, so the second purchase fails. The single quest
        // count and the single sync below show that refusals leave no trace.
        Assert.False(StoreGoods.BuyChest(Now, player, ChestType.Uncommon));
        Assert.Equal((change, 1), (gold.currentCapacity, chestManager.chestsToOpen.Count));
        Assert.Equal(1u, rules.GetQuest(Quest.Type.General, Quest.Id.Shopaholic).currentValue);
        Assert.Equal([("Store", SavePlayerTask.None, "")], saves.syncs);
    }

    [Fact]
    public void Each_kind_of_summon_has_its_tokens()
    {
        player.minionInfo.normalSummonToken = 99;
        player.minionInfo.specialSummonToken = 250;
        Assert.False(StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreSpecial)); // the tutorial's summons bring no card
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        Assert.False(StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreNormal));
        Assert.True(StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreSpecial));
        // Two summons take 100 tokens each, 250 - 200 = 50, too few for a third. The 99 normal
        // tokens are untouched, since special tokens do not stand in for them.
        Assert.True(StoreGoods.BuySummon(player, MinionSummonManager.SummonType.StoreSpecial));
        Assert.False(StoreGoods.IsSummonAffordable(player, MinionSummonManager.SummonType.StoreSpecial));
        Assert.Equal((99u, 50u), (player.minionInfo.normalSummonToken, player.minionInfo.specialSummonToken));
    }

    /// <summary>
    /// Relies on AddChest putting the new item at the end of the inventory.
    /// </summary>
    Item Add(ChestType type)
    {
        chestManager.AddChest(type);
        return player.inventoryItems[^1];
    }
}
