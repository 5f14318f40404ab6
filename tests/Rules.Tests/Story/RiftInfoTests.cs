/*
 * Checks how rifts are generated, how their strength follows the player's power, and what combats,
 * completion and skipping do to later rifts. GenerateNew picks the rift and its power,
 * OnAfterCombat records each result, and OnComplete or OnReset ends the rift and adjusts
 * difficulty and reward level. Power reaches the rifts through currentLimitedPlayerPower, which is
 * kept in thousandths and trails the real power. The remaining tests cover experience, fountains
 * and the saved text.
 */
using static Quenmara.CombatManager.CombatResult;

namespace Quenmara.Tests;

public sealed class RiftInfoTests
{
    readonly Player player = StoryPlayer.Create();
    readonly RiftInfo riftInfo;

    public RiftInfoTests() => riftInfo = player.storyInfo.riftInfo;

    [Fact]
    public void The_first_rift_is_a_little_weaker_than_the_player()
    {
        player.SetPower(1000);
        riftInfo.GenerateNew();
        // 95 percent of 1000.
        Assert.Equal(950u, riftInfo.riftPower);
        Assert.Equal("0/0/0/950/10000/1000//0/0/5/0/0;0;0;0;0", riftInfo.EncodeAsString(1));
    }

    [Fact]
    public void Rifts_follow_one_another_in_two_orders_by_turns()
    {
        var visited = Enumerable.Range(0, 17).Select(_ =>
        {
            riftInfo.GenerateNew();
            return riftInfo.currentRift;
        });
        // The orders are 0, 1, 2, 3 and 0, 2, 1, 3. Sixteen rifts show each of them twice, and the
        // seventeenth starts over.
        Assert.Equal([0, 1, 2, 3, 0, 2, 1, 3, 0, 1, 2, 3, 0, 2, 1, 3, 0], visited);
    }

    [Fact]
    public void A_rise_of_power_arrives_in_eight_parts()
    {
        player.SetPower(1000);
        riftInfo.GenerateNew();
        player.SetPower(1080);
        for (uint win = 1u; win <= 10; win++)
        {
            riftInfo.OnAfterCombat(Win, false);
            // The rise of 80 is 80,000 in thousandths, so each win adds 10,000. After eight wins
            // the limit has caught up, and the last two add nothing.
            Assert.Equal(1_000_000 + 10_000 * Math.Min(win, 8), riftInfo.currentLimitedPlayerPower);
        }
        riftInfo.OnAfterCombat(Lost, false);
        Assert.Equal(10u, riftInfo.wonCombatCount);
    }

    [Fact]
    public void Power_that_was_lost_and_won_back_does_not_count_twice()
    {
        player.SetPower(1250);
        riftInfo.GenerateNew();
        player.SetPower(1200);
        riftInfo.OnAfterCombat(Win, false);
        // A fall lowers neither value, so 1250 stays the mark from which a later rise is measured.
        Assert.Equal((1_250_000u, 1250u), (riftInfo.currentLimitedPlayerPower, riftInfo.lastRealPlayerPower));
        player.SetPower(1300);
        riftInfo.OnAfterCombat(Win, false);
        // Only the 50 above the old mark count: 50,000 / 8 = 6,250. Measured from 1200 it would
        // have been 12,500.
        Assert.Equal((1_256_250u, 1300u), (riftInfo.currentLimitedPlayerPower, riftInfo.lastRealPlayerPower));
    }

    [Fact]
    public void A_sudden_rise_is_felt_at_once_up_to_a_tenth()
    {
        player.SetPower(1000);
        riftInfo.GenerateNew();
        player.SetPower(2000);
        riftInfo.GenerateNew();
        // The limit is lifted to nine tenths of the new power, 1800 of 2000, and the rift gets 95
        // percent of that, 1710.
        Assert.Equal(95u * 1800 / 100, riftInfo.riftPower);
    }

    [Fact]
    public void Rewards_rise_with_completed_rifts_and_fall_with_skipped_ones()
    {
        riftInfo.currentRewardLevel = 3;
        riftInfo.OnComplete();
        Assert.Equal(4u, riftInfo.currentRewardLevel);
        riftInfo.OnReset();
        riftInfo.OnReset();
        Assert.Equal(2u, riftInfo.currentRewardLevel);
    }

    [Theory]
    [InlineData(9u, 5u, 4u)]
    [InlineData(10u, 5u, 3u)]
    [InlineData(10u, 1u, 0u)]
    public void Completed_rifts_make_the_next_ones_harder(uint wins, uint before, uint after)
    {
        (riftInfo.wonCombatCount, riftInfo.currentDifficultyMod, riftInfo.currentRewardLevel) = (wins, before, 10);
        riftInfo.OnComplete();
        // Ten wins lower the modifier by 2 and nine by 1, but it stops at 0, as the unsigned value
        // must not wrap. A reward level of 10 does not rise further.
        Assert.Equal((after, 10u), (riftInfo.currentDifficultyMod, riftInfo.currentRewardLevel));
    }

