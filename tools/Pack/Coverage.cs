using SkiaSharp;

namespace Quenmara.Tools;

/// <summary>Finds how far a drawing reaches, by drawing it.</summary>
static class Coverage
{
    /// <summary>Free room around the covered pixels, so that edges stay soft when the picture is turned.</summary>
    const int Margin = 2;

    public static SKRect Of(SKPicture picture)
    {
        var (width, height) = ((int)picture.CullRect.Width, (int)picture.CullRect.Height);
        using var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(pixels))
        {
            canvas.Clear();
            canvas.DrawPicture(picture);
        }
        var alpha = pixels.GetPixelSpan();
        int left = width, right = 0, top = height, bottom = 0;
        for (int y = 0; y < height; y++)
        {
            var row = alpha.Slice(y * pixels.RowBytes, width);
            int first = row.IndexOfAnyExcept((byte)0);
            if (first < 0) continue;
            (top, bottom) = (Math.Min(top, y), y + 1);
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept((byte)0) + 1));
        }
        return right == 0 ? SKRect.Empty : new(left - Margin, top - Margin, right + Margin, bottom + Margin);
    }
}
