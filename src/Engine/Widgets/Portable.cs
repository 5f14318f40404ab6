using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// Can be picked up and dropped on a <see cref="DropPlace"/>. Its look follows the pointer over everything else, and a pale
/// one keeps its place; where nobody takes it, it flies back. In a list a pull along the list scrolls, unless the press was
/// held for a moment first; a pull out of the list picks up at once.
/// </summary>
public abstract class Portable : Node, IPointerHandler, IDragHandler
{
    /// <summary>How long a press must last until a pull along its list picks up.</summary>
    public const double SecondsUntilPickUp = 0.14;

    const float PaleAlpha = 0.4f;

    Carried? carried;
    Rising? rising;

    protected Portable() => Solid = true;

    /// <summary>It hangs on the pointer, and not on its way back.</summary>
    public bool IsCarried => carried is { IsGoingBack: false };

    protected virtual bool CanBePickedUp => true;

    protected virtual void OnPickedUp() { }

    public virtual void OnPointerDown(PointerEvent e) { }

    public virtual void OnPointerUp(PointerEvent e) { }

    public virtual void OnPointerClick(PointerEvent e) { }

    /// <summary>It answers the mouse before it is pressed, like a button.</summary>
    void IPointerHandler.OnPointerOver(bool isOver)
    {
        if (isOver && rising == null) Add(rising = new());
        rising?.Rise(isOver);
    }

    bool IDragHandler.CanDrag(PointerEvent e) => CanBePickedUp && (IsPulledOut(e) || Stage!.time.Now - e.PressedSince > SecondsUntilPickUp);

    bool IsPulledOut(PointerEvent e)
    {
        if (ListAround() is not { End: > 0 } list) return true;
        var way = Vector2.Abs(e.Position - e.PressedAt);
        return list.Sideways ? way.Y > way.X : way.X > way.Y;
    }

    ScrollView? ListAround()
    {
        for (var node = Parent; node != null; node = node.Parent) if (node is ScrollView list) return list;
        return null;
    }

    void IDragHandler.OnBeginDrag(PointerEvent e)
    {
        PutDown();
        Stage!.root.Add(carried = new(this, e.PressedAt));
        carried.Follow(e.Position);
        Changed();
        OnPickedUp();
    }

    void IDragHandler.OnDrag(PointerEvent e) => carried?.Follow(e.Position);

    void IDragHandler.OnEndDrag(PointerEvent e) => carried?.GoBack();

    /// <summary>Back in its place at once, whether it hung on the pointer or was on its way.</summary>
    public void PutDown()
    {
        if (carried == null) return;
        carried.Destroy();
        carried = null;
        Changed();
    }

    protected override void OnLeave() => PutDown();

    protected override void PaintContent(Painter painter)
    {
        if (carried == null)
        {
            base.PaintContent(painter);
            return;
        }
        var outer = painter.Enter(Matrix3x2.Identity, PaleAlpha);
        base.PaintContent(painter);
        painter.Leave(outer);
    }

    /// <summary>What follows the pointer.</summary>
    protected virtual void PaintLook(Painter painter) => base.PaintContent(painter);

    /// <summary>The look that follows the pointer, a little larger, as what is held up is nearer.</summary>
    sealed class Carried : Node, IStep
    {
        const float SecondsUp = 0.08f, SecondsBack = 0.2f;
        const float Growth = 0.12f;

        readonly Portable original;
        readonly Vector2 pressedAt;
        Vector2 shift;
        Vector2? droppedAt;
        float up, back;

        public Carried(Portable original, Vector2 pressedAt)
        {
            (this.original, this.pressedAt) = (original, pressedAt);
            Touchable = false; // what lies below gets the drop
        }

        public bool IsGoingBack => droppedAt != null;

        public void Follow(Vector2 pointer) => Show(pointer - pressedAt);

        public void GoBack() => droppedAt ??= shift;

        void Show(Vector2 newShift)
        {
            shift = newShift;
            Changed();
        }

        public void Step(FrameTime time)
        {
            if (!original.ActiveInTree) back = 1;
            else if (droppedAt is { } from)
            {
                back += time.Delta / SecondsBack;
                up = 1 - Ease.Soft.At(MathF.Min(1, back));
                Show(from * up);
            }
            else if (up < 1)
            {
                up = MathF.Min(1, up + time.Delta / SecondsUp);
                Changed();
            }
            if (back >= 1) original.PutDown();
        }

        protected override void Draw(Painter painter)
        {
            var outer = painter.Enter(original.StageMatrix * Matrix3x2.CreateTranslation(shift), 1);
            var held = painter.Enter(Matrix3x2.CreateScale(1 + Growth * up, original.Size / 2), 1);
            original.PaintLook(painter);
            painter.Leave(held);
            painter.Leave(outer);
        }
    }
}
