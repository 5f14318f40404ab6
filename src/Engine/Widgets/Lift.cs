using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// Shows a node of the tree a second time, here, above what covers it, at its place on the stage. Presses, drags and clicks
/// reach the node itself, whatever lies over it. When the node moves or goes, so does this.
/// </summary>
public sealed class Lift : Node
{
    readonly Node original;

    public Lift(Node original)
    {
        this.original = original;
        Floats = true;
    }

    protected internal override Node? Hit(Vector2 point) =>
        Active && Touchable && original.ActiveInTree ? original.Hit(original.FromStage(ToStage(point))) : null;

    protected override void Draw(Painter painter)
    {
        if (!original.ActiveInTree) return;
        float alpha = 1;
        for (var parent = original.Parent; parent != null; parent = parent.Parent) alpha *= parent.Alpha;
        var outer = painter.Enter(FromOriginal(), alpha);
        original.Paint(painter);
        painter.Leave(outer);
    }

    /// <summary>From the parent of the original to this node.</summary>
    Matrix3x2 FromOriginal()
    {
        const float Far = 1000; // keeps the rounding small
        Vector2 corner = Across(Vector2.Zero), x = (Across(new(Far, 0)) - corner) / Far, y = (Across(new(0, Far)) - corner) / Far;
        return new(x.X, x.Y, y.X, y.Y, corner.X, corner.Y);

        Vector2 Across(Vector2 point) => FromStage(original.Parent?.ToStage(point) ?? point);
    }
}
