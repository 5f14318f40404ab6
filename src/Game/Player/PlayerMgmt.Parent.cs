/*
 * Lets the player name a parent by player code, and shows the parent who is already set.
 * OnSetParent takes two presses: while tempParentPlayerId is 0 a press asks the server for the
 * code, and the handler of the answer stores the id it found, which makes the next press the
 * confirmation. Apart from that, AskForParentInfo fetches the details of a parent the player
 * already has. Both answers fill parentInfo, the line that SetParentInfo shows.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>The parent is the player who brought this one into the game.</summary>
public sealed partial class PlayerMgmt
{
    /// <summary>The first press looks the code up, the second confirms who was found.</summary>
    public void OnSetParent()
    {
        infoPanelText.Active = false;
        if (tempParentPlayerId != 0)
        {
            player.parent = tempParentPlayerId;
            tempParentPlayerId = 0;
            // The parent is set on the player before this check, so a player who can't be saved
            // still has it in memory.
            if (player.CanSavePlayer(player.userId)) gameManager.saveManager.SavePlayerSync("InternalPlayerMgmt", SavePlayerTask.SetParent);
            setParentLabel.Text = SetParentButtonInitial;
            setParentButton.Enabled = false;
            return;
        }
        string code = setParentInputField.Text.ToUpperInvariant();
        // Nobody can be their own parent: the own code only empties the field and asks nothing.
        if (code == player.code) setParentInputField.Text = "";
        else backendManager.GetPlayerInfoByPlayerCode(code, OnGetPlayerInfoByPlayerCodeResponse);
    }

    void OnGetPlayerInfoByPlayerCodeResponse(ResponseStatus status, GetPlayerInfoByPlayerCodeResponse? response)
    {
        if (!Succeeded("GetPlayerInfoByPlayerCode", status, response, () => setParentInputField.Text = "")) return;
        gameManager.log.Log($"[GetPlayerInfoByPlayerCode] playerId: {response!.playerId}");
        tempParentPlayerId = response.playerId;
        // From here on the field holds a description, such as "42 / Ada / 7", and no code. The
        // next press goes by tempParentPlayerId and doesn't read the field.
        setParentInputField.Text = parentInfo = Describe(response.playerId, response.name, response.lvl);
        setParentLabel.Text = SetParentButtonConfirm;
    }

    void AskForParentInfo()
    {
        parentInfoRequired = false;
        backendManager.GetPlayerInfoByPlayerIds(Number(player.parent), OnGetPlayerInfoByPlayerIdsResponse);
    }

    void OnGetPlayerInfoByPlayerIdsResponse(ResponseStatus status, GetPlayerInfoByPlayerIdsResponse? response)
    {
        const string Missing = "Missing parent info!";
        if (!Succeeded("GetPlayerInfoByPlayerIds", status, response, () => setParentInputField.Text = Missing)) return;
        // A completed answer may still hold an empty list, which counts as an unknown parent.
        if (response!.playerInfo.FirstOrDefault() is not { } parent)
        {
            setParentInputField.Text = Missing;
            return;
        }
        gameManager.log.Log($"[GetPlayerInfoByPlayerIds] name: {parent.name}");
        parentInfo = Describe(parent.playerId, parent.name, parent.lvl);
        SetParentInfo();
    }

    void SetPlayerCode()
    {
        if (player.code != "") playerCode.Text = $"Player Code: {player.code}";
    }

    void SetParentInfo()
    {
        bool hasParent = player.parent != 0;
        setParentInputField.Text = hasParent ? parentInfo : "";
        setParentButton.Enabled = !hasParent;
    }

    static string Describe(uint id, string name, uint level) => $"{Number(id)} / {name} / {Number(level)}";
}
