/*
 * Checks that the war rank is worked out from the five region ranks in the text, the last fields
 * but one: 3, 5, 0, 7 and 10 give 5. Counting the missing rank as 10 gives 7.
 */
namespace Quenmara.Tests;

public sealed class WarSummaryTests
{
    [Theory]
    [InlineData("9|0|0|0|0|0|0|0|0|0|0|0|0|3|5|0|7|10|0", 5u, 7u)]
    [InlineData("5|1|2|3|4|5|6|7|8|9|10|11|12|1|0|0|0|0|1", 1u, 3u)]
    [InlineData("8|0|0|0|0|0|0|0|0|0|0|0|0|10|10|10|10|0|0", 8u, 10u)]
    public void The_war_rank_follows_from_the_saved_region_ranks(string text, uint warRank, uint withNextMaxRegionRank)
    {
        var summary = new WarSummary();
        summary.DecodeFromString(text, 0);
        Assert.Equal((warRank, withNextMaxRegionRank), (summary.warRank, summary.CheckWarRankWithNextMaxRegionRank()));
        Assert.Equal(text, summary.EncodeAsString(0));
    }
}
