using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// A window onto content that is longer than it: dragged, thrown, turned by the wheel, and soft at its ends. A drag that
/// begins on a button inside scrolls too, and the button isn't clicked.
/// </summary>
public class ScrollView : Node, IDragHandler, IWheelHandler, IStep
{
    const float WheelStep = 140;
    const float WheelHaste = 14;     // of the way each second, as an exponent
    const float ReturnHaste = 12;    // of the spring that pulls content back to its end
    const float MeasuringHaste = 10; // how quickly the velocity of a drag follows the pointer
    const float Rest = 1;            // units a second below which content stands still

    Node? content;
    float offset, end;
    float draggedTo, draggedFrom;
    float? wheelTarget;
    bool isDragged, offsetIsNew;

    public ScrollView() => Solid = true;

    /// <summary>As wide as the view and as high as it needs, or the other way round.</summary>
    public Node? Content
    {
        get => content;
        set
        {
            content?.Destroy();
            content = value;
            if (value != null) Add(value);
        }
    }

    /// <summary>Scrolls to the right, not down.</summary>
    public bool Sideways { get; init; }

    /// <summary>How far the content has moved on, from 0 to <see cref="End"/>; for moments beyond them.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            MoveTo(value);
            (Velocity, wheelTarget) = (0, null);
            if (value >= 0 && value <= end) return;
            offsetIsNew = true;
            ContentResized(); // the end may not be known yet
        }
    }

    /// <summary>The offset at the end of the content, 0 if all of it is in view.</summary>
    public float End => end;

    /// <summary>In units a second, onwards positive.</summary>
    public float Velocity { get; set; }

    /// <summary>The share of the velocity that is left after a second.</summary>
    public float DecelerationRate { get; set; } = 0.135f;

    int Axis => Sideways ? 0 : 1;

    protected internal override bool LetsIn(Vector2 point) => Covers(point);

    // ---- layout

    protected override Vector2 Measure(float room) => content?.WantedSize(Sideways ? float.PositiveInfinity : room) ?? Vector2.Zero;

    protected override void ArrangeChildren()
    {
        for (int i = 0; i < Children.Count; i++) if (Children[i] is { Active: true } child && child != content) ArrangeFreely(child);
        if (content == null) return;
        content.GiveSize(Sideways
            ? new(content.WantedSize(float.PositiveInfinity).X, content.HasHeight ? content.Height : Height)
            : new(content.HasWidth ? content.Width : Width, content.WantedHeight(content.HasWidth ? content.Width : Width)));
        float newEnd = MathF.Max(0, content.Size[Axis] - Size[Axis]);
        bool staysIn = (newEnd != end || offsetIsNew) && !isDragged;
        (end, offsetIsNew) = (newEnd, false);
        MoveTo(staysIn ? Math.Clamp(offset, 0, end) : offset);
    }

    void MoveTo(float value)
    {
        offset = value;
        var place = Vector2.Zero;
        place[Axis] = -offset;
        if (content != null) content.Position = place;
    }

    // ---- drag and wheel

    public virtual bool CanDrag(PointerEvent e) => end > 0;

    public virtual void OnBeginDrag(PointerEvent e)
    {
        isDragged = true;
        (Velocity, wheelTarget) = (0, null);
        draggedTo = draggedFrom = offset;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        draggedTo -= (FromStage(e.Position) - FromStage(e.Position - e.Delta))[Axis];
        MoveTo(Soft(draggedTo));
    }

    public virtual void OnEndDrag(PointerEvent e) => isDragged = false;

    public void OnWheel(PointerEvent e)
    {
        if (e.Dragging || end == 0) return; // what hangs on the pointer would lose its place
        wheelTarget = Math.Clamp((wheelTarget ?? offset) - e.Wheel * WheelStep, 0, end);
        Velocity = 0;
    }

    /// <summary>Beyond its ends the content follows the pointer ever less, up to half of the view.</summary>
    float Soft(float wanted)
    {
        float inside = Math.Clamp(wanted, 0, end), beyond = wanted - inside;
        return inside + beyond / (1 + 2 * MathF.Abs(beyond) / Size[Axis]);
    }

    // ---- motion

    public void Step(FrameTime time)
    {
        if (time.Delta <= 0) return;
        if (isDragged) MeasureVelocity(time.Delta);
        else if (IsCaught) (Velocity, wheelTarget) = (0, null);
        else if (wheelTarget is { } target) FollowWheel(target, time.Delta);
        else if (offset < 0 || offset > end) SpringBack(time.Delta);
        else if (Velocity != 0) Glide(time.Delta);
    }

    /// <summary>A press on moving content holds it.</summary>
    bool IsCaught => (Velocity != 0 || wheelTarget != null) && Stage!.pointer is { WasPressed: true } pointer && Covers(FromStage(pointer.Position));

    void MeasureVelocity(float seconds)
    {
        Velocity = float.Lerp(Velocity, (offset - draggedFrom) / seconds, MathF.Min(1, MeasuringHaste * seconds));
        draggedFrom = offset;
    }

    void FollowWheel(float target, float seconds)
    {
        float left = (offset - target) * MathF.Exp(-WheelHaste * seconds);
        if (MathF.Abs(left) < 0.5f) (left, wheelTarget) = (0, null);
        MoveTo(target + left);
    }

    void Glide(float seconds)
    {
        Velocity *= MathF.Pow(DecelerationRate, seconds);
        if (MathF.Abs(Velocity) < Rest) Velocity = 0;
        MoveTo(offset + Velocity * seconds);
    }

    /// <summary>A spring that comes to rest without swinging, worked out exactly, so that it is the same at every frame rate.</summary>
    void SpringBack(float seconds)
    {
        float rest = offset < 0 ? 0 : end, beyond = offset - rest;
        float pull = Velocity + ReturnHaste * beyond, left = MathF.Exp(-ReturnHaste * seconds);
        float next = (beyond + pull * seconds) * left;
        Velocity = (Velocity - ReturnHaste * pull * seconds) * left;
        bool isBack = MathF.Abs(next) < 0.5f && MathF.Abs(Velocity) < ReturnHaste || next * beyond < 0;
        if (isBack) (next, Velocity) = (0, 0);
        MoveTo(rest + next);
    }

    // ---- drawing

    protected override void PaintContent(Painter painter)
    {
        Draw(painter);
        painter.Clip(new(0, 0, Width, Height));
        var outer = painter.Enter(ToWholePixels(painter.Scale), 1);
        PaintChildren(painter);
        painter.Leave(outer);
        painter.Unclip();
    }

    /// <summary>Content moves by whole pixels: letters and pictures, each rounded for itself, would tremble against each other.</summary>
    Matrix3x2 ToWholePixels(float scale)
    {
        var shift = Vector2.Zero;
        shift[Axis] = offset - MathF.Round(offset * scale) / scale;
        return Matrix3x2.CreateTranslation(shift);
    }
}
