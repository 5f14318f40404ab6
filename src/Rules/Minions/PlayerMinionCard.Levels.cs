using System.Collections.Immutable;

namespace Quenmara;

// How experience makes a card stronger.
public sealed partial class PlayerMinionCard
{
    /// <summary>So many levels an ascension is worth.</summary>
    const uint PerAscensionVersusLevelStatBoost = 2;

    /// <summary>The experience at which each level begins, the first one first. Every ascension begins again at 0.</summary>
    public static readonly uint[] LevelRequirements =
    [
        0, 100, 201, 304, 409, 517, 627, 740, 856, 975,
        1097, 1222, 1351, 1484, 1621, 1762, 1907, 2056, 2210, 2369,
        2533, 2702, 2876, 3056, 3242, 3434, 3632, 3836, 4046, 4263,
        4487, 4718, 4956, 5201, 5454, 5715, 5984, 6261, 6546, 6839,
        7141, 7452, 7772, 8101, 8439, 8787, 9144, 9511, 9888, 10276,
        10674, 11083, 11502, 11932, 12373, 12826, 13290, 13766, 14254, 14754,
        15266, 15790, 16327, 16877, 17440, 18016, 18605, 19207, 19823, 20453,
        21097, 21755, 22427, 23114, 23816, 24533, 25265, 26012, 26774, 27552,
    ];

    /// <summary>By stars, from 1 on.</summary>
    static readonly PerStarMinionDesc[] PerStarMinionDescs =
    [   // levels            growth  power, for each level and ascension
        new([10, 20],         1.50m,  50, 1.00m, 2.00m),
        new([20, 30, 40],     1.65m, 100, 1.45m, 2.90m),
        new([30, 40, 50],     1.75m, 150, 1.90m, 3.80m),
        new([40, 50, 60, 70], 2.00m, 200, 2.35m, 4.70m),
        new([50, 60, 70, 80], 2.50m, 250, 2.80m, 5.60m),
    ];

    public static PerXpData CalculatePerXpData(Type type, uint ascension, uint xp)
    {
        var desc = PlayerMinionPool.CardDescs[(int)type];
        var perStarDesc = PerStarMinionDescs[desc.starCount - 1];
        uint levelCount = perStarDesc.perAscensionLevelCounts[(int)ascension - 1];
        uint level = Math.Min(Experience.GetLevel(LevelRequirements, xp), levelCount);
        var (xpPerLevel, maxXpPerLevel) = level == levelCount
            ? (0, 0)
            : (xp - LevelRequirements[level - 1], LevelRequirements[level] - LevelRequirements[level - 1]);

        uint stepCount = level - 1 + CountSteps(perStarDesc.perAscensionLevelCounts.Take((int)ascension - 1));
        decimal power = perStarDesc.basePower + stepCount * perStarDesc.powerPerLevel + (ascension - 1) * perStarDesc.powerPerAscension;
        return new(
            level, levelCount, xpPerLevel, maxXpPerLevel, (uint)power,
            CalculatePerLevelStatsBoost(perStarDesc, desc.baseRelativeAttack, ascension, stepCount),
            CalculatePerLevelStatsBoost(perStarDesc, desc.baseRelativeArmor, ascension, stepCount));
    }

    /// <summary>The first level of an ascension counts for no more than the last one of the ascension before.</summary>
    static uint CountSteps(IEnumerable<uint> levelCounts) => levelCounts.Aggregate(0u, (sum, levelCount) => sum + levelCount - 1);

    static decimal CalculatePerLevelStatsBoost(PerStarMinionDesc perStarDesc, decimal baseValue, uint ascension, uint stepCount)
    {
        var levelCounts = perStarDesc.perAscensionLevelCounts;
        uint allSteps = CountSteps(levelCounts) + PerAscensionVersusLevelStatBoost * ((uint)levelCounts.Length - 1);
        uint steps = stepCount + PerAscensionVersusLevelStatBoost * (ascension - 1);
        decimal boosted = baseValue + (baseValue * perStarDesc.fullLevelUpRatio - baseValue) / allSteps * steps;
        return Math.Round(boosted, 4, MidpointRounding.AwayFromZero);
    }

    /// <summary>How the cards of a rarity grow: to so many times their first attack and armour, with so much power.</summary>
    sealed record PerStarMinionDesc(
        ImmutableArray<uint> perAscensionLevelCounts, decimal fullLevelUpRatio,
        uint basePower, decimal powerPerLevel, decimal powerPerAscension);
}
