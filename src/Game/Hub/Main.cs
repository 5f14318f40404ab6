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

    const uint DailyAndStreakRewardAfterTutorialStoryCombatCount = 1;

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        Add(mainSceneManager);
        mainSceneManager.OnStart(gameManager);
        Add(mainSceneManager.panels);
        Add(tabsSceneManager);
        tabsSceneManager.OnStart(gameManager);
    }

    public override void LoadScene()
    {
        base.LoadScene();
        ShowView(FirstView());
        ConfigureMode();
        ShowValues();
        gameManager.audioManager.PlayBackgroundMusic();
    }

    public override void OnUpdate()
    {
        StepNestedManagers();
        if (GetSceneStatus() == SceneStatus.Unloading) GoOnUnloading();
        else base.OnUpdate();
    }

    protected override bool IsReady => mainSceneManager.currentScene?.GetSceneStatus() == SceneStatus.Loaded;

    /// <summary>The tutorial sends a new player where it goes on.</summary>
    View FirstView()
    {
        if (gameManager.advisorManager.IsStoryRelatedTutorialActive())
        {
            gameManager.LogMessage(player.rndHash, GameManager.LoadStorySceneMessage);
            return View.Story;
        }
        return gameManager.advisorManager.IsRegionsRelatedTutorialActive() ? View.Regions : mainSceneManager.GetLastScene();
    }

    protected override void OnShowing()
    {
        Refresh();
        var advisor = gameManager.advisorManager;
        if (!advisor.tutorialProgressPanelCompleted) return;
        advisor.tutorialProgressPanelCompleted = false;
        if (advisor.IsTutorialProgressStateCompleted(AdvisorManager.TutorialProgressState.TutorialCompleted)) advisor.CompleteTutorial();
        else advisor.LoadAdvisorSceneWithNextAdvice();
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

    /// <summary>A chapter of the story has been chosen.</summary>
    public void ShowStory()
    {
        if (mainSceneManager.currentScene != mainSceneManager.story) ShowView(View.Story);
    }

    // ---- buttons

    public void OnSwitchCityRegionsButton()
    {
        bool toRegions = regionsButton.Active;
        Trigger(toRegions ? AdvisorManager.AdviceTrigger.City_GoToRegionsButton : AdvisorManager.AdviceTrigger.Regions_GoToCityButton);
        ShowView(toRegions ? View.Regions : View.City);
        RefreshSwitchModeNotifications(Now, force: true);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnHeroProfileButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Main_HeroProfileButton);
        tabsSceneManager.LoadScene(Tab.HeroProfileInventory);
    }

    public void OnPvpButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Main_CombatButton);
        tabsSceneManager.LoadScene(lastLobbySceneType);
    }

    public void OnSkinsButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Main_SkinButton);
        tabsSceneManager.LoadScene(Tab.Skins);
    }

    public void OnRankingButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Regions_RankingButton);
        tabsSceneManager.LoadScene(Tab.RankingBattle);
    }

    public void OnQuestsButton() => tabsSceneManager.LoadScene(Tab.QuestsDaily);
    public void OnHelpButton() => tabsSceneManager.LoadScene(Tab.Help);

    public void OnInboxButton()
    {
        if (IsDeveloperMode) FillStorages();
        else tabsSceneManager.LoadScene(player.newElement.newsNotification ? Tab.MessagesNews : Tab.MessagesInbox);
    }

    public void OnStoreButton()
    {
        if (IsDeveloperMode)
        {
            gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.SymbolDemo);
            return;
        }
        Trigger(AdvisorManager.AdviceTrigger.Main_StoreButton);
        tabsSceneManager.LoadScene(Tab.Store);
    }

    public void OnDailyButton()
    {
        player.dailyReward.dailyRewardTriggeredByUser = true;
        tabsSceneManager.LoadScene(player.dailyReward.InitialRewardPossible() ? Tab.DailyRewardInitial : Tab.DailyRewardStreak);
    }

    public void OnPeriodicalChestButton()
    {
        if (!gameManager.chestManager.ClaimPeriodicalChest(Now)) return;
        RefreshPeriodicalChest(Now);
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
        gameManager.audioManager.PlayClick();
    }

    /// <summary>A daily reward that waits opens by itself, once the player has won a first combat after the tutorial's.</summary>
    public void CheckAutoLoad(DateTime now)
    {
        if (!player.WonAfterTutorialStoryCombats(DailyAndStreakRewardAfterTutorialStoryCombatCount)) return;
        var ready = player.dailyReward.IsRewardReady(now);
        if (ready == DailyReward.Type.Initial) tabsSceneManager.LoadScene(Tab.DailyRewardInitial);
        else if (ready == DailyReward.Type.Streak) tabsSceneManager.LoadScene(Tab.DailyRewardStreak);
    }
}
