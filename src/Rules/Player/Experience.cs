using System.Collections.Immutable;

namespace Quenmara;

/// <summary>What a hero's levels ask for, and what combats give.</summary>
public static class Experience
{
    public const uint MaxLevel = 50;
    public const uint MinXpUnit = 20;
    public const uint XpPerDay = 700;

    /// <summary>By <see cref="CombatManager.CombatResult"/>.</summary>
    public static readonly ImmutableArray<uint> XpFromCombat = [0, 80];

    /// <summary>The experience at which each level begins, the first one first.</summary>
    public static readonly ImmutableArray<uint> LevelRequirements =
    [
        0, 100, 280, 520, 820, 1180, 1620, 2120, 2700, 3340,
        4040, 4820, 5660, 6560, 7540, 8580, 9680, 10860, 12100, 13420,
        14800, 16240, 17760, 19340, 20980, 22700, 24480, 26320, 28240, 30220,
        32280, 34400, 36580, 38840, 41160, 43540, 46000, 48520, 51100, 53760,
        56480, 59260, 62120, 65060, 68040, 71100, 74220, 77420, 80680, 84000,
    ];

    public static uint GetLevelFromXp(uint xp) => GetLevel(LevelRequirements.AsSpan(), xp);

    /// <summary>The level, from 1 on, that some experience reaches in a table of where each begins.</summary>
    public static uint GetLevel(ReadOnlySpan<uint> levelRequirements, uint xp)
    {
        int level = levelRequirements.BinarySearch(xp);
        return (uint)(level >= 0 ? level + 1 : ~level);
    }

    public static uint GetMaxXp() => LevelRequirements[^1];

    /// <summary>How far a hero has come in his level, of how much. The last level is full.</summary>
    public static (uint gained, uint needed) GetProgress(uint level, uint xp)
    {
        if (level >= MaxLevel) return (GetMaxXp(), GetMaxXp());
        uint start = LevelRequirements[(int)level - 1];
        return (xp - start, LevelRequirements[(int)level] - start);
    }

    /// <summary>What the player should have some days from now.</summary>
    public static uint GetPredictedXp(uint currentXp, uint days) => currentXp + days * XpPerDay;
}
