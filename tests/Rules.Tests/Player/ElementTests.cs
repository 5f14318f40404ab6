/*
 * Checks the mapping of elements between the Untamed and the other races, and their names.
 */
using static Quenmara.Element;

namespace Quenmara.Tests;

public sealed class ElementTests
{
    [Theory]
    [InlineData(Hero.Race.Lowlanders)]
    [InlineData(Hero.Race.Seaborn)]
    [InlineData(Hero.Race.Untamed)]
    public void Key_elements_turn_with_the_race(Hero.Race race)
    {
        var turned = KeyElements[(int)Hero.Race.Untamed].Select(element => MapElementFromUntamed(element, race));
        // Both sides are sorted because the mapping need not keep the order of the table.
        Assert.Equal(KeyElements[(int)race].Order(), turned.Order());
    }

    [Fact]
    public void Turning_back_gives_the_element_again()
    {
        // Pins one real pair. Two mappings that changed nothing would pass the loop below.
        Assert.Equal(ElementType.Water, MapElementFromUntamed(ElementType.Earth, Hero.Race.Seaborn));
        for (var race = Hero.Race.Lowlanders; race < Hero.Race.Count; race++)
            for (var element = ElementType.Fire; element < ElementType.Count; element++)
                Assert.Equal(element, MapElementToUntamed(MapElementFromUntamed(element, race), race));
    }

    /// <summary>
    /// Count stands for no element here and gives an empty text.
    /// </summary>
    [Fact]
    public void No_element_has_no_name() => Assert.Equal(("Water", ""), (GetElementName(ElementType.Water), GetElementName(ElementType.Count)));
}
