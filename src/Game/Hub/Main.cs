/*
 * Runs the hub as a scene with two nested managers, one for the views and one for the tabs, and a
 * MainView with the buttons between them. OnStart hangs the managers in, Build adds the buttons,
 * and LoadScene picks the first view and brings the badges up to date. OnUpdate steps both
 * managers before the hub itself, whose loading waits for the view and whose unloading waits for
 * both managers. Button handlers mostly open a tab or a view, and Refresh sets what the buttons
 * show from the player's state.
 */
using static Quenmara.MinionSummonManager.SummonType;

namespace Quenmara;

using Tab = TabsSceneManager.SceneType;
using View = MainSceneManager.SceneType;

/// <summary>The hub: a bar and buttons over one of three views, with the tabs that they open.</summary>
public sealed class Main : Scene
{
    public readonly MainSceneManager mainSceneManager = new();
    public readonly TabsSceneManager tabsSceneManager = new();

    /// <summary>The lobby that the combat button opens.</summary>
    public Tab lastLobbySceneType = Tab.LobbyStory;

    const uint DailyAndStreakRewardAfterTutorialStoryCombatCount = 1;

    /// <summary>
    /// Null until Build has run; ShowView and Refresh need it.
    /// </summary>
    public MainView view { get; private set; } = null!;
    DeveloperBar? developerBar;

