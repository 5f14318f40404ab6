/*
 * Keeps the state of the player screen and the steps that its buttons share. LoadScene drops a
 * half-finished choice of parent and fills the fields from the current player; if the parent's
 * details are missing it only sets a flag, and OnLoaded then asks for them. The answer handlers
 * pass through Succeeded first and read the response only when that returns true.
 */
using System.Globalization;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>Developers make, load and save players here.</summary>
public sealed partial class PlayerMgmt : Scene
{
    public const string DefaultUserId = "#Dev";
    public const string SetParentButtonInitial = "Set your parent";
    public const string SetParentButtonConfirm = "Confirm";
    public const string DefaultParentInfo = "Loading...";

    /// <summary>Found by its code, and not confirmed yet. 0 for none.</summary>
    uint tempParentPlayerId;

    /// <summary>
    /// Empty until a parent's details are first needed, then the waiting text, then the
    /// description. LoadScene asks only while it is empty, so later visits reuse what was fetched.
    /// </summary>
    string parentInfo = "";
    bool parentInfoRequired;

    public override void LoadScene()
    {
        base.LoadScene();
        infoPanelText.Active = false;
        // Only empty fields are filled, so what was typed survives leaving the scene and coming
        // back.
        if (createPlayerBaseNameInputField.Text == "") createPlayerBaseNameInputField.Text = DefaultUserId;
        if (loadPlayerNameInputField.Text == "" && player.isReady) loadPlayerNameInputField.Text = savePlayerNameInputField.Text = player.userId;
        savePlayerButton.Enabled = player.CanSavePlayer(savePlayerNameInputField.Text);
        setParentLabel.Text = SetParentButtonInitial;
        // Goes together with the label above: this id decides what the next press does, and the
        // label tells the player.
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
    }

    public override void HandleEscape() => gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);

    /// <summary>Tells whether the request succeeded. An unknown player is shown here, any other failure stops the game.</summary>
    bool Succeeded(string operation, ResponseStatus status, ServerResponse? response, Action onUnknown)
    {
        if (status == ResponseStatus.Completed) return true;
        // Without a response the code can't be read, so the failure falls through to the general
        // handler.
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
