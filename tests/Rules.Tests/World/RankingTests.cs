/*
 * Checks how points become ranks and how they are kept for the day, the war and overall. The
 * static calculations are tested on their own; AddVp is then tested as the step that moves a
 * ranking from one day or war to the next. Getters take the day too, because stored points may
 * belong to an earlier one. The last tests turn a ranking summary into inbox messages and watch
 * the recorded saves.
 */
namespace Quenmara.Tests;

public sealed class RankingTests
{
    /// <summary>
    /// A war has five days, and 2000 is the first of one; adding 4 gives its last day, adding 5 the
    /// next war's first.
    /// </summary>
    const uint DesertDay = 2000;

    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly Ranking ranking;

    public RankingTests()
    {
        player = TestRules.Create(saves: saves).player;
        ranking = player.ranking;
    }

    /// <summary>
    /// Progress is cut, not rounded: a point short of the next rank shows 99. At the highest rank
    /// it is 0, whereas the overall ranks end with 100.
    /// </summary>
    [Theory]
    [InlineData(0u, 1u, 0u, 0u)] // no points are a rank when a day is closed, but none to show
    [InlineData(19_999u, 1u, 1u, 99u)]
    [InlineData(20_000u, 2u, 2u, 0u)]
    [InlineData(55_000u, 3u, 3u, 50u)]
    [InlineData(299_999u, 9u, 9u, 99u)]
    [InlineData(300_000u, 10u, 10u, 0u)]
    [InlineData(5_000_000u, 10u, 10u, 0u)]
    public void Region_ranks(uint vp, uint rank, uint shownRank, uint progress)
    {
        Assert.Equal(rank, Ranking.CalculateRegionRank(vp));
        Assert.Equal(shownRank, Ranking.CalculateRegionRankAndProgress(vp, out uint shownProgress));
        Assert.Equal(progress, shownProgress);
    }

    [Theory]
    [InlineData(0u, 1u, 0u)]
    [InlineData(1_500_000u, 3u, 50u)]
    [InlineData(14_999_999u, 11u, 99u)]
    [InlineData(15_000_000u, 12u, 100u)]
    public void Overall_ranks(uint vp, uint rank, uint progress)
    {
        Assert.Equal(rank, Ranking.CalculateOverallRankAndProgress(vp, out uint shownProgress));
        Assert.Equal(progress, shownProgress);
    }

    /// <summary>
    /// The sum is divided by all five regions, also those without a rank: 49 / 5 = 9.8 gives 10,
    /// and a single rank of 1 still gives 1.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0u, 0u, 0u, 0u, 0u }, 0u)]
    [InlineData(new[] { 1u, 0u, 0u, 0u, 0u }, 1u)]
    [InlineData(new[] { 10u, 10u, 0u, 0u, 0u }, 4u)]
    [InlineData(new[] { 10u, 10u, 10u, 10u, 9u }, 10u)]
    public void The_war_rank_is_the_mean_rounded_up(uint[] regionRanks, uint warRank) =>
        Assert.Equal(warRank, Ranking.CalculateWarRank(new SecureUintArray(regionRanks)));

    /// <summary>
    /// The second day starts its own count: 25,000 + 20,000 = 45,000 is rank 3, while war and
    /// overall go on to 70,000. Ranks 2 and 3 over five regions make war rank 1. Adding zero points
    /// doesn't even mark the ranking as dirty.
    /// </summary>
    [Fact]
    public void Points_count_for_the_day_the_war_and_over_all()
    {
        ranking.AddVp(DesertDay, 0);
        Assert.False(ranking.getRankingVictoryPointsDirty);

        ranking.AddVp(DesertDay, 25_000);
        ranking.AddVp(DesertDay + 1, 25_000);
        ranking.AddVp(DesertDay + 1, 20_000);
        Assert.True(ranking.getRankingVictoryPointsDirty);
        Assert.Equal("2,3,0,0,0", ranking.warRegionRanks.EncodeAsString(","));
        Assert.Equal((45_000u, 70_000u, 70_000u, 1u), (ranking.regionVp, ranking.warVp, ranking.overallVp, ranking.warRank));
        Assert.Equal(3u, ranking.GetRegionRank(DesertDay + 1));
        Assert.Equal(0u, ranking.GetRegionRank(DesertDay + 2, out uint progress));
        Assert.Equal(0u, progress);
    }

