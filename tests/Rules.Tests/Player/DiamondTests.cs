/*
 * Checks what rankings pay in diamonds and what skipping a wait costs.
 */
namespace Quenmara.Tests;

public sealed class DiamondTests
{
    /// <summary>
    /// The rows stand on both sides of the steps after 10, 50 and 100. The overall ranking pays the
    /// same as the war ranking.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 5)]
    [InlineData(4, 3, 4)]
    [InlineData(10, 3, 4)]
    [InlineData(11, 2, 3)]
    [InlineData(50, 2, 3)]
    [InlineData(51, 1, 2)]
    [InlineData(100, 1, 2)]
    [InlineData(101, 1, 1)]
    public void Rankings_pay(uint position, uint region, uint war)
    {
        Assert.Equal(region, Diamond.GetDiamondsForRegionRankingPosition(position));
        Assert.Equal(war, Diamond.GetDiamondsForWarRankingPosition(position));
        Assert.Equal(war, Diamond.GetDiamondsForOverallRankingPosition(position));
    }

    /// <summary>
    /// Minutes are rounded up, so 61 seconds cost 2, but no wait costs nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(60, 1)]
    [InlineData(61, 2)]
    public void Skipping_a_wait_costs_its_begun_minutes(uint seconds, uint diamonds) =>
        Assert.Equal(diamonds, Diamond.GetDiamondsForInterval(seconds));
}
