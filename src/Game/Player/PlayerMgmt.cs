using System.Globalization;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>Developers make, load and save players here.</summary>
public sealed partial class PlayerMgmt : Scene
{
    public enum PlayerMgmtSceneState : byte { None, MainScreen, CreatePlayer, LoadPlayer, SavePlayer, GetPlayerInfoByPlayerCode, GetPlayerInfoByPlayerIds }

    public const string DefaultUserId = "#Dev";
    public const string SetParentButtonInitial = "Set your parent";
    public const string SetParentButtonConfirm = "Confirm";
    public const string DefaultParentInfo = "Loading...";

    BackendManager.WWWResponse backendResponse = new();
    PlayerMgmtSceneState playerMgmtSceneState;
    bool waitsForResponse;

    /// <summary>Found by its code, and not confirmed yet. 0 for none.</summary>
    uint tempParentPlayerId;

    string parentInfo = "";
    bool parentInfoRequired;

    BackendManager backendManager => sceneManager.backendManager;

    public override void LoadScene()
    {
        base.LoadScene();
        infoPanelText.Active = false;
        if (createPlayerBaseNameInputField.Text == "") createPlayerBaseNameInputField.Text = DefaultUserId;
        if (loadPlayerNameInputField.Text == "" && player.isReady) loadPlayerNameInputField.Text = savePlayerNameInputField.Text = player.userId;
        savePlayerButton.Enabled = player.CanSavePlayer(savePlayerNameInputField.Text);
        setParentLabel.Text = SetParentButtonInitial;
        tempParentPlayerId = 0;
        if (player.parent != 0 && parentInfo == "")
        {
            parentInfo = DefaultParentInfo;
            parentInfoRequired = true;
        }
        SetPlayerCode();
        SetParentInfo();
    }

    protected override void OnLoaded()
    {
        if (parentInfoRequired) AskForParentInfo();
        else playerMgmtSceneState = PlayerMgmtSceneState.MainScreen;
    }

    protected override void OnShowing()
    {
        if (waitsForResponse) HandleResponse();
    }

    public override void HandleEscape() => gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);

    void HandleResponse()
    {
        switch (playerMgmtSceneState)
        {
            case PlayerMgmtSceneState.CreatePlayer: Handle<CreatePlayerResponse>(OnCreatePlayerResponse); break;
            case PlayerMgmtSceneState.LoadPlayer: Handle<LoadPlayerResponse>(OnLoadPlayerResponse); break;
            case PlayerMgmtSceneState.GetPlayerInfoByPlayerCode: Handle<GetPlayerInfoByPlayerCodeResponse>(OnGetPlayerInfoByPlayerCodeResponse); break;
            case PlayerMgmtSceneState.GetPlayerInfoByPlayerIds: Handle<GetPlayerInfoByPlayerIdsResponse>(OnGetPlayerInfoByPlayerIdsResponse); break;
        }

        void Handle<T>(Action<ResponseStatus, T?> handler) where T : ServerResponse =>
            backendManager.HandleResponse(handler, backendResponse, waits => waitsForResponse = waits);
    }

    /// <summary>The answer that is waited for. A handler that asks again is waited for in its turn.</summary>
    BackendManager.WWWResponse Expect(PlayerMgmtSceneState state)
    {
        playerMgmtSceneState = state;
        waitsForResponse = true;
        return backendResponse = new();
    }

    /// <summary>Tells whether the request succeeded. An unknown player is shown here, any other failure stops the game.</summary>
    bool Succeeded(string operation, ResponseStatus status, ServerResponse? response, Action onUnknown)
    {
        if (status == ResponseStatus.Completed) return true;
        if (status == ResponseStatus.Error && response?.code == ResponseCode.UnknownPlayer)
        {
            gameManager.log.Log($"[{operation}] failed: {status} with code {response.code}");
            onUnknown();
        }
        else BackendManager.HandleNotCompletedResponse(gameManager, operation, status, response);
        return false;
    }

    void ShowInfoPanel() => infoPanelText.Active = true;

    static string Number(uint value) => value.ToString(CultureInfo.InvariantCulture);
}
