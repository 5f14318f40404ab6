using System.Globalization;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>
/// Sends the player's state to the server, one save at a time, and keeps each on the device until the server has
/// confirmed it.
/// </summary>
public sealed class SaveManager : ISaves
{
    /// <summary>A save that must be confirmed. Only the head of the queue is ever on its way.</summary>
    sealed record SyncRequest(
        BackendManager BackendManager, Action<ResponseStatus, SavePlayerResponse?> Handler,
        SavePlayerTask TaskId, string? TaskData, PlayerSaveData? Stored, uint CurrentPlayerVersion, string Source);

    readonly BackendManager internalBackendManager = new();
    readonly List<SyncRequest> syncRequestQueue = [];
    GameManager gameManager = null!;

    BackendManager.WWWResponse? response;
    bool isSyncInFlight;
    bool isBestEffortInFlight;

    /// <summary>The player is behind while the last save sent stands for an older version than the wanted one.</summary>
    uint currentProcessingVersion, currentPlayerVersion;

    /// <summary>Which state was sent last, and which lies on the device.</summary>
    string? sentRecord, storedRecord;

    /// <summary>The last server message that was applied, until the server has taken note of it.</summary>
    string? unconfirmedMessage;

    Player player => gameManager.player;
    bool IsIdle => !isSyncInFlight && !isBestEffortInFlight;
    bool IsBehind => currentProcessingVersion < currentPlayerVersion;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        internalBackendManager.OnStart(gameManager, null, null);
    }

    public void OnUpdate()
    {
        if (isSyncInFlight)
            syncRequestQueue[0].BackendManager.HandleResponse<SavePlayerResponse>(OnSavePlayerSyncResponse, response!, waits => isSyncInFlight = waits);
        else if (isBestEffortInFlight)
            internalBackendManager.HandleResponse<SavePlayerResponse>(OnSavePlayerBestEffortResponse, response!, waits => isBestEffortInFlight = waits);
        SendNext();
    }

    // ---- what the game asks for

    public void SaveDelayed()
    {
        currentPlayerVersion++;
        gameManager.log.Log($"Save Delayed requested: {currentPlayerVersion}");
    }

    public void SavePlayerSync(string source, SavePlayerTask taskId, string taskData) => SavePlayerSync(source, taskId, taskData, false);

    /// <summary>A save now, or in its turn. Who gives a handler also gives the channel that its screen owns.</summary>
    public void SavePlayerSync(
        string source, SavePlayerTask taskId = SavePlayerTask.None, string? taskData = null, bool forced = false,
        BackendManager? backendManager = null, Action<ResponseStatus, SavePlayerResponse?>? handler = null)
    {
        if (taskId != SavePlayerTask.None || forced) currentPlayerVersion++;
        if (taskId == SavePlayerTask.ConsumeQueueMessages) unconfirmedMessage = taskData;
        syncRequestQueue.Add(new(backendManager ?? internalBackendManager, handler ?? OnIrrelevantSaveResponse, taskId, taskData, null, currentPlayerVersion, source));
        SendNext();
    }

    /// <summary>Sends a record that lay on the device. It comes before all that was asked for since.</summary>
    public void SavePlayerFromDataSync(string source, PlayerSaveData data, BackendManager? backendManager = null, Action<ResponseStatus, SavePlayerResponse?>? handler = null)
    {
        currentPlayerVersion++;
        syncRequestQueue.Insert(isSyncInFlight ? 1 : 0, new(
            backendManager ?? internalBackendManager, handler ?? OnIrrelevantSaveResponse, SavePlayerTask.None, null, data, currentPlayerVersion, source));
        gameManager.log.Log("[Sync Save Player] started, external data");
        SendNext();
    }

    /// <summary>Sends what has changed, if anything has. While a save is on its way, the newer state is kept on the device instead.</summary>
    public void SavePlayerBestEffort()
    {
        if (IsIdle && syncRequestQueue.Count == 0 && IsBehind)
        {
            response = new();
            Send(internalBackendManager, SavePlayerTask.None, null, currentPlayerVersion);
            isBestEffortInFlight = true;
            gameManager.log.Log($"Player saved with best effort: {player.heroId}");
            return;
        }
        if (!IsIdle && IsBehind) SavePlayerToStorage();
        gameManager.LogMessage(
            player.rndHash, GameManager.SaveBestEffortOmittedMessage, isSyncInFlight ? 1 : 0, isBestEffortInFlight ? 1 : 0, currentProcessingVersion, currentPlayerVersion);
    }

    /// <summary>Keeps the present state on the device; the next start sends it, and no message in it is applied once more.</summary>
    public void SavePlayerToStorage()
    {
        if (!player.CanSavePlayer(player.userId)) return;
        player.version++;
        Store(PlayerSaveData.Prepare(player, unconfirmedMessage == null ? SavePlayerTask.None : SavePlayerTask.ConsumeQueueMessages, unconfirmedMessage));
    }

    public void StorePlayer(PlayerData playerData) => gameManager.storageManager.StorePlayer(playerData);

    // ---- sending

    void SendNext()
    {
        if (!IsIdle || syncRequestQueue is not [var head, ..]) return;
        response = new();
        try
        {
            if (head.Stored == null) Send(head.BackendManager, head.TaskId, head.TaskData, head.CurrentPlayerVersion);
            else
            {
                head.BackendManager.SavePlayer(head.Stored, player.rndHash, response);
                sentRecord = storedRecord = head.Stored.version;
                currentProcessingVersion = head.CurrentPlayerVersion;
            }
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"Source = {head.Source}", e);
        }
        isSyncInFlight = true;
        gameManager.log.Log("[Sync Save Player] started");
    }

    void Send(BackendManager backendManager, SavePlayerTask taskId, string? taskData, uint queuedPlayerVersion)
    {
        player.version++;
        var data = backendManager.SavePlayer(player, taskId, taskData, response!);
        sentRecord = data.version;
        Store(data);
        currentProcessingVersion = queuedPlayerVersion;
    }

    void Store(PlayerSaveData data)
    {
        storedRecord = data.version;
        gameManager.storageManager.StorePlayerSave(data);
    }

    /// <summary>A state that was kept while the confirmed one was on its way stays.</summary>
    void OnConfirmed()
    {
        if (storedRecord == sentRecord) gameManager.storageManager.RemovePlayerSave();
    }

    // ---- answers

    void OnSavePlayerSyncResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        var head = syncRequestQueue[0];
        if (status == ResponseStatus.Completed)
        {
            OnConfirmed();
            if (head.TaskId == SavePlayerTask.ConsumeQueueMessages && head.TaskData == unconfirmedMessage) unconfirmedMessage = null;
        }
        gameManager.log.Log(status == ResponseStatus.Completed ? "[Sync SavePlayer] completed" : $"[Sync SavePlayer] failed: {status}");
        syncRequestQueue.RemoveAt(0); // first: the handler may ask for the next save, which is sent at once
        head.Handler(status, reply);
    }

    void OnIrrelevantSaveResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        if (status != ResponseStatus.Completed)
            BackendManager.HandleNotCompletedResponse(gameManager, BackendManager.SavePlayerOperationName, status, reply);
    }

    void OnSavePlayerBestEffortResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        if (status == ResponseStatus.Completed)
        {
            OnConfirmed();
            return;
        }
        gameManager.log.Log($"Player best effort save failed: {status}");
        if (gameManager.storageManager.LoadPlayerSave() is { } record) SavePlayerFromDataSync("AfterPause", record);
    }

    // ---- the spinner of saves that a player waits for

    public void EnableSavingSpinner()
    {
        int count = ++gameManager.DefaultSavingSpinnerRequestedCount;
        gameManager.defaultSavingSpinner.Active = true;
        gameManager.log.Log(string.Create(CultureInfo.InvariantCulture, $"Default saving spinner enabled: {count}"));
    }

    public void DisableSavingSpinner()
    {
        int count = --gameManager.DefaultSavingSpinnerRequestedCount;
        if (count > 0) return;
        gameManager.defaultSavingSpinner.Active = false;
        gameManager.log.Log(string.Create(CultureInfo.InvariantCulture, $"Default saving spinner disabled: {count}"));
    }
}