    [Theory]
    [InlineData(0u, true, 5u, 8u)] // stuck at a combat that has to be won
    [InlineData(9u, true, 14u, 15u)]
    [InlineData(4u, false, 5u, 7u)]
    [InlineData(2u, false, 5u, 6u)]
    [InlineData(1u, false, 5u, 5u)]
    public void Skipped_rifts_make_the_next_ones_easier(uint wins, bool lastMandatoryCombatLost, uint before, uint after)
    {
        (riftInfo.wonCombatCount, riftInfo.currentDifficultyMod) = (wins, before);
        riftInfo.OnAfterCombat(lastMandatoryCombatLost ? Lost : Win, true);
        // The combat above is needed only to note whether a mandatory one was lost. A win also
        // raises the count, so it is put back before OnReset reads it.
        riftInfo.wonCombatCount = wins;
        riftInfo.OnReset();
        Assert.Equal((after, 0u), (riftInfo.currentDifficultyMod, riftInfo.currentRewardLevel));
    }

    /// <summary>
    /// Experience starts at 50 and grows by 5 with each win: 50 + 6 * 5 = 80. The mandatory last
    /// combat adds 20, 110 + 20 = 130. With 12 combats a step is skipped halfway, so six wins give
    /// 85 instead of 80.
    /// </summary>
    [Theory]
    [InlineData(13u, 0u, false, 50u)]
    [InlineData(13u, 6u, false, 80u)]
    [InlineData(13u, 12u, true, 130u)]
    [InlineData(12u, 5u, false, 75u)]
    [InlineData(12u, 6u, false, 85u)] // an even number of combats has no middle one
    public void Each_win_gives_more_experience_than_the_one_before(uint combats, uint wins, bool mandatory, uint xp) =>
        Assert.Equal(xp, RiftInfo.GetXpFromCombat(combats, wins, mandatory));

    [Fact]
    public void Experience_follows_the_combats_of_the_current_rift()
    {
        riftInfo.currentRift = 1;
        Assert.Equal((50u, 0u), (riftInfo.GetXpFromCombat(Win, false), riftInfo.GetXpFromCombat(Lost, true)));
    }

    /// <summary>
    /// Fitness runs from 0 to 3. The increment passes over cards at 0, so a hand of 0 and 3 has
    /// nothing to gain. The full restore does take a card at 0, and the first one if several are
    /// equally tired. A null means that the fountain is refused.
    /// </summary>
    [Theory]
    [InlineData(StoryTileFountain.Type.IncrementFitness, new uint[] { 0, 1, 2, 3 }, new uint[] { 0, 2, 3, 3 })]
    [InlineData(StoryTileFountain.Type.RestoreMaxFitness, new uint[] { 1, 0, 0, 3 }, new uint[] { 1, 3, 0, 3 })]
    [InlineData(StoryTileFountain.Type.IncrementFitness, new uint[] { 0, 2 }, new uint[] { 0, 3 })]
    [InlineData(StoryTileFountain.Type.IncrementFitness, new uint[] { 0, 3 }, null)]
    [InlineData(StoryTileFountain.Type.RestoreMaxFitness, new uint[] { 3, 3 }, null)]
    public void Fountains_heal_everybody_a_little_or_the_most_tired_one(StoryTileFountain.Type type, uint[] before, uint[]? after)
    {
        player.minionInfo.handCards.Clear();
        // The first two cards go to the hand and the others to the pool, so joining both lists
        // below restores the order of the test data.
        foreach (uint fitness in before)
            (player.minionInfo.handCards.Count < 2 ? player.minionInfo.handCards : player.minionInfo.poolCards)
                .Add(new PlayerMinionCard(player, PlayerMinionCard.Type.Skarde, 1, false, PlayerMinionCard.MaxFitness - fitness, false));

        Assert.Equal(after != null, riftInfo.CanApplyFountain(type));
        Assert.Equal(after != null, riftInfo.ApplyFountain(type));
        Assert.Equal(after ?? before, player.minionInfo.handCards.Concat(player.minionInfo.poolCards).Select(card => card.GetFitness()));
    }

    [Theory]
    [InlineData("")]
    [InlineData("2/2/0/1140/12005/1250/50;-1;20/3/0/5/1/1;0;0;0;0")]
    [InlineData("3/3/1/7/17/1/0/3/1/15/10/4294967295;0;0;0;2")]
    public void Saved_texts_come_back_to_the_letter(string text)
    {
        riftInfo.DecodeFromString(text, 1);
        Assert.Equal(text, riftInfo.EncodeAsString(1));
        // The last digit counts eighths: 12005 is 1200 and 5/8, or 1,200,625 thousandths.
        if (text.Contains("12005")) Assert.Equal(1_200_625u, riftInfo.currentLimitedPlayerPower);
    }
}
