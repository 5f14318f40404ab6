/*
 * Rasterises drawings into pixel memory that an SKImage then shares. Bake goes the whole way at
 * once: room, pixels, image. ImageStore takes the same steps singly, so that an image can be
 * handed out before its pixels are drawn. The Draw for bitmaps splits large work into bands and
 * calls back with a canvas for each; the Draw for canvases serves as such a callback and stretches
 * a picture to its key's size, whole or in nine parts.
 */
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Turns drawings into images.</summary>
static class Baking
{
    const int PixelsWorthSharing = 200_000;

    public static SKImage Bake(int width, int height, Action<SKCanvas> draw)
    {
        using var pixels = MakeRoom(width, height); // the image alone keeps the memory, and gives it back at once
        Draw(pixels, draw);
        return SKImage.FromBitmap(pixels);
    }

    /// <summary>Images of these pixels share them, and show what they hold whenever they are drawn.</summary>
    public static SKBitmap MakeRoom(int width, int height)
    {
        // Being immutable lets FromBitmap share the memory instead of copying it; Draw still fills
        // it later, through the raw pointer.
        var pixels = new SKBitmap(new SKImageInfo(width, height));
        pixels.SetImmutable();
        return pixels;
    }

    /// <summary>What is large is drawn in bands, one a core.</summary>
    public static void Draw(SKBitmap bitmap, Action<SKCanvas> draw)
    {
        int width = bitmap.Width, height = bitmap.Height;
        int bands = width * height < PixelsWorthSharing ? 1 : Environment.ProcessorCount;
        if (bands == 1) Band(0);
        else Parallel.For(0, bands, Band);

        // Each band calls draw for the whole drawing, on several threads at once if there are more
        // bands, so the callback must not change anything shared.
        void Band(int band)
        {
            // One band's bottom is the next one's top, so rounding leaves no gap: 1001 rows in 4
            // bands are cut at 250, 500 and 750.
            int top = height * band / bands, bottom = height * (band + 1) / bands;
            var info = bitmap.Info.WithSize(width, bottom - top);
            using var surface = SKSurface.Create(info, bitmap.GetPixels() + top * bitmap.RowBytes, bitmap.RowBytes);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(0, -top);
            draw(surface.Canvas);
        }
    }

    public static void Draw(SKCanvas canvas, SKPicture drawing, ImageStore.Key key)
    {
        var (picture, width, height, slice, scale) = key;
        if (slice == Slice.None)
        {
            canvas.Scale(width / picture.width, height / picture.height);
            canvas.DrawPicture(drawing);
            return;
        }
        // Corners on whole pixels and hard clips: soft ones would leave hairlines between the parts.
        float corner = CornerScale(picture, width, height, slice, scale);
        var x = Cuts(stackalloc float[4], slice.Left, slice.Right, picture.width);
        var y = Cuts(stackalloc float[4], slice.Top, slice.Bottom, picture.height);
        var toX = Places(stackalloc int[4], x, width, corner);
        var toY = Places(stackalloc int[4], y, height, corner);
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                DrawPart(canvas, drawing,
                    new(x[column], y[row], x[column + 1], y[row + 1]),
                    new(toX[column], toY[row], toX[column + 1], toY[row + 1]));
    }

    static float CornerScale(Picture picture, int width, int height, Slice slice, float scale)
    {
        // A slice's own scale wins; otherwise one ratio serves both axes, so corners aren't
        // distorted.
        if (slice.Scale > 0) return slice.Scale * scale;
        return slice.Top > 0 ? width / picture.width : height / picture.height;
    }

    static Span<float> Cuts(Span<float> cuts, float first, float last, float size)
    {
        (cuts[0], cuts[1], cuts[2], cuts[3]) = (0, first, size - last, size);
        return cuts;
    }

    static Span<int> Places(Span<int> places, Span<float> cuts, int size, float corner)
    {
        int first = (int)MathF.Round(cuts[1] * corner), last = (int)MathF.Round((cuts[3] - cuts[2]) * corner);
        // Corners too large for the size share it in proportion: 20 and 20 in 30 become 15 and 15,
        // and the middle is empty.
        if (first + last > size) (first, last) = (size * first / (first + last), size - size * first / (first + last));
        (places[0], places[1], places[2], places[3]) = (0, first, size - last, size);
        return places;
    }

    static void DrawPart(SKCanvas canvas, SKPicture drawing, SKRect from, SKRectI to)
    {
        // Empty parts, as from a slice edge of 0, would divide by zero below.
        if (from.Width <= 0 || from.Height <= 0 || to.Width <= 0 || to.Height <= 0) return;
        canvas.Save();
        // Clipped before the transform, while the measure is still that of the target's pixels.
        canvas.ClipRect(to, SKClipOperation.Intersect, false);
        canvas.Translate(to.Left, to.Top);
        canvas.Scale(to.Width / from.Width, to.Height / from.Height);
        canvas.Translate(-from.Left, -from.Top);
        canvas.DrawPicture(drawing);
        canvas.Restore();
    }
}
