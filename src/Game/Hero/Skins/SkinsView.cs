/*
 * Lays out the screen for skins and writes the player's data into it, while Skins decides what
 * happens: its handlers go to the buttons and the carousel. Two methods refresh separate halves.
 * ShowPreview fills the offers and bonus panels, which fade together, and ShowOwned fills the
 * counters and the carousel. Choosing another skin needs only the first; loading, buying and
 * wearing need both.
 */
namespace Quenmara;

/// <summary>A stage with both variants of the chosen skin, over a carousel with all of them.</summary>
public sealed class SkinsView : Node
{
    /// <summary>
    /// Limits what the counter shows, not what the player has.
    /// </summary>
    const uint MaxDiamondCount = 999;

    readonly SkinBonusPanel normalBonus, premiumBonus;
    readonly Label starsOwned, skinTokensOwned, diamondsOwned;

    /// <summary>All that belongs to the chosen skin.</summary>
    public readonly Fade preview;

    public readonly SkinOffer normal, premium;
    public readonly Carousel carousel;
    public readonly Button exit;

    public SkinsView(Skins screen, LanguageManager texts, ResourceManager resources, RandomUtil random)
    {
        Size = Stage.Size;
        // Later children lie over earlier ones, so the backdrop comes first and the carousel last.
        // Its top is at 772, 50 above the glass, which leaves room for the larger hero in the
        // middle.
        Children =
        [
            new Image("Hero/Stage") { Size = Stage.Size, Solid = true },
            preview = new()
            {
                Size = Stage.Size,
                Children =
                [
                    normal = new(texts, resources, random, Skin.Type.Normal, 664, screen.OnBuyButton, screen.OnEquipButton),
                    premium = new(texts, resources, random, Skin.Type.Premium, 1262, screen.OnBuyButton, screen.OnEquipButton),
                    normalBonus = new(texts, texts.skinsNormal, 112),
                    premiumBonus = new(texts, texts.skinsPremium, 1492),
                ],
            },
            Theme.TitlePlate(new(660, 4, 600, 106)),
            new Label(texts.skinsTitle) { Style = Theme.Outlined(54), Align = TextAlign.Middle, Lines = 1, Place = new(730, 12, 460, 78) },
            Possession("UI/SkinsOwned", 24, starsOwned = Amount()),
            Possession("UI/SkinToken", 232, skinTokensOwned = Amount()),
            Possession("UI/DiamondIcon", 440, diamondsOwned = Amount()),
            exit = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = screen.OnExitButton },

            new Image("Kit/Glass") { Slice = Slice.All(32), Place = new(-30, 822, 1980, 290) },
            new Image("Hero/SkinSpot") { Place = new(760, 812, 400, 272) },
            carousel = new(texts, resources, random, screen.OnSkinChosen),
        ];
    }

    /// <summary>
    /// Placed relative to the Possession that takes it in: from 74 to 174, inside a counter that
    /// spans 29 to 187.
    /// </summary>
    static Label Amount() => new() { Style = Theme.Outlined(35), Align = TextAlign.Middle, Lines = 1, Place = new(74, 10, 100, 60) };

    /// <summary>
    /// The caller makes the label and keeps it in a field, as ShowOwned writes to it later. The
    /// icon covers the counter's left end.
    /// </summary>
    static Node Possession(string iconName, float x, Label amount) => new()
    {
        Position = new(x, 15),
        Children = [new Image("Kit/Counter") { Slice = Slice.Sideways(32), Place = new(29, 7, 158, 66) }, new Image(iconName) { Size = new(80) }, amount],
    };

    public void ShowPreview(Player player, uint skinDescIndex)
    {
        // One description feeds both variants, and the offers get the same index, so the prices,
        // figures and bonuses belong to one skin.
        var desc = player.skinDescs[skinDescIndex];
        normal.Show(player, skinDescIndex);
        premium.Show(player, skinDescIndex);
        normalBonus.Show(player, desc.normalBonus);
        premiumBonus.Show(player, desc.premiumBonus);
    }

    public void ShowOwned(Player player)
    {
        // A skin's place in the carousel is also its index in player.skinDescs, so both must keep
        // the same order.
        foreach (var (i, skin) in carousel.skins.Index()) skin.Show(player, (uint)i);
        starsOwned.Text = $"{player.GetSkinOwnedCount()}";
        skinTokensOwned.Text = NumberUtil.NumberWithSeparator(player.skinToken);
        diamondsOwned.Text = NumberUtil.NumberToStringWithMaximum(player.diamond, MaxDiamondCount);
    }
}
