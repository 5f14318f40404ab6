/*
 * Checks how the prepared attacks of both sides fall on lanes, armour and shields. Each test gets
 * a fresh arena, puts minions on its fields and opponents in its lanes, and calls
 * PreparePlayerAttacks or PrepareOpponentAttacks on the arena's combat manager. Health changes
 * during these calls, so the tests read it straight afterwards, next to the animations queued for
 * the same blows.
 */
using static Quenmara.PlayerMinionCard.Type;
using Step = Quenmara.CombatStep;

namespace Quenmara.Tests;

public sealed class ClashTests
{
    readonly Arena arena = new();

    CombatManager combat => arena.combat;

    /// <summary>The lanes in which the minion on each field looks for an opponent, by row, then by lane.</summary>
    [Theory]
    [InlineData(0, 0u, 1u, 2u)]
    [InlineData(1, 1u, 0u, 2u)]
    [InlineData(2, 2u, 1u, 0u)]
    [InlineData(3, 0u, 1u, 2u)]
    [InlineData(4, 1u, 2u, 0u)]
    [InlineData(5, 2u, 1u, 0u)]
    [InlineData(6, 0u, 1u, 2u)]
    [InlineData(7, 1u, 0u, 2u)]
    [InlineData(8, 2u, 1u, 0u)]
    public void Where_nobody_stands_in_front_minions_attack_the_next_lane(int field, params uint[] lanes)
    {
        // A field number counts along the lanes first and then along the rows: 7 is lane 1 (7 % 3)
        // in row 2 (7 / 3).
        var minion = arena.Place(Skarde, (uint)field % 3, (uint)field / 3);
        foreach (uint lane in lanes)
        {
            combat.PreparePlayerAttacks();
            // Only an opponent who was hit and survived lies strictly between 0 and 1000, so the
            // filter drops both the untouched lanes and those emptied in earlier passes.
            Assert.Equal([lane], combat.combatOpponentMinions.Where(target => target.minion!.currentHp is > 0 and < 1000).Select(target => target.lane));
            arena.Opponent(lane).currentHp = 0;
        }
        combat.PreparePlayerAttacks();
        Assert.Empty(combat.playerAttackAnimations);
        Assert.Equal(4u, minion.parent!.activeRoundCount); // he was ready to fight
    }

    /// <summary>Each minion stops what its armour covers, the hero bears the rest, and no minion is hurt.</summary>
    [Theory]
    [InlineData(50u, 990u)]
    [InlineData(40u, 1000u)]
    [InlineData(2000u, 0u)]
    public void Armour_stops_a_part_of_what_comes_down_the_lane(uint attack, uint health)
    {
        for (uint lane = 0; lane < 3; lane++) arena.Oppose(lane, lane == 1 ? attack : 0, 0, 1000, 0);
        var guards = new[] { arena.Place(Ulf, lane: 1), arena.Place(Ulf, lane: 1, row: 2) };
        // Both guards are brought to armour 20, so 50 loses 20 twice and 10 reach the hero, while
        // 40 is used up. Of 2000, 1960 would be left, and the hero's health stops at 0. The cast
        // keeps the difference signed, since armour is unsigned.
        foreach (var guard in guards) guard.combatField!.UpdateStat(attack: false, 20 - (int)guard.Values().armor);
        uint before = guards[0].healthPoints;
        combat.PrepareOpponentAttacks();
        Assert.Equal(health, combat.currentHealthPoints);
        Assert.All(guards, guard => Assert.Equal(before, guard.healthPoints));
    }

    [Fact]
    public void Who_is_nearly_dead_still_fights()
    {
        arena.Opponent(0).currentHp = 1;
        arena.Place(Skarde, lane: 0);
        combat.PrepareOpponentAttacks();
        Assert.Equal(3, combat.opponentAttackAnimations.Count);
        // The blow takes his last point, and at 0 he gets no animation any more, which leaves two
        // below.
        Assert.Equal((0u, 1000u, 1000u, 1), arena.Attack());
        combat.PrepareOpponentAttacks();
        Assert.Equal(2, combat.opponentAttackAnimations.Count);
    }

    [Fact]
    public void Hits_show_what_they_do()
    {
        arena.Oppose(0, attack: 100, armor: 0, health: 1000, shield: 30);
        arena.Place(Skarde, lane: 0);
        var (left, _, _, _) = arena.Attack();
        var steps = combat.playerAttackAnimations[0];
        Assert.True(((Step.FieldAttack)steps[0]).isHeard);
        Assert.Equal([$"Hit: {1000 - left}", $"Hit: Health {left}", "Hit: Shield 0"], Describe(steps[1]));

        combat.PrepareOpponentAttacks(); // one lane after the other, of which the first has a guard with armour 9
        Assert.Equal([0u, 1u, 2u], combat.opponentAttackAnimations.Values.Select(level => ((Step.OpponentMove)level[0]).lane.lane));
        // The third lane has no guard, so its 100 arrives whole. The health shown is the total
        // after all three blows: 1000 - (100 - 9) - 100 - 100 = 709.
        Assert.Equal(["Row0: 100", "Hit: Health 709"], Describe(combat.opponentAttackAnimations[2][1]));

        static IEnumerable<string> Describe(Step step) => step.hung.Select(hung =>
            $"{hung.moment}: {(hung.step is Step.Value value ? $"{value.stat} {value.value}" : ((Step.Popup)hung.step).value)}");
    }

    [Fact]
    public void A_loner_notices_who_teleports_away()
    {
        var loner = arena.Place(Eindride, lane: 0);
        uint alone = loner.Values().attack;
        arena.Place(Skarde, lane: 0, row: 1);
        uint accompanied = loner.Values().attack;
        combat.PlayUltimate(Item.Ultimate.Teleport, arena.Field(0, 1), arena.Field(1));
        Assert.InRange(accompanied, 1u, alone - 10);
        // The teleport must work out the loner's attack anew; a single point may stay lost.
        Assert.InRange(loner.Values().attack, alone - 1, alone);
    }
}
