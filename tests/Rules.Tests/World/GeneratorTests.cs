/*
 * Checks how much a generator makes between two updates when ranks, speed-ups, levels and its
 * stopping time change on the way. The constructor sets up the scene; a test then adjusts workers,
 * ranks and times, sets the last update, and calls Update, which runs the world's update and
 * returns the sawmill's amount. The expected sums come from cutting the span wherever the speed
 * changes and adding up the pieces. At level 1 they fit one hundredth a second for every 450
 * workers: the city hall's 4,500 alone make 10 a second, or 360 units an hour.
 */
namespace Quenmara.Tests;

/// <summary>
/// Scenes around the turn of game day 36, a Harbour day, with a sawmill of the first level. Workers are those of the
/// current and the previous rank, by region, and amounts are in hundredths.
/// </summary>
public sealed class GeneratorTests
{
    /// <summary>
    /// The pairs go by region index: Desert, Harbour, Forest, Lakes, Volcanic.
    /// </summary>
    static readonly (uint, uint)[] Strong = [(3, 1), (3, 3), (3, 1), (3, 2), (3, 2)];
    static readonly (uint, uint)[] Weak = [(1, 1), (3, 3), (1, 1), (2, 2), (2, 2)];

    readonly Player player = TestRules.Create().player;
    readonly PlayerWorld world;
    readonly Generator sawmill;

    public GeneratorTests()
    {
        world = player.playerWorld;
        sawmill = world.generators[(int)PlayerWorld.ResourceType.Wood];
        sawmill.level = 1;
        // Without an end to its work the sawmill runs through a whole span; tests about stopping
        // set their own time.
        sawmill.activeUntil = DateUtil.MaxValue;
        // Each region got its current rank shortly after its last battle ended. Desert fought on
        // day 35, so its rank changes within day 36, at 0:30.
        SetSince(GameDay.At(36, 0, 30), GameDay.At(32, 0, 15), GameDay.At(33, 0, 30), GameDay.At(34, 0, 15), GameDay.At(35, 0, 30));
    }

    [Fact]
    public void What_is_not_built_stays_untouched()
    {
        sawmill.level = 0;
        Update(GameDay.At(36));
        // The last update stays unset too, so no time counts as worked before the sawmill exists.
        Assert.Equal((0u, DateUtil.MinValue), (sawmill.currentCapacityScaled, sawmill.lastUpdate));
        Assert.Equal(0u, sawmill.EstimateGenerationSpeed(GameDay.At(36), world.regions));
    }

    /// <summary>
    /// Each level makes a tenth more, and fractions are cut: at level 24, 360 × 1.1^23 is 3,223.5
    /// an hour and shows as 3,223, while one second brings 89 of 89.5.
    /// </summary>
    [Theory]
    [InlineData(PlayerWorld.ResourceType.Wood, 1u, 10u, 360u)]
    [InlineData(PlayerWorld.ResourceType.Wood, 2u, 11u, 396u)]
    [InlineData(PlayerWorld.ResourceType.Gold, 24u, 89u, 3223u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 1u, 10u, 360u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 10u, 10u, 360u)] // its level makes better gems, not more
    public void The_city_halls_workers_alone(PlayerWorld.ResourceType type, uint level, uint perSecond, uint perHour)
    {
        var generator = new Generator(type) { level = level, lastUpdate = GameDay.At(36), activeUntil = DateUtil.MaxValue };
        Assert.Equal(perHour, generator.EstimateGenerationSpeed(GameDay.At(36), world.regions));
        generator.UpdateCurrentCapacity(GameDay.At(36).AddSeconds(1), world.regions);
        Assert.Equal(perSecond, generator.currentCapacityScaled);
    }

    /// <summary>
    /// A slot covers the last two of every four hours, so slot 3 is 14:00 to 16:00 and slot 2
    /// starts at 10:00. The 34.75 hours bring 1,251,000 at 36,000 an hour, the doubled slot adds
    /// 72,000, and one hour at 220% adds 43,200.
    /// </summary>
    [Fact]
    public void Speed_ups_hold_for_their_slots()
    {
        SetWorkers(Strong);
        world.regions[0].currentRankSince = GameDay.At(36, 0, 15);
        AddSpeedUp(35, 3, 200);
        AddSpeedUp(36, 2, 220);
        sawmill.lastUpdate = GameDay.At(35, 0, 15);
        Assert.Equal(1_366_200u, Update(GameDay.At(36, 11)));
        Assert.Equal(GameDay.At(36, 11), sawmill.lastUpdate);
        // The slot of day 35 is over and is dropped; the one of day 36 still runs at 11:00 and has
        // to stay for the next update.
        Assert.Equal([GameDay.SlotKey(36, 2)], sawmill.speedUps.Keys);
    }

