using System.Numerics;

namespace Quenmara.Engine;

public partial class Node
{
    float grow;
    bool floats, fills;
    bool layoutIsOld = true;
    float measuredRoom = float.NaN;
    Vector2 measured;

    /// <summary>In a row or column: the share of the free room that this child takes; 0 keeps its own size.</summary>
    public float Grow { get => grow; set { if (grow != value) { grow = value; Parent?.ContentResized(); } } }

    /// <summary>Layouts leave this child where it is and keep no room for it: a badge on a button, a stamp over a row.</summary>
    public bool Floats { get => floats; set { if (floats != value) { floats = value; Parent?.ContentResized(); } } }

    /// <summary>As large as its parent, whatever that is: a background, a mask.</summary>
    public bool Fills { get => fills; set { if (fills != value) { fills = value; Parent?.ContentResized(); } } }

    protected internal bool HasWidth => !float.IsNaN(ownSize.X);
    protected internal bool HasHeight => !float.IsNaN(ownSize.Y);

    /// <summary>Whether the content can follow another size than it asks for. A plain picture can't: it would be distorted.</summary>
    protected internal virtual bool Elastic => true;

    /// <summary>A size has changed that rows, columns and grids above may have to follow.</summary>
    protected internal void ContentResized()
    {
        for (var node = this; node != null; node = node.Parent) (node.layoutIsOld, node.measuredRoom) = (true, float.NaN);
    }

    /// <summary>The size that the content asks for, no wider than the room where it can be helped; plain nodes ask for none.</summary>
    protected virtual Vector2 Measure(float room) => Vector2.Zero;

    /// <summary>The size the node should have in that much room: its author's where it has one, else the content's.</summary>
    protected internal Vector2 WantedSize(float room) => HasWidth
        ? new(ownSize.X, WantedHeight(ownSize.X))
        : new(ContentSize(room).X, HasHeight ? ownSize.Y : ContentSize(room).Y);

    /// <summary>The height that goes with a width.</summary>
    protected internal float WantedHeight(float width) => HasHeight ? ownSize.Y : ContentSize(width).Y;

    Vector2 ContentSize(float room)
    {
        // What found its size in more room than this, yet needs no more than this, keeps it.
        if (room == measuredRoom || room < measuredRoom && room >= measured.X) return measured;
        measured = Measure(room);
        measuredRoom = room;
        return measured;
    }

    void SetOwnSize(Vector2 value)
    {
        if (ownSize.X.Equals(value.X) && ownSize.Y.Equals(value.Y)) return;
        ownSize = value;
        GiveSize(new(HasWidth ? value.X : size.X, HasHeight ? value.Y : size.Y));
        ContentResized();
    }

    /// <summary>Sets the present size, and leaves the author's as it is. For the parent, while it arranges its children.</summary>
    protected internal void GiveSize(Vector2 value)
    {
        if (size == value) return;
        size = value;
        layoutIsOld = matrixIsOld = true;
        Changed();
        OnResized();
    }

    protected virtual void OnResized() { }

    /// <summary>Brings sizes and places below this node up to date. The stage does it before each frame is drawn.</summary>
    public void Arrange()
    {
        if (!layoutIsOld) return;
        layoutIsOld = false; // first, so that a change on the way is seen in the next pass
        ArrangeChildren();
        for (int i = 0; i < children.Count; i++) if (children[i].active) children[i].Arrange();
    }

    protected virtual void ArrangeChildren()
    {
        for (int i = 0; i < children.Count; i++) if (children[i].active) ArrangeFreely(children[i]);
    }

    /// <summary>Gives a child its size, and leaves it where it is.</summary>
    protected void ArrangeFreely(Node child)
    {
        if (child.fills) child.Position = Vector2.Zero;
        child.GiveSize(child.fills ? size : child.WantedSize(float.PositiveInfinity));
    }
}
