/*
 * Checks that a Toggle tells clicks through Switched, but neither a value set by code nor a click
 * while it is disabled. It starts on, so the three clicks give false, false again after the silent
 * reset, then true.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class ToggleTests
{
    [Fact]
    public void Only_the_player_s_clicks_are_told()
    {
        using var pictures = new PictureBook();
        using var host = new HeadlessHost(pictures, 480, 270);
        var told = new List<bool>();
        var toggle = new Toggle { Size = new(120, 64), IsOn = true, Switched = told.Add };
        host.stage.root.Add(toggle);
        host.Frame();
        host.Click(toggle);
        toggle.IsOn = true;
        host.Click(toggle);
        host.Click(toggle);
        toggle.Enabled = false;
        host.Click(toggle);
        Assert.Equal([false, false, true], told);
        Assert.True(toggle.IsOn);
    }
}
