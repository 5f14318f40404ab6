namespace Quenmara.Server;

/// <summary>Tells players their places after each day on which they fought, and after each war in which they did.</summary>
public sealed class DaySummaries(PlayerStore players)
{
    /// <summary>Each day once, whenever the player comes back.</summary>
    public void Add(PlayerStore.Row player, DateTime now)
    {
        foreach (uint day in Due(player.PlayerId, player.SummaryDay, now)) Add(player.PlayerId, day);
    }

    uint[] Due(uint playerId, uint told, DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now), war = told - told % (uint)PlayerWorld.RegionType.Count;
        return [.. players.DaysWithPoints(playerId, from: war).SelectMany(day => new[] { day, PlayerWorld.GetInternalWarId(day) })
            .Where(day => day > told && day < today).Distinct().Order()];
    }

    void Add(uint playerId, uint day)
    {
        var end = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1).AddSeconds(-1);
        var own = players.ScoreBy(day, playerId)!;
        var (region, war, overall) = new Standings(players.ScoresBy(day), end).Positions(own);
        players.Together(() =>
        {
            if (players.Find(playerId)!.SummaryDay >= day) return false; // a repeated request was quicker
            players.Tell(playerId, QueueMessage.Type.RankingSummary, DateUtil.DateTimeToSeconds(end), day, own.OverallVp, overall, war, region);
            players.SetSummaryDay(playerId, day);
            return true;
        });
    }
}
