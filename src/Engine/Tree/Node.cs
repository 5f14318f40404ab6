using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// Everything on the screen: a place in its parent, and children that are drawn over it in their order.
/// What the author doesn't set of a size, the content decides.
/// </summary>
public partial class Node
{
    readonly List<Node> children = [];
    Vector2 position;
    Vector2 size;
    Vector2 ownSize = new(float.NaN); // what the author leaves open is no number
    Vector2 pivot = new(0.5f, 0.5f);
    Vector2 scale = Vector2.One;
    float rotation;
    float alpha = 1;
    bool active = true;
    Matrix3x2 matrix = Matrix3x2.Identity;
    bool matrixIsOld;

    /// <summary>For tests and tools; the game never looks a node up by it.</summary>
    public string? Name { get; set; }

    public Node? Parent { get; private set; }

    /// <summary>The stage that shows this node, none while the node hangs in no tree.</summary>
    public Stage? Stage { get; private set; }

    public IReadOnlyList<Node> Children
    {
        get => children;
        set
        {
            foreach (var child in children.ToArray()) child.Destroy();
            foreach (var child in value) Add(child);
        }
    }

    // ---- where it is

    /// <summary>The upper left corner in the parent.</summary>
    public Vector2 Position
    {
        get => position;
        set { if (position != value) { position = value; Moved(); } }
    }

    public float X { get => position.X; set => Position = new(value, position.Y); }
    public float Y { get => position.Y; set => Position = new(position.X, value); }

    /// <summary>The present size. What is set here is the author's; a layout may give the node more.</summary>
    public Vector2 Size { get => size; set => SetOwnSize(value); }
    public float Width { get => size.X; set => SetOwnSize(new(value, ownSize.Y)); }
    public float Height { get => size.Y; set => SetOwnSize(new(ownSize.X, value)); }

    /// <summary>Position and size at once.</summary>
    public Box Place
    {
        get => new(position.X, position.Y, size.X, size.Y);
        set { Position = value.Position; Size = value.Size; }
    }

    /// <summary>The point that scaling and turning leave where it is, as a share of the size.</summary>
    public Vector2 Pivot { get => pivot; set { pivot = value; Moved(); } }

    public float Scale { get => scale.X; set => Scale2 = new(value, value); }
    public Vector2 Scale2 { get => scale; set { if (scale != value) { scale = value; Moved(); } } }

    /// <summary>Clockwise, in degrees.</summary>
    public float Rotation { get => rotation; set { if (rotation != value) { rotation = value; Moved(); } } }

    /// <summary>Opacity from 0 to 1, shared by all children.</summary>
    public float Alpha { get => alpha; set { if (alpha != value) { alpha = value; ShowsElsewhere(); } } }

