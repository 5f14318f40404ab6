using SkiaSharp;

namespace Quenmara;

/// <summary>A window in a panel: what it holds ends at a gold frame with round corners.</summary>
public sealed class GoldFrame : Node
{
    const float Corner = 22;

    readonly SKPaint[] rims = [Rim(new(0x9A, 0x5A, 0x16), 14), Rim(new(0xFF, 0xD6, 0x5E), 7)];

    static SKPaint Rim(SKColor colour, float width) => new() { Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width, IsAntialias = true };

    protected override void PaintContent(Painter painter)
    {
        var box = new Box(0, 0, Width, Height);
        painter.Clip(box);
        using (var edge = new SKRoundRect(box, Corner)) painter.Canvas.ClipRoundRect(edge, antialias: true);
        PaintChildren(painter);
        painter.Unclip();
        foreach (var rim in rims)
        {
            rim.Color = rim.Color.WithAlpha((byte)(255 * painter.Alpha));
            painter.Canvas.DrawRoundRect(box, Corner, Corner, rim);
        }
    }

    protected override void OnDestroy()
    {
        foreach (var rim in rims) rim.Dispose();
    }
}
