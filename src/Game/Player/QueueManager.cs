/*
 * Polls the server for queue messages and applies them to the player. OnUpdate either lets the
 * open question move on or, when IsDue agrees, asks the next one. A completed answer goes to
 * HandleQueueAndStatusMessages, which the loading of a player calls too: it applies the messages
 * by rising id, then saves with the highest id as confirmation. One time stamp governs when the
 * next question is due, and a failure moves it so that the retry comes sooner.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>Fetches once a minute what the server has waiting for the player, applies it, and confirms it with a save.</summary>
public sealed class QueueManager
{
    // In seconds.
    const double IntervalBetweenGetQueueAndStatusMessagesChecks = 60;
    const double IntervalAfterGetQueueAndStatusMessagesNotCompleted = 30;

    /// <summary>Failures in a row of which the player hears nothing.</summary>
    const uint GetQueueAndStatusMessageNotCompletedAllowed = 1;

    readonly BackendManager backendManager = new();
    GameManager gameManager = null!;
    /// <summary>
    /// The real time from which the 60 seconds count. After a silent failure it lies in the past.
    /// </summary>
    double getQueueAndStatusMessagesLastHandledTime;
    /// <summary>
    /// Only a completed answer sets it back to 0.
    /// </summary>
    uint getQueueAndStatusMessagesNotCompletedCount;

    double Elapsed => gameManager.rules.clock.CurrentRealtimeSinceStartup;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        backendManager.OnStart(gameManager);
    }

    public void OnUpdate()
    {
        // In the frame that hands over an answer nothing new is asked; that waits for a later
        // frame.
        if (backendManager.IsWaiting) backendManager.HandleResponse();
        else if (IsDue())
            backendManager.GetQueueAndStatusMessages(gameManager.player.userId, gameManager.player.rndHash, OnGetQueueAndStatusMessagesResponse);
    }

    /// <summary>
    /// The time runs on during combat, so a question that fell due meanwhile goes out as soon as
    /// the combat is over.
    /// </summary>
    bool IsDue()
    {
        var player = gameManager.player;
        return gameManager.restartGameStatus == GameManager.RestartGameStatus.None
            && player.IsPlayerLoaded()
            && player.CanSavePlayer(player.userId)
            && !gameManager.combatManager.IsCombatInProgress()
            && Elapsed - getQueueAndStatusMessagesLastHandledTime >= IntervalBetweenGetQueueAndStatusMessagesChecks;
    }

    void OnGetQueueAndStatusMessagesResponse(ResponseStatus status, GetQueueAndStatusMessagesResponse? response)
    {
        if (status == ResponseStatus.Completed)
        {
            getQueueAndStatusMessagesNotCompletedCount = 0;
            gameManager.log.Log(
                $"[GetQueueAndStatusMessages] queueLength: {Length(response!.queue)}, statusLength: {Length(response.status)}, lastNewsId: {response.lastGlobalNewsId}");
            HandleQueueAndStatusMessages(response.queue, response.lastGlobalNewsId);
        }
        else if (getQueueAndStatusMessagesNotCompletedCount >= GetQueueAndStatusMessageNotCompletedAllowed)
            BackendManager.HandleNotCompletedResponse(gameManager, Operation.GetQueueAndStatusMessages, status, response);
        else
        {
            getQueueAndStatusMessagesNotCompletedCount++;
            // A failure at second 100 stores 100 + 30 - 60 = 70, so the next question is due at
            // 130 and not at 160.
            getQueueAndStatusMessagesLastHandledTime =
                Elapsed + IntervalAfterGetQueueAndStatusMessagesNotCompleted - IntervalBetweenGetQueueAndStatusMessagesChecks;
            gameManager.log.Log(
                $"[GetQueueAndStatusMessages] failed silently ({getQueueAndStatusMessagesNotCompletedCount}/{GetQueueAndStatusMessageNotCompletedAllowed}): {status}");
        }
    }

    static string Length<T>(List<T>? list) => list?.Count.ToString() ?? "null";

    /// <summary>Applies one batch, in the order of the ids. Status messages change nothing.</summary>
    public void HandleQueueAndStatusMessages(List<QueueMessage>? queue, uint lastGlobalNewsId)
    {
        var player = gameManager.player;
        // Set for a loaded player's batch as well, which puts off the next question by a full
        // minute.
        getQueueAndStatusMessagesLastHandledTime = Elapsed;
        // A missing queue counts as an empty one. The order matters twice: messages take effect by
        // id, and the last one holds the highest id, which the save below confirms.
        QueueMessage[] messages = [.. (queue ?? []).OrderBy(message => message.id)];
        foreach (var message in messages) TryApply(player, message);

        // Comes after the messages were applied, so that the player already has their effects when
        // the save confirms them.
        if (messages.Length > 0 && player.CanSavePlayer(player.userId))
            gameManager.saveManager.SavePlayerSync(
                "QueueManager", SavePlayerTask.ConsumeQueueMessages, messages[^1].id.ToString());
        else gameManager.saveManager.SavePlayerBestEffort();
        player.newElement.OnNewsCheck(lastGlobalNewsId);
    }

    /// <summary>One that can't be read is confirmed with the others; else it would come again for ever.</summary>
    void TryApply(Player player, QueueMessage message)
    {
        try { Apply(player, message.content.Split(StringUtil.LevelSeparator[0])); }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException)
        {
            gameManager.log.Warning($"The message {message.id} can't be read: {message.content}");
        }
    }

    static void Apply(Player player, string[] content)
    {
        // A missing field throws IndexOutOfRangeException, "x" FormatException and "-1"
        // OverflowException, the three that TryApply catches. Fields are parsed before the call
        // that uses them, so a bad one leaves the player unchanged.
        uint Field(int index) => uint.Parse(content[index]);

        // A number without a case here does nothing, and is still confirmed with its batch.
        switch ((QueueMessage.Type)Field(0))
        {
            case QueueMessage.Type.RankingSummary:
                Ranking.HandleRankingSummary(player, Field(1), Field(2), Field(3), Field(4), Field(5), Field(6));
                break;
            case QueueMessage.Type.NewReferredFriend:
                // A friend who is already listed keeps the existing entry.
                player.refFriends.TryAdd(Field(1), new PlayerInfo { id = Field(1) });
                break;
            case QueueMessage.Type.VpOfReferredFriends:
                player.playerWorld.AssignRefFriendVp(Field(1));
                break;
        }
    }
}
