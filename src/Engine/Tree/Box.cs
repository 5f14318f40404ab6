using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A rectangle by its upper left corner and its size.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Middle => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < Right && point.Y < Bottom;

    /// <summary>The upright box that holds this one as the matrix moves it.</summary>
    public Box Through(in Matrix3x2 matrix) => Around(
        Vector2.Transform(Position, matrix), Vector2.Transform(new(Right, Y), matrix),
        Vector2.Transform(new(X, Bottom), matrix), Vector2.Transform(new(Right, Bottom), matrix));

    /// <summary>The upright box that holds four corners.</summary>
    public static Box Around(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var size = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)) - low;
        return new(low.X, low.Y, size.X, size.Y);
    }

    public static implicit operator SKRect(Box box) => new(box.X, box.Y, box.Right, box.Bottom);
}
