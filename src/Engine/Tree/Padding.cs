/*
 * Sums up the edges: a layout adds Size to what its cells need, takes it off its room, and shifts
 * cells by UpperLeft.
 */
using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Room along the edges of a layout.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }
    public Padding(float sides, float ends) : this(sides, ends, sides, ends) { }

    public float Width => Left + Right;
    public float Height => Top + Bottom;
    public Vector2 Size => new(Width, Height);
    public Vector2 UpperLeft => new(Left, Top);
}
