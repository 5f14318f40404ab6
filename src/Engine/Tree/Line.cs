/*
 * Lines up a layout's cells along one axis, with shared code that indexes vectors by axis, so rows
 * and columns differ only in that number. The base layout collects the cells, then calls
 * SizeCells, which fills Sizes, and when arranging also PlaceCells, which reads them. Measuring
 * passes an endless height, so nothing grows downwards until the real room is known.
 */
using System.Numerics;

namespace Quenmara.Engine;

/// <summary>What rows and columns have in common: children one after another.</summary>
public abstract class Line : Layout
{
    readonly int axis;
    readonly int otherAxis;
    float gap;

    /// <summary>Axis 0 runs to the right, 1 downwards.</summary>
    private protected Line(int axis) => (this.axis, otherAxis) = (axis, 1 - axis);

    /// <summary>Room between two children.</summary>
    public float Gap { get => gap; set => Set(ref gap, value); }

    protected override Vector2 SizeCells(Vector2 room)
    {
        // Widths first: heights follow from them.
        var taken = Vector2.Zero;
        for (int direction = 0; direction < 2; direction++)
            taken[direction] = direction == axis ? SizeAlong(room[axis]) : SizeAcross(room[otherAxis]);
        return taken;
    }

    /// <summary>
    /// In finite room a growing cell without its own size starts at 0 and gets only its share. With
    /// room 300, gap 10, a fixed 80 and grows of 1 and 3, 200 is left: 50 and 150.
    /// </summary>
    float SizeAlong(float room)
    {
        var sizes = Sizes;
        float gaps = gap * Math.Max(0, cells.Count - 1), taken = gaps, shares = 0;
        for (int i = 0; i < cells.Count; i++)
        {
            bool grows = cells[i].Grow > 0 && float.IsFinite(room);
            if (grows) shares += cells[i].Grow;
            sizes[i][axis] = grows && !HasOwn(cells[i], axis) ? 0 : Wanted(i, axis, room);
            taken += sizes[i][axis];
        }
        // Only widths can give way; a column that is too tall returns more than its room.
        if (taken > room && axis == 0) return GiveWay(room - gaps) + gaps;
        if (taken >= room || shares == 0) return taken;
        for (int i = 0; i < cells.Count; i++) sizes[i][axis] += (room - taken) * cells[i].Grow / shares;
        return room;
    }

    float SizeAcross(float room)
    {
        float largest = 0;
        for (int i = 0; i < cells.Count; i++) largest = MathF.Max(largest, Sizes[i][otherAxis] = Wanted(i, otherAxis, room));
        return largest;
    }

    float Wanted(int cell, int direction, float room) =>
        direction == 0 ? cells[cell].WantedSize(room).X : cells[cell].WantedHeight(Sizes[cell].X);

    static bool HasOwn(Node cell, int direction) => direction == 0 ? cell.HasWidth : cell.HasHeight;

    /// <summary>Children too wide for their row: the widest texts are held to one limit, so that short ones stay whole.</summary>
    float GiveWay(float room)
    {
        float limit = 0, before;
        // Each pass shares what the narrower cells leave, so the limit can only rise until no cell
        // drops below it. Widths 50, 200 and 250 in 300 give 100, then 125, and end as 50, 125 and
        // 125.
        do
        {
            before = limit;
            float left = room;
            int wide = 0;
            for (int i = 0; i < cells.Count; i++)
            {
                if (GivesWay(cells[i]) && Sizes[i].X > limit) wide++;
                else left -= Sizes[i].X;
            }
            if (wide > 0) limit = MathF.Max(0, left / wide);
        }
        while (limit > before);

        float taken = 0;
        for (int i = 0; i < cells.Count; i++)
        {
            if (GivesWay(cells[i])) Sizes[i].X = MathF.Min(Sizes[i].X, limit);
            taken += Sizes[i].X;
        }
        return taken;
    }

    static bool GivesWay(Node cell) => cell.Elastic && !cell.HasWidth;

    protected override void PlaceCells(Vector2 room, Vector2 taken)
    {
        float free = room[axis] - taken[axis];
        // Too little room makes free negative: the gap never shrinks for it, but Middle and End
        // then start before the edge.
        float between = Along == Along.Apart && cells.Count > 1 ? gap + MathF.Max(0, free) / (cells.Count - 1) : gap;
        var place = Vector2.Zero;
        place[axis] = Along switch { Along.Middle => free / 2, Along.End => free, _ => 0 };
        for (int i = 0; i < cells.Count; i++)
        {
            ref var size = ref Sizes[i];
            // Written through the ref into Sizes, because PlaceCell takes the cell's final size
            // from there.
            if (Across == Across.Stretch && cells[i].Elastic && !HasOwn(cells[i], otherAxis)) size[otherAxis] = room[otherAxis];
            float beside = room[otherAxis] - size[otherAxis];
            place[otherAxis] = Across switch { Across.Middle => beside / 2, Across.End => beside, _ => 0 };
            PlaceCell(i, place);
            place[axis] += size[axis] + between;
        }
    }
}
