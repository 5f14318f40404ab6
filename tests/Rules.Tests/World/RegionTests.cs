/*
 * Checks one region's points and rank over its battles, which come every five days. Points are
 * added to the region and, as far as they fit under its limits, to the ranking. A rank is assigned
 * when a battle has ended, and UnassignExpiredRegionRank later takes it away if no new one has
 * followed. That call also moves lastRankDay on, so repeating it for the same day changes nothing.
 */
namespace Quenmara.Tests;

public sealed class RegionTests
{
    const uint BattleDay = 2000; // a Desert day

    readonly Region region = new(PlayerWorld.RegionType.Desert);
    readonly Ranking ranking = new(TestRules.Create().questManager);

    /// <summary>
    /// All ten numbers differ, so two fields that changed places would show in the text.
    /// </summary>
    [Fact]
    public void A_new_region_is_saved_as_ten_zeros_and_comes_back()
    {
        Assert.Equal("0|0|0|0|0|0|0|0|0|0", region.EncodeAsString(0));
        region.DecodeFromString("7|3|172800|5|6|1|8|9|10|2", 0);
        Assert.Equal("7|3|172800|5|6|1|8|9|10|2", region.EncodeAsString(0));
    }

    /// <summary>
    /// Of the first 5000 only 1000 still fit, of the second none, and the ranking gets no more than
    /// the region. The player's own limit also stops the 700 passive points, but friends' 500 count
    /// separately.
    /// </summary>
    [Fact]
    public void A_day_has_a_limit_for_the_player_and_one_for_friends()
    {
        region.AddActiveVp(GameDay.At(BattleDay), ranking, 9_999_000);
        region.AddActiveVp(GameDay.At(BattleDay, 1), ranking, 5000);
        region.AddActiveVp(GameDay.At(BattleDay, 2), ranking, 5000);
        Assert.Equal((10_000_000u, 10_000_000u), (region.activeVp, ranking.regionVp));

        region.AddPassiveVp(GameDay.At(BattleDay, 3), ranking, 700, 500);
        Assert.Equal((0u, 500u, 10_000_500u), (region.passiveVp, region.refFriendVp, ranking.regionVp));
    }

    [Fact]
    public void A_new_battle_day_begins_from_zero()
    {
        region.AddPassiveVp(GameDay.At(BattleDay), ranking, 100, 50);
        region.AddActiveVp(GameDay.At(BattleDay + 5), ranking, 7);
        Assert.Equal((7u, 0u, 0u, BattleDay + 5), (region.activeVp, region.passiveVp, region.refFriendVp, region.currentDayForVp));
    }

    [Fact]
    public void A_battle_has_room_for_ten_million_points()
    {
        region.AddPassiveVp(GameDay.At(BattleDay), ranking, 6_000_000, 11_000_000);
        region.AddActiveVp(GameDay.At(BattleDay), ranking, 5_000_000);
        region.AddPassiveVp(GameDay.At(BattleDay), ranking, 1, 0);
        Assert.Equal((4_000_000u, 6_000_000u, 10_000_000u), (region.activeVp, region.passiveVp, region.refFriendVp));
    }

    /// <summary>
    /// The later call is refused although its rank is higher. lastRankDay is the day of the battle,
    /// one before the day on which the rank begins to hold.
    /// </summary>
    [Fact]
    public void A_rank_holds_from_the_end_of_its_battle_and_is_given_once()
    {
        region.SetRank(2, 0, GameDay.At(BattleDay - 4));
        Assert.True(region.AssignRank(5, GameDay.At(BattleDay + 1), 100_000, 0));
        Assert.False(region.AssignRank(9, GameDay.At(BattleDay + 1), 300_000, 0));
        Assert.Equal((BattleDay, 100_000u), (region.lastRankDay, region.rankedPlayerVp));
        Assert.Equal(2u, region.GetRank(GameDay.At(BattleDay + 1).AddSeconds(-1)));
        Assert.Equal(5u, region.GetRank(GameDay.At(BattleDay + 1)));
    }

    /// <summary>
    /// One missed battle moves the rank to previousRank, a second clears that too. The count stops
    /// at 2, even after ten missed battles.
    /// </summary>
    [Theory]
    [InlineData(BattleDay + 1, 0u, 5u, 0u)] // the battle that gave it
    [InlineData(BattleDay + 6, 1u, 0u, 5u)]
    [InlineData(BattleDay + 11, 2u, 0u, 0u)]
    [InlineData(BattleDay + 51, 2u, 0u, 0u)]
    public void A_rank_that_is_not_renewed_goes(uint endDay, uint lost, uint current, uint previous)
    {
        region.AssignRank(5, GameDay.At(BattleDay + 1), 100_000, 0);
        Assert.Equal(lost, region.UnassignExpiredRegionRank(GameDay.At(endDay)));
        Assert.Equal((current, previous, endDay - 1), (region.currentRank, region.previousRank, region.lastRankDay));
        Assert.Equal(0u, region.UnassignExpiredRegionRank(GameDay.At(endDay)));
    }

    /// <summary>
    /// Expiring means that the next battle is over but UnassignExpiredRegionRank has not yet run
    /// for it.
    /// </summary>
    [Fact]
    public void A_rank_expires_until_the_battle_is_worked_out()
    {
        region.AssignRank(5, GameDay.At(BattleDay + 1), 100_000, 0);
        Assert.False(region.IsRankExpiring(GameDay.At(BattleDay + 5, 23)));
        Assert.True(region.IsRankExpiring(GameDay.At(BattleDay + 6)));
        region.UnassignExpiredRegionRank(GameDay.At(BattleDay + 6));
        Assert.False(region.IsRankExpiring(GameDay.At(BattleDay + 6)));
    }
}
