/*
 * Ranks one moment's scores three times, by region, war and overall points. The constructor brings
 * the players' scores to the same day, adds the rivals and sorts a Table for each kind of points.
 * Callers then pass the player's own current Score, which is brought to that day too and needn't
 * be among the sorted ones: its place is found by binary search. Nothing changes after the
 * constructor, so one instance can answer many players.
 */
namespace Quenmara.Server;

/// <summary>The order of players and rivals at one moment: of the region's day, of the war, and of all time.</summary>
public sealed class Standings
{
    const int TopCount = 50;

    readonly uint day;
    readonly Table region, war, overall;

    public Standings(IEnumerable<Score> players, DateTime at)
    {
        day = DateUtil.DateTimeToDaysExcludingMidnightTicks(at);
        Score[] scores = [.. players.Select(score => score.On(day)), .. Rivals.At(at)];
        region = new(scores, score => score.RegionVp);
        war = new(scores, score => score.WarVp);
        overall = new(scores, score => score.OverallVp);
    }

    // The player's own row first, then the best.
    public List<Ranking.RankingEntry> Region(Score own) => [.. region.Rows(own.On(day)).Select(row => Entry(row, row.Score.RegionVp))];
    public List<Ranking.RankingEntry> Overall(Score own) => [.. overall.Rows(own.On(day)).Select(row => Entry(row, row.Score.OverallVp))];
    public List<Ranking.WarRankingEntry> War(Score own) => [.. war.Rows(own.On(day)).Select(row => new Ranking.WarRankingEntry
    {
        name = row.Score.Name, pos = row.Position, vp = row.Score.WarVp, warRank = row.Score.WarRank, regionRanks = row.Score.RegionRanks,
    })];

    /// <summary>0 without points.</summary>
    public (uint Region, uint War, uint Overall) Positions(Score own)
    {
        own = own.On(day);
        return (region.Position(own), war.Position(own), overall.Position(own));
    }

    static Ranking.RankingEntry Entry((Score Score, uint Position) row, uint vp) => new() { name = row.Score.Name, pos = row.Position, vp = vp };

    /// <summary>One order. A player who has won more since it was made stands where the new points belong.</summary>
    sealed class Table : IComparer<Score>
    {
        readonly Func<Score, uint> points;
        readonly Score[] sorted;

        public Table(Score[] scores, Func<Score, uint> points)
        {
            this.points = points;
            sorted = [.. scores.Where(score => points(score) > 0)];
            Array.Sort(sorted, this);
        }

        /// <summary>
        /// More points come first, then the ordinal order of names, then the lower id. Sorting and
        /// searching must share this order, or BinarySearch would give wrong places.
        /// </summary>
        public int Compare(Score? a, Score? b)
        {
            int order = points(b!).CompareTo(points(a!));
            if (order == 0) order = string.CompareOrdinal(a!.Name, b!.Name);
            return order == 0 ? a!.PlayerId.CompareTo(b!.PlayerId) : order;
        }

        public uint Position(Score own)
        {
            if (points(own) == 0) return 0;
            // For a score that isn't there, the result is the complement of the index where it
            // belongs: 60 among 90, 70 and 50 gives ~2, so place 3. A player's older row with
            // fewer points lies behind that index and doesn't push the place down.
            int index = Array.BinarySearch(sorted, own, this);
            return (uint)(index < 0 ? ~index : index) + 1;
        }

        public IEnumerable<(Score Score, uint Position)> Rows(Score own)
        {
            uint position = Position(own);
            // The player's row from the sorted list goes out before the best are taken, otherwise
            // somebody with new points would stand there twice.
            var best = sorted.Where(score => score.PlayerId != own.PlayerId).Take(TopCount).ToList();
            // Place Count + 1 still fits, right behind the last. With 50 others, a player in place
            // 51 is put in here and cut off again by the next Take.
            if (position > 0 && position <= best.Count + 1) best.Insert((int)position - 1, own);
            return best.Take(TopCount).Select((score, index) => (score, (uint)index + 1)).Prepend((own, position));
        }
    }
}
