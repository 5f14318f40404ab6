namespace Quenmara.Server;

/// <summary>
/// What a player is told when his game asks: his places after each day on which he fought, and after each war, and what
/// friends have brought him.
/// </summary>
public sealed class Mail(Database database, StandingsCache standings)
{
    sealed record Summary(uint Day, uint OverallVp, uint Overall, uint War, uint Region);

    public async Task<List<QueueMessage>> Collect(Account player, DateTime now)
    {
        var summaries = new List<Summary>();
        foreach (uint day in DueDays(player, now)) summaries.Add(await Summarise(player.Id, day, now));
        if (summaries.Count > 0 || player.FriendVp > 0) await database.Write(players => Tell(players, player.Id, summaries));
        return database.Read(players => players.Messages(player.Id));
    }

    /// <summary>A war has a last day also for those who didn't fight on it.</summary>
    uint[] DueDays(Account player, DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now), told = player.ToldDay;
        return [.. database.Read(players => players.DaysWithPoints(player.Id, from: PlayerWorld.GetWarStart(told))).SelectMany(day => new[] { day, PlayerWorld.GetInternalWarId(day) })
            .Where(day => day > told && day < today).Distinct().Order()];
    }

    async Task<Summary> Summarise(uint playerId, uint day, DateTime now)
    {
        var own = database.Read(players => players.ScoreBy(day, playerId))!;
        var (region, war, overall) = (await standings.On(day, now)).Positions(own);
        return new(day, own.OverallVp, overall, war, region);
    }

    static void Tell(Players players, uint playerId, List<Summary> summaries)
    {
        uint told = players.Find(playerId)!.ToldDay;
        foreach (var summary in summaries.Where(summary => summary.Day > told)) // a repeated request may have been quicker
        {
            var end = DateUtil.DaysToDateTimeIncludingMidnightTicks(summary.Day + 1).AddSeconds(-1);
            players.Tell(
                playerId, QueueMessage.Type.RankingSummary,
                DateUtil.DateTimeToSeconds(end), summary.Day, summary.OverallVp, summary.Overall, summary.War, summary.Region);
            players.SetToldDay(playerId, summary.Day);
        }
        players.TellFriendVp(playerId);
    }
}
