/*
 * Lists the gold and materials that a card pays to leave each ascension, in a table indexed by
 * stars and then by ascension, both less 1. Each row is one entry shorter than the card's count of
 * ascensions, since the last one has no price, so the ascension must be checked against
 * GetAscensionCount before a lookup. MaterialPrice.GetType then picks the material for the card's
 * element, and GetAscensionCost adds up those that come out the same.
 */
using static Quenmara.MinionInfo.MaterialType;

namespace Quenmara;

public sealed partial class PlayerMinionCard
{
    /// <summary>By stars, from 1 on, then by the ascension that the card leaves, from 1 on.</summary>
    static readonly AscensionPrice[][] AscensionPrices =
    [
        [
            new(25, [new(10, RopeOfCourage)]),
        ],
        [
            new(200, [new(10, BracersOfStrength), new(10, RopeOfCourage)]),
            new(500, [
                new(10, BracersOfStrength),
                new(10, EternityTreeBloosom, VortexShell, ThornedBranch, EternityTreeBloosom, VortexShell)]),
        ],
        [
            new(500, [new(10, RopeOfCourage), new(10, EternityTreeBloosom, VortexShell, ThornedBranch, EternityTreeBloosom, VortexShell)]),
            new(1000, [
                new(5, QuillOfWhispers),
                new(3, GreyWolfsFang),
                new(10, CunningPin, ThornedBranch, ThornedBranch, EternityTreeBloosom, VortexShell),
                new(6, ReinforcingScroll, RagingBoltHammer, StoutVolume, TotemOfEnergy, TotemOfEnergy)]),
        ],
        [
            new(1000, [
                new(5, CunningPin),
                new(3, RagingBoltHammer),
                new(10, ThornedBranch, QuillOfWhispers, ThornedBranch, EternityTreeBloosom, VortexShell),
                new(6, ReinforcingScroll, ReinforcingScroll, StoutVolume, TotemOfEnergy, GreyWolfsFang)]),
            new(2000, [
                new(3, ReinforcingScroll),
                new(2, WhisperingAsh),
                new(6, TotemOfEnergy, RagingBoltHammer, StoutVolume, TotemOfEnergy, GreyWolfsFang),
                new(6, GreyWolfsFang, StoutVolume, RagingBoltHammer, StoutVolume, TotemOfEnergy)]),
            new(4000, [
                new(2, CryingTreeLeaf),
                new(2, RunicStone),
                new(6, ReinforcingScroll, RagingBoltHammer, StoutVolume, TotemOfEnergy, GreyWolfsFang),
                new(4, BlisteringCandle, BlisteringCandle, BlisteringCandle, WhisperingAsh, ValourRing)]),
        ],
        [
            new(2000, [
                new(3, StoutVolume),
                new(2, RunicStone),
                new(6, ReinforcingScroll, RagingBoltHammer, TotemOfEnergy, TotemOfEnergy, GreyWolfsFang),
                new(6, GreyWolfsFang, ReinforcingScroll, RagingBoltHammer, TotemOfEnergy, TotemOfEnergy)]),
            new(4000, [
                new(2, CryingTreeLeaf),
                new(2, ValourRing),
                new(6, ReinforcingScroll, RagingBoltHammer, StoutVolume, TotemOfEnergy, GreyWolfsFang),
                new(4, BlisteringCandle, BlisteringCandle, BlisteringCandle, WhisperingAsh, WhisperingAsh)]),
            new(8000, [
                new(2, BlisteringCandle),
                new(2, ValourRing),
                new(4, WhisperingAsh, CryingTreeLeaf, WhisperingAsh, WhisperingAsh, RunicStone),
                new(2, HornOfSwirls, HornOfSwirls, CrimsonGoblet, CrimsonGoblet, HornOfSwirls)]),
        ],
    ];

    /// <summary>
    /// The gold is a base amount, which GetAscensionCostResourceValue passes through
    /// GetCostAtCityHall before it is charged; the material counts are charged as they stand.
    /// </summary>
    sealed record AscensionPrice(uint gold, MaterialPrice[] materials);

    /// <summary>Asks all cards for the same material, or those of each element for another.</summary>
    sealed record MaterialPrice(uint count, params MinionInfo.MaterialType[] types)
    {
        /// <summary>
        /// A single type serves all elements; otherwise the element's number is the index, so the
        /// order of a longer list matters. Two prices can yield the same material: a five-star card
        /// whose element has number 3 leaves its first ascension for 6 + 6 = 12 TotemOfEnergy,
        /// since both lists hold it at index 3.
        /// </summary>
        public MinionInfo.MaterialType GetType(Element.ElementType elementType) => types.Length == 1 ? types[0] : types[(int)elementType];
    }
}
