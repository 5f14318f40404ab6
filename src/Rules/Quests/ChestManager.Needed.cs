/*
 * Pairs each of ten war ranks with two chest types, row 0 for the first rank, and neither column
 * returns to an earlier type further down. The readonly guards only the array's reference: writing
 * a cell changes it for every reader.
 */
namespace Quenmara;

public sealed partial class ChestManager
{
    /// <summary>By war rank, the first rank first.</summary>
    public static readonly ChestType[,] ChestTypeAfterWar =
    {
        { ChestType.Common, ChestType.Common },
        { ChestType.Common, ChestType.Common },
        { ChestType.Common, ChestType.Uncommon },
        { ChestType.Common, ChestType.Uncommon },
        { ChestType.Uncommon, ChestType.Uncommon },
        { ChestType.Uncommon, ChestType.Magic },
        { ChestType.Magic, ChestType.Magic },
        { ChestType.Magic, ChestType.Epic },
        { ChestType.Epic, ChestType.Epic },
        { ChestType.Epic, ChestType.Legendary },
    };

    public void AddChest(ChestType chestType, bool predictableItemRarity, Item.Slot forceSlot, uint forceSetId, uint forceLevel) { }
}
