/*
 * Runs the city screen. Build makes the map and lays the marks and panels over it, LoadScene
 * redraws everything by force, and OnShowing keeps it up to date from then on. Generators are
 * checked once per interval, while bars, signs and the suggested quest wait for dirty flags, which
 * are cleared as they are served. Presses come back through the callbacks handed out in Build.
 * Bubbles, bars, popups and storages are indexed by ResourceType, so their order must match that
 * enum.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;
using Advice = AdvisorManager.Advice;
using ResourceType = PlayerWorld.ResourceType;

/// <summary>The view of the player's city: collects what it makes, and lets it grow.</summary>
public sealed class City : HubView
{
    public CityMap map { get; private set; } = null!;
    public CityMarks marks { get; private set; } = null!;
    public BuildingPanel details { get; private set; } = null!;
    public MarketPanel market { get; private set; } = null!;

    readonly MessageBox messageBox = new();
    readonly NewGem newGem = new();

    PlayerWorld playerWorld => player.playerWorld;
    AdvisorManager advisor => gameManager.advisorManager;
    QuestManager quests => gameManager.questManager;

    /// <summary>No panel lies over it.</summary>
    public bool IsCityVisible() => !details.IsOpen && !market.IsOpen;

    protected override bool IsReady => map.IsReady;

    /// <summary>
    /// The map comes first because the marks take its signs and building places, and the details
    /// panel takes the map itself. The message box is the last of the panels, so that it lies in
    /// front of the others.
    /// </summary>
    protected override void Build()
    {
        Add(map = new(gameManager.rules, OnBuildingButton, OnMarketButton));
        marks = new(map, OnGeneratorCollectButton, OnSuggestedQuestButton);
        details = new(texts, map, OnUpgradeButton, OnExitCityDetails);
        market = new(gameManager, OnExitMarket);
        panels.Children = [marks, details, market, market.trade, newGem, messageBox];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        // Hides the bubbles before the forced UpdateGenerators below, which shows those that are
        // ready; the other way round, it would hide them again.
        foreach (var button in marks.collectButtons) button.Active = false;
        foreach (var (bar, storage) in marks.storageBars.Zip(playerWorld.storages)) bar.Init(storage, texts.maxCapacityPrefix);
        var now = Now;
        UpdateGenerators(now, force: true);
        UpdateCityElements(force: true);
        UpdateSuggestedQuests(force: true);
        SetupBuildings();
        advisor.OnUpdate(force: true);
        advisor.LoadTutorialCity();
    }

    /// <summary>
    /// One moment is read and passed on, so all steps judge by the same time. An open details panel
    /// is refreshed only when the generators had their turn, an open market at each call, and
    /// auto-loading is considered only when neither is open.
    /// </summary>
    protected override void OnShowing()
    {
        var now = Now;
        bool generatorsUpdated = UpdateGenerators(now, force: false);
        UpdateCityElements(force: false);
        UpdateSuggestedQuests(force: false);
        MakeRoom(details.IsOpen || market.IsOpen, marks);
        if (details.IsOpen)
        {
            if (generatorsUpdated) details.Refresh(now);
        }
        else if (market.IsOpen) market.OnUpdate(now);
        else if (advisor.IsAutoLoadAllowed() && gameManager.gameSceneManager.IsCityVisible()) hub.CheckAutoLoad(now);
    }

    public override void HandleEscape()
    {
        // One press closes one thing. The trade is asked before the market because both can be
        // open at once, and closing the trade should lead back to the market.
        if (details.IsOpen) OnExitCityDetails();
        else if (market.trade.IsOpen) market.CloseTrade();
        else if (market.IsOpen) OnExitMarket();
    }

    /// <summary>
    /// Closes the panels directly, without the sounds and advisor triggers of the exit handlers,
    /// since the player didn't ask for it. MakeRoom(false) takes back what OnShowing did for an
    /// open panel.
    /// </summary>
    public override void OnSceneDisable()
    {
        foreach (var panel in new ViewPanel[] { details, market, market.trade }) panel.Close();
        MakeRoom(false, marks);
    }

    // ---- what the city tells

    /// <summary>Once a second is enough. Tells whether it was time.</summary>
    bool UpdateGenerators(DateTime now, bool force)
    {
        if (!force && now < playerWorld.cityLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds)) return false;
        playerWorld.UpdateCityGeneratorCapacities(now);
        // Until that tutorial fight is done no bubble appears, but the capacities have been
        // updated, so the result is still true and an open panel refreshes.
        if (!advisor.IsSecondTutorialCombatCompleted()) return true;
        for (var resource = ResourceType.Wood; resource < ResourceType.Count; resource++)
            if (playerWorld.IsResourceReady(now, resource)) marks.collectButtons[(int)resource].Show();
        return true;
    }

    /// <summary>Only where something has changed.</summary>
    void UpdateCityElements(bool force)
    {
        var rules = gameManager.rules;
        // The two flags are served apart: a changed storage redraws the bars without touching the
        // signs, and the other way round.
        if (force || rules.cityStorageFillbarRebuiltRequired)
        {
            rules.cityStorageFillbarRebuiltRequired = false;
            foreach (var (bar, storage) in marks.storageBars.Zip(playerWorld.storages)) bar.Refresh(storage);
        }
        if (!force && !rules.cityUpgradeSignRebuiltRequired) return;
        rules.cityUpgradeSignRebuiltRequired = false;
        foreach (var building in map.buildings) building.RefreshSign();
    }

    void UpdateSuggestedQuests(bool force)
    {
        if (!force && !quests.suggestedQuestDirty) return;
        quests.suggestedQuestDirty = false;
        marks.suggestedQuest.Show(quests.GetSuggestedQuest(), quests);
    }

    void SetupBuildings() => map.SetupBuildings(playerWorld.cityHall.level);

    /// <summary>
    /// The clicked quest is stored and the general list marked for rebuilding before the scene
    /// loads, so that both are in place when it opens.
    /// </summary>
    void OnSuggestedQuestButton()
    {
        quests.clickedSuggestedQuest = marks.suggestedQuest.Quest;
        quests.questRebuiltRequired[(int)Quest.Type.General] = true;
        hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.QuestsGeneral);
    }

    // ---- collecting

    void OnGeneratorCollectButton(ResourceType resourceType)
    {
        // A full storage is checked first, so nothing is claimed that couldn't be stored. The
        // sound below follows the message as well as a successful claim; only a claim that yields
        // nothing stays silent.
        if (!HasRoomFor(resourceType)) messageBox.Show(string.Format(texts.messageBoxFullStorage, texts.storageNames[(int)resourceType]));
        else if (playerWorld.ClaimResource(Now, resourceType, out uint collected)) OnCollected(resourceType, collected);
        else return; // pressed twice
        gameManager.audioManager.PlayCollectResource(resourceType);
    }

    /// <summary>
    /// A resource without a storage always has room. The check for that must stand first, as its
    /// number would lie past the storages meant for the stored ones.
    /// </summary>
    bool HasRoomFor(ResourceType resourceType) => !IsStoraged(resourceType) || !playerWorld.storages[(int)resourceType].IsFull();

    static bool IsStoraged(ResourceType resourceType) => (int)resourceType < PlayerWorld.StoragedCount;

    void OnCollected(ResourceType resourceType, uint collected)
    {
        if (IsStoraged(resourceType))
        {
            Trigger(City_CollectResource);
            if (!advisor.IsCollectWoodCompleted()) advisor.AdvanceToAdvice(Advice.CollectWoodCompleted);
        }
        var bubble = marks.collectButtons[(int)resourceType];
        bubble.Depart();
        if (resourceType == ResourceType.Gem) newGem.Show(collected, bubble.Heart, hub.view.heroProfile);
        else ShowCollected(resourceType, bubble, collected);
    }

    /// <summary>
    /// The icons fly from the bubble to the counter of their resource. That counter waits for
    /// SecondsToArrive, so that it doesn't rise before they land; a stored resource gets a popup
    /// with the amount too.
    /// </summary>
    void ShowCollected(ResourceType resourceType, CollectBubble bubble, uint amount)
    {
        var energy = hub.view.topBar.energy;
        Node counter = IsStoraged(resourceType) ? marks.storageBars[(int)resourceType].icon : energy;
        panels.Add(new Shower($"UI/{resourceType}Icon", bubble.Heart, counter.StageBox.Middle));
        if (!IsStoraged(resourceType))
        {
            energy.Wait(Shower.SecondsToArrive);
            return;
        }
        marks.storageBars[(int)resourceType].fillBar.Wait(Shower.SecondsToArrive);
        marks.popups[(int)resourceType].Show(amount, isOnItsWay: true);
    }

    // ---- panels

    /// <summary>What a generator has ready is collected first, if there is room for it.</summary>
    void OnBuildingButton(BuildingView building)
    {
        // With a full storage the press falls through and opens the panel, rather than showing the
        // message that the bubble itself would give.
        if (building.building is GeneratorBuilding { resourceType: var resource } && marks.collectButtons[(int)resource].Active && HasRoomFor(resource))
        {
            OnGeneratorCollectButton(resource);
            return;
        }
        Trigger(City_CityDetails);
        details.Show(building, Now);
        gameManager.audioManager.PlayTabOpen();
    }

    /// <summary>
    /// The level is raised at once, but the picture and the panel's text follow only when the fade
    /// has ended. The result of LevelUp is kept for that callback, which celebrates only if it was
    /// true.
    /// </summary>
    void OnUpgradeButton()
    {
        Trigger(City_CityDetailsBuild);
        var building = details.Building;
        // For a building that is no generator the value is null and matches no case. The advice
        // moves on before LevelUp runs, whatever that returns.
        switch ((building as GeneratorBuilding)?.resourceType)
        {
            case ResourceType.Wood when !advisor.IsBuildSawmillCompleted(): advisor.AdvanceToAdvice(Advice.BuildSawmillCompleted); break;
            case ResourceType.Stone when !advisor.IsBuildQuarryCompleted(): advisor.AdvanceToAdvice(Advice.BuildQuarryCompleted); break;
        }
        bool isRaised = building.LevelUp(Now);
        details.FadeOut(() => OnCityDetailsFade(isRaised));
        gameManager.audioManager.PlayBuildUpgradeBuilding();
    }

    /// <summary>What the panel told of the old level has faded out.</summary>
    void OnCityDetailsFade(bool isRaised)
    {
        SetupBuildings();
        details.Redraw(Now);
        if (isRaised) details.Celebrate();
    }

    void OnExitCityDetails()
    {
        Trigger(City_CityDetailsExit);
        SetupBuildings(); // an upgrade may have been under way
        details.Close();
        gameManager.audioManager.PlayTabClose();
    }

    void OnMarketButton()
    {
        Trigger(City_Market);
        market.Show(Now);
        gameManager.audioManager.PlayTabOpen();
    }

    void OnExitMarket()
    {
        market.Close();
        gameManager.audioManager.PlayTabClose();
    }
}
