namespace Quenmara;

using static StorySceneState;
using AdviceTrigger = AdvisorManager.AdviceTrigger;

/// <summary>The hub's view of the story map, where the hero goes from tile to tile and deals with what is there.</summary>
public sealed class Story : HubView
{
    readonly ScreenState<StorySceneState> state = new();
    StoryMapView map = null!;
    StoryPanels view = null!;

    /// <summary>The rules have moved the hero, and nobody has seen it yet.</summary>
    bool isHeroOnHisWay;

    StoryManager story => gameManager.storyManager;
    StoryInfo storyInfo => player.storyInfo;
    StoryTile clickedTile => story.clickedStoryTile!;

    protected override bool IsReady => map.IsReady;
    protected override string LoadingName => "Story scene";

    /// <summary>The map lies plainly there, without a panel over it.</summary>
    public bool IsStoryVisible() => GetSceneStatus() == SceneStatus.Showing && state.Current == Map;

    // ---- what the tutorial points at

    public Node storyPlayerMainObject => map.hero;
    public Node storyPlayerFigure => map.hero.body;
    public Button storyCombatFightButton => view.combatPanel.storyCombatFightButton;
    public Button storyCombatExtraRewardButton => view.combatPanel.storyCombatExtraRewardButton;
    public Node storyQuestPanel => view.bar.storyQuestPanel;

    /// <summary>What shows on a tile, none where nothing does. Lifted above a mask, it still takes the taps for its tile.</summary>
    public StoryTileHandler? GetTileHandler((int x, int y) tilePosition) => map.GetHandler(tilePosition);

    /// <summary>Shows a tile from afar.</summary>
    public void PreviewTileImmediate((int x, int y) tilePosition)
    {
        story.PreviewTile(tilePosition);
        JumpTo(tilePosition);
    }

    public void ReturnToPlayer() => JumpTo(storyInfo.currentStoryTile);

    /// <summary>What the player has looked at fades over the new place.</summary>
    void JumpTo((int x, int y) tilePosition)
    {
        map.FadeOutAtOnce();
        map.Active = true;
        map.LookAt(tilePosition);
        state.Enter(Map);
    }

    /// <summary>The quest shows from the moment on when the tutorial has told of it, until the tablet is read.</summary>
    public void UpdateStoryQuest()
    {
        var quest = storyInfo.currentStoryQuest;
        storyQuestPanel.Active = quest.id < StoryQuest.Id.Count && gameManager.advisorManager.IsStoryGrandFinaleIntroCompleted();
        if (storyQuestPanel.Active) view.bar.storyQuestPanel.Show(quest, texts);
    }

    // ---- a visit

    protected override void Build()
    {
        Add(map = new(gameManager.resourceManager, gameManager.rules.random) { Tapped = OnTileTapped });
        panels.Add(view = new(this, gameManager, map.land));
    }

    public override void LoadScene()
    {
        base.LoadScene();
        var next = story.EnterMap(player);
        if (map.Map != story.map) map.Show(story.map!);
        map.PlaceHero(story.currentStoryTile!);
        state.Enter(next);
        if (next == MoveToTile) OnMoveToTile(); // a combat was won
        map.LookAt(storyInfo.currentStoryTile);

        view.bar.skipRiftButton.Active = storyInfo.IsRiftChapter();
        InitStamina();
        DressHero();
        UpdateStoryQuest();
        gameManager.advisorManager.LoadTutorialStory();
    }

    protected override void OnShowing()
    {
        if (story.storyPlayerHeroRebuiltRequired) DressHero();
        Act(Now, UpdateStamina(Now, force: false));
        if (IsMapInSight()) FollowRules();
    }

    public override void Disable()
    {
        base.Disable();
        view.Close();
    }

    void DressHero()
    {
        map.hero.Dress(player);
        story.storyPlayerHeroRebuiltRequired = false;
    }

    void InitStamina() => view.bar.InitStamina(storyInfo.GetStamina(Now), storyInfo.staminaGenerator.maxCapacity);

    /// <summary>Once a second is enough. Tells whether the number has changed.</summary>
    bool UpdateStamina(DateTime now, bool force) =>
        (force || now >= storyInfo.staminaGenerator.lastUpdate.AddSeconds(1)) && view.bar.SetStamina(storyInfo.GetStamina(now));

