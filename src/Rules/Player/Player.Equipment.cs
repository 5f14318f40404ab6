using System.Numerics;

namespace Quenmara;

public sealed partial class Player
{
    public Item? GetEquippedItemForSlot(Item.Slot slot) => equippedItems.GetValueOrDefault(slot);

    public bool IsEquipped(Item item) => GetEquippedItemForSlot(item.slot) == item;

    /// <summary>Puts an item into its slot, which must be free.</summary>
    public void EquipItem(Item item)
    {
        equippedItems.Add(item.slot, item);
        UpdateFightingValues();
    }

    /// <summary>Takes a worn item off. Where it goes is up to the caller.</summary>
    public void UnequipItem(Item item)
    {
        equippedItems.Remove(item.slot);
        UpdateFightingValues();
    }

    public void EquipSkin(uint nextSkinDescIndex, Skin.Type skinType)
    {
        currentSkin.id = skinDescs[nextSkinDescIndex].id;
        currentSkin.type = skinType;
        UpdateFightingValues();
    }

    /// <summary>The inventory keeps its items.</summary>
    public void UnequipAllItemsAndSkinAndResetStats()
    {
        equippedItems.Clear();
        currentSkin = new Skin();
        UpdateFightingValues();
    }

    /// <summary>Tries an item on, in place of what is worn in its slot, and takes it off again.</summary>
    public Fitting EquipItemTemporarily(Item item)
    {
        var worn = GetEquippedItemForSlot(item.slot);
        equippedItems[item.slot] = item;
        UpdateFightingValues();
        var fitting = new Fitting(
            GetSetBonusLevel(), [.. currentSetBonusIds], [.. stats], maxHealthPoints, criticalChance, criticalDamage);

        equippedItems.Remove(item.slot);
        if (worn != null) equippedItems.Add(worn.slot, worn);
        UpdateFightingValues();
        return fitting;
    }

    /// <summary>From 0 to 3. Two smaller sets don't add up.</summary>
    public uint GetSetBonusLevel() => ItemManager.GetSetBonusForSlotCount(currentSetBonusSlotCounts.Max());

    /// <summary>Adds up what the hero wears. Due whenever that has changed, a gem in a worn item included.</summary>
    public void UpdateFightingValues()
    {
        UpdateSetBonusTracks();
        Array.Fill(stats, InitElementStat);
        maxHealthPoints = InitMaxHealthPoints;
        criticalChance = InitCriticalChance + GetSetBonus(ItemManager.SetBonusType.Critical);
        criticalDamage = InitCriticalDamage + GetSetBonus(ItemManager.SetBonusType.Critical);
        foreach (var item in equippedItems.Values) AddItemValues(item);
        if (currentSkin.type != Skin.Type.None) AddSkinValues(skinDescs[Skin.FindSkinDescIndex(currentSkin.id)]);

        stats.CopyTo(baseStats, 0);
        baseMaxHealthPoints = maxHealthPoints;
        for (int element = 0; element < stats.Length; element++)
            stats[element] = baseStats[element] * (GetSetBonus(ItemManager.SetBonusType.Stats) + 100) / 100;
        maxHealthPoints = baseMaxHealthPoints * (GetSetBonus(ItemManager.SetBonusType.HealthPoints) + 100) / 100;

        ultimates[0] = GetEquippedItemForSlot(Item.Slot.Ring)?.ultimate ?? Item.Ultimate.None;
        ultimates[1] = GetEquippedItemForSlot(Item.Slot.Crystal)?.ultimate ?? Item.Ultimate.None;
        var amulet = GetEquippedItemForSlot(Item.Slot.Amulet);
        for (int i = 0; i < rewardBonus.Length; i++) rewardBonus[i] = amulet?.rewardBonus[i] ?? new Item.RewardBonus();
    }

    /// <summary>Notes the strongest items that the player has, after the device has forgotten them.</summary>
    public void PrepareBestItems()
    {
        foreach (var item in equippedItems.Values.Concat(inventoryItems))
            bestItems[(int)item.slot] = Math.Max(bestItems[(int)item.slot], item.healthPoints);
        SaveLocalData();
    }

    /// <summary>Pays for an item, whose gems return to the loose ones. The caller takes it out of the inventory.</summary>
    public void SellItem(Item item)
    {
        GetGoldStorage().AddToCapacity(Gold.GetItemSellValue(this, item));
        foreach (var gem in item.InsertedGems)
        {
            gems[gem.level - 1]++;
            newElement.OnAddGem(gem.level);
        }
    }

    /// <summary>Adds a loose gem of a level, from 1 on.</summary>
    public void AddGem(uint level, bool forceNotificationsDisabled)
    {
        gems[level - 1]++;
        if (!forceNotificationsDisabled) newElement.OnAddGem(level);
        rules.OnItemsChanged();
        rules.questManager.OnAcquireGem(level);
    }

    public Item? GetEquippedItemWithFreeSocket() => equippedItems.Values.FirstOrDefault(item => item.HasAnyEmptySocket());

    /// <summary>So that the player has a place for the first gem. Null if no worn item can take another socket.</summary>
    public Item? AddFreeSocketToMostPowerfulEquippedItem()
    {
        var item = equippedItems.Values
            .Where(item => item.socketCount < Item.MaxSocketCount && item.GetTotalStats() > 0)
            .MaxBy(item => item.GetTotalStats());
        if (item == null) return null;
        item.socketCount++;
        rules.OnItemsChanged();
        rules.saves.SaveDelayed();
        return item;
    }

    /// <summary>Both variants of a skin count.</summary>
    public uint GetSkinOwnedCount() => (uint)skins.Values.Sum(skin => BitOperations.PopCount((uint)skin.type));

    /// <summary>Finds the sets that enough items are worn of. Seven slots hold two of them at most.</summary>
    void UpdateSetBonusTracks()
    {
        var sets = equippedItems.Values.CountBy(item => item.setId)
            .Where(set => ItemManager.GetSetBonusForSlotCount((uint)set.Value) > 0).ToList();
        for (int track = 0; track < currentSetBonusIds.Length; track++)
        {
            bool isActive = track < sets.Count;
            currentSetBonusIds[track] = isActive ? sets[track].Key : ItemManager.SetCount;
            currentSetBonusSlotCounts[track] = isActive ? (uint)sets[track].Value : 0;
        }
    }

    uint GetSetBonus(ItemManager.SetBonusType type) =>
        (uint)type < GetSetBonusLevel() ? ItemManager.SetBonusValue[(int)type] : 0;
}
