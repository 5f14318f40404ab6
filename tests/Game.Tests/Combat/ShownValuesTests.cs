using Quenmara.Tools;

namespace Quenmara.Tests;

using static CombatStep.Stat;
using static PlayerMinionCard.Type;

/// <summary>A fight is worked out in advance and shown afterwards: whenever it is quiet, both must agree.</summary>
public sealed class ShownValuesTests : CombatTest
{
    const uint Rounds = 3;

    [Theory]
    [InlineData(33, Sture, Leif, Rene)]     // heals itself, grows when attacked
    [InlineData(40, Arvid, Danh, Ove)]      // kills a lane every third round
    [InlineData(43, Jarl, Unn, Daewon)]     // hurts one every round, grows when one is placed before it
    [InlineData(null, Knud, Haskell, Holger)] // a hero with a shield
    public void Every_number_is_that_of_the_rules(int? enemy, params PlayerMinionCard.Type[] cards)
    {
        player.maxHealthPoints = 1_000_000; // the hero isn't what counts here
        foreach (var (i, card) in cards.Index()) player.minionInfo.handCards[i] = new(player, card, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false);
        if (enemy is { } id) CombatScreens.MeetEnemy(game, (uint)id);
        else CombatScreens.MeetRival(game);
        var waves = Rules.opponent!.opponentMinionCards;
        waves[0] = waves[^1]; // those with the most traits
        OpenCombat();
        var hand = new FightHand(run);
        for (uint round = 1; round <= Rounds; round++)
        {
            hand.PlayUntil(host, () => Rules.currentRound == round && hand.MayChooseMinion);
            host.RunUntil(() => Combat.activeAnimations.Count == 0, "all numbers stand");
            foreach (var (field, view) in Rules.combatFields.Zip(Combat.lanes.combatFields)) Compare(field.minion, view);
            foreach (var (lane, view) in Rules.combatOpponentMinions.Zip(Combat.FindAll<CombatOpponentMinionView>())) Compare(lane.minion!, view);
        }
    }

    static void Compare(PlayerMinion? minion, CombatFieldView view)
    {
        if (minion == null) return;
        Assert.Equal(
            (minion.healthPoints, minion.GetAttack(Item.Ultimate.None), minion.GetArmor(Item.Ultimate.None)),
            (Shown(view.StatOf(Health)), Shown(view.StatOf(Attack)), Shown(view.StatOf(Armor))));
    }

    static void Compare(OpponentMinion minion, CombatOpponentMinionView view)
    {
        if (!minion.IsAlive()) return;
        Assert.Equal(
            (minion.currentHp, minion.GetAttack(Item.Ultimate.None), minion.GetArmor(Item.Ultimate.None), minion.currentShield),
            (view.healthBar.targetValue, Shown(view.StatOf(Attack)), Shown(view.StatOf(Armor)), Shown(view.StatOf(Shield))));
    }

    static uint Shown(CombatStat stat) => stat.number.targetValue;
}
