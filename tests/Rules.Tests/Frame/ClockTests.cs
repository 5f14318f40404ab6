/*
 * Tests where Clock gets its date and when it renews its readings. Before a player is loaded it
 * follows the wall clock; from OnPlayerLoaded on it adds the elapsed time to the server's.
 * OnUpdate stands for one frame, and ManualTime moves the time between frames.
 */
namespace Quenmara.Tests;

public sealed class ClockTests
{
    /// <summary>
    /// Ten hours away from the start of ManualTime, so that a mix-up of the two shows.
    /// </summary>
    static readonly DateTime ServerTime = DateUtil.GetDateTime(2024, 6, 1, 20, 0, 0);

    readonly ManualTime time = new();
    readonly Clock clock;

    public ClockTests() => clock = new Clock(time);

    [Fact]
    public void Follows_the_computer_until_a_player_is_loaded()
    {
        // One tick short of the next second: the fraction must be dropped, not rounded up.
        time.SetWallClock(new DateTimeOffset(2024, 6, 1, 12, 0, 0, TimeSpan.Zero).AddTicks(9_999_999));
        clock.OnUpdate(isPlayerLoaded: false);
        Assert.Equal(DateUtil.GetDateTime(2024, 6, 1, 12, 0, 0), clock.CurrentDateTime);
    }

    [Fact]
    public void Follows_the_server_once_a_player_is_loaded_whatever_the_wall_clock_says()
    {
        // Time that passes before the loading must not be added to the server's.
        time.Pass(500);
        clock.OnPlayerLoaded(ServerTime);
        Assert.Equal(ServerTime, clock.CurrentDateTime);

        time.Pass(3100.75);
        time.SetWallClock(new DateTimeOffset(2031, 1, 1, 0, 0, 0, TimeSpan.Zero));
        clock.OnUpdate(isPlayerLoaded: true);
        Assert.Equal(ServerTime.AddSeconds(3100), clock.CurrentDateTime);
    }

    [Fact]
    public void Loses_no_second_to_fractions()
    {
        time.Pass(0.1);
        clock.OnPlayerLoaded(ServerTime);
        for (int second = 1; second <= 1000; second++)
        {
            time.Pass(1);
            clock.OnUpdate(isPlayerLoaded: true);
            // An elapsed time that came out a trace under the whole second would show one second
            // too few.
            Assert.Equal(ServerTime.AddSeconds(second), clock.CurrentDateTime);
        }
    }

    [Fact]
    public void Keeps_its_readings_until_the_second_changes_or_thirty_frames_have_passed()
    {
        clock.OnUpdate(isPlayerLoaded: false);
        double reading = clock.CurrentRealtimeSinceStartup;
        time.Pass(0.9);
        // These are 29 frames within one second, so the next update is the thirtieth.
        for (int frame = 1; frame < 30; frame++) clock.OnUpdate(isPlayerLoaded: false);
        Assert.Equal(reading, clock.CurrentRealtimeSinceStartup);

        clock.OnUpdate(isPlayerLoaded: false);
        Assert.Equal(reading + 0.9, clock.CurrentRealtimeSinceStartup, 6);

        // ManualTime began on a whole second, so this reaches the next one and a single frame is
        // enough.
        time.Pass(0.1);
        clock.OnUpdate(isPlayerLoaded: false);
        Assert.Equal(reading + 1, clock.CurrentRealtimeSinceStartup, 6);
    }

    [Fact]
    public void The_computers_timestamps_move_on()
    {
        var system = new SystemTime();
        long start = system.GetTimestamp();
        Assert.True(start > 0);
        Assert.True(system.GetElapsedTime(start) >= TimeSpan.Zero);
        Assert.True(system.GetElapsedTime(start) < TimeSpan.FromMinutes(1));
    }
}
