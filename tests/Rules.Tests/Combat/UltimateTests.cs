/*
 * Tests the ultimates that the player plays on a field, on a pair of fields or on the hand.
 * PlayUltimate comes after the minion is placed and before the attack that it is to change, and
 * ResetPlayedUltimate ends its effect. The results are read from health, from the minions on the
 * fields or from the order of the hand.
 */
using static Quenmara.Item.Ultimate;
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class UltimateTests
{
    readonly Arena arena = new();

    [Theory]
    [InlineData(None, 920u, 1000u)]
    [InlineData(Overpower, 888u, 1000u)] // a quarter more
    [InlineData(Nuke, 985u, 985u)] // half, on all
    [InlineData(Piercing, 870u, 1000u)]
    [InlineData(GoodLuck, 790u, 1000u)] // a critical hit for sure
    public void Some_change_the_attack_of_one_minion_for_one_round(Item.Ultimate ultimate, uint left, uint middle)
    {
        arena.rules.player.criticalDamage = 200;
        arena.Oppose(0, 100, armor: 50, 1000, 0);
        arena.Oppose(1, 100, armor: 50, 1000, 0);
        arena.Place(Skarde, lane: 0);
        arena.combat.PlayUltimate(ultimate, arena.Field(0));
        var (hitLeft, hitMiddle, _, _) = arena.Attack();
        // Skarde's 130 is changed before the armour of 50 comes off: Overpower gives 162 - 50 =
        // 112, Nuke 65 - 50 = 15 and GoodLuck 260 - 50 = 210. Piercing passes the armour.
        Assert.Equal((left, middle), (hitLeft, hitMiddle));

        arena.combat.ResetPlayedUltimate();
        // The plain 130 - 50 = 80 again, whichever ultimate was played before.
        Assert.Equal(hitLeft - 80, arena.Attack().left);
    }

    [Theory]
    [InlineData(None, 16u, 0u)]
    [InlineData(Shield, 24u, 0u)] // half more
    [InlineData(Clash, 100u, 0u)] // the attack stands in for the armour
    [InlineData(Reflection, 16u, 50u)]
    public void Others_change_how_it_stands_an_attack(Item.Ultimate ultimate, uint stopped, uint reflected)
    {
        arena.Place(Ulf, lane: 0);
        arena.combat.PlayUltimate(ultimate, arena.Field(0));
        arena.combat.PrepareOpponentAttacks();
        // Three opponents deal 100 each, which would leave 700 of 1000. Ulf's 16 armour stops that
        // much, or 24 with half more.
        Assert.Equal((700 + stopped, 1000 - reflected), (arena.combat.currentHealthPoints, arena.Opponent(0).currentHp));
    }

    [Fact]
    public void Teleport_moves_a_minion_and_clone_makes_another_with_all_that_they_have_become()
    {
        var ulf = arena.Place(Ulf, lane: 0);
        arena.Field(0).BoostAttack(50);
        arena.combat.PlayUltimate(Teleport, arena.Field(0), arena.Field(1));
        Assert.Equal((null, 150u), (arena.Field(0).minion, arena.Field(1).minion!.Values().attack));
        // The target field holds a new object, so a reference from before the move no longer names
        // the minion that fights.
        Assert.NotSame(ulf, arena.Field(1).minion);

        arena.combat.PlayUltimate(Clone, arena.Field(1), arena.Field(2));
        Assert.Equal((150u, 150u), (arena.Field(1).minion!.Values().attack, arena.Field(2).minion!.Values().attack));
    }

    [Fact]
    public void An_ultimate_is_lost_when_its_minion_is_replaced()
    {
        arena.Place(Skarde, lane: 0);
        arena.combat.PlayUltimate(Nuke, arena.Field(0));
        arena.Place(Skarde, lane: 0);
        // One plain hit of 130. The Nuke would have taken 65 from each lane.
        Assert.Equal((870u, 1000u, 1000u, 1), arena.Attack());
        // A lost ultimate still counts as played.
        Assert.Equal(1u, arena.combat.ultimateCount);
    }

    [Fact]
    public void Reshuffle_draws_a_new_order()
    {
        var hand = arena.combat.handMinions;
        foreach (var type in (PlayerMinionCard.Type[])[Skarde, Ulf, Frode, Arne, Gorm])
            hand.Add(PlayerMinionPool.GetMinion(new(arena.rules.player, type, 1, false, 0, false), null, false));
        // The shuffle works on this same list, so the old order needs a copy.
        PlayerMinion[] before = [.. hand];
        arena.combat.PlayUltimate(Reshuffle);
        Assert.NotEqual(before, hand);
        Assert.Equal(before.ToHashSet(), hand.ToHashSet());
    }
}
