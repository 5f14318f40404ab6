/*
 * Checks the texts that the city's buildings give to their panels: what the next level brings,
 * what it asks for, and the description with its figures. The constructor makes the buildings once
 * over one set of rules and files them by name. A test then changes levels and stocks in the
 * player's world and asks a building for its texts, which have to follow the world as it is at
 * that moment. Tell turns details into one plain line, so that a case can state them as a string.
 */
namespace Quenmara.Tests;

using static PlayerWorld.ResourceType;

/// <summary>What the city's panels tell of each building.</summary>
public sealed class BuildingDetailsTests
{
    readonly GameRules rules = TestRules.Create();
    readonly Dictionary<string, Building> buildings;

    public BuildingDetailsTests()
    {
        Building[] all =
        [
            new CityHallBuilding(rules), new WarRoomBuilding(rules),
            .. new[] { Wood, Stone, PlayerWorld.ResourceType.Gold, Energy, PlayerWorld.ResourceType.Gem }.Select(resource => new GeneratorBuilding(rules, resource)),
            .. new[] { Wood, Stone, PlayerWorld.ResourceType.Gold }.Select(resource => new StorageBuilding(rules, resource)),
        ];
        // Tests find a building by the name it shows, and a name that occurs twice would make this
        // throw.
        buildings = all.ToDictionary(building => building.Name);
    }

    PlayerWorld World => rules.player.playerWorld;

    /// <summary>
    /// Storages are raised through SetLevel because their capacity has to follow the level; for the
    /// others the level field is enough. Of the storages only the Timber Yard is handled here.
    /// </summary>
    void SetLevel(string name, uint level)
    {
        switch (name)
        {
            case "City Hall": World.cityHall.level = level; break;
            case "War Room": World.warRoom.level = level; break;
            case "Timber Yard": World.storages[0].SetLevel(level); break;
            // The names stand in the order of the generators in the world, wood to gems. A name
            // that isn't listed gives -1 and fails on the index.
            default: World.generators[Array.IndexOf(["Sawmill", "Quarry", "Gold Mine", "Laboratory", "Gem Mine"], name)].level = level; break;
        }
    }

    /// <summary>
    /// Both texts are empty at the last level, 24 for a Sawmill but 12 for a Laboratory. A building
    /// at level 0 has a price but no gains to tell. The City Hall lists the levels that others may
    /// then reach: at 5 the Gem Mine is left out, since it waits for 6.
    /// </summary>
    [Theory]
    [InlineData("Sawmill", 0u, "", "City Hall 1, 30 Stone")]
    [InlineData("Sawmill", 1u, "Generation +10%, Work time +20m", "City Hall 2, 120 Stone")]
    [InlineData("Sawmill", 5u, "Generation +10%, Work time +20m", "City Hall 6, 3 000 Stone, 1 000 Gold")]
    [InlineData("Sawmill", 24u, "", "")]
    [InlineData("Quarry", 0u, "", "City Hall 1, 30 Wood")]
    [InlineData("Gold Mine", 0u, "", "City Hall 1, 30 Wood, 30 Stone")]
    [InlineData("Laboratory", 11u, "Generation +10%", "City Hall 24, 190 000 Wood, 250 000 Gold")]
    [InlineData("Laboratory", 12u, "", "")]
    [InlineData("Gem Mine", 9u, "Gem 10", "City Hall 24, 190 000 Stone, 250 000 Gold")]
    [InlineData("Gem Mine", 10u, "", "")]
    [InlineData("Timber Yard", 1u, "Capacity +466%", "City Hall 2, 180 Wood")]
    [InlineData("War Room", 0u, "", "City Hall 5, 400 Wood, 700 Stone, 700 Gold")]
    [InlineData("War Room", 1u, "VP bonus +6%, Work time +1h", "City Hall 8, 7 500 Wood, 7 500 Stone, 7 500 Gold")]
    [InlineData(
        "City Hall", 4u, "War Room 1, Laboratory 2, Sawmill 5, Quarry 5, Gold Mine 5, Timber Yard 5, Stone Storage 5, Bank 5",
        "Hero 7, 7 000 Wood, 7 000 Stone, 7 000 Gold")]
    [InlineData(
        "City Hall", 23u, "War Room 8, Gem Mine 10, Laboratory 12, Sawmill 24, Quarry 24, Gold Mine 24, Timber Yard 24, Stone Storage 24, Bank 24",
        "Hero 50, 1 250 000 Wood, 1 250 000 Stone, 1 250 000 Gold")]
    public void What_the_next_level_brings_and_asks_for(string name, uint level, string brings, string asksFor)
    {
        SetLevel(name, level);
        Assert.Equal((brings, asksFor), (Tell(buildings[name].GetNextLevel()), Tell(buildings[name].GetRequirements())));
    }

