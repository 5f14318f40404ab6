namespace Quenmara;

/// <summary>The hub's full-screen tabs.</summary>
public sealed class TabsSceneManager : SceneManager<TabsSceneManager.SceneType, TabsSceneManager.TransitionType>
{
    public enum SceneType : byte
    {
        None,
        HeroProfileInventory, HeroProfileMinions, HeroProfileGems,
        MessagesInbox, MessagesNews,
        Store,
        QuestsDaily, QuestsWeekly, QuestsMonthly, QuestsGeneral,
        HeroCreation,
        LobbyCombat, LobbyStory,
        LevelUnlocks,
        RankingBattle, RankingWar, RankingOverall,
        Skins,
        Help,
        DailyRewardInitial, DailyRewardStreak,
        TutorialProgress, StoryProgress,
        Empty, EmptyDelayed,
    }

    public enum TransitionType : byte { None }

    public readonly HeroProfileInventory heroProfileInventory = new();
    public readonly HeroProfileMinions heroProfileMinions = new();
    public readonly HeroProfileGems heroProfileGems = new();
    public readonly MessagesInbox messagesInbox = new();
    public readonly MessagesNews messagesNews = new();
    public readonly Store store = new();
    public readonly QuestsDaily questsDaily = new();
    public readonly QuestsWeekly questsWeekly = new();
    public readonly QuestsMonthly questsMonthly = new();
    public readonly QuestsGeneral questsGeneral = new();
    public readonly HeroCreation heroCreation = new();
    public readonly LobbyCombat lobbyCombat = new();
    public readonly LobbyStory lobbyStory = new();
    public readonly LevelUnlocks levelUnlocks = new();
    public readonly RankingBattle rankingBattle = new();
    public readonly RankingWar rankingWar = new();
    public readonly RankingOverall rankingOverall = new();
    public readonly Skins skins = new();
    public readonly Help help = new();
    public readonly DailyRewardInitial dailyRewardInitial = new();
    public readonly DailyRewardStreak dailyRewardStreak = new();
    public readonly TutorialProgress tutorialProgress = new();
    public readonly StoryProgress storyProgress = new();

    /// <summary>The next tab comes over the hub, not in the place of another.</summary>
    bool isOpening;

    public override void LoadScene(SceneType scene, TransitionType transition = default)
    {
        if (!CanLoadNewScene()) return;
        isOpening = currentScene == null;
        base.LoadScene(scene, transition);
        if (scene is not (SceneType.Empty or SceneType.EmptyDelayed)) gameManager.audioManager.PlayTabOpen();
    }

    protected override void OnSwitchedOn(Scene scene)
    {
        if (isOpening) scene.Arrive();
    }

    protected override void SwitchOff(Scene scene)
    {
        if (IsNext(SceneType.Empty)) scene.DepartAtOnce();
        base.SwitchOff(scene);
    }

    protected override bool ShouldDelayUnload() => IsNext(SceneType.EmptyDelayed);

    /// <summary>Closes the current tab; the sound is heard even when the tab refuses.</summary>
    public void UnloadCurrent(bool forceDisableDefaultSound = false)
    {
        LoadScene(SceneType.Empty);
        if (!forceDisableDefaultSound) gameManager.audioManager.PlayTabClose();
    }

    public override void LeaveCurrent() => UnloadCurrent();

    public void UnloadCurrentDelayed()
    {
        if (currentScene != null) LoadScene(SceneType.EmptyDelayed);
    }

    /// <summary>A tab hides the whole hub, once it has arrived; only behind the help does it stay in sight.</summary>
    public bool CoversAll => HasArrived && currentScene != help;

    bool HasArrived => currentScene is { Active: true, Alpha: 1, Scale: >= 1 };

    public override bool IsAtRest => base.IsAtRest && (currentScene == null || HasArrived);

    public bool IsAnyTabVisible() => currentScene != null || IsNewSceneTriggered();

    public bool IsHeroProfileInventoryVisible() => currentScene != null && currentScene == heroProfileInventory && heroProfileInventory.IsHeroProfileInventoryVisible();

    public bool IsLobbyCombatVisible() => currentScene != null && currentScene == lobbyCombat;
}
