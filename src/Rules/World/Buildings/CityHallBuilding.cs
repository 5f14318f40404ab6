/*
 * Describes the city hall to the player and passes its level-ups on to the world. Building's
 * GetNextLevel and GetRequirements call the protected members, and only after ruling out the
 * highest level, where the tables indexed by Level have no entry left.
 */
namespace Quenmara;

public sealed class CityHallBuilding(GameRules rules) : Building(rules)
{
    public override string Name => texts.cityHall;
    public override uint Level => world.cityHall.level;
    protected override uint MaxLevel => CityHall.MaxLevel;

    public override bool IsLevelUpPossible() => world.IsLevelUpPossible(world.cityHall, heroLevel);
    public override bool LevelUp(DateTime now) => world.LevelUpCityHall(now);

    protected override Resources GetLevelUpPrice() => world.cityHall.GetLevelUpPrice();

    /// <summary>The hero's level limits it, and nothing in the city.</summary>
    protected override Detail GetLevelRequirement() => new("CityDetailsHeroIcon", $"{texts.hero} {CityHall.CityHallReq[Level]}", heroLevel < CityHall.CityHallReq[Level]);

    public override string GetDescription(DateTime now) => string.Format(texts.cityHallDescription, NumberUtil.NumberWithSeparator(Generator.WorkerCityHall));

    /// <summary>The levels that the other buildings may then reach.</summary>
    protected override IEnumerable<Detail> GetBonuses()
    {
        uint next = Level + 1;
        (string name, uint[] requirements)[] rare =
            [(texts.warRoom, WarRoom.WarRoomReq), (texts.gemMine, Generator.GemReq), (texts.laboratory, Generator.EnergyReq)];
        // An entry's index is the level that asks for it, so the level it opens is one more. With
        // next at 5, EnergyReq holds 5 at index 1, which gives laboratory 2. A table without that
        // value gives -1 and adds no line.
        foreach (var (name, requirements) in rare)
            if (Array.IndexOf(requirements, next) is >= 0 and var index) yield return new(TownHallIcon, $"{name} {index + 1}");
        // These six ask for a city hall of their own next level, so the hall's new level is also
        // their new limit.
        foreach (string name in (string[])[texts.sawmill, texts.quarry, texts.goldMine, texts.timberYard, texts.stoneStorage, texts.bank])
            yield return new(TownHallIcon, $"{name} {next}");
    }
}
