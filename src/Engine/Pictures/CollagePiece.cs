using System.Numerics;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>An image as it lies in a <see cref="Collage"/>. Places in it are counted in 65536ths of a pixel.</summary>
readonly unsafe struct CollagePiece
{
    const int Shift = 16;
    const float One = 1 << Shift;
    const uint Opaque = 0xFF000000;

    /// <summary>The pixels of the collage that it can reach.</summary>
    public readonly SKRectI bounds;

    readonly uint* pixels;
    readonly int stride, width, height;
    readonly Matrix3x2 toImage;
    readonly int stepX, stepY;
    readonly ushort alpha; // of 256

    CollagePiece(SKPixmap image, Matrix3x2 toPixels, Matrix3x2 toImage, float alpha)
    {
        pixels = (uint*)image.GetPixels();
        (stride, width, height) = (image.RowBytes / sizeof(uint), image.Width, image.Height);
        this.toImage = toImage;
        (stepX, stepY) = ((int)(toImage.M11 * One), (int)(toImage.M12 * One));
        this.alpha = (ushort)(alpha * 256 + 0.5f);
        var area = new Box(0, 0, width, height).Through(toPixels);
        bounds = new((int)MathF.Floor(area.X), (int)MathF.Floor(area.Y), (int)MathF.Ceiling(area.Right), (int)MathF.Ceiling(area.Bottom));
    }

    /// <summary>None for an image that is pressed flat.</summary>
    public static CollagePiece? Make(SKPixmap image, Matrix3x2 toPixels, float alpha) =>
        Matrix3x2.Invert(toPixels, out var toImage) ? new(image, toPixels, toImage, alpha) : null;

    /// <summary>Draws what falls into one row of pixels, which begins at the point given.</summary>
    public void DrawRow(Span<uint> row, int left, int top)
    {
        if (top < bounds.Top || top >= bounds.Bottom) return;
        var start = Vector2.Transform(new(left + 0.5f, top + 0.5f), toImage) - new Vector2(0.5f); // from middle to middle
        long x = (long)(start.X * One), y = (long)(start.Y * One);
        int first = 0, end = row.Length;
        Narrow(ref first, ref end, x, stepX, (long)(width - 1) << Shift);
        Narrow(ref first, ref end, y, stepY, (long)(height - 1) << Shift);
        if (first < end) Blend(row[first..end], (int)(x + (long)first * stepX), (int)(y + (long)first * stepY));
    }

    /// <summary>Keeps the pixels whose place, which moves on by a step each, is from 0 up to, not including, the limit.</summary>
    static void Narrow(ref int first, ref int end, long place, int step, long limit)
    {
        if (step < 0) (place, step) = (limit - 1 - place, -step);
        double pixels = 1.0 / step; // without a step infinitely many, one way or the other
        first = Math.Max(first, (int)Math.Clamp(-place * pixels, first, end));
        end = Math.Min(end, (int)Math.Clamp((limit - place) * pixels, first, end) + 1);
        while (first < end && place + (long)first * step < 0) first++;
        while (first < end && place + (long)(end - 1) * step >= limit) end--;
    }

    /// <summary>Each pixel is mixed from the four around its place, then laid under what is there.</summary>
    void Blend(Span<uint> row, int x, int y)
    {
        var (image, stride, stepX, stepY, alpha) = ((nint)pixels, this.stride, this.stepX, this.stepY, this.alpha); // faster than fields
        foreach (ref uint target in row)
        {
            uint* at = (uint*)image + (y >> Shift) * stride + (x >> Shift);
            ushort right = (byte)(x >> 8), down = (byte)(y >> 8);
            x += stepX;
            y += stepY;
            if (target >= Opaque) continue;
            ulong upper = *(ulong*)at, lower = *(ulong*)(at + stride);
            if ((upper | lower) == 0) continue;
            var pair = Widen(upper) * (ushort)(256 - down) + Widen(lower) * down >>> 8;
            var colour = pair * (ushort)(256 - right) + Vector128.Shuffle(pair, Vector128.Create((ushort)4, 5, 6, 7, 0, 1, 2, 3)) * right >>> 8;
            if (alpha < 256) colour = colour * alpha >>> 8;
            if (target != 0)
            {
                int covered = (int)(target >> 24);
                colour = Widen(target) + (colour * (ushort)(256 - covered - (covered >> 7)) + Vector128.Create((ushort)128) >>> 8);
            }
            target = Vector128.Narrow(colour, colour).AsUInt32()[0];
        }
    }

    static Vector128<ushort> Widen(ulong pixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixels).AsByte());
}
