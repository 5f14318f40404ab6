/*
 * Checks the pacing of frames on a clock that is moved by hand, where Frame stands for one turn of
 * a loop: begin, work, rest.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public class FramePaceTests
{
    readonly ScreenTime time = new();
    readonly FramePace pace;

    public FramePaceTests() => pace = new(time);

    [Theory]
    [InlineData(60, 60)]
    [InlineData(50, 50)]
    [InlineData(144, 60)]
    public void Frames_come_at_the_rate_of_the_display_but_no_more_than_sixty(double refreshRate, int expected)
    {
        // The first Begin has no frame before it and returns 0, so it is spent ahead of the count.
        Frame(refreshRate, milliseconds: 3);
        int frames = 0;
        for (double seconds = 0; seconds < 9.999; frames++) seconds += Frame(refreshRate, milliseconds: 3 + frames % 5);

        Assert.Equal(expected * 10, frames);
    }

    [Fact]
    public void A_late_frame_hurries_the_next_but_lost_frames_are_not_made_up_for()
    {
        double[] costs = [5, 25, 5, 5, 60_000, 5, 5, 5, 5];

        var passed = costs.Select(cost => Math.Round(Frame(50, cost) * 1000));

        // At 50 Hz a frame is due every 20 ms. The one that costs 25 makes the next start 5 late,
        // which then works 5, rests only 10 and so passes 15. After the lost minute just one frame
        // goes without rest.
        Assert.Equal([0, 20, 25, 15, 20, 60_000, 5, 15, 20], passed);
    }

    /// <summary>One frame that takes so long, with the rest after it; returns what it says has passed since the one before.</summary>
    float Frame(double refreshRate, double milliseconds)
    {
        float passed = pace.Begin();
        time.Pass(TimeSpan.FromMilliseconds(milliseconds));
        time.Pass(pace.Rest(refreshRate));
        return passed;
    }
}
