using System.Numerics;
using System.Runtime.InteropServices;

namespace Quenmara.Engine;

/// <summary>Places its children, so that one that grows moves its neighbours. Inactive children take no room.</summary>
public abstract class Layout : Node
{
    /// <summary>The children that take room.</summary>
    protected readonly List<Node> cells = [];
    readonly List<Vector2> sizes = [];
    Padding padding;
    Along along;
    Across across;

    /// <summary>Room between the edge and the children.</summary>
    public Padding Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children lie in the direction in which they follow one another.</summary>
    public Along Along { get => along; set => Set(ref along, value); }

    /// <summary>Where they lie in the other direction.</summary>
    public Across Across { get => across; set => Set(ref across, value); }

    /// <summary>The cells' sizes, in their order.</summary>
    protected Span<Vector2> Sizes => CollectionsMarshal.AsSpan(sizes);

    /// <summary>
    /// Opens each pass, when the layout's own size is known and no child is placed yet: a derived layout sets its gaps,
    /// padding and cells to fit.
    /// </summary>
    protected virtual void CalculateHorizontal() { }

    /// <summary>Follows <see cref="CalculateHorizontal"/> in each pass, and may change the same settings.</summary>
    protected virtual void CalculateVertical() { }

    /// <summary>Finds the cells' sizes; the room is endless in a direction that is still open. Returns the size of them all.</summary>
    protected abstract Vector2 SizeCells(Vector2 room);

    /// <summary>Places the cells, which have taken so much of the room.</summary>
    protected abstract void PlaceCells(Vector2 room, Vector2 taken);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ContentResized();
    }

    protected override Vector2 Measure(float room)
    {
        CollectCells();
        return SizeCells(new(room - padding.Width, float.PositiveInfinity)) + padding.Size;
    }

    protected override void ArrangeChildren()
    {
        CalculateHorizontal();
        CalculateVertical();
        CollectCells();
        for (int i = 0; i < Children.Count; i++)
            if (Children[i] is { Active: true } child && !TakesRoom(child)) ArrangeFreely(child);
        var room = Size - padding.Size;
        PlaceCells(room, SizeCells(room));
    }

    /// <summary>In a long list only the rows in view are drawn. What a row overhangs still shows.</summary>
    protected override void PaintChildren(Painter painter)
    {
        const float Overhang = 40;
        for (int i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            var room = new Box(child.X - Overhang, child.Y - Overhang, child.Width + 2 * Overhang, child.Height + 2 * Overhang);
            if (!TakesRoom(child) || painter.Sees(room)) child.Paint(painter);
        }
    }

    void CollectCells()
    {
        cells.Clear();
        for (int i = 0; i < Children.Count; i++) if (TakesRoom(Children[i])) cells.Add(Children[i]);
        CollectionsMarshal.SetCount(sizes, cells.Count);
    }

    static bool TakesRoom(Node child) => child is { Active: true, Floats: false, Fills: false };

    /// <summary>Gives a cell its size and its place, on whole units: a text between two pixels would be soft.</summary>
    protected void PlaceCell(int cell, Vector2 place)
    {
        place += padding.UpperLeft;
        cells[cell].Position = new(MathF.Round(place.X), MathF.Round(place.Y));
        cells[cell].GiveSize(sizes[cell]);
    }
}
