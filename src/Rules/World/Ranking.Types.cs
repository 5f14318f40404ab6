namespace Quenmara;

public sealed partial class Ranking
{
    /// <summary>A row of a ranking. Position 0 means not ranked.</summary>
    public class RankingEntry
    {
        public string name = "";
        public uint pos;
        public uint vp;
    }

    /// <summary>A row of the war's ranking, with the ranks of its battle days.</summary>
    public sealed class WarRankingEntry : RankingEntry
    {
        public uint warRank;

        /// <summary>By <see cref="PlayerWorld.RegionType"/>.</summary>
        public uint[] regionRanks = [];
    }
}
