/*
 * Presents the war room and passes its level-ups on to the world. Its level decides a speed-up in
 * percent and the hours given by VpGenerator, and both the description and the bonuses are worked
 * out from these two.
 */
namespace Quenmara;

public sealed class WarRoomBuilding(GameRules rules) : Building(rules)
{
    public override string Name => texts.warRoom;
    public override uint Level => world.warRoom.level;
    protected override uint MaxLevel => WarRoom.MaxLevel;

    /// <summary>
    /// Once built it stays unlocked, without asking for the city hall's level.
    /// </summary>
    public override bool IsUnlocked() => Level > 0 || world.warRoom.IsBuildingPossible(world.cityHall.level);
    public override bool IsLevelUpPossible() => world.IsLevelUpPossible(world.warRoom);
    public override bool LevelUp(DateTime now) => world.LevelUpWarRoom(now);

    /// <summary>
    /// Indexed by the level already reached, so entry 0 is for building it. GetRequirements doesn't
    /// ask at the highest level.
    /// </summary>
    protected override Detail GetLevelRequirement() => RequireCityHall(WarRoom.WarRoomReq[Level]);
    protected override Resources GetLevelUpPrice() => world.warRoom.GetLevelUpPrice();

    /// <summary>Before it is built, with what it will bring.</summary>
    public override string GetDescription(DateTime now)
    {
        uint shownLevel = Math.Max(Level, 1);
        return string.Format(
            Level == 0 ? texts.warRoomNotBuiltDescription : texts.warRoomDescription,
            WarRoom.GetVpSpeedUp(shownLevel), DateUtil.FormatAsCountdown(VpGenerator.GetMaxCapacityInHours(shownLevel), 0, 0));
    }

    protected override IEnumerable<Detail> GetBonuses()
    {
        // The difference is in percentage points, not a share of the current speed-up: from 10 to
        // 15 it shows +5%.
        yield return new("CityDetailsVpGenerationIcon", $"{texts.vpBonusPrefix} +{WarRoom.GetVpSpeedUp(Level + 1) - WarRoom.GetVpSpeedUp(Level)}%");
        yield return new(WorkTimeIcon, $"{texts.workTimeBonusPrefix} +{VpGenerator.GetMaxCapacityInHours(Level + 1) - VpGenerator.GetMaxCapacityInHours(Level)}h");
    }
}
