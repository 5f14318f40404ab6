namespace Quenmara;

public static partial class Gold
{
    // An item is worth a ninth of its chest, and taking a gem out a tenth of the item.
    const uint ItemPart = 9;
    const uint RemovalPart = 10;

    public static uint GetItemCost(Player player, Item item) => ChestCost[item.level - 1, (int)item.rarity] / ItemPart;

    /// <summary>Rounded up.</summary>
    public static uint GetRemoveGemCost(Player player, Item item) =>
        (GetItemCost(player, item) + RemovalPart - 1) / RemovalPart;

    /// <summary>What the item costs, less the removal of its gems.</summary>
    public static uint GetItemSellValue(Player player, Item item)
    {
        var gemCount = (uint)item.gems.Take((int)item.socketCount).Count(gem => gem.level > 0);
        return GetItemCost(player, item) - gemCount * GetRemoveGemCost(player, item);
    }

    /// <summary>The price of a simple chest when the gem mine can make such gems; the highest levels cost the same.</summary>
    public static uint GetUpgradeGemCost(Player player, uint currentGemLevel)
    {
        var mineLevel = Math.Min(currentGemLevel, (uint)Generator.GemReq.Length);
        var heroLevel = CityHall.CityHallReq[Generator.GemReq[mineLevel - 1] - 1];
        return ChestCost[heroLevel - 1, (int)ChestManager.ChestType.Common];
    }
}
