/*
 * Builds the minions for a combat and reorders the hand after a round. GetInitialMinions lends
 * fixed cards until the three introductory combats are completed, and after that shuffles the
 * player's own hand. UpdateHandMinions changes the list it is given: the two guided combats go
 * through their fixed order in TurnOver, and others draw a new order weighted by handScore, which
 * LowerScore reduces for the minion just played.
 */
using System.Collections.Immutable;
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara;

/// <summary>The player's cards as they go into a combat, and the order in which they are offered there.</summary>
public static partial class PlayerMinionPool
{
    // The hands of the tutorial's combats.
    public static readonly ImmutableArray<PlayerMinionCard.Type> FirstTutorialCombatHandCardTypes =
        [Skarde, Gorm, Ulf, Frode, Arne, Gorm, Ulf, Skarde, Frode, Arne, Gorm];

    public static readonly ImmutableArray<PlayerMinionCard.Type> SecondTutorialCombatHandCardTypes =
        [Skarde, Ulf, Gorm, Frode, Arne, Ulf, Skarde, Gorm, Arne, Ulf, Frode, Arne, Gorm, Skarde];

    public static readonly ImmutableArray<PlayerMinionCard.Type> UnguidedPvpCombatHandCardTypes = [Skarde, Ulf, Arne, Frode, Gorm];

    /// <summary>The higher a minion's score, the sooner it comes up.</summary>
    public const uint UpdateHandMinionsInitialHandScore = 1 << 28;

    /// <summary>
    /// Two bits make a quarter: a first play takes the score from 2^28 to 2^26, and 14 plays
    /// without a reset take it to 1.
    /// </summary>
    public const int UpdateHandMinionsProbabilityDecreaseBitShift = 2;

    public static PlayerMinion GetMinion(PlayerMinionCard minionCard, CombatTrait[]? combatTraits, bool useFitness) =>
        new(minionCard, combatTraits, UpdateHandMinionsInitialHandScore, useFitness);

    public static PlayerMinion[] GetInitialMinions(Player player, CombatTrait[]? combatTraits, bool useFitness)
    {
        var advisor = player.rules.advisorManager;
        if (!advisor.IsFirstTutorialCombatCompleted()) return Lend(player, FirstTutorialCombatHandCardTypes, combatTraits);
        if (!advisor.IsSecondTutorialCombatCompleted()) return Lend(player, SecondTutorialCombatHandCardTypes, combatTraits);
        if (!advisor.IsUnguidedPvpCombatCompleted()) return Lend(player, UnguidedPvpCombatHandCardTypes, combatTraits);
        PlayerMinion[] minions = [.. player.minionInfo.GetHandCards(useFitness).Select(card => GetMinion(card, combatTraits, useFitness))];
        player.rules.random.ShuffleArray<PlayerMinion>(minions, minions.Length);
        return minions;
    }

    /// <summary>
    /// The cards are made for the combat, at ascension 1 and fully fit, and aren't added to the
    /// player's pool.
    /// </summary>
    static PlayerMinion[] Lend(Player player, ImmutableArray<PlayerMinionCard.Type> types, CombatTrait[]? combatTraits) =>
        [.. types.Select(type => GetMinion(new(player, type, 1, isNew: false, fitness: 0, isOnRiftHand: false), combatTraits, useFitness: false))];

    /// <summary>Draws a new order after a round. The minion that was played, if any, becomes less likely to come up soon.</summary>
    public static void UpdateHandMinions(GameRules rules, List<PlayerMinion> handMinions, PlayerMinion? playedMinion)
    {
        var guidedCombat = rules.combatManager.board?.tutorialCombat;
        if (guidedCombat is Board.TutorialCombat.First or Board.TutorialCombat.Second)
        {
            TurnOver(rules, handMinions, guidedCombat == Board.TutorialCombat.First ? FirstTutorialCombatHandCardTypes : SecondTutorialCombatHandCardTypes);
            return;
        }
        if (playedMinion != null) LowerScore(handMinions, playedMinion);

        var left = handMinions.ToList();
        // Must fit in a uint: 15 full scores do, while 16 would make exactly 2^32.
        uint total = (uint)left.Sum(minion => minion.handScore);
        handMinions.Clear();
        while (left.Count > 1)
        {
            uint draw = rules.random.GetRandomValueFromRange(0, total), running = 0;
            // Each minion owns a stretch of the total as long as its score. With scores 1, 4 and
            // 4, a draw of 0 picks the first, 1 to 4 the second and 5 to 8 the third. A draw that
            // isn't below the total would make First throw.
            var next = left.First(minion => (running += minion.handScore) > draw);
            left.Remove(next);
            handMinions.Add(next);
            total -= next.handScore;
        }
        handMinions.AddRange(left);
    }

    /// <summary>The first combats show three new minions each round. One that outlasts its hand begins it again.</summary>
    static void TurnOver(GameRules rules, List<PlayerMinion> handMinions, ImmutableArray<PlayerMinionCard.Type> lent)
    {
        handMinions.RemoveRange(0, Math.Min(CombatManager.MinionSelectionCount, handMinions.Count));
        // With three shown each round, the first hand of 11 shrinks to 8, 5 and 2; those 2 can't
        // fill a round, so they are dropped for a whole new hand.
        if (handMinions.Count >= CombatManager.MinionSelectionCount) return;
        handMinions.Clear();
        handMinions.AddRange(Lend(rules.player, lent, rules.combatManager.combatTraits));
    }

    static void LowerScore(List<PlayerMinion> handMinions, PlayerMinion playedMinion)
    {
        // Kept at 1 or more, since a score of 0 could never win a draw.
        playedMinion.handScore = Math.Max(playedMinion.handScore >> UpdateHandMinionsProbabilityDecreaseBitShift, 1);
        // Enough minions above the lowest score must remain to fill a selection. With five in hand
        // and three shown, two may stand at 1; a third sets all scores back.
        if (handMinions.Count(minion => minion.handScore == 1) <= handMinions.Count - CombatManager.MinionSelectionCount) return;
        foreach (var minion in handMinions) minion.handScore = UpdateHandMinionsInitialHandScore;
    }
}
