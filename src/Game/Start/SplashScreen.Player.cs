/*
 * Carries the player through a chain of states: sign-in, whatever the last run left, loading, and
 * creation if the server doesn't know him. A state's method starts its work only if
 * state.TakeEntry() returns true, and the handler of the response chooses what to enter next. The
 * steps share currentPlayerData, the device's record, which names the user in the requests and is
 * replaced when somebody else turns up. Failures that have no next state end in a utility panel or
 * in BackendManager.HandleNotCompletedResponse.
 */
using System.Runtime.InteropServices;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>How the player gets from the sign-in to a loaded hero.</summary>
public sealed partial class SplashScreen
{
    /// <summary>What the last load has brought the server besides.</summary>
    ExceptionsData? keptExceptions;

    /// <summary>The device has had another player, whose key is gone.</summary>
    bool isKeyLost;

    void OnAuthenticate()
    {
        if (!state.TakeEntry()) return;
        // Set when the sign-in starts, not when it succeeds. OnPolicyAcceptButton reads it to go
        // on to CreatePlayer instead of signing in again.
        isAuthenticated = true;
        gameManager.googlePlayManager.Authenticate(OnAuthenticateResponse);
    }

    void OnAuthenticateResponse(GooglePlayManager.ResponseStatus status)
    {
        switch (status)
        {
            case GooglePlayManager.ResponseStatus.MissingAuthCode:
                // Passes this same method as the handler, so the next status runs through the
                // switch again.
                gameManager.googlePlayManager.GetNextAuthCode(OnAuthenticateResponse);
                break;
            case GooglePlayManager.ResponseStatus.Completed:
                state.Enter(SplashScreenSceneState.SavePlayerFromPersistentStorage);
                break;
            default:
                gameManager.log.Log($"[Google Play Authenticate] failed: {status}");
                // Only NoAuth has its own panel; other failures count as a lost connection. No
                // state is entered here.
                gameManager.utilityPanelManager.ShowUtilityPanel(
                    status == GooglePlayManager.ResponseStatus.NoAuth
                        ? UtilityPanelManager.UtilityPanelType.NoAuthentication
                        : UtilityPanelManager.UtilityPanelType.ConnectionLost);
                break;
        }
    }

    /// <summary>Decides whose record the device holds, and sends a save that the last run left behind.</summary>
    void OnSavePlayerFromPersistentStorage()
    {
        if (!state.TakeEntry()) return;
        string userId = gameManager.googlePlayManager.GetUserId();
        // The record counts as this game's own only if it was stored under the present domain;
        // KeepRecord writes that.
        bool isStoredPlayer = currentPlayerData.domain == Player.GetDomain();
        if (isStoredPlayer && Player.IsFakeUserId(userId))
            userId = gameManager.googlePlayManager.SetFakeUserId(currentPlayerData.userId); // nobody signed in: the device's own player goes on
        else if (!isStoredPlayer || userId != currentPlayerData.userId)
        {
            // True only if the domain fits but the user id differs. A record from another domain
            // is replaced without the notice.
            isKeyLost = isStoredPlayer;
            BeginRecord(userId); // also when only the record was lost: his saves are not
        }
        if (gameManager.run.settings.IsEditor) gameManager.rules.appMode = currentPlayerData.appMode;
        // An exhibition skips the server only if the saved file belongs to this very user;
        // otherwise it takes the usual way.
        if (GameManager.IsExpoMode(userId) && gameManager.storageManager.LoadPlayerSave() is { } save && save.userId == userId)
        {
            player.Load(LocalResponse(save, gameManager.rules.clock.GetPhoneUtcTimeTruncatedToSeconds()), currentPlayerData);
            state.Enter(SplashScreenSceneState.InitAdMob);
        }
        else if (!gameManager.saveManager.SendKept(userId, OnSavePlayerFromPersistentStorageResponse)) state.Enter(SplashScreenSceneState.LoadPlayer);
    }

    /// <summary>
    /// Carries over only the language and rndHash. Nothing is stored here: that waits for
    /// KeepRecord, once the server has answered for the player.
    /// </summary>
    void BeginRecord(string userId) => currentPlayerData = new(currentPlayerData.language, currentPlayerData.rndHash) { userId = userId };

    /// <summary>An exhibition goes on from the file that the last one left, without a server.</summary>
    static LoadPlayerResponse LocalResponse(PlayerSaveData save, DateTime now)
    {
        // Fills in what a server would have added: the present time, the app version, and the
        // save's own last news as the global one.
        var response = save.ToResponse();
        response.currentDateTime = DateUtil.DateTimeToSeconds(now);
        response.appVersion = Patch.AppVersion;
        response.lastGlobalNewsId = response.lastNews;
        return response;
    }

