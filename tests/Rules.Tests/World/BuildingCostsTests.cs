/*
 * Adds up the prices of a building's levels and compares the sums with known totals, so that a
 * slip in a single level's price shows. Add does the walk: it asks the building for its next
 * price, then raises it with the action it was given. xUnit makes a new object of the class for
 * each case, so levels raised in one case don't reach another.
 */
using static Quenmara.PlayerWorld.ResourceType;

namespace Quenmara.Tests;

public sealed class BuildingCostsTests
{
    readonly PlayerWorld world = TestRules.Create().player.playerWorld;

    [Theory]
    [InlineData(Wood, 24u, 0u, 1_468_150u, 351_500u)]
    [InlineData(Stone, 24u, 1_500_810u, 0u, 351_500u)]
    [InlineData(PlayerWorld.ResourceType.Gold, 24u, 1_439_450u, 1_528_110u, 0u)]
    [InlineData(Energy, 12u, 771_800u, 0u, 1_024_700u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 10u, 0u, 692_500u, 917_500u)]
    public void All_levels_of_a_generator(PlayerWorld.ResourceType type, uint levels, uint wood, uint stone, uint gold)
    {
        var generator = world.generators[(int)type];
        generator.level = 0;
        Assert.Equal(levels, generator.GetMaxLevel());
        // The level runs from 0 to the maximum, so the sum has one price for each level, 24 for
        // wood and 10 for gems.
        Assert.Equal(new(wood, stone, gold), Add(levels, generator.GetLevelUpPrice, () => generator.level++));
    }

    /// <summary>A storage is there from the start.</summary>
    [Theory]
    [InlineData(Wood, 4_231_480u, 0u, 0u)]
    [InlineData(Stone, 0u, 4_231_480u, 0u)]
    [InlineData(PlayerWorld.ResourceType.Gold, 0u, 0u, 4_231_480u)]
    public void All_levels_of_a_storage(PlayerWorld.ResourceType type, uint wood, uint stone, uint gold)
    {
        var storage = new Storage(type);
        // Starts with the capacity of the first level, so that 23 raises give a sum over 24
        // levels.
        uint capacities = storage.maxCapacity;
        Assert.Equal(new(wood, stone, gold), Add(23, storage.GetLevelUpPrice, () =>
        {
            storage.LevelUp();
            capacities += storage.maxCapacity;
        }));
        Assert.Equal((1_500_000u, 10_496_100u), (storage.maxCapacity, capacities));
    }

    [Fact]
    public void All_levels_of_the_city_hall_and_the_war_room()
    {
        Assert.Equal(new(8_429_780, 8_429_780, 8_429_780), Add(23, world.cityHall.GetLevelUpPrice, world.cityHall.LevelUp));
        Assert.Equal(new(403_900, 404_200, 529_200), Add(8, world.warRoom.GetLevelUpPrice, world.warRoom.LevelUp));
    }

    static Resources Add(uint levels, Func<Resources> getPrice, Action levelUp)
    {
        var sum = new Resources(0, 0, 0);
        for (uint level = 0; level < levels; level++)
        {
            // The price depends on the current level and has to be read before the raise, or the
            // first price would be left out.
            var price = getPrice();
            sum = new(sum.wood + price.wood, sum.stone + price.stone, sum.gold + price.gold);
            levelUp();
        }
        return sum;
    }
}
