namespace Quenmara;

/// <summary>The top-level screens, and what the rules may know of everything that shows.</summary>
public sealed class GameSceneManager : SceneManager<GameSceneManager.SceneType, GameSceneManager.TransitionType>, IScreens
{
    public enum SceneType : byte { None, SplashScreen, Main, CombatLoading, SymbolDemo, PlayerMgmt, GuildMgmt, ShowRoom, MatchThreeCombat }
    public enum TransitionType : byte { None, Curtain }

    public readonly SplashScreen splashScreen = new();
    public readonly Main main = new();
    public readonly CombatLoading combatLoading = new();
    public readonly SymbolDemo symbolDemo = new();
    public readonly PlayerMgmt playerMgmt = new();
    public readonly GuildMgmt guildMgmt = new();
    public readonly ShowRoom showRoom = new();
    public readonly MatchThreeCombat matchThreeCombat = new();
    public readonly Curtain curtain = new();

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        Add(curtain);
    }

    /// <summary>Shows something over the scenes that the curtain hides with them.</summary>
    public void AddUnderCurtain(Node node) => Insert(node, Children.Count - 1);

    public override void LeaveCurrent() => LoadScene(SceneType.Main, TransitionType.Curtain);

    protected override Transition? TransitionOf(TransitionType type) => type == TransitionType.Curtain ? curtain : null;

    protected override void SwitchOff(Scene scene)
    {
        if (currentTransition == null) KeepLook(scene);
        base.SwitchOff(scene);
    }

    bool IsHub => currentScene != null && currentScene == main;
    bool IsHubAtRest => IsHub && !IsNewSceneTriggered();

    public override bool IsAtRest => base.IsAtRest && (!IsHub || main.IsAtRest);

    public bool IsMainSceneLoaded() => IsHubAtRest && main.mainSceneManager.IsMainSceneLoaded();
    public bool IsCityVisible() => IsHubAtRest && main.mainSceneManager.IsCityVisible() && !main.tabsSceneManager.IsAnyTabVisible();
    public bool IsRegionsVisible() => IsHubAtRest && main.mainSceneManager.IsRegionsVisible() && !main.tabsSceneManager.IsAnyTabVisible();
    public bool IsStoryVisible() => IsHubAtRest && main.mainSceneManager.IsStoryVisible() && !main.tabsSceneManager.IsAnyTabVisible();
    public bool IsWarSummaryVisible() => IsHub && main.mainSceneManager.IsWarSummaryVisible();
    public bool IsHeroProfileInventoryVisible() => IsHubAtRest && main.tabsSceneManager.IsHeroProfileInventoryVisible();
    public bool IsLobbyCombatVisible() => IsHubAtRest && main.tabsSceneManager.IsLobbyCombatVisible();

    public bool IsAnyPanelVisible() => gameManager.panelsSceneManager.IsAnyPanelVisible();
    public bool IsAdvisorActive() => gameManager.panelsSceneManager.currentScene is Advisor;
    public bool IsUtilityPanelVisible() => gameManager.utilityPanelManager.IsUtilityPanelVisible();
    public bool IsRestartPending() => gameManager.restartGameStatus != GameManager.RestartGameStatus.None;

    public bool IsStoryLastLobbySceneType() => IsHub && main.lastLobbySceneType == TabsSceneManager.SceneType.LobbyStory;

    public void ForceStoryLastLobbySceneType()
    {
        if (IsHub) main.lastLobbySceneType = TabsSceneManager.SceneType.LobbyStory;
    }

    public void LoadAdvisor() => gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.Advisor);

    public void LoadHeroCreation()
    {
        if (IsHub) main.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.HeroCreation);
    }

    public void LoadTutorialProgress()
    {
        if (IsHub) main.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.TutorialProgress);
    }
}
