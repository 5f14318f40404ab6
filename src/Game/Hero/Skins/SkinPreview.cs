/*
 * One place in the carousel: a small hero with marks for the variants owned, or with the level and
 * stars that the skin asks for. Skins calls Dress on loading; Show follows then and after each
 * purchase or change of outfit. The carousel sets Closeness in every step, which drives size,
 * opacity and whether the hero moves, based on the lock that Show has stored.
 */
namespace Quenmara;

/// <summary>A skin in the carousel: the hero in it, and what the player owns of it or still needs for it.</summary>
public sealed class SkinPreview : Button
{
    public const float PreviewWidth = 262, PreviewHeight = 258;

    const float FeetY = 190, FigureScale = 0.42f, Growth = 0.16f, AsideAlpha = 0.75f, LockedAlpha = 0.35f, MissingAlpha = 0.28f;

    readonly LanguageManager texts;
    readonly Kept look;
    readonly SpineHero figure;
    readonly Image equippedSkinCircle, normalSkin, premiumSkin;
    readonly Row owned;
    readonly Node requirements, starsRequired;
    readonly Label levelRequiredText, starsRequiredText;
    /// <summary>
    /// Kept by Show for Closeness, which has no player to ask.
    /// </summary>
    bool isUnlocked;
    /// <summary>
    /// A value of -1 is outside the range from 0 to 1, so the next one set is sure to be applied.
    /// </summary>
    float closeness = -1;

    public SkinPreview(LanguageManager texts, ResourceManager resources, RandomUtil random)
    {
        this.texts = texts;
        Size = new(PreviewWidth, PreviewHeight);
        Children =
        [
            equippedSkinCircle = new("Hero/SkinWorn") { Floats = true, Place = new(31, 156, 200, 60) },
            look = new()
            {
                Floats = true, Size = Size, Pivot = new(0.5f, FeetY / PreviewHeight),
                Children = [figure = new(resources, random) { Feet = new(PreviewWidth / 2, FeetY), Scale = FigureScale }],
            },
            owned = new()
            {
                Floats = true, Place = new(0, 204, PreviewWidth, 40), Along = Along.Middle, Gap = 8,
                Children = [normalSkin = new("UI/SkinToken") { Size = new(40) }, premiumSkin = new("UI/DiamondIcon") { Size = new(40) }],
            },
            requirements = new()
            {
                Floats = true, Size = Size,
                Children =
                [
                    levelRequiredText = new() { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(20, 90, PreviewWidth - 40, 44) },
                    starsRequired = new Row
                    {
                        Place = new(0, 134, PreviewWidth, 50), Along = Along.Middle, Gap = 8,
                        Children = [starsRequiredText = new() { Style = Theme.Outlined(34), Lines = 1 }, new Image("UI/SkinsOwned") { Size = new(50) }],
                    },
                ],
            },
        ];
    }

    /// <summary>From 1 in the middle of the carousel, where a hero comes to life, to 0 at the next place.</summary>
    public float Closeness
    {
        set
        {
            // Set in every step of the carousel; a skin that hasn't moved is done here.
            if (closeness == value) return;
            closeness = value;
            // Coming to rest, the carousel sets its offset to a whole multiple of PreviewWidth, so
            // the skin in the middle gets exactly 1.
            bool isStill = value < 1 || !isUnlocked;
            if (figure.IsStill != isStill) SetStill(isStill);
            // Halfway, at 0.5, the scale is 1.08 and the alpha 0.875, or about 0.31 if the skin is
            // locked. The pivot is at the feet, so the hero grows from the ground up.
            look.Scale = 1 + Growth * value;
            look.Alpha = (isUnlocked ? 1 : LockedAlpha) * float.Lerp(AsideAlpha, 1, value);
        }
    }

    /// <summary>Never with closed eyes.</summary>
    void SetStill(bool isStill)
    {
        figure.IsStill = isStill;
        if (isStill) figure.Stop(SpineHero.BlinkTrack);
    }

    /// <summary>The hero in the best variant.</summary>
    public void Dress(Player player, uint skinDescIndex)
    {
        figure.SetupSlotsForHero(player, player.skinDescs[skinDescIndex].id, Skin.Type.Premium);
        // Show has to follow: it resets closeness, without which a value still at 1 would be
        // skipped and the middle hero would stay still.
        SetStill(true);
    }

    public void Show(Player player, uint skinDescIndex)
    {
        var desc = player.skinDescs[skinDescIndex];
        isUnlocked = SkinShop.IsUnlocked(player, skinDescIndex);
        figure.IsGrey = !isUnlocked;
        // The lock may have changed while the carousel stood still; forgetting the old value makes
        // the next step apply opacity and stillness again.
        closeness = -1;
        // Only the id is compared, so either variant counts as worn.
        equippedSkinCircle.Active = player.currentSkin.id == desc.id;
        owned.Active = isUnlocked;
        requirements.Active = !isUnlocked;
        normalSkin.Alpha = SkinShop.IsOwned(player, skinDescIndex, Skin.Type.Normal) ? 1 : MissingAlpha;
        premiumSkin.Alpha = SkinShop.IsOwned(player, skinDescIndex, Skin.Type.Premium) ? 1 : MissingAlpha;
        levelRequiredText.Text = string.Format(texts.skinsLevelRequirement, desc.minLevel);
        starsRequired.Active = desc.minAcquired > 0;
        starsRequiredText.Text = $"{desc.minAcquired}";
    }
}