    /// <summary>
    /// Each new war leaves nine tenths, so 5 days shrink the total once and 10 days twice. The last
    /// war's values are kept from before the shrinking, and the 7 new points are added after it.
    /// </summary>
    [Theory]
    [InlineData(5u, 900_000u)]
    [InlineData(10u, 809_999u)] // 0.81 in single precision is a little less
    public void Overall_points_shrink_with_every_war(uint days, uint remaining)
    {
        ranking.AddVp(DesertDay + 4, 1_000_000);
        ranking.AddVp(DesertDay + days, 7);
        Assert.Equal(remaining + 7, ranking.overallVp);
        Assert.Equal((DesertDay + 4, 1_000_000u, 1_000_000u), (ranking.lastWarDay, ranking.lastWarVp, ranking.lastOverallVp));
        Assert.Equal("1,0,0,0,0", ranking.warRegionRanks.EncodeAsString(","));
    }

    /// <summary>
    /// Asking only calculates: 10,000,000 is shown as 9,000,000 would be, but the stored total
    /// stays until points are added.
    /// </summary>
    [Fact]
    public void The_shown_overall_rank_shrinks_before_the_war_has_brought_a_point()
    {
        ranking.AddVp(DesertDay, 10_000_000);
        Assert.Equal(9u, ranking.GetOverallRank(DesertDay + 5, out uint progress));
        Assert.Equal(50u, progress);
        Assert.Equal(10_000_000u, ranking.overallVp);
    }

    [Fact]
    public void A_ranking_is_loaded_as_it_was_saved()
    {
        ranking.Load(new LoadPlayerResponse
        {
            regionDay = 1, regionVp = 2, warDay = 3, warRank = 4, warVp = 5, warRegionRanks = "1,2",
            overallVp = 6, lastWarDay = 7, lastWarRank = 8, lastWarVp = 9, lastOverallVp = 10,
        });
        Assert.Equal((1u, 2u, 3u, 4u, 5u), (ranking.regionDay, ranking.regionVp, ranking.warDay, ranking.warRank, ranking.warVp));
        // A list that is too short is filled up with zeros to five regions.
        Assert.Equal("1,2,0,0,0", ranking.warRegionRanks.EncodeAsString(","));
        Assert.Equal((6u, 7u, 8u, 9u, 10u),
            (ranking.overallVp, ranking.lastWarDay, ranking.lastWarRank, ranking.lastWarVp, ranking.lastOverallVp));
    }

    /// <summary>
    /// The position of 0 brings no message, so two arrive instead of three. The same summary a
    /// second time adds neither a message nor a save. The overall message carries the position 7
    /// and the rank 5 that follows from 3,100,000 points.
    /// </summary>
    [Fact]
    public void A_summary_of_the_wars_last_day_becomes_messages_once()
    {
        for (int time = 0; time < 2; time++) Ranking.HandleRankingSummary(player, 500, DesertDay + 4, 3_100_000, 7, 0, 120);
        Assert.Equal([Message.MessageType.RegionRanking, Message.MessageType.OverallRanking],
            player.messages.Values.Select(message => message.type));
        var overall = player.messages.Values.Last();
        Assert.Equal(["7", "5"], overall.contentParams!);
        Assert.Equal(["7", "3100000"], overall.rewardParams!);
        Assert.Equal(1, saves.delayedCount);
        Assert.True(player.rules.inboxRebuiltRequired);
    }

    [Fact]
    public void Who_is_first_hears_of_it()
    {
        Ranking.HandleRankingSummary(player, 500, DesertDay + 4, 3_100_000, 1, 1, 1);
        Assert.Equal(["1", "1", "1"], player.messages.Values.Select(message => message.contentParams![0]));
    }

    [Fact]
    public void A_summary_without_positions_says_nothing_during_a_war()
    {
        Ranking.HandleRankingSummary(player, 500, DesertDay + 2, 3_100_000, 0, 0, 0);
        Assert.Empty(player.messages);
        Assert.Equal(0, saves.delayedCount);
    }
}
