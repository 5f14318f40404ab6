/*
 * Holds the prices of the generators' levels and the city hall levels that the laboratory and the
 * gem mine wait for. GetUpgradeTable picks a table by resource type, and the current level is the
 * index, so row 5 pays for the step from 5 to 6. GetMaxLevel is the table's length: adding a row
 * also raises the highest level. EnergyReq and GemReq must then grow with their tables, and
 * LevelFactors has entries only up to MaxLevel.
 */
namespace Quenmara;

public sealed partial class Generator
{
    // What the next level costs, by level. The first row builds the generator.
    public static readonly Resources[] WoodUpgrade =
    [
        new(0, 30, 0),
        new(0, 120, 0),
        new(0, 400, 0),
        new(0, 1000, 0),
        new(0, 1100, 0),
        new(0, 3000, 1000),
        new(0, 8500, 2500),
        new(0, 11000, 4000),
        new(0, 19500, 5000),
        new(0, 19500, 6500),
        new(0, 33000, 8500),
        new(0, 29500, 10000),
        new(0, 46500, 12000),
        new(0, 42500, 14500),
        new(0, 65000, 16500),
        new(0, 58000, 19500),
        new(0, 90500, 23000),
        new(0, 79000, 26500),
        new(0, 125000, 21000),
        new(0, 110000, 35500),
        new(0, 165000, 41500),
        new(0, 150000, 49000),
        new(0, 220000, 55000),
        new(0, 190000, 0),
    ];

    /// <summary>
    /// The middle amount is 0 in every row, as the first is for the sawmill. The step from level 5
    /// to 6 costs 3500 and 1000, and asks for a city hall of level 6.
    /// </summary>
    public static readonly Resources[] StoneUpgrade =
    [
        new(30, 0, 0),
        new(100, 0, 0),
        new(480, 0, 0),
        new(800, 0, 0),
        new(1400, 0, 0),
        new(3500, 0, 1000),
        new(6500, 0, 2500),
        new(14500, 0, 4000),
        new(14500, 0, 5000),
        new(26000, 0, 6500),
        new(25000, 0, 8500),
        new(39500, 0, 10000),
        new(35000, 0, 12000),
        new(56500, 0, 14500),
        new(48500, 0, 16500),
        new(77500, 0, 19500),
        new(68000, 0, 23000),
        new(110000, 0, 26500),
        new(93000, 0, 21000),
        new(145000, 0, 35500),
        new(125000, 0, 41500),
        new(195000, 0, 49000),
        new(165000, 0, 55000),
        new(250000, 0, 0),
    ];

    /// <summary>
    /// Here the last amount is 0 throughout. The step from level 2 to 3 costs 240 and 320.
    /// </summary>
    public static readonly Resources[] GoldUpgrade =
    [
        new(30, 30, 0),
        new(80, 60, 0),
        new(240, 320, 0),
        new(400, 800, 0),
        new(700, 1400, 0),
        new(3500, 3000, 0),
        new(6500, 8500, 0),
        new(14500, 11000, 0),
        new(14500, 19500, 0),
        new(26000, 19500, 0),
        new(25000, 33000, 0),
        new(39500, 29500, 0),
        new(35000, 46500, 0),
        new(56500, 42500, 0),
        new(48500, 65000, 0),
        new(77500, 58000, 0),
        new(68000, 90500, 0),
        new(110000, 79000, 0),
        new(93000, 125000, 0),
        new(145000, 110000, 0),
        new(125000, 165000, 0),
        new(195000, 150000, 0),
        new(165000, 220000, 0),
        new(190000, 250000, 0),
    ];

    /// <summary>
    /// Twelve rows make 12 the laboratory's highest level. Each row goes with the entry of
    /// EnergyReq at the same index: building costs 600 and 600 under a city hall of level 4.
    /// </summary>
    public static readonly Resources[] EnergyUpgrade =
    [
        new(600, 0, 600),
        new(700, 0, 1100),
        new(6500, 0, 8500),
        new(14500, 0, 19500),
        new(25000, 0, 33000),
        new(35000, 0, 46500),
        new(48500, 0, 65000),
        new(68000, 0, 90500),
        new(93000, 0, 125000),
        new(125000, 0, 165000),
        new(165000, 0, 220000),
        new(190000, 0, 250000),
    ];

    /// <summary>
    /// Ten rows, matched by index with GemReq: the step from level 3 to 4 costs 29500 and 39500 and
    /// asks for a city hall of level 12.
    /// </summary>
    public static readonly Resources[] GemUpgrade =
    [
        new(0, 3000, 3500),
        new(0, 11000, 14500),
        new(0, 19500, 26000),
        new(0, 29500, 39500),
        new(0, 42500, 56500),
        new(0, 58000, 77500),
        new(0, 79000, 110000),
        new(0, 110000, 145000),
        new(0, 150000, 195000),
        new(0, 190000, 250000),
    ];

    // The city hall's level that the next level asks for, by level. The other generators ask for their own next one.
    public static readonly uint[] EnergyReq = [4, 5, 7, 9, 11, 13, 15, 17, 19, 21, 23, 24];
    /// <summary>
    /// Both lists rise without repeats and end at 24, the city hall's highest level.
    /// CityHallBuilding looks up only the first match, so of two equal entries it would announce
    /// just one, and an entry above 24 could not be reached.
    /// </summary>
    public static readonly uint[] GemReq = [6, 8, 10, 12, 14, 16, 18, 20, 22, 24];
}
