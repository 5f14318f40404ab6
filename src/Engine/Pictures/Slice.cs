namespace Quenmara.Engine;

/// <summary>
/// How a drawing stretches: its corners, in units of the drawing, keep their shape at <see cref="Scale"/> times their
/// size, and what lies between them fills the rest.
/// </summary>
public readonly record struct Slice(float Left, float Top, float Right, float Bottom, float Scale = 1)
{
    /// <summary>The whole drawing is scaled as it is.</summary>
    public static readonly Slice None;

    public static Slice All(float inset, float scale = 1) => new(inset, inset, inset, inset, scale);

    /// <summary>Scaled to the height, stretched sideways only.</summary>
    public static Slice Sideways(float inset) => new(inset, 0, inset, 0, 0);

    /// <summary>Scaled to the width, stretched in height only.</summary>
    public static Slice Upright(float inset) => new(0, inset, 0, inset, 0);
}
