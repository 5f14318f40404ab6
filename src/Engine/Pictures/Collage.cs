using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Images that lie over one another, turned and stretched, put together into one. Skia could draw each of them, but a turned
/// pixel takes it five times as long.
/// </summary>
sealed class Collage : IDisposable
{
    const int RowsTogether = 16;

    static readonly SKSamplingOptions exact = new(SKFilterMode.Nearest);

    readonly List<CollagePiece> pieces = [];
    readonly SKPixmap source = new();
    Sheet? sheet;
    SKRectI bounds;

    /// <summary>Its rows are drawn in so many steps, which need nothing of one another.</summary>
    public int Steps => (bounds.Height + RowsTogether - 1) / RowsTogether;

    public int Area => bounds.Width * bounds.Height;

    public void Clear()
    {
        pieces.Clear();
        bounds = SKRectI.Empty;
    }

    /// <summary>Whether a box can be added without much room between it and what is there.</summary>
    public bool IsNear(SKRect box)
    {
        var both = SKRect.Union(bounds, box);
        return both.Width * both.Height <= Area + box.Width * box.Height;
    }

    /// <summary>Lays an image over the others: where the box lies that it fills, seen through the matrix.</summary>
    public void Add(SKImage picture, Box box, Matrix3x2 toPixels, float alpha)
    {
        if (!picture.PeekPixels(source)) throw new ArgumentException("the image has no pixels in memory", nameof(picture));
        toPixels = Matrix3x2.CreateScale(box.Width / picture.Width, box.Height / picture.Height) * Matrix3x2.CreateTranslation(box.Position) * toPixels;
        if (CollagePiece.Make(source, toPixels, alpha) is not { } piece) return;
        pieces.Add(piece);
        bounds = bounds.IsEmpty ? piece.bounds : SKRectI.Union(bounds, piece.bounds);
    }

    /// <summary>Makes room for what can be seen of it; all pieces are there.</summary>
    public void Cut(SKRectI visible, Sheets sheets)
    {
        bounds = SKRectI.Intersect(bounds, visible);
        if (bounds.Width == 0 || bounds.Height == 0) bounds = SKRectI.Empty; // it only touches what can be seen
        else sheet = sheets.Take(bounds.Width, bounds.Height);
    }

    public void DrawStep(int step)
    {
        int first = step * RowsTogether, end = Math.Min(first + RowsTogether, bounds.Height);
        var placed = CollectionsMarshal.AsSpan(pieces);
        for (int row = first; row < end; row++)
        {
            var target = sheet!.Row(row)[..bounds.Width];
            target.Clear();
            for (int i = placed.Length - 1; i >= 0; i--) placed[i].DrawRow(target, bounds.Left, bounds.Top + row); // from the front: what is covered costs nothing
        }
    }

    /// <summary>Draws it pixel by pixel. A recording reads the pixels only when it is played.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        if (!bounds.IsEmpty) canvas.DrawImage(sheet!.image, SKRect.Create(bounds.Width, bounds.Height), bounds, exact, paint);
    }

    public void Dispose() => source.Dispose();
}
