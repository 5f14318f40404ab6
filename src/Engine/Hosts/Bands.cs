using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A piece of memory that is drawn in horizontal bands, on all cores at once.</summary>
sealed class Bands : IDisposable
{
    /// <summary>Some bands hold more than others; a core that is done early takes another.</summary>
    const int BandsPerCore = 2;

    /// <summary>Less isn't worth another core.</summary>
    const int SmallestBand = 60_000;

    readonly Crew crew;
    SKSurface[] surfaces = [];
    SKImageInfo info;
    nint memory;

    /// <summary>What draws a band leaves its canvas as it was.</summary>
    public Bands(Action<SKCanvas> draw) => crew = new(i => draw(surfaces[i].Canvas));

    public void Draw(SKPixmap target)
    {
        if (target.Info != info || target.GetPixels() != memory) Divide(target);
        crew.Do(surfaces.Length);
    }

    void Divide(SKPixmap target)
    {
        Forget();
        (info, memory) = (target.Info, target.GetPixels());
        surfaces = new SKSurface[Math.Clamp(info.Width * info.Height / SmallestBand, 1, Environment.ProcessorCount * BandsPerCore)];
        for (int i = 0; i < surfaces.Length; i++)
        {
            int top = info.Height * i / surfaces.Length, bottom = info.Height * (i + 1) / surfaces.Length;
            surfaces[i] = SKSurface.Create(info.WithSize(info.Width, bottom - top), memory + top * target.RowBytes, target.RowBytes);
            surfaces[i].Canvas.Translate(0, -top);
        }
    }

    void Forget()
    {
        foreach (var surface in surfaces) surface.Dispose();
    }

    public void Dispose()
    {
        Forget();
        crew.Dispose();
    }
}
