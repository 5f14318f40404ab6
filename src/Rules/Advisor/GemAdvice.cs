namespace Quenmara;

/// <summary>What the advisor shows the player's first gem with: which gem goes into which item, and as which element.</summary>
public sealed record GemAdvice(uint gemLevel, Item? item, Element.ElementType element, GemAdvice.Socket socket)
{
    /// <summary>Where the gem can go.</summary>
    public enum Socket : byte { NoItemWorn, Free, Added, NotPossible }

    /// <summary>Gives the strongest worn item a socket if none is free.</summary>
    public static GemAdvice Create(Player player)
    {
        uint gemLevel = (uint)player.gems.FindIndexNotEqual(0) + 1;
        if (player.equippedItems.Count == 0) return new(gemLevel, null, Element.ElementType.Count, Socket.NoItemWorn);
        if (player.GetEquippedItemWithFreeSocket() is { } free) return new(gemLevel, free, GetBestElement(player, free), Socket.Free);
        return player.AddFreeSocketToMostPowerfulEquippedItem() is { } item
            ? new(gemLevel, item, GetBestElement(player, item), Socket.Added)
            : new(gemLevel, null, Element.ElementType.Count, Socket.NotPossible);
    }

    /// <summary>The key element that the item has most of; Count if it has none of them.</summary>
    static Element.ElementType GetBestElement(Player player, Item item)
    {
        var (best, bestStat) = (Element.ElementType.Count, 0u);
        for (var element = Element.ElementType.Fire; element < Element.ElementType.Count; element++)
            if (player.keyElements[(int)element] && item.GetStat(element) > bestStat) (best, bestStat) = (element, item.GetStat(element));
        return best;
    }
}
