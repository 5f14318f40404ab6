/*
 * Checks how points gather over time in the generator. Start sets a run of four hours, bonus and
 * speed-up are laid over it, and UpdateVpGeneratorCapacity then brings the generator up to a given
 * moment in one step. That one step must count each stretch with its own factor. The remaining
 * tests cover the war room, friends' points, the save text and the parent's share.
 */
namespace Quenmara.Tests;

public sealed class VpGeneratorTests
{
    const uint Day = 2000;

    readonly PlayerWorld world = TestRules.Create().player.playerWorld;
    readonly VpGenerator generator;

    public VpGeneratorTests() => generator = world.vpGenerator;

    /// <summary>
    /// A wheel bonus lasts two hours and multiplies with the speed-up. From 11:00 to 13:30 with
    /// both: an hour at 4.5 gives 16,200, an hour at 3 gives 10,800, and half an hour at 1 gives
    /// 1800, together 28,800.
    /// </summary>
    [Theory] // started, bonus, its start, a speed-up of 150 % from 10:00 to 12:00, brought to
    [InlineData("09:00", 1u, "00:00", false, "10:30", 5400u)]
    [InlineData("09:00", 3u, "05:00", false, "10:30", 5400u)]
    [InlineData("09:00", 3u, "09:00", false, "10:30", 16200u)]
    [InlineData("09:00", 3u, "09:00", false, "11:30", 23400u)]
    [InlineData("09:00", 3u, "08:00", false, "10:30", 12600u)]
    [InlineData("09:00", 3u, "08:00", false, "09:30", 5400u)]
    [InlineData("09:00", 1u, "00:00", true, "13:00", 18000u)]
    [InlineData("09:00", 1u, "00:00", true, "11:00", 9000u)]
    [InlineData("09:00", 1u, "00:00", true, "12:00", 14400u)]
    [InlineData("09:00", 1u, "00:00", true, "10:00", 3600u)]
    [InlineData("09:00", 3u, "08:00", true, "09:30", 5400u)]
    [InlineData("09:00", 3u, "07:30", true, "09:45", 6300u)]
    [InlineData("09:00", 3u, "07:30", true, "10:30", 9900u)]
    [InlineData("09:00", 3u, "08:00", true, "10:30", 13500u)]
    [InlineData("09:00", 3u, "08:00", true, "12:30", 23400u)]
    [InlineData("10:00", 3u, "10:00", true, "10:30", 8100u)]
    [InlineData("10:00", 3u, "10:00", true, "12:30", 34200u)]
    [InlineData("11:00", 3u, "11:00", true, "11:30", 8100u)]
    [InlineData("11:00", 3u, "11:00", true, "12:30", 21600u)]
    [InlineData("11:00", 3u, "11:00", true, "13:30", 28800u)]
    [InlineData("11:00", 36u, "11:00", true, "13:30", 325800u)]
    [InlineData("10:00", 3u, "09:00", true, "10:30", 8100u)]
    [InlineData("10:00", 3u, "09:00", true, "11:30", 18900u)]
    [InlineData("10:00", 3u, "09:00", true, "12:30", 23400u)]
    [InlineData("09:00", 3u, "09:00", true, "09:30", 5400u)]
    [InlineData("09:00", 3u, "09:00", true, "10:30", 18900u)]
    [InlineData("09:00", 3u, "09:00", true, "11:30", 29700u)]
    [InlineData("09:00", 3u, "09:00", true, "12:30", 34200u)]
    [InlineData("11:00", 3000u, "11:00", false, "13:00", 20_000_000u)] // as much as it holds
    [InlineData("11:00", 1u, "00:00", false, "18:00", 14400u)] // it stops after four hours
    public void Points_come_every_second(
        string start, uint bonus, string bonusStart, bool hasSpeedUp, string now, uint expected)
    {
        Start(start);
        // A multiplier of 1 stands for no bonus, so its start time in the table is not used.
        if (bonus > 1) generator.SetBonus(At(bonusStart), bonus);
        if (hasSpeedUp)
        {
            var speedUp = new MultiplierSlotBonus();
            speedUp.Set(GameDay.SlotKey(Day, 2), 150);
            speedUp.AddTo(generator.speedUps);
        }
        world.UpdateVpGeneratorCapacity(At(now));
        Assert.Equal(expected, generator.currentCapacity);
        Assert.Equal(At(now), generator.lastUpdate);
    }

