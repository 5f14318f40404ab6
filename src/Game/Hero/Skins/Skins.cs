/*
 * Runs the screen for skins: it keeps the index of the chosen skin and takes presses from
 * SkinsView to SkinShop. LoadScene starts with the skin that is worn. When the carousel rests on
 * another, OnSkinChosen fades the preview out, and OnShowing waits for the end of that, swaps the
 * content and fades it in. Buying and wearing apply to the chosen skin and redraw everything if
 * they succeed.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>The player looks through the skins here, buys them and wears them.</summary>
public sealed class Skins : Scene
{
    /// <summary>In seconds, each way.</summary>
    const float TransitionTimeForPreview = 0.1f;

    /// <summary>
    /// Null until Build has run, so the button properties below can't be read before that.
    /// </summary>
    SkinsView view = null!;
    uint currentSkinDescIndex;

    /// <summary>The skin before has not gone yet: what shows isn't what would be bought.</summary>
    bool isPreviewChanging;

    public Button exitSkinsButton => view.exit;
    public Button skinBuyButton => view.normal.buyButton;
    public Button skinEquipButton => view.normal.equipButton;

    protected override string LoadedName => "Skins subscene";

    protected override void Build() => Children = [view = new(this, texts, gameManager.resourceManager, gameManager.rules.random)];

    public override void LoadScene()
    {
        base.LoadScene();
        currentSkinDescIndex = Skin.FindSkinDescIndex(player.currentSkin.id);
        // The scene may have been left in the middle of a fade, so flag and opacity both start
        // afresh.
        isPreviewChanging = false;
        view.preview.Init(Fade.MaxAlpha, TransitionTimeForPreview);
        foreach (var (i, skin) in view.carousel.skins.Index()) skin.Dress(player, (uint)i);
        view.carousel.SetPositionToCurrentSkin((int)currentSkinDescIndex);
        ShowSkins();
        player.newElement.OnSkinsLoaded();
    }

    void ShowSkins()
    {
        view.ShowPreview(player, currentSkinDescIndex);
        view.ShowOwned(player);
    }

    /// <summary>The carousel has come to rest.</summary>
    public void OnSkinChosen(int skinDescIndex)
    {
        PlayClick();
        // The carousel also reports a rest on the skin it started from, which needs no fade.
        if (currentSkinDescIndex == skinDescIndex) return;
        currentSkinDescIndex = (uint)skinDescIndex;
        // Another choice during the fade out only replaces the index, and OnShowing then draws the
        // latest one.
        isPreviewChanging = true;
        FadePreview(Fade.MinAlpha);
    }

    void FadePreview(float alpha)
    {
        view.preview.SetAlpha(alpha);
        view.preview.Join();
    }

    protected override void OnShowing()
    {
        if (!isPreviewChanging || !view.preview.IsFinished()) return;
        // Cleared before the fade in, so that the swap happens once for each change and the
        // buttons work again as soon as the new skin is drawn.
        isPreviewChanging = false;
        view.ShowPreview(player, currentSkinDescIndex);
        FadePreview(Fade.MaxAlpha);
    }

    public void OnBuyButton(Skin.Type variant)
    {
        // The flag is tested first, so nothing is paid for during a fade out. If Buy returns
        // false, there is no trigger, sound or redraw.
        if (isPreviewChanging || !SkinShop.Buy(Now, player, currentSkinDescIndex, variant)) return;
        Trigger(Skins_Buy);
        if (variant == Skin.Type.Normal) gameManager.audioManager.PlayPayGetGold();
        else gameManager.audioManager.PlayPayDiamond();
        ShowSkins();
    }

    public void OnEquipButton(Skin.Type variant)
    {
        if (isPreviewChanging || !SkinShop.Wear(player, currentSkinDescIndex, variant)) return;
        Trigger(Skins_Equip);
        gameManager.audioManager.PlayEquipSkin(variant);
        ShowSkins();
    }

    public void OnExitButton()
    {
        Trigger(Skins_Exit);
        HandleEscape();
    }
}
