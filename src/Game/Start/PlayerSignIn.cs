using System.Runtime.InteropServices;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>
/// The player's way from the device's record to a loaded hero. Whom the server doesn't know has to agree to the policies
/// first: the owner asks for that, and calls <see cref="OnPolicyAccepted"/>.
/// </summary>
public sealed class PlayerSignIn(GameManager gameManager, BackendManager backendManager, Action onPolicyNeeded, Action onPlayerLoaded)
{
    const uint RndHashLength = 16;

    PlayerData currentPlayerData = null!;
    bool isAuthenticated;

    /// <summary>The consent to marketing; none until the policies were accepted in this run.</summary>
    bool? currentMarketing;

    /// <summary>The device has had another player, whose key is gone.</summary>
    public bool IsKeyLost { get; private set; }

    Player player => gameManager.player;

    void Report(string message, params object[] p) => gameManager.LogMessage(player.rndHash, message, p);

    // ---- the device's record

    /// <summary>Reads the record, and sets the language that the player has chosen.</summary>
    public void LoadRecord()
    {
        var (texts, stored) = (gameManager.languageManager, gameManager.storageManager.LoadPlayer());
        if (stored != null && stored.language != texts.language) texts.OnStart(stored.language);
        currentPlayerData = stored ?? new(texts.language, gameManager.rules.random.GetRandomAlphaNumericalString(RndHashLength));
        player.rndHash = currentPlayerData.rndHash;
        if (stored != null) return;
        gameManager.storageManager.StorePlayer(currentPlayerData);
        Report(GameManager.InitGameMessage, "FIRST");
    }

    /// <summary>For a player whom the record doesn't know yet. It is stored when he has been loaded.</summary>
    void BeginRecord(string userId) => currentPlayerData = new(currentPlayerData.language, currentPlayerData.rndHash) { userId = userId };

    void KeepRecord(string userId)
    {
        currentPlayerData.domain = Player.GetDomain();
        currentPlayerData.userId = userId;
        currentPlayerData.appMode = gameManager.appMode;
        gameManager.storageManager.StorePlayer(currentPlayerData);
    }

    /// <summary>Keeps the present language for the next start, and tells whether it is another.</summary>
    public bool KeepLanguage()
    {
        var language = gameManager.languageManager.language;
        if (currentPlayerData.language == language) return false;
        currentPlayerData.language = language;
        gameManager.storageManager.StorePlayer(currentPlayerData);
        return true;
    }

    // ---- signing in

    public void Begin()
    {
        bool isNew = currentPlayerData.userId == "";
        Report(GameManager.InitGameMessage, isNew ? "POLICY" : "AUTH");
        if (isNew) onPolicyNeeded();
        else Authenticate();
    }

    public void OnPolicyAccepted(bool marketing)
    {
        currentMarketing = marketing;
        if (isAuthenticated) CreatePlayer();
        else Authenticate();
    }

    /// <summary>Goes on as the developers' player, without the sign-in service.</summary>
    public void SignInDeveloper()
    {
        isAuthenticated = true; // the service would name somebody else
        currentPlayerData.userId = gameManager.googlePlayManager.SetFakeUserId(Player.DeveloperUserId);
        LoadPlayer();
    }

    void Authenticate()
    {
        isAuthenticated = true;
        gameManager.googlePlayManager.Authenticate(OnAuthenticateResponse);
    }

    void OnAuthenticateResponse(GooglePlayManager.ResponseStatus status)
    {
        switch (status)
        {
            case GooglePlayManager.ResponseStatus.MissingAuthCode:
                gameManager.googlePlayManager.GetNextAuthCode(OnAuthenticateResponse);
                break;
            case GooglePlayManager.ResponseStatus.Completed:
                SavePlayerFromPersistentStorage();
                break;
            default:
                gameManager.log.Log($"[Google Play Authenticate] failed: {status}");
                gameManager.utilityPanelManager.ShowUtilityPanel(
                    status == GooglePlayManager.ResponseStatus.NoAuth
                        ? UtilityPanelManager.UtilityPanelType.NoAuthentication
                        : UtilityPanelManager.UtilityPanelType.ConnectionLost);
                break;
        }
    }

    // ---- what the last run has left

