/*
 * Tests how worn items, sets and skins turn into the player's values. The player starts with 1 in
 * each stat and in health, 0 critical chance and 100 critical damage. A created item adds 100 to
 * the stat and 1000 to health, so three of them give 301 and 3001 before any bonus. The tests
 * equip and unequip through Player and then read its values directly.
 */
namespace Quenmara.Tests;

public sealed class EquipmentTests
{
    readonly Player player = HeroPlayer.Create();

    [Theory]
    [InlineData(new uint[] { 2, 2 }, 201u, 2001u, 100u)]
    [InlineData(new uint[] { 2, 2, 2 }, 310u, 3001u, 100u)]
    [InlineData(new uint[] { 2, 2, 2, 0, 0, 0 }, 619u, 6001u, 100u)] // two small sets don't add up
    [InlineData(new uint[] { 0, 2, 2, 2, 2, 2 }, 619u, 6241u, 100u)]
    [InlineData(new uint[] { 2, 2, 2, 2, 2, 2, 2 }, 722u, 7281u, 105u)]
    public void Sets_give_more_the_more_of_them_is_worn(uint[] setIds, uint stat, uint healthPoints, uint criticalDamage)
    {
        Wear(setIds);
        // Three of a set add 3 % to the stat (301 to 310), five also add 4 % to health (6001 to
        // 6241), and seven add 5 to both critical values. Three of set 2 with three of set 0 get
        // the 3 % once: 601 becomes 619.
        Assert.Equal((stat, healthPoints), (player.stats[0], player.maxHealthPoints));
        Assert.Equal((criticalDamage - 100, criticalDamage), (player.criticalChance, player.criticalDamage));
    }

    [Fact]
    public void A_set_that_is_broken_up_ends()
    {
        Wear([2, 2, 2]);
        Assert.Equal((2u, 3u), (player.currentSetBonusIds[0], player.currentSetBonusSlotCounts[0]));
        // Two of the set are left, one too few for a bonus, so the stat falls from 310 to a plain
        // 201.
        player.UnequipItem(player.equippedItems[Item.Slot.Belt]);
        Assert.Equal((201u, 0u), (player.stats[0], player.GetSetBonusLevel()));
        // SetCount stands for no set, so both places for a bonus are free again.
        Assert.Equal([ItemManager.SetCount, ItemManager.SetCount], player.currentSetBonusIds);
    }

    [Fact]
    public void An_item_brings_its_own_values_and_takes_them_away()
    {
        var (torso, amulet) = (HeroPlayer.CreateItem(Item.Slot.Torso), HeroPlayer.CreateItem(Item.Slot.Amulet));
        var (ring, crystal) = (HeroPlayer.CreateItem(Item.Slot.Ring), HeroPlayer.CreateItem(Item.Slot.Crystal));
        (torso.criticalChance, torso.criticalDamage, ring.ultimate, crystal.ultimate) = (3, 2, Item.Ultimate.GoodLuck, Item.Ultimate.Nuke);
        (amulet.rewardBonus[0].type, amulet.rewardBonus[0].value) = (Item.RewardBonusType.XpVp, 4);
        foreach (var item in new[] { torso, amulet, ring, crystal }) player.EquipItem(item);
        Assert.Equal((3u, 102u), (player.criticalChance, player.criticalDamage));
        Assert.Equal([Item.Ultimate.GoodLuck, Item.Ultimate.Nuke], player.ultimates);
        Assert.Equal((Item.RewardBonusType.XpVp, 4u), (player.rewardBonus[0].type, player.rewardBonus[0].value));

        // The reset has to clear what single items brought, such as ultimates and reward bonuses,
        // and not just the stats.
        player.UnequipAllItemsAndSkinAndResetStats();
        Assert.Equal([1u, 1, 1, 1, 1], player.stats);
        Assert.Equal((1u, 0u, 100u), (player.maxHealthPoints, player.criticalChance, player.criticalDamage));
        Assert.All(player.ultimates, ultimate => Assert.Equal(Item.Ultimate.None, ultimate));
        Assert.All(player.rewardBonus, bonus => Assert.Equal((Item.RewardBonusType.None, 0u), (bonus.type, bonus.value)));
    }

