using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The root of the running game: holds every manager and steps them once a frame.</summary>
public sealed partial class GameManager
{
    public enum RestartGameStatus : byte { None, Initialized, Confirmed }

    /// <summary>What a computer gets by its memory in MB.</summary>
    public sealed record QualityConfig(int minSystemMemorySize, int maxScreenHeight, int msaa, bool adMobEnabled, bool firebaseEnabled);

    readonly record struct LogMessageT(string RndHash, string Message, object[] P);

    public static readonly ImmutableArray<QualityConfig> QualityConfigs =
    [   //   memory, height, msaa, adMob, firebase
        new(      0,    720,    0, false, false),
        new(   3072,   1080,    2, true,  true),
        new(   5120,   1080,    4, true,  true),
    ];

    public static readonly ImmutableArray<string> GameSceneNames = ["Story", "Game"];

    /// <summary>How far a press may wander and still be a click, on a display of the reference density or less.</summary>
    const float DragThreshold = 10;
    const float ReferenceDensity = 160;

    public readonly GameRun run;
    public readonly Stage stage;
    public readonly Logger log;
    public readonly RestartState restartState;
    public readonly GameRules rules;

    /// <summary>The single endpoint of every request.</summary>
    public readonly string serverUrl;

    public RestartGameStatus restartGameStatus;
    public InitialConfig initialConfig = new();

    /// <summary>Cleared when a utility panel stops the game.</summary>
    public bool active = true;

    public int DefaultLoadingSpinnerRequestedCount;
    public int DefaultSavingSpinnerRequestedCount;

    bool loaderSceneUnloadNeeded = true;
    uint channelCount;
    readonly List<LogMessageT> queuedLogMessages = [];

    public GameManager(GameRun run)
    {
        this.run = run;
        (stage, log, restartState) = (run.stage, run.log, run.restartState);
        serverUrl = run.settings.ServerUrlPrefix + Operation.Path;
        rules = new(restartState.clock, new RandomUtil(run.random), saveManager, eventManager, gameSceneManager);
        audioManager = new(run.sounds, rules.random);
        securityManager = new(run.settings.Protocol, googlePlayManager.GetAuthCode);
        AddLayers(run.root);
    }

    /// <summary>Apart from the constructor, so that an error in here already finds a game that can show it.</summary>
    public void OnStart()
    {
        log.Log("Game is starting");
        InitializeManagers();
        stage.pointer.DragThreshold = MathF.Max(DragThreshold, MathF.Truncate(run.device.Density * DragThreshold / ReferenceDensity));
        gameSceneManager.LoadScene(GameSceneManager.SceneType.SplashScreen);
    }

    /// <summary>The tier that the loader picked.</summary>
    public QualityConfig Quality => QualityConfigs[(int)restartState.QualityConfigIndex];

    public ApplicationMode appMode => rules.appMode;

    public Player player => rules.player;

    public bool IsPlayerLoaded => playerManager.IsInitialized() && player.IsPlayerLoaded();

    public void SetApplicationMode(ApplicationMode appMode)
    {
        rules.appMode = appMode;
        player.SaveLocalData();
    }

    /// <summary>The marker of exhibition play.</summary>
    public static bool IsExpoMode(string userId) => userId == Player.ExpoUserId;

    /// <summary>The main loop, every frame.</summary>
    public void OnUpdate()
    {
        if (loaderSceneUnloadNeeded) run.UnloadLoader();
        loaderSceneUnloadNeeded = false;
        exceptionManager.OnUpdate();
        if (!active) return;

        rules.clock.OnUpdate(IsPlayerLoaded);
        queueManager.OnUpdate();
        saveManager.OnUpdate();
        playerManager.OnUpdate(false);
        rankingManager.OnUpdate();
        advisorManager.OnUpdate(false);
        panelManager.OnUpdate();
        panelsSceneManager.OnUpdate();
        gameSceneManager.OnUpdate();
        audioManager.OnUpdate();
        facebookManager.HandleDeepLink();
        SendQueuedLogMessages();
    }