    /// <summary>Decides whose record the device holds, and sends the saves that the server hasn't confirmed.</summary>
    void SavePlayerFromPersistentStorage()
    {
        string userId = gameManager.googlePlayManager.GetUserId();
        bool isStoredPlayer = currentPlayerData.domain == Player.GetDomain();
        if (isStoredPlayer && Player.IsFakeUserId(userId))
            userId = gameManager.googlePlayManager.SetFakeUserId(currentPlayerData.userId); // nobody signed in: the device's own player goes on
        else if (!isStoredPlayer || userId != currentPlayerData.userId)
        {
            IsKeyLost = isStoredPlayer;
            BeginRecord(userId); // also when only the record was lost: his saves are not
        }
        if (gameManager.run.settings.IsEditor) gameManager.rules.appMode = currentPlayerData.appMode;
        if (GameManager.IsExpoMode(userId) && gameManager.storageManager.LoadPlayerSave() is { } save && save.userId == userId)
        {
            player.Load(LocalResponse(save, gameManager.rules.clock.GetPhoneUtcTimeTruncatedToSeconds()), currentPlayerData);
            onPlayerLoaded();
        }
        else if (!gameManager.saveManager.SendKept(userId, OnSavePlayerFromPersistentStorageResponse)) LoadPlayer();
    }

    /// <summary>An exhibition goes on from the file that the last one left, without a server.</summary>
    static LoadPlayerResponse LocalResponse(PlayerSaveData save, DateTime now)
    {
        var response = save.ToResponse();
        response.currentDateTime = DateUtil.DateTimeToSeconds(now);
        response.appVersion = Patch.AppVersion;
        response.lastGlobalNewsId = response.lastNews;
        return response;
    }

    void OnSavePlayerFromPersistentStorageResponse(ResponseStatus status, SavePlayerResponse? response)
    {
        if (status == ResponseStatus.Completed) LoadPlayer();
        else if (response?.code == ResponseCode.UnknownPlayer)
        {
            gameManager.log.Log($"[SavePlayer] failed: {status} with code {response.code}");
            gameManager.storageManager.RemovePlayerSave();
            CreateUnknownPlayer();
        }
        else BackendManager.HandleNotCompletedResponse(gameManager, Operation.SavePlayer, status, response);
    }

    // ---- the player on the server

    void LoadPlayer(bool isCreated = false)
    {
        var exceptions = gameManager.storageManager.LoadExceptions();
        backendManager.LoadPlayer(currentPlayerData.userId, exceptions, currentPlayerData.rndHash, (status, response) =>
        {
            ReportDevice(status);
            if (status == ResponseStatus.Completed) OnPlayerLoaded(response!);
            else if (status == ResponseStatus.Error && response == null && exceptions != null)
            {
                gameManager.storageManager.RemoveExceptions(); // the errors came along: perhaps the server refuses those
                LoadPlayer(isCreated);
            }
            else if (response?.code != ResponseCode.UnknownPlayer) BackendManager.HandleNotCompletedResponse(gameManager, Operation.LoadPlayer, status, response);
            else if (isCreated) gameManager.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.Exception);
            else CreateUnknownPlayer();
        });
    }

    void OnPlayerLoaded(LoadPlayerResponse response)
    {
        gameManager.storageManager.RemoveExceptions();
        if (currentPlayerData.domain == "") KeepRecord(response.userId);
        player.Load(response, currentPlayerData);
        gameManager.playerManager.OnUpdate(true);
        gameManager.queueManager.HandleQueueAndStatusMessages(response.queue, response.lastGlobalNewsId);
        gameManager.initialConfig = response.initialConfig;
        if (GameManager.IsExpoMode(currentPlayerData.userId)) gameManager.storageManager.StorePlayerSave(PlayerSaveData.Prepare(player));
        onPlayerLoaded();
    }

    void CreateUnknownPlayer()
    {
        BeginRecord(currentPlayerData.userId);
        if (currentMarketing == null) onPolicyNeeded();
        else CreatePlayer();
    }

    void CreatePlayer() =>
        backendManager.CreatePlayer(currentPlayerData.userId, PlayerManager.BaseUserId, currentMarketing == true, currentPlayerData.rndHash, OnCreatePlayerResponse);

    void OnCreatePlayerResponse(ResponseStatus status, CreatePlayerResponse? response)
    {
        Report(GameManager.CreatePlayerResponseMessage, status);
        if (status == ResponseStatus.Completed)
        {
            KeepRecord(response!.userId);
            LoadPlayer(isCreated: true);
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
