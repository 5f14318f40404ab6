/*
 * Checks a bar whose fill, value and maximum move to their targets over time, with plain values,
 * with levels of one size and with levels of different sizes. Each test calls Init, adds levels if
 * it needs them, sets a target and lets the bar be stepped. The levels reported on the way gather
 * in levels, and Look reads the fill and both texts at once.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class FillBarTests : ToolkitTest
{
    /// <summary>
    /// Positions at which levels 1, 2 and 3 begin, counted from the start of level 0, so levels 0
    /// to 2 are 100, 150 and 200 long.
    /// </summary>
    static readonly uint[] thresholds = [100, 250, 450];

    readonly Image image = new();
    readonly Label value = new(), maximum = new();
    readonly List<uint> levels = [];
    readonly FillBar bar;

    public FillBarTests() => bar = Shown(new FillBar(image, value, maximum));

    (float Fill, string Value, string Maximum) Look => (image.Fill, value.Text, maximum.Text);

    [Fact]
    public void A_move_takes_the_time_given_whatever_its_length()
    {
        bar.Init(30, 120, new() { MaxValuePrefix = "/", CurrentValuePostfix = "%", TimeToFill = 5 });
        Assert.Equal((0.25f, "30%", "/ 120"), Look);
        bar.SetValue(90);
        // Added by hand instead of through Run, to look at it halfway: between 0.25 and 0.75 the
        // fill is then 0.5.
        animations.Add(bar);
        host.Run(2.5);
        Assert.Equal(0.5, image.Fill, 0.01);

        host.Run(2.5 + AFrame);
        Assert.Equal((0.75f, "90%", "/ 120"), Look);
    }

    [Theory]
    [InlineData(1000, 3)]
    [InlineData(500, 1.5)]
    [InlineData(100, 1)] // not less than the least
    public void With_a_time_for_the_whole_bar_shorter_moves_take_less(uint target, double seconds)
    {
        // The time is 3 seconds times the share of the bar that is crossed: 500 of 1000 takes 1.5,
        // while 100 would take 0.3 and is raised to 1.
        bar.Init(0, 1000, new() { TimeToFill = 3, MinTimeToFill = 1, ConstantTimeToFillMaxValue = true });
        bar.SetValue(target);
        Assert.Equal(seconds, Run(bar), AFrame);
    }

    [Theory]
    [InlineData(100, 300, true)]
    [InlineData(100, 300, false)]
    [InlineData(0, 300, true)] // a storage that is just being built
    [InlineData(0, 300, false)]
    [InlineData(300, 0, true)]
    public void A_maximum_that_moves_alone_arrives(uint from, uint to, bool constantTime)
    {
        bar.Init(0, from, new() { TimeToFill = 1, ConstantTimeToFillMaxValue = constantTime });
        bar.SetMaxValue(to);

        Assert.InRange(Run(bar), 0.5, 8);
        // With a maximum of 0 there is nothing to divide by, and the bar counts as full.
        Assert.Equal((to == 0 ? 1 : 0, $"{to}"), (image.Fill, maximum.Text));
    }

    [Fact]
    public void A_small_move_doesnt_slow_down_a_long_one()
    {
        bar.Init(0, 300, new() { TimeToFill = 3, MinTimeToFill = 1, ConstantTimeToFillMaxValue = true });
        bar.SetMaxValue(3000);
        // The value's short move joins the maximum's long one, and both together must still end
        // within TimeToFill.
        bar.SetValue(5);
        Assert.InRange(Run(bar), 1, 3);
    }

    [Fact]
    public void With_fixed_levels_the_bar_fills_again_and_again()
    {
        bar.Init(40, 100, new() { CurrentValuePostfix = "%", TimeToFill = 2 });
        bar.AddFixedLevels(3, 10, levels.Add, "100%");
        // Goes from 40 in level 3 to 20 in level 5, through the ends of levels 3 and 4, so 4 and 5
        // are reported.
        bar.SetValue(20, 5);
        Run(bar);
        Assert.Equal([4, 5], levels);
        Assert.Equal((0.2f, "20%", "100"), Look);

        // Level 9 is the last of the 10, counted from 0: the bar ends full with the text given for
        // that, though the value is 0.
        bar.SetValue(0, 9);
        Run(bar);
        Assert.Equal((1, "100%", "100"), Look);
    }

    [Fact]
    public void A_full_level_is_not_yet_the_next_one()
    {
        bar.Init(0, 100, new() { TimeToFill = 1 });
        bar.AddFixedLevels(2, 10, levels.Add);
        // 100 in level 2 is the same place as 0 in level 3; the bar stops as a full level 2 and
        // reports nothing.
        bar.SetValue(100, 2);
        Run(bar);

        Assert.Equal((1, "100", "100"), Look);
        Assert.Empty(levels);
    }

    [Theory] // slow enough to move by less than 1 a frame, so that it lands on the levels' borders
    [InlineData(0, 10, 2, 100)]
    [InlineData(2, 190, 0, 40)]
    public void With_variable_levels_the_bar_passes_their_borders(uint level, uint from, uint targetLevel, uint target)
    {
        bar.Init(from, 0, new() { TimeToFill = 10 });
        bar.AddVariableLevels(level, thresholds, levels.Add, "all", "done");
        bar.SetValue(target, targetLevel);

        Assert.Equal(10, Run(bar), AFrame);
        Assert.Equal([1, targetLevel], levels);
        uint size = targetLevel == 0 ? 100u : 200;
        Assert.Equal(((float)target / size, $"{target}", $"{size}"), Look);
    }

    [Theory]
    [InlineData(99, 0, 99)]
    [InlineData(100, 1, 0)]
    [InlineData(100.5, 1, 0.5)]
    [InlineData(260, 2, 10)]
    [InlineData(450, 3, 0)]
    [InlineData(500, 3, 50)]
    public void A_position_has_its_level_and_value(double position, uint level, double value)
    {
        bar.Init(0, 0);
        bar.AddVariableLevels(0, thresholds);
        // 260 is 250 + 10, so level 2 and value 10. Past the last threshold the level stays 3 and
        // the value goes on: 500 gives 50. CalculatePosition must lead back to the same position.
        bar.CalculateLevelAndValue((decimal)position, out decimal foundValue, out uint foundLevel);

        Assert.Equal((level, (decimal)value), (foundLevel, foundValue));
        Assert.Equal((decimal)position, bar.CalculatePosition(foundValue, foundLevel));
    }

    [Fact]
    public void The_last_level_is_full_and_has_its_own_texts()
    {
        // Shorter than a frame, so that one step goes past all three thresholds.
        bar.Init(0, 0, new() { TimeToFill = 0.01f });
        bar.AddVariableLevels(0, thresholds, levels.Add, "all", "done");
        bar.SetValue(0, 3);
        Run(bar);
        Assert.Equal((1, "all", "done"), Look);
        Assert.Equal([3], levels); // once, also where one step passes several levels

        // A new Init takes the levels away: 7 of 10 is plain again.
        bar.Init(7, 10);
        Assert.Equal((0.7f, "7", "10"), Look);
    }

    [Fact]
    public void A_health_bar_blinks_while_little_is_left()
    {
        var blinking = new ClipPlayer(new Clip("HealthBarBlinking", 1) { Tracks = [] }, new Clip("HealthBarBlinkingDefault", 1) { Tracks = [] });
        var health = Shown(new HealthFillBar(blinking, image));
        health.Add(blinking);
        health.Init(50, 100, new() { TimeToFill = 1 });
        Assert.Null(blinking.State);

        var states = new List<string?>();
        // 40 and 50 of 100 are enough for the resting clip, 10 and 15 are not; the step from 10 to
        // 15 shows that a small rise doesn't end the blinking.
        foreach (uint target in new uint[] { 40, 10, 15, 50 })
        {
            health.SetValue(target);
            Run(health);
            states.Add(blinking.State);
        }
        Assert.Equal(["HealthBarBlinkingDefault", "HealthBarBlinking", "HealthBarBlinking", "HealthBarBlinkingDefault"], states);
    }
}