    bool IsDeveloperMode => gameManager.appMode == ApplicationMode.Developer;

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        // The order of the Add calls is the order of the layers: views, their panels, tabs. Build
        // inserts the buttons at 1 and so counts on the view manager being child 0.
        Add(mainSceneManager);
        mainSceneManager.OnStart(gameManager);
        Add(mainSceneManager.panels);
        Add(tabsSceneManager);
        tabsSceneManager.OnStart(gameManager);
    }

    protected override void Build()
    {
        Insert(view = new(this, texts), 1); // over the view of the city, under its panels and the tabs
        if (gameManager.run.settings.IsEditor) view.Add(developerBar = new(gameManager));
    }

    /// <summary>A tab fills the screen: what lies below it needn't be drawn, unless it is just being made ready.</summary>
    protected override void PaintChildren(Painter painter)
    {
        if (tabsSceneManager.CoversAll && mainSceneManager.IsAtRest) tabsSceneManager.Paint(painter);
        else base.PaintChildren(painter);
    }

    public override void LoadScene()
    {
        base.LoadScene();
        // Comes before the refreshes, which tell from the city button whether the city is the view
        // shown.
        ShowView(FirstView());
        developerBar?.ShowMode();
        RefreshSwitchModeNotifications(Now, force: true);
        Refresh();
        gameManager.audioManager.PlayBackgroundMusic();
    }

    public override void OnUpdate()
    {
        StepNestedManagers();
        if (GetSceneStatus() == SceneStatus.Unloading) GoOnUnloading();
        else base.OnUpdate();
    }

    public bool IsAtRest => mainSceneManager.IsAtRest && tabsSceneManager.IsAtRest;

    /// <summary>
    /// Without a current view the comparison is false, so the hub waits in that case too.
    /// </summary>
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
        // Cleared before acting on it, so that one finished panel brings one step of advice and
        // not another at each showing.
        advisor.tutorialProgressPanelCompleted = false;
        if (advisor.IsTutorialProgressStateCompleted(AdvisorManager.TutorialProgressState.TutorialCompleted)) advisor.CompleteTutorial();
        else advisor.LoadAdvisorSceneWithNextAdvice();
    }

    void GoOnUnloading()
    {
        tabsSceneManager.UnloadCurrentDelayed(); // a tab that refused may agree by now
        // The unloading ends here: base.UnloadScene waits until neither manager has a scene that
        // is active or loading.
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
            // The filter lets this run only while the hub is loading; at other times the exception
            // passes by untouched. The bare throw sends the same exception on with its stack
            // trace, so the failure still reaches the caller.
            sceneManager.GiveBackSpinner(this);
            throw;
        }
    }

    /// <summary>The views and tabs listen to the back key themselves.</summary>
    public override void HandleEscape() { }

    /// <summary>
    /// Only starts the unloading: the status set here makes OnUpdate call GoOnUnloading until both
    /// managers are done.
    /// </summary>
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

    public void ShowView(View view)
    {
        mainSceneManager.LoadScene(view);
        // Just one of the two buttons is active: over the city it is the one for the regions, over
        // the regions or the story the one for the city. OnSwitchCityRegionsButton and the badges
        // rely on this.
        this.view.city.Active = view != View.City;
        this.view.regions.Active = view == View.City;
    }

    /// <summary>A chapter of the story has been chosen.</summary>
    public void ShowStory()
    {
        if (mainSceneManager.currentScene != mainSceneManager.story) ShowView(View.Story);
    }

    // ---- buttons

    public void OnSwitchCityRegionsButton()
    {
        // Read before ShowView changes it. Over the story it is false, so the button leads to the
        // city.
        bool toRegions = view.regions.Active;
        Trigger(toRegions ? AdvisorManager.AdviceTrigger.City_GoToRegionsButton : AdvisorManager.AdviceTrigger.Regions_GoToCityButton);
        ShowView(toRegions ? View.Regions : View.City);
        // The other button may just have appeared, and its badge would otherwise keep an old state
        // until the interval is over.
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

    public void OnLevelButton()
    {
        if (IsDeveloperMode) RaiseLevel();
        else tabsSceneManager.LoadScene(Tab.LevelUnlocks);
    }

    void RaiseLevel()
    {
        // At MaxLevel there is no higher level for the loop below to reach, so it mustn't start.
        if (player.heroLevel >= Experience.MaxLevel) return;
        const uint Step = 100;
        // Grows by 100 until the level changes: with 250 points missing it tries 100 and 200 and
        // then adds 300.
        uint xp = Step;
        while (Experience.GetLevelFromXp(player.xp + xp) == player.heroLevel) xp += Step;
        player.AddXp(xp);
        gameManager.questManager.OnHeroLevelUp(Now);
        gameManager.facebookManager.OnHeroLevelUp(player.heroLevel);
        gameManager.saveManager.SaveDelayed();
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
        // Developer mode turns the button into a way to fill the storages; otherwise the news tab
        // goes before the inbox as long as news is notified.
        if (IsDeveloperMode) FillStorages();
        else tabsSceneManager.LoadScene(player.newElement.newsNotification ? Tab.MessagesNews : Tab.MessagesInbox);
    }

    public void OnStoreButton()
    {
        if (IsDeveloperMode)
        {
            // Returns before Trigger, so the advisor hears nothing of a press in developer mode.
            gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.SymbolDemo);
            return;
        }
        Trigger(AdvisorManager.AdviceTrigger.Main_StoreButton);
        tabsSceneManager.LoadScene(Tab.Store);
    }

    public void OnDailyButton()
    {
        // Set before the tab loads. CheckAutoLoad opens the same tabs but leaves the flag alone,
        // which keeps the two ways apart.
        player.dailyReward.dailyRewardTriggeredByUser = true;
        tabsSceneManager.LoadScene(player.dailyReward.InitialRewardPossible() ? Tab.DailyRewardInitial : Tab.DailyRewardStreak);
    }

    public void OnPeriodicalChestButton()
    {
        // Without a successful claim nothing opens; after one, the button is refreshed at once
        // rather than in the next Refresh.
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

    void FillStorages()
    {
        foreach (var storage in player.playerWorld.storages) storage.AddToCapacityUpToMaxCapacity(uint.MaxValue);
        gameManager.rules.OnResourcesChanged();
    }

    // ---- what the buttons tell

    void Refresh()
    {
        // One reading of the clock for the whole round, so that its checks agree on the moment.
        var now = Now;
        // The block holds back the top bar alone; badges and timers go on.
        if (!gameManager.rules.mainValuesRebuiltBlocked) view.topBar.Refresh(player);
        RefreshMainNotifications();
        RefreshSwitchModeNotifications(now, force: false);
        RefreshPeriodicalChest(now);
        RefreshDailyReward(now);
        player.newElement.OnQuestsCheck(now);
    }

    void RefreshMainNotifications()
    {
        var (news, advisor) = (player.newElement, gameManager.advisorManager);
        bool isTutorialCompleted = advisor.IsTutorialCompleted();
        view.heroProfile.badge.Active = news.heroProfileInventoryNotification || news.heroProfileMinionsNotification || news.heroProfileGemsNotification;
        view.skins.badge.Active = news.skinsNotification && advisor.IsHeroProfileInventoryItemEquipped();
        view.inbox.badge.Active = isTutorialCompleted && (news.newsNotification || news.inboxNotification);
        view.quests.badge.Active = isTutorialCompleted
            && (news.questsDailyNotification || news.questsWeeklyNotification || news.questsMonthlyNotification || news.questsGeneralNotification);
        view.level.badge.Active = isTutorialCompleted && news.levelUnlocksNotification;
        // Unlike the badges of inbox, quests and level, this one doesn't wait for the end of the
        // tutorial.
        view.store.badge.Active = StoreGoods.IsSummonAffordable(player, StoreNormal) || StoreGoods.IsSummonAffordable(player, StoreSpecial);
    }

    /// <summary>Only the shown one of the two buttons is looked after, once a second: it makes the generators catch up.</summary>
    void RefreshSwitchModeNotifications(DateTime now, bool force)
    {
        var world = player.playerWorld;
        if (view.city.Active)
        {
            if (!gameManager.advisorManager.IsSkinsCompleted()) view.city.badge.Active = false;
            else if (force || now >= world.cityLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds))
            {
                // The generators catch up first, since the next line asks what can be claimed now.
                world.UpdateCityGeneratorCapacities(now);
                view.city.badge.Active = world.IsAnyResourceToClaim(now);
            }
        }
        else if (!gameManager.advisorManager.IsBuildQuarryCompleted()) view.regions.badge.Active = false;
        else if (force || now >= world.regionsLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds))
        {
            world.UpdateVpGeneratorCapacity(now);
            view.regions.badge.Active = world.IsVpWheelSpinFree(now) || world.IsVpReady(now) || world.IsWarSummaryToConsume() || player.minionInfo.AnyRecruitPossibleToClaim(now);
        }
    }

    /// <summary>
    /// The difference falls to zero or below once the time of the next chest has come.
    /// </summary>
    void RefreshPeriodicalChest(DateTime now) => view.periodicalChest.Show(player.nextPeriodicalChest - now, gameManager.advisorManager.IsTutorialCompleted());

    void RefreshDailyReward(DateTime now)
    {
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        // With streakRewardDay at 100, day 100 gives false and the time left until day 101 is
        // shown; on day 101 it is true and zero is passed.
        bool isReady = player.dailyReward.streakRewardDay < day;
        view.daily.Show(isReady ? TimeSpan.Zero : DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1) - now, gameManager.advisorManager.IsTutorialCompleted());
    }
}
