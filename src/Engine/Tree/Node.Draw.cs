using System.Numerics;

namespace Quenmara.Engine;

public partial class Node
{
    /// <summary>Draws the node with its children, unless it is inactive or wholly transparent.</summary>
    public void Paint(Painter painter)
    {
        if (!active || alpha <= 0) return;
        var outer = painter.Enter(Matrix, alpha);
        PaintContent(painter);
        painter.Leave(outer);
    }

    protected virtual void PaintContent(Painter painter)
    {
        Draw(painter);
        PaintChildren(painter);
    }

    protected virtual void PaintChildren(Painter painter)
    {
        for (int i = 0; i < children.Count; i++) children[i].Paint(painter);
    }

    /// <summary>Whether the node could be drawn at once at its own size, with all its pictures; those that it lacks are being made ready.</summary>
    public bool IsDrawable()
    {
        if (Stage!.pictures.Waits) return true;
        Stage.Arrange();
        using var scout = Painter.Scout(Stage.pictures, Stage.DrawnScale);
        scout.Enter(Parent?.StageMatrix ?? Matrix3x2.Identity, 1);
        PaintContent(scout);
        return !scout.HasMissed;
    }

    /// <summary>The node's own look, below its children, in its own measure: (0, 0) is its upper left corner.</summary>
    protected virtual void Draw(Painter painter) { }
}
