namespace Quenmara;

/// <summary>In each list the player's own row comes first, then the best ones.</summary>
public sealed class GetRankingResponse : ServerResponse
{
    public List<Ranking.RankingEntry> regionRanking = [];
    public List<Ranking.WarRankingEntry> warRanking = [];
    public List<Ranking.RankingEntry> overallRanking = [];

    /// <summary>The server's game day.</summary>
    public uint currentDay;

    public uint cached;
}
