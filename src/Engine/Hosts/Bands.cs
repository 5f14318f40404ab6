using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Fills memory in horizontal bands, on all cores at once.</summary>
static class Bands
{
    /// <summary>Some bands hold more than others; a core that is done early takes another.</summary>
    const int BandsPerCore = 2;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    public static void Draw(SKPicture frame, SKPixmap target) => Fill(target, canvas => canvas.DrawPicture(frame));

    public static void Enlarge(SKPixmap source, SKPixmap target)
    {
        using var image = SKImage.FromPixels(source);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        Fill(target, canvas => canvas.DrawImage(image, target.Rect, Smooth, paint));
    }

    static void Fill(SKPixmap target, Action<SKCanvas> draw)
    {
        int count = Math.Min(Environment.ProcessorCount * BandsPerCore, target.Height);
        Parallel.For(0, count, band =>
        {
            int top = target.Height * band / count, bottom = target.Height * (band + 1) / count;
            using var pixels = target.ExtractSubset(new SKRectI(0, top, target.Width, bottom));
            using var surface = SKSurface.Create(pixels);
            surface.Canvas.Translate(0, -top);
            draw(surface.Canvas);
        });
    }
}
