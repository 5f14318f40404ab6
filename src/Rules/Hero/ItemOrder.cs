namespace Quenmara;

/// <summary>What a new item is to be like. Whatever is null is left to chance.</summary>
public sealed record ItemOrder
{
    public required Item.Rarity rarity { get; init; }

    /// <summary>Of the hero who gets it.</summary>
    public required uint level { get; init; }

    public required Hero.Race heroRace { get; init; }

    /// <summary>One that isn't open at that level is left to chance, too.</summary>
    public Item.Slot? slot { get; init; }

    /// <summary>By slot, the best that the hero has had. Chance favours slots that lag behind.</summary>
    public uint[] bestItems { get; init; } = ItemManager.BestItemsEqual;

    public uint? setId { get; init; }
    public uint? socketCount { get; init; }

    /// <summary>How many elements stand out, the rarity's own number at most.</summary>
    public int? specialElementCount { get; init; }

    /// <summary>How many of these are key elements of the race.</summary>
    public int? specialKeyElementCount { get; init; }

    public ItemManager.ItemProperty property { get; init; }

    /// <summary>It is marked until the player has seen it.</summary>
    public bool isNew { get; init; }
}
