/*
 * Prepares one flight clip per lane for an opponent's bolt and gives the base class the clip of
 * its own lane. The clips are built once by Flight and shared by all bolts; the constructor only
 * picks one and puts a Bolt beside the animator. A clip carries the bolt past the field rows to
 * the hero, and its events report the way in the order of TriggerType, from Init at 0 s to Hit on
 * arrival.
 */
using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara;

/// <summary>The bolt that an opponent sends down its lane, past the player's minions, at the hero.</summary>
public sealed class OpponentMinionAttackAnimatorController : AnimatorController
{
    public enum TriggerType : byte { Init, Start, Row0, Row1, Row2, Hit, Count }

    public const string OpponentMinionAttackAnimationName = "MatchThreeOpponentMinionAttack";

    /// <summary>How long an attack still flies when it has reached the first row.</summary>
    public const float SecondsFromRow0ToHit = Arrival - FirstRow;

    // In seconds.
    const float Start = 0.14f, FirstRow = 0.24f, BetweenRows = 0.08f, Arrival = 0.66f;

    /// <summary>By lane; all have the same name.</summary>
    static readonly ImmutableArray<Clip> clips = [.. from lane in Enumerable.Range(0, CombatManager.LaneCount) select Flight((uint)lane)];

    public OpponentMinionAttackAnimatorController(Element.ElementType element, uint lane) : base(clips[(int)lane]) => Children = [new Bolt(element), animator];

    public static void CheckClips() => Check<TriggerType>(clips);

    static Clip Flight(uint lane)
    {
        var chest = Battleground.Chest(lane);
        // Offsets from the lane's chest, where the tracks have their zero. Index 2 is read below,
        // so there must be at least three rows.
        Vector2[] rows = [.. from row in Enumerable.Range(0, CombatManager.RowCount) select Battleground.Field(lane, (uint)row).Middle - chest];
        var hero = Battleground.Hero - chest;
        // 0.24 + 2 * 0.08 = 0.40 s. Row1 has no key of its own: its event at 0.32 s falls halfway
        // along the even stretch from row 0 to row 2.
        float lastRow = FirstRow + 2 * BetweenRows;
        return new(OpponentMinionAttackAnimationName, Arrival + 0.06f)
        {
            Tracks =
            [
                new(Channel.X, [new(Start, 0, Ease.In), new(FirstRow, rows[0].X, Ease.Line), new(lastRow, rows[2].X, Ease.Line), new(Arrival, hero.X)]),
                new(Channel.Y, [new(Start, 0), new(FirstRow, rows[0].Y, Ease.Line), new(lastRow, rows[2].Y, Ease.Out), new(Arrival, hero.Y)]),
                new(Channel.Rotation, [new(0, 180), new(lastRow, 180), new(lastRow + 0.1f, 360 + Battleground.Angle(hero - rows[2]))]),
                new(Channel.Scale, [new(0, 0.3f, Ease.Out), new(Start, 1.25f)]),
                new(Channel.Alpha, [new(0, 0), new(Start, 1), new(Arrival, 1), new(Arrival + 0.06f, 0)]),
            ],
            Events =
            [
                new(0, (int)TriggerType.Init), new(Start, (int)TriggerType.Start), new(FirstRow, (int)TriggerType.Row0),
                new(FirstRow + BetweenRows, (int)TriggerType.Row1), new(lastRow, (int)TriggerType.Row2), new(Arrival, (int)TriggerType.Hit),
            ],
        };
    }
}
