/*
 * Checks how MinionInfo sells, queues, delivers, cancels and speeds up recruits. StartRecruit
 * takes tokens and wood and adds 180 seconds to the queue of the rank. Finished recruits wait
 * there until ClaimRecruit or ClaimRecruits moves them into the pool, while CancelRecruit and
 * SkipRecruit work on those still on the way. The tests hand in their own times, so no real
 * waiting is involved.
 */
namespace Quenmara.Tests;

public sealed class RecruitTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly Player player = CardPlayer.Create();
    readonly MinionInfo minionInfo;
    readonly Storage wood;

    public RecruitTests()
    {
        minionInfo = player.minionInfo;
        wood = player.playerWorld.storages[(int)MinionInfo.RecruitResourceType];
        (minionInfo.recruitToken, wood.currentCapacity) = (250, 10_000);
        // The last entry is the highest requirement, so the rank of the player limits nothing
        // unless a test lowers it.
        player.ranking.overallVp = Ranking.OverallRankVpReq[^1];
    }

    [Theory]
    [InlineData(0, 10u, 1u)] // 250 tokens are enough for one, wood for two
    [InlineData(0, 1u, 125u)]
    [InlineData(8, 5u, 0u)] // the rank doesn't offer them
    [InlineData(8, 4u, 125u)]
    public void Rank_tokens_and_wood_limit_recruits(int ranksMissing, uint rank, uint count)
    {
        // Counts back from the end of the table: 0 missing ranks give the last entry, 8 give the
        // ninth from the end, where rank 4 is still offered and rank 5 is not. Rank 1 costs 2
        // tokens, so 250 tokens make 125.
        player.ranking.overallVp = Ranking.OverallRankVpReq[^(1 + ranksMissing)];
        Assert.Equal(count, minionInfo.GetPossibleRecruitCount(Now, rank));
    }

    [Fact]
    public void Wood_costs_rise_with_the_city_hall()
    {
        player.playerWorld.cityHall.level = 3;
        // Tokens come first, then wood.
        Assert.Equal([2u, 24u], minionInfo.GetRecruitCost(1).Select(cost => cost.GetRewardValue()));
    }

    [Fact]
    public void What_can_not_be_paid_is_not_begun()
    {
        // One short of the 30 wood that a recruit of rank 3 costs here.
        wood.currentCapacity = 29;
        Assert.False(minionInfo.StartRecruit(Now, 3));
        Assert.True(minionInfo.AnyPossibleRecruit(Now)); // those of rank 1 are cheaper
        // Now the tokens are short: even rank 1 takes 2.
        minionInfo.recruitToken = 1;
        Assert.False(minionInfo.AnyPossibleRecruit(Now));
        Assert.False(minionInfo.StartRecruit(Now, 1));
        // A refused start takes neither tokens nor wood, and leaves no empty queue behind.
        Assert.Equal((1u, 29u, 0), (minionInfo.recruitToken, wood.currentCapacity, minionInfo.recruitGenerators.Count));
    }

    [Fact]
    public void Recruits_come_one_after_another()
    {
        // Both join the same queue at 180 seconds each, so the second arrives after 360. Each
        // costs 5 tokens and 30 wood.
        Assert.True(minionInfo.StartRecruit(Now, 3) && minionInfo.StartRecruit(Now, 3));
        Assert.Equal((240u, 9_940u), (minionInfo.recruitToken, wood.currentCapacity));
        Assert.Equal(360u, minionInfo.GetLatestRecruitTimeInSeconds(Now));
        Assert.False(minionInfo.AnyRecruitPossibleToClaim(Now.AddSeconds(179)));

        var later = Now.AddSeconds(200);
        Assert.True(minionInfo.GetRecruitState(later, 3, out uint recruitCount, out uint timeLeft));
        // After 200 seconds the first has arrived and the second has 20 of its 180 seconds behind
        // it. The count from GetRecruitState covers those still on the way, not the one waiting to
        // be claimed.
        Assert.Equal((1u, 160u, 1u), (recruitCount, timeLeft, minionInfo.GetPossibleClaimRecruitCount(later, 3)));
        Assert.Equal(1u, minionInfo.ClaimRecruit(later, 3));
        Assert.Equal(0u, minionInfo.ClaimRecruit(later, 3));
        // Claiming takes the finished 180 seconds out of the queue and leaves the progress of the
        // second untouched.
        Assert.Equal(160u, minionInfo.GetLatestRecruitTimeInSeconds(later));
        Assert.Equal(1u, minionInfo.ClaimRecruits(Now.AddDays(1)));
        Assert.False(minionInfo.AnyRecruitInProgressOrPossibleToClaim());
        Assert.Equal((2, Now.AddDays(1)), (minionInfo.poolCards.Count, minionInfo.lastRecruitClaimTime));
        // The advices are bits of one number, so the flag is tested with a mask.
        Assert.NotEqual(0u, player.inGameAdvices & (uint)AdvisorManager.InGameAdvice.RecruitMinion);
    }

    [Fact]
    public void Who_is_called_when_the_others_have_long_come_takes_the_whole_way()
    {
        minionInfo.StartRecruit(Now, 3);
        var later = Now.AddDays(1);
        minionInfo.StartRecruit(later, 3);
        // The day in between doesn't count for the second recruit, though the first is still
        // unclaimed in the same queue.
        Assert.Equal((180u, 1u), (minionInfo.GetLatestRecruitTimeInSeconds(later), minionInfo.GetPossibleClaimRecruitCount(later, 3)));
    }

    [Theory]
    [InlineData(49, 1u, 2u)]
    [InlineData(50, 0u, 3u)]
    [InlineData(60, 0u, 3u)] // other gifts go beyond the limit
    public void Recruits_wait_until_there_is_room(int ownedCount, uint claimedCount, uint waitingCount)
    {
        // Room ends at 50 cards. With 49 one of the three recruits fits and two wait. With 60 the
        // free room must come out as 0 and not as a negative number.
        for (int i = 0; i < ownedCount; i++) player.AddToPool(PlayerMinionCard.Type.Skarde);
        for (int i = 0; i < 3; i++) minionInfo.StartRecruit(Now, 3);
        var later = Now.AddHours(1);
        Assert.Equal(claimedCount, minionInfo.ClaimRecruits(later));
        // The claim time moves on even when there was no room for anyone.
        Assert.Equal((waitingCount, later), (minionInfo.GetPossibleClaimRecruitCount(later, 3), minionInfo.lastRecruitClaimTime));
    }

    [Fact]
    public void Only_who_is_on_the_way_can_be_sent_home()
    {
        minionInfo.StartRecruit(Now, 3);
        Assert.True(minionInfo.CancelRecruit(Now.AddSeconds(100), 3));
        // The full price comes back, although 100 of the 180 seconds had passed, and the empty
        // queue is removed.
        Assert.Equal((250u, 10_000u, 0), (minionInfo.recruitToken, wood.currentCapacity, minionInfo.recruitGenerators.Count));
        Assert.False(minionInfo.CancelRecruit(Now, 3));

        minionInfo.StartRecruit(Now, 3);
        minionInfo.StartRecruit(Now, 3);
        var later = Now.AddSeconds(200);
        // At 200 seconds the first recruit has arrived, so this sends the second one home. The
        // next call finds no one on the way and returns false. Tokens: 250 - 10 + 5 = 245.
        Assert.True(minionInfo.CancelRecruit(later, 3));
        Assert.False(minionInfo.CancelRecruit(later, 3));
        Assert.Equal((245u, 1u), (minionInfo.recruitToken, minionInfo.GetPossibleClaimRecruitCount(later, 3)));
    }

    /// <summary>
    /// 119 seconds leave 61 of 180, which is two begun minutes. 120 leave exactly 60, which is one.
    /// </summary>
    [Theory]
    [InlineData(119, 2u)]
    [InlineData(120, 1u)]
    public void Diamonds_buy_begun_minutes(int secondsPassed, uint price)
    {
        minionInfo.StartRecruit(Now, 3);
        var later = Now.AddSeconds(secondsPassed);
        // One diamond too few must refuse the skip. The exact price is then spent down to 0.
        player.diamond = price - 1;
        Assert.False(minionInfo.SkipRecruit(later, 3));
        player.diamond = price;
        Assert.True(minionInfo.SkipRecruit(later, 3));
        Assert.Equal((0u, 1u), (player.diamond, minionInfo.GetPossibleClaimRecruitCount(later, 3)));
        player.diamond = 5;
        Assert.False(minionInfo.SkipRecruit(later, 3)); // nothing is left to skip
        Assert.Equal(5u, player.diamond);
    }

    [Theory]
    [InlineData(3u, "Fast", "Recruit 1-star minion quickly.")]
    [InlineData(9u, "Water", "Recruit up to 3-star Water minion.")]
    [InlineData(12u, "3-Star", "Recruit 3-star minion.")]
    public void Options_are_named_for_the_race(uint rank, string name, string description)
    {
        // The race must be set before the names are asked for, since rank 9 is called after an
        // element that depends on it.
        player.heroRace = Hero.Race.Seaborn;
        Assert.Equal((name, description), minionInfo.GetRecruitNameAndDescription(rank));
    }
}
