using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The opponent of a duel.</summary>
public sealed partial class BotPvp
{
    /// <summary>The hero's level that each difficulty asks for, by <see cref="Difficulty"/>.</summary>
    public static readonly ImmutableArray<uint> DifficultyReq = [1, 5, 10];
}
