using System.Numerics;

namespace Quenmara.Engine;

public partial class Node
{
    bool layoutIsOld = true;

    /// <summary>In a row or column: the share of the free room that this child takes; 0 keeps its own size.</summary>
    public float Grow { get; set; }

    protected bool HasWidth => hasWidth;
    protected bool HasHeight => hasHeight;

    /// <summary>A size has changed that rows, columns and grids above may have to follow.</summary>
    protected internal void ContentResized()
    {
        for (var node = this; node != null && !node.layoutIsOld; node = node.Parent) node.layoutIsOld = true;
    }

    /// <summary>The size that the content asks for, no wider than the room; plain nodes keep the size they were given.</summary>
    protected virtual Vector2 Measure(float room) => size;

    /// <summary>The size the node should have in that much room: its author's where it has one, else the content's.</summary>
    protected internal Vector2 WantedSize(float room)
    {
        if (hasWidth && hasHeight) return size;
        var content = Measure(hasWidth ? size.X : room);
        return new(hasWidth ? size.X : content.X, hasHeight ? size.Y : content.Y);
    }

    protected internal void GiveSize(Vector2 value) => Resize(value);

    /// <summary>Brings sizes and places below this node up to date. The stage does it before each frame is drawn.</summary>
    public void Arrange()
    {
        if (!layoutIsOld) return;
        ArrangeChildren();
        for (int i = 0; i < children.Count; i++) if (children[i].active) children[i].Arrange();
        layoutIsOld = false;
    }

    protected virtual void ArrangeChildren()
    {
        for (int i = 0; i < children.Count; i++)
            if (children[i].active) children[i].GiveSize(children[i].WantedSize(float.PositiveInfinity));
    }
}