    [Fact]
    public void What_is_still_missing_for_the_next_level_is_told()
    {
        (World.cityHall.level, World.storages[0].currentCapacity, World.storages[1].currentCapacity) = (5, 700, 699);
        // The first War Room needs City Hall 5, 400 Wood, 700 Stone and 700 Gold. Level 5 and 700
        // Wood are enough, 699 Stone is one short, and the gold that the test rules give doesn't
        // reach 700.
        Assert.Equal([false, false, true, true], buildings["War Room"].GetRequirements().Select(detail => detail.IsMissing));
    }

    /// <summary>An amount with the resource that its picture shows.</summary>
    static string Tell(IEnumerable<Building.Detail> details) => string.Join(", ", details.Select(detail =>
    {
        string text = detail.Text.Replace('\u00A0', ' ');
        // A text that starts with a digit is a bare amount, so the resource is cut out of the
        // picture's name: "30" with "CityDetailsWoodIcon" becomes "30 Wood". "Gem 10" starts with
        // a letter and stays as it is.
        return char.IsDigit(text[0]) ? $"{text} {detail.PictureName["CityDetails".Length..^"Icon".Length]}" : text;
    }));

    /// <summary>
    /// A Laboratory holds 3,500 and makes 360 an hour, so it is full after 35,000 seconds, shown as
    /// 9h 43m. The Timber Yard's 150% is 450 in stock against a capacity of 300.
    /// </summary>
    [Theory]
    [InlineData("Sawmill", 1u, "2h 0m", "360")] // by the city hall's workers alone
    [InlineData("Laboratory", 1u, "3 500", "360", "9h 43m")]
    [InlineData("Timber Yard", 1u, "300", "150%")] // rewards have filled it beyond its limit
    [InlineData("War Room", 0u, "4%", "5h 0m")]    // what the first level will bring
    [InlineData("War Room", 8u, "47%", "12h 0m")]
    public void Descriptions_have_the_figures_of_the_moment(string name, uint level, params string[] figures)
    {
        SetLevel(name, level);
        World.storages[0].currentCapacity = 450;
        string description = buildings[name].GetDescription(GameDay.At(2000)).Replace('\u00A0', ' ');
        // The brackets of the surrounding tags are part of the search, so that 360 isn't found
        // inside a longer number.
        Assert.All(figures, figure => Assert.Contains($">{figure}<", description));
    }

    /// <summary>Generators have figures only once they work.</summary>
    [Theory]
    [InlineData("Sawmill", "Generates wood ", 0, 2)]
    [InlineData("Quarry", "Generates stone ", 0, 2)]
    [InlineData("Gold Mine", "Generates gold ", 0, 2)]
    [InlineData("Laboratory", "Generates energy ", 0, 4)]
    [InlineData("Gem Mine", "Generates gems ", 0, 4)]
    [InlineData("Timber Yard", "Stores collected wood.", 2, 2)]
    [InlineData("Stone Storage", "Stores collected stone.", 2, 2)]
    [InlineData("Bank", "Stores collected gold.", 2, 2)]
    [InlineData("War Room", "Increases number of received Victory Points ", 2, 2)]
    [InlineData("City Hall", "The main building ", 1, 1)]
    public void Each_building_tells_what_it_is_for(string name, string start, int figuresBefore, int figures)
    {
        foreach (var generator in World.generators) generator.level = 0;
        Check(figuresBefore);
        foreach (var generator in World.generators) generator.level = 1;
        Check(figures);

        void Check(int count)
        {
            string description = buildings[name].GetDescription(GameDay.At(2000));
            Assert.StartsWith(start, description);
            // Splitting gives one piece more than there are colour tags, hence the minus one.
            Assert.Equal(count, description.Split("<color=").Length - 1);
        }
    }

    /// <summary>
    /// Each case tries the level just below the limit and the limit itself, so a shift by one in
    /// either direction fails.
    /// </summary>
    [Theory]
    [InlineData("Laboratory", 4u)]
    [InlineData("War Room", 5u)]
    [InlineData("Gem Mine", 6u)]
    public void Three_buildings_wait_for_the_city_hall(string name, uint cityHallLevel)
    {
        World.cityHall.level = cityHallLevel - 1;
        Assert.False(buildings[name].IsUnlocked());
        World.cityHall.level = cityHallLevel;
        Assert.True(buildings[name].IsUnlocked());
    }
}
