/*
 * Checks gold prices for items, chests and gems. An item without gems sells for its cost, and each
 * inserted gem lowers that by the price of removing it.
 */
namespace Quenmara.Tests;

public sealed class GoldTests
{
    readonly Player player = TestRules.Create().player;

    /// <summary>
    /// Removal costs a tenth, rounded up: 194,444 gives 19,445. Two gems then leave 194,444 - 2 *
    /// 19,445 = 155,554, and at level 1 they leave 2 - 2 * 1 = 0.
    /// </summary>
    [Theory]
    [InlineData(1u, Item.Rarity.Common, 2u, 1u, 0u)]
    [InlineData(10u, Item.Rarity.Magic, 400u, 40u, 320u)]
    [InlineData(50u, Item.Rarity.Legendary, 194_444u, 19_445u, 155_554u)]
    public void Items_are_worth_a_part_of_their_chest(uint level, Item.Rarity rarity, uint cost, uint removal, uint withTwoGems)
    {
        var item = new Item { level = level, rarity = rarity, socketCount = 2 };
        Assert.Equal((cost, removal, cost), (Gold.GetItemCost(player, item), Gold.GetRemoveGemCost(player, item), Gold.GetItemSellValue(player, item)));
        item.InsertGem(1, Element.ElementType.Fire);
        item.InsertGem(1, Element.ElementType.Fire);
        Assert.Equal(withTwoGems, Gold.GetItemSellValue(player, item));
    }

    /// <summary>
    /// One sum for each chest type over the 50 levels, so a wrong entry shows in the column it
    /// belongs to.
    /// </summary>
    [Fact]
    public void One_chest_at_each_level_costs_altogether() => Assert.Equal(
        [282_980, 839_050, 2_542_850, 7_659_200, 23_181_200],
        Enumerable.Range(0, 5).Select(type => Enumerable.Range(0, 50).Sum(level => (int)Gold.ChestCost[level, type])));

    /// <summary>
    /// The price stops rising at level 10, so the last two are equal.
    /// </summary>
    [Fact]
    public void Better_gems_cost_more() => Assert.Equal(
        [300u, 1200u, 2200u, 3300u, 4800u, 6500u, 9000u, 12000u, 16500u, 21000u, 21000u],
        Enumerable.Range(1, 11).Select(level => Gold.GetUpgradeGemCost(player, (uint)level)));
}