    /// <summary>No curtain, tab or panel keeps the player from seeing what happens on the map.</summary>
    bool IsMapInSight() =>
        hub.GetSceneStatus() == SceneStatus.Showing && gameManager.gameSceneManager.IsStoryVisible()
        && (gameManager.gameSceneManager.IsAdvisorActive() || !gameManager.panelsSceneManager.IsAnyPanelVisible());

    /// <summary>The rules never wait for the eyes, so that what has happened on the map can be shown when somebody looks.</summary>
    void FollowRules()
    {
        if (isHeroOnHisWay)
        {
            isHeroOnHisWay = false;
            map.MoveHero(story.currentStoryTile!);
            gameManager.audioManager.PlayMoveToTile();
        }
        map.Refresh();
    }

    // ---- states

    void Act(DateTime now, bool isStaminaUpdated)
    {
        switch (state.Current)
        {
            case Map: OnMap(); break;
            case MoveToTile: OnMoveToTile(); break;
            case TileBlocked: OnTileBlocked(); break;
            case PowerCrystal or Key or Stamina or CombatToken or ItemChest or MaxStamina or Fountain: OnFind(now); break;
            case Gate: OnGate(now); break;
            case ExitToCity: OnExitToCity(); break;
            case var panel when state.TakeEntry(): OpenPanel(panel, now); break;
            case Combat when isStaminaUpdated: view.combatPanel.RefreshStamina(now); break;
        }
    }

    void OpenPanel(StorySceneState panel, DateTime now)
    {
        switch (panel)
        {
            case Combat: OnCombat(now); break;
            case ChestPanel: view.storyChestPanel.Show(clickedTile); break;
            case Backpack: view.backpackPanel.Show(storyInfo); break;
            case Note: OnNote(now); break;
            case Portal: OnPortal(); break;
            case SkipRift: view.skipRiftPanel.Show(story.currentStoryTile!); break;
        }
        gameManager.audioManager.PlayTabOpen();
    }

    /// <summary>Also what the close button of each panel does.</summary>
    public override void HandleEscape()
    {
        switch (state.Current)
        {
            case Map or ExitToCity:
                if (!hub.tabsSceneManager.IsSceneActiveOrLoading() && gameManager.advisorManager.IsTutorialCompleted()) hub.OnSwitchCityRegionsButton();
                break;
            case Note: state.Enter(MoveToTile); break;
            case Portal: state.Enter(ExitToCity); break;
            default:
                storyInfo.riftInfo.triggerSkipRift = false; // else the panel that asks would open again at once
                state.Enter(Map);
                gameManager.audioManager.PlayTabClose();
                break;
        }
    }

    void OnMap()
    {
        if (state.TakeEntry())
        {
            story.clickedStoryTile = null;
            view.Close();
        }
        else if (storyInfo.IsRiftChapter() && storyInfo.riftInfo.triggerSkipRift) state.Enter(SkipRift);
    }

    void OnMoveToTile()
    {
        story.MoveTo(clickedTile);
        isHeroOnHisWay = true;
        state.Enter(Map);
    }

    void OnTileBlocked()
    {
        view.messageBox.Show(texts.storyTileBlocked);
        state.Enter(Map);
    }

    void OnExitToCity()
    {
        if (state.TakeEntry()) view.Close();
        else HandleEscape();
    }

    // ---- taps

    public void OnTileTapped(StoryTile tile)
    {
        var next = tile.GetNextStorySceneState(sceneLoad: false);
        if (state.Current != Map || !IsAllowed(next)) return;
        story.clickedStoryTile = tile;
        state.Enter(next);
    }

    /// <summary>In the tutorial the hero may walk, but deal with nothing that isn't waited for: its combats need the advisor.</summary>
    bool IsAllowed(StorySceneState next)
    {
        var advisor = gameManager.advisorManager;
        return advisor.IsTutorialCompleted() || next is MoveToTile or TileBlocked || advisor.expectedTriggerForStoryMap == next switch
        {
            Combat => AdviceTrigger.Story_Enemy,
            PowerCrystal => AdviceTrigger.Story_PowerCrystal,
            Gate => AdviceTrigger.Story_Gate,
            _ => null as AdviceTrigger?,
        };
    }

    /// <summary>The tutorial may have pointed at the tile for this.</summary>
    void Answer(AdviceTrigger trigger)
    {
        Trigger(trigger);
        if (map.GetHandler(clickedTile.tilePosition) is { } handler) handler.tutorialPointer.Active = false;
    }