    /// <summary>Its own flag; an inactive node is not there: not drawn, not hit, not stepped, not laid out.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Parent?.ContentResized();
            Parent?.Changed();
        }
    }

    /// <summary>Active itself and with all its parents, in a tree that is shown.</summary>
    public bool ActiveInTree
    {
        get
        {
            if (Stage == null) return false;
            for (var node = this; node != null; node = node.Parent) if (!node.active) return false;
            return true;
        }
    }

    // ---- pointer

    /// <summary>The pointer stops here: what lies below gets nothing.</summary>
    public bool Solid { get; set; }

    /// <summary>False lets the pointer through this node and everything in it.</summary>
    public bool Touchable { get; set; } = true;

    // ---- the tree

    public void Add(Node child) => Insert(child, children.Count);

    public void Insert(Node child, int index)
    {
        if (child.Stage != Stage) child.Detach();
        else child.Unlink(); // it stays on its stage: what it does goes on, a drag too
        children.Insert(Math.Min(index, children.Count), child);
        child.Parent = this;
        if (Stage != null && child.Stage == null) child.Enter(Stage);
        ContentResized();
        Changed();
    }

    /// <summary>In front of all others that its parent holds.</summary>
    public void MoveToLast()
    {
        var siblings = Parent!.children;
        if (siblings[^1] == this) return;
        siblings.Remove(this);
        siblings.Add(this);
        Parent.ContentResized();
        Parent.Changed();
    }

    /// <summary>Hangs the node into another parent; on the screen it stays where it is, as large as it is.</summary>
    public void MoveTo(Node parent)
    {
        var aside = new Vector2(1000, 0); // long enough that rounding doesn't turn or stretch the node
        Vector2 corner = ToStage(Vector2.Zero), along = ToStage(aside);
        parent.Add(this);
        var here = ToParent(aside) - ToParent(Vector2.Zero);
        var wanted = parent.FromStage(along) - parent.FromStage(corner);
        Scale2 *= MathF.Round(wanted.Length() / here.Length(), 4);
        Rotation += MathF.Round((MathF.Atan2(wanted.Y, wanted.X) - MathF.Atan2(here.Y, here.X)) * 180 / MathF.PI, 2);
        Position += parent.FromStage(corner) - ToParent(Vector2.Zero);
    }

    /// <summary>Takes the node out of its parent; it can be added again.</summary>
    public void Detach()
    {
        if (Parent == null) return;
        if (Stage != null) Leave();
        Unlink();
    }

    void Unlink()
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        Parent = null;
        parent.ContentResized();
        parent.Changed();
    }

    /// <summary>Takes the node out for good, with all that it holds.</summary>
    public void Destroy()
    {
        Detach();
        for (int i = children.Count - 1; i >= 0; i--) children[i].Destroy();
        OnDestroy();
    }

    /// <summary>The first node of a class below this one, inactive ones included.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var child in children)
            if ((child as T ?? child.Find<T>()) is { } found) return found;
        return null;
    }

    public IEnumerable<T> FindAll<T>() where T : class
    {
        foreach (var child in children)
        {
            if (child is T found) yield return found;
            foreach (var deeper in child.FindAll<T>()) yield return deeper;
        }
    }

    internal void Show(Stage stage) => Enter(stage);

    void Enter(Stage stage)
    {
        Stage = stage;
        stage.Entered(this);
        OnEnter();
        for (int i = 0; i < children.Count; i++) if (children[i].Stage == null) children[i].Enter(stage); // OnEnter may have added some
    }

    void Leave()
    {
        for (int i = 0; i < children.Count; i++) children[i].Leave();
        OnLeave();
        Stage!.Left(this);
        Stage = null;
    }

    /// <summary>The node has come onto a stage.</summary>
    protected virtual void OnEnter() { }

    /// <summary>The node is about to leave its stage.</summary>
    protected virtual void OnLeave() { }

    /// <summary>Gives back what the node owns beyond its children.</summary>
    protected virtual void OnDestroy() { }

    // ---- places

    public Matrix3x2 Matrix
    {
        get
        {
            if (!matrixIsOld) return matrix;
            matrixIsOld = false;
            if (scale == Vector2.One && rotation == 0) return matrix = Matrix3x2.CreateTranslation(position);
            var middle = pivot * size;
            return matrix = Matrix3x2.CreateTranslation(-middle)
                * Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateRotation(rotation * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(middle + position);
        }
    }

    /// <summary>From this node to the stage.</summary>
    internal Matrix3x2 StageMatrix
    {
        get
        {
            var all = Matrix;
            for (var node = Parent; node != null; node = node.Parent) all *= node.Matrix;
            return all;
        }
    }

    /// <summary>From a point of this node to the stage, 1920 x 1080.</summary>
    public Vector2 ToStage(Vector2 point)
    {
        for (var node = this; node != null; node = node.Parent) point = node.ToParent(point);
        return point;
    }

    public Vector2 FromStage(Vector2 point) => FromParent(Parent?.FromStage(point) ?? point);

    /// <summary>The upright box on the stage that holds the whole node.</summary>
    public Box StageBox => Box.Around(ToStage(Vector2.Zero), ToStage(new(size.X, 0)), ToStage(new(0, size.Y)), ToStage(size));

    public Vector2 ToParent(Vector2 point) => Vector2.Transform(point, Matrix);

    public Vector2 FromParent(Vector2 point) =>
        Matrix3x2.Invert(Matrix, out var inverse) ? Vector2.Transform(point, inverse) : new(float.NaN);

    /// <summary>The topmost solid node under a point of this node: one that it holds, or itself.</summary>
    protected internal virtual Node? Hit(Vector2 point)
    {
        if (!active || !Touchable || !LetsIn(point)) return null;
        for (int i = children.Count - 1; i >= 0; i--)
            if (children[i].Hit(children[i].FromParent(point)) is { } hit) return hit;
        return Solid && Covers(point) ? this : null;
    }

    /// <summary>Whether a point of this node, in its own measure, belongs to it.</summary>
    public virtual bool Covers(Vector2 point) => new Box(0, 0, size.X, size.Y).Contains(point);

    /// <summary>Whether a point can reach the children; a view that cuts off its content says no outside of it.</summary>
    protected internal virtual bool LetsIn(Vector2 point) => true;

    void Moved()
    {
        matrixIsOld = true;
        ShowsElsewhere();
    }

    /// <summary>The node itself looks as before: only what holds it has changed.</summary>
    void ShowsElsewhere()
    {
        if (Parent != null) Parent.Changed();
        else Stage?.Redraw();
    }

    /// <summary>Something looks different: the frame is drawn again, and so is every kept image that holds this node.</summary>
    public void Changed()
    {
        for (var node = this; node != null; node = node.Parent) node.OnContentChanged();
        Stage?.Redraw();
    }

    protected virtual void OnContentChanged() { }
}
