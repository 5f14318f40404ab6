/*
 * Collects what the generators hold and raises the levels of the player's buildings. A collection
 * first brings the generator up to date, then moves its content into a storage or turns it into
 * one energy or a gem. Every level-up checks the limit and the stock, pays out of the three
 * storages, raises the level, and only then reports to the quests, announces the changed resources
 * and asks for a save. Both change the generators and storages that the rest of the class reads,
 * and a refused level-up changes nothing.
 */
namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>Whether a collected gem is of the gem mine's level, one below or two below.</summary>
    static readonly float[] GemLevelCdf = [0.5f, 0.85f, 1];

    /// <summary>
    /// Moves what a generator holds into its storage, or makes one energy or a gem of it.
    /// Tells the amount that was moved, or the level of the gem.
    /// </summary>
    public uint CollectResource(DateTime now, ResourceType resourceType)
    {
        var generator = generators[(int)resourceType];
        // The collecting methods below read currentCapacity as it stands, so it has to be up to
        // date before the switch.
        generator.UpdateCurrentCapacity(now, regions);
        uint collected = resourceType switch
        {
            ResourceType.Energy => CollectEnergy(now, generator),
            ResourceType.Gem => CollectGem(now, generator),
            _ => CollectStoragedResource(now, generator),
        };
        // Quest events and OnResourcesChanged are left to the caller; ClaimResource raises them.
        player.rules.saves.SaveDelayed();
        return collected;
    }

    public bool IsLevelUpPossible(Generator generator) => generator.IsLevelUpPossible(cityHall.level, GetStock());

    public bool IsLevelUpPossible(Storage storage) => storage.IsLevelUpPossible(cityHall.level, GetStock());

    public bool IsLevelUpPossible(WarRoom warRoom) => warRoom.IsLevelUpPossible(cityHall.level, GetStock());

    /// <summary>
    /// The parameter hides the field of the same name. Here the hero's level is passed as the
    /// limit, where the other buildings get the city hall's.
    /// </summary>
    public bool IsLevelUpPossible(CityHall cityHall, uint heroLevel) => cityHall.IsLevelUpPossible(heroLevel, GetStock());

    /// <summary>Builds or raises a generator, and tells whether that was possible.</summary>
    public bool LevelUpGenerator(DateTime now, ResourceType resourceType)
    {
        var generator = generators[(int)resourceType];
        if (!IsLevelUpPossible(generator)) return false;
        // Comes before LevelUp, so that the time already passed is not worked out with the new
        // level.
        generator.UpdateCurrentCapacity(now, regions);
        Pay(generator.GetLevelUpPrice());
        generator.LevelUp(now);
        if (generator.IsStoraged())
        {
            // The level is already the new one, so level - 1 is the old one. The limit must not
            // shrink from one level to the next, or the unsigned difference would wrap.
            uint minutes = Generator.GetStoragedMaxCapacityInMinutes(generator.level)
                - Generator.GetStoragedMaxCapacityInMinutes(generator.level - 1);
            // A running generator gains the extra minutes on top of its remaining time, a stopped
            // one from now on. With 60 more minutes at 12:00, an end at 14:00 becomes 15:00, and
            // one at 10:00 becomes 13:00.
            generator.activeUntil = Max(now, generator.activeUntil).AddMinutes(minutes);
        }
        // The first level counts as building and has its own quest events; only later ones count
        // as an ordinary level-up.
        if (generator.level == 1) OnGeneratorBuilt(now, resourceType);
        else player.rules.questManager.OnOtherBuildingLevelUp(now);
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Tells whether it was possible.</summary>
    public bool LevelUpStorage(DateTime now, ResourceType resourceType)
    {
        var storage = storages[(int)resourceType];
        if (!IsLevelUpPossible(storage)) return false;
        Pay(storage.GetLevelUpPrice());
        storage.LevelUp();
        player.rules.questManager.OnOtherBuildingLevelUp(now);
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Tells whether it was possible.</summary>
    public bool LevelUpCityHall(DateTime now)
    {
        if (!IsLevelUpPossible(cityHall, player.heroLevel)) return false;
        Pay(cityHall.GetLevelUpPrice());
        cityHall.LevelUp();
        player.rules.questManager.OnCityHallLevelUp(now);
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Builds or raises the war room, and tells whether that was possible.</summary>
    public bool LevelUpWarRoom(DateTime now)
    {
        if (!IsLevelUpPossible(warRoom)) return false;
        // As with the other generators, what was made so far is settled before the war room's
        // level changes.
        vpGenerator.UpdateCurrentCapacity(now);
        Pay(warRoom.GetLevelUpPrice());
        warRoom.LevelUp();
        uint hours = VpGenerator.GetMaxCapacityInHours(warRoom.level) - VpGenerator.GetMaxCapacityInHours(warRoom.level - 1);
        // Extends the later of now and the present end, so time still left is kept.
        vpGenerator.activeUntil = Max(now, vpGenerator.activeUntil).AddHours(hours);
        if (warRoom.level == 1) player.rules.questManager.OnWarRoomBuilt(now);
        else player.rules.questManager.OnOtherBuildingLevelUp(now);
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Nothing can be raised before the city hall.</summary>
    public bool AreAllBuildingsAtCurrentMaxLevels() =>
        generators.All(generator => generator.IsAtCurrentMaxLevel(cityHall.level))
        && storages.All(storage => storage.IsAtCurrentMaxLevel(cityHall.level))
        && warRoom.IsAtCurrentMaxLevel(cityHall.level);

    public bool IsAnyStorageFull() => storages.Any(storage => storage.IsFull());

    static DateTime Max(DateTime first, DateTime second) => first > second ? first : second;

    /// <summary>
    /// Moves only what the storage has room for; the rest stays in the generator. With 120 produced
    /// and room for 90, 90 are moved and 30 remain.
    /// </summary>
    uint CollectStoragedResource(DateTime now, Generator generator)
    {
        uint produced = generator.currentCapacity;
        uint moved = storages[(int)generator.resourceType].AddToCapacityUpToMaxCapacity(produced);
        generator.SubtractFromCapacity(moved);
        // GetWorkTime needs the rest that is left and the previous lastCollect, so it runs after
        // the subtraction and before lastCollect is overwritten.
        generator.activeUntil = now + GetWorkTime(now, generator, produced);
        generator.lastCollect = now;
        return moved;
    }

    /// <summary>What was left behind shortens the time until the generator stops, as long as it took to be made.</summary>
    static TimeSpan GetWorkTime(DateTime now, Generator generator, uint produced)
    {
        double minutes = Generator.GetStoragedMaxCapacityInMinutes(generator.level);
        if (generator.currentCapacity > 0)
        {
            double passed = Math.Min(minutes, (now - generator.lastCollect).TotalMinutes);
            // If 30 of 120 units remain after 240 minutes, the rate is 0.5 a minute and the rest
            // costs 60 minutes, so a limit of 480 becomes 420. If no time has passed, the rate is
            // infinite and nothing is deducted.
            minutes -= generator.currentCapacity / (produced / passed);
        }
        // Rounded first: 200 seconds may come out as 199.9999. Saved times hold whole seconds.
        long milliseconds = (long)Math.Round(minutes * 60_000);
        return TimeSpan.FromTicks(milliseconds / 1000 * TimeSpan.TicksPerSecond);
    }

    /// <summary>
    /// Returns 0 even when energy was made, so the result can't tell success; ClaimResource checks
    /// readiness beforehand.
    /// </summary>
    uint CollectEnergy(DateTime now, Generator generator)
    {
        if (Empty(now, generator, Generator.EnergyMaxCapacityInUnits)) player.AddEnergy(1);
        return 0;
    }

    uint CollectGem(DateTime now, Generator generator)
    {
        if (!Empty(now, generator, Generator.GemMaxCapacityInUnits)) return 0;
        uint level = GenerateGem(generator.level);
        player.AddGem(level, false);
        return level;
    }

    /// <summary>
    /// The index of the first bound above the drawn value is subtracted from the level: 0.6 gives
    /// index 1, so a mine of level 4 yields a gem of level 3. Results below 1 are raised to 1, and
    /// the cast to int keeps the subtraction from wrapping. The value has to be below 1, as
    /// FindIndex would otherwise return -1 and add a level.
    /// </summary>
    uint GenerateGem(uint generatorLevel)
    {
        float value = player.rules.random.GetNormalizedRandomValue();
        return (uint)Math.Max(1, (int)generatorLevel - Array.FindIndex(GemLevelCdf, chance => value < chance));
    }

    /// <summary>
    /// All or nothing: below requiredUnits the generator stays untouched, otherwise it is emptied
    /// completely, including anything above that amount.
    /// </summary>
    static bool Empty(DateTime now, Generator generator, uint requiredUnits)
    {
        if (generator.currentCapacity < requiredUnits) return false;
        generator.SubtractFromCapacity(generator.currentCapacity);
        generator.lastCollect = now;
        return true;
    }

    void OnGeneratorBuilt(DateTime now, ResourceType resourceType)
    {
        // Building before the quests' starting day counts as done on that day.
        uint questDay = Math.Max(DateUtil.DateTimeToDaysExcludingMidnightTicks(now), player.questInfo.startingDay);
        switch (resourceType)
        {
            case ResourceType.Gold:
                player.rules.questManager.OnGoldMineBuilt(now);
                break;
            case ResourceType.Energy:
                player.questInfo.laboratoryBuildDay = questDay;
                player.rules.questManager.OnLaboratoryBuilt(now);
                break;
            case ResourceType.Gem:
                player.questInfo.gemMineBuildDay = questDay;
                player.rules.questManager.OnGemMineBuilt(now);
                break;
        }
    }

    /// <summary>
    /// Relies on wood, stone and gold being the first three storages, in this order.
    /// </summary>
    Resources GetStock() => new(storages[0].currentCapacity, storages[1].currentCapacity, storages[2].currentCapacity);

    /// <summary>
    /// Doesn't check the stock; callers must have passed IsLevelUpPossible first.
    /// </summary>
    void Pay(Resources price)
    {
        storages[(int)ResourceType.Wood].SubtractFromCapacity(price.wood);
        storages[(int)ResourceType.Stone].SubtractFromCapacity(price.stone);
        storages[(int)ResourceType.Gold].SubtractFromCapacity(price.gold);
    }
}
