/*
 * Draws a ring of wedges as one path, filled with a radial gradient that fades to nothing. The
 * path is traced once in coordinates around the origin, so Draw only moves the canvas to the
 * middle of the node. Colour has to be set before the first drawing, because its setter makes the
 * gradient. The Turning child does the rotation.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>Rays of light around the middle of the node, which turn slowly. They reach beyond it.</summary>
public sealed class Rays : Node
{
    const int Count = 18;
    const float Reach = 1300;

    /// <summary>In degrees.</summary>
    const float RayWidth = 8.5f;

    readonly SKPath rays = Trace();
    readonly SKPaint light = new() { IsAntialias = true };
    SKColor colour;

    public Rays() => Add(new Turning { Speed = 0.027f }); // once a minute

    public SKColor Colour
    {
        get => colour;
        set
        {
            colour = value;
            // The shader is a native object that belongs to this node, so the old one is released
            // before it is replaced.
            light.Shader?.Dispose();
            light.Shader = SKShader.CreateRadialGradient(
                new(0, 0), Reach * 0.85f, [value.WithAlpha(0x8C), value.WithAlpha(0x24), value.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            Changed();
        }
    }

    static SKPath Trace()
    {
        using var builder = new SKPathBuilder();
        for (int i = 0; i < Count; i++)
        {
            // With 18 rays the middles lie 20 degrees apart, so a ray of 8.5 leaves a gap of 11.5.
            float middle = i * 360f / Count;
            builder.MoveTo(0, 0);
            builder.LineTo(At(middle - RayWidth / 2));
            builder.LineTo(At(middle + RayWidth / 2));
            builder.Close();
        }
        return builder.Detach();

        static SKPoint At(float degrees)
        {
            var (y, x) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(x * Reach, y * Reach);
        }
    }

    protected override void Draw(Painter painter)
    {
        // The paint's alpha multiplies the gradient's, so the rays fade along with the node.
        light.Color = SKColors.White.WithAlpha((byte)(255 * painter.Alpha));
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(Width / 2, Height / 2);
        canvas.DrawPath(rays, light);
        canvas.Restore();
    }

    protected override void OnDestroy()
    {
        rays.Dispose();
        light.Shader?.Dispose();
        light.Dispose();
    }
}
