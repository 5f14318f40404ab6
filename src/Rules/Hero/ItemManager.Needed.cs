/*
 * Holds the levels that open the slots and the slots and sets of a hero's first items, and has a
 * GenerateItem that fills an item from its arguments without any draw.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class ItemManager
{
    [Flags]
    public enum ItemProperty { None = 0 }

    /// <summary>By <see cref="Item.Slot"/>: the hero's level that opens it.</summary>
    public static readonly ImmutableArray<uint> ItemSlotReq = [1, 1, 1, 1, 5, 10, 15];

    // What a hero finds first, one after the other.
    public static readonly ImmutableArray<Item.Slot> FirstItemSlots = [Item.Slot.Torso, Item.Slot.Belt, Item.Slot.Hands, Item.Slot.Legs];
    /// <summary>
    /// Runs parallel to FirstItemSlots: the torso comes from set 2, the belt from set 0.
    /// </summary>
    public static readonly ImmutableArray<uint> FirstItemSetIds = [2, 0, 3, 3];

    /// <summary>
    /// Item.Slot.Count means no wish and gives the torso.
    /// </summary>
    public Item GenerateItem(
        Item.Rarity rarity, uint level, Hero.Race heroRace, uint[] bestItems, ItemProperty property, Item.Slot overrideSlot,
        uint overrideSetId, uint overrideSocketCount, int overrideSpecialElementCount, int overrideSpecialKeyElementCount, bool isNew) =>
        new() { rarity = rarity, level = level, slot = overrideSlot == Item.Slot.Count ? Item.Slot.Torso : overrideSlot, setId = overrideSetId, isNew = 1 };
}
