/*
 * Checks the places and sizes that rows, columns and grids give to their children. Show adds a
 * tree to the stage and runs a frame, which lays it out; after a later change the test runs
 * another frame before it reads the new numbers. Block makes a child of fixed size, and Words one
 * whose height depends on the width it gets, with letters of 10 x 20. The last two tests limit the
 * work instead: how often a text is measured, and what a quiet frame allocates.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class LayoutTests() : StageTest(480, 270)
{
    T Show<T>(T node) where T : Node
    {
        host.stage.root.Add(node);
        host.Frame();
        return node;
    }

    static Node Block(float width, float height) => new() { Size = new(width, height) };

    [Fact]
    public void A_longer_text_moves_its_neighbours_through_all_layouts_above()
    {
        var text = new Words(10);
        Node icon = Block(40, 40), below = Block(50, 50), beside = Block(20, 20);
        var column = new Column { Gap = 5, Padding = new(10), Across = Across.Start, Children = [new Row { Gap = 10, Children = [icon, text] }, below] };
        var outer = Show(new Row { Width = 400, Across = Across.Start, Children = [column, beside] });

        // Width: 10 + 40 + 10 + 100 + 10 = 170, from padding, icon, gap, text and padding. Height:
        // 10 + 40 + 5 + 50 + 10 = 115.
        Assert.Equal(new Vector2(170, 115), column.Size);
        Assert.Equal(170, beside.X);
        Assert.Equal(55, below.Y);
        Assert.Equal(new Vector2(50, 10), text.Position); // in the middle of a row as high as the icon

        text.Letters = 100; // 1000 wide: the room is 400, less 20 beside, 20 of padding, 50 for icon and gap
        host.Frame();
        Assert.Equal(310, text.Width);
        // 1000 units of text in lines of 310 need 4 lines of 20, so what stands below moves down
        // by 80 - 40 = 40.
        Assert.Equal(80, text.Height);
        Assert.Equal(380, beside.X);
        Assert.Equal(95, below.Y);
        Assert.Equal(155, outer.Height);

        text.Letters = 10;
        host.Frame();
        Assert.Equal(new Vector2(170, 115), column.Size);
    }

    [Fact]
    public void Children_share_the_free_room_and_give_back_what_they_no_longer_get()
    {
        Node one = new() { Grow = 1, Height = 10 }, two = new() { Grow = 2, Height = 10 }, own = new() { Grow = 1, Size = new(100, 10) };
        var row = Show(new Row { Size = new(440, 50), Gap = 20, Padding = new(10, 0), Across = Across.End, Children = [one, two, own] });
        // 440 less 20 of padding, 40 of gaps and the 100 that own brings leaves 280. Shared as 1 :
        // 2 : 1 that is 70, 140 and 70, and own adds its share to its 100.
        Assert.Equal([70, 140, 170], new[] { one.Width, two.Width, own.Width });
        Assert.Equal([10, 100, 260], new[] { one.X, two.X, own.X });
        Assert.Equal(40, one.Y);

        row.Width = 200;
        host.Frame();
        // Only 200 - 20 - 40 - 100 = 40 are free now. The shares start again from the given sizes,
        // not from the widths of the last layout.
        Assert.Equal([10, 20, 110], new[] { one.Width, two.Width, own.Width });

        two.Active = false;
        host.Frame();
        // An inactive child takes neither a share nor a gap: 200 - 20 - 20 - 100 = 60, which is 30
        // for each of the two.
        Assert.Equal([30, 130], new[] { one.Width, own.Width });
        Assert.Equal(60, own.X);
    }

    /// <summary>
    /// The blocks and the gap take 210 of 300, so 90 are free: before the first block, half of it
    /// there, or between the two.
    /// </summary>
    [Theory]
    [InlineData(Along.Start, 0, 110)]
    [InlineData(Along.Middle, 45, 155)]
    [InlineData(Along.End, 90, 200)]
    [InlineData(Along.Apart, 0, 200)]
    public void Free_room(Along along, float first, float second)
    {
        Node a = Block(50, 100), b = Block(50, 100);
        Show(new Column { Height = 300, Gap = 10, Along = along, Children = [a, b] });
        Assert.Equal([first, second], new[] { a.Y, b.Y });
    }

    [Fact]
    public void Stretching_follows_the_layout_and_spares_pictures_and_sizes_that_were_given()
    {
        pictures.Add("Test/Icon", 30, 30, canvas => { });
        Node open = new() { Height = 10 }, given = Block(50, 10);
        var icon = new Image("Test/Icon");
        var sliced = new Image("Test/Icon") { Slice = Slice.All(10) };
        var column = Show(new Column { Width = 200, Across = Across.Stretch, Children = [open, given, icon, sliced] });
        // The open node and the sliced image take the full 200; the given width of 50 and the
        // plain picture's own 30 stay.
        Assert.Equal([200, 50, 30, 200], column.Children.Select(child => child.Width));

        column.Width = float.NaN; // the content decides again: nothing remembers the 200
        host.Frame();
        // The widest content is now the block of 50, and the open node stretches to that.
        Assert.Equal(50, column.Width);
        Assert.Equal(50, open.Width);
    }

    [Fact]
    public void A_row_too_narrow_shortens_the_long_texts_only()
    {
        Words number = new(3), name = new(40), story = new(60);
        Show(new Row { Width = 430, Children = [number, name, story] });
        // The number needs 30 and keeps it. The other two want 400 and 600, more than half of the
        // remaining 400, so each gets 200 and wraps into 2 and 3 lines.
        Assert.Equal([30, 200, 200], new[] { number.Width, name.Width, story.Width });
        Assert.Equal([20, 40, 60], new[] { number.Height, name.Height, story.Height });
    }

    [Fact]
    public void A_badge_floats_and_a_background_fills()
    {
        Node badge = new() { Floats = true, Place = new(90, -10, 20, 20) }, background = new() { Fills = true };
        var text = new Words(8);
        var row = Show(new Row { Padding = new(10), Children = [background, text, badge] });
        // Only the text counts, 80 x 20 with 10 of padding on each side; the background covers the
        // padding too.
        Assert.Equal(new Vector2(100, 40), row.Size);
        Assert.Equal(new Box(0, 0, 100, 40), background.Place);
        Assert.Equal(new Box(90, -10, 20, 20), badge.Place);

        text.Letters = 18;
        host.Frame();
        Assert.Equal(200, background.Width);
    }

    /// <summary>
    /// Three columns need 3 * 100 + 2 * 20 = 340, so 339 leaves room for two, and five children
    /// then take three rows.
    /// </summary>
    [Theory]
    [InlineData(0, 350, 3, 2)] // 3 of 100 with gaps of 20 fit into 350
    [InlineData(0, 340, 3, 2)] // to the unit
    [InlineData(0, 339, 2, 3)]
    [InlineData(4, 100, 4, 2)] // the author's number holds
    public void A_grid_takes_as_many_as_fit(int columns, float width, int beside, int rows)
    {
        var grid = Show(new Grid { Width = width, Columns = columns, Gap = new(20, 10), Children = [.. Enumerable.Range(0, 5).Select(i => Block(100, 50 + i))] });
        Assert.Equal(54 * rows + 10 * (rows - 1), grid.Height); // the highest child decides for all
        // Counts the first row without its first child: the second row begins at 54 + 10 = 64,
        // below the limit of 50.
        Assert.Equal(beside - 1, grid.Children.Count(child => child.Y < 50 && child.X > 0));
        Assert.Equal(0, grid.Children[beside].X);
    }

    [Fact]
    public void Deeply_nested_layouts_measure_each_text_only_a_few_times()
    {
        var text = new Words(30);
        Node nested = text;
        for (int i = 0; i < 12; i++) nested = i % 2 == 0 ? new Row { Grow = 1, Children = [nested] } : new Column { Across = Across.Stretch, Children = [nested] };
        Show(new Column { Width = 200, Children = [nested] });
        // If each of the 12 layouts measured its child twice, the text would be measured 2^12 =
        // 4096 times.
        Assert.InRange(text.Measured, 1, 4);
    }

    [Fact]
    public void A_frame_in_which_nothing_changes_allocates_nothing()
    {
        Show(new Column { Width = 500, Children = [new Row { Children = [new Words(100), new Button { Children = [new Words(5)] }] }] });
        // Lets the first layout and drawing pass, so that only quiet frames are counted.
        host.Run(0.2);
        long before = GC.GetAllocatedBytesForCurrentThread();
        host.Run(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
