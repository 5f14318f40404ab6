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

    public HeroProfileInventory heroProfileInventory = null!;
    public HeroProfileMinions heroProfileMinions = null!;
    public HeroProfileGems heroProfileGems = null!;
    public MessagesInbox messagesInbox = null!;
    public MessagesNews messagesNews = null!;
    public Store store = null!;
    public QuestsDaily questsDaily = null!;
    public QuestsWeekly questsWeekly = null!;
    public QuestsMonthly questsMonthly = null!;
    public QuestsGeneral questsGeneral = null!;
    public HeroCreation heroCreation = null!;
    public LobbyCombat lobbyCombat = null!;
    public LobbyStory lobbyStory = null!;
    public LevelUnlocks levelUnlocks = null!;
    public RankingBattle rankingBattle = null!;
    public RankingWar rankingWar = null!;
    public RankingOverall rankingOverall = null!;
    public Skins skins = null!;
    public Help help = null!;
    public DailyRewardInitial dailyRewardInitial = null!;
    public DailyRewardStreak dailyRewardStreak = null!;
    public TutorialProgress tutorialProgress = null!;
    public StoryProgress storyProgress = null!;

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        heroProfileInventory = Own(new HeroProfileInventory());
        heroProfileMinions = Own(new HeroProfileMinions());
        heroProfileGems = Own(new HeroProfileGems());
        messagesInbox = Own(new MessagesInbox());
        messagesNews = Own(new MessagesNews());
        store = Own(new Store());
        questsDaily = Own(new QuestsDaily());
        questsWeekly = Own(new QuestsWeekly());
        questsMonthly = Own(new QuestsMonthly());
        questsGeneral = Own(new QuestsGeneral());
        heroCreation = Own(new HeroCreation());
        lobbyCombat = Own(new LobbyCombat());
        lobbyStory = Own(new LobbyStory());
        levelUnlocks = Own(new LevelUnlocks());
        rankingBattle = Own(new RankingBattle());
        rankingWar = Own(new RankingWar());
        rankingOverall = Own(new RankingOverall());
        skins = Own(new Skins());
        help = Own(new Help());
        dailyRewardInitial = Own(new DailyRewardInitial());
        dailyRewardStreak = Own(new DailyRewardStreak());
        tutorialProgress = Own(new TutorialProgress());
        storyProgress = Own(new StoryProgress());
    }

    public override void LoadScene(SceneType scene, TransitionType transition = default)
    {
        if (!CanLoadNewScene()) return;
        base.LoadScene(scene, transition);
        if (scene is not (SceneType.Empty or SceneType.EmptyDelayed)) gameManager.audioManager.PlayTabOpen();
    }

    protected override Scene? SceneOf(SceneType type) => type switch
    {
        SceneType.HeroProfileInventory => heroProfileInventory,
        SceneType.HeroProfileMinions => heroProfileMinions,
        SceneType.HeroProfileGems => heroProfileGems,
        SceneType.MessagesInbox => messagesInbox,
        SceneType.MessagesNews => messagesNews,
        SceneType.Store => store,
        SceneType.QuestsDaily => questsDaily,
        SceneType.QuestsWeekly => questsWeekly,
        SceneType.QuestsMonthly => questsMonthly,
        SceneType.QuestsGeneral => questsGeneral,
        SceneType.HeroCreation => heroCreation,
        SceneType.LobbyCombat => lobbyCombat,
        SceneType.LobbyStory => lobbyStory,
        SceneType.LevelUnlocks => levelUnlocks,
        SceneType.RankingBattle => rankingBattle,
        SceneType.RankingWar => rankingWar,
        SceneType.RankingOverall => rankingOverall,
        SceneType.Skins => skins,
        SceneType.Help => help,
        SceneType.DailyRewardInitial => dailyRewardInitial,
        SceneType.DailyRewardStreak => dailyRewardStreak,
        SceneType.TutorialProgress => tutorialProgress,
        SceneType.StoryProgress => storyProgress,
        _ => null,
    };

    protected override bool ShouldDelayUnload() => IsNext(SceneType.EmptyDelayed);

    /// <summary>Closes the current tab; the sound is heard even when the tab refuses.</summary>
    public void UnloadCurrent(bool forceDisableDefaultSound = false)
    {
        LoadScene(SceneType.Empty);
        if (!forceDisableDefaultSound) gameManager.audioManager.PlayTabClose();
    }

    public void UnloadCurrentDelayed()
    {
        if (currentScene != null) LoadScene(SceneType.EmptyDelayed);
    }

    public bool IsAnyTabVisible() => currentScene != null || IsNewSceneTriggered();

    public bool IsHeroProfileInventoryVisible() => currentScene != null && currentScene == heroProfileInventory && heroProfileInventory.IsHeroProfileInventoryVisible();

    public bool IsLobbyCombatVisible() => currentScene != null && currentScene == lobbyCombat;
}
