/*
 * Tests how the traits of opponent minions change a combat. Each test puts opponents into lanes 0
 * to 2 with Oppose and, where needed, player minions against them with Place. It then lets
 * something happen, such as a swap, an attack or a minion phase, and reads values, health or the
 * recorded animation steps. Attack returns the health left in the three lanes and a number of
 * levels. xUnit builds a new object for each test case, so each starts with its own arena.
 */
using static Quenmara.OpponentMinionTrait.Type;
using static Quenmara.PlayerMinionCard.Type;
using Step = Quenmara.CombatStep;

namespace Quenmara.Tests;

public sealed class OpponentMinionTraitTests
{
    const uint Attack = 0, Armor = 1;

    readonly Arena arena = new();

    [Fact]
    public void Opponents_grow_with_swaps_and_shrink_with_the_tiles_that_break()
    {
        var opponent = arena.Oppose(0, 100, 100, 1000, shield: 80, new OpponentMinionTrait(DecreasesStatPerMultiTile, Armor, 5));
        arena.combat.UpdateOpponentMinionsPerSwap();
        arena.combat.OnMultiTilesDestroyed(3);
        // The swap lifts attack from 100 to 110, and three tiles at 5 % each bring armour from 100
        // to 85.
        Assert.Equal((110u, 85u), opponent.Values());
        Assert.Equal(20u, opponent.currentShield); // a quarter of the layers is left
    }

    [Fact]
    public void A_minion_placed_before_them_makes_some_stronger()
    {
        var opponent = arena.Oppose(0, new OpponentMinionTrait(IncreasesStatWhenSpawnedInFront, Attack, 30));
        arena.Place(Skarde, lane: 1);
        Assert.Equal(100u, opponent.Values().attack);
        // Row 2 of the opponent's own lane counts as in front too, while the minion in lane 1
        // changed nothing.
        arena.Place(Skarde, lane: 0, row: 2);
        Assert.Equal(130u, opponent.Values().attack);
    }

    [Fact]
    public void Hits_make_some_stronger_and_rage_comes_once()
    {
        var hurt = arena.Oppose(0, new OpponentMinionTrait(IncreasesStatWhenAttacked, Armor, 10));
        // A percentage of zero would not show, so the armour needs a value first: 50 with 10 % for
        // each of two hits gives 60.
        hurt.baseArmor = 50;
        var angry = arena.Oppose(1, 100, 0, health: 1000, 0, new OpponentMinionTrait(IncreasesStatWhenEnraged, Attack, 90, 50));
        arena.Place(Qadir, lane: 0);
        arena.Attack();
        Assert.Equal((900u, 150u), (angry.currentHp, angry.Values().attack)); // nine tenths are enough
        arena.Attack();
        Assert.Equal(60u, hurt.Values().armor);
        // The second hit also leaves health under 90 %, but the 50 % must not be granted again.
        Assert.Equal(150u, angry.Values().attack);
    }

    [Fact]
    public void One_that_taunts_is_attacked_first()
    {
        arena.Oppose(2, new OpponentMinionTrait(Taunt));
        arena.Place(Skarde, lane: 0);
        // Skarde stands in lane 0 and would hit there; the taunt draws his 130 to lane 2.
        Assert.Equal((1000u, 1000u, 870u, 1), arena.Attack());
    }

    [Theory]
    [InlineData(ElementVulnerability, 0u, 880u)] // fire: 100 armour less 90 % of it
    [InlineData(ElementResistance, 0u, 1000u)]
    [InlineData(ElementResistance, 1u, 970u)]
    public void Armour_knows_elements(OpponentMinionTrait.Type type, uint element, uint left)
    {
        // The trait changes the armour only against its element. Skarde's 130 meets 100 - 90 = 10
        // with the vulnerability and 100 + 90 = 190 with the resistance. Resistance to element 1
        // leaves the armour at 100, so 30 get through.
        arena.Oppose(0, 100, armor: 100, health: 1000, 0, new OpponentMinionTrait(type, element, 90));
        arena.Place(Skarde, lane: 0);
        Assert.Equal(left, arena.Attack().left);
    }

