/*
 * Puts a single hero picture on the shared hero panel.
 */
namespace Quenmara;

/// <summary>The hero's equipment.</summary>
public sealed class HeroProfileInventory : HeroProfileBase
{
    protected override Node BuildContent() => new Image("UI/HubHero") { Place = new(800, 470, 320, 320) };

    /// <summary>
    /// Any status other than Showing gives false.
    /// </summary>
    public bool IsHeroProfileInventoryVisible() => GetSceneStatus() == SceneStatus.Showing;
}
