/*
 * Checks how items move between the inventory and the hero, and what selling them brings. Add puts
 * a plain item into the inventory first, since equipping and selling start from there. Worn items
 * are outside the inventory, so they cannot be sold.
 */
namespace Quenmara.Tests;

public sealed class InventoryTests
{
    readonly Player player = HeroPlayer.Create();

    [Fact]
    public void What_was_worn_goes_back_into_the_inventory()
    {
        var (first, second) = (Add(Item.Slot.Ring), Add(Item.Slot.Ring));
        second.isNew = 1;
        Assert.True(Inventory.Equip(player, first));
        Assert.True(Inventory.Equip(player, second));
        // Both rings need the same slot, so the second pushes the first back into the inventory.
        Assert.Equal([first], player.inventoryItems);
        // 1 of the hero's own plus 100 from one ring; 201 would mean that the first ring still
        // counted. Wearing an item also clears its mark as new.
        Assert.Equal((101u, (byte)0), (player.stats[0], second.isNew));

        Assert.False(Inventory.Equip(player, second));
        Assert.False(Inventory.Unequip(player, first));
        Assert.True(Inventory.Unequip(player, second));
        // An item taken off goes to the end of the list.
        Assert.Equal([first, second], player.inventoryItems);
        Assert.Equal(1u, player.stats[0]);
    }

    [Fact]
    public void Wearing_something_rare_counts_for_a_quest()
    {
        var item = Add(Item.Slot.Belt);
        item.rarity = Item.Rarity.Legendary;
        Inventory.Equip(player, item);
        Assert.Equal(2u, player.rules.GetQuest(Quest.Type.General, Quest.Id.Trendy).currentValue);
    }

    [Theory]
    [InlineData(1u, Item.Rarity.Common, 0u, 0u, 2u)]
    [InlineData(1u, Item.Rarity.Common, 4u, 7u, 0u)]
    [InlineData(10u, Item.Rarity.Magic, 4u, 0u, 360u)]
    [InlineData(10u, Item.Rarity.Magic, 4u, 7u, 320u)]
    public void Sold_items_pay_gold_and_leave_their_gems(uint level, Item.Rarity rarity, uint firstGem, uint secondGem, uint gold)
    {
        var item = Add(Item.Slot.Torso);
        (item.level, item.rarity, item.socketCount) = (level, rarity, 2);
        (item.gems[0].level, item.gems[1].level) = (firstGem, secondGem);
        uint before = player.GetGoldStorage().currentCapacity;

        Assert.True(Inventory.Sell(player, item));
        Assert.False(Inventory.Sell(player, item));
        // Each gem left in the item lowers the price by 40 gold: 360 with one, 320 with two. At
        // level 1 the price is only 2, so two gems bring it to 0 and not below.
        Assert.Equal(gold, player.GetGoldStorage().currentCapacity - before);
        Assert.Empty(player.inventoryItems);
        Assert.Equal((firstGem > 0 ? 1u : 0, secondGem > 0 ? 1u : 0), (player.gems[3], player.gems[6]));
    }

    [Fact]
    public void All_items_of_a_slot_can_be_sold_at_once()
    {
        var ring = Add(Item.Slot.Ring);
        Add(Item.Slot.Belt);
        var worn = Add(Item.Slot.Belt);
        Add(Item.Slot.Belt);
        Inventory.Equip(player, worn);
        // GetItems finds the two belts in the inventory and passes over the worn one.
        Assert.True(Inventory.Sell(player, Inventory.GetItems(player, Item.Slot.Belt)));
        Assert.Equal([ring], player.inventoryItems);
        // Slot.Count stands for all slots. The second call gets an empty list, and selling nothing
        // is refused.
        Assert.True(Inventory.Sell(player, Inventory.GetItems(player, Item.Slot.Count)));
        Assert.False(Inventory.Sell(player, Inventory.GetItems(player, Item.Slot.Count)));
        Assert.False(Inventory.Sell(player, worn));
    }

    Item Add(Item.Slot slot)
    {
        var item = HeroPlayer.CreateItem(slot);
        player.inventoryItems.Add(item);
        return item;
    }
}
