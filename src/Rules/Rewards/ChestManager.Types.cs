namespace Quenmara;

public sealed partial class ChestManager
{
    /// <summary>The values are those of <see cref="Item.Rarity"/>.</summary>
    public enum ChestType : byte { Common, Uncommon, Magic, Epic, Legendary, Count }

    /// <summary>A chest keeps the type that was asked for, however rare its item turned out.</summary>
    public sealed record Chest(ChestType chestType, Item item);
}
