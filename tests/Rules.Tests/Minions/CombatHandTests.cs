/*
 * Covers which minions are offered in a fight and in what order. GetInitialMinions builds the
 * hand, and UpdateHandMinions then reorders that same list after each move, with the first three
 * as the offer. In tutorial fights the order is fixed, and otherwise it is drawn by each minion's
 * handScore, which falls when the minion is played.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class CombatHandTests
{
    const uint InitialScore = PlayerMinionPool.UpdateHandMinionsInitialHandScore;

    readonly Player player = CardPlayer.Create();

    /// <summary>
    /// All minions share one kind of card, so only their scores can tell them apart.
    /// </summary>
    List<PlayerMinion> CreateHand(params uint[] scores) =>
        [.. scores.Select(score => new PlayerMinion(player.CreateCard(Skarde), null, score, useFitness: false))];

    /// <summary>
    /// Pass null when nobody was played: the hand is drawn anew and no score changes.
    /// </summary>
    void Update(List<PlayerMinion> hand, PlayerMinion? playedMinion) => PlayerMinionPool.UpdateHandMinions(player.rules, hand, playedMinion);

    [Theory]
    [InlineData(AdvisorManager.Advice.FirstCombatFirstMinion, 11, new[] { Skarde, Gorm, Ulf }, new[] { Frode, Arne, Gorm })]
    [InlineData(AdvisorManager.Advice.SecondCombatFirstMinion, 14, new[] { Skarde, Ulf, Gorm }, new[] { Frode, Arne, Ulf })]
    public void The_tutorial_offers_three_by_three_and_then_begins_again(
        AdvisorManager.Advice advice, int count, PlayerMinionCard.Type[] first, PlayerMinionCard.Type[] second)
    {
        player.currentAdvice = advice;
        var hand = PlayerMinionPool.GetInitialMinions(player, null, useFitness: false).ToList();
        Assert.Equal(count, hand.Count);
        // The hand was built from the advice, but from here on the board says which tutorial fight
        // is running, so it must be set before the first update.
        player.rules.combatManager.board = new(player.rules.random) { tutorialCombat = advice < AdvisorManager.Advice.SecondCombatIntro ? Board.TutorialCombat.First : Board.TutorialCombat.Second };
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted; // whatever the tutorial does meanwhile
        // Eleven minions make three offers and fourteen make four, with two left over each time.
        // Three passes over them show that the order repeats: with eleven, rounds 0, 3 and 6 bring
        // the first offer.
        int offerCount = count / 3;
        for (int round = 0; round < 3 * offerCount; round++)
        {
            var offer = hand.Take(3).Select(minion => minion.card.type);
            if (round % offerCount == 0) Assert.Equal(first, offer);
            if (round % offerCount == 1) Assert.Equal(second, offer);
            Assert.True(hand.Count >= 3);
            Update(hand, hand[0]);
        }
    }

    [Fact]
    public void Players_fight_with_their_own_team_after_the_first_duel()
    {
        for (var type = Gabor; type <= Tacitus; type++) player.minionInfo.handCards.Add(player.CreateCard(type));
        player.minionInfo.handCards[0].fitness = 2;
        player.minionInfo.riftCardsDirty = true;
        player.stats[(int)Element.ElementType.Fire] = 100;

        player.currentAdvice = AdvisorManager.Advice.UnguidedPvpCombat;
        Assert.Equal([Skarde, Ulf, Arne, Frode, Gorm], GetTypes());
        player.currentAdvice = AdvisorManager.Advice.UnguidedPvpCombatCompleted;
        // The team is shuffled, so the types are sorted before they are compared.
        Assert.Equal([Gabor, Eluf, Qadir, Kael, Tacitus], GetTypes().Order());
        // Stops at the first hand that doesn't begin with Gabor; a fair shuffle would miss ten
        // times in a row only about once in ten million.
        Assert.Contains(Enumerable.Range(0, 10), _ => GetTypes()[0] != Gabor);

        // Only this call counts fitness, so the 2 set above shows in the attack but leaves the
        // score at its start.
        var tired = PlayerMinionPool.GetInitialMinions(player, null, useFitness: true).Single(minion => minion.card.type == Gabor);
        Assert.Equal((135m, InitialScore), (tired.baseAttack, tired.handScore));

        PlayerMinionCard.Type[] GetTypes() =>
            [.. PlayerMinionPool.GetInitialMinions(player, null, useFitness: false).Select(minion => minion.card.type)];
    }

    /// <summary>
    /// The first minion is played and its score quartered, but never below 1: 3 / 4 gives 0 and is
    /// raised to 1. If fewer than three scores above 1 remain, as when 4 falls to 1 beside two
    /// fresh ones, all start again. Hands of one or two therefore reset at once.
    /// </summary>
    public static TheoryData<uint[], uint[]> Scores => new()
    {
        { [InitialScore, InitialScore, InitialScore, 1, 1], [InitialScore / 4, InitialScore, InitialScore, 1, 1] },
        { [3, InitialScore, InitialScore, InitialScore, 1], [1, InitialScore, InitialScore, InitialScore, 1] },
        { [4, InitialScore, InitialScore, 1, 1], [InitialScore, InitialScore, InitialScore, InitialScore, InitialScore] },
        { [64, 64], [InitialScore, InitialScore] },
        { [64], [InitialScore] },
    };

    [Theory]
    [MemberData(nameof(Scores))]
    public void Played_minions_lose_chances_until_too_few_are_left(uint[] scores, uint[] newScores)
    {
        var hand = CreateHand(scores);
        // A copy in the old order is needed because the update moves minions within the list.
        PlayerMinion[] minions = [.. hand];
        Update(hand, minions[0]);
        Assert.Equal(newScores, minions.Select(minion => minion.handScore));
        Assert.Equal(minions.Length, hand.Count);
        Assert.All(minions, minion => Assert.Contains(minion, hand));
    }

    [Fact]
    public void A_minion_comes_up_as_often_as_its_share_says()
    {
        var hand = CreateHand(100, 300, 600);
        PlayerMinion[] minions = [.. hand];
        int[] firsts = new int[minions.Length];
        for (int i = 0; i < 10_000; i++)
        {
            Update(hand, null);
            firsts[Array.IndexOf(minions, hand[0])]++;
        }
        Assert.Equal([100u, 300u, 600u], minions.Select(minion => minion.handScore));
        // Shares of 100 and 300 in 1000 mean about 1000 and 3000 firsts, with margins of more than
        // four standard deviations. The third needs no check, since the counts add up to 10,000.
        Assert.InRange(firsts[0], 850, 1150);
        Assert.InRange(firsts[1], 2800, 3200);
    }
}
