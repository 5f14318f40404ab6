using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class BotPvp
{
    /// <summary>The hero's level that each difficulty asks for, by <see cref="Difficulty"/>.</summary>
    public static readonly ImmutableArray<uint> DifficultyReq = [1, 5, 10];
}
