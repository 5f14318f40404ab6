using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Shows where a view stands in its content; its thumb can be dragged. Stands anywhere beside the view.</summary>
public sealed class ScrollBar : Node, IPointerHandler, IDragHandler, IWheelHandler
{
    const string Track = "Kit/ScrollTrack", Thumb = "Kit/ScrollThumb";
    const float UsualThickness = 28;
    const float ShortestThumb = 90;
    static readonly Slice trackSlice = Slice.Upright(20), thumbSlice = Slice.Upright(32);

    readonly ScrollView view;
    float grip; // where on the thumb the pointer holds it

    public ScrollBar(ScrollView view)
    {
        this.view = view;
        Solid = true;
    }

    int Axis => view.Sideways ? 0 : 1;
    float Length => Size[Axis];
    float ThumbLength => MathF.Min(Length, MathF.Max(ShortestThumb, Length * view.Size[Axis] / (view.Size[Axis] + view.End)));
    float ThumbPlace => view.End == 0 ? 0 : Math.Clamp(view.Offset / view.End, 0, 1) * (Length - ThumbLength);

    protected override Vector2 Measure(float room) => new(UsualThickness, UsualThickness);

    /// <summary>Beside the thumb the press brings it to the pointer.</summary>
    public void OnPointerDown(PointerEvent e)
    {
        grip = FromStage(e.Position)[Axis] - ThumbPlace;
        if (grip >= 0 && grip < ThumbLength) return;
        grip = ThumbLength / 2;
        OnDrag(e);
    }

    public void OnPointerUp(PointerEvent e) { }
    public void OnPointerClick(PointerEvent e) { }
    public void OnBeginDrag(PointerEvent e) { }
    public void OnEndDrag(PointerEvent e) { }

    public void OnDrag(PointerEvent e)
    {
        float free = Length - ThumbLength;
        if (free > 0) view.Offset = Math.Clamp((FromStage(e.Position)[Axis] - grip) / free, 0, 1) * view.End;
    }

    public void OnWheel(PointerEvent e) => view.OnWheel(e);

    /// <summary>Where there is nothing to scroll there is no bar. One that lies is the upright one, mirrored.</summary>
    protected override void Draw(Painter painter)
    {
        if (view.End == 0) return;
        var outer = painter.Enter(view.Sideways ? new Matrix3x2(0, 1, 1, 0, 0, 0) : Matrix3x2.Identity, 1);
        float thickness = Size[1 - Axis];
        Draw(painter, Track, new(0, 0, thickness, Length), trackSlice);
        Draw(painter, Thumb, new(0, ThumbPlace, thickness, ThumbLength), thumbSlice);
        painter.Leave(outer);
    }

    void Draw(Painter painter, string name, Box place, Slice slice)
    {
        if (Stage!.pictures.Find(name) is { } picture) painter.Draw(picture, place, slice);
    }
}
