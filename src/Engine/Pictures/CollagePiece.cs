using System.Numerics;
using System.Runtime.CompilerServices;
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
        var area = new Box(-0.5f, -0.5f, width + 1, height + 1).Through(toPixels);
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
        var (first, end) = Reach(0, row.Length, x, y, margin: 1);
        var (innerFirst, innerEnd) = Reach(first, end, x, y, margin: 0);
        BlendEdge(row[first..innerFirst], x + (long)first * stepX, y + (long)first * stepY);
        Blend(row[innerFirst..innerEnd], (int)(x + (long)innerFirst * stepX), (int)(y + (long)innerFirst * stepY));
        BlendEdge(row[innerEnd..end], x + (long)innerEnd * stepX, y + (long)innerEnd * stepY);
    }

    /// <summary>The pixels whose four neighbours in the image lie in it, or so far beside it at most.</summary>
    (int First, int End) Reach(int first, int end, long x, long y, int margin)
    {
        long outside = (long)margin << Shift;
        Narrow(ref first, ref end, x + outside, stepX, ((long)(width - 1) << Shift) + 2 * outside);
        Narrow(ref first, ref end, y + outside, stepY, ((long)(height - 1) << Shift) + 2 * outside);
        return (first, Math.Max(first, end));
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
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // the first pictures have as many pixels as any later ones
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
            if ((upper | lower) != 0) target = Under(target, upper, lower, right, down, alpha);
        }
    }

    /// <summary>The same where neighbours are missing: beside the image nothing is painted, so its edges are soft.</summary>
    void BlendEdge(Span<uint> row, long x, long y)
    {
        foreach (ref uint target in row)
        {
            int column = (int)(x >> Shift), line = (int)(y >> Shift);
            ulong upper = Pair(column, line), lower = Pair(column, line + 1);
            if (target < Opaque && (upper | lower) != 0) target = Under(target, upper, lower, (byte)(x >> 8), (byte)(y >> 8), alpha);
            x += stepX;
            y += stepY;
        }
    }

    ulong Pair(int x, int y) => Pixel(x, y) | (ulong)Pixel(x + 1, y) << 32;

    uint Pixel(int x, int y) => (uint)x < width && (uint)y < height ? pixels[y * stride + x] : 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Under(uint target, ulong upper, ulong lower, ushort right, ushort down, ushort alpha)
    {
        var pair = Widen(upper) * (ushort)(256 - down) + Widen(lower) * down >>> 8;
        var colour = pair * (ushort)(256 - right) + Vector128.Shuffle(pair, Vector128.Create((ushort)4, 5, 6, 7, 0, 1, 2, 3)) * right >>> 8;
        if (alpha < 256) colour = colour * alpha >>> 8;
        if (target != 0)
        {
            int covered = (int)(target >> 24);
            colour = Widen(target) + (colour * (ushort)(256 - covered - (covered >> 7)) + Vector128.Create((ushort)128) >>> 8);
        }
        return Vector128.Narrow(colour, colour).AsUInt32()[0];
    }

    static Vector128<ushort> Widen(ulong pixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixels).AsByte());
}
