namespace Quenmara;

/// <summary>What the player does with gems: puts them into items, takes them out, and makes better ones.</summary>
public static class GemWorkshop
{
    /// <summary>It opens with the gem mine.</summary>
    public static bool IsOpen(Player player) => player.playerWorld.generators[(int)PlayerWorld.ResourceType.Gem].level > 0;

    /// <summary>The items of the bag that hold gems, the best gem first, and what was found last before the rest.</summary>
    public static IEnumerable<Item> GetItemsWithGems(Player player) =>
        Enumerable.Reverse(player.inventoryItems).Where(item => item.HasAnyGem()).OrderByDescending(item => item.gems[0].level);

    public static bool IsInsertPossible(Player player, Item item, uint gemLevel) =>
        IsOpen(player) && player.gems[gemLevel - 1] > 0 && item.HasAnyEmptySocket();

    /// <summary>Puts a loose gem into an item, where it takes on an element. Tells whether there were a gem and a socket.</summary>
    public static bool InsertGem(Player player, Item item, uint gemLevel, Element.ElementType element)
    {
        if (!IsInsertPossible(player, item, gemLevel)) return false;
        player.gems[gemLevel - 1]--;
        item.InsertGem(gemLevel, element);
        OnItemChanged(player, item);
        return true;
    }

    public static bool IsRemovePossible(Player player, Item item, uint socketId) =>
        IsOpen(player) && socketId < item.socketCount && item.gems[socketId].level > 0
        && player.GetGoldStorage().currentCapacity >= Gold.GetRemoveGemCost(player, item);

    /// <summary>Takes a gem out for gold; it loses its element. Tells whether it was there and could be paid.</summary>
    public static bool RemoveGem(Player player, Item item, uint socketId)
    {
        if (!IsRemovePossible(player, item, socketId)) return false;
        Pay(player, Gold.GetRemoveGemCost(player, item));
        player.gems[item.gems[socketId].level - 1]++;
        item.RemoveGem(socketId);
        OnItemChanged(player, item);
        return true;
    }

    public static bool IsUpgradePossible(Player player, uint gemLevel) =>
        IsOpen(player) && gemLevel < Player.GemLevelCount && player.gems[gemLevel - 1] >= Player.GemsNeededForUpgrade
        && player.GetGoldStorage().currentCapacity >= Gold.GetUpgradeGemCost(player, gemLevel);

    /// <summary>Makes three loose gems into one of the next level, for gold. Tells whether there was enough of both.</summary>
    public static bool UpgradeGem(Player player, uint gemLevel)
    {
        if (!IsUpgradePossible(player, gemLevel)) return false;
        Pay(player, Gold.GetUpgradeGemCost(player, gemLevel));
        player.gems[gemLevel - 1] -= Player.GemsNeededForUpgrade;
        player.AddGem(gemLevel + 1, forceNotificationsDisabled: true);
        player.rules.saves.SaveDelayed();
        return true;
    }

    static void Pay(Player player, uint gold)
    {
        player.GetGoldStorage().SubtractFromCapacity(gold);
        player.rules.OnResourcesChanged();
    }

    static void OnItemChanged(Player player, Item item)
    {
        if (player.IsEquipped(item)) player.UpdateFightingValues();
        player.rules.OnItemsChanged();
        player.rules.saves.SaveDelayed();
    }
}