    /// <summary>A number for each channel to the server.</summary>
    public uint NextChannel() => ++channelCount;

    // ---- the server's log

    /// <summary>Sends one line to the server's log; on the main thread only.</summary>
    public void LogMessage(string rndHash, string message, params object[] p)
    {
        try
        {
            backendManager.Log(rndHash, p.Length == 0 ? message : string.Format(message, p));
        }
        catch (Exception e)
        {
            log.Log($"LogMessage exception: {e.Message}"); // a plain line: an error would come back here
        }
    }

    /// <summary>Keeps a line from any thread until the end of the next main loop.</summary>
    public void LogMessageFromOtherThread(string rndHash, string message, params object[] p)
    {
        lock (queuedLogMessages) queuedLogMessages.Add(new(rndHash, message, p));
    }

    void SendQueuedLogMessages()
    {
        if (queuedLogMessages.Count == 0) return;
        lock (queuedLogMessages)
        {
            foreach (var line in queuedLogMessages) LogMessage(line.RndHash, line.Message, line.P);
            queuedLogMessages.Clear();
        }
    }

    // ---- what happens to the window

    public void OnApplicationFocus(bool focused)
    {
        if (IsPlayerLoaded) LogMessage(player.rndHash, ApplicationFocus, focused);
    }

    public void OnApplicationPause(bool paused)
    {
        if (IsPlayerLoaded) LogMessage(player.rndHash, ApplicationPause, paused);
        if (active) OnApplicationStateChange(paused);
    }

    public void OnApplicationQuit()
    {
        if (IsPlayerLoaded) LogMessage(player.rndHash, ApplicationQuit);
        if (active) OnApplicationStateChange(true);
    }

    public void LowMemory() => LogMessageFromOtherThread(player.rndHash, LowMemoryMessage);

    void OnApplicationStateChange(bool pause)
    {
        if (pause) OnPause();
        else OnResume();
    }

    void OnPause()
    {
        panelsSceneManager.HandleApplicationQuit();
        gameSceneManager.HandleApplicationQuit();
        if (!IsPlayerLoaded) return;

        notificationManager.SetNotifications(rules.clock.CurrentDateTime);
        if (player.CanSavePlayer(player.userId)) saveManager.SavePlayerBestEffort();
        KeepLastActive();
    }

    /// <summary>Remembers on the device when the player left, unless an offer for coming back is being made.</summary>
    public void KeepLastActive()
    {
        if (advisorManager.currentGadaboutState != AdvisorManager.GadaboutState.Off) return;
        player.gadabout.lastActive = rules.clock.CurrentDateTime;
        player.SaveLocalData();
    }

    void OnResume()
    {
        rules.clock.Refresh(IsPlayerLoaded);
        notificationManager.CancelNotifications();
        if (!IsPlayerLoaded) return;

        facebookManager.Initialize(false);
        OfferGadabout(rules.clock.CurrentDateTime);
    }

    /// <summary>An offer for coming back that was being made when the player left can still be taken; else one may be due.</summary>
    void OfferGadabout(DateTime now)
    {
        if (advisorManager.currentGadaboutState == AdvisorManager.GadaboutState.OfferPresented) advisorManager.CountOffer(now);
        else if (advisorManager.IsGadaboutAvailable() && player.gadabout.IsVpOfferAvailable(now))
            advisorManager.currentGadaboutState = AdvisorManager.GadaboutState.PresentOffer;
    }

    /// <summary>Ends this run; the next frame begins a new one.</summary>
    public void Restart()
    {
        rules.appMode = ApplicationMode.Standard;
        restartState.RestartSession = securityManager.OnRestart();
        restartState.IsForbiddenSavePlayer = player.IsForbiddenSavePlayer;
        restartState.DeepLinkReceived = facebookManager.deepLinkReceived;
        adMobManager.OnRestart();
        audioManager.OnRestart();
        run.Restart();
    }

    /// <summary>Lets go of what outlives this run.</summary>
    public void OnDestroy() => exceptionManager.OnDestroy();
}
