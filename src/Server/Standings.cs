/*
 * Turns players and rivals into plain entries once, in the constructor, and sorts them anew
 * whenever Region, War or Overall is called. The three differ only in the points they sort by and
 * the row they make; List does the rest. The user asked about must be among the players given to
 * the constructor.
 */
namespace Quenmara.Server;

/// <summary>Puts players and rivals in order: for a region's day, for the war, and for all time.</summary>
public sealed class Standings
{
    const int TopCount = 50;

    readonly record struct Entry(string UserId, string Name, uint RegionVp, uint WarVp, uint OverallVp, uint WarRank, uint[] RegionRanks);

    readonly Entry[] entries;

    /// <summary>Players count with what they saved last; an older day or war is worth nothing any more.</summary>
    public Standings(IEnumerable<PlayerStore.Row> players, DateTime now)
    {
        // A war is a block of as many days as there are regions, so the whole quotient is its
        // number: with five regions, days 10 to 14 all give 2.
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now), war = day / (uint)PlayerWorld.RegionType.Count;
        entries =
        [
            .. players.Select(player => Of(player, day, war)),
            .. Rivals.At(now).Select(rival => new Entry("", rival.Name, rival.RegionVp, rival.WarVp, rival.OverallVp, WarRank(rival.RegionRanks), rival.RegionRanks)),
        ];
    }

    static Entry Of(PlayerStore.Row player, uint day, uint war)
    {
        var record = player.Record;
        // Region points need the very same day, war points and ranks only a day in the same war.
        // Overall points count as they were saved, however old.
        bool isToday = record.regionDay.ToNumber() == day, isThisWar = record.warDay.ToNumber() / (uint)PlayerWorld.RegionType.Count == war;
        return new(player.UserId, record.name,
            isToday ? record.regionVp.ToNumber() : 0, isThisWar ? record.warVp.ToNumber() : 0, record.overallVp.ToNumber(),
            isThisWar ? record.warRank.ToNumber() : 0, isThisWar ? RegionRanks(record) : new uint[(int)PlayerWorld.RegionType.Count]);
    }

    public static uint[] RegionRanks(PlayerSaveData record) => [.. record.warRegionRanks.Split(',').Select(SavedNumber.ToNumber)];

    /// <summary>
    /// The average, rounded down: 1, 2, 2, 3 and 3 make 11 / 5 = 2. The sum is a long, so large
    /// ranks don't overflow it.
    /// </summary>
    static uint WarRank(uint[] regionRanks) => (uint)(regionRanks.Sum(rank => rank) / regionRanks.Length);

    public List<Ranking.RankingEntry> Region(string userId) => List(userId, entry => entry.RegionVp, (entry, position) =>
        new Ranking.RankingEntry { name = entry.Name, pos = position, vp = entry.RegionVp });

    public List<Ranking.RankingEntry> Overall(string userId) => List(userId, entry => entry.OverallVp, (entry, position) =>
        new Ranking.RankingEntry { name = entry.Name, pos = position, vp = entry.OverallVp });

    public List<Ranking.WarRankingEntry> War(string userId) => List(userId, entry => entry.WarVp, (entry, position) =>
        new Ranking.WarRankingEntry { name = entry.Name, pos = position, vp = entry.WarVp, warRank = entry.WarRank, regionRanks = entry.RegionRanks });

    /// <summary>The player's own row first, then the best. Who has no points has no place.</summary>
    List<T> List<T>(string userId, Func<Entry, uint> points, Func<Entry, uint, T> row)
    {
        Entry[] sorted = [.. entries.Where(entry => points(entry) > 0).OrderByDescending(points).ThenBy(entry => entry.Name, StringComparer.Ordinal)];
        // Without points the player isn't in the sorted list, and the -1 found here becomes place
        // 0 in the row below.
        int own = Array.FindIndex(sorted, entry => entry.UserId == userId);
        // The row is still needed for the name, so it comes from all the entries. First throws if
        // the user isn't there at all.
        var ownEntry = own >= 0 ? sorted[own] : entries.First(entry => entry.UserId == userId);
        // A player among the best appears twice, at the top and again in his place.
        return [row(ownEntry, (uint)(own + 1)), .. sorted.Take(TopCount).Select((entry, index) => row(entry, (uint)index + 1))];
    }
}
