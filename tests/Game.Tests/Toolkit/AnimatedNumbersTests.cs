/*
 * Checks a widget that counts towards a target on a label: how it writes values, how long it
 * counts and which colour it has meanwhile. Init sets the starting value and the format, SetValue
 * sets a target, and Run steps the widget until it has finished.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class AnimatedNumbersTests : ToolkitTest
{
    readonly Label label = new() { Colour = SKColors.White };
    readonly AnimatedNumbers numbers;

    public AnimatedNumbersTests() => numbers = Shown(new AnimatedNumbers(label));

    [Theory] // ~ stands for the narrow space that never breaks
    [InlineData(1234567, "1~234~567%", false, 0, false)]
    [InlineData(1234567, "1.23M%", true, 0, false)]
    [InlineData(1234, "12.34%", false, 2, false)]
    [InlineData(1234, "12.3%", true, 2, false)]
    [InlineData(75, "1m~15s", false, 0, true)]
    [InlineData(4000000001, "4~000~000~001%", false, 0, false)]
    public void A_number_is_written_in_many_ways(uint value, string text, bool shortened, uint decimals, bool countdown)
    {
        // With decimals the value is in the smallest unit: 1234 with 2 of them is 12.34. A
        // countdown reads it as seconds, 75 being 1m 15s, and drops the postfix.
        numbers.Init(value, "%", 0.3f, shortened, decimals, countdown);
        Assert.Equal(text.Replace('~', '\u00A0'), label.Text);
    }

    [Fact]
    public void It_counts_to_its_target_in_the_time_given_and_calls_back_once()
    {
        int calls = 0;
        numbers.Init(100);
        // More than an int holds and not exact in a float, so a loss on the way would show in the
        // last digits.
        numbers.SetValue(4000000001);
        numbers.SetOneTimeOnFinishAction(() => calls++);

        Assert.Equal(0.3, Run(numbers), AFrame);
        Assert.Equal("4\u00A0000\u00A0000\u00A0001", label.Text);
        numbers.SetValue(0);
        Run(numbers);
        Assert.Equal(("0", 1), (label.Text, calls));
    }

    [Fact]
    public void Its_colour_tells_the_direction_while_it_counts()
    {
        numbers.Init(50, changeColorWhenValueChanges: true);
        numbers.SetValue(60);
        Assert.Equal(LabelText.PositiveColor, label.Colour);
        Run(numbers);
        Assert.Equal(SKColors.White, label.Colour);

        numbers.SetValue(10);
        Assert.Equal(LabelText.NegativeColor, label.Colour);
        // No frame has run since the target became 10, and a forced end doesn't jump there: the
        // text stays 60 while the colour goes back.
        numbers.ForceFinish();
        Assert.Equal((SKColors.White, "60", true), (label.Colour, label.Text, numbers.IsFinished()));
    }

    [Fact]
    public void Of_an_opponents_number_more_is_worse()
    {
        var foes = Shown(new AnimatedNumbers(label) { IsFoes = true });
        foes.Init(50, changeColorWhenValueChanges: true);
        foes.SetValue(60);
        Assert.Equal(LabelText.NegativeColor, label.Colour);
        Run(foes);
        foes.SetValue(10);
        Assert.Equal(LabelText.PositiveColor, label.Colour);
    }
}
