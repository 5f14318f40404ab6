/*
 * Maps a screen name to a kind and number of cards and hands them to the summon manager, running
 * no frames itself.
 */
using static Quenmara.MinionSummonManager;

namespace Quenmara.Tools;

/// <summary>Summons of one card and of several.</summary>
public static class SummonScreens
{
    /// <summary>More than there is room for at once.</summary>
    public const string Many = "SummonMany";

    const string Best = "SummonFiveStars", Few = "SummonFew";

    public const float AppearanceSeconds = 1.5f;

    public static readonly IReadOnlyList<string> Names = [Best, Few, Many];

    public static void Summon(MinionSummonManager manager, string name)
    {
        // Many goes two over the maximum for one summon, so the cards can't all fit in one. An
        // unknown name gives a single StoreSpecial card.
        var (summonType, count) = name switch
        {
            Best => (SummonType.FiveStar, 1u),
            Few => (SummonType.OneOrTwoStar, 7u),
            Many => (SummonType.OneStar, PerSummonMaximumMinionCount + 2u),
            _ => (SummonType.StoreSpecial, 1u),
        };
        manager.AddMinionsToSummon(summonType, count, count == 1 ? SummonTypeCategory.Single : SummonTypeCategory.Multi);
    }
}
