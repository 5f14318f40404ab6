namespace Quenmara.Engine;

/// <summary>
/// Takes what is dropped anywhere on it, and glows while something hangs on the pointer that it would take: weakly at first,
/// fully when that is over it.
/// </summary>
public sealed class DropPlace : Node, IDropHandler, IStep
{
    const float WeakGlow = 0.5f;

    Node? glow;
    bool wasAimedAt;

    public DropPlace() => Solid = true;

    public required Func<Portable, bool> Takes { get; init; }

    public required Action<Portable> Dropped { get; init; }

    /// <summary>Shows only while it would take what is carried. It lies over everything that the place holds.</summary>
    public Node? Glow
    {
        get => glow;
        init
        {
            glow = value;
            if (value == null) return;
            value.Active = value.Touchable = false;
            value.Floats = true;
            value.Alpha = WeakGlow;
        }
    }

    bool IDropHandler.TakesDrop(PointerEvent e) => IsWanted(e.Dragged);

    public void OnDrop(PointerEvent e)
    {
        var thing = (Portable)e.Dragged!;
        thing.PutDown();
        Dropped(thing);
    }

    void IStep.Step(FrameTime time)
    {
        if (glow == null) return;
        bool glows = IsWanted(Stage!.pointer.Dragged);
        if (glows && glow.Parent == null) Add(glow);
        glow.Active = glows;
        bool isAimedAt = Stage.pointer.Aim == this;
        if (isAimedAt == wasAimedAt) return;
        wasAimedAt = isAimedAt;
        glow.Alpha = isAimedAt ? 1 : WeakGlow;
    }

    bool IsWanted(Node? thing) => thing is Portable { IsCarried: true } carried && Takes(carried);
}
