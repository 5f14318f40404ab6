/*
 * Supplies the delays from which AddReady makes reminders. Most methods take a stored moment and
 * let SecondsUntil turn it into a delay, but energy and gems have to be worked out from a speed
 * that may change at the turn of the day. The results are delays and not moments, because
 * SendNotification adds them to the phone's clock, whatever clock now came from.
 */
namespace Quenmara;

/// <summary>When each thing will be ready, in seconds from now: 0 when it is already, NotApplicable when it can't be.</summary>
public sealed partial class NotificationManager
{
    /// <summary>
    /// As the largest uint it also wins every Max, which AddReady relies on for the three storages.
    /// </summary>
    const uint NotApplicable = uint.MaxValue;

    public uint StorageGeneratorFull(DateTime now, PlayerWorld.ResourceType resourceType)
    {
        var generator = world.generators[(int)resourceType];
        if (generator.level == 0) return NotApplicable;
        return SecondsUntil(now, generator.lastCollect.AddMinutes(Generator.GetStoragedMaxCapacityInMinutes(generator.level)));
    }

    public uint NonStorageResourceGenerated(DateTime now, PlayerWorld.ResourceType resourceType)
    {
        var generator = world.generators[(int)resourceType];
        if (generator.level == 0) return NotApplicable;
        uint max = resourceType == PlayerWorld.ResourceType.Energy ? Generator.EnergyMaxCapacityInUnits : Generator.GemMaxCapacityInUnits;
        // Divided as decimal, so that a partly made unit counts as a fraction and isn't cut off.
        decimal missing = max - (decimal)generator.currentCapacityScaled / Generator.CapacityResolution;
        uint speed = generator.EstimateGenerationSpeed(now, world.regions);
        var region = PlayerWorld.GetRegion(now);
        uint time = Generator.GetGenerationTime(speed, missing);
        // The first estimate holds if the region at its end is still the one of now; otherwise the
        // time is put together from two stretches with a speed each.
        if (PlayerWorld.GetRegion(now.AddSeconds(time)) == region) return time;

        // From the turn of the day on, the region of today counts with the rank that the player holds in it now.
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        var nextDay = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1);
        uint untilNextDay = SecondsUntil(now, nextDay);
        // The speed is in units per hour: with 7200 s left in the day and a speed of 3, 6 units
        // are made before the next day.
        decimal made = decimal.Ceiling((decimal)untilNextDay * speed / DateUtil.PerHourSecondCount);
        uint rank = gameManager.player.ranking.GetRegionRank(day);
        uint nextSpeed = generator.EstimateGenerationSpeed(nextDay, world.regions, region, rank);
        // Rounding up can make more than is missing: with 5.5 missing and 5.2 made, made becomes
        // 6, and Max keeps the rest from going below 0.
        return untilNextDay + Generator.GetGenerationTime(nextSpeed, Math.Max(0, missing - made));
    }

    public uint PeriodicalChestReady(DateTime now) => SecondsUntil(now, gameManager.player.nextPeriodicalChest);

    public uint RecruitmentFinished(DateTime now) => gameManager.player.minionInfo.GetLatestRecruitTimeInSeconds(now);

    public uint VpGeneratorFull(DateTime now) =>
        SecondsUntil(now, world.vpGenerator.lastCollect.AddHours(VpGenerator.GetMaxCapacityInHours(world.warRoom.level)));

    /// <summary>Only a battle that the player took part in today.</summary>
    public uint BattleEnded(DateTime now)
    {
        var region = world.regions[(int)PlayerWorld.GetRegion(now)];
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        // The region's points count for today only if currentDayForVp is today; otherwise they are
        // left from another day. The battle ends when the next day begins.
        if (region.currentDayForVp != day || region.activeVp + region.passiveVp + region.refFriendVp == 0) return NotApplicable;
        return SecondsUntil(now, DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1));
    }

    public uint FreeSpinOnVpBonusWheelAvailable(DateTime now) => SecondsUntil(now, world.vpGenerator.freeSpinDateTime);

    /// <summary>
    /// Rounds up, so that a reminder doesn't come before its moment: 1.2 s become 2. A moment that
    /// has passed gives 0, which also keeps a negative span out of the uint.
    /// </summary>
    static uint SecondsUntil(DateTime now, DateTime moment) =>
        moment <= now ? 0 : (uint)Math.Ceiling((moment - now).TotalSeconds);
}
