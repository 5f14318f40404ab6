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
    const int PixelsWorthSharing = 60_000;
    const int RowsTogether = 16;

    /// <summary>Room to grow: a figure that moves takes another size in each frame.</summary>
    const int SizeStep = 64;

    readonly List<CollagePiece> pieces = [];
    readonly SKPixmap source = new();
    readonly Action<int> drawRows;
    SKBitmap? pixels;
    SKImage? image;
    SKRectI bounds;

    public Collage() => drawRows = DrawRows;

    public void Clear() => pieces.Clear();

    /// <summary>Lays an image over the others: where the box lies that it fills, seen through the matrix.</summary>
    public void Add(SKImage picture, Box box, Matrix3x2 toPixels, float alpha)
    {
        if (!picture.PeekPixels(source)) throw new ArgumentException("the image has no pixels in memory", nameof(picture));
        toPixels = Matrix3x2.CreateScale(box.Width / picture.Width, box.Height / picture.Height) * Matrix3x2.CreateTranslation(box.Position) * toPixels;
        if (CollagePiece.Make(source, toPixels, alpha) is { } piece) pieces.Add(piece);
    }

    /// <summary>Draws what can be seen of it, pixel by pixel. The canvas may read the image until the collage is used again.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        bounds = SKRectI.Empty;
        foreach (var piece in pieces) bounds = bounds.IsEmpty ? piece.bounds : SKRectI.Union(bounds, piece.bounds);
        bounds = SKRectI.Intersect(bounds, canvas.DeviceClipBounds);
        if (bounds.IsEmpty) return;
        MakeRoom();
        int steps = (bounds.Height + RowsTogether - 1) / RowsTogether;
        if (bounds.Width * bounds.Height >= PixelsWorthSharing) Parallel.For(0, steps, drawRows);
        else for (int i = 0; i < steps; i++) DrawRows(i);
        canvas.DrawImage(image!, SKRect.Create(bounds.Width, bounds.Height), bounds, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }

    void MakeRoom()
    {
        if (pixels?.Width >= bounds.Width && pixels.Height >= bounds.Height) return;
        int width = Math.Max(bounds.Width, pixels?.Width ?? 0), height = Math.Max(bounds.Height, pixels?.Height ?? 0);
        Forget();
        pixels = new(new SKImageInfo((width / SizeStep + 1) * SizeStep, (height / SizeStep + 1) * SizeStep));
        pixels.SetImmutable(); // so that the image shares its memory
        image = SKImage.FromBitmap(pixels);
    }

    void DrawRows(int step)
    {
        int first = step * RowsTogether, end = Math.Min(first + RowsTogether, bounds.Height);
        var placed = CollectionsMarshal.AsSpan(pieces);
        for (int row = first; row < end; row++)
        {
            var target = Row(row);
            target.Clear();
            for (int i = pieces.Count - 1; i >= 0; i--) placed[i].DrawRow(target, bounds.Left, bounds.Top + row); // from the front: what is covered costs nothing
        }
    }

    unsafe Span<uint> Row(int row) => new((byte*)pixels!.GetPixels() + row * pixels.RowBytes, bounds.Width);

    void Forget()
    {
        image?.Dispose();
        pixels?.Dispose();
    }

    public void Dispose()
    {
        Forget();
        source.Dispose();
    }
}
