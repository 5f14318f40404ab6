/*
 * Stands one variant of a skin on a pedestal, over a button to buy it, a button to wear it or a
 * mark that it is worn. SkinsView makes one offer for each variant and keeps both; Show dresses
 * the figure anew and asks SkinShop which of the three belongs below. A press hands only the
 * variant to the callback, since the screen knows which skin is chosen.
 */
namespace Quenmara;

/// <summary>One variant of the chosen skin, on the hero, and what can be done with it.</summary>
public sealed class SkinOffer : Node
{
    readonly Skin.Type variant;
    readonly SpineHero figure;
    readonly Label price;
    /// <summary>
    /// A plain row, so it takes no press.
    /// </summary>
    readonly Node equippedButton;

    public readonly Button buyButton, equipButton;

    public SkinOffer(LanguageManager texts, ResourceManager resources, RandomUtil random, Skin.Type variant, float x, Action<Skin.Type> buy, Action<Skin.Type> equip)
    {
        this.variant = variant;
        // The offer's x is its middle: children reach out to both sides, the buttons from -150 to
        // 150.
        Position = new(x, 0);
        var place = new Box(-150, 716, 300, 92);
        Children =
        [
            new Image("Hero/Pedestal") { Place = new(-230, 642, 460, 156) },
            new Kept { Children = [figure = new(resources, random) { Feet = new(0, 704), Scale = 1.2f }] },
            buyButton = new()
            {
                Look = Theme.GoldButton, Place = place, Gap = 14, Pressed = () => buy(variant),
                Children = [price = new() { Style = Theme.Outlined(46), Lines = 1 }, new Image(variant == Skin.Type.Normal ? "UI/SkinToken" : "UI/DiamondIcon") { Size = new(66) }],
            },
            equipButton = new()
            {
                Look = Theme.GreenButton, Place = place, Pressed = () => equip(variant),
                Children = [new Label(texts.skinsEquipSkin) { Style = Theme.Outlined(44), Lines = 1 }],
            },
            equippedButton = new Row
            {
                Place = place, Along = Along.Middle, Gap = 10, Padding = new(12, 0),
                Children =
                [
                    new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true }, new Image("Kit/Check") { Size = new(52) },
                    new Label(texts.skinsEquippedSkin) { Style = Theme.Outlined(40), Lines = 1 },
                ],
            },
        ];
    }

    public void Show(Player player, uint skinDescIndex)
    {
        var desc = player.skinDescs[skinDescIndex];
        figure.SetupSlotsForHero(player, desc.id, variant);
        figure.IsGrey = figure.IsStill = !SkinShop.IsUnlocked(player, skinDescIndex); // a statue until then
        // Frozen in the middle of a blink, the statue would keep its eyes shut.
        if (figure.IsStill) figure.Stop(SpineHero.BlinkTrack);
        price.Text = $"{(variant == Skin.Type.Normal ? desc.normalTokenCost : desc.premiumDiamondCost)}";
        bool isWorn = SkinShop.IsWorn(player, skinDescIndex, variant), isOwned = SkinShop.IsOwned(player, skinDescIndex, variant);
        // Exactly one of the three is active, which is why they can share a place: worn comes
        // first, then owned, and what is neither can be bought.
        equippedButton.Active = isWorn;
        equipButton.Active = isOwned && !isWorn;
        buyButton.Active = !isOwned && !isWorn;
        // A variant that can't be bought now keeps its button and price in view, but the button
        // doesn't react.
        GameObjectUtil.SetButtonInteractableWithInnerText(SkinShop.IsBuyPossible(player, skinDescIndex, variant), buyButton, price, colorReverted: false);
    }
}
