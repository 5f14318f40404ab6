/*
 * Checks what SkinShop asks for before a skin can be bought and worn. A purchase needs the hero
 * level, enough skins already owned and the right coin: tokens for the normal variant, diamonds
 * for the premium one. Wearing is a separate step that needs the very variant to be owned.
 */
namespace Quenmara.Tests;

public sealed class SkinShopTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly Player player = HeroPlayer.Create(level: 4);

    [Fact]
    public void Skins_open_with_the_level_and_with_those_that_are_owned()
    {
        (player.skinToken, player.diamond) = (999, 999);
        Assert.False(SkinShop.Buy(Now, player, 1, Skin.Type.Normal)); // asks for one other
        player.heroLevel = 1;
        Assert.False(SkinShop.Buy(Now, player, 0, Skin.Type.Normal));
        player.heroLevel = 8;
        Assert.True(SkinShop.Buy(Now, player, 0, Skin.Type.Premium));
        Assert.False(SkinShop.IsUnlocked(player, 4)); // asks for two
        // A second variant of the same skin counts towards the two that row 4 asks for.
        Assert.True(SkinShop.Buy(Now, player, 0, Skin.Type.Normal));
        Assert.True(SkinShop.IsUnlocked(player, 4));
        // Row 0 holds the skin with id 2, and 3 means that both variants are owned.
        Assert.Equal("2|3", Assert.Single(player.skins.Values).EncodeAsString(0));
        Assert.Equal((979u, 979u, 2u), (player.skinToken, player.diamond, player.GetSkinOwnedCount()));
        Assert.Equal(1u, player.rules.GetQuest(Quest.Type.General, Quest.Id.Fashionable).currentValue); // the quest counts skins, not variants
    }

    [Fact]
    public void Each_variant_is_paid_once_in_its_own_coin()
    {
        (player.skinToken, player.diamond) = (45, 19);
        Assert.False(SkinShop.Buy(Now, player, 0, Skin.Type.Premium));
        Assert.True(SkinShop.Buy(Now, player, 0, Skin.Type.Normal));
        // The 25 tokens left would pay the price of 20 again, so the refusal comes from owning it
        // already.
        Assert.False(SkinShop.Buy(Now, player, 0, Skin.Type.Normal));
        Assert.Equal((25u, 19u), (player.skinToken, player.diamond));
    }

    [Fact]
    public void Only_owned_variants_can_be_worn()
    {
        player.skinToken = 20;
        SkinShop.Buy(Now, player, 0, Skin.Type.Normal);
        Assert.Equal(Skin.Type.None, player.currentSkin.type);
        Assert.False(SkinShop.Wear(player, 0, Skin.Type.Premium));
        Assert.True(SkinShop.Wear(player, 0, Skin.Type.Normal));
        Assert.True(SkinShop.IsWorn(player, 0, Skin.Type.Normal));
        Assert.False(SkinShop.IsWorn(player, 0, Skin.Type.Premium) || SkinShop.IsWorn(player, 1, Skin.Type.Normal));
        Assert.True(player.rules.storyManager.storyPlayerHeroRebuiltRequired);
        // 1 of the hero's own plus the 45 Fire that this skin gives an Untamed hero.
        Assert.Equal(46u, player.stats[0]);
    }
}
