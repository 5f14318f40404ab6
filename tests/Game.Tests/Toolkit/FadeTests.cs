/*
 * Checks how long fades take and when a faded picture is switched off, by giving each a start with
 * Init and a target with SetAlpha and running it to its end.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class FadeTests : ToolkitTest
{
    [Theory]
    [InlineData(0, 1, 0.25)]
    [InlineData(0.5, 1, 0.125)]
    [InlineData(1, 0, 0.25)]
    public void The_time_is_that_of_a_full_change(float from, float to, double seconds)
    {
        // A full change takes 0.25 seconds, so from 0.5 to 1, half the way, takes 0.125.
        var fade = Shown(new Fade());
        fade.Init(from, Fade.DefaultTransitionTime);
        Assert.Equal(from, fade.Alpha);
        fade.SetAlpha(to);

        Assert.Equal(seconds, Run(fade), AFrame);
        Assert.Equal(to, fade.Alpha);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.01, true)]
    public void A_picture_that_has_faded_away_is_switched_off(float to, bool active)
    {
        var fade = Shown(new FadeSprite(new Image()));
        fade.Init(1, FadeSprite.DefaultTransitionTime);
        fade.SetAlpha(to);
        Run(fade);

        // The end of a fade clears the initialized state in both cases, but the picture goes off
        // just at 0; the next Init switches it on again.
        Assert.Equal((active, false), (fade.Active, fade.IsInitialized()));
        fade.Init(1, FadeSprite.DefaultTransitionTime);
        Assert.True(fade.Active);
    }
}
