/*
 * Brings the player from sign-in to the hub as a chain of states: OnShowing calls the handler of
 * the present state again and again, and each handler enters the next. PlayerSignIn starts it
 * through one of two callbacks, which either asks for consent or goes straight to InitAdMob. From
 * there the services, the dynamic bundles, a possible wait for a video and the advisor's tutorial
 * follow in turn, until Ready loads the main scene. A handler that must act once but is called
 * repeatedly asks state.TakeEntry, which is true only for the first call after Enter.
 */
namespace Quenmara;

/// <summary>The start screen: brings the player in, and all else that must stand before the hub opens.</summary>
public sealed class SplashScreen : Scene
{
    /// <summary>
    /// None and PolicyAccept have no handler in OnShowing: there the start rests until a button or
    /// a callback of the sign-in enters another state.
    /// </summary>
    public enum SplashScreenSceneState : byte
    {
        None, PolicyAccept, WaitForLanguageChange, InitAdMob, InitFacebook, InitFirebase, InitAppsFlyer, LoadDynamicBundles, FakeLoading, Tutorial, Ready,
    }

    /// <summary>In seconds: how long the start waits for a video that the advisor is about to offer.</summary>
    const double MaximumTimeForLoadingAd = 10;

    readonly ScreenState<SplashScreenSceneState> state = new();
    readonly MagicTouch magicTouch = new();
    readonly TitleBackdrop backdrop = new();
    /// <summary>
    /// A copy, so that RequiredPolicyToggles itself stays as it is. Each view gets this same array,
    /// which therefore outlasts the view that a change of language replaces.
    /// </summary>
    readonly bool[] approved = [.. PolicyPanel.RequiredPolicyToggles];
    SplashScreenView? view;
    PlayerSignIn signIn = null!;
    double loadingAdStartTime;

    /// <summary>The policies lie there and wait for the player.</summary>
    public bool IsConsentAsked => state.Current == SplashScreenSceneState.PolicyAccept;

    void Report(string message, params object[] p) => gameManager.LogMessage(player.rndHash, message, p);

    protected override void Build() => Add(backdrop);

    public override void LoadScene()
    {
        base.LoadScene();
        // Begin may run only once this is set and ShowView has built a view, because AskForConsent
        // works on that view. LoadScene does both before OnLoaded starts the sign-in.
        signIn = new(gameManager, backendManager, AskForConsent, () => state.Enter(SplashScreenSceneState.InitAdMob));
        signIn.LoadRecord();
        ShowView();
    }

    /// <summary>In the present language.</summary>
    void ShowView()
    {
        view?.Destroy();
        Add(view = new(this, texts, Patch.AppVersion, approved));
    }

    protected override void OnLoaded() => signIn.Begin();

    protected override void OnShowing()
    {
        switch (state.Current)
        {
            case SplashScreenSceneState.WaitForLanguageChange: OnWaitForLanguageChange(); break;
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
        if (IsConsentAsked) gameManager.run.device.Quit();
    }

    // ---- what a new player agrees to

    void AskForConsent()
    {
        state.Enter(SplashScreenSceneState.PolicyAccept);
        view!.ShowPolicy(signIn.IsKeyLost);
        view.policy.Arrive();
        gameManager.audioManager.PlayTabOpen();
    }

    /// <summary>
    /// With the state at None, escape no longer quits and OnShowing does nothing until the sign-in
    /// calls back.
    /// </summary>
    void EndConsent()
    {
        state.Enter(SplashScreenSceneState.None);
        view!.HidePolicy();
    }

    public void OnPolicyLink(string address) => gameManager.run.device.OpenAddress(address);

    /// <summary>
    /// Outside the editor a toggle only clicks here. In the editor, a touch that MagicTouch
    /// recognises ends the consent and signs the developer in instead.
    /// </summary>
    public void OnPolicyToggleApproval(int index)
    {
        gameManager.audioManager.PlayClick();
        if (!gameManager.run.settings.IsEditor || !magicTouch.IsMagicTouch(index, gameManager.stage.time.Now)) return;
        EndConsent();
        signIn.SignInDeveloper();
    }

    public void OnPolicyAcceptButton()
    {
        // Must come before the sign-in goes on: if that called back at once and entered InitAdMob,
        // a later EndConsent would put the state back to None and the start would stand still.
        EndConsent();
        signIn.OnPolicyAccepted(approved[PolicyPanel.MarketingApprovalToggleIndex]);
        gameManager.audioManager.PlayTabClose();
    }

    public void OnChangeLanguageButton()
    {
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.LanguageControl);
        state.Enter(SplashScreenSceneState.WaitForLanguageChange);
    }

    /// <summary>
    /// Polls until the language panel is gone, then returns to PolicyAccept whether or not
    /// KeepLanguage reports a change. The texts are set when a view is built, so a new language
    /// needs a new view, and that one must be told again to show the policies.
    /// </summary>
    void OnWaitForLanguageChange()
    {
        if (gameManager.panelsSceneManager.IsAnyPanelVisible()) return;
        state.Enter(SplashScreenSceneState.PolicyAccept);
        if (!signIn.KeepLanguage()) return;
        ShowView();
        view!.ShowPolicy(signIn.IsKeyLost);
    }

    // ---- services, and the way out

    void OnInitAdMob()
    {
        // Taken before the services start, so the time they and the bundles need counts towards
        // the wait for the video.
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
        // Initialize runs once; the flag below is read on each call, so the state moves on as soon
        // as Firebase has reported.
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

    /// <summary>
    /// Asks for the bundle once. Only the callback leads on, so FakeLoading can't begin before the
    /// bundle has been handed to the resource manager.
    /// </summary>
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
        view!.HideLoading();
        backdrop.DismissAdvisor();
        gameManager.advisorManager.LoadAdvisorScene(AdvisorManager.Advice.TutorialIntro);
        Report(GameManager.AfterInitCompletedMessage);
        state.Enter(SplashScreenSceneState.Tutorial);
    }

    /// <summary>
    /// Holds the start only while all four conditions are true. If 7 of the 10 seconds have gone by
    /// when FakeLoading begins, at most 3 more are spent; after 12 there is no wait.
    /// </summary>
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

    /// <summary>
    /// Leaves the state at Ready, so the entry check keeps later calls from loading the hub again
    /// behind the curtain.
    /// </summary>
    void OnReady()
    {
        if (!state.TakeEntry()) return;
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main, GameSceneManager.TransitionType.Curtain); // until the hub's view has been drawn
        Report(GameManager.LoadMainSceneMessage);
    }
}
