/*
 * Checks the names a hero may bear, the plain letters that stand in for Polish ones, and the
 * change of race in CreateHero. The race test builds a second player who has the wanted race from
 * the start and compares the two.
 */
namespace Quenmara.Tests;

public sealed class HeroCreationTests
{
    [Theory]
    [InlineData("Al", false)]
    [InlineData("Ala", true)]
    [InlineData("Twenty0Letters0Long0", true)]
    [InlineData("Twenty1Letters0Long01", false)]
    [InlineData("Ala\n", false)] // would break the lines of a log
    [InlineData("Żółw", false)]
    [InlineData("Al a", false)]
    public void Names(string name, bool isValid) => Assert.Equal(isValid, Player.IsValidName(name));

    [Fact]
    public void Polish_letters_become_plain_ones() => Assert.Equal(
        "ZazolcGeslaJaznACELNOSZZacelnoszz7", Player.WithPlainLetters("ZażółćGęśląJaźńĄĆĘŁŃÓŚŹŻąćęłńóśźż7"));

    [Fact]
    public void Skins_give_a_new_hero_what_they_give_its_race()
    {
        var player = HeroPlayer.Create(race: Hero.Race.Untamed);
        player.EquipSkin(0, Skin.Type.Normal);
        Assert.True(player.CreateHero("Marina", new(Hero.Sex.Woman, Hero.Race.Seaborn, 3, 1)));

        var seaborn = HeroPlayer.Create(race: Hero.Race.Seaborn);
        seaborn.EquipSkin(0, Skin.Type.Normal);
        // The skin went on while the first player was still Untamed, so equal stats and key
        // elements show that CreateHero works them out anew for Seaborn and keeps nothing of the
        // old race.
        Assert.Equal(seaborn.stats, player.stats);
        Assert.Equal(seaborn.keyElements, player.keyElements);
        Assert.Equal(("Marina", Hero.Sex.Woman, 3u, 1u), (player.heroName, player.heroSex, player.heroHead, player.pet));
    }
}