    /// <summary>There is no last round, and boosts compound.</summary>
    [Fact]
    public void However_long_a_combat_lasts_its_numbers_hold()
    {
        var hardened = arena.Oppose(
            0, attack: 100, armor: 200, health: 1000, 0, new OpponentMinionTrait(IncreasesStatWhenAttacked, Armor, 100), new OpponentMinionTrait(ElementResistance, 0, 300));
        var minion = arena.Place(Skarde, lane: 0);
        for (int round = 0; round < 200; round++) arena.Attack();
        // Doubled with each hit, 200 would leave the range of uint at the 25th doubling. If it
        // wrapped round to a small number, the 130 would get through and health would fall.
        Assert.Equal(1000u, hardened.currentHp);

        for (int round = 0; round < 200; round++) minion.BoostAttack(100);
        uint attack = minion.GetAttack(Item.Ultimate.Overpower), critical = attack;
        // GoodLuck makes the hit critical even at a chance of 0, so 300 % has to give three times
        // the attack.
        minion.ApplyCriticalHit(ref critical, criticalChance: 0, criticalDamage: 300, Item.Ultimate.GoodLuck);
        Assert.Equal(3 * attack, critical);
    }

    [Fact]
    public void Some_hits_do_nothing()
    {
        arena.Oppose(0, new OpponentMinionTrait(StraightAttackOnly));
        arena.Oppose(1, new OpponentMinionTrait(BlocksDamagePerRound, 1));
        arena.Place(Qadir, lane: 2);
        // Qadir hits all lanes from lane 2: for lane 0 that is not straight, lane 1 blocks it, and
        // lane 2 loses 100.
        Assert.Equal((1000u, 1000u, 900u, 1), arena.Attack());
    }

    [Fact]
    public void Countdowns_begin_again()
    {
        var healer = arena.Oppose(0, new OpponentMinionTrait(HealsPerRound, 3, 25));
        // With a period of 3, rounds 1, 2 and 3 give 2, 1 and 0, where 0 is the round in which it
        // happens.
        Assert.Equal([2u, 1u, 0u, 2u, 1u, 0u], new uint[] { 1, 2, 3, 4, 5, 6 }.Select(healer.GetPerRoundTraitCurrentIndex));
        Assert.Equal(OpponentMinion.NoIcon, arena.Oppose(0, new OpponentMinionTrait(Taunt)).GetPerRoundTraitCurrentIndex(1));
    }

    [Fact]
    public void What_happens_every_few_rounds_is_counted_down_and_then_happens()
    {
        var healer = arena.Oppose(0, new OpponentMinionTrait(HealsPerRound, 2, 25));
        healer.currentHp = 100;
        arena.Oppose(1, new OpponentMinionTrait(KillsAllMinionInLanePerRound, 2));
        arena.Oppose(2, new OpponentMinionTrait(DecreasesRandomMinionHpPerRound, 2, 1));
        var (victim, other) = (arena.Place(Skarde, lane: 1, row: 2), arena.Place(Skarde, lane: 2));
        // The phase counts the round up first, so the first one is round 1 and the second is round
        // 2, when all three traits fall due.
        arena.combat.currentRoundForOpponentMinion = 0;

        arena.combat.BeginMinionPhase();
        Assert.Equal([1u, 1u, 1u], arena.combat.opponentTraitAnimations[0].Cast<Step.Cooldown>().Select(step => step.icon));
        Assert.Equal(100u, healer.currentHp);

        arena.combat.BeginMinionPhase();
        // A quarter of the full 1000 on top of the 100.
        Assert.Equal(350u, healer.currentHp);
        var attack = arena.combat.opponentTraitAnimations[2].OfType<Step.OpponentAttack>().Single();
        Assert.Equal((Step.Moment.Row2, new Step.FieldDeath(victim.combatField!).field), attack.hung.Select(hung => (hung.moment, ((Step.FieldDeath)hung.step).field)).Single());
        // Chance picks who loses the one point, so only the sum is certain.
        Assert.Equal(9u, victim.healthPoints + other.healthPoints);

        // A dead minion holds its field until its fade-out ends, so the field is empty only after
        // this event.
        victim.combatField!.TriggerFadeOutEndEvent();
        Assert.Null(arena.Field(1, 2).minion);
    }
}
