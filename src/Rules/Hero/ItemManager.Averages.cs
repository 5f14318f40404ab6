/*
 * Works out an item's element stats and health from rarity, level and race, and picks the elements
 * that stand out. GetAverageItemConfig has ChooseSpecialElements name them, raises their stats,
 * and only then derives the health from the stats of the race's key elements. The choice may draw
 * from rules.random, so OnStart has to come first, and two calls with the same order can differ.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class ItemManager
{
    /// <summary>What such items have before chance spreads it.</summary>
    public (uint[] stats, uint healthPoints) GetAverageItemConfig(ItemOrder order)
    {
        var (rarity, level, keyElements) = (order.rarity, order.level, Element.KeyElements[(int)order.heroRace]);
        // Every step in single precision and in this order, or last digits differ.
        float average = RarityMultiplier[(int)rarity] * ElementStatInitial * MathF.Pow(ElementStatMultiplier, level - 1);
        // A part is a percentage of five averages, hence average * 5 * part / 100, or part / 20.
        // The cast drops fractions: rarity 1 at level 1 has an average of 200, so 250 for a
        // special element and 187 (from 187.5) for another.
        uint special = (uint)(average * SpecialStatPart[(int)rarity] / 20);
        uint other = (uint)(average * OtherStatPart[(int)rarity] / 20);

        uint[] stats = ArrayUtil.SetAllValues(new uint[(int)Element.ElementType.Count], other);
        int count = SpecialElementCount[(int)rarity];
        if (order.specialElementCount is { } limit) count = Math.Min(count, limit);
        foreach (var element in ChooseSpecialElements(keyElements, count, order.specialKeyElementCount)) stats[(int)element] = special;

        // Has to follow the loop above: a special key element raises the health, too.
        uint keyStats = keyElements.Aggregate(0u, (sum, element) => sum + stats[(int)element]);
        float boost = order.property.HasFlag(ItemProperty.OmitPlayerMinionCardBoost)
            ? 1
            : (float)PlayerMinionCard.CalculateEstimatedPowerBoost(Math.Min(level + 1, Experience.MaxLevel));
        float healthPoints = (keyStats * (1 - HealthPartFromMidElement) + average * (2 * HealthPartFromMidElement))
            * 0.5f * HealthMultiplier * boost;
        return (stats, (uint)healthPoints);
    }

    IEnumerable<Element.ElementType> ChooseSpecialElements(ImmutableArray<Element.ElementType> keyElements, int count, int? keyElementCount)
    {
        var all = Enumerable.Range(0, (int)Element.ElementType.Count).Select(element => (Element.ElementType)element);
        if (keyElementCount is not { } keyCount) return Shuffle(all).Take(count);
        IEnumerable<Element.ElementType> choice = Math.Min(keyCount, count) switch
        {
            1 => [keyElements[rules.random.GetRandomValueFromRange(0, keyElements.Length)], .. Shuffle(all.Except(keyElements))],
            2 => keyElements,
            _ => Shuffle(all.Except(keyElements)),
        };
        // With count 2 and one key element wanted, this leaves that element and one other. Count 0
        // leaves nothing, so all stats keep the common share.
        return choice.Take(count);
    }

    Element.ElementType[] Shuffle(IEnumerable<Element.ElementType> elements)
    {
        var shuffled = elements.ToArray();
        rules.random.ShuffleArray<Element.ElementType>(shuffled, shuffled.Length);
        return shuffled;
    }
}