    [Fact]
    public void A_slot_that_ends_with_the_day_does_not_end_production()
    {
        SetSince(GameDay.At(36), GameDay.At(32), GameDay.At(33), GameDay.At(34), GameDay.At(35));
        AddSpeedUp(35, 5, 200);
        sawmill.lastUpdate = GameDay.At(35, 21);
        // One hour at normal speed, two doubled hours from 22:00, then three normal hours of the
        // new day.
        Assert.Equal(36_000u + 144_000 + 108_000, Update(GameDay.At(36, 3)));
    }

    /// <summary>
    /// Until 0:30 Desert counts with its previous pair, one worker at rank 1 worth 100, and
    /// afterwards with three at rank 10 worth 516 each. The total rises from 10,792 to 12,240
    /// workers, so the second half hour brings 48,960 instead of 43,168.
    /// </summary>
    [Theory]
    [InlineData(0, 15, 21_584u)]
    [InlineData(0, 30, 43_168u)]
    [InlineData(1, 0, 92_128u)]
    public void A_new_rank_counts_from_its_time(int hour, int minute, uint expected)
    {
        SetWorkers(Strong);
        SetRanks(10, 1);
        sawmill.lastUpdate = GameDay.At(36);
        Assert.Equal(expected, Update(GameDay.At(36, hour, minute)));
    }

    [Fact]
    public void A_new_rank_and_a_speed_up()
    {
        SetWorkers(Strong);
        SetRanks(10, 1);
        AddSpeedUp(35, 3, 150);
        AddSpeedUp(36, 0, 110);
        sawmill.lastUpdate = GameDay.At(35, 23, 30);
        // An hour at the old rank gives 86,336 and two hours at the new one 195,840. Slot 0 starts
        // at 2:00, and its 10% on the last half hour adds 4,896.
        Assert.Equal(287_072u, Update(GameDay.At(36, 2, 30)));

        sawmill.speedUps.Clear();
        AddSpeedUp(36, 0, 200);
        Assert.Equal(287_072u + 195_840, Update(GameDay.At(36, 3, 30)));
    }

    [Fact]
    public void Days_at_one_speed()
    {
        SetWorkers(Strong);
        sawmill.lastUpdate = GameDay.At(31, 22);
        // The span is 99 hours at 36,000. The ranks that the test rules give bring no workers
        // here, so changes of rank on the way make no difference.
        Assert.Equal(3_564_000u, Update(GameDay.At(36, 1)));
    }

    /// <summary>
    /// Only Desert counts, as the others' ranks date from day 14. With a rank from day 36 the hour
    /// splits into 18,400 and 24,192; with one from day 31 the current rank holds for the full
    /// hour; with one from day 26 the city hall's workers are left alone.
    /// </summary>
    [Theory]
    [InlineData(36u, 42_592u)]
    [InlineData(31u, 48_384u)] // of the last battle but one: holds until somebody works out the last one
    [InlineData(26u, 36_000u)] // older ranks are worth nothing
    public void Old_ranks(uint desertSinceDay, uint expected)
    {
        SetWorkers([(3, 1), (3, 3), (1, 1), (2, 2), (2, 2)]);
        SetRanks(4, 2);
        var january = GameDay.At(14);
        SetSince(GameDay.At(desertSinceDay, 0, 30), january, january, january, january);
        world.regions[0].SetRank(10, 1, world.regions[0].currentRankSince);
        sawmill.lastUpdate = GameDay.At(36);
        Assert.Equal(expected, Update(GameDay.At(36, 1)));
    }

    /// <summary>
    /// Three workers at rank 1 are worth 300. Volcanic has rank 0 and adds nothing, so four regions
    /// bring 4,500 up to 5,700. Harbour's last battle ended on day 107: a rank from 102 is one
    /// battle old and still counts, one from 97 doesn't.
    /// </summary>
    [Theory]
    [InlineData(107u, 5700u, 3800u)]
    [InlineData(102u, 5700u, 3800u)]
    [InlineData(97u, 5400u, 3600u)]
    public void Workers_on_the_last_day_of_a_war(uint harbourSinceDay, uint workerCount, uint expected)
    {
        SetWorkers([(3, 1), (3, 1), (3, 1), (3, 1), (3, 1)]);
        SetRanks(1, 0);
        SetSince(
            GameDay.At(106, 0, 10), GameDay.At(harbourSinceDay, 0, 10), GameDay.At(108, 0, 10), GameDay.At(109, 0, 10), GameDay.At(105, 0, 10));
        world.regions[(int)PlayerWorld.RegionType.Volcanic].currentRank = 0;
        sawmill.lastUpdate = GameDay.At(109, 23);
        Assert.Equal(workerCount, world.GetWorkerCount(GameDay.At(109, 23))[0]);
        Assert.Equal(expected, Update(GameDay.At(109, 23, 5)));
    }

