using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The start screen: consent, sign-in, the player from the server, and what else must stand before the hub opens.</summary>
public sealed partial class SplashScreen : Scene
{
    public enum SplashScreenSceneState : byte
    {
        None, PolicyAccept, WaitForLanguageChange, Authenticate, SavePlayerFromPersistentStorage, LoadPlayer, CreatePlayer,
        LoadAfterCreatePlayer, InitAdMob, InitFacebook, InitFirebase, InitAppsFlyer, LoadDynamicBundles, FakeLoading, Tutorial, Ready,
    }

    const uint RndHashLength = 16;
    const string DeveloperUserId = "#Dev";
    const string BaseUserId = "Base";

    /// <summary>In seconds: how long the start waits for a video that the advisor is about to offer.</summary>
    const double MaximumTimeForLoadingAd = 10;

    const int MarketingApprovalToggleIndex = 3;

    /// <summary>Only the consent to marketing is optional.</summary>
    static readonly ImmutableArray<bool> RequiredPolicyToggles = [true, true, true, false];

    readonly ScreenState<SplashScreenSceneState> state = new();
    PlayerData currentPlayerData = null!;
    bool isAuthenticated;
    bool currentPolicyAccepted;
    bool currentMarketing;
    double loadingAdStartTime;

    void Report(string message, params object[] p) => gameManager.LogMessage(player.rndHash, message, p);

    public override void LoadScene()
    {
        base.LoadScene();
        state.Enter(SplashScreenSceneState.None);
        isAuthenticated = currentPolicyAccepted = currentMarketing = false;
        var stored = gameManager.storageManager.LoadPlayer();
        if (stored != null && stored.language != texts.language) texts.OnStart(stored.language);
        currentPlayerData = stored ?? MakeRecord();
        player.rndHash = currentPlayerData.rndHash;
        if (stored == null) Report(GameManager.InitGameMessage, "FIRST");
        ResetView();
    }

    PlayerData MakeRecord()
    {
        var record = new PlayerData(texts.language, gameManager.rules.random.GetRandomAlphaNumericalString(RndHashLength));
        gameManager.storageManager.StorePlayer(record);
        return record;
    }

    protected override void OnLoaded()
    {
        bool isNew = currentPlayerData.userId == "";
        Report(GameManager.InitGameMessage, isNew ? "POLICY" : "AUTH");
        state.Enter(isNew ? SplashScreenSceneState.PolicyAccept : SplashScreenSceneState.Authenticate);
        if (isNew) gameManager.audioManager.PlayTabOpen();
    }

    protected override void OnShowing()
    {
        switch (state.Current)
        {
            case SplashScreenSceneState.PolicyAccept: OnPolicyAccept(); break;
            case SplashScreenSceneState.WaitForLanguageChange: OnWaitForLanguageChange(); break;
            case SplashScreenSceneState.Authenticate: OnAuthenticate(); break;
            case SplashScreenSceneState.SavePlayerFromPersistentStorage: OnSavePlayerFromPersistentStorage(); break;
            case SplashScreenSceneState.LoadPlayer or SplashScreenSceneState.LoadAfterCreatePlayer: OnLoadPlayer(); break;
            case SplashScreenSceneState.CreatePlayer: OnCreatePlayer(); break;
            case SplashScreenSceneState.InitAdMob: OnInitAdMob(); break;
            case SplashScreenSceneState.InitFacebook: OnInitFacebook(); break;
            case SplashScreenSceneState.InitFirebase: OnInitFirebase(); break;
            case SplashScreenSceneState.InitAppsFlyer: OnInitAppsFlyer(); break;
            case SplashScreenSceneState.LoadDynamicBundles: OnLoadDynamicBundles(); break;
            case SplashScreenSceneState.FakeLoading: OnFakeLoading(); break;
            case SplashScreenSceneState.Tutorial: OnTutorial(); break;
            case SplashScreenSceneState.Ready: OnReady(); break;
        }
    }

    public override void HandleEscape()
    {
        if (state.Current == SplashScreenSceneState.PolicyAccept) gameManager.run.device.Quit();
    }

    // ---- services, and the way out

    void OnInitAdMob()
    {
        loadingAdStartTime = gameManager.rules.clock.CurrentRealtimeSinceStartup;
        Report(GameManager.InitAdMobMessage);
        gameManager.adMobManager.Initialize();
        state.Enter(SplashScreenSceneState.InitFacebook);
    }

    void OnInitFacebook()
    {
        Report(GameManager.InitFacebookMessage);
        gameManager.facebookManager.Initialize(fetchDeepLink: player.source != Player.Source.Ad);
        state.Enter(SplashScreenSceneState.InitFirebase);
    }

    void OnInitFirebase()
    {
        if (state.TakeEntry())
        {
            Report(GameManager.InitFirebaseMessage);
            gameManager.eventManager.Initialize();
        }
        if (gameManager.eventManager.firebaseInitialized) state.Enter(SplashScreenSceneState.InitAppsFlyer);
    }

    void OnInitAppsFlyer()
    {
        Report(GameManager.InitAppsFlyerMessage);
        gameManager.appsFlyerManager.Initialize();
        state.Enter(SplashScreenSceneState.LoadDynamicBundles);
    }

    void OnLoadDynamicBundles()
    {
        if (!state.TakeEntry()) return;
        gameManager.googlePlayManager.LoadAssetBundle(bundle =>
        {
            gameManager.resourceManager.LoadDynamicBundle(bundle);
            state.Enter(SplashScreenSceneState.FakeLoading);
        });
    }

    void OnFakeLoading()
    {
        if (IsAdWorthWaitingFor()) return;
        Report(GameManager.InitCompletedMessage);
        if (gameManager.advisorManager.IsTutorialIntroCompleted())
        {
            state.Enter(SplashScreenSceneState.Ready);
            return;
        }
        gameManager.advisorManager.LoadAdvisorScene(AdvisorManager.Advice.TutorialIntro);
        Report(GameManager.AfterInitCompletedMessage);
        state.Enter(SplashScreenSceneState.Tutorial);
    }

    bool IsAdWorthWaitingFor() =>
        gameManager.advisorManager.currentGadaboutState == AdvisorManager.GadaboutState.PresentOffer
        && gameManager.adMobManager.IsAdPossible()
        && !gameManager.adMobManager.IsAdLoaded(AdMobManager.AdUnitType.VpGadabout)
        && gameManager.rules.clock.CurrentRealtimeSinceStartup - loadingAdStartTime < MaximumTimeForLoadingAd;

    void OnTutorial()
    {
        if (gameManager.gameSceneManager.IsAdvisorActive()) return;
        Report(GameManager.AdvisorTutorialIntroCompletedMessage);
        state.Enter(SplashScreenSceneState.Ready);
    }

    void OnReady()
    {
        if (!state.TakeEntry()) return;
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main, GameSceneManager.TransitionType.Curtain); // until the hub's view has been drawn
        Report(GameManager.LoadMainSceneMessage);
    }
}
