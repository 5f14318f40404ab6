using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>The colour that a picture is multiplied with, or grey.</summary>
public sealed class Tint
{
    public static readonly Tint Grey = new(SKColorFilter.CreateColorMatrix(
    [
        0.30f, 0.55f, 0.15f, 0, 0,
        0.30f, 0.55f, 0.15f, 0, 0,
        0.30f, 0.55f, 0.15f, 0, 0,
        0, 0, 0, 1, 0,
    ]));

    /// <summary>A little brighter: for what lies under the mouse.</summary>
    public static readonly Tint Light = new(SKColorFilter.CreateColorMatrix(
    [
        1.06f, 0, 0, 0, 0.03f,
        0, 1.06f, 0, 0, 0.03f,
        0, 0, 1.06f, 0, 0.03f,
        0, 0, 0, 1, 0,
    ]));

    internal readonly SKColorFilter filter;

    Tint(SKColorFilter filter) => this.filter = filter;

    public Tint(SKColor colour) : this(SKColorFilter.CreateBlendMode(colour, SKBlendMode.Modulate)) { }
}
