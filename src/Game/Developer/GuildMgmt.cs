/*
 * Lets developers create, join or leave a guild by way of save requests. The buttons of
 * GuildMgmtView call the public methods here, which send a task through Ask; player.guild and the
 * view change when the server has replied. A guild of 0 means that the player is in none.
 */
using System.Globalization;

namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>Developers found, join and leave guilds here.</summary>
public sealed class GuildMgmt : Scene
{
    public GuildMgmtView view { get; private set; } = null!;

    protected override void Build() => Add(view = new(this));

    public override void LoadScene()
    {
        base.LoadScene();
        ShowGuild();
        // Opposite to the condition in ShowGuild: leaving needs a guild, entering needs none, and
        // both need a player who can be saved.
        view.leaveGuildButton.Enabled = player.guild != 0 && player.CanSavePlayer(player.userId);
        view.createGuildInputField.Text = view.joinGuildInputField.Text = "";
    }

    public override void HandleEscape() => gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);

    void ShowGuild()
    {
        view.AllowEntering(player.guild == 0 && player.CanSavePlayer(player.userId));
        view.leaveGuildInputField.Text = player.guild == 0 ? "" : player.guild.ToString();
    }

    // ---- buttons

    public void OnCreateGuild() => Ask(SavePlayerTask.CreateGuild, view.createGuildInputField.Text, reply =>
    {
        Enter(reply);
        view.createGuildInputField.Text = "";
    });

    public void OnJoinGuild()
    {
        string number = view.joinGuildInputField.Text;
        // Takes digits alone, up to 4294967295. Empty text, "-5", " 7" or "1,000" sends no
        // request.
        if (!IsNumber(number, out _)) return;
        Ask(SavePlayerTask.JoinGuild, number, reply =>
        {
            Enter(reply);
            view.joinGuildInputField.Text = "";
        });
    }

    public void OnLeaveGuild() => Ask(SavePlayerTask.LeaveGuild, null, reply =>
    {
        // An empty reply leaves the player in the guild.
        if (reply == "") return;
        player.guild = 0;
        ShowGuild();
    });

    void Ask(SavePlayerTask task, string? taskData, Action<string> onReply)
    {
        // Asked again at the moment of the request, since the buttons were enabled earlier.
        if (!player.CanSavePlayer(player.userId)) return;
        gameManager.saveManager.SavePlayerSync($"Internal{nameof(GuildMgmt)}", task, taskData, handler: (status, response) =>
        {
            string operation = $"{Operation.SavePlayer}:{task}";
            // On failure onReply isn't called, so the guild and the typed text stay as they were.
            if (status != ResponseStatus.Completed)
            {
                BackendManager.HandleNotCompletedResponse(gameManager, operation, status, response);
                return;
            }
            string reply = response!.taskRet;
            gameManager.log.Log(task == SavePlayerTask.CreateGuild ? $"[{operation}] taskRet: {reply}" : $"[{operation}]");
            onReply(reply);
        });
    }

    /// <summary>The server names the guild that the player is in by now, if any.</summary>
    void Enter(string reply)
    {
        // A reply that is no number, or 0, changes nothing.
        if (!IsNumber(reply, out uint guild) || guild == 0) return;
        player.guild = guild;
        ShowGuild();
        // ShowGuild sees to the fields and buttons for entering, not to this one.
        view.leaveGuildButton.Enabled = true;
    }

    static bool IsNumber(string text, out uint number) => uint.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
