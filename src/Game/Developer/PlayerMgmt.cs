/*
 * Lets a developer create, load, save and forget players from one page. A button method hides the
 * notice and hands its work to a manager; for requests to the server it also passes a handler,
 * which asks Succeeded first and goes no further on a failure. A completed load replaces the
 * player's data, then refreshes the other managers, the code label and the parent row. Build must
 * come before the rest, since the methods reach the controls through view.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>Developers make, load and save players here.</summary>
public sealed class PlayerMgmt : Scene
{
    public const string DefaultUserId = Player.DeveloperUserId;

    PlayerMgmtView view = null!;

    /// <summary>
    /// The parent row is made here and handed to the view, because it needs the managers, which the
    /// view itself is not given.
    /// </summary>
    protected override void Build() => Add(view = new(this, new(this, gameManager, backendManager)));

    public override void LoadScene()
    {
        base.LoadScene();
        HideInfo();
        // Filled in when empty, so a name typed on an earlier visit is kept.
        if (view.createPlayerBaseName.Text == "") view.createPlayerBaseName.Text = DefaultUserId;
        if (view.loadPlayerName.Text == "" && player.isReady) view.loadPlayerName.Text = view.savePlayerName.Text = player.userId;
        // Asks about the name in the save field, so it has to follow the line that may fill that
        // field.
        view.savePlayerButton.Enabled = player.CanSavePlayer(view.savePlayerName.Text);
        SetPlayerCode();
        view.parent.SetParentInfo();
    }

    public override void HandleEscape() => gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);

    void SetPlayerCode()
    {
        // With an empty code the label keeps the text it had.
        if (player.code != "") view.playerCode.Text = $"Player Code: {player.code}";
    }

    // ---- buttons

    public void OnCreatePlayer()
    {
        HideInfo();
        // The marker goes in front of the typed name, so "anna" is requested as the marker
        // followed by "anna". The base name is sent as typed.
        backendManager.CreatePlayer(Player.FakeUserMarker + view.createPlayerName.Text, view.createPlayerBaseName.Text, marketing: false, rndHash: "", OnCreatePlayerResponse);
    }

    public void OnLoadPlayer()
    {
        HideInfo();
        // The stored exceptions travel with the request. They are removed in the handler after a
        // success, so a failed load leaves them for the next try.
        backendManager.LoadPlayer(view.loadPlayerName.Text, gameManager.storageManager.LoadExceptions(), rndHash: "", OnLoadPlayerResponse);
    }

    public void OnSavePlayer()
    {
        HideInfo();
        gameManager.saveManager.SavePlayerSync("InternalPlayerMgmt", forced: true, handler: OnSavePlayerResponse);
    }

    public void OnRemoveLocalPlayer()
    {
        HideInfo();
        gameManager.storageManager.RemovePlayer();
    }

    // ---- answers

    void OnCreatePlayerResponse(ResponseStatus status, CreatePlayerResponse? response)
    {
        if (!Succeeded(Operation.CreatePlayer, status, response, ShowInfo)) return;
        gameManager.log.Log($"[CreatePlayer] userId: {response!.userId}");
        // The id from the answer goes into the load field, so the new player can be loaded with
        // the next press.
        view.loadPlayerName.Text = response.userId;
    }

    void OnSavePlayerResponse(ResponseStatus status, SavePlayerResponse? response)
    {
        if (!Succeeded(Operation.SavePlayer, status, response, ShowInfo)) return;
        gameManager.log.Log("[SavePlayer]");
        // Stays off until a load or a new visit to the page asks CanSavePlayer again.
        view.savePlayerButton.Enabled = false;
    }

    void OnLoadPlayerResponse(ResponseStatus status, LoadPlayerResponse? response)
    {
        if (!Succeeded(Operation.LoadPlayer, status, response, ShowInfo)) return;
        string userId = response!.userId;
        gameManager.log.Log($"[LoadPlayer] playerId: {response.playerId}, userId: {userId}, currentDateTime: {DateUtil.SecondsToDateTime(response.currentDateTime)}");
        view.savePlayerName.Text = view.loadPlayerName.Text;
        view.savePlayerButton.Enabled = player.CanSavePlayer(userId);
        gameManager.storageManager.RemoveExceptions();
        // The refreshing calls below read the player, so the answer must be loaded into it first.
        player.Load(response, null);
        gameManager.playerManager.OnUpdate(true);
        gameManager.queueManager.HandleQueueAndStatusMessages(response.queue, response.lastGlobalNewsId);
        if (GameManager.IsExpoMode(userId))
        {
            gameManager.log.Log($"Saving a player to the persistent storage: {userId}");
            // Prepare builds the save from the player, hence its place after Load.
            gameManager.storageManager.StorePlayerSave(PlayerSaveData.Prepare(player));
        }
        SetPlayerCode();
        view.parent.SetParentInfo();
        player.SaveLocalData();
    }

    public void HideInfo() => view.infoPanelText.Active = false;

    void ShowInfo() => view.infoPanelText.Active = true;

    /// <summary>Tells whether the request succeeded. An unknown player is shown on the screen, any other failure stops the game.</summary>
    public bool Succeeded(string operation, ResponseStatus status, ServerResponse? response, Action onUnknown)
    {
        // Callers use response! after a true result, so they rely on a completed request bringing
        // a response.
        if (status == ResponseStatus.Completed) return true;
        // A null response makes this comparison false and so takes the other branch.
        if (status == ResponseStatus.Error && response?.code == ResponseCode.UnknownPlayer)
        {
            gameManager.log.Log($"[{operation}] failed: {status} with code {response.code}");
            onUnknown();
        }
        else BackendManager.HandleNotCompletedResponse(gameManager, operation, status, response);
        // Both kinds of failure end here, and the handlers return at once.
        return false;
    }
}
