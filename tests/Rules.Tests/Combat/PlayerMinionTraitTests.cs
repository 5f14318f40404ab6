/*
 * Tests what the traits of the player's minions do when a minion is placed, attacks, is attacked,
 * dies or sees a round pass. The type given to Place brings the trait, and the expected numbers
 * follow from that type's own values, such as 130 attack for Skarde. Placing a minion onto a taken
 * field replaces the one there, which several tests rely on.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class PlayerMinionTraitTests
{
    readonly Arena arena = new();

    [Fact]
    public void A_new_minion_helps_those_whom_it_means()
    {
        var skarde = arena.Place(Skarde, lane: 0);
        var gorm = arena.Place(Gorm, lane: 1);
        arena.Place(Arne, lane: 0, row: 1); // attack of the others in its lane, 10 %
        Assert.Equal((143u, 125u), (skarde.Values().attack, gorm.Values().attack));

        var arne = arena.Field(0, 1).minion!;
        arena.Place(Iver, lane: 2); // attack of all of earth, 10 %
        // Iver's gift goes by element and not by lane: Skarde is not of earth and stays at 143,
        // while Arne rises from 105 to 115 (115.5 cut down).
        Assert.Equal((143u, 115u), (skarde.Values().attack, arne.Values().attack));
    }

    [Fact]
    public void A_new_minion_weakens_all_opponents_or_takes_from_the_one_it_replaces()
    {
        arena.Place(Tacitus, lane: 0);
        Assert.All(arena.combat.combatOpponentMinions, lane => Assert.Equal(90u, lane.minion!.Values().attack));

        arena.Place(Ulf, lane: 1);
        // Ulf has 16 armour, and Halvor takes half of it by replacing him: 12 + 8 = 20. In lane 2
        // he replaces nobody and keeps his 12.
        Assert.Equal((168u, 20u), arena.Place(Halvor, lane: 1).Values()); // 12 and half of 16
        Assert.Equal((168u, 12u), arena.Place(Halvor, lane: 2).Values());
    }

    [Fact]
    public void A_loner_is_stronger_as_long_as_nobody_else_stands_in_its_lane()
    {
        var loner = arena.Place(Eindride, lane: 0);
        // 160 with 10 % for being alone.
        Assert.Equal(176u, loner.Values().attack);
        var other = arena.Place(Skarde, lane: 0, row: 1);
        Assert.InRange(loner.Values().attack, 159u, 160u); // back by division, which may lose the last digit
        arena.Place(Gorm, lane: 0, row: 1); // in place of the other: nothing changes
        Assert.InRange(loner.Values().attack, 159u, 160u);
        // A replaced minion loses its link to the field.
        Assert.Null(other.combatField);

        arena.Kill(arena.Field(0, 1).minion!);
        Assert.InRange(loner.Values().attack, 175u, 176u);
    }

    [Theory]
    [InlineData(Skarde, 870u, 1000u, 1000u, 1)] // its own lane first
    [InlineData(Qadir, 900u, 900u, 900u, 1)] // all at once
    [InlineData(Brant, 790u, 1000u, 1000u, 2)] // twice
    [InlineData(Hemming, 791u, 785u, 779u, 2)] // both, and 3 % stronger after each hit
    public void Some_attack_more_than_once(PlayerMinionCard.Type type, uint left, uint middle, uint right, int levels)
    {
        var minion = arena.Place(type, lane: 0);
        // Hemming starts at 100 and hits each lane once per level, so his six hits are 100, 103,
        // 106, 109, 112 and 115. The left lane takes the first and fourth (209), the middle the
        // second and fifth (215), the right the third and sixth (221).
        Assert.Equal((left, middle, right, levels), arena.Attack());
        // However many hits it makes, the minion has fought one round. The count is kept on its
        // parent.
        Assert.Equal(1u, minion.parent!.activeRoundCount);
    }

    [Fact]
    public void A_final_strike_goes_on_after_each_kill()
    {
        arena.Oppose(0, 100, 0, health: 50, shield: 0);
        arena.Oppose(1, 100, 0, health: 200, shield: 0);
        arena.Place(Endre, lane: 0);
        // Each kill allows one more hit. The first two kill, and the third takes 200 of 1000 and
        // ends the chain.
        Assert.Equal((0u, 0u, 800u, 3), arena.Attack());
    }

    [Fact]
    public void Armour_and_shield_stop_a_hit_unless_it_pierces()
    {
        arena.Oppose(0, 100, armor: 50, health: 1000, shield: 10);
        arena.Place(Skarde, lane: 0);
        // 130 less 50 armour and 10 shield leaves 70.
        Assert.Equal(930u, arena.Attack().left);

        arena.Oppose(0, 100, armor: 50, health: 1000, shield: 10);
        arena.Place(Frode, lane: 0);
        Assert.Equal(890u, arena.Attack().left);
    }

    [Fact]
    public void Hits_leave_their_mark_on_both()
    {
        var gabor = arena.Place(Gabor, lane: 0);
        arena.Place(Kael, lane: 1);
        arena.Attack();
        // Kael takes 3 % from the attack of the opponent he hits, so 100 becomes 97.
        Assert.Equal((154u, 97u), (gabor.Values().attack, arena.Opponent(1).Values().attack));
    }

    [Fact]
    public void Spikes_give_back_a_part_of_what_comes_and_the_shield_takes_it_first()
    {
        var opponent = arena.Oppose(0, attack: 100, armor: 40, health: 1000, shield: 10);
        arena.Place(Calder, lane: 0);
        arena.combat.PrepareOpponentAttacks();
        // What comes back costs 20 health after the shield has used up its 10.
        Assert.Equal(980u, opponent.currentHp);
        // Calder's armour stops 14 of the 100 in his lane; the two empty lanes let the full 100
        // through to the hero.
        Assert.Equal(1000u - 86 - 100 - 100, arena.combat.currentHealthPoints);
    }

    [Fact]
    public void The_dying_strengthen_the_others_and_some_live_on_death()
    {
        var skarde = arena.Place(Skarde, lane: 0);
        var (harun, kory) = (arena.Place(Harun, lane: 1), arena.Place(Kory, lane: 2));
        kory.healthPoints = 2;
        arena.Kill(arena.Place(Eluf, lane: 0, row: 1)); // attack of all others, 5 %
        // Eluf's gift reaches other lanes than his own: 130 with 5 % is 136.5, cut down to 136.
        Assert.Equal(136u, skarde.Values().attack);
        Assert.Equal(165u, harun.Values().attack); // and 5 % more
        Assert.Equal(2u, kory.healthPoints); // lost one with the round, and won it back
        Assert.Null(arena.Field(0, 1).minion);
    }

    [Fact]
    public void Some_grow_with_the_rounds()
    {
        var iver = arena.Place(Iver, lane: 0);
        PlayerMinion.ApplyPerRoundTraits(1, arena.combat);
        PlayerMinion.ApplyPerRoundTraits(2, arena.combat);
        // The fraction has to survive between the rounds: 26.5 cut down to 26 after the first
        // would end at 27.
        Assert.Equal(28u, iver.Values().armor); // 25 with 6 % twice
    }
}
