using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>The pixels on which a collage is put together, and the image that shows them.</summary>
sealed class Sheet : IDisposable
{
    public readonly SKImage image;
    readonly SKBitmap pixels;

    public Sheet(int width, int height)
    {
        pixels = Baking.MakeRoom(width, height);
        image = SKImage.FromBitmap(pixels);
    }

    public int Area => pixels.Width * pixels.Height;

    /// <summary>The frame in which it was last drawn on.</summary>
    public int LastUse { get; set; }

    public bool Holds(int width, int height) => pixels.Width >= width && pixels.Height >= height;

    public unsafe Span<uint> Row(int row) => new((byte*)pixels.GetPixels() + row * pixels.RowBytes, pixels.Width);

    public void Dispose()
    {
        image.Dispose();
        pixels.Dispose();
    }
}
