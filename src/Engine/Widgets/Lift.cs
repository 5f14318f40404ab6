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
        var outer = painter.Enter(PlaceOfOriginal(), alpha);
        original.Paint(painter);
        painter.Leave(outer);
    }

    /// <summary>From the parent of the original to this node.</summary>
    Matrix3x2 PlaceOfOriginal()
    {
        Matrix3x2.Invert(StageMatrix, out var fromStage);
        return (original.Parent?.StageMatrix ?? Matrix3x2.Identity) * fromStage;
    }
}
