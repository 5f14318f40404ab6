/*
 * Shows the parent of the current player, or lets a developer set one in two presses.
 * SetParentInfo resets the row and, if a parent is known, asks the server to describe him.
 * Otherwise the first press of the button looks a code up and keeps the found id in
 * tempParentPlayerId; the second writes that id into the player and saves. Whether the id is 0
 * decides which of the two a press means.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>The row of the player's parent, who brought him into the game: shows that player, or finds one by his code.</summary>
public sealed class PlayerParent : Row
{
    public const string SetParentButtonInitial = "Set your parent";
    public const string SetParentButtonConfirm = "Confirm";
    const string DefaultParentInfo = "Loading...";

    /// <summary>
    /// Lends its Succeeded and HideInfo, so failures are treated here as on the rest of the page.
    /// </summary>
    readonly PlayerMgmt screen;
    readonly GameManager gameManager;
    readonly BackendManager backendManager;
    readonly TextField setParentInputField;
    readonly Button setParentButton;
    readonly Label setParentLabel;

    /// <summary>Found by its code, and not confirmed yet. 0 for none.</summary>
    uint tempParentPlayerId;

    /// <summary>
    /// Read anew at each use, so the row follows gameManager if the player there is replaced.
    /// </summary>
    Player player => gameManager.player;

    public PlayerParent(PlayerMgmt screen, GameManager gameManager, BackendManager backendManager)
    {
        (this.screen, this.gameManager, this.backendManager) = (screen, gameManager, backendManager);
        Gap = PlayerMgmtView.Gap;
        Children =
        [
            setParentInputField = PlayerMgmtView.Field("Your parent's player code"),
            setParentButton = PlayerMgmtView.Pill(setParentLabel = new(SetParentButtonInitial), Theme.GoldButton, OnSetParent),
        ];
    }

    public void SetParentInfo()
    {
        bool hasParent = player.parent != 0;
        // Drops a find that was not confirmed; otherwise the next press would confirm it for
        // whichever player is loaded now.
        tempParentPlayerId = 0;
        setParentLabel.Text = SetParentButtonInitial;
        // A parent can be set once: with one present the button is off.
        setParentButton.Enabled = !hasParent;
        setParentInputField.Text = hasParent ? DefaultParentInfo : "";
        // The field shows the loading text until the answer overwrites it. The id is sent as text,
        // 42 as "42".
        if (hasParent) backendManager.GetPlayerInfoByPlayerIds($"{player.parent}", OnGetPlayerInfoByPlayerIdsResponse);
    }

    void OnGetPlayerInfoByPlayerIdsResponse(ResponseStatus status, GetPlayerInfoByPlayerIdsResponse? response)
    {
        const string Missing = "Missing parent info!";
        if (!screen.Succeeded(Operation.GetPlayerInfoByPlayerIds, status, response, () => setParentInputField.Text = Missing)) return;
        // An empty list gives null, which ends in the same message as an unknown player.
        var parent = response!.playerInfo.FirstOrDefault();
        gameManager.log.Log($"[GetPlayerInfoByPlayerIds] name: {parent?.name}");
        setParentInputField.Text = parent == null ? Missing : Describe(parent.playerId, parent.name, parent.lvl);
    }

    /// <summary>The first press looks the code up, the second confirms who was found.</summary>
    void OnSetParent()
    {
        screen.HideInfo();
        // Makes the typed code match regardless of case and of the machine's language: "ab3i"
        // becomes "AB3I" under Turkish settings too.
        string code = setParentInputField.Text.ToUpperInvariant();
        // Tested first, because after a find the field holds a description such as "42 / Anna / 7"
        // and no longer a code.
        if (tempParentPlayerId != 0) Confirm();
        else if (code == player.code) setParentInputField.Text = "";
        else backendManager.GetPlayerInfoByPlayerCode(code, OnGetPlayerInfoByPlayerCodeResponse);
    }

    void OnGetPlayerInfoByPlayerCodeResponse(ResponseStatus status, GetPlayerInfoByPlayerCodeResponse? response)
    {
        if (!screen.Succeeded(Operation.GetPlayerInfoByPlayerCode, status, response, () => setParentInputField.Text = "")) return;
        gameManager.log.Log($"[GetPlayerInfoByPlayerCode] playerId: {response!.playerId}");
        tempParentPlayerId = response.playerId;
        setParentInputField.Text = Describe(response.playerId, response.name, response.lvl);
        setParentLabel.Text = SetParentButtonConfirm;
    }

    void Confirm()
    {
        // Set before the save starts, so that the save can include it.
        player.parent = tempParentPlayerId;
        tempParentPlayerId = 0;
        // If the player may not be saved, the parent is set in memory and no save is started here.
        if (player.CanSavePlayer(player.userId)) gameManager.saveManager.SavePlayerSync("InternalPlayerMgmt", SavePlayerTask.SetParent);
        setParentLabel.Text = SetParentButtonInitial;
        // The same state SetParentInfo gives a player with a parent; the description stays in the
        // field.
        setParentButton.Enabled = false;
    }

    static string Describe(uint id, string name, uint level) => $"{id} / {name} / {level}";
}
