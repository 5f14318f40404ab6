using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Children in cells of one size, row by row.</summary>
public class Grid : Layout
{
    int columns;
    Vector2 cellSize;
    Vector2 gap;

    public Grid() => Across = Across.Start;

    /// <summary>How many stand side by side; 0 takes as many as there is room for.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    /// <summary>Where a direction is left at 0, the largest child decides.</summary>
    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Gap { get => gap; set => Set(ref gap, value); }

    protected override Vector2 SizeCells(Vector2 room)
    {
        if (cells.Count == 0) return Vector2.Zero;
        var cell = cellSize;
        if (cellSize.X == 0) foreach (var child in cells) cell.X = MathF.Max(cell.X, child.WantedSize(room.X).X);
        if (cellSize.Y == 0) foreach (var child in cells) cell.Y = MathF.Max(cell.Y, child.WantedHeight(cell.X));
        Sizes.Fill(cell);
        int across = Beside(cell.X, room.X), down = (cells.Count + across - 1) / across;
        return new Vector2(Math.Min(across, cells.Count), down) * (cell + gap) - gap;
    }

    int Beside(float width, float room)
    {
        if (columns > 0) return columns;
        const float Rounding = 0.01f;
        return (int)Math.Clamp((room + gap.X + Rounding) / (width + gap.X), 1, cells.Count);
    }

    protected override void PlaceCells(Vector2 room, Vector2 taken)
    {
        if (cells.Count == 0) return;
        var (cell, free) = (Sizes[0], room - taken);
        int across = Beside(cell.X, room.X);
        var step = cell + gap;
        if (Along == Along.Apart && across > 1) step.X += MathF.Max(0, free.X) / (across - 1);
        var start = new Vector2(
            Along switch { Along.Middle => free.X / 2, Along.End => free.X, _ => 0 },
            Across switch { Across.Middle => free.Y / 2, Across.End => free.Y, _ => 0 });
        for (int i = 0; i < cells.Count; i++)
        {
            Sizes[i] = SizeIn(cell, cells[i]);
            PlaceCell(i, start + new Vector2(i % across, i / across) * step + (cell - Sizes[i]) / 2);
        }
    }

    /// <summary>Children fill their cell, unless they have a size of their own; a picture that is too large shrinks as it is.</summary>
    static Vector2 SizeIn(Vector2 cell, Node child)
    {
        if (child.Elastic && !child.HasWidth && !child.HasHeight) return cell;
        var own = child.WantedSize(cell.X);
        return child.Elastic ? own : own * MathF.Min(1, MathF.Min(cell.X / own.X, cell.Y / own.Y));
    }
}
