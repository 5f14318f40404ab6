using System.Numerics;

namespace Quenmara;

/// <summary>Where cards lie, how large, and how far it is from one to the next.</summary>
public readonly record struct CardsPlace(Box Place, float Scale, Vector2 Pitch);
