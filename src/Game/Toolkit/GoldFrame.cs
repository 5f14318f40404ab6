/*
 * Paints its children cut to a rounded rectangle, then strokes two rims along that same edge.
 * OnResized keeps the edge at the node's size, and OnDestroy frees the Skia objects, which this
 * node owns.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>A window in a panel: what it holds ends at a gold frame with round corners.</summary>
public sealed class GoldFrame : Node
{
    const float Corner = 22;

    readonly SKRoundRect edge = new();
    /// <summary>
    /// Drawn in this order: the light rim leaves 3.5 of the dark one showing on either side.
    /// </summary>
    readonly SKPaint[] rims = [Rim(new(0x9A, 0x5A, 0x16), 14), Rim(new(0xFF, 0xD6, 0x5E), 7)];

    static SKPaint Rim(SKColor colour, float width) => new() { Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width, IsAntialias = true };

    protected override void OnResized() => edge.SetRect(new Box(0, 0, Width, Height), Corner, Corner);

    protected override void PaintContent(Painter painter)
    {
        painter.Clip(new(0, 0, Width, Height));
        painter.Canvas.ClipRoundRect(edge, antialias: true);
        PaintChildren(painter);
        painter.Unclip();
        // A stroke is centred on the edge, so inside the clip its outer half would be lost.
        foreach (var rim in rims)
        {
            rim.Color = rim.Color.WithAlpha((byte)(255 * painter.Alpha));
            painter.Canvas.DrawRoundRect(edge, rim);
        }
    }

    protected override void OnDestroy()
    {
        edge.Dispose();
        foreach (var rim in rims) rim.Dispose();
    }
}
