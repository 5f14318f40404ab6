using System.Collections.Immutable;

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

    /// <summary>
    /// Which cards a summon may give. The distribution, if there is one, is over the stars that are added. An element of
    /// Count stands for any; a mapped one is written for the Untamed, and other races get their own in its place.
    /// </summary>
    public sealed record MinionSummonConfig(
        uint baseStarCount, ImmutableArray<float> starCountCdf, Element.ElementType elementType = Element.ElementType.Count,
        bool mapElementType = false, uint ascension = 1, uint minHealthPoints = 1)
    {
        public Element.ElementType GetElement(Hero.Race race) =>
            mapElementType ? Element.MapElementFromUntamed(elementType, race) : elementType;

        public bool Allows(PlayerMinionCard.Desc desc, uint starCount, Element.ElementType element) =>
            desc.starCount == starCount && desc.healthPoints >= minHealthPoints
            && (element == Element.ElementType.Count || desc.elementType == element);
    }
}
