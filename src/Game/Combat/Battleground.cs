using System.Numerics;

namespace Quenmara;

/// <summary>Where everybody stands: three lanes, in each three fields behind one another, and the opponent to the right.</summary>
public static class Battleground
{
    /// <summary>From lane to lane, and from row to row.</summary>
    public const float LaneHeight = 252, RowWidth = 212;

    public static readonly Vector2 FieldSize = new(190, 209);

    /// <summary>Where a blow at the hero lands.</summary>
    public static readonly Vector2 Hero = new(366, 102);

    public static Box Field(uint lane, uint row) => new(1282 - RowWidth * row, 297 + LaneHeight * lane, FieldSize.X, FieldSize.Y);

    /// <summary>The middle of the opponent's figure.</summary>
    public static Vector2 Chest(uint lane) => new(1584, 372 + LaneHeight * lane);

    /// <summary>At the opponent's head; a number that rises from here stays below the lane above.</summary>
    public static Vector2 Head(uint lane) => new(1594, 348 + LaneHeight * lane);

    /// <summary>
    /// Where the hero's loss pops up: below his health, which one wants to read just then, and between the words of the spawn
    /// bar, which is idle. Three in a row don't cover one another.
    /// </summary>
    public static Vector2 BelowHero(uint lane) => new(345 + 145 * lane, 220);

    public static float Angle(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
}
