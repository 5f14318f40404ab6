using System.Collections.Immutable;

namespace Quenmara;

/// <summary>What diamonds buy, and the diamonds that rankings pay.</summary>
public static class Diamond
{
    public const uint VpWheelRespinCost = 3;
    public const uint MarketNewOfferCost = 1;
    public const uint MarketSpecialOfferCost = 2;

    /// <summary>By war rank, the first rank first.</summary>
    public static readonly ImmutableArray<uint> DiamondsAfterWar = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

    /// <summary>By overall rank, the first rank first.</summary>
    public static readonly ImmutableArray<uint> DiamondsForOverallRank = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

    public static uint GetDiamondsForRegionRankingPosition(uint position) => position switch
    {
        <= 10 => 3,
        <= 50 => 2,
        _ => 1,
    };

    public static uint GetDiamondsForWarRankingPosition(uint position) => position switch
    {
        <= 3 => 5,
        <= 10 => 4,
        <= 50 => 3,
        <= 100 => 2,
        _ => 1,
    };

    public static uint GetDiamondsForOverallRankingPosition(uint position) => GetDiamondsForWarRankingPosition(position);

    /// <summary>The price of skipping a wait: one for each minute that it has begun.</summary>
    public static uint GetDiamondsForInterval(uint seconds) =>
        (seconds + DateUtil.PerMinuteSecondCount - 1) / DateUtil.PerMinuteSecondCount;
}
