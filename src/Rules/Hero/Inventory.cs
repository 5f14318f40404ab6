namespace Quenmara;

/// <summary>What the player does with items: wears them, takes them off and sells them.</summary>
public static class Inventory
{
    /// <summary>Wears an item of the inventory, which gets back what was worn in its place. Tells whether it was there.</summary>
    public static bool Equip(Player player, Item item)
    {
        if (!player.inventoryItems.Remove(item)) return false;
        if (player.GetEquippedItemForSlot(item.slot) is { } worn) TakeOff(player, worn);
        player.EquipItem(item);
        item.isNew = 0;
        player.newElement.RemoveEquipmentSlot(item.slot);
        player.rules.questManager.OnEquipItem(item);
        OnItemsChanged(player);
        return true;
    }

    /// <summary>Tells whether the item was worn.</summary>
    public static bool Unequip(Player player, Item item)
    {
        if (!player.IsEquipped(item)) return false;
        TakeOff(player, item);
        OnItemsChanged(player);
        return true;
    }

    /// <summary>What is sold together: the items of a slot, or all with slot Count.</summary>
    public static List<Item> GetItems(Player player, Item.Slot slot) =>
        player.inventoryItems.FindAll(item => slot == Item.Slot.Count || item.slot == slot);

    /// <summary>Sells items of the inventory, and tells whether any were there.</summary>
    public static bool Sell(Player player, params List<Item> items)
    {
        bool isAnySold = false;
        foreach (var item in items)
        {
            if (!player.inventoryItems.Remove(item)) continue;
            player.SellItem(item);
            isAnySold = true;
        }
        if (!isAnySold) return false;
        player.rules.OnResourcesChanged();
        OnItemsChanged(player);
        return true;
    }

    static void TakeOff(Player player, Item item)
    {
        player.UnequipItem(item);
        player.inventoryItems.Add(item);
    }

    static void OnItemsChanged(Player player)
    {
        player.rules.OnItemsChanged();
        player.rules.saves.SaveDelayed();
    }
}
