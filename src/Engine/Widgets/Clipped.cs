/*
 * Clips children to the node's rectangle while they are painted, and with a corner radius also to
 * a rounded edge kept in step with the size.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Cuts off what its children show beyond its box.</summary>
public sealed class Clipped : Node
{
    readonly SKRoundRect edge = new();
    readonly float corner;

    /// <summary>The radius of its corners.</summary>
    public float Corner
    {
        init
        {
            corner = value;
            // The edge stores the radius too, so a new one must refit it.
            OnResized();
        }
    }

    protected internal override bool LetsIn(Vector2 point) => Covers(point);

    protected override void OnResized() => edge.SetRect(new Box(0, 0, Width, Height), corner, corner);

    protected override void PaintContent(Painter painter)
    {
        painter.Clip(new(0, 0, Width, Height));
        if (corner > 0) painter.Canvas.ClipRoundRect(edge, antialias: true);
        PaintChildren(painter);
        painter.Unclip();
    }

    /// <summary>
    /// The node owns this native Skia object.
    /// </summary>
    protected override void OnDestroy() => edge.Dispose();
}
