namespace Quenmara;

/// <summary>Fills chests, and keeps them until they are opened.</summary>
public sealed partial class ChestManager
{
    /// <summary>In <see cref="Player.itemStatus"/>, after those of the three first chests.</summary>
    const int AmuletStatusBit = 3;

    /// <summary>Oldest first. Their items are in the player's inventory already.</summary>
    public readonly List<Chest> chestsToOpen = [];

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    /// <summary>
    /// Makes the chest's item, at once and for good. Unless told otherwise, the chest chooses what it is, and it suits the
    /// hero's level. The caller saves.
    /// </summary>
    public void AddChest(
        ChestType chestType, bool predictableItemRarity = false, Item.Slot? forceSlot = null, uint? forceSetId = null, uint? forceLevel = null)
    {
        var player = rules.player;
        var (slot, setId) = forceSlot == null && forceSetId == null ? ChooseItem(player) : (forceSlot, forceSetId);
        var item = rules.itemManager.GenerateItem(new()
        {
            rarity = GetItemRarityBasedOnChestType(chestType, predictableItemRarity),
            level = forceLevel ?? player.heroLevel,
            heroRace = player.heroRace,
            slot = slot,
            bestItems = player.bestItems,
            setId = setId,
            isNew = true,
        });
        chestsToOpen.Add(new Chest(chestType, item));

        player.inventoryItems.Add(item);
        player.newElement.OnAddItem();
        if (item.healthPoints > player.bestItems[(int)item.slot])
        {
            player.bestItems[(int)item.slot] = item.healthPoints;
            player.SaveLocalData();
        }
        rules.OnItemsChanged();
    }

    /// <summary>The oldest one; null if none is left.</summary>
    public Chest? OpenChest()
    {
        var chest = chestsToOpen.FirstOrDefault();
        if (chest != null) chestsToOpen.RemoveAt(0);
        return chest;
    }

    /// <summary>An item may be rarer than its chest promised, never less.</summary>
    public Item.Rarity GetItemRarityBasedOnChestType(ChestType chestType, bool predictableItemRarity)
    {
        if (predictableItemRarity) return (Item.Rarity)chestType;
        uint rarity = (uint)chestType + RarityMod[(int)rules.random.GetRandomValueFromCdf(RarityCdf)];
        return (Item.Rarity)Math.Min(rarity, (uint)Item.Rarity.Legendary);
    }

    /// <summary>Until then the player sees how long it takes.</summary>
    public bool IsPeriodicalChestReady(DateTime now) => now >= rules.player.nextPeriodicalChest;

    /// <summary>The free chest. Tells whether it was time for one.</summary>
    public bool ClaimPeriodicalChest(DateTime now)
    {
        if (!IsPeriodicalChestReady(now)) return false;
        rules.player.nextPeriodicalChest = now.AddHours(PeriodicalChestFrequency);
        AddChest(PeriodicalChestType);
        rules.questManager.OnCollectPeriodicalChest(now);
        rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>The first chests dress the hero, who has only a breastplate yet, and each slot that opens later is filled soon.</summary>
    static (Item.Slot? slot, uint? setId) ChooseItem(Player player)
    {
        for (int item = 1; item < ItemManager.FirstItemSlots.Length; item++)
            if (TakeOnce(player, item - 1)) return (ItemManager.FirstItemSlots[item], ItemManager.FirstItemSetIds[item]);
        for (var slot = Item.Slot.Amulet; slot < Item.Slot.Count; slot++)
            if (player.heroLevel >= ItemManager.ItemSlotReq[(int)slot] && TakeOnce(player, AmuletStatusBit + (slot - Item.Slot.Amulet)))
                return (slot, null);
        return (null, null);
    }

    static bool TakeOnce(Player player, int itemStatusBit)
    {
        uint flag = 1u << itemStatusBit;
        if ((player.itemStatus & flag) != 0) return false;
        player.itemStatus |= flag;
        return true;
    }
}