    [Fact]
    public void A_slot_holds_one_item()
    {
        player.EquipItem(HeroPlayer.CreateItem(Item.Slot.Ring));
        Assert.Throws<ArgumentException>(() => player.EquipItem(HeroPlayer.CreateItem(Item.Slot.Ring)));
        // The refusal must come before the values are added, or the stat would stand at 201 with
        // one ring worn.
        Assert.Equal(101u, player.stats[0]);
    }

    [Fact]
    public void An_item_can_be_tried_on()
    {
        // The belt is of set 1, so there is no bonus yet. A belt of set 2 would complete three of
        // that set.
        Wear([2, 2, 1]);
        // The values are kept as text, since a reference to the stats array would follow later
        // changes and prove nothing.
        var (worn, before) = (player.equippedItems[Item.Slot.Belt], Describe());
        var fitting = player.EquipItemTemporarily(HeroPlayer.CreateItem(Item.Slot.Belt, setId: 2));
        Assert.Equal((1u, 310u, 3001u), (fitting.setBonusLevel, fitting.stats[0], fitting.maxHealthPoints));
        Assert.Contains(2u, fitting.setBonusIds);
        Assert.Equal(before, Describe());
        Assert.Same(worn, player.equippedItems[Item.Slot.Belt]);

        // Here the slot is empty: three items and the ring make 401, and afterwards the slot has
        // to be empty again.
        Assert.Equal(401u, player.EquipItemTemporarily(HeroPlayer.CreateItem(Item.Slot.Ring)).stats[0]);
        Assert.Equal(before, Describe());
        Assert.Null(player.GetEquippedItemForSlot(Item.Slot.Ring));
    }

    [Fact]
    public void A_skin_adds_the_bonuses_of_its_variant_only()
    {
        uint row = Skin.FindSkinDescIndex(30); // from level 30: fire, lightning and water, or wind, earth and water
        player.EquipSkin(row, Skin.Type.Normal);
        Assert.Equal([321u, 1, 256, 1, 256], player.stats);
        player.EquipSkin(row, Skin.Type.Premium);
        // The second skin takes the place of the first, so the first stat falls back to its base
        // of 1. Only water gains from both variants, and it holds 321, not the sum.
        Assert.Equal([1u, 321, 1, 401, 321], player.stats);
        Assert.Equal((586u, 3u, 103u), (player.maxHealthPoints, player.criticalChance, player.criticalDamage));
    }

    [Fact]
    public void The_strongest_items_are_remembered()
    {
        var saves = new RecordedSaves();
        var player = HeroPlayer.Create(saves: saves);
        // More than the created legs are worth, to show that a weaker item does not lower a
        // remembered value.
        player.bestItems[(int)Item.Slot.Legs] = 5000;
        player.EquipItem(HeroPlayer.CreateItem(Item.Slot.Legs));
        player.inventoryItems.Add(HeroPlayer.CreateItem(Item.Slot.Ring));
        player.PrepareBestItems();
        // The ring counts although it only lies in the inventory. Slots without an item stay at 0.
        Assert.Equal([0u, 0, 0, 5000, 0, 1000, 0], player.bestItems);
        Assert.Equal(player.bestItems, saves.stored!.bestItems);
    }

    [Fact]
    public void The_strongest_item_gets_a_socket_for_the_first_gem()
    {
        Wear([0, 1, 2]);
        // One point more makes the hands the strongest of three otherwise equal items.
        player.equippedItems[Item.Slot.Hands].stats[0]++;
        Assert.Null(player.GetEquippedItemWithFreeSocket());
        var hands = player.AddFreeSocketToMostPowerfulEquippedItem();
        Assert.Same(player.equippedItems[Item.Slot.Hands], hands);
        Assert.Same(hands, player.GetEquippedItemWithFreeSocket());
        Assert.Equal(1u, hands!.socketCount);

        // With all sockets used up there is no item to widen, and the result is null.
        foreach (var item in player.equippedItems.Values) item.socketCount = Item.MaxSocketCount;
        Assert.Null(player.AddFreeSocketToMostPowerfulEquippedItem());
    }

    /// <summary>
    /// The place of an id in the array is the number of its slot, so three ids fill slots 0 to 2,
    /// with the belt among them.
    /// </summary>
    void Wear(uint[] setIds)
    {
        for (int slot = 0; slot < setIds.Length; slot++) player.EquipItem(HeroPlayer.CreateItem((Item.Slot)slot, setIds[slot]));
    }

    string Describe() => string.Join(' ', [.. player.stats, player.maxHealthPoints, player.criticalChance, player.criticalDamage]);
}
