/*
 * Checks the table of skins, how its bonuses are fitted to a race, and the saved text of a skin.
 * The bonuses are read from the skinDescs of a player, since the elements depend on the hero's
 * race while the values stay the same. The table tests use the shared Skin.SkinDescs.
 */
using static Quenmara.Skin.SkinBonus.BonusType;

namespace Quenmara.Tests;

public sealed class SkinTests
{
    [Theory]
    [InlineData(Hero.Race.Untamed, 0, new[] { Fire }, new[] { 45u }, new[] { Earth, HealthPoints }, new[] { 50u, 45u })]
    [InlineData(Hero.Race.Lowlanders, 0, new[] { Lightning }, new[] { 45u }, new[] { Fire, HealthPoints }, new[] { 50u, 45u })]
    [InlineData(Hero.Race.Seaborn, 0, new[] { Wind }, new[] { 45u }, new[] { Water, HealthPoints }, new[] { 50u, 45u })]
    [InlineData(Hero.Race.Untamed, 1, new[] { Lightning, Water }, new[] { 35u, 35u }, new[] { Wind, Water, HealthPoints }, new[] { 45u, 45u, 55u })]
    [InlineData(Hero.Race.Seaborn, 1, new[] { Fire, Earth }, new[] { 35u, 35u }, new[] { Fire, Lightning, HealthPoints }, new[] { 45u, 45u, 55u })]
    public void A_skin_favours_the_elements_of_the_race(
        Hero.Race race, uint row, Skin.SkinBonus.BonusType[] normal, uint[] normalValues, Skin.SkinBonus.BonusType[] premium, uint[] premiumValues)
    {
        var desc = HeroPlayer.Create(race: race).skinDescs[row];
        // Zip pairs each bonus type with its value, so the order of the bonuses counts too.
        Assert.Equal(normal.Zip(normalValues), desc.normalBonus.Select(bonus => (bonus.type, bonus.value)));
        Assert.Equal(premium.Zip(premiumValues), desc.premiumBonus.Select(bonus => (bonus.type, bonus.value)));
    }

    [Fact]
    public void The_table_has_every_skin_once_by_ascending_level()
    {
        Assert.Equal(Enumerable.Range(1, 30).Select(id => (uint)id), Skin.SkinDescs.Select(desc => desc.id).Order());
        // LevelUnlockTests relies on this order when it counts the skins by level.
        Assert.Equal(Skin.SkinDescs.OrderBy(desc => desc.minLevel), Skin.SkinDescs);
        Assert.All(Skin.SkinDescs, (desc, row) => Assert.Equal((uint)row, Skin.FindSkinDescIndex(desc.id)));
        // An unknown id gives row 0, the same as the first skin, so callers cannot tell from the
        // result whether the id exists.
        Assert.Equal(0u, Skin.FindSkinDescIndex(99));
    }

    [Theory]
    [InlineData("0|0")]
    [InlineData("12|2")]
    [InlineData("12|3")] // owned in both variants
    public void Saved_skins_come_back_to_the_letter(string text)
    {
        var skin = new Skin();
        // The second number joins the variants: 1 and 2 stand for one each, 3 for both.
        skin.DecodeFromString(text, 0);
        Assert.Equal(text, skin.EncodeAsString(0));
    }
}
