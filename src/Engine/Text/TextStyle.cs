using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>How a text looks where its tags say nothing else.</summary>
public sealed record TextStyle
{
    public Font Font { get; init; } = Font.Medium;

    /// <summary>The height of a letter with room above and below, as all fonts count it; a capital has 71 % of it.</summary>
    public float Size { get; init; } = 28;

    public SKColor Colour { get; init; } = SKColors.Black;

    /// <summary>The colour at the feet of the letters, into which theirs goes over; none for letters of one colour.</summary>
    public SKColor? Shade { get; init; }

    /// <summary>The colour around the letters, none for plain ones.</summary>
    public SKColor? Outline { get; init; }

    /// <summary>How wide the outline is, as a share of the size. Half of it lies under the letters.</summary>
    public float OutlineWidth { get; init; } = 0.2f;

    /// <summary>The distance of two lines; at 1 they stand as close as accents allow.</summary>
    public float LineSpacing { get; init; } = 1;
}
