/*
 * Checks Lift, which shows a node above a blocker and lets it be clicked there while the node
 * keeps its place in the tree. The constructor puts a button into a scrolling list at half scale
 * and covers the stage with a dark Blocker; the Lift method then adds the copy on top. Pixels tell
 * what is seen, clicks what is reached.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class LiftTests : StageTest
{
    static readonly SKColor Dark = new(0, 0, 40);

    readonly Button button;
    readonly ScrollView view;
    int clicks;

    public LiftTests()
    {
        pictures.Add("Test/Red", 30, 30, canvas => canvas.Clear(SKColors.Red));
        button = new() { Size = new(200, 100), Look = new("Test/Red", "Test/Red", Slice: Slice.All(10)), Pressed = () => clicks++ };
        view = new() { Place = new(300, 200, 200, 400), Content = new Column { Children = [button, new Node { Size = new(200, 2000) }] } };
        host.stage.root.Add(new Node { Scale = 0.5f, Pivot = Vector2.Zero, Children = [view] }); // the button at 150, 100, half as large
        host.stage.root.Add(new Node { Size = Stage.Size, Children = [new Blocker { Colour = Dark }] });
        host.Frame();
    }

    /// <summary>
    /// The offset of this parent must not show in the result, since the place comes from the
    /// original.
    /// </summary>
    void Lift() => host.stage.root.Add(new Node { Position = new(33, 44), Children = [new Lift(button)] });

    [Fact]
    public void What_lies_below_a_blocker_is_dark_and_deaf_until_it_is_lifted()
    {
        host.Click(new Vector2(200, 120));
        Assert.Equal((Dark, 0), (host.Pixel(200, 120), clicks));

        Lift();
        host.Click(new Vector2(200, 120));
        Assert.Equal(1, clicks);
        // A button under the mouse grows, which would spoil the pixels read close to its edges: at
        // rest it covers 150 to 250 across and 100 to 150 down.
        host.stage.pointer.Move(Vector2.Zero);
        host.Frame();
        Assert.Equal((SKColors.Red, SKColors.Red), (host.Pixel(151, 101), host.Pixel(248, 148)));
        Assert.Equal((Dark, Dark), (host.Pixel(148, 101), host.Pixel(252, 148)));
    }

    [Fact]
    public void It_follows_its_original_and_goes_with_it()
    {
        Lift();
        host.Drag(new(200, 120), new(200, 80)); // drags the list that the original lies in
        Assert.InRange(view.Offset, 50, 90);
        Assert.Equal(0, clicks);
        view.Offset = 60;
        host.stage.pointer.Move(Vector2.Zero);
        host.Frame();
        // An offset of 60 moves the button up by 30, to 70. The list itself begins at 100, so a
        // red pixel here also shows that the lifted button is not cut off with it.
        Assert.Equal(SKColors.Red, host.Pixel(200, 75));

        button.Destroy();
        host.Frame();
        Assert.Equal(Dark, host.Pixel(200, 75));
        host.Click(new Vector2(200, 75));
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void Several_things_of_a_world_are_lifted_while_its_camera_moves()
    {
        var world = new WorldView();
        // Goes below the blocker, so that the middle flag, which gets no Lift, stays out of reach.
        host.stage.root.Insert(world, 0);
        var pressed = new List<int>();
        foreach (int place in (int[])[0, 1, 2])
        {
            var flag = new Button { At = new(place * 3, 1), Size = new(100, 100), Look = button.Look, Pressed = () => pressed.Add(place) };
            world.Add(flag);
            if (place != 1) host.stage.root.Add(new Lift(flag));
        }
        foreach (float x in (float[])[0, 1.5f])
        {
            world.Camera = Camera.Full with { X = x, Size = Camera.FullSize / 2 };
            host.Frame();
            foreach (var flag in world.Children) host.Click(flag);
        }
        Assert.Equal([0, 2, 0, 2], pressed);
        host.stage.pointer.Move(Vector2.Zero);
        host.Run(0.2);
        var middle = world.Children[2].StageBox.Middle;
        // Half the full camera size gives 200 units to one of the world: 960 + (6 - 1.5) * 200 =
        // 1860 and 540 - 200 = 340. The flag is 200 wide then, so its left edge is at 1760.
        Assert.Equal((1860, 340), (middle.X, middle.Y));
        Assert.Equal((SKColors.Red, Dark), (host.Pixel(1765, 245), host.Pixel(1755, 245)));
    }
}
