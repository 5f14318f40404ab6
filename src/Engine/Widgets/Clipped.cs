using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Cuts off what its children show beyond its box.</summary>
public sealed class Clipped : Node
{
    protected internal override bool LetsIn(Vector2 point) => Covers(point);

    protected override void PaintContent(Painter painter)
    {
        painter.Clip(new(0, 0, Width, Height));
        PaintChildren(painter);
        painter.Unclip();
    }
}
