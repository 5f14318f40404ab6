using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>What the font tag of a text switches to. A colour tag beside it keeps its colour.</summary>
public sealed record NamedFont(Font Font, SKColor Colour, SKColor? Outline);
