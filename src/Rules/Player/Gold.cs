namespace Quenmara;

/// <summary>What gold buys, and what it is paid for.</summary>
public static class Gold
{
    // An item is worth a ninth of its chest, and taking a gem out a tenth of the item.
    const uint ItemPart = 9;
    const uint RemovalPart = 10;

    /// <summary>By the hero's level, the first level first, then by <see cref="ChestManager.ChestType"/>.</summary>
    public static readonly uint[,] ChestCost =
    {
        { 20, 50, 150, 450, 1300 },
        { 20, 50, 150, 450, 1300 },
        { 30, 100, 300, 900, 2700 },
        { 50, 150, 450, 1300, 3900 },
        { 70, 200, 600, 1800, 5500 },
        { 90, 300, 900, 2700, 8500 },
        { 100, 400, 1200, 3600, 11000 },
        { 200, 600, 1800, 5500, 16500 },
        { 300, 900, 2700, 8500, 25500 },
        { 400, 1200, 3600, 11000, 33000 },
        { 500, 1600, 5000, 15000, 45000 },
        { 700, 2000, 6000, 18000, 54000 },
        { 900, 2500, 7500, 22500, 67500 },
        { 1000, 3000, 9000, 27000, 81000 },
        { 1200, 3500, 10500, 31500, 94500 },
        { 1300, 4000, 12000, 36000, 110000 },
        { 1500, 4500, 13500, 40500, 125000 },
        { 1600, 5000, 15000, 45000, 135000 },
        { 1800, 5500, 16500, 49500, 150000 },
        { 2000, 6000, 18000, 54000, 165000 },
        { 2200, 6500, 19500, 58500, 180000 },
        { 2500, 7500, 22500, 67500, 205000 },
        { 2700, 8000, 24000, 72000, 220000 },
        { 2900, 8500, 25500, 76500, 230000 },
        { 3100, 9500, 28500, 85500, 260000 },
        { 3300, 10000, 30000, 90000, 270000 },
        { 3600, 11000, 33000, 99000, 300000 },
        { 4000, 12000, 36000, 110000, 330000 },
        { 4400, 13000, 39000, 120000, 360000 },
        { 4800, 14500, 43500, 135000, 405000 },
        { 5200, 15500, 46500, 140000, 420000 },
        { 5500, 16500, 49500, 150000, 450000 },
        { 6000, 18000, 54000, 165000, 495000 },
        { 6500, 19500, 58500, 180000, 540000 },
        { 7500, 21500, 64500, 195000, 585000 },
        { 8000, 23000, 69000, 210000, 630000 },
        { 8500, 25000, 75000, 225000, 675000 },
        { 9000, 26500, 79500, 240000, 720000 },
        { 10000, 29000, 87000, 265000, 795000 },
        { 10500, 31000, 93000, 280000, 840000 },
        { 11500, 33500, 105000, 315000, 945000 },
        { 12000, 35500, 110000, 330000, 990000 },
        { 13000, 38500, 120000, 360000, 1100000 },
        { 14000, 41500, 125000, 375000, 1150000 },
        { 15000, 45000, 135000, 405000, 1250000 },
        { 16500, 49000, 150000, 450000, 1350000 },
        { 17500, 52000, 160000, 480000, 1450000 },
        { 18500, 55000, 165000, 495000, 1500000 },
        { 20000, 59000, 180000, 540000, 1650000 },
        { 21000, 62500, 190000, 570000, 1750000 },
    };

    public static uint GetChestCost(Player player, ChestManager.ChestType chestType) =>
        ChestCost[(int)player.heroLevel - 1, (int)chestType];

    public static uint GetItemCost(Player player, Item item) => ChestCost[item.level - 1, (int)item.rarity] / ItemPart;

    /// <summary>Rounded up.</summary>
    public static uint GetRemoveGemCost(Player player, Item item) =>
        (GetItemCost(player, item) + RemovalPart - 1) / RemovalPart;

    /// <summary>What the item costs, less the removal of its gems.</summary>
    public static uint GetItemSellValue(Player player, Item item) =>
        GetItemCost(player, item) - (uint)item.InsertedGems.Count() * GetRemoveGemCost(player, item);

    /// <summary>The price of a simple chest when the gem mine can make such gems; the highest levels cost the same.</summary>
    public static uint GetUpgradeGemCost(Player player, uint currentGemLevel)
    {
        uint mineLevel = Math.Min(currentGemLevel, (uint)Generator.GemReq.Length);
        uint heroLevel = CityHall.CityHallReq[Generator.GemReq[mineLevel - 1] - 1];
        return ChestCost[heroLevel - 1, (int)ChestManager.ChestType.Common];
    }
}
