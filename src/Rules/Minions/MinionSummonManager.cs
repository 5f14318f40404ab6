using System.Collections.Immutable;
using static Quenmara.Element.ElementType;

namespace Quenmara;

/// <summary>Rolls new minions, and keeps them until they are shown.</summary>
public sealed partial class MinionSummonManager
{
    public const int PerSummonMaximumMinionCount = 15;

    /// <summary>A player who has as many three-star cards as there are elements needs no more help.</summary>
    const int EnoughThreeStarCards = (int)Count;

    /// <summary>Of the first three-star card.</summary>
    const uint FirstThreeStarHealthPoints = 5;

    /// <summary>By <see cref="SummonType"/>. The special summon of the store takes what the player has into account.</summary>
    static readonly ImmutableArray<MinionSummonConfig> MinionSummonConfigs =
    [
        /* StartingFire                        */ new(1, [], Fire),
        /* StartingWind                        */ new(1, [], Wind),
        /* StartingLightning                   */ new(1, [], Lightning),
        /* StartingEarth                       */ new(1, [], Earth),
        /* StartingWater                       */ new(1, [], Water),
        /* OneStar                             */ new(1, []),
        /* OneOrTwoStar                        */ new(2, []),
        /* TwoStar                             */ new(1, [0.6f, 1]),
        /* ThreeStar                           */ new(3, []),
        /* FourStar                            */ new(4, []),
        /* FiveStar                            */ new(5, []),
        /* OneOrTwoStarFirstNonKeyElement      */ new(1, [0.4f, 1], Water, mapElementType: true),
        /* OneOrTwoStarSecondNonKeyElement     */ new(1, [0.4f, 1], Wind, mapElementType: true),
        /* OneOrTwoStarThirdNonKeyElement      */ new(1, [0.4f, 1], Lightning, mapElementType: true),
        /* OneOrTwoOrThreeStarFirstKeyElement  */ new(1, [0.2f, 0.8f, 1], Earth, mapElementType: true),
        /* OneOrTwoOrThreeStarSecondKeyElement */ new(1, [0.2f, 0.8f, 1], Fire, mapElementType: true),
        /* StoreNormal                         */ new(1, [0.4f, 1]),
        /* StoreSpecial                        */ new(3, []),
        /* TwoStarFire                         */ new(2, [], Fire, minHealthPoints: 4),
        /* TwoStarWind                         */ new(2, [], Wind),
        /* TwoStarLightningSecondAscension     */ new(2, [], Lightning, ascension: 2),
        /* TwoStarEarthSecondAscension         */ new(2, [], Earth, ascension: 2),
        /* TwoStarWaterSecondAscension         */ new(2, [], Water, ascension: 2),
        /* TwoStarWindSecondAscension          */ new(2, [], Wind, ascension: 2),
        /* ThreeStarFire                       */ new(3, [], Fire),
    ];

    /// <summary>Of the latest summon; while any minions wait it is not None.</summary>
    public SummonTypeCategory summonTypeCategory;

    public readonly List<PlayerMinionCard.Type> minionsToSummon = [];

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    public MinionSummonConfig GetMinionSummonConfig(SummonType summonType)
    {
        var config = MinionSummonConfigs[(int)summonType];
        return summonType == SummonType.StoreSpecial ? FillGap(config) : config;
    }

    /// <summary>
    /// Adds new cards to the player's reserve, even beyond its limit; all of them have equally many stars. Those of the
    /// tutorial are only shown. The caller saves.
    /// </summary>
    public void AddMinionsToSummon(SummonType summonType, uint count, SummonTypeCategory summonTypeCategory)
    {
        this.summonTypeCategory = summonTypeCategory;
        var config = GetMinionSummonConfig(summonType);
        var types = Roll(config, count);
        if (rules.advisorManager.IsTutorialCompleted())
        {
            var player = rules.player;
            foreach (var type in types)
            {
                player.minionInfo.poolCards.Add(new(player, type, config.ascension, isNew: true, fitness: 0, isOnRiftHand: false));
                player.newElement.OnAddMinionCard();
            }
        }
        minionsToSummon.AddRange(types);
        rules.OnCardsChanged();
    }

    /// <summary>Takes those that are shown next.</summary>
    public List<PlayerMinionCard.Type> SummonMinions()
    {
        var batch = minionsToSummon.Take(PerSummonMaximumMinionCount).ToList();
        minionsToSummon.RemoveRange(0, batch.Count);
        if (minionsToSummon.Count == 0) summonTypeCategory = SummonTypeCategory.None;
        return batch;
    }

    PlayerMinionCard.Type[] Roll(MinionSummonConfig config, uint count)
    {
        var element = config.GetElement(rules.player.heroRace);
        uint starCount = config.baseStarCount + rules.random.GetRandomValueFromCdf(config.starCountCdf.AsSpan());
        int[] candidates = Enumerable.Range(0, PlayerMinionPool.CardDescs.Length)
            .Where(type => config.Allows(PlayerMinionPool.CardDescs[type], starCount, element)).ToArray();
        return [.. Enumerable.Range(0, (int)count).Select(_ => (PlayerMinionCard.Type)Draw(candidates))];
    }

    /// <summary>Chooses an element that the player's three-star cards lack.</summary>
    MinionSummonConfig FillGap(MinionSummonConfig config)
    {
        var threeStars = GetElements(starCount: 3);
        if (threeStars.Count >= EnoughThreeStarCards) return config;
        if (threeStars.Count == 0)
        {
            var first = config with { minHealthPoints = FirstThreeStarHealthPoints };
            var keyElements = Element.KeyElements[(int)rules.player.heroRace]
                .Where(element => PlayerMinionPool.CardDescs.Any(desc => first.Allows(desc, first.baseStarCount, element)));
            return first with { elementType = Draw([.. keyElements]) };
        }
        Element.ElementType[] missing = [.. Enumerable.Range(0, (int)Count).Select(element => (Element.ElementType)element).Except(threeStars)];
        Element.ElementType[] missingInTwoStars = threeStars.Count == 1 ? [.. missing.Except(GetElements(starCount: 2))] : [];
        return config with { elementType = Draw(missingInTwoStars.Length > 0 ? missingInTwoStars : missing) };
    }

    /// <summary>Of each of the player's cards with so many stars.</summary>
    List<Element.ElementType> GetElements(uint starCount) =>
    [
        .. rules.player.minionInfo.GetAllCards()
            .Select(card => card.GetDesc()).Where(desc => desc.starCount == starCount).Select(desc => desc.elementType),
    ];

    T Draw<T>(T[] candidates) => candidates[rules.random.GetRandomValueFromRange(0, candidates.Length)];
}
