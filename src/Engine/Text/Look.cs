using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>What tags have made of some letters; null is what the style says.</summary>
sealed record Look
{
    public static readonly Look Plain = new();

    /// <summary>The letters' size as a share of the text's.</summary>
    public float Size { get; init; } = 1;
    public NamedFont? Font { get; init; }
    public SKColor? Colour { get; init; }
    public float Alpha { get; init; } = 1;
    public bool Bold { get; init; }
    public bool Underlined { get; init; }
    public string? Link { get; init; }

    /// <summary>Set where a picture stands for a single letter.</summary>
    public string? SpriteName { get; init; }
    public Picture? Sprite { get; init; }
}
