namespace Quenmara;

public sealed partial class MinionSummonManager
{
    public enum SummonType : byte
    {
        StartingFire, StartingWind, StartingLightning, StartingEarth, StartingWater, OneStar, OneOrTwoStar, TwoStar,
        ThreeStar, FourStar, FiveStar, OneOrTwoStarFirstNonKeyElement, OneOrTwoStarSecondNonKeyElement,
        OneOrTwoStarThirdNonKeyElement, OneOrTwoOrThreeStarFirstKeyElement, OneOrTwoOrThreeStarSecondKeyElement,
        StoreNormal, StoreSpecial, TwoStarFire, TwoStarWind, TwoStarLightningSecondAscension,
        TwoStarEarthSecondAscension, TwoStarWaterSecondAscension, TwoStarWindSecondAscension, ThreeStarFire,
    }

    /// <summary>What the first of the initial daily rewards summons; the other days follow.</summary>
    public const SummonType FirstInitialDailyReward = SummonType.TwoStarFire;

    /// <summary>How the summoned minions are presented.</summary>
    public enum SummonTypeCategory : byte { None, Single, Multi }
}
