/*
 * Checks layouts that scale cells, gaps and padding by the ratio of their real size to a reference
 * size. Show gives a layout two children and runs one frame, after which the tests read the
 * children's places and the values that the layout has worked out.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class AutoLayoutTests : ToolkitTest
{
    /// <summary>Two cells that take what the layout gives them, after one frame.</summary>
    Node[] Show(Layout layout)
    {
        layout.Children = [new Node(), new Node()];
        return [.. Shown(layout).Children];
    }

    [Theory]
    [InlineData(500, 100, 50, 15, 20)]     // half as wide: half of everything, and twice the gap by the modifier
    [InlineData(1000, 200, 100, 30, 20)]   // at the reference the modifier doesn't count
    [InlineData(1005, 201, 100.5f, 30, 20.1f)] // nor this close to it
    public void A_grid_with_one_reference_scales_both_directions(float width, float cellWidth, float cellHeight, int padding, float gap)
    {
        var grid = new AutoGridLayout
        {
            m_BaseWidth = 1000, m_BaseCellWidth = 200, m_BaseCellHeight = 100, m_BaseSpacing = new(20, 10), m_BasePadding = new(30),
            m_SpacingXModifier = 2, Size = new(width, 700),
        };
        // 500 / 1000 gives 0.5: cells of 100 x 50, padding 15 and a gap of 20 * 0.5 * 2 = 20. At
        // 1005 the padding of 30.15 becomes 30, and the second cell's place, 30 + 201 + 20.1, is
        // rounded to 251.
        var cells = Show(grid);
        Assert.Equal(new Vector2(cellWidth, cellHeight), cells[0].Size);
        Assert.Equal(new Padding(padding), grid.Padding);
        Assert.Equal(gap, grid.Gap.X, 0.01f);
        Assert.Equal(MathF.Round(padding + cellWidth + gap), cells[1].X);
    }

    [Fact]
    public void A_grid_with_two_references_scales_each_direction_for_itself()
    {
        var grid = new AutoGridLayout
        {
            m_BaseWidth = 1000, m_BaseHeight = 100, m_BaseCellWidth = 200, m_BaseCellHeight = 40, m_BaseSpacing = new(20, 10),
            m_BasePadding = new(10, 10, 10, 10), Size = new(500, 300),
        };
        // Across the ratio is 500 / 1000 = 0.5, down it is 300 / 100 = 3, so a cell of 200 x 40
        // becomes 100 x 120.
        Assert.Equal(new Vector2(100, 120), Show(grid)[0].Size);
        Assert.Equal(new Vector2(10, 30), grid.Gap);
        Assert.Equal(new Padding(5, 30, 5, 30), grid.Padding);

        // A later change of height takes effect with the next frame: 50 / 100 halves 40 to 20.
        grid.Height = 50;
        host.Frame();
        Assert.Equal(new Vector2(100, 20), grid.Children[0].Size);
    }

    [Fact]
    public void Gaps_of_rows_grow_with_their_height_and_those_of_columns_with_their_width()
    {
        var row = Show(new AutoHorizontalLayout { m_BaseHeight = 100, m_BaseSpacing = 10, Size = new(400, 150) });
        // The cells have no width of their own here, so the step between them is the gap alone: 10
        // * 150 / 100 = 15.
        Assert.Equal(15, row[1].X - row[0].X);
        var column = Show(new AutoVerticalLayout { m_BaseWidth = 100, m_BaseSpacing = 10, Size = new(250, 400) });
        Assert.Equal(25, column[1].Y - column[0].Y);
    }
}
