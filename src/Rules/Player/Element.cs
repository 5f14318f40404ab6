using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The five elements, the two key elements of each race, and the rotation that carries an element from one race to another.</summary>
public static class Element
{
    public enum ElementType : byte { Fire, Wind, Lightning, Earth, Water, Count }

    /// <summary>The two key elements of a race, by <see cref="Hero.Race"/>.</summary>
    public static readonly ImmutableArray<ImmutableArray<ElementType>> KeyElements =
    [
        [ElementType.Fire, ElementType.Lightning],
        [ElementType.Water, ElementType.Wind],
        [ElementType.Earth, ElementType.Fire],
    ];

    /// <summary>The word that pictures of the element are named with. The shown names are in the texts.</summary>
    public static string GetElementName(ElementType elementType) =>
        elementType < ElementType.Count ? elementType.ToString() : "";

    public static ElementType MapElementFromUntamed(ElementType element, Hero.Race race) =>
        (ElementType)(((int)element + PlacesFromUntamed(race)) % (int)ElementType.Count);

    public static ElementType MapElementToUntamed(ElementType element, Hero.Race race) =>
        (ElementType)(((int)element - PlacesFromUntamed(race) + (int)ElementType.Count) % (int)ElementType.Count);

    static int PlacesFromUntamed(Hero.Race race) => (int)Hero.Race.Untamed - (int)race;
}
