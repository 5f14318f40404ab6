/*
 * Prepares the flights of a player's bolt for every pairing of three field rows with five sideways
 * turns, from two lanes left to two lanes right. Flight builds each clip under a name from NameOf,
 * and GetAnimationName gives the same name for a field and its target, which is how a caller finds
 * the right clip. All bolts share the clips.
 */
using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara;

/// <summary>The bolt that a minion of the player's throws at an opponent.</summary>
public sealed class PlayerMinionAttackAnimatorController : AnimatorController
{
    public enum TriggerType : byte { Init, Start, Hit, Count }

    public const string PlayerMinionAttackAnimationNamePrefix = "MatchThreePlayerMinionAttack";

    /// <summary>By the row of the field, then by how far to the right the target stands, from two lanes to the left on.</summary>
    public static readonly ImmutableArray<ImmutableArray<string>> PlayerMinionAttackAnimationNameSuffixes =
    [
        .. from row in new[] { "FirstRow", "SecondRow", "ThirdRow" }
           select ImmutableArray.CreateRange(from way in new[] { "TwoLeft", "OneLeft", "Forward", "OneRight", "TwoRight" } select way + row),
    ];

    const float Aim = 0.08f;

    /// <summary>In pixels a second.</summary>
    const float Speed = 2400;

    /// <summary>
    /// Must stay below the suffixes: static fields are set in the order in which they are written,
    /// and Flight reads the suffixes through NameOf.
    /// </summary>
    static readonly Clip[] clips = [.. from row in Enumerable.Range(0, 3) from turn in Enumerable.Range(-2, 5) select Flight(row, turn)];

    public PlayerMinionAttackAnimatorController(Element.ElementType element) : base(clips) => Children = [new Bolt(element), animator];

    public static Vector2 Start(uint lane, uint row) => Battleground.Field(lane, row).Middle + new Vector2(40, 0);

    /// <summary>
    /// The lanes become int before the subtraction, so that a target to the left gives a negative
    /// turn. From lane 2 to lane 0 the turn is -2, index 0, "TwoLeft". More than two lanes apart is
    /// out of range and throws.
    /// </summary>
    public static string GetAnimationName(CombatField field, CombatOpponentMinion target) => NameOf((int)field.row, (int)target.lane - (int)field.lane);

    static string NameOf(int row, int turn) => PlayerMinionAttackAnimationNamePrefix + PlayerMinionAttackAnimationNameSuffixes[row][turn + 2];

    public static void CheckClips() => Check<TriggerType>(clips);

    static Clip Flight(int row, int turn)
    {
        // Measured in lane 0 and moved by whole lanes, so one clip serves all lanes as long as
        // they lie LaneHeight apart.
        var way = Battleground.Chest(0) - Start(0, (uint)row) + new Vector2(0, turn * Battleground.LaneHeight);
        // The flight time grows with the distance: 960 pixels take 0.08 + 0.08 + 0.4 = 0.56 s.
        float hit = Aim + 0.08f + way.Length() / Speed;
        return new(NameOf(row, turn), hit + 0.06f)
        {
            Tracks =
            [
                new(Channel.X, [new(Aim, 0, Ease.In), new(hit, way.X)]),
                new(Channel.Y, [new(Aim, 0, Ease.In), new(hit, way.Y)]),
                new(Channel.Rotation, [new(0, Battleground.Angle(way))]),
                new(Channel.Scale, [new(0, 0.3f, Ease.Out), new(Aim + 0.06f, 1)]),
                new(Channel.Alpha, [new(0, 0), new(Aim, 1), new(hit, 1), new(hit + 0.06f, 0)]),
            ],
            Events = [new(0, (int)TriggerType.Init), new(Aim, (int)TriggerType.Start), new(hit, (int)TriggerType.Hit)],
        };
    }
}
