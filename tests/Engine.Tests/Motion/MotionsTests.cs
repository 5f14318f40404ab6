/*
 * Checks how nodes arrive, depart and fly to a target, either on a bare stage or in a headless
 * host where pixels or pictures matter. Run advances the stage in steps of 0.01 seconds, so a
 * motion can be watched halfway. A motion changes alpha, scale or position only for a while: once
 * it ends, by itself or through FinishMotions, the node has its own values again.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class MotionsTests : IDisposable
{
    readonly Stage stage = new(new PictureBook());
    readonly Node node = new() { Position = new(100, 100), Size = new(40, 40) };

    public MotionsTests() => stage.root.Add(node);

    void Run(float seconds) { for (float time = 0; time < seconds; time += 0.01f) stage.Advance(0.01f, () => { }); }

    [Fact]
    public void Leaves_and_comes_back_as_it_was()
    {
        bool gone = false;
        node.Depart(() => gone = true);
        Run(0.1f);
        // A departure takes between 0.1 and 0.2 seconds; its callback comes at the end, when the
        // node is switched off.
        Assert.True(!gone && node.Active && node.Alpha < 1);
        Run(0.1f);
        Assert.True(gone && !node.Active);
        Assert.Equal((1, 1), (node.Alpha, node.Scale));

        node.Arrive();
        Assert.Equal(0, node.Alpha); // from its first picture on
        float largest = 0;
        // The largest scale is updated after each step and must pass 1 a little, since an arrival
        // overshoots before it settles.
        for (int i = 0; i < 30; i++, largest = MathF.Max(largest, node.Scale)) Run(0.01f);
        Assert.InRange(largest, 1.01f, 1.05f);
        Assert.Equal((1, 1), (node.Alpha, node.Scale));
        Assert.Empty(node.Children);
    }

    [Fact]
    public void Waits_unseen_until_its_pictures_are_drawn()
    {
        using var pictures = new PictureBook();
        using var host = new HeadlessHost(pictures, 960, 540);
        pictures.Waits = false; // as in a window
        object pen = new();
        // Painting needs the pen. A lock lets its own thread in again, so holding it delays the
        // picture only because the painting runs on another thread.
        pictures.Add("Test/Slow", 40, 40, canvas => { lock (pen) canvas.DrawColor(SKColors.Red); });
        var panel = new Node { Children = [new Kept { Children = [new Image("Test/Slow")] }] };
        host.stage.root.Add(panel);
        panel.Arrive();
        lock (pen) // nobody else can draw it
        {
            host.Run(0.2);
            Assert.Equal(0, panel.Alpha);
        }
        Assert.True(SpinWait.SpinUntil(() =>
        {
            host.Frame(0.01f);
            return panel.Alpha > 0;
        }, TimeSpan.FromSeconds(20)));
        Assert.InRange(panel.Alpha, 0, 0.5f); // it has just begun
    }

    [Fact]
    public void Turns_around_when_it_is_wanted_again()
    {
        node.Depart(() => Assert.Fail("it was wanted again"));
        Run(0.12f);
        node.Arrive();
        Run(0.5f);
        Assert.True(node.Active);
        Assert.Equal(1, node.Alpha);
    }

    [Fact]
    public void What_moves_when_its_screen_closes_has_arrived()
    {
        bool gone = false;
        Node other = new() { Active = false };
        stage.root.Add(other);
        node.Depart(() => gone = true);
        other.Arrive();
        Run(0.05f);
        // After 0.05 seconds both motions are under way; this brings them to their ends at once,
        // including the callback of the departure.
        stage.root.FinishMotions();
        Assert.True(gone && !node.Active);
        Assert.Equal((true, 1, 1), (other.Active, other.Alpha, other.Scale));

        // A departure that was finished early must not switch the node off again later.
        node.Active = true;
        Run(1);
        Assert.True(node.Active);
    }

    [Fact]
    public void What_goes_at_once_is_still_seen_to_leave()
    {
        using var pictures = new PictureBook();
        using var host = new HeadlessHost(pictures, 960, 540);
        var panel = new Blocker { Colour = SKColors.Red };
        host.stage.root.Add(panel);
        host.Frame();
        panel.DepartAtOnce();
        // The node is off at once, so only its picture fades: nearly full red at first, dimmer
        // after 0.1 seconds and gone after 0.2.
        Assert.False(panel.Active);
        host.Frame();
        Assert.InRange(host.Pixel(480, 270).Red, 200, 255);
        host.Run(0.1);
        Assert.InRange(host.Pixel(480, 270).Red, 20, 200);
        host.Run(0.1);
        Assert.Equal(SKColors.Black, host.Pixel(480, 270));
        Assert.Equal([panel], host.stage.root.Children);
    }

    [Fact]
    public void What_nobody_sees_is_gone_at_once()
    {
        bool gone = false;
        stage.root.Active = false;
        node.Depart(() => gone = true);
        Assert.True(gone);
    }

    [Fact]
    public void A_reward_flies_to_its_counter()
    {
        var counter = new Node { Position = new(1000, 10), Size = new(100, 50) };
        // The doubled scale puts the node's middle at 300 + 2 * (100 + 20) = 540 on the stage, so
        // the flight has to convert between the panel's space and the counter's.
        var panel = new Node { Position = new(300, 300), Scale2 = new(2, 2), Pivot = Vector2.Zero, Children = [node] };
        stage.root.Add(counter);
        stage.root.Add(panel);
        node.FlyTo(counter);
        var last = node.StageBox.Middle;
        // The place is taken before each step, so it ends as the one from which the node vanished.
        for (; node.Active; Run(0.01f)) last = node.StageBox.Middle;
        Assert.True(Vector2.Distance(counter.StageBox.Middle, last) < 40, $"it vanished at {last}");
        Assert.Equal(new Vector2(100, 100), node.Position);
    }

    public void Dispose() => stage.Dispose();
}
