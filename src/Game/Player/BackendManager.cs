using System.Net;

namespace Quenmara;

/// <summary>
/// A channel to the server. Its owner asks one question at a time, with the handler that gets the outcome, and calls
/// <see cref="HandleResponse"/> once a frame; scenes do that by themselves. Questions are retried and signed anew without
/// anyone's help. What nobody waits for is posted once.
/// </summary>
public sealed partial class BackendManager
{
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

    /// <summary>What was asked last, until its outcome has been handed over.</summary>
    WWWRequest? request;

    Action? hideSpinner;

    /// <summary>While an answer is waited for, the spinner of the scenes or of the saves turns, or none.</summary>
    public void OnStart(GameManager gameManager, SceneManager? sceneManager = null, SaveManager? saveManager = null)
    {
        this.gameManager = gameManager;
        this.sceneManager = sceneManager;
        this.saveManager = saveManager;
        authUniqueId = gameManager.NextChannel();
    }

    /// <summary>Something was asked, and its handler hasn't heard yet what came of it.</summary>
    public bool IsWaiting => request != null;

    /// <summary>The owner's step: hands over the outcome when it is there.</summary>
    public void HandleResponse()
    {
        if (request is not { responseStatus: not ResponseStatus.Running } answered || Retry(answered)) return;
        request = null; // first: the handler may ask the next question
        answered.deliver();
    }

    /// <summary>Nobody is left who would hear the answer.</summary>
    public void Forget()
    {
        request = null;
        DisableSpinner();
    }

    /// <summary>Sends a question, which is complete. It takes the place of one that wasn't answered yet.</summary>
    void Send(WWWRequest request)
    {
        Forget();
        this.request = request;
        if (gameManager.run.network.IsReachable) Start(RunQuery(request, InitialTimeoutAfterSeconds, false));
        else request.responseStatus = ResponseStatus.Unreachable;
    }

    void Start(IEnumerator<Wait> work) => gameManager.stage.tasks.Start(gameManager.run.root, work);

    /// <summary>One attempt.</summary>
    IEnumerator<Wait> RunQuery(WWWRequest request, double timeoutAfterSeconds, bool isRetry)
    {
        bool isLate = false;
        request.responseStatus = ResponseStatus.Running;
        Start(TimeoutChecker(timeoutAfterSeconds + (request.authCodeUsed ? AdditionalAuthCodeTimeoutAfterSeconds : 0), () => isLate = true));
        var transfer = gameManager.run.network.Post(gameManager.serverUrl, request.form);
        if (!isRetry) EnableSpinner();

        do
        {
            yield return Wait.NextFrame;
            if (this.request != request) yield break; // the server still gets it
        }
        while (!transfer.IsDone && !isLate);

        if (!transfer.IsDone) transfer.Abort();
        request.response = transfer.IsDone ? transfer.Body : null;
        request.responseStatus = transfer.IsDone ? StatusOf(transfer.StatusCode) : ResponseStatus.Timeout;
        if (request.responseStatus is not (ResponseStatus.Timeout or ResponseStatus.NoAuth)) DisableSpinner();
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
    bool Retry(WWWRequest request)
    {
        if (request.responseStatus is not (ResponseStatus.Timeout or ResponseStatus.NoAuth)) return false;
        if (TryAgain(request)) return true;
        DisableSpinner();
        return false;
    }

    bool TryAgain(WWWRequest request)
    {
        if (!gameManager.run.network.IsReachable || request.index == AutoRetryTimeoutAfterSeconds.Length) return false;
        if (request.responseStatus == ResponseStatus.Timeout)
        {
            request.Authenticate();
            Start(RunQuery(request, AutoRetryTimeoutAfterSeconds[request.index++], true));
            gameManager.eventManager.OnAutoRetry((uint)request.index);
            return true;
        }
        if (request.noAuthOccurred) return false;
        request.noAuthOccurred = true;
        request.responseStatus = ResponseStatus.Running;
        gameManager.securityManager.ResetToken();
        gameManager.googlePlayManager.GetNextAuthCode(status => OnGetNextAuthCode(request, status));
        return true;
    }

    void OnGetNextAuthCode(WWWRequest request, GooglePlayManager.ResponseStatus status)
    {
        if (this.request != request) return;
        if (status == GooglePlayManager.ResponseStatus.Completed)
        {
            request.Authenticate();
            Start(RunQuery(request, AutoRetryTimeoutAfterSeconds[request.index], true));
            return;
        }
        gameManager.log.Log($"[Google Play Reauthenticate] failed: {status}");
        DisableSpinner();
        gameManager.utilityPanelManager.ShowUtilityPanel(
            status == GooglePlayManager.ResponseStatus.NoAuth
                ? UtilityPanelManager.UtilityPanelType.NoAuthentication
                : UtilityPanelManager.UtilityPanelType.ConnectionLost);
    }

    /// <summary>Each question shows one spinner and gives that same one back, whatever screen is there by then.</summary>
    void EnableSpinner()
    {
        if (saveManager != null)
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

    void DisableSpinner()
    {
        hideSpinner?.Invoke();
        hideSpinner = null;
    }
}
