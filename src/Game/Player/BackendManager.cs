using System.Net;

namespace Quenmara;

/// <summary>
/// A channel to the server. Its owner starts one tracked request at a time and polls for the outcome; requests are
/// retried and signed anew by themselves. What nobody waits for is posted once.
/// </summary>
public sealed partial class BackendManager
{
    public const string SavePlayerOperationName = Operation.SavePlayer;

    // All in seconds.
    const double InitialTimeoutAfterSeconds = 7;
    static readonly double[] AutoRetryTimeoutAfterSeconds = [3, 20];
    const double AdditionalAuthCodeTimeoutAfterSeconds = 3;
    const double InAppTimeoutAfterSeconds = 1;

    GameManager gameManager = null!;
    SceneManager? sceneManager;
    SaveManager? saveManager;

    /// <summary>Stands in every token that this channel sends, so that no two channels send the same one.</summary>
    uint authUniqueId;

    public WWWRequest? request;
    WWWResponse response = new();
    Action? hideSpinner;

    public void OnStart(GameManager gameManager, SceneManager? sceneManager, SaveManager? saveManager)
    {
        this.gameManager = gameManager;
        this.sceneManager = sceneManager;
        this.saveManager = saveManager;
        authUniqueId = gameManager.NextChannel();
    }

    /// <summary>Sends the tracked request, which is complete.</summary>
    void Send()
    {
        if (gameManager.run.network.IsReachable) Start(RunQuery(InitialTimeoutAfterSeconds, false));
        else response.responseStatus = ResponseStatus.Unreachable;
    }

    void Start(IEnumerator<Wait> work) => gameManager.stage.tasks.Start(gameManager.run.root, work);

    /// <summary>One attempt.</summary>
    IEnumerator<Wait> RunQuery(double timeoutAfterSeconds, bool isRetry)
    {
        var (request, response) = (this.request!, this.response);
        int firstFrame = gameManager.stage.time.Frame;
        bool isLate = false;
        response.responseStatus = ResponseStatus.Running;
        Start(TimeoutChecker(timeoutAfterSeconds + (request.authCodeUsed ? AdditionalAuthCodeTimeoutAfterSeconds : 0), () => isLate = true));
        var transfer = gameManager.run.network.Post(gameManager.serverUrl, request.form);
        if (!isRetry) EnableSpinner(request);

        do
        {
            yield return Wait.NextFrame;
            if (sceneManager != null && firstFrame < sceneManager.stopCoroutineFrameCount)
            {
                DisableSpinner();
                if (request.isSaveOperation) response.responseStatus = ResponseStatus.Timeout; // saves go on without their screen
                yield break;
            }
        }
        while (!transfer.IsDone && !isLate);

        if (!transfer.IsDone) transfer.Abort();
        response.response = transfer.IsDone ? transfer.Body : null;
        response.responseStatus = transfer.IsDone ? StatusOf(transfer.StatusCode) : ResponseStatus.Timeout;
        if (response.responseStatus is not (ResponseStatus.Timeout or ResponseStatus.NoAuth)) DisableSpinner();
    }

    static ResponseStatus StatusOf(HttpStatusCode? code) => code switch
    {
        null => ResponseStatus.Timeout,
        HttpStatusCode.NotFound => ResponseStatus.Maintenance,
        HttpStatusCode.Unauthorized => ResponseStatus.NoAuth,
        >= HttpStatusCode.BadRequest => ResponseStatus.Error,
        _ => ResponseStatus.Completed,
    };

    /// <summary>Real time first, then a little game time: a game that was paused meanwhile gets a chance to see the answer.</summary>
    static IEnumerator<Wait> TimeoutChecker(double timeoutAfterSeconds, Action signalTimeout)
    {
        yield return Wait.RealSeconds(timeoutAfterSeconds);
        yield return Wait.Seconds(InAppTimeoutAfterSeconds);
        signalTimeout();
    }

    /// <summary>Posts a request that nobody waits for.</summary>
    void SendInternal(WWWRequest internalRequest)
    {
        var network = gameManager.run.network;
        if (network.IsReachable) network.Post(gameManager.serverUrl, internalRequest.form).AbortAfter(TimeSpan.FromSeconds(InitialTimeoutAfterSeconds));
    }

    /// <summary>After a timeout or a refusal: tries again if that may help, and tells whether it does.</summary>
    bool Retry()
    {
        if (TryAgain()) return true;
        DisableSpinner();
        return false;
    }

    bool TryAgain()
    {
        if (!gameManager.run.network.IsReachable)
        {
            response.responseStatus = ResponseStatus.Unreachable;
            return false;
        }
        var request = this.request!;
        if (request.index == AutoRetryTimeoutAfterSeconds.Length) return false;
        if (response.responseStatus == ResponseStatus.Timeout)
        {
            request.waitForFlag(true);
            request.Authenticate();
            Start(RunQuery(AutoRetryTimeoutAfterSeconds[request.index++], true));
            gameManager.eventManager.OnAutoRetry((uint)request.index);
            return true;
        }
        if (request.noAuthOccurred) return false;
        request.noAuthOccurred = true;
        gameManager.securityManager.ResetToken();
        request.waitForFlag(true);
        response.responseStatus = ResponseStatus.Running;
        gameManager.googlePlayManager.GetNextAuthCode(OnGetNextAuthCode);
        return true;
    }

    void OnGetNextAuthCode(GooglePlayManager.ResponseStatus status)
    {
        if (status == GooglePlayManager.ResponseStatus.Completed)
        {
            request!.Authenticate();
            Start(RunQuery(AutoRetryTimeoutAfterSeconds[request.index], true));
            return;
        }
        gameManager.log.Log($"[Google Play Reauthenticate] failed: {status}");
        DisableSpinner();
        gameManager.utilityPanelManager.ShowUtilityPanel(
            status == GooglePlayManager.ResponseStatus.NoAuth
                ? UtilityPanelManager.UtilityPanelType.NoAuthentication
                : UtilityPanelManager.UtilityPanelType.ConnectionLost);
    }

    /// <summary>Each request shows one spinner and gives that same one back, whatever screen is there by then.</summary>
    void EnableSpinner(WWWRequest request)
    {
        DisableSpinner();
        if (request.isSaveOperation && saveManager != null)
        {
            saveManager.EnableSavingSpinner();
            hideSpinner = saveManager.DisableSavingSpinner;
        }
        else if (sceneManager?.currentScene is { } scene)
        {
            scene.EnableLoadingSpinner();
            hideSpinner = scene.DisableLoadingSpinner;
        }
    }

    /// <summary>Also called when the screen goes that asked: nobody is left to try again.</summary>
    public void DisableSpinner()
    {
        hideSpinner?.Invoke();
        hideSpinner = null;
    }
}
