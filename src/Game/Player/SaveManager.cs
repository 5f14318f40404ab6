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
        Action<ResponseStatus, SavePlayerResponse?>? Handler, SavePlayerTask TaskId, string? TaskData, PlayerSaveData? Stored, uint CurrentPlayerVersion, string Source);

    const string NoTask = "0";

    readonly BackendManager internalBackendManager = new();

    /// <summary>For saves that a screen waits for: the spinner tells the player so.</summary>
    readonly BackendManager spinningBackendManager = new();

    readonly List<SyncRequest> syncRequestQueue = [];
    GameManager gameManager = null!;

    /// <summary>Nobody waits for the save that was sent last.</summary>
    bool isBestEffort;

    /// <summary>The player is behind while the last save sent stands for an older version than the wanted one.</summary>
    uint currentProcessingVersion, currentPlayerVersion;

    /// <summary>The version of the record that was sent last.</summary>
    uint sentVersion;

    /// <summary>
    /// What lies on the device until the server has confirmed it, oldest first: the records that have it do something, and
    /// the player as he was last.
    /// </summary>
    readonly List<PlayerSaveData> kept = [];

    Player player => gameManager.player;
    bool IsIdle => !internalBackendManager.IsWaiting && !spinningBackendManager.IsWaiting;
    bool IsSyncInFlight => !IsIdle && !isBestEffort;
    bool IsBehind => currentProcessingVersion < currentPlayerVersion;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        internalBackendManager.OnStart(gameManager);
        spinningBackendManager.OnStart(gameManager, saveManager: this);
    }

    public void OnUpdate()
    {
        internalBackendManager.HandleResponse();
        spinningBackendManager.HandleResponse();
        SendNext();
    }

    // ---- what the game asks for

    public void SaveDelayed()
    {
        currentPlayerVersion++;
        gameManager.log.Log($"Save Delayed requested: {currentPlayerVersion}");
    }

    public void SavePlayerSync(string source, SavePlayerTask taskId, string taskData) => SavePlayerSync(source, taskId, taskData, false);

    /// <summary>A save now, or in its turn. The player waits for one with a handler, which also hears of failures.</summary>
    public void SavePlayerSync(
        string source, SavePlayerTask taskId = SavePlayerTask.None, string? taskData = null, bool forced = false, Action<ResponseStatus, SavePlayerResponse?>? handler = null)
    {
        if (taskId != SavePlayerTask.None || forced) currentPlayerVersion++;
        syncRequestQueue.Add(new(handler, taskId, taskData, null, currentPlayerVersion, source));
        SendNext();
    }

    /// <summary>Sends a record that lay on the device. It comes before all that was asked for since.</summary>
    public void SavePlayerFromDataSync(string source, PlayerSaveData data, Action<ResponseStatus, SavePlayerResponse?>? handler = null)
    {
        currentPlayerVersion++;
        syncRequestQueue.Insert(IsSyncInFlight ? 1 : 0, new(handler, SavePlayerTask.None, null, data, currentPlayerVersion, source));
        gameManager.log.Log("[Sync Save Player] started, external data");
        SendNext();
    }

    /// <summary>
    /// Sends what the last run left on the device for this player, one record after the other, and tells how it ended.
    /// False if there is nothing.
    /// </summary>
    public bool SendKept(string userId, Action<ResponseStatus, SavePlayerResponse?> handler)
    {
        kept.Clear();
        kept.AddRange(gameManager.storageManager.LoadPlayerSaves().Where(save => save.userId == userId));
        if (kept.Count > 0) SendFirstKept(handler);
        return kept.Count > 0;
    }

    void SendFirstKept(Action<ResponseStatus, SavePlayerResponse?> handler)
    {
        var record = kept[0];
        SavePlayerFromDataSync("AppInit", record, (status, reply) =>
        {
            kept.Remove(record);
            // Done now, before, or overtaken by another game. What the server refuses as unreadable it would refuse at every start.
            bool isSettled = status is ResponseStatus.Completed or ResponseStatus.RestartRequired || reply?.code == ResponseCode.BadRequest;
            if (isSettled && kept.Count > 0) SendFirstKept(handler);
            else handler(isSettled ? ResponseStatus.Completed : status, reply);
        });
    }

    /// <summary>Sends what has changed, if anything has. While a save is on its way, the newer state is kept on the device instead.</summary>
    public void SavePlayerBestEffort()
    {
        if (!player.CanSavePlayer(player.userId)) return;
        if (IsIdle && syncRequestQueue.Count == 0 && IsBehind)
        {
            isBestEffort = true;
            Send(internalBackendManager, SavePlayerTask.None, null, currentPlayerVersion, OnSavePlayerBestEffortResponse);
            gameManager.log.Log($"Player saved with best effort: {player.heroId}");
            return;
        }
        if (!IsIdle && IsBehind) SavePlayerToStorage();
        gameManager.LogMessage(
            player.rndHash, GameManager.SaveBestEffortOmittedMessage, IsSyncInFlight ? 1 : 0, !IsIdle && isBestEffort ? 1 : 0, currentProcessingVersion, currentPlayerVersion);
    }

    /// <summary>Keeps the present state on the device; the next start sends it, and no message in it is applied once more.</summary>
    public void SavePlayerToStorage()
    {
        if (!player.CanSavePlayer(player.userId)) return;
        for (int i = IsSyncInFlight ? 1 : 0; i < syncRequestQueue.Count; i++)
        {
            var request = syncRequestQueue[i];
            if (request.TaskId != SavePlayerTask.None && request.Stored == null)
                syncRequestQueue[i] = request with { Stored = KeepPresent(request.TaskId, request.TaskData) };
        }
        KeepPresent(SavePlayerTask.None, null);
    }

    PlayerSaveData KeepPresent(SavePlayerTask taskId, string? taskData)
    {
        player.version++;
        var data = PlayerSaveData.Prepare(player, taskId, taskData);
        Keep(data);
        return data;
    }

    /// <summary>A newer state takes the place of an older one, unless the server has still something to do for that.</summary>
    void Keep(PlayerSaveData data)
    {
        kept.RemoveAll(old => old.taskId == NoTask);
        kept.Add(data);
        gameManager.storageManager.StorePlayerSaves(kept);
    }

    /// <summary>What is newer than the confirmed state stays.</summary>
    void OnConfirmed()
    {
        if (kept.RemoveAll(old => VersionOf(old) <= sentVersion) > 0) gameManager.storageManager.StorePlayerSaves(kept);
    }

    static uint VersionOf(PlayerSaveData data) => uint.Parse(data.version);

    public void StorePlayer(PlayerData playerData) => gameManager.storageManager.StorePlayer(playerData);

    // ---- sending

    void SendNext()
    {
        if (!IsIdle || syncRequestQueue is not [var head, ..]) return;
        isBestEffort = false;
        var backendManager = head.Handler == null ? internalBackendManager : spinningBackendManager;
        try
        {
            if (head.Stored == null) Send(backendManager, head.TaskId, head.TaskData, head.CurrentPlayerVersion, OnSavePlayerSyncResponse);
            else Send(backendManager, head.Stored, head.CurrentPlayerVersion, OnSavePlayerSyncResponse);
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"Source = {head.Source}", e);
        }
        gameManager.log.Log("[Sync Save Player] started");
    }

    void Send(BackendManager backendManager, SavePlayerTask taskId, string? taskData, uint queuedPlayerVersion, Action<ResponseStatus, SavePlayerResponse?> handler)
    {
        player.version++;
        var data = PlayerSaveData.Prepare(player, taskId, taskData);
        Send(backendManager, data, queuedPlayerVersion, handler);
        Keep(data);
    }

    void Send(BackendManager backendManager, PlayerSaveData data, uint queuedPlayerVersion, Action<ResponseStatus, SavePlayerResponse?> handler)
    {
        backendManager.SavePlayer(data, player.rndHash, handler);
        sentVersion = VersionOf(data);
        currentProcessingVersion = queuedPlayerVersion;
    }

    // ---- answers

    void OnSavePlayerSyncResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        var head = syncRequestQueue[0];
        if (status == ResponseStatus.Completed) OnConfirmed();
        gameManager.log.Log(status == ResponseStatus.Completed ? "[Sync SavePlayer] completed" : $"[Sync SavePlayer] failed: {status}");
        syncRequestQueue.RemoveAt(0); // first: the handler may ask for the next save, which is sent at once
        (head.Handler ?? OnIrrelevantSaveResponse)(status, reply);
    }

    void OnIrrelevantSaveResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        if (status != ResponseStatus.Completed)
            BackendManager.HandleNotCompletedResponse(gameManager, Operation.SavePlayer, status, reply);
    }

    void OnSavePlayerBestEffortResponse(ResponseStatus status, SavePlayerResponse? reply)
    {
        if (status == ResponseStatus.Completed)
        {
            OnConfirmed();
            return;
        }
        gameManager.log.Log($"Player best effort save failed: {status}");
        if (syncRequestQueue.Count == 0 && kept.Count > 0) SavePlayerFromDataSync("AfterPause", kept[^1]); // else the next save brings it along
    }

    // ---- the spinner of saves that a player waits for

    public void EnableSavingSpinner()
    {
        int count = ++gameManager.DefaultSavingSpinnerRequestedCount;
        gameManager.defaultSavingSpinner.Active = true;
        gameManager.log.Log($"Default saving spinner enabled: {count}");
    }

    public void DisableSavingSpinner()
    {
        int count = --gameManager.DefaultSavingSpinnerRequestedCount;
        if (count > 0) return;
        gameManager.defaultSavingSpinner.Active = false;
        gameManager.log.Log($"Default saving spinner disabled: {count}");
    }
}
