using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A drawing of the game, known by its set and name, sharp at every size.</summary>
public sealed class Picture
{
    public readonly string name;
    public readonly float width;
    public readonly float height;

    /// <summary>Where the upper left corner lies in the figure that this is a part of.</summary>
    readonly Vector2 corner;

    readonly Func<SKPicture> read;
    bool[]? paintedCells;

    /// <summary>The image in which it was last seen.</summary>
    internal ImageStore.Key? seen;

    internal Picture(string name, Box box, Func<SKPicture> read)
    {
        this.name = name;
        (width, height) = (box.Width, box.Height);
        corner = box.Position;
        this.read = read;
    }

    internal Box Box => new(corner.X, corner.Y, width, height);

    /// <summary>The vectors, for making an image of them. Read anew they cost less than a tenth of that; kept, they would take much memory.</summary>
    internal SKPicture Read() => read();

    /// <summary>Whether something solid is painted at a point of the drawing; soft shadows and glows aren't.</summary>
    public bool IsPaintedAt(Vector2 point)
    {
        const int Cells = 48; // fine enough for a finger, and drawn in a moment
        int x = (int)(point.X / width * Cells), y = (int)(point.Y / height * Cells);
        return x is >= 0 and < Cells && y is >= 0 and < Cells && (paintedCells ??= FindPaintedCells(Cells))[y * Cells + x];
    }

    bool[] FindPaintedCells(int cells)
    {
        const byte Solid = 0xA0;
        using var drawing = Read();
        using var image = new SKBitmap(new SKImageInfo(cells, cells));
        using var canvas = new SKCanvas(image);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(cells / width, cells / height);
        canvas.DrawPicture(drawing);
        return Array.ConvertAll(image.Pixels, pixel => pixel.Alpha >= Solid);
    }
}
