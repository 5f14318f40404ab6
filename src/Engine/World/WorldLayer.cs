using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// Holds what lives in world units: (0, 0) is the middle, y points up, a unit is 100 pixels. Its children stand where
/// their <see cref="Node.At"/> says; what they hold is measured in pixels, as everywhere.
/// </summary>
public class WorldLayer : Node
{
    public const float PixelsPerUnit = 100;

    public static Vector2 ToPixels(Vector2 point) => new(point.X * PixelsPerUnit, -point.Y * PixelsPerUnit);
    public static Vector2 FromPixels(Vector2 pixels) => new(pixels.X / PixelsPerUnit, -pixels.Y / PixelsPerUnit);

    /// <summary>The point of the world that shows at a point of the stage.</summary>
    public Vector2 StageToWorld(Vector2 point) => FromPixels(FromStage(point));

    /// <summary>Something in the world looks different.</summary>
    internal Action? ContentChanged { get; set; }

    protected override void OnContentChanged() => ContentChanged?.Invoke();

    protected override void ArrangeChildren()
    {
        base.ArrangeChildren();
        for (int i = 0; i < Children.Count; i++) Children[i].StandInWorld();
    }

    /// <summary>Draws the world as a camera sees it that shows it in a box of that size.</summary>
    internal void Paint(Painter painter, Camera camera, Vector2 box)
    {
        var place = Matrix3x2.CreateScale(camera.Zoom(box.Y)) * Matrix3x2.CreateTranslation(camera.Middle(box));
        var outer = painter.Enter(place, 1);
        PaintContent(painter);
        painter.Leave(outer);
    }
}
