/*
 * Carries out what a save asks for besides, and tells a player his places after a day that is
 * over. RunTask returns the text of the result: a guild's number, "left", or nothing. A guild is
 * set only in the record that was passed in, while messages for players go through Tell into the
 * store.
 */
using System.Globalization;

namespace Quenmara.Server;

/// <summary>What a save asks the server to do for other players, and what a new day brings.</summary>
public sealed partial class Endpoint
{
    string RunTask(PlayerStore.Row player, SavePlayerTask task, string data, PlayerSaveData record)
    {
        switch (task)
        {
            case SavePlayerTask.SetParent:
                if (Parent(record, player) is { } newParent) Tell(newParent, QueueMessage.Type.NewReferredFriend, player.PlayerId);
                return "";
            case SavePlayerTask.PassVpToParent:
                // The points are parsed only if there is a parent to tell; a text that is no
                // number throws then.
                if (Parent(record, player) is { } parent) Tell(parent, QueueMessage.Type.VpOfReferredFriends, data.ToNumber());
                return "";
            case SavePlayerTask.CreateGuild: return JoinGuild(record, data, make: true);
            case SavePlayerTask.JoinGuild: return JoinGuild(record, data, make: false);
            case SavePlayerTask.LeaveGuild:
                record.guild = "0";
                return "left";
            case SavePlayerTask.ConsumeQueueMessages:
                players.RemoveMessages(player.PlayerId, data.ToNumber());
                return "";
            default: return "";
        }
    }

    /// <summary>
    /// Null for an unknown parent, and for a player who names himself: player 7 with parent "7" has
    /// none.
    /// </summary>
    PlayerStore.Row? Parent(PlayerSaveData record, PlayerStore.Row player)
    {
        var parent = players.Find(record.parent.ToNumber());
        return parent?.PlayerId == player.PlayerId ? null : parent;
    }

    /// <summary>
    /// The type's number comes first, then the values in the order given.
    /// </summary>
    void Tell(PlayerStore.Row player, QueueMessage.Type type, params uint[] values) =>
        players.AddMessage(player.PlayerId, string.Join(StringUtil.LevelSeparator[0], [(uint)type, .. values]));

    /// <summary>Nothing comes back for a name that is empty or that no guild has.</summary>
    string JoinGuild(PlayerSaveData record, string name, bool make)
    {
        if (string.IsNullOrWhiteSpace(name) || players.Guild(name.Trim(), make) is not { } guild) return "";
        // The record and the result get the same text from this one assignment.
        return record.guild = guild.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>After a day on which the player fought, once: the places of that day.</summary>
    void AddSummary(PlayerStore.Row player)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(Now), day = player.Record.regionDay.ToNumber();
        // With today 500 and SummaryDay 498, only day 499 passes: 498 has been told, and 500 isn't
        // over.
        if (day == 0 || day >= today || day <= player.SummaryDay) return;
        // One second is taken off the start of the next day, so that the end still belongs to the
        // day told.
        var end = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1).AddSeconds(-1);
        var standings = new Standings(players.All(), end);
        players.Together(() =>
        {
            // Looks the player up anew, since the row passed in may be out of date by now.
            if (players.Find(player.PlayerId)!.SummaryDay >= day) return false; // a repeated request was quicker
            Tell(player, QueueMessage.Type.RankingSummary,
                DateUtil.DateTimeToSeconds(end), day, player.Record.overallVp.ToNumber(),
                standings.Overall(player.UserId)[0].pos, standings.War(player.UserId)[0].pos, standings.Region(player.UserId)[0].pos);
            players.SetSummaryDay(player.PlayerId, day);
            return true;
        });
    }
}
