namespace Quenmara;

using Tab = TabsSceneManager.SceneType;
using View = MainSceneManager.SceneType;

/// <summary>The hub: a bar and buttons over one of three views, with the tabs that they open.</summary>
public sealed partial class Main : Scene
{
    public readonly MainSceneManager mainSceneManager = new();
    public readonly TabsSceneManager tabsSceneManager = new();

    /// <summary>The lobby that the combat button opens.</summary>
    public Tab lastLobbySceneType = Tab.LobbyStory;

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        Add(mainSceneManager);
        mainSceneManager.OnStart(gameManager);
        Add(tabsSceneManager);
        tabsSceneManager.OnStart(gameManager);
    }

    public override void LoadScene()
    {
        gameManager.log.Log("Main scene is loading.");
        SetSceneStatus(SceneStatus.Loading);
        ShowView(mainSceneManager.GetLastScene());
        ConfigureMode();
        gameManager.audioManager.PlayBackgroundMusic();
    }

    public override void OnUpdate()
    {
        StepNestedManagers();
        if (GetSceneStatus() == SceneStatus.Loading && mainSceneManager.currentScene?.GetSceneStatus() == SceneStatus.Loaded)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log("Main scene has been loaded.");
        }
        if (GetSceneStatus() == SceneStatus.Unloading) GoOnUnloading();
    }

    void GoOnUnloading()
    {
        tabsSceneManager.UnloadCurrentDelayed(); // a tab that refused may agree by now
        if (!mainSceneManager.IsSceneActiveOrLoading() && !tabsSceneManager.IsSceneActiveOrLoading()) base.UnloadScene();
    }

    void StepNestedManagers()
    {
        try
        {
            mainSceneManager.OnUpdate();
            tabsSceneManager.OnUpdate();
        }
        catch when (GetSceneStatus() == SceneStatus.Loading)
        {
            sceneManager.GiveBackSpinner(this);
            throw;
        }
    }

    /// <summary>The views and tabs listen to the back key themselves.</summary>
    public override void HandleEscape() { }

    public override void UnloadScene()
    {
        tabsSceneManager.UnloadCurrentDelayed();
        mainSceneManager.UnloadCurrentDelayed();
        SetSceneStatus(SceneStatus.Unloading);
    }

    public override void OnSceneDisable()
    {
        tabsSceneManager.DelayedUnload();
        mainSceneManager.DelayedUnload();
    }

    public override void HandleApplicationQuit()
    {
        mainSceneManager.HandleApplicationQuit();
        tabsSceneManager.HandleApplicationQuit();
    }

    void ShowView(View view)
    {
        mainSceneManager.LoadScene(view);
        cityButton.Active = view != View.City;
        regionsButton.Active = view == View.City;
    }

    // ---- buttons

    public void OnSwitchCityRegionsButton()
    {
        ShowView(regionsButton.Active ? View.Regions : View.City);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnHeroProfileButton() => tabsSceneManager.LoadScene(Tab.HeroProfileInventory);
    public void OnPvpButton() => tabsSceneManager.LoadScene(lastLobbySceneType);
    public void OnSkinsButton() => tabsSceneManager.LoadScene(Tab.Skins);
    public void OnRankingButton() => tabsSceneManager.LoadScene(Tab.RankingBattle);
    public void OnQuestsButton() => tabsSceneManager.LoadScene(Tab.QuestsDaily);
    public void OnHelpButton() => tabsSceneManager.LoadScene(Tab.Help);
    public void OnInboxButton() => tabsSceneManager.LoadScene(Tab.MessagesInbox);
    public void OnDailyButton() => tabsSceneManager.LoadScene(Tab.DailyRewardInitial);

    public void OnStoreButton()
    {
        if (IsDeveloperMode) gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.SymbolDemo);
        else tabsSceneManager.LoadScene(Tab.Store);
    }

    public void OnPeriodicalChestButton()
    {
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
        gameManager.audioManager.PlayClick();
    }
}
