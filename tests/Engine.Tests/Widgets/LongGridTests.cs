/*
 * Checks a grid that shows a long list with a few reused cells. The factory counts the cells it
 * makes, and the second delegate writes the index into a cell as its text, from which AssertShown
 * works out where the cell has to stand. A test changes the offset or the list, runs a frame for
 * the grid to follow, and then asks which indices are in view.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class LongGridTests : StageTest
{
    readonly ScrollView view;
    readonly LongGrid<Label> grid;
    int made;

    public LongGridTests()
    {
        grid = new(() => { made++; return new() { Size = new(90, 90) }; }, (cell, index) => cell.Text = $"{index}") { Across = 5, Pitch = new(100), Padding = new(10) };
        view = new() { Place = new(100, 100, 520, 400), Content = grid };
        host.stage.root.Add(view);
        grid.Show(1003);
        host.Frame();
    }

    /// <summary>Each cell that is in view stands where its number says, and no place in view is empty.</summary>
    void AssertShown(int first, int last)
    {
        var inView = grid.Children.OfType<Label>().Where(cell => cell.Active && cell.StageBox.Bottom > 100 && cell.StageBox.Y < 500).ToList();
        // Sorted, because reused cells need not lie in the order of their indices. From 0 to -1 is
        // an empty range, for a list without cells.
        Assert.Equal(Enumerable.Range(first, last - first + 1), inView.Select(cell => int.Parse(cell.Text)).Order());
        Assert.All(inView, cell =>
        {
            int index = int.Parse(cell.Text);
            Assert.Equal((110 + index % 5 * 100, 110 + index / 5 * 100 - view.Offset), (cell.StageBox.X, cell.StageBox.Y));
            Assert.Same(cell, grid.CellAt(index));
        });
    }

    [Fact]
    public void A_thousand_cells_need_no_more_than_are_in_view()
    {
        AssertShown(0, 19);
        view.Offset = 5040;
        host.Frame();
        AssertShown(250, 274);
        view.Offset = view.End;
        host.Frame();
        AssertShown(985, 1002);
        Assert.InRange(made, 20, 35);
    }

    [Fact]
    public void A_list_that_became_shorter_shows_its_end()
    {
        view.Offset = view.End;
        host.Frame();
        grid.Show(42);
        host.Frame();
        AssertShown(25, 41);
        grid.Show(0);
        host.Frame();
        AssertShown(0, -1);
    }

    [Fact]
    public void The_lines_after_one_that_goes_move_into_its_place()
    {
        var next = grid.CellAt(5)!;
        float place = next.StageBox.Y;
        grid.Close(1);
        host.Frame();
        // Index 5 now stands for the line that followed, which starts 100 lower and slides up, so
        // after one frame the same cell is still on its way.
        Assert.InRange(next.StageBox.Y, place + 50, place + 100);
        host.Run(0.5);
        AssertShown(0, 19);
        view.Offset = view.End;
        host.Frame();
        AssertShown(980, 997);
    }

    [Fact]
    public void At_the_end_of_the_list_the_lines_before_one_that_goes_move_into_its_place()
    {
        view.Offset = view.End;
        host.Frame();
        const int Line = 198;
        float before = grid.CellAt(Line * 5 - 5)!.StageBox.Y, after = grid.CellAt(Line * 5 + 5)!.StageBox.Y;
        grid.Close(Line);
        host.Frame();
        Assert.InRange(grid.CellAt(Line * 5 - 5)!.StageBox.Y, before, before + 50);
        // The content gets 100 shorter and the view stays at its end, so the line after keeps its
        // place under a new index, 990 for 995, while the line before slides down.
        Assert.Equal(after, grid.CellAt(Line * 5)!.StageBox.Y);
        host.Run(0.5);
        AssertShown(980, 997);
    }

    [Fact]
    public void Scrolling_makes_nothing_anew()
    {
        string[] names = ["a", "b", "c"];
        var list = new LongGrid<Label>(() => new() { Size = new(90, 90) }, (cell, index) => cell.Text = names[index % 3]) { Across = 5, Pitch = new(100) };
        view.Content = list;
        list.Show(100_000);
        // The first round lets the cells be made, so that the second measures scrolling alone. The
        // names are shared strings, as new ones would count too.
        for (int i = 0; i < 200; i++) Scroll();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 200; i++) Scroll();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        void Scroll()
        {
            view.Velocity = 3000;
            host.stage.Advance(Host.FrameSeconds, host.MainLoop);
        }
    }
}
