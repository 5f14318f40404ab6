/*
 * Checks how a moment turns into a game day, and a day into the region that is fought for and the
 * war it belongs to. Days change at 16:00 UTC, and the five regions take one day each, so a war
 * lasts five days. From one war to the next the internal id grows by 5 and the public id by 1.
 */
namespace Quenmara.Tests;

public sealed class CalendarTests
{
    [Theory]
    [InlineData("2019-01-01 16:00:00Z", PlayerWorld.RegionType.Desert, 4u, 0u)]
    [InlineData("2019-01-05 16:00:00Z", PlayerWorld.RegionType.Volcanic, 4u, 0u)]
    [InlineData("2019-01-06 16:00:00Z", PlayerWorld.RegionType.Desert, 9u, 1u)]
    [InlineData("2019-01-09 15:59:59Z", PlayerWorld.RegionType.Forest, 9u, 1u)]
    [InlineData("2019-01-09 16:00:00Z", PlayerWorld.RegionType.Lakes, 9u, 1u)]
    public void The_day_turns_at_16_and_tells_the_region_and_the_war(
        string time, PlayerWorld.RegionType region, uint internalWarId, uint publicWarId)
    {
        // Parse turns a time with a Z into local time, so it has to be brought back to UTC.
        var now = DateTime.Parse(time).ToUniversalTime();
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        Assert.Equal(region, PlayerWorld.GetRegion(now));
        Assert.Equal((internalWarId, publicWarId), (PlayerWorld.GetInternalWarId(day), PlayerWorld.GetPublicWarId(day)));
    }

    [Fact]
    public void Regions_follow_one_another_in_a_circle()
    {
        // Going back from 0 must give 4, where a bare unsigned subtraction would wrap.
        Assert.Equal(4u, PlayerWorld.SubRegionIndex(0, 1));
        Assert.Equal(0u, PlayerWorld.AddRegionIndex(4, 1));
    }

    /// <summary>
    /// Day 36 belongs to Harbour, whose last finished battle was on day 31 and so ended as day 32
    /// began.
    /// </summary>
    [Theory]
    [InlineData(PlayerWorld.RegionType.Desert, 36u)] // fought yesterday
    [InlineData(PlayerWorld.RegionType.Harbour, 32u)] // is fighting
    [InlineData(PlayerWorld.RegionType.Forest, 33u)]
    [InlineData(PlayerWorld.RegionType.Volcanic, 35u)]
    public void Every_region_has_a_last_battle(PlayerWorld.RegionType region, uint endDay) =>
        Assert.Equal(GameDay.At(endDay), PlayerWorld.GetLastBattleEnd(36, region));
}
