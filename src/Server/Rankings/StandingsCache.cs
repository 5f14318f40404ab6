namespace Quenmara.Server;

/// <summary>Putting many players in order takes a while, so an order is worked out apart, and serves everybody for a minute.</summary>
public sealed class StandingsCache(Database database, TimeProvider time)
{
    /// <summary>Until a new order is there, the one before serves a little longer.</summary>
    sealed record Entry(long Since, Task<Standings> Standings, Task<Standings>? Before)
    {
        public Task<Standings> Best => Before == null || Standings.IsCompletedSuccessfully ? Standings : Before;
    }

    const int MostOrders = 10;
    static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(1);

    readonly Dictionary<(uint Day, bool IsOver), Entry> orders = [];

    /// <summary>As they are now, or were at the end of an older day.</summary>
    public Task<Standings> On(uint day, DateTime now)
    {
        var end = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1).AddSeconds(-1);
        var moment = now < end ? now : end;
        lock (orders)
        {
            var entry = orders.GetValueOrDefault((day, moment == end));
            var age = entry == null ? TimeSpan.MaxValue : time.GetElapsedTime(entry.Since);
            if (entry == null || age >= Lifetime || entry.Standings.IsFaulted)
            {
                if (orders.Count >= MostOrders) orders.Remove(orders.MinBy(pair => pair.Value.Since).Key);
                var standings = Task.Run(() => new Standings(database.Read(players => players.ScoresBy(day)), moment));
                entry = new(time.GetTimestamp(), standings, age < 2 * Lifetime && entry!.Standings.IsCompletedSuccessfully ? entry.Standings : null);
                orders[(day, moment == end)] = entry;
            }
            return entry.Best;
        }
    }
}
