using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Cuts off what its children show outside of it.</summary>
public sealed class Clipped : Node
{
    /// <summary>The radius of its corners.</summary>
    public float Corner { get; init; }

    protected internal override bool LetsIn(Vector2 point) => Covers(point);

    protected override void PaintContent(Painter painter)
    {
        painter.Clip(new(0, 0, Width, Height));
        if (Corner > 0) painter.Canvas.ClipRoundRect(new SKRoundRect(new Box(0, 0, Width, Height), Corner), antialias: true);
        PaintChildren(painter);
        painter.Unclip();
    }
}
