/*
 * Lays out a title, an inset and a scrolling column beside its scroll bar. Show refills the column
 * with one row per detail, and ScrollToStart is separate, so new rows alone don't reset the
 * position.
 */
namespace Quenmara;

/// <summary>A titled list of things to know about a building's next level.</summary>
public sealed class DetailsList : Node
{
    const int RowsInView = 6;
    const float Edge = 12;
    const float BarWidth = 28;

    /// <summary>They fade while a level changes.</summary>
    public readonly Column rows = new() { Gap = 8, Padding = new(0, 4) };
    readonly ScrollView view;

    public DetailsList(float x, string title)
    {
        Place = new(x, 164, 392, 674);
        view = new() { Place = new(Edge, 72, Width - 2 * Edge, 594), Content = rows };
        Children =
        [
            new Label(title) { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(0, 0, Width, 60) },
            Theme.Stretched("Kit/Inset", new(0, 64, Width, 610), 0.7f),
            view, new ScrollBar(view) { Place = new(Width - Edge - BarWidth + 2, 80, BarWidth, 578) },
        ];
    }

    public void ScrollToStart() => view.Offset = 0;

    /// <summary>An empty list doesn't show.</summary>
    public void Show(IEnumerable<Building.Detail> details)
    {
        rows.Children = [.. details.Select(detail => new NextLevelReqItem(detail))];
        // Must follow the filling of rows, as it counts them. Up to 6 rows take the full width;
        // from 7 on, 32 units at the right stay free for the scroll bar.
        rows.Padding = rows.Padding with { Right = rows.Children.Count > RowsInView ? BarWidth + 4 : 0 };
        Active = rows.Children.Count > 0;
    }
}
