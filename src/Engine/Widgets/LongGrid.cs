using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// The content of a scroll view with any number of equal cells, of which only those in view exist: a line that scrolls out
/// comes in again at the other end, and shows what stands there.
/// </summary>
public sealed class LongGrid<T>(Func<T> make, Action<T, int> show) : Node, IStep where T : Node
{
    const int LinesToSpare = 2; // one is partly out of view, another may come in before the next step

    readonly List<T> cells = [];
    readonly List<int> shown = [];
    int count;

    /// <summary>The side of a cell with the gap to the next one.</summary>
    public required Vector2 Pitch { get; init; }

    /// <summary>How many stand side by side, across the direction in which the list scrolls.</summary>
    public int Across { get; init; } = 1;

    /// <summary>Room before the first cell and after the last one.</summary>
    public Padding Padding { get; init; }

    ScrollView View => (ScrollView)Parent!;
    int Axis => View.Sideways ? 0 : 1;

    /// <summary>Shows so many cells, each anew.</summary>
    public void Show(int newCount)
    {
        for (int i = 0; i < shown.Count; i++) shown[i] = -1;
        if (count != newCount)
        {
            count = newCount;
            ContentResized();
        }
        ShowLines();
    }

    /// <summary>A line has gone from the list: it is seen to leave, and the others close the gap.</summary>
    public void Close(int line)
    {
        for (int place = 0; place < Across; place++) CellAt(line * Across + place)?.DepartAtOnce();
        float offset = View.Offset;
        Show(count - Across);
        Stage!.Arrange();
        float back = offset - View.Offset; // near its end the view can't stay where it is
        for (int i = 0; i < cells.Count; i++)
        {
            float way = (shown[i] >= line * Across ? Pitch[Axis] : 0) - back;
            if (cells[i].Active && way != 0) cells[i].SlideFrom(Axis == 0 ? new(way, 0) : new(0, way));
        }
    }

    /// <summary>The cell with this number, none while it is out of view.</summary>
    public T? CellAt(int index) => shown.IndexOf(index) is >= 0 and var place ? cells[place] : null;

    protected override Vector2 Measure(float room)
    {
        var size = Padding.Size;
        int lines = (count + Across - 1) / Across;
        size[Axis] += lines * Pitch[Axis];
        size[1 - Axis] += Across * Pitch[1 - Axis];
        return size;
    }

    void IStep.Step(FrameTime time) => ShowLines();

    /// <summary>A list that has become shorter may lie elsewhere in its view now.</summary>
    protected override void ArrangeChildren()
    {
        ShowLines();
        base.ArrangeChildren();
    }

    void ShowLines()
    {
        if (Parent == null) return;
        int lines = (int)(View.Size[Axis] / Pitch[Axis]) + LinesToSpare;
        while (cells.Count < lines * Across) AddCell();
        int first = Math.Max(0, (int)((View.Offset - Padding.UpperLeft[Axis]) / Pitch[Axis]));
        for (int line = first; line < first + lines; line++)
            for (int place = 0; place < Across; place++) ShowCell(line % lines * Across + place, line, place);
    }

    void AddCell()
    {
        var cell = make();
        cells.Add(cell);
        shown.Add(-1);
        Add(cell);
    }

    void ShowCell(int cell, int line, int place)
    {
        int index = line * Across + place;
        if (shown[cell] == index) return;
        shown[cell] = index;
        cells[cell].Active = index < count;
        if (index >= count) return;
        var position = Padding.UpperLeft;
        position[Axis] += line * Pitch[Axis];
        position[1 - Axis] += place * Pitch[1 - Axis];
        cells[cell].Position = position;
        show(cells[cell], index);
    }
}
