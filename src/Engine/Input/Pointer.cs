using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// Mouse or finger. The host reports what happens; at the start of the next frame it reaches the nodes, always in this
/// order: press, hold, begin drag, drag, drop, end drag, release, click. Upper layers come first, and a solid node lets
/// nothing through. Where another node takes the drag (a list with buttons), the pressed one is released as it begins.
/// </summary>
public sealed class Pointer(Stage stage)
{
    enum Kind : byte { Move, Press, Release, Wheel }

    readonly record struct Report(Kind Kind, Vector2 Position, float Wheel);

    /// <summary>How long a press stands still until it is a hold.</summary>
    public const float HoldSeconds = 0.5f;

    readonly List<Report> reports = [];
    readonly PointerEvent happening = new();
    Node? pressed;
    IPointerHandler? presser;
    IDragHandler? dragger;
    IHoldHandler? holder;
    bool wasHeld, isThere;

    /// <summary>How far, on the stage, a press may wander and still be a click.</summary>
    public float DragThreshold { get; set; } = 10;

    public Vector2 Position { get; private set; }
    public bool IsDown { get; private set; }

    /// <summary>A press began in this frame, anywhere.</summary>
    public bool WasPressed { get; private set; }

    /// <summary>What is being dragged, none before the pointer has left the threshold.</summary>
    public Node? Dragged => happening.Dragged;

    /// <summary>What lies under the pointer and takes presses. While something is held, nothing else answers.</summary>
    public Node? Over { get; private set; }

    /// <summary>What would take the dragged thing if it were dropped now.</summary>
    public Node? Aim { get; private set; }

    /// <summary>What the mouse should look like now.</summary>
    public Cursor Cursor => (Over as IPointerHandler)?.Cursor ?? Cursor.Arrow;

    public void Move(Vector2 position) => reports.Add(new(Kind.Move, position, 0));
    public void Press(Vector2 position) => reports.Add(new(Kind.Press, position, 0));
    public void Release(Vector2 position) => reports.Add(new(Kind.Release, position, 0));
    public void Wheel(Vector2 position, float turn) => reports.Add(new(Kind.Wheel, position, turn));

    /// <summary>The topmost solid node under a point of the stage.</summary>
    public Node? Hit(Vector2 point) => stage.root.Hit(stage.root.FromParent(point));

    internal void Dispatch()
    {
        for (int i = 0; i < reports.Count; i++) Handle(reports[i]);
        reports.Clear();
        if (holder != null && stage.time.Now - happening.PressedSince >= HoldSeconds)
        {
            var held = holder;
            holder = null;
            wasHeld = true;
            held.OnHold(happening);
        }
    }

    /// <summary>What has moved, or opened, may lie under the resting pointer now.</summary>
    internal void EndFrame()
    {
        WasPressed = false;
        if (isThere && stage.NeedsDrawing) SetOver(Hit(Position));
    }

    internal void Forget(Node node)
    {
        if (Over == node) Over = null;
        if (Aim == node) Aim = null;
        if (pressed == node) pressed = null;
        if (presser == node) presser = null;
        if (holder == node) holder = null;
        if (dragger == node) dragger = null;
        if (happening.Dragged == node) happening.Dragged = null;
    }

    void Handle(Report report)
    {
        happening.Delta = report.Position - Position;
        happening.Position = Position = report.Position;
        isThere = true;
        var hit = Hit(Position);
        SetOver(hit);
        switch (report.Kind)
        {
            case Kind.Press: OnPress(hit); break;
            case Kind.Move: OnMove(hit); break;
            case Kind.Release: OnRelease(hit); break;
            case Kind.Wheel:
                happening.Wheel = report.Wheel;
                Upward<IWheelHandler>(hit)?.OnWheel(happening);
                break;
        }
    }

    void SetOver(Node? hit)
    {
        var handler = Upward<IPointerHandler>(hit);
        if (IsDown && handler != presser) handler = null;
        if (handler == Over as IPointerHandler) return;
        var before = Over as IPointerHandler;
        Over = handler as Node;
        before?.OnPointerOver(false);
        handler?.OnPointerOver(true);
    }

    void OnPress(Node? hit)
    {
        WasPressed = IsDown = true;
        wasHeld = false;
        happening.PressedAt = Position;
        happening.PressedSince = stage.time.Now;
        happening.Dragged = null;
        pressed = hit;
        holder = Upward<IHoldHandler>(hit);
        presser = Upward<IPointerHandler>(hit);
        dragger = null;
        stage.keyboard.Leave(hit);
        presser?.OnPointerDown(happening);
    }

    void OnMove(Node? hit)
    {
        if (!IsDown) return;
        if (happening.Dragged == null && pressed != null && Vector2.Distance(Position, happening.PressedAt) > DragThreshold) BeginDrag();
        dragger?.OnDrag(happening);
        Aim = dragger == null ? null : DropPlaceFrom(hit) as Node;
    }

    void BeginDrag()
    {
        holder = null;
        for (var node = pressed; node != null; node = node.Parent)
        {
            if (node is not IDragHandler found || !found.CanDrag(happening)) continue;
            dragger = found;
            happening.Dragged = node;
            found.OnBeginDrag(happening);
            if (presser != found as IPointerHandler) ReleaseEarly();
            return;
        }
        pressed = null; // nobody drags: a later move need not ask again
    }

    void ReleaseEarly()
    {
        var released = presser;
        presser = null;
        released?.OnPointerUp(happening);
    }

    void OnRelease(Node? hit)
    {
        if (!IsDown) return;
        IsDown = false;
        holder = null;
        if (dragger != null)
        {
            DropPlaceFrom(hit)?.OnDrop(happening);
            dragger?.OnEndDrag(happening);
        }
        var released = presser;
        released?.OnPointerUp(happening);
        bool clicked = !wasHeld && dragger == null && Upward<IPointerHandler>(hit) == released;
        if (clicked && released == presser) released?.OnPointerClick(happening);
        Clear();
    }

    /// <summary>The first from the node upwards that wants what is being dragged.</summary>
    IDropHandler? DropPlaceFrom(Node? node)
    {
        for (; node != null; node = node.Parent) if (node is IDropHandler place && place.TakesDrop(happening)) return place;
        return null;
    }

    /// <summary>Ends the press here and now: nothing is dropped or clicked.</summary>
    public void LetGo()
    {
        var (endedDrag, released) = (dragger, presser);
        Clear();
        endedDrag?.OnEndDrag(happening);
        released?.OnPointerUp(happening);
    }

    void Clear()
    {
        IsDown = false;
        happening.Dragged = Aim = null;
        (pressed, presser, dragger, holder) = (null, null, null, null);
    }

    static T? Upward<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent) if (node is T found) return found;
        return null;
    }
}