    // ---- what is on the tiles

    void OnFind(DateTime now)
    {
        var find = (StoryTileFind)clickedTile.storyTileExtension!;
        if (find is StoryTilePowerCrystal) Answer(AdviceTrigger.Story_PowerCrystal);
        if (find.GetMessage(player) is { } message) view.messageBox.Show(message); // before it is taken: a fountain tells whom it will help
        if (map.GetHandler(clickedTile.tilePosition)?.loot is { } loot) view.Take(loot, GetCounter(find));
        story.Collect(now);

        if (find is StoryTileMaxStamina) InitStamina();
        UpdateStamina(now, force: true);
        if (find is StoryTileItemChest) gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
        else if (find is StoryTileKey) gameManager.audioManager.PlayPickKey();
        else if (find is not StoryTileFountain) gameManager.audioManager.PlayStoryItemCollect();
        state.Enter(MoveToTile);
    }

    /// <summary>Where the player finds again what the hero has taken.</summary>
    Node GetCounter(StoryTileFind find) => find switch
    {
        StoryTileKey or StoryTilePowerCrystal => view.bar.backpackButton,
        StoryTileCombatToken => hub.view.combat,
        _ => view.bar.stamina,
    };

    void OnGate(DateTime now)
    {
        Answer(AdviceTrigger.Story_Gate);
        if (story.OpenGate(now, out bool isQuestProgressed))
        {
            if (isQuestProgressed)
            {
                UpdateStoryQuest();
                hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.StoryProgress);
            }
            gameManager.audioManager.PlayGateOpen();
        }
        else
        {
            view.messageBox.Show(texts.storyKeyNeeded[(int)((StoryTileGate)clickedTile.storyTileExtension!).type]);
            StepAside();
            gameManager.audioManager.PlayGateClosed();
        }
        state.Enter(MoveToTile);
    }

    /// <summary>The hero can't stand on the tile: he will go beside it.</summary>
    void StepAside() => story.clickedStoryTile = clickedTile.GetBestNeighbor(story.currentStoryTile!);

    void OnNote(DateTime now)
    {
        view.notePanel.ShowNote(clickedTile, player);
        if (story.ReadNote(now)) UpdateStoryQuest();
        StepAside();
    }

    void OnPortal()
    {
        view.notePanel.ShowPortal(clickedTile, player);
        story.EnterPortal();
    }

    public void OnChestPanelCollectRewardButton(int rewardIndex)
    {
        view.storyChestPanel.Disable();
        var reward = ((StoryTileChest)clickedTile.storyTileExtension!).rewards[rewardIndex];
        string message = $"+{reward.GetRewardValueString(gameManager.rules)}{reward.GetTextIconName()}"; // before it raises the hero
        if (!story.CollectChest(Now, rewardIndex)) return;
        view.messageBox.Show(message);
        state.Enter(MoveToTile);
        gameManager.audioManager.PlayCollectRewards();
    }

    public void OnBackpackButton() => state.Enter(Backpack);

    public void OnForceSkipRiftButton() => state.Enter(SkipRift);

    public void OnSkipRiftButton()
    {
        story.SkipRift();
        state.Enter(ExitToCity);
        gameManager.audioManager.PlayTabClose();
    }

    // ---- enemies

    StoryTileEnemy Enemy => (StoryTileEnemy)clickedTile.storyTileExtension!;

    void OnCombat(DateTime now)
    {
        Answer(AdviceTrigger.Story_Enemy);
        view.combatPanel.Show(Enemy, storyInfo.UpdateExtraReward(clickedTile.tilePosition, Enemy), now);
    }

    public void OnExtraRewardButton()
    {
        view.combatPanel.ShowExtraReward(storyInfo.ToggleExtraReward(clickedTile.tilePosition, Enemy));
        gameManager.audioManager.PlayClick();
    }

    /// <summary>The tile stays clicked until the combat's summary, which pays by it.</summary>
    public void OnCombatButton()
    {
        Trigger(AdviceTrigger.Story_Combat);
        var enemy = Enemy;
        story.MoveBeside(clickedTile);
        gameManager.combatManager.CreateCombat(player, enemy.CreateOpponent(player), enemy.configuration.combatTraits, enemy.configuration.mandatory);
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.CombatLoading);
        gameManager.audioManager.PlayCombatStart();
    }
}
