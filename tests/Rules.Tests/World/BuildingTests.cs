/*
 * Checks the rules of single buildings, made directly and without a world around them. Storages
 * are tested for how they fill, empty and come back from a save. For raises, IsLevelUpPossible
 * gets the level that limits the building, the hero's for the city hall and the city hall's for
 * the rest, together with the stock to pay from. Cases sit on both sides of a limit, so that one
 * level or one unit decides the answer.
 */
namespace Quenmara.Tests;

public sealed class BuildingTests
{
    /// <summary>
    /// More than a war room or a generator costs over its whole life, so where this is the stock
    /// only a level can be the reason for a refusal.
    /// </summary>
    static readonly Resources Plenty = new(10_000_000, 10_000_000, 10_000_000);

    [Fact]
    public void A_storage_takes_what_fits_and_rewards_go_beyond()
    {
        var storage = new Storage(PlayerWorld.ResourceType.Wood);
        // The new storage is empty and holds 300, so 300 of the 500 go in and the result tells how
        // many did.
        Assert.Equal(300u, storage.AddToCapacityUpToMaxCapacity(500));
        Assert.Equal(0u, storage.AddToCapacityUpToMaxCapacity(500));
        storage.AddToCapacity(1000);
        // With 1,300 in a storage for 300 the free space has to be 0; a plain unsigned subtraction
        // would wrap round to a huge number.
        Assert.Equal((1300u, 0u), (storage.currentCapacity, storage.GetAvailableCapacity()));
        // A refused withdrawal leaves the stock alone, which the next line proves by taking
        // exactly 1,300.
        Assert.False(storage.SubtractFromCapacity(1301));
        Assert.True(storage.SubtractFromCapacity(1300));
    }

    /// <summary>
    /// A storage is paid for in its own resource: the stock holds no wood or gold, and 180 stone is
    /// just enough for level 2. Level 24 is the last, whatever the stock.
    /// </summary>
    [Theory]
    [InlineData(1u, 1u, 1000u, false)] // no higher than the city hall
    [InlineData(1u, 2u, 179u, false)]
    [InlineData(1u, 2u, 180u, true)]
    [InlineData(23u, 24u, 625000u, true)]
    [InlineData(24u, 24u, 10000000u, false)]
    public void A_storage_is_raised_with_what_it_keeps(uint level, uint cityHallLevel, uint stone, bool isPossible)
    {
        var storage = new Storage(PlayerWorld.ResourceType.Stone);
        storage.SetLevel(level);
        Assert.Equal(isPossible, storage.IsLevelUpPossible(cityHallLevel, new Resources(0, stone, 0)));
    }

    /// <summary>
    /// The text holds the level and the stock. The capacity isn't saved but follows from the level,
    /// and the 20,000 above a capacity of 18,500 must not be cut on loading.
    /// </summary>
    [Theory]
    [InlineData("3|1250", 4200u)]
    [InlineData("5|20000", 18500u)]
    public void A_saved_storage_keeps_what_is_above_its_limit(string text, uint maxCapacity)
    {
        var storage = new Storage(PlayerWorld.ResourceType.Gold);
        storage.DecodeFromString(text, 0);
        Assert.Equal(maxCapacity, storage.maxCapacity);
        Assert.Equal(text, storage.EncodeAsString(0));
    }

    [Theory]
    [InlineData(1u, 1u, 180u, true)]
    [InlineData(1u, 1u, 179u, false)]
    [InlineData(6u, 11u, 40500u, false)]
    [InlineData(6u, 12u, 40500u, true)]
    [InlineData(24u, 50u, 9000000u, false)]
    public void The_city_hall_asks_for_a_heros_level(uint level, uint heroLevel, uint stock, bool isPossible) => Assert.Equal(
        isPossible, new CityHall { level = level }.IsLevelUpPossible(heroLevel, new Resources(stock, stock, stock)));

    [Theory]
    [InlineData(0u, 4u, false)]
    [InlineData(0u, 5u, true)]
    [InlineData(7u, 23u, false)]
    [InlineData(7u, 24u, true)]
    [InlineData(8u, 24u, false)]
    public void The_war_room_asks_for_a_city_halls_level(uint level, uint cityHallLevel, bool isPossible) =>
        Assert.Equal(isPossible, new WarRoom { level = level }.IsLevelUpPossible(cityHallLevel, Plenty));

    /// <summary>
    /// Percentages are cut, not rounded: 3,779.9998 from 3,600 is a gain of 4.999995%, which shows
    /// as 4. The boosted points are given as text because an attribute can't take a decimal.
    /// </summary>
    [Theory]
    [InlineData(0u, "3600", 0u)]
    [InlineData(1u, "3779.99982833862", 4u)]
    [InlineData(2u, "3968.99963951112", 10u)]
    [InlineData(8u, "5318.83766528256", 47u)]
    public void The_war_room_boosts_victory_points(uint level, string boosted, uint percent)
    {
        Assert.Equal(decimal.Parse(boosted), new WarRoom { level = level }.GetBoostedVp(3600));
        Assert.Equal(percent, WarRoom.GetVpSpeedUp(level));
    }

    [Theory]
    [InlineData(PlayerWorld.ResourceType.Wood, 5u, 5u, false)]
    [InlineData(PlayerWorld.ResourceType.Wood, 5u, 6u, true)]
    [InlineData(PlayerWorld.ResourceType.Gold, 24u, 24u, false)]
    [InlineData(PlayerWorld.ResourceType.Energy, 0u, 3u, false)]
    [InlineData(PlayerWorld.ResourceType.Energy, 0u, 4u, true)]
    [InlineData(PlayerWorld.ResourceType.Energy, 3u, 8u, false)]
    [InlineData(PlayerWorld.ResourceType.Energy, 3u, 9u, true)]
    [InlineData(PlayerWorld.ResourceType.Energy, 12u, 24u, false)]
    [InlineData(PlayerWorld.ResourceType.Gem, 0u, 5u, false)]
    [InlineData(PlayerWorld.ResourceType.Gem, 0u, 6u, true)]
    [InlineData(PlayerWorld.ResourceType.Gem, 10u, 24u, false)]
    public void A_generator_asks_for_a_city_halls_level(
        PlayerWorld.ResourceType type, uint level, uint cityHallLevel, bool isPossible)
    {
        var generator = new Generator(type) { level = level };
        Assert.Equal(isPossible, generator.IsLevelUpPossible(cityHallLevel, Plenty));
        // The two answers are opposites only because Plenty covers the price; with too small a
        // stock both could be false.
        Assert.Equal(!isPossible, generator.IsAtCurrentMaxLevel(cityHallLevel));
    }

    [Theory]
    [InlineData(PlayerWorld.ResourceType.Wood, 0u, 0u, 30u, 0u)]
    [InlineData(PlayerWorld.ResourceType.Stone, 0u, 30u, 0u, 0u)]
    [InlineData(PlayerWorld.ResourceType.Gold, 0u, 30u, 30u, 0u)]
    [InlineData(PlayerWorld.ResourceType.Wood, 23u, 0u, 190000u, 0u)]
    [InlineData(PlayerWorld.ResourceType.Energy, 3u, 14500u, 0u, 19500u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 0u, 0u, 3000u, 3500u)]
    public void A_generator_is_paid_for_with_the_other_resources(
        PlayerWorld.ResourceType type, uint level, uint wood, uint stone, uint gold) =>
        Assert.Equal(new Resources(wood, stone, gold), new Generator(type) { level = level }.GetLevelUpPrice());
}
