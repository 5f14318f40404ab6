/*
 * Presents one of the three storages, with the resource type as the index into the world's
 * storages, and passes its level-ups on to the world. The last case of each switch stands for
 * gold.
 */
namespace Quenmara;

/// <summary>The timber yard, the stone storage or the bank.</summary>
public sealed class StorageBuilding(GameRules rules, PlayerWorld.ResourceType resourceType) : Building(rules)
{
    Storage storage => world.storages[(int)resourceType];

    public override string Name => resourceType switch
    {
        PlayerWorld.ResourceType.Wood => texts.timberYard,
        PlayerWorld.ResourceType.Stone => texts.stoneStorage,
        _ => texts.bank,
    };

    public override uint Level => storage.level;
    protected override uint MaxLevel => Storage.MaxLevel;

    public override bool IsLevelUpPossible() => world.IsLevelUpPossible(storage);
    public override bool LevelUp(DateTime now) => world.LevelUpStorage(now, resourceType);

    /// <summary>
    /// Going from level 4 to 5 asks for a city hall of level 5.
    /// </summary>
    protected override Detail GetLevelRequirement() => RequireCityHall(Level + 1);
    protected override Resources GetLevelUpPrice() => storage.GetLevelUpPrice();

    public override string GetDescription(DateTime now)
    {
        string description = resourceType switch
        {
            PlayerWorld.ResourceType.Wood => texts.timberYardDescription,
            PlayerWorld.ResourceType.Stone => texts.stoneStorageDescription,
            _ => texts.bankDescription,
        };
        // The share is rounded up, so that 0% appears only for an empty storage: 2501 of 10000
        // gives 26.
        return string.Format(description, NumberUtil.NumberWithSeparator(storage.maxCapacity), Math.Ceiling(storage.currentCapacity * 100d / storage.maxCapacity));
    }

    protected override IEnumerable<Detail> GetBonuses()
    {
        // As a float it keeps the fraction in the division below: 1000 more on top of 3000 gives
        // 33.3, which the cast cuts to 33.
        float more = Storage.GetLimitForLevel(Level + 1) - storage.maxCapacity;
        yield return new("CityDetailsCapacityIcon", $"{texts.capacityBonusPrefix} +{(uint)(more / storage.maxCapacity * 100)}%");
    }
}
