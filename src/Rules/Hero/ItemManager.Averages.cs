namespace Quenmara;

public sealed partial class ItemManager
{
    /// <summary>
    /// What items of a rarity and level have before chance spreads it. Numbers of special elements below 0 are the rarity's own,
    /// drawn from all elements; a number of key elements prefers those of the race.
    /// </summary>
    public (uint[] stats, uint healthPoints) GetAverageItemConfig(
        Item.Rarity rarity, uint level, Hero.Race heroRace, ItemProperty property,
        int overrideSpecialElementCount, int overrideSpecialKeyElementCount)
    {
        // Every step in single precision and in this order, or last digits differ.
        var average = RarityMultiplier[(int)rarity] * ElementStatInitial * MathF.Pow(ElementStatMultiplier, level - 1);
        var special = (uint)(average * SpecialStatPart[(int)rarity] / 20);
        var other = (uint)(average * OtherStatPart[(int)rarity] / 20);

        var stats = ArrayUtil.SetAllValues(new uint[(int)Element.ElementType.Count], other);
        var count = SpecialElementCount[(int)rarity];
        if (overrideSpecialElementCount >= 0) count = Math.Min(count, overrideSpecialElementCount);
        foreach (var element in ChooseSpecialElements(heroRace, count, overrideSpecialKeyElementCount)) stats[(int)element] = special;

        var keyStats = Element.KeyElements[(int)heroRace].Aggregate(0u, (sum, element) => sum + stats[(int)element]);
        var boost = property.HasFlag(ItemProperty.OmitPlayerMinionCardBoost)
            ? 1
            : (float)PlayerMinionCard.CalculateEstimatedPowerBoost(Math.Min(level + 1, Experience.MaxLevel));
        var healthPoints = (keyStats * (1 - HealthPartFromMidElement) + average * (2 * HealthPartFromMidElement))
            * 0.5f * HealthMultiplier * boost;
        return (stats, (uint)healthPoints);
    }

    IEnumerable<Element.ElementType> ChooseSpecialElements(Hero.Race heroRace, int count, int keyElementCount)
    {
        var all = Enumerable.Range(0, (int)Element.ElementType.Count).Select(element => (Element.ElementType)element);
        var keyElements = Element.KeyElements[(int)heroRace];
        IEnumerable<Element.ElementType> choice = Math.Min(keyElementCount, count) switch
        {
            < 0 => Shuffle(all),
            1 => [keyElements[rules.random.GetRandomValueFromRange(0, keyElements.Length)], .. Shuffle(all.Except(keyElements))],
            2 => keyElements,
            _ => Shuffle(all.Except(keyElements)),
        };
        return choice.Take(count);
    }

    Element.ElementType[] Shuffle(IEnumerable<Element.ElementType> elements)
    {
        var shuffled = elements.ToArray();
        rules.random.ShuffleArray<Element.ElementType>(shuffled, shuffled.Length);
        return shuffled;
    }
}
