/*
 * Creates, loads, saves and forgets players at the press of a button. Create and load go through
 * the scene's own backendManager, a save goes through saveManager, and forgetting touches only
 * local storage. The steps feed each other: a created player's id lands in the load field, and a
 * loaded player's name lands in the save field. Every press first hides the notice about an
 * unknown player, which a failed answer may show again.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

public sealed partial class PlayerMgmt
{
    public void OnCreatePlayer()
    {
        infoPanelText.Active = false;
        backendManager.CreatePlayer(
            Player.FakeUserMarker + createPlayerNameTextField.Text, createPlayerBaseNameInputField.Text, marketing: false, rndHash: "",
            OnCreatePlayerResponse);
    }

    public void OnLoadPlayer()
    {
        infoPanelText.Active = false;
        backendManager.LoadPlayer(
            loadPlayerNameInputField.Text, gameManager.storageManager.LoadExceptions(), rndHash: "", OnLoadPlayerResponse);
    }

    public void OnSavePlayer()
    {
        infoPanelText.Active = false;
        gameManager.saveManager.SavePlayerSync("InternalPlayerMgmt", forced: true, handler: OnSavePlayerResponse);
    }

    public void OnRemoveLocalPlayer()
    {
        infoPanelText.Active = false;
        gameManager.storageManager.RemovePlayer();
    }

    void OnCreatePlayerResponse(ResponseStatus status, CreatePlayerResponse? response)
    {
        if (!Succeeded(Operation.CreatePlayer, status, response, ShowInfoPanel)) return;
        gameManager.log.Log($"[CreatePlayer] userId: {response!.userId}");
        loadPlayerNameInputField.Text = response.userId;
    }

    void OnSavePlayerResponse(ResponseStatus status, SavePlayerResponse? response)
    {
        if (!Succeeded(Operation.SavePlayer, status, response, ShowInfoPanel)) return;
        gameManager.log.Log("[SavePlayer]");
        // Stays off until a player is loaded or the scene is opened again; both ask CanSavePlayer
        // anew.
        savePlayerButton.Enabled = false;
    }

    void OnLoadPlayerResponse(ResponseStatus status, LoadPlayerResponse? response)
    {
        if (!Succeeded(Operation.LoadPlayer, status, response, ShowInfoPanel)) return;
        string userId = response!.userId;
        gameManager.log.Log($"[LoadPlayer] playerId: {response.playerId}, userId: {userId}, currentDateTime: {DateUtil.SecondsToDateTime(response.currentDateTime)}");
        savePlayerNameInputField.Text = loadPlayerNameInputField.Text;
        savePlayerButton.Enabled = player.CanSavePlayer(userId);
        // The stored exceptions went out with the question in OnLoadPlayer. They are removed only
        // now that it succeeded, so a failed load keeps them for the next try.
        gameManager.storageManager.RemoveExceptions();
        // Must come before the steps below, which read the new player's data.
        player.Load(response, null);
        gameManager.playerManager.OnUpdate(true);
        // The answer to a load brings a batch of queue messages along. Handling it here also
        // restarts the minute that QueueManager waits.
        gameManager.queueManager.HandleQueueAndStatusMessages(response.queue, response.lastGlobalNewsId);
        if (GameManager.IsExpoMode(userId))
        {
            gameManager.log.Log($"Saving a player to the persistent storage: {userId}");
            gameManager.storageManager.StorePlayerSave(PlayerSaveData.Prepare(player));
        }
        SetPlayerCode();
        if (player.parent != 0)
        {
            // Takes the place of the previous player's parent, so that SetParentInfo below shows
            // the waiting text until the answer comes.
            parentInfo = DefaultParentInfo;
            AskForParentInfo();
        }
        SetParentInfo();
        player.SaveLocalData();
    }
}
