/*
 * Checks the two tracks of daily rewards: an initial one of seven claims and a streak of three
 * days that starts over. IsRewardReady names the track that can be claimed, the initial one first,
 * and answers Count when there is none. TryClaim returns the number of the claim within its track,
 * counted from 1, or 0 when it is refused. The tests pass in the time themselves, so days can be
 * skipped or run backwards.
 */
namespace Quenmara.Tests;

public sealed class DailyRewardTests
{
    const uint Day = 2000;

    readonly RecordedSaves saves = new();
    readonly DailyReward dailyReward;

    public DailyRewardTests()
    {
        var player = TestRules.Create(saves: saves).player;
        player.userId = "someone";
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        dailyReward = player.dailyReward;
    }

    [Fact]
    public void A_day_pays_both_tracks_once()
    {
        var now = GameDay.At(Day);
        Assert.Equal(DailyReward.Type.Initial, dailyReward.IsRewardReady(now));
        Assert.Equal(1u, dailyReward.TryClaim(now, DailyReward.Type.Initial, out uint rewardType));
        Assert.Equal(0u, rewardType);
        Assert.Equal(0u, dailyReward.TryClaim(now, DailyReward.Type.Initial, out _));

        Assert.Equal(DailyReward.Type.Streak, dailyReward.IsRewardReady(now));
        Assert.Equal(1u, dailyReward.TryClaim(now, DailyReward.Type.Streak, out rewardType));
        Assert.Equal(1u, rewardType);
        Assert.Equal(0u, dailyReward.TryClaim(now, DailyReward.Type.Streak, out rewardType));
        Assert.Equal(1u, rewardType); // what the screen shows
        // The calendar day decides, not 24 hours since the claim: nothing is ready at 23:59, and
        // the next day the initial track comes first again.
        Assert.Equal(DailyReward.Type.Count, dailyReward.IsRewardReady(GameDay.At(Day, 23, 59)));
        Assert.Equal(DailyReward.Type.Initial, dailyReward.IsRewardReady(GameDay.At(Day + 1)));
        Assert.Contains(("DailyReward", SavePlayerTask.None, ""), saves.syncs);
    }

    [Fact]
    public void The_tables_pay_what_they_promise()
    {
        Assert.Equal(
            [
                "50 RecruitToken, 20 SkinToken, 50 Gold", "3 CombatToken, 30 Stamina, 30000 VictoryPoints", "10 Diamond, 3 Energy, 20 Stamina",
                "30 SkinToken, 3600 WoodTimed, 3600 StoneTimed", "20 Diamond, 5 CombatToken, 40000 VictoryPoints", "7200 GoldTimed, 5 Energy, 30 Stamina",
                "30 Diamond, 1 Gem, 50000 VictoryPoints",
            ],
            DailyReward.InitialRewards.Select(row => Describe(row)));
        Assert.Equal(
            [
                "25 NormalSummonToken, 20 RecruitToken, 10000 VictoryPoints", "50 NormalSummonToken, 30 RecruitToken, 20000 VictoryPoints",
                "20 SpecialSummonToken, 50 RecruitToken, 30000 VictoryPoints",
            ],
            Assert.Single(DailyReward.StreakRewards).Select(row => Describe(row)));

        static string Describe(IEnumerable<CommonReward> rewards) => string.Join(", ", rewards.Select(reward => $"{reward.rewardValue} {reward.rewardType}"));
    }

    [Fact]
    public void The_first_seven_may_lie_apart()
    {
        // The squares give days 1, 4, 9 and so on to 49, with gaps growing from 3 to 13 days. No
        // two claims are on neighbouring days, yet the count goes on to 7.
        for (uint claim = 1u; claim <= 7; claim++)
        {
            Assert.True(dailyReward.InitialRewardPossible());
            Assert.Equal(claim, dailyReward.TryClaim(GameDay.At(Day + claim * claim), DailyReward.Type.Initial, out _));
        }
        Assert.False(dailyReward.InitialRewardPossible());
        Assert.Equal(7, dailyReward.player.minionInfo.poolCards.Count);
        Assert.Equal(0u, dailyReward.TryClaim(GameDay.At(Day + 100), DailyReward.Type.Initial, out _));
        // With the initial track used up, the streak is offered straight away.
        Assert.Equal(DailyReward.Type.Streak, dailyReward.IsRewardReady(GameDay.At(Day + 100)));
    }

    /// <summary>
    /// In the second case day 1 is missed, so day 2 counts as 1 again. In the last case days 4 and
    /// 5 are refused after the claim on day 5, but the streak survives and day 6 gives 2.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0u, 1u, 2u, 3u, 4u }, new[] { 1u, 2u, 3u, 1u, 2u })]
    [InlineData(new[] { 0u, 2u, 3u, 5u }, new[] { 1u, 1u, 2u, 1u })]
    [InlineData(new[] { 0u, 1u, 2u, 9u }, new[] { 1u, 2u, 3u, 1u })] // a finished streak can't be missed
    [InlineData(new[] { 5u, 4u, 5u, 6u }, new[] { 1u, 0u, 0u, 2u })] // a clock that goes back
    public void A_streak_wants_every_day(uint[] days, uint[] streak) => Assert.Equal(streak,
        days.Select(day => dailyReward.TryClaim(GameDay.At(Day + day), DailyReward.Type.Streak, out _)));

    [Fact]
    public void Claims_are_saved()
    {
        Assert.Equal("0|0|0|0|0", dailyReward.EncodeAsString(0));
        dailyReward.DecodeFromString("1500|3|1500|2|1", 0);
        Assert.Equal("1500|3|1500|2|1", dailyReward.EncodeAsString(0));
        // The third claim returns 3 while the saved count goes from 2 to 0, ready for a new
        // streak. The first two fields, which belong to the initial track, stay as they are.
        Assert.Equal(3u, dailyReward.TryClaim(GameDay.At(1501), DailyReward.Type.Streak, out _));
        Assert.Equal("1500|3|1501|0|1", dailyReward.EncodeAsString(0));
        Assert.Throws<FormatException>(() => dailyReward.DecodeFromString("1|2|3", 0));
    }
}