    /// <summary>
    /// Levelled up while running, the generator goes on from 15:00 to 16:00: five hours, 18,000
    /// points. Once stopped, it runs for an hour from the level-up instead; the pause brings
    /// nothing, so by 16:30 there are 14,400 + 1800.
    /// </summary>
    [Theory]
    [InlineData("13:00", "16:00", 18000u)]
    [InlineData("16:00", "17:00", 16200u)] // it had stopped at 15:00
    public void A_war_room_gives_another_hour(string levelUp, string activeUntil, uint expected)
    {
        Start("11:00");
        world.cityHall.level = 5;
        foreach (var storage in world.storages) storage.currentCapacity = 24000;
        Assert.True(world.LevelUpWarRoom(At(levelUp)));
        Assert.Equal(At(activeUntil), generator.activeUntil);
        Assert.Equal([23600u, 23300u, 23300u], world.storages.Select(storage => storage.currentCapacity));
        world.UpdateVpGeneratorCapacity(At("16:30"));
        Assert.Equal(expected, generator.currentCapacity);
    }

    /// <summary>
    /// Stored amounts are ten times the points, so 199,980,000 leaves room for 2000. The first 5000
    /// are cut to that, the second find no room.
    /// </summary>
    [Fact]
    public void Friends_points_come_as_long_as_there_is_room()
    {
        generator.currentCapacityScaled = 199_980_000;
        generator.AddRefFriendVp(5000);
        generator.AddRefFriendVp(5000);
        Assert.Equal((20_000_000u, 2000u), (generator.currentCapacity, generator.refFriendCapacity));
    }

    /// <summary>
    /// Two speed-ups with one key come back merged: 150 % of 200 % is 300 %. The next free spin is
    /// three hours after the saved 86,400 seconds, thus hour 27, but with nothing saved it stays at
    /// DayOne.
    /// </summary>
    [Theory]
    [InlineData("0|0|0|0|0|0|1|", "0|0|0|0|0|0|1|", 0)]
    [InlineData("123|4|5|6|7|86400|3|99/150:99/200:100/110", "123|4|5|6|7|86400|3|99/300:100/110", 27)]
    public void Saves_come_back(string text, string expected, int freeSpinHour)
    {
        var loaded = new VpGenerator();
        loaded.DecodeFromString(text, 0);
        Assert.Equal(expected, loaded.EncodeAsString(0));
        Assert.Equal(DateUtil.DayOne.AddHours(freeSpinHour), loaded.freeSpinDateTime);
    }

    /// <summary>
    /// The tenth is cut, not rounded: 15 gives 1, and less than 10 gives nothing.
    /// </summary>
    [Theory]
    [InlineData(9u, 0u)]
    [InlineData(15u, 1u)]
    [InlineData(54_000u, 5400u)]
    public void A_tenth_goes_to_the_parent(uint value, uint share) => Assert.Equal(share, VpGenerator.VpToParent(value));

    /// <summary>
    /// The time is counted from the start of the game day, so it is not the hour in UTC.
    /// </summary>
    static DateTime At(string time) => GameDay.At(Day) + TimeSpan.Parse(time);

    /// <summary>
    /// Begins a run with war room level 0, which lasts four hours. Bonuses and held points are not
    /// touched.
    /// </summary>
    void Start(string time)
    {
        generator.lastUpdate = generator.lastCollect = At(time);
        generator.activeUntil = At(time).AddHours(VpGenerator.GetMaxCapacityInHours(0));
    }
}