    void OnSavePlayerFromPersistentStorageResponse(ResponseStatus status, SavePlayerResponse? response)
    {
        if (status == ResponseStatus.Completed) state.Enter(SplashScreenSceneState.LoadPlayer);
        else if (response?.code == ResponseCode.UnknownPlayer)
        {
            gameManager.log.Log($"[SavePlayer] failed: {status} with code {response.code}");
            // This save belongs to a player the server doesn't know, so it goes before a new one
            // is created.
            gameManager.storageManager.RemovePlayerSave();
            CreateUnknownPlayer();
        }
        else BackendManager.HandleNotCompletedResponse(gameManager, Operation.SavePlayer, status, response);
    }

    /// <summary>The server doesn't know the player: a new device record begins, after the consent if it wasn't given in this run.</summary>
    void CreateUnknownPlayer()
    {
        BeginRecord(currentPlayerData.userId);
        state.Enter(currentPolicyAccepted ? SplashScreenSceneState.CreatePlayer : SplashScreenSceneState.PolicyAccept);
    }

    void OnLoadPlayer()
    {
        if (!state.TakeEntry()) return;
        // Held in a field because the response handler must know whether errors were sent along.
        keptExceptions = gameManager.storageManager.LoadExceptions();
        backendManager.LoadPlayer(currentPlayerData.userId, keptExceptions, currentPlayerData.rndHash, OnLoadPlayerResponse);
    }

    void OnLoadPlayerResponse(ResponseStatus status, LoadPlayerResponse? response)
    {
        ReportDevice(status);
        if (status == ResponseStatus.Completed)
        {
            OnPlayerLoaded(response!);
            state.Enter(SplashScreenSceneState.InitAdMob);
        }
        else if (status == ResponseStatus.Error && response == null && keptExceptions != null)
        {
            gameManager.storageManager.RemoveExceptions(); // the errors came along: perhaps the server refuses those
            // Enters the same state again, so a load after creation stays one and the check for an
            // unknown player below still tells the two apart.
            state.Enter(state.Current);
        }
        else if (response?.code != ResponseCode.UnknownPlayer) BackendManager.HandleNotCompletedResponse(gameManager, Operation.LoadPlayer, status, response);
        else if (state.Current == SplashScreenSceneState.LoadPlayer) CreateUnknownPlayer();
        else gameManager.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.Exception);
    }

    void OnPlayerLoaded(LoadPlayerResponse response)
    {
        gameManager.storageManager.RemoveExceptions();
        // A record without a domain is completed with the server's user id and stored before
        // player.Load receives it.
        if (currentPlayerData.domain == "") KeepRecord(response.userId);
        player.Load(response, currentPlayerData);
        gameManager.playerManager.OnUpdate(true);
        gameManager.queueManager.HandleQueueAndStatusMessages(response.queue, response.lastGlobalNewsId);
        gameManager.initialConfig = response.initialConfig;
        // Leaves the file from which OnSavePlayerFromPersistentStorage can start the next
        // exhibition without a server.
        if (GameManager.IsExpoMode(currentPlayerData.userId)) gameManager.storageManager.StorePlayerSave(PlayerSaveData.Prepare(player));
    }

    void KeepRecord(string userId)
    {
        currentPlayerData.domain = Player.GetDomain();
        currentPlayerData.userId = userId;
        currentPlayerData.appMode = gameManager.appMode;
        gameManager.storageManager.StorePlayer(currentPlayerData);
    }

    void OnCreatePlayer()
    {
        if (state.TakeEntry())
            backendManager.CreatePlayer(currentPlayerData.userId, BaseUserId, currentMarketing, currentPlayerData.rndHash, OnCreatePlayerResponse);
    }

    void OnCreatePlayerResponse(ResponseStatus status, CreatePlayerResponse? response)
    {
        Report(GameManager.CreatePlayerResponseMessage, status);
        if (status == ResponseStatus.Completed)
        {
            // The id from the response replaces the one that was sent, and has to be in the record
            // before the next state loads by it.
            KeepRecord(response!.userId);
            state.Enter(SplashScreenSceneState.LoadAfterCreatePlayer);
        }
        else BackendManager.HandleNotCompletedResponse(gameManager, Operation.CreatePlayer, status, response);
    }

    void ReportDevice(ResponseStatus status)
    {
        var (device, restartState) = (gameManager.run.device, gameManager.restartState);
        var (width, height) = device.ScreenSize;
        Report(GameManager.LoadPlayerResponseMessage,
            status, gameManager.run.settings.IsEditor ? "EDITOR" : RuntimeInformation.OSArchitecture, RuntimeInformation.OSDescription, device.SystemLanguage, "LAN",
            device.SystemMemoryMB, 0, 1, restartState.BaseWidth, restartState.BaseHeight, restartState.QualityConfigIndex, width, height, Math.Max(1, gameManager.Quality.msaa));
    }
}
