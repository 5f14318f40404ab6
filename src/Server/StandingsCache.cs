namespace Quenmara.Server;

/// <summary>Putting many players in order takes a while, so an order is worked out apart, and serves everybody for a minute.</summary>
public sealed class StandingsCache(Database database, TimeProvider time)
{
    sealed record Entry(long Since, Task<Standings> Standings);

    const int MostDays = 10;
    static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(1);

    readonly Dictionary<uint, Entry> days = [];

    /// <summary>As they are now, or were at the end of an older day.</summary>
    public Task<Standings> On(uint day, DateTime now)
    {
        lock (days)
        {
            if (days.TryGetValue(day, out var entry) && !entry.Standings.IsFaulted && time.GetElapsedTime(entry.Since) < Lifetime) return entry.Standings;
            if (days.Count >= MostDays) days.Remove(days.MinBy(pair => pair.Value.Since).Key);
            var end = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1).AddSeconds(-1);
            var standings = Task.Run(() => new Standings(database.Read(players => players.ScoresBy(day)), now < end ? now : end));
            days[day] = new(time.GetTimestamp(), standings);
            return standings;
        }
    }
}
