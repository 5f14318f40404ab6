namespace Quenmara;

/// <summary>The hero's equipment.</summary>
public sealed class HeroProfileInventory() : PlainScreen("UI/HubHero")
{
    protected override string Title => texts.hero;

    public bool IsHeroProfileInventoryVisible() => GetSceneStatus() == SceneStatus.Showing;
}