    /// <summary>
    /// In the first case 15 minutes with Forest's previous rank give 10,032, and the 105 minutes up
    /// to the stop give 64,400. The 18 days after that add nothing.
    /// </summary>
    [Theory]
    [InlineData(15, 135, 226u, 74_432u)]
    [InlineData(20, 140, 208u, 12_820u)] // each piece without its fraction
    public void Production_stops(int startMinute, int stopMinute, uint nowDay, uint expected)
    {
        SetWorkers([(1, 1), (1, 1), (1, 1), (1, 1), (1, 1)]);
        world.regions[(int)PlayerWorld.RegionType.Forest].SetRank(1, 10, GameDay.At(208, 0, 30));
        sawmill.lastUpdate = GameDay.At(208, 0, startMinute);
        sawmill.activeUntil = GameDay.At(208, 0, stopMinute);
        var now = nowDay == 208 ? GameDay.At(208, 0, 40) : GameDay.At(nowDay, 2);
        Assert.Equal(expected, Update(now));
        // The last update moves on to now and not to the stop, so that idle time can't be counted
        // by a later update.
        Assert.Equal(now, sawmill.lastUpdate);
    }

    /// <summary>
    /// Work before the raise is counted at the old speed of 10 a second, work after it at 11. A
    /// running sawmill gets 20 minutes on top of its end, so 7,200 seconds at 11 add 79,200 to the
    /// first 12,000. One that has stopped gets them from the moment of the raise.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 12_000u, 12, 20, 12, 25, 91_200u)]
    [InlineData(12, 10, 72_000u, 12, 30, 12, 20, 78_600u)] // it had stopped at 12:00
    public void A_level_lengthens_and_quickens_the_work(
        int hour, int minute, uint before, int stopHour, int stopMinute, int laterHour, int laterMinute, uint later)
    {
        SetWorkers(Weak);
        world.cityHall.level = 2;
        // Exactly the price of level 2, so the stock is empty afterwards and the second raise has
        // neither the stone nor the city hall for it.
        world.storages[(int)PlayerWorld.ResourceType.Stone].currentCapacity = 120;
        sawmill.lastUpdate = sawmill.lastCollect = GameDay.At(36, 10);
        sawmill.activeUntil = GameDay.At(36, 12);

        Assert.True(world.LevelUpGenerator(GameDay.At(36, hour, minute), PlayerWorld.ResourceType.Wood));
        Assert.Equal((before, GameDay.At(36, stopHour, stopMinute)), (sawmill.currentCapacityScaled, sawmill.activeUntil));
        Assert.Equal(0u, world.storages[(int)PlayerWorld.ResourceType.Stone].currentCapacity);
        Assert.Equal(later, Update(GameDay.At(36, laterHour, laterMinute)));
        Assert.False(world.LevelUpGenerator(GameDay.At(36, 13), PlayerWorld.ResourceType.Wood));
    }

    /// <summary>
    /// Two hours of work make 720 wood. If 20 fit into the storage, 700 stay behind and the sawmill
    /// only has to replace the 20, which takes 200 seconds at 10 hundredths a second. Either way it
    /// ends with 72,000 again.
    /// </summary>
    [Theory]
    [InlineData(280u, 20u, 200)]
    [InlineData(300u, 0u, 0)]
    public void What_a_collection_leaves_behind_shortens_the_work(uint stored, uint moved, int secondsToGo)
    {
        SetWorkers(Weak);
        world.storages[0].currentCapacity = stored;
        sawmill.lastUpdate = sawmill.lastCollect = GameDay.At(36, 8);
        sawmill.activeUntil = GameDay.At(36, 10);
        Assert.Equal(moved, world.CollectResource(GameDay.At(36, 11), PlayerWorld.ResourceType.Wood));
        Assert.Equal(GameDay.At(36, 11).AddSeconds(secondsToGo), sawmill.activeUntil);
        Assert.Equal(72_000u, Update(GameDay.At(36, 14)));
    }

    [Theory]
    [InlineData(3u, 432u)]
    [InlineData(2u, 864u)]
    public void The_estimate_takes_a_speed_up_that_runs(uint period, uint expected)
    {
        SetWorkers(Weak);
        SetRanks(1, 1);
        AddSpeedUp(36, period, 200);
        sawmill.lastUpdate = GameDay.At(36, 11);
        // 4,500 from the city hall plus nine workers at 100 each, which makes 432 units an hour,
        // or 864 while slot 2 doubles it.
        Assert.Equal(5400u, world.GetWorkerCount(GameDay.At(36, 11))[0]);
        Assert.Equal(expected, sawmill.EstimateGenerationSpeed(GameDay.At(36, 11), world.regions));
    }

