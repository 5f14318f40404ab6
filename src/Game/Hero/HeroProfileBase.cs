/*
 * Gives the hero's scenes a common frame of three tabs and an exit button. Build makes the tabs
 * and the panel, then asks the subclass for its content through BuildContent. A tab press loads
 * the matching scene through the hub's TabsSceneManager, and exit unloads the current one. The
 * badges are copied from player.newElement on loading and again in OnShowing.
 */
namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What the hero's three tabs share: the panel, the way from one tab to another, and the way out.</summary>
public abstract class HeroProfileBase : Scene
{
    /// <summary>
    /// Null until Build has run, like the other two tabs and the exit button.
    /// </summary>
    public PanelTab inventoryTab { get; private set; } = null!;
    public PanelTab minionsTab { get; private set; } = null!;
    public PanelTab gemsTab { get; private set; } = null!;
    public Button exitHeroProfileButton { get; private set; } = null!;

    protected override string LoadingName => "HeroProfile scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    /// <summary>What lies on the panel. Whatever must cover the whole screen may do so.</summary>
    protected abstract Node BuildContent();

    protected override void Build()
    {
        // The type of the running scene decides which tab is marked as its own, so a new tab needs
        // its own subclass and a test here. The tabs start 268 apart.
        inventoryTab = new(texts.heroProfileInventory, 96, this is HeroProfileInventory, OnHeroProfileInventoryButton);
        minionsTab = new(texts.pickMinion, 364, this is HeroProfileMinions, OnHeroProfileMinionsButton);
        gemsTab = new(texts.heroProfileGems, 632, this is HeroProfileGems, OnHeroProfileGemsButton);
        var panel = new TabbedPanel(texts.hero, [inventoryTab, minionsTab, gemsTab], OnExitButton);
        exitHeroProfileButton = panel.exit;
        Children = [panel, BuildContent()];
    }

    public override void LoadScene()
    {
        // The refresh writes to the badges, so the tabs must have been built by the time the base
        // call returns.
        base.LoadScene();
        RefreshNotifications();
    }

    /// <summary>A badge follows within a frame what happens while the tab shows.</summary>
    protected override void OnShowing() => RefreshNotifications();

    void RefreshNotifications()
    {
        inventoryTab.badge.Active = player.newElement.heroProfileInventoryNotification;
        minionsTab.badge.Active = player.newElement.heroProfileMinionsNotification;
        gemsTab.badge.Active = player.newElement.heroProfileGemsNotification;
    }

    void OnHeroProfileInventoryButton() => hub.tabsSceneManager.LoadScene(Tab.HeroProfileInventory);

    void OnHeroProfileMinionsButton()
    {
        // The advice is triggered before the change of scene is asked for.
        Trigger(AdvisorManager.AdviceTrigger.HeroProfile_Minions);
        hub.tabsSceneManager.LoadScene(Tab.HeroProfileMinions);
    }

    void OnHeroProfileGemsButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.HeroProfile_Gems);
        hub.tabsSceneManager.LoadScene(Tab.HeroProfileGems);
    }

    void OnExitButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.HeroProfile_Exit);
        hub.tabsSceneManager.UnloadCurrent();
    }
}
