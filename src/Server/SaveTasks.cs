using System.Globalization;

namespace Quenmara.Server;

/// <summary>What a save asks the server to do for other players. The player's guild is the server's to say.</summary>
public sealed class SaveTasks(PlayerStore players)
{
    const string Left = "left";
    const string NoGuild = "0";

    /// <summary>Tells what came of it, and puts into the record what follows for the player.</summary>
    public string Run(SavePlayerTask task, string data, PlayerStore.Row player, PlayerSaveData record)
    {
        record.guild = player.Record.guild;
        switch (task)
        {
            case SavePlayerTask.SetParent:
                if (Parent(record, player) is { } newParent) players.Tell(newParent.PlayerId, QueueMessage.Type.NewReferredFriend, player.PlayerId);
                break;
            case SavePlayerTask.PassVpToParent:
                if (Parent(record, player) is { } parent) players.Tell(parent.PlayerId, QueueMessage.Type.VpOfReferredFriends, data.ToNumber());
                break;
            case SavePlayerTask.CreateGuild:
                if (record.guild == NoGuild && !string.IsNullOrWhiteSpace(data)) Join(record, players.AddGuild(data.Trim()));
                break;
            case SavePlayerTask.JoinGuild:
                if (record.guild == NoGuild && players.HasGuild(data.ToNumber())) Join(record, data.ToNumber());
                break;
            case SavePlayerTask.LeaveGuild:
                record.guild = NoGuild;
                break;
            case SavePlayerTask.ConsumeQueueMessages:
                players.RemoveMessages(player.PlayerId, data.ToNumber());
                break;
        }
        return Result(task, record);
    }

    /// <summary>The answer, also to a game that missed the first one.</summary>
    public static string Result(SavePlayerTask task, PlayerSaveData record) => task switch
    {
        SavePlayerTask.CreateGuild or SavePlayerTask.JoinGuild when record.guild != NoGuild => record.guild,
        SavePlayerTask.LeaveGuild => Left,
        _ => "",
    };

    static void Join(PlayerSaveData record, uint? guild) => record.guild = guild?.ToString(CultureInfo.InvariantCulture) ?? NoGuild;

    PlayerStore.Row? Parent(PlayerSaveData record, PlayerStore.Row player)
    {
        var parent = players.Find(record.parent.ToNumber());
        return parent?.PlayerId == player.PlayerId ? null : parent;
    }
}
