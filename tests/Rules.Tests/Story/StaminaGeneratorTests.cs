/*
 * Checks the player's stamina: its maximum by level, its refill over time and its spending. The
 * amount is kept in thousandths in currentCapacityScaled, and currentCapacity shows the whole
 * points. Time is passed in and compared with lastUpdate, which each test starts at Now.
 */
namespace Quenmara.Tests;

public sealed class StaminaGeneratorTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly StaminaGenerator stamina = new() { lastUpdate = Now };

    /// <summary>
    /// Up to level 10 each level adds 2, then 1 up to level 100, and nothing after that.
    /// </summary>
    [Theory]
    [InlineData(1u, 72u)]
    [InlineData(2u, 74u)]
    [InlineData(10u, 90u)]
    [InlineData(11u, 91u)]
    [InlineData(50u, 130u)]
    [InlineData(100u, 180u)]
    [InlineData(101u, 180u)]
    [InlineData(150u, 180u)]
    public void Levels_raise_the_maximum(uint level, uint maximum) =>
        Assert.Equal(maximum, StaminaGenerator.CalculateMaxCapacity(level));

    /// <summary>
    /// Five thousandths come each second, so 300 seconds give 1,500 and a whole point takes 200.
    /// </summary>
    [Theory]
    [InlineData(70000u, 300, 71500u)]
    [InlineData(70000u, 400, 72000u)]
    [InlineData(71900u, 100, 72000u)] // stops at the maximum
    [InlineData(82000u, 3600, 82000u)] // above it, from rewards: none to come, none lost
    [InlineData(50000u, -60, 50000u)] // a clock that was set back
    public void Refills_up_to_the_maximum(uint scaled, int seconds, uint expected)
    {
        stamina.currentCapacityScaled = scaled;
        stamina.UpdateCurrentCapacity(Now.AddSeconds(seconds));
        Assert.Equal(expected, stamina.currentCapacityScaled);
        Assert.Equal(expected / 1000, stamina.currentCapacity);
        // The time moves on even when nothing was gained, and also backwards.
        Assert.Equal(Now.AddSeconds(seconds), stamina.lastUpdate);
    }

    [Fact]
    public void Is_paid_whole_or_not_at_all()
    {
        stamina.currentCapacityScaled = 9999;
        Assert.False(stamina.Use(10));
        Assert.True(stamina.Use(9));
        // The fraction of a point is kept: 9,999 - 9,000 = 999.
        Assert.Equal(999u, stamina.currentCapacityScaled);
    }

    [Theory]
    [InlineData(10u, 90u)]
    [InlineData(100u, 100u)]
    public void A_refill_takes_nothing_away(uint before, uint after)
    {
        stamina.level = 10;
        stamina.AddExternal(before);
        stamina.Refill();
        Assert.Equal(after, stamina.currentCapacity);
    }
}
