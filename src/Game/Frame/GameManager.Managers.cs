/*
 * Builds the managers, stacks the visible layers and starts everything in a fixed order. Managers
 * with an initialiser exist before the constructor's body runs; securityManager and audioManager
 * are assigned there, and the game-rule managers belong to rules and are only passed through. The
 * constructor ends with AddLayers, and the later OnStart calls InitializeManagers, so managers
 * exist before they are started.
 */
namespace Quenmara;

public sealed partial class GameManager
{
    public readonly UtilityPanelManager utilityPanelManager = new();
    public readonly SaveManager saveManager = new();
    public readonly StorageManager storageManager = new();
    public readonly ExceptionManager exceptionManager = new();
    public readonly EventManager eventManager = new();

    /// <summary>The root request channel, with no scene attached.</summary>
    public readonly BackendManager backendManager = new();

    public readonly ResourceManager resourceManager = new();
    public readonly GameSceneManager gameSceneManager = new();
    public readonly PanelsSceneManager panelsSceneManager = new();
    /// <summary>
    /// Assigned in the constructor, because it needs run.settings and a method of
    /// googlePlayManager, and a field initialiser can't use other instance members.
    /// </summary>
    public readonly SecurityManager securityManager;
    public readonly GooglePlayManager googlePlayManager = new();
    public readonly FacebookManager facebookManager = new();
    public readonly AppsFlyerManager appsFlyerManager = new();
    public readonly AdMobManager adMobManager = new();
    public readonly QueueManager queueManager = new();
    public readonly CameraManager cameraManager = new();
    public readonly PanelManager panelManager = new();
    public readonly RankingManager rankingManager = new();
    public readonly NotificationManager notificationManager = new();
    public readonly AudioManager audioManager;

    /// <summary>
    /// This and the properties below read rules on each call, so they work only once the
    /// constructor has assigned it.
    /// </summary>
    public LanguageManager languageManager => rules.languageManager;
    public ItemManager itemManager => rules.itemManager;
    public ChestManager chestManager => rules.chestManager;
    public PlayerManager playerManager => rules.playerManager;
    public CombatManager combatManager => rules.combatManager;
    public QuestManager questManager => rules.questManager;
    public MinionSummonManager minionSummonManager => rules.minionSummonManager;
    public AdvisorManager advisorManager => rules.advisorManager;
    public MarketManager marketManager => rules.marketManager;
    public StoryManager storyManager => rules.storyManager;

    /// <summary>Covers everything while something loads.</summary>
    public readonly Node defaultLoadingSpinner = new LoadingSpinner { Active = false };

    /// <summary>Covers everything while a player waits for a save.</summary>
    public readonly Node defaultSavingSpinner = new LoadingSpinner { Active = false };

    /// <summary>From the lowest layer to the highest.</summary>
    void AddLayers(Node root)
    {
        root.Add(gameSceneManager);
        root.Add(panelsSceneManager);
        root.Add(defaultLoadingSpinner);
        root.Add(defaultSavingSpinner);
        root.Add(panelManager.fpsCounterPanel);
        // Added last and so on top: the panel that reports an exception isn't hidden by a spinner
        // that was showing when the game stopped.
        root.Add(utilityPanelManager.ultilityPanel);
    }

    /// <summary>Starts every manager, in the order in which they need one another.</summary>
    void InitializeManagers()
    {
        languageManager.OnStart(LanguageManager.GetDefault(run.device.SystemLanguage));
        utilityPanelManager.OnStart(this);
        saveManager.OnStart(this);
        storageManager.OnStart(this);
        // Subscribes to the log, so errors logged from here on are captured. Capturing stores the
        // error and shows a panel, which is why storageManager and utilityPanelManager start
        // earlier.
        exceptionManager.OnStart(this);
        eventManager.OnStart(this);
        backendManager.OnStart(this);
        resourceManager.OnStart(stage.pictures);
        gameSceneManager.OnStart(this);
        panelsSceneManager.OnStart(this);
        // Hands over the session that Restart took from the previous run's securityManager.
        securityManager.OnStart(restartState.RestartSession);
        googlePlayManager.OnStart(this);
        facebookManager.OnStart(this);
        appsFlyerManager.OnStart(this);
        adMobManager.OnStart(this);
        queueManager.OnStart(this);
        itemManager.OnStart(rules);
        chestManager.OnStart(rules);
        playerManager.OnStart(rules);
        // Restart copies this flag from the old run's player into restartState; putting it on the
        // new player lets a ban on saving outlast a restart.
        player.IsForbiddenSavePlayer = restartState.IsForbiddenSavePlayer;
        combatManager.OnStart(rules);
        cameraManager.OnStart(this);
        panelManager.OnStart(this);
        rankingManager.OnStart(this);
        questManager.OnStart(rules);
        minionSummonManager.OnStart(rules);
        advisorManager.OnStart(rules);
        marketManager.OnStart(rules);
        notificationManager.OnStart(this);
        // Silences music left from the run before and only requests a background track; the track
        // itself begins in a later OnUpdate.
        audioManager.OnStart();
    }
}
