namespace Quenmara.Server;

/// <summary>What a save asks the server to do besides. Who is whose parent, and who is in which guild, the server remembers itself.</summary>
static class SaveTasks
{
    const string Left = "left";

    /// <summary>Their ids travel in every save of the parent.</summary>
    const int MostChildren = 200;

    const int LongestGuildName = 40;

    public static void Run(Players players, SavePlayerTask task, Account player, PlayerSaveData record)
    {
        string data = record.taskData;
        switch (task)
        {
            case SavePlayerTask.SetParent:
                SetParent(players, player, record.parent.ToNumber());
                break;
            case SavePlayerTask.PassVpToParent:
                if (player.Parent != 0) players.PassVp(player, record.regionDay.ToNumber(), data.ToNumber());
                break;
            case SavePlayerTask.CreateGuild:
                if (player.Guild == 0 && data.Trim() is { Length: > 0 and <= LongestGuildName } name) players.SetGuild(player, players.AddGuild(name));
                break;
            case SavePlayerTask.JoinGuild:
                if (player.Guild == 0 && players.HasGuild(data.ToNumber())) players.SetGuild(player, data.ToNumber());
                break;
            case SavePlayerTask.LeaveGuild:
                players.SetGuild(player, 0);
                break;
            case SavePlayerTask.ConsumeQueueMessages:
                players.RemoveMessages(player.Id, data.ToNumber());
                break;
        }
    }

    /// <summary>A player has one parent for good.</summary>
    static void SetParent(Players players, Account player, uint parent)
    {
        if (player.Parent != 0 || parent == player.Id || players.Find(parent) == null || players.CountChildren(parent) >= MostChildren) return;
        players.SetParent(player.Id, parent);
        players.Tell(parent, QueueMessage.Type.NewReferredFriend, player.Id);
    }

    /// <summary>What came of it, also for a game that missed the first answer.</summary>
    public static string Result(Players players, SavePlayerTask task, uint playerId) => task switch
    {
        SavePlayerTask.CreateGuild or SavePlayerTask.JoinGuild when players.Find(playerId)!.Guild is > 0 and var guild => guild.ToString(),
        SavePlayerTask.LeaveGuild => Left,
        _ => "",
    };
}
