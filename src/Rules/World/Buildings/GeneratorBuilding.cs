/*
 * Presents one producing building, chosen by its resource type, and passes its level-ups on to the
 * world. Its figures are read from the Generator in the player's world on each call. Wood, stone
 * and gold are produced for a limited time after a collection, while energy and gems fill up to
 * one whole piece, and the descriptions and bonuses differ accordingly.
 */
namespace Quenmara;

/// <summary>The sawmill, the quarry, the gold mine, the laboratory or the gem mine.</summary>
public sealed class GeneratorBuilding(GameRules rules, PlayerWorld.ResourceType resourceType) : Building(rules)
{
    public readonly PlayerWorld.ResourceType resourceType = resourceType;

    Generator generator => world.generators[(int)resourceType];

    public override string Name => resourceType switch
    {
        PlayerWorld.ResourceType.Wood => texts.sawmill,
        PlayerWorld.ResourceType.Stone => texts.quarry,
        PlayerWorld.ResourceType.Gold => texts.goldMine,
        PlayerWorld.ResourceType.Energy => texts.laboratory,
        _ => texts.gemMine,
    };

    public override uint Level => generator.level;
    protected override uint MaxLevel => generator.GetMaxLevel();

    /// <summary>
    /// Level &gt; 0 is asked as well because IsBuildingPossible judges the next level: a laboratory
    /// of level 1 under a city hall of level 4 would fail it, since level 2 asks for 5.
    /// </summary>
    public override bool IsUnlocked() => Level > 0 || generator.IsStoraged() || generator.IsBuildingPossible(world.cityHall.level);
    public override bool IsLevelUpPossible() => world.IsLevelUpPossible(generator);
    public override bool LevelUp(DateTime now) => world.LevelUpGenerator(now, resourceType);

    protected override Detail GetLevelRequirement() => RequireCityHall(generator.GetCityHallReq());
    protected override Resources GetLevelUpPrice() => generator.GetLevelUpPrice();

    /// <summary>
    /// Level 0 has to be sorted out first: its speed is 0, and GetGenerationTime would divide by
    /// it.
    /// </summary>
    public override string GetDescription(DateTime now) => Level == 0 ? GetNotBuiltDescription() : resourceType switch
    {
        PlayerWorld.ResourceType.Wood => DescribeStoraged(texts.sawmillDescription, now),
        PlayerWorld.ResourceType.Stone => DescribeStoraged(texts.quarryDescription, now),
        PlayerWorld.ResourceType.Gold => DescribeStoraged(texts.goldMineDescription, now),
        PlayerWorld.ResourceType.Energy => DescribeWhole(texts.laboratoryDescription, now, Generator.EnergyMaxCapacityInUnits),
        _ => DescribeWhole(texts.gemMineDescription, now, Generator.GemMaxCapacityInUnits),
    };

    string GetNotBuiltDescription() => resourceType switch
    {
        PlayerWorld.ResourceType.Wood => texts.sawmillNotBuiltDescription,
        PlayerWorld.ResourceType.Stone => texts.quarryNotBuiltDescription,
        PlayerWorld.ResourceType.Gold => texts.goldMineNotBuiltDescription,
        PlayerWorld.ResourceType.Energy => texts.laboratoryNotBuiltDescription,
        _ => texts.gemMineNotBuiltDescription,
    };

    string DescribeStoraged(string description, DateTime now) => string.Format(
        description,
        DateUtil.FormatAsCountdown(0, Generator.GetStoragedMaxCapacityInMinutes(Level), 0),
        NumberUtil.NumberWithSeparator(generator.EstimateGenerationSpeed(now, world.regions)));

    /// <summary>Of a flask or a gem, which can only be taken whole.</summary>
    string DescribeWhole(string description, DateTime now, uint units)
    {
        uint speed = generator.EstimateGenerationSpeed(now, world.regions);
        // Decimal keeps the hundredths: 123456 stored out of 3500 units leaves 2265.44 missing.
        // The stored amount is that of the generator's last update, as nothing here brings it up
        // to now.
        decimal missing = units - (decimal)generator.currentCapacityScaled / Generator.CapacityResolution;
        return string.Format(description, NumberUtil.NumberWithSeparator(units), NumberUtil.NumberWithSeparator(speed), GetCountdown(speed, units), GetCountdown(speed, missing));
    }

    /// <summary>
    /// In whole seconds, rounded up: 3500 units at 700 an hour take 18000.
    /// </summary>
    static string GetCountdown(uint speed, decimal units) => DateUtil.FormatAsCountdown(0, 0, Generator.GetGenerationTime(speed, units));

    protected override IEnumerable<Detail> GetBonuses()
    {
        // The level of a gem mine doesn't enter its speed, so there is no percentage to show, only
        // the level's number.
        if (resourceType == PlayerWorld.ResourceType.Gem)
        {
            yield return new("CityDetailsGemIcon", $"{texts.gemBonusPrefix} {Level + 1}");
            yield break;
        }
        // Each level multiplies the production by 1.1, so the percentage is of the current level's
        // output, not of the first one's.
        yield return new(GenerationIcon, $"{texts.generationBonusPrefix} +{Generator.LevelBonusInPercent}%");
        // The laboratory stops when it is full and not after a time, so it has no work time to
        // gain.
        if (!generator.IsStoraged()) yield break;
        // From level 1 on this is 20, as in 140 - 120. From level 0 it would be 120, but
        // GetNextLevel doesn't ask then.
        uint minutes = Generator.GetStoragedMaxCapacityInMinutes(Level + 1) - Generator.GetStoragedMaxCapacityInMinutes(Level);
        yield return new(WorkTimeIcon, $"{texts.workTimeBonusPrefix} +{minutes}m");
    }
}