    [Fact]
    public void A_better_rank_shows_what_it_would_bring()
    {
        SetWorkers(Weak);
        SetRanks(1, 1);
        var now = GameDay.At(36, 11);
        Assert.Equal(300u, sawmill.GetWorkerCount(now, world.regions, PlayerWorld.RegionType.Harbour));
        Assert.Equal(2u * 516, sawmill.GetWorkerCount(
            now, world.regions, PlayerWorld.RegionType.Harbour, PlayerWorld.RegionType.Harbour, 10));
        // Count as the region asks for the sum over the regions; the tried rank replaces Harbour's
        // 300 with 1,032 and leaves the rest alone.
        Assert.Equal(5400u - 300 + 2 * 516, sawmill.GetWorkerCount(
            now, world.regions, PlayerWorld.RegionType.Count, PlayerWorld.RegionType.Harbour, 10));
    }

    /// <summary>
    /// Amounts are added in whole units but held in hundredths, so 100 gold adds 10,000. One gem
    /// would lead to 450,050 and is cut to the limit of 450,000.
    /// </summary>
    [Theory]
    [InlineData(PlayerWorld.ResourceType.Energy, 349_000u, 100u, 350_000u)]
    [InlineData(PlayerWorld.ResourceType.Energy, 350_000u, 100u, 350_000u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 449_950u, 1u, 450_000u)]
    [InlineData(PlayerWorld.ResourceType.Gold, 500_000u, 100u, 510_000u)]
    public void Only_energy_and_gems_have_a_limit(PlayerWorld.ResourceType type, uint held, uint added, uint expected)
    {
        var now = GameDay.At(36);
        var generator = new Generator(type) { level = 1, currentCapacityScaled = held, lastUpdate = now };
        generator.AddToCapacity(now, world.regions, added);
        Assert.Equal(expected, generator.currentCapacityScaled);
        // Ending the work at once shows that an hour without production still moves the last
        // update.
        generator.activeUntil = now;
        generator.UpdateCurrentCapacity(now.AddHours(1), world.regions);
        Assert.Equal(expected, generator.currentCapacityScaled);
        Assert.Equal(now.AddHours(1), generator.lastUpdate);
    }

    /// <summary>
    /// One unit at 7 an hour takes 514.3 seconds, and only after 515 is it complete.
    /// </summary>
    [Theory]
    [InlineData(360u, 3500, 35_000u)]
    [InlineData(7u, 1, 515u)]
    public void Generation_times_are_rounded_up(uint speedPerHour, int units, uint seconds) =>
        Assert.Equal(seconds, Generator.GetGenerationTime(speedPerHour, units));

    /// <summary>
    /// Two speed-ups for the same slot are joined on loading by multiplying: 200% and 150% become
    /// 300%, so the text written back is shorter. An empty last field means no speed-ups.
    /// </summary>
    [Theory]
    [InlineData("0|0|0|0|0|0/0:0/0:0/0:0/0:0/0|", "0|0|0|0|0|0/0:0/0:0/0:0/0:0/0|")]
    [InlineData("3|1234|5|6|7|1/2:3/4:5/6:7/8:9/10|99/200:99/150:100/110", "3|1234|5|6|7|1/2:3/4:5/6:7/8:9/10|99/300:100/110")]
    public void Saves_come_back(string text, string expected)
    {
        var generator = new Generator(PlayerWorld.ResourceType.Wood);
        generator.DecodeFromString(text, 0);
        Assert.Equal(expected, generator.EncodeAsString(0));
    }

    uint Update(DateTime now)
    {
        world.UpdateCityGeneratorCapacities(now);
        return sawmill.currentCapacityScaled;
    }

    void SetWorkers((uint current, uint previous)[] workers)
    {
        for (int i = 0; i < workers.Length; i++) sawmill.workers[i].Set(workers[i].current, workers[i].previous);
    }

    void SetRanks(uint current, uint previous)
    {
        // Passing each region's own time back in keeps the times from SetSince; only the ranks
        // change.
        foreach (var region in world.regions) region.SetRank(current, previous, region.currentRankSince);
    }

    void SetSince(params DateTime[] times)
    {
        for (int i = 0; i < times.Length; i++) world.regions[i].currentRankSince = times[i];
    }

    void AddSpeedUp(uint day, uint period, uint multiplier)
    {
        var speedUp = new MultiplierSlotBonus();
        // The multiplier is a percentage, so 200 doubles the production of the slot.
        speedUp.Set(GameDay.SlotKey(day, period), multiplier);
        speedUp.AddTo(sawmill.speedUps);
    }
}
