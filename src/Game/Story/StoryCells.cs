using System.Numerics;

namespace Quenmara;

/// <summary>A layer of the story map that is drawn cell by cell: the far rows first, each from left to right, and only what is in sight.</summary>
public sealed class StoryCells(Action<Painter, (int x, int y), Vector2> drawCell) : Node
{
    /// <summary>How far the pictures reach beyond the middle of their cell.</summary>
    const float Above = 140, Below = 110, Beside = 120;

    protected override void Draw(Painter painter)
    {
        var seen = painter.Seen;
        var cell = StoryTile.CellDistance * WorldLayer.PixelsPerUnit;
        int top = (int)MathF.Floor((Below - seen.Y) / cell.Y), bottom = (int)MathF.Ceiling((-Above - seen.Bottom) / cell.Y);
        for (int y = top; y >= bottom; y--)
        {
            float shift = (y & 1) / 2f;
            int left = (int)MathF.Ceiling((seen.X - Beside) / cell.X - shift), right = (int)MathF.Floor((seen.Right + Beside) / cell.X - shift);
            for (int x = left; x <= right; x++) drawCell(painter, (x, y), new Vector2(x + shift, -y) * cell);
        }
    }
}
