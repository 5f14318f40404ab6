/*
 * Checks scrolling by pull, throw, wheel and bar. The main view is 500 high and holds a column of
 * 100 tiles, each 100 high, so its offset runs from 0 to 9500 and row n begins at n * 100. Tiles
 * are buttons that count their draws instead of painting, which shows what rows are drawn, while
 * clicks shows whether a pull was taken for a press.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class ScrollViewTests : StageTest
{
    sealed class Tile : Button
    {
        public int Drawn { get; private set; }

        protected override void Draw(Painter painter) => Drawn++;
    }

    const int Rows = 100;

    readonly Tile[] tiles;
    readonly ScrollView view;
    int clicks;

    public ScrollViewTests() : base(960, 540)
    {
        tiles = [.. Enumerable.Range(0, Rows).Select(_ => new Tile { Size = new(300, 100), Pressed = () => clicks++ })];
        view = new() { Place = new(100, 100, 300, 500), Content = new Column { Children = tiles } };
        host.stage.root.Add(view);
        host.Frame();
    }

    [Fact]
    public void A_throw_that_begins_on_a_button_scrolls_on_and_clicks_nothing()
    {
        host.Drag(new(200, 500), new(200, 300), frames: 5);
        float thrown = view.Offset, velocity = view.Velocity;
        Assert.InRange(thrown, 190, 260);
        Assert.InRange(velocity, 500, 3000);
        // Row 4 begins at 500 on the stage and got the press; it has to come up again once the
        // list takes the pull over.
        Assert.False(tiles[4].IsSunk);

        host.Run(1);
        // The speed falls as e^(-2t): after one second 0.135 of it is left, and (1 - 0.135) / 2 =
        // 0.43 of it has been travelled.
        Assert.InRange(view.Offset, thrown + velocity * 0.35f, thrown + velocity * 0.5f);
        Assert.Equal(velocity * 0.135f, view.Velocity, velocity * 0.02f);

        host.Run(5);
        // Such a curve never reaches zero by itself, so the view has to cut off the last of it to
        // come to a stand.
        Assert.Equal((0, 0), (view.Velocity, clicks));
        host.Click(new Vector2(200, 300));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_press_holds_what_moves()
    {
        view.Velocity = 3000;
        host.Run(0.1);
        Assert.InRange(view.Offset, 200, 300);
        host.stage.pointer.Press(new(200, 300));
        host.Frame();
        float held = view.Offset;
        host.Run(0.3);
        Assert.Equal(held, view.Offset);
    }

    /// <summary>
    /// At coarse and at fine time steps the way back has to end within two seconds, at exactly 0
    /// and without swinging past it. The throw may first carry the content on, to one and a half
    /// times the distance at most.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(60)]
    [InlineData(144)]
    public void Beyond_its_end_the_content_is_soft_and_comes_back(int framesPerSecond)
    {
        host.stage.pointer.Press(new(200, 150));
        host.Frame();
        for (int i = 1; i <= 10; i++)
        {
            host.stage.pointer.Move(new(200, 150 + 100 * i));
            host.Frame();
        }
        Assert.InRange(view.Offset, -250, -150); // a thousand units give half of the view at most
        host.stage.pointer.Release(new(200, 1150));
        float furthest = view.Offset;
        for (int i = 0; i < framesPerSecond * 2; i++)
        {
            host.Frame(1f / framesPerSecond);
            Assert.InRange(view.Offset, furthest * 1.5f, 0);
        }
        Assert.Equal(0, view.Offset);
        Assert.False(host.stage.NeedsDrawing);
    }

    [Fact]
    public void The_place_can_be_set_before_the_first_frame_and_stays_in_the_content()
    {
        var late = new ScrollView { Size = new(300, 500), Offset = 9000, Content = new Node { Height = 2000 } };
        host.stage.root.Add(late);
        host.Frame();
        // 2000 of content less 500 of view: the first frame draws the 9000 back to that.
        Assert.Equal((1500, 1500), (late.Offset, late.End));

        view.Offset = 300;
        foreach (var tile in tiles[6..]) tile.Active = false; // a filter
        host.Frame();
        // Six tiles are left, 600 high, so the end moves to 100 and takes the offset with it.
        Assert.Equal((100, 100), (view.Offset, view.End));
    }

    [Fact]
    public void Only_rows_in_view_are_drawn_and_pressed()
    {
        view.Offset = 5000;
        host.Frame();
        int[] before = [.. tiles.Select(tile => tile.Drawn)];
        view.Offset = 5010;
        host.Frame();
        var drawn = tiles.Where((tile, i) => tile.Drawn > before[i]).ToList();
        // At 5010 the view cuts through rows 50 and 55, so six rows show; up to two more may be
        // drawn.
        Assert.InRange(drawn.Count, 6, 8);
        Assert.Contains(tiles[50], drawn);

        host.Click(new Vector2(200, 650)); // below the view lies a row, cut off
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void The_wheel_turns_it_and_the_bar_drags_it_to_the_end()
    {
        var bar = new ScrollBar(view) { Place = new(410, 100, 28, 500) };
        host.stage.root.Add(bar);
        host.stage.pointer.Wheel(new(200, 300), -2);
        host.Run(1);
        Assert.Equal(280, view.Offset);

        host.Drag(new(424, 120), new(424, 1000));
        Assert.Equal(view.End, view.Offset);
        host.Drag(new(424, 580), new(424, 375)); // half of the free way
        // The pull of 205 is half of 410, which leaves 90 of the bar's 500 for the grip.
        Assert.Equal(view.End / 2, view.Offset, 1);
    }

    [Fact]
    public void Sideways()
    {
        var lying = new ScrollView { Place = new(600, 100, 400, 100), Sideways = true, Content = new Row { Children = [.. Enumerable.Range(0, 10).Select(_ => new Tile { Size = new(100, 50) })] } };
        host.stage.root.Add(lying);
        host.Frame();
        Assert.Equal(600, lying.End);
        host.stage.pointer.Press(new(900, 150));
        host.Frame();
        host.stage.pointer.Move(new(700, 160));
        host.Frame();
        // Just the 200 across count, not the 10 down.
        Assert.Equal(200, lying.Offset);
    }
}
