/*
 * Checks the moment in a round when the player may choose a minion or an ultimate, and how a
 * combat is given up or won from there. Offer brings most tests to that moment: it sets the
 * ultimates, meets a rival, opens the combat and plays on until a choice is due. After that the
 * tests press fields and ultimates themselves, while FightHand picks minions and plays the board.
 * Outcomes are read from Rules for the state and from Combat for what is shown.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using static Item.Ultimate;

public sealed class SelectionTests : CombatTest
{
    readonly FightHand hand;

    /// <summary>
    /// Runs after the base constructors, so the hub is already open when the hand is made.
    /// </summary>
    public SelectionTests() => hand = new(run);

    /// <summary>Opens a duel at its first offer, with a minion on the first field.</summary>
    void Offer(params Item.Ultimate[] ultimates)
    {
        // Fills the slots from the first on and leaves the others as they are. Offer() therefore
        // changes nothing, and a None has to be passed to empty a slot.
        ultimates.CopyTo(player.ultimates, 0);
        CombatScreens.MeetRival(game);
        Rules.opponent!.randomCombatFields = null;
        OpenCombat();
        Rules.currentHealthPoints = 1_000_000; // the rounds to come are not what counts here
        // Placed past the offer, so the round's own choice is still open. This is the minion on
        // field 0 that the tests below count on.
        Rules.SpawnMinion(Rules.combatFields[0], Rules.handMinions[0], boosted: false);
        hand.PlayUntil(host, () => hand.MayChooseMinion);
    }

    void Press(int field) => host.Click(Combat.lanes.combatFields[field]);

    void PressUltimate(int slot) => host.Click(Combat.FindAll<CombatUltimate>().ElementAt(slot));

    void Says(string tip) => Assert.Contains(tip, ShownTexts());

    [Fact]
    public void A_minion_is_taken_put_back_and_placed()
    {
        Offer();
        Says("Select a minion.");
        // Nothing is selected yet, so pressing a field must place nobody.
        Press(4);
        Assert.Null(Rules.combatFields[4].minion);
        hand.ChooseMinion();
        host.Frame();
        Says("Select a field.");
        // Choosing the same minion a second time puts it back, and a third time takes it again.
        hand.ChooseMinion();
        host.Frame();
        Assert.Null(Combat.offer.selectedCard);
        hand.ChooseMinion();
        host.Frame();
        // Kept before the field is pressed, to compare it with the card that arrives there.
        var card = Combat.offer.selectedCard!.minion.card;
        Press(4);
        Assert.Same(card, Rules.combatFields[4].minion!.card);
        Assert.Equal(AdvisorManager.AdviceTrigger.MatchThreeCombat_LaneSelection, game.advisorManager.currentTrigger);
        // The round's minion has been placed, so a further field must stay empty.
        Press(5);
        Assert.Null(Rules.combatFields[5].minion);
        uint round = Rules.currentRound;
        hand.PlayUntil(host, () => hand.IsBoardMine);
        Assert.Equal(round + 1, Rules.currentRound);
    }

    [Theory]
    [InlineData(Teleport, 0, 4, "4", true)]
    [InlineData(Teleport, 0, 0, "0", true)]  // comes anew where it is
    [InlineData(Clone, 0, 4, "04", false)]   // takes the place of the round's minion
    [InlineData(Clone, 0, 0, "0", true)]     // refused
    [InlineData(Reshuffle, null, null, "0", true)]
    [InlineData(Nuke, 0, null, "0", true)]
    [InlineData(Nuke, 3, null, "0", true)]   // nobody there
    public void What_an_ultimate_does_to_the_fields_and_whether_a_minion_may_still_come(Item.Ultimate ultimate, int? first, int? second, string taken, bool mayChoose)
    {
        Offer(ultimate, None);
        Says("Select a minion or an ultimate.");
        PressUltimate(0);
        // The number of presses depends on the ultimate: Reshuffle needs no field, Nuke one,
        // Teleport and Clone two.
        if (first is { } from) Press(from);
        if (second is { } to) Press(to);
        Frames(3);
        // Joins the numbers of all taken fields: a minion moved from 0 to 4 gives "4", one cloned
        // there gives "04".
        Assert.Equal(taken, string.Concat(Enumerable.Range(0, 9).Where(i => Rules.combatFields[i].minion != null)));
        Assert.Equal(mayChoose, Combat.offer.MayChoose);
    }

    [Fact]
    public void An_ultimate_is_spent_by_playing_it_not_by_choosing_it()
    {
        Offer(Shield, Reshuffle);
        PressUltimate(0);
        Says("Select a field with a minion.");
        hand.ChooseMinion(); // puts it back
        host.Frame();
        hand.ChooseMinion();
        host.Frame();
        // The ultimate can still be taken after the change of mind, so choosing it had not spent
        // it. The press on field 0 then plays it.
        PressUltimate(0);
        Press(0);
        Frames(2);
        Assert.Equal((Shield, Rules.combatFields[0]), (Rules.playedUltimate, Rules.ultimateCombatField));
        PressUltimate(1); // one a round
        Assert.Equal(1u, Rules.ultimateCount);
        // Waits for the board first: a minion may still be chosen in this round, and waiting for
        // that alone could end at once in the same round.
        hand.PlayUntil(host, () => hand.IsBoardMine);
        hand.PlayUntil(host, () => hand.MayChooseMinion);
        // The slot was spent a round ago, so the tip must still ask for a choice. The other slot
        // works, which brings the count to 2.
        PressUltimate(0);
        Says("Select a minion or an ultimate.");
        PressUltimate(1);
        Frames(2);
        Assert.Equal(2u, Rules.ultimateCount);
    }

    [Fact]
    public void A_combat_that_was_left_in_a_clash_leaves_nothing_to_the_next()
    {
        Offer(Shield, None);
        PressUltimate(0);
        Press(0);
        Frames(2);
        hand.ChooseMinion();
        host.Frame();
        Press(4);
        // Leaves while the clash is being shown, when effects and animations are under way.
        hand.PlayUntil(host, () => hand.IsClash);
        GiveUp();
        Assert.All(Combat.FindAll<Particles>(), swarm => Assert.False(swarm.Playing));
        Offer();
        Assert.Null(Combat.Find<AnimatorController>());
        Assert.Equal((null, 0u, None), (Combat.offer.selectedCard, Rules.ultimateCount, Rules.playedUltimate));
        // The one taken field is number 0, filled by Offer. The minion that stood on field 4 in
        // the first combat must not be seen any more.
        Assert.Single(Combat.lanes.combatFields, field => field.IsTaken);
    }

    [Fact]
    public void Only_the_second_of_two_quick_presses_gives_up()
    {
        const string Question = "Press again to give up.";
        Offer();
        for (int i = 0; i < 2; i++)
        {
            host.Press(Key.Escape);
            Says(Question);
            // Longer than the question stands. The second pass shows that a late press only asks
            // again.
            host.Run(1.1);
            Assert.DoesNotContain(Question, ShownTexts());
        }
        Assert.True(Combat.offer.MayChoose);
        GiveUp();
    }

    [Fact]
    public void A_combat_that_is_won_can_no_longer_be_given_up()
    {
        Offer();
        // One point of health is left in lane 0 and none elsewhere, without shield or armor, so
        // the next hit wins.
        foreach (var lane in Rules.combatOpponentMinions) (lane.minion!.currentHp, lane.minion.currentShield, lane.minion.baseArmor) = (lane.lane == 0 ? 1u : 0, 0, 0);
        hand.PlayUntil(host, () => Combat.lanes.IsAnyOpponentDying);
        // Two quick presses would give up at any other time. Here the victory must still come.
        host.Press(Key.Escape);
        host.Press(Key.Escape);
        host.RunUntil(() => ShownTexts().Contains("Victory!"), "the summary");
    }

    /// <summary>One kills the lane, the other takes the last of its health before that is shown.</summary>
    [Fact]
    public void Two_opponents_may_take_the_same_minion()
    {
        CombatScreens.MeetEnemy(game, 40);
        var waves = Rules.opponent!.opponentMinionCards;
        OpponentMinionTrait[][] traits = [[new(OpponentMinionTrait.Type.KillsAllMinionInLanePerRound, 1)], [new(OpponentMinionTrait.Type.DecreasesRandomMinionHpPerRound, 1, 1000)], []];
        // Pairs the cards of the first wave with the three sets of traits: the first kills its
        // lane, the second takes 1000 health from a random minion, the third does nothing. The
        // with expression makes new cards, so the ones they come from keep their traits.
        waves[0] = [.. waves[0].Zip(traits, (card, own) => card with { traits = own })];
        OpenCombat();
        Rules.currentHealthPoints = 1_000_000;
        // The only minion on the fields, so the random choice must fall on it too.
        Rules.SpawnMinion(Rules.combatFields[0], Rules.handMinions[0], boosted: false);
        hand.PlayUntil(host, () => hand.MayChooseMinion);
        Assert.Null(Rules.combatFields[0].minion);
    }
}
