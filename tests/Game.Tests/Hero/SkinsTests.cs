/*
 * Plays the skins tab: buying and wearing a skin, and moving the carousel by click, pull and
 * wheel. The constructor gives the hero level 20 and plenty of both currencies, then opens the
 * tab. Tests read the carousel's position through Middle and compare purchases through the text of
 * Describe.
 */
namespace Quenmara.Tests;

public sealed class SkinsTests : GameTest
{
    readonly Player player;

    public SkinsTests()
    {
        OpenHub();
        player = game.player;
        player.heroLevel = 20;
        (player.skinToken, player.diamond) = (1000, 1000);
        // Set before the tab opens, so that the first test can see the visit clear it.
        player.newElement.skinsNotification = true;
        Press("Skins");
        host.Run(0.5);
    }

    Skins Tab => hub.tabsSceneManager.skins;
    Carousel Carousel => Tab.Find<Carousel>()!;
    /// <summary>
    /// The offset counted in previews: 0 is the first skin, 1 the second, and a fraction means that
    /// it rests between two.
    /// </summary>
    float Middle => Carousel.Offset / SkinPreview.PreviewWidth;

    /// <summary>
    /// Puts what is worn, what is owned and both currencies into one text, so a single comparison
    /// notices a change in each of them.
    /// </summary>
    string Describe() => $"{player.currentSkin.id} {player.currentSkin.type} {player.skinToken} {player.diamond} {string.Join(',', player.skins.Values.Select(skin => $"{skin.id}|{(int)skin.type}"))}";

    [Fact]
    public void A_skin_is_bought_and_worn_and_still_is_after_a_restart()
    {
        Assert.False(player.newElement.skinsNotification);
        for (int i = 0; i < 5; i++) host.Click(Tab.skinBuyButton); // the equip button comes in its place
        var desc = player.skinDescs[0];
        Assert.Equal((desc.id, Skin.Type.Normal), (player.currentSkin.id, player.currentSkin.type));
        Assert.Equal(1000 - desc.normalTokenCost, player.skinToken);
        // Takes away what the hero has without a skin; the rest must be exactly the bonus of the
        // skin.
        Assert.Equal(desc.normalBonus.Sum(bonus => bonus.value), player.baseStats.Sum(stat => stat) - Bare());

        host.Click(Carousel.skins[1]);
        host.Run(1.5);
        Assert.Equal(1, Middle);
        host.Click(Tab.skinBuyButton);
        Assert.Equal(2u, player.GetSkinOwnedCount());
        string before = Describe();
        ComeBack();
        Assert.Equal(before, Describe());

        // One point for each base stat, plus what the worn items give.
        long Bare() => player.baseStats.Length + player.equippedItems.Values.Sum(item => item.GetTotalStats());
    }

    [Theory]
    [InlineData(300, 90, 1)]  // a slow pull to a little more than the next
    [InlineData(100, 90, 0)]  // back
    [InlineData(150, 4, 2)]   // thrown: one further than the nearest
    [InlineData(-300, 4, 0)]  // against the end
    public void The_carousel_comes_to_rest_on_a_skin(float way, int frames, int expected)
    {
        // The number of frames sets the speed: 150 in 4 frames gets to skin 2, while 300 in 90
        // frames gets just to skin 1.
        host.Drag(new(1000, 950), new(1000 - way, 950), frames);
        host.Run(3);
        Assert.Equal(expected, Middle);
    }

    [Fact]
    public void The_wheel_goes_from_skin_to_skin()
    {
        for (int i = 0; i < 2; i++) host.stage.pointer.Wheel(new(960, 950), -1);
        host.Run(2);
        Assert.Equal(2, Middle);
    }

    [Fact]
    public void While_the_skin_changes_nothing_is_bought()
    {
        host.Click(Tab.skinBuyButton); // the others ask for a first one
        uint tokens = player.skinToken;
        string before = Describe();
        host.Click(Carousel.skins[2]);
        // Stops at the first frame in which the skin is centred, before the button has caught up
        // with it.
        host.RunUntil(() => Middle == 2, "the skin in the middle");
        host.Click(Tab.skinBuyButton); // still shows the price of the one before
        Assert.Equal(before, Describe());
        host.Run(0.5);
        host.Click(Tab.skinBuyButton);
        // After the pause the same button sells the centred skin, at that skin's own price.
        Assert.Equal(tokens - player.skinDescs[2].normalTokenCost, player.skinToken);
    }
}
