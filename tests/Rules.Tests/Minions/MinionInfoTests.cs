/*
 * Tests a player's whole card collection: its saved text, the team and reserve used in rifts, and
 * the materials and tokens it earns. Rift teams are marked on the cards by isOnRiftHand and turned
 * into lists when riftCardsDirty is set, so a test that changes cards directly sets that flag
 * before it reads the lists.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class MinionInfoTests
{
    readonly Player player = CardPlayer.Create();
    readonly MinionInfo minionInfo;

    public MinionInfoTests() => minionInfo = player.minionInfo;

    [Theory]
    [InlineData("||0|0|-19|0|")]
    [InlineData("12/1/340/0/1/0:3/2/0/0/1/0|7/1/0/0/0/1|0|100|-2:5:-7:7:-6|40|360/100/5000/3")]
    [InlineData("|0/1/0/3/0/0|3|0|1:0:2:-15:3|0|900/900/5000/1:180/0/5000/12")]
    public void A_saved_collection_is_the_same(string text)
    {
        minionInfo.DecodeFromString(text, 0);
        Assert.Equal(text, minionInfo.EncodeAsString(0));
        // Loading has to replace cards, materials and queues; if it added to them, the second text
        // would differ.
        minionInfo.DecodeFromString(text, 0); // once more, over what is there
        Assert.Equal(text, minionInfo.EncodeAsString(0));
    }

    /// <summary>
    /// The text equals the empty one above, so a collection that was never saved and one loaded
    /// from nothing look alike.
    /// </summary>
    [Fact]
    public void A_new_collection_can_be_saved() => Assert.Equal("||0|0|-19|0|", minionInfo.EncodeAsString(0));

    [Fact]
    public void Of_two_queues_for_the_same_recruits_the_first_counts()
    {
        // Both queues end in the same 3, and the later one of 180 is dropped instead of replacing
        // the first or failing.
        minionInfo.DecodeFromString("||0|0|-19|0|360/0/5000/3:180/0/5000/3", 0);
        Assert.Equal(360u, Assert.Single(minionInfo.recruitGenerators.Values).maxCapacity);
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void Only_a_whole_team_goes_into_rifts_on_its_own(int markedCount, bool isOwnTeam)
    {
        FillCards();
        foreach (var card in minionInfo.poolCards.Take(markedCount)) card.isOnRiftHand = true;
        minionInfo.riftCardsDirty = true;

        // With four or six marked cards the usual team goes instead.
        var expected = isOwnTeam ? minionInfo.poolCards.Take(5) : minionInfo.handCards;
        Assert.Equal(expected, minionInfo.GetHandCards(forRifts: true));
        // Twelve cards less a team of five leave seven, whichever team was chosen.
        Assert.Equal(7, minionInfo.GetPoolCards(forRifts: true).Count);
        // The marks are corrected along with the lists: after a fallback, the reserve cards marked
        // above have lost theirs and the usual team carries them.
        Assert.All(minionInfo.GetHandCards(true), card => Assert.True(card.isOnRiftHand));
        Assert.All(minionInfo.GetPoolCards(true), card => Assert.False(card.isOnRiftHand));
    }

    [Fact]
    public void A_new_rift_begins_with_the_usual_team_rested()
    {
        FillCards();
        foreach (var card in minionInfo.poolCards.Take(5)) (card.isOnRiftHand, card.fitness) = (true, 2);
        minionInfo.riftCardsDirty = true;
        // Makes sure that a separate rift team was really in place, or the reset below would prove
        // nothing.
        Assert.NotEqual(minionInfo.handCards, minionInfo.GetHandCards(true));
        minionInfo.ResetRiftCards();
        Assert.Equal(minionInfo.handCards, minionInfo.GetHandCards(true));
        Assert.Equal(minionInfo.poolCards, minionInfo.GetPoolCards(true));
        Assert.All(minionInfo.poolCards, card => Assert.Equal(PlayerMinionCard.MaxFitness, card.GetFitness()));
    }

    [Fact]
    public void The_team_is_as_strong_as_its_cards()
    {
        FillCards();
        // Power is summed over the team of five only, while the count includes the reserve of
        // seven.
        Assert.Equal((250u, 12u), (minionInfo.GetHandMinionPower(), minionInfo.GetMinionCount()));
    }

    [Fact]
    public void Duels_pay_recruit_tokens()
    {
        Assert.Equal(32u, MinionInfo.GetPvpReward(CombatManager.CombatResult.Win, BotPvp.Difficulty.Hard));
        // A lost duel still pays something.
        Assert.Equal(6u, MinionInfo.GetPvpReward(CombatManager.CombatResult.Lost, BotPvp.Difficulty.Easy));
    }

    [Fact]
    public void Materials_are_drawn_by_rarity()
    {
        // A first total of 1 leaves no room for the other rarities, so only the two common
        // materials can appear.
        var common = Enumerable.Range(0, 100).Select(_ => minionInfo.GetRandomMaterial([1, 1, 1, 1, 1])).ToHashSet();
        Assert.Equal([CommonReward.Type.BracersOfStrengthMaterial, CommonReward.Type.RopeOfCourageMaterial], common.Order());
        // Equal steps give each rarity a fifth of the draws, and a thousand draws are enough to
        // meet every material.
        var all = Enumerable.Range(0, 1000).Select(_ => minionInfo.GetRandomMaterial([0.2f, 0.4f, 0.6f, 0.8f, 1])).ToHashSet();
        Assert.Equal((int)MinionInfo.MaterialType.Count, all.Count);
    }

    /// <summary>A team of five and a reserve of seven.</summary>
    void FillCards()
    {
        for (var type = Skarde; type <= Gorm; type++) minionInfo.handCards.Add(player.CreateCard(type));
        for (var type = Gabor; type <= Eindride; type++) minionInfo.poolCards.Add(player.CreateCard(type));
    }
}
