using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Which part of a world shows: around which point, and half its height, in world units.</summary>
public readonly record struct Camera(float X, float Y, float Size)
{
    /// <summary>The size at which a world shows on the whole stage as large as it was drawn.</summary>
    public const float FullSize = 5.4f;

    public static readonly Camera Full = new(0, 0, FullSize);

    public Vector2 Position => new(X, Y);

    /// <summary>How large a pixel of the world shows in a box of that height.</summary>
    internal float Zoom(float height) => height / (2 * Size * WorldLayer.PixelsPerUnit);

    /// <summary>Where the world's middle lies in a box.</summary>
    internal Vector2 Middle(Vector2 box) => box / 2 - WorldLayer.ToPixels(Position) * Zoom(box.Y);
}
