namespace Quenmara;

/// <summary>Short hints for new players, each at most once a day.</summary>
public sealed partial class Guide(GameRules rules)
{
    readonly GameRules rules = rules;

    /// <summary>By <see cref="Type"/>: the game day on which it was last shown.</summary>
    public uint[] lastActiveDays = new uint[(int)Type.Count];

    /// <summary>The guide that waits to be shown.</summary>
    public Type currentGuide = Type.Count;
}
