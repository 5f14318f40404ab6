namespace Quenmara;

/// <summary>Signs the player in, and brings the pictures that don't come with the start.</summary>
public sealed class GooglePlayManager
{
    public enum ResponseStatus : byte { Created, Running, Completed, Error, Timeout, NoAuth, MissingAuthCode, Unreachable }

    // In seconds.
    const double TimeoutAfterSeconds = 20;
    const double InAppTimeoutAfterSeconds = 5;

    GameManager gameManager = null!;

    /// <summary>The last code that the service gave.</summary>
    string authCode = "";

    /// <summary>Stands in while the service knows nobody.</summary>
    string fakeUserId = "";

    ISignIn service => gameManager.run.services.signIn;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        authCode = fakeUserId = "";
    }

    public string GetApplicationId() => gameManager.run.settings.Protocol.ApplicationId;

    /// <summary>Developers choose whom they play: the service's own player would always come first.</summary>
    public string GetUserId() => gameManager.run.settings.IsEditor ? fakeUserId : service.UserId ?? fakeUserId;

    bool IsServicePlayer => service.UserId != null && GetUserId() == service.UserId;

    public string GetUserName() => IsServicePlayer ? service.UserName : "";

    public bool IsAuthenticated() => GetUserId() != "";

    public string SetFakeUserId(string userId) => fakeUserId = userId;

    /// <summary>Proves to the server who plays; the application's number while the service knows nobody.</summary>
    public string GetAuthCode() => IsServicePlayer && authCode != "" ? authCode : GetApplicationId();

    /// <summary>A refused sign-in is no failure: the game goes on under a made-up id.</summary>
    public void Authenticate(Action<ResponseStatus> responseHandler) => Ask(responseHandler, answer =>
    {
        fakeUserId = "";
        service.SignIn(isSignedIn =>
        {
            if (isSignedIn) service.RequestCode(code => authCode = code);
            if (!isSignedIn || gameManager.run.settings.IsEditor) fakeUserId = gameManager.player.GenerateFakeUserId();
            answer(isSignedIn && authCode == "" ? ResponseStatus.MissingAuthCode : ResponseStatus.Completed);
        });
    });

    public void GetNextAuthCode(Action<ResponseStatus> responseHandler) => Ask(responseHandler, answer => service.RequestCode(code =>
    {
        if (code != "") authCode = code;
        answer(code == "" ? ResponseStatus.Error : ResponseStatus.Completed);
    }));

    /// <summary>Asks the service, and tells the handler its answer or that none came in time, once and on the main thread.</summary>
    void Ask(Action<ResponseStatus> responseHandler, Action<Action<ResponseStatus>> question)
    {
        if (!gameManager.run.network.IsReachable)
        {
            responseHandler(ResponseStatus.Unreachable);
            return;
        }
        var status = ResponseStatus.Running;
        Start(Timeout());
        question(answer => { if (status == ResponseStatus.Running) status = answer; });
        Start(WaitForAnswer());

        IEnumerator<Wait> Timeout()
        {
            yield return Wait.RealSeconds(TimeoutAfterSeconds);
            yield return Wait.Seconds(InAppTimeoutAfterSeconds);
            if (status == ResponseStatus.Running) status = ResponseStatus.Timeout;
        }

        IEnumerator<Wait> WaitForAnswer()
        {
            while (status == ResponseStatus.Running) yield return Wait.NextFrame;
            responseHandler(status);
        }
    }

    void Start(IEnumerator<Wait> work) => gameManager.stage.tasks.Start(gameManager.run.root, work);

    /// <summary>The pictures of the bundle "dynamic", which lie in the same pack as all others.</summary>
    public void LoadAssetBundle(Action<Dictionary<string, Picture>> loadBundleResponseHandler) =>
        loadBundleResponseHandler(gameManager.stage.pictures.Set("Dynamic"));
}
