/*
 * Draws a rounded stroke whose gold grows stronger towards its end, and places two sparkles along
 * it as children. The gradient is made once, as the end points never change.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>A soft line of light from one point to another, with two sparks on it.</summary>
public sealed class LightBeam : Node
{
    const float Thickness = 11;

    readonly Vector2 from, to;
    readonly SKPaint light;

    public LightBeam(Vector2 from, Vector2 to)
    {
        (this.from, this.to) = (from, to);
        Size = Stage.Size;
        // The node is as large as the stage, so it must let touches through to what lies below.
        Touchable = false;
        light = new()
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Thickness, StrokeCap = SKStrokeCap.Round,
            Shader = SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), [Theme.Gold.WithAlpha(0x30), Theme.Gold.WithAlpha(0xB0)], SKShaderTileMode.Clamp),
        };
        Children = [Spark(0.4f, 34), Spark(0.68f, 46)];
    }

    Sparkle Spark(float way, float size)
    {
        // Moves from the centre to the corner: from (100, 200) to (300, 200), a spark of 34 at 0.4
        // is centred on (180, 200) and starts at (163, 183).
        var at = Vector2.Lerp(from, to, way) - new Vector2(size / 2);
        return new(at.X, at.Y, size);
    }

    protected override void Draw(Painter painter)
    {
        // Scales the gradient's own alpha by the node's, so the beam fades with it.
        light.Color = SKColors.White.WithAlpha((byte)(255 * painter.Alpha));
        painter.Canvas.DrawLine(from.X, from.Y, to.X, to.Y, light);
    }

    protected override void OnDestroy()
    {
        light.Shader?.Dispose();
        light.Dispose();
    }
}
