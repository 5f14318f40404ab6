/*
 * Tests what CombatManager does around the attacks: ending a round, starting a wave, laying out
 * the fields, counting points and spells, and settling pay and tired cards. Most tests set the
 * manager's state directly, call one or two steps and read the state afterwards, so that no whole
 * combat has to be played. The arena starts with living opponents in its lanes and a hero at 1000
 * health. Tests that need combat traits or a later round build an arena of their own, since these
 * go in through its constructor.
 */
using static Quenmara.CombatManager.RoundEnd;
using static Quenmara.PlayerMinionCard.Type;
using Field = Quenmara.CombatField.Type;

namespace Quenmara.Tests;

/// <summary>What combats are made of between the attacks.</summary>
public sealed class RoundTests
{
    readonly Arena arena = new();

    CombatManager combat => arena.combat;

    [Theory]
    [InlineData(true, 1u, 0u, NextRound)]
    [InlineData(true, 0u, 0u, CombatEnd)]
    [InlineData(false, 1u, 0u, WaveEnd)]
    [InlineData(false, 0u, 0u, CombatEnd)]
    [InlineData(false, 1u, 1u, CombatEnd)]
    public void A_combat_goes_on_until_the_hero_or_the_last_wave_falls(bool opponentsLive, uint health, uint wave, CombatManager.RoundEnd end)
    {
        // Two empty waves will do, as only their number matters here: wave 0 has a successor, wave
        // 1 is the last.
        combat.opponent!.opponentMinionCards = [[], []];
        (combat.currentHealthPoints, combat.currentWave) = (health, wave);
        if (!opponentsLive) foreach (var lane in combat.combatOpponentMinions) lane.minion!.currentHp = 0;
        // The hero's death outweighs the rest: at 0 health the combat ends even if opponents live
        // or a wave is left.
        Assert.Equal(end, combat.EndRound(null));
        // The round is counted up only when the same wave fights on; the end of a wave or combat
        // leaves it at 1.
        Assert.Equal(end == NextRound ? 2u : 1u, combat.currentRound);
    }

    [Fact]
    public void Minions_that_grow_do_so_with_each_round()
    {
        var iver = arena.Place(Iver, lane: 0);
        uint armor = iver.Values().armor;
        // EndRound applies the traits that work per round, so the test needs no call of its own
        // for them.
        combat.EndRound(null);
        combat.EndRound(null);
        Assert.Equal((25u, 28u), (armor, iver.Values().armor)); // 6 % twice
    }

    [Fact]
    public void A_new_round_forgets_points_most_pieces_and_the_ultimate_and_mends_the_shields()
    {
        arena.Place(Ulf, lane: 0);
        combat.PlayUltimate(Item.Ultimate.Overpower, arena.Field(0));
        // The shield is emptied so that its refill to 50 can be seen.
        arena.Oppose(1, 100, 0, 1000, shield: 50).currentShield = 0;
        (combat.currentMatchThreeScore, combat.symbolScore, combat.isAutoSpell) = (19, 70, true);
        new uint[] { 9, 3, 10, 0, 100 }.CopyTo(combat.currentMatchThreePieceCounts, 0);

        combat.EndRound(null);
        // 30 % of each count is kept and cut down: 9 leaves 2, 3 leaves 0, 10 leaves 3 and 100
        // leaves 30.
        Assert.Equal([2, 0, 3, 0, 30], combat.currentMatchThreePieceCounts);
        Assert.Equal((0u, 0u, false), (combat.currentMatchThreeScore, combat.symbolScore, combat.isAutoSpell));
        Assert.Equal((50u, Item.Ultimate.None), (arena.Opponent(1).currentShield, combat.playedUltimate));
    }

    [Theory]
    [InlineData(null, 1u)]
    [InlineData(2u, 2u)]
    [InlineData(0u, 0u)]
    public void Each_round_wears_the_minions_down(uint? configured, uint loss)
    {
        // No trait and a trait of 0 are different cases: without one a round costs 1 point, with 0
        // it costs nothing. The pattern lets 0 through and stops only null.
        var worn = new Arena(configured is { } health ? [new(CombatTrait.Type.DecreasesMinionHp, [health])] : null);
        var minion = worn.Place(Ulf, lane: 2);
        uint before = minion.healthPoints;
        worn.combat.EndRound(null);
        Assert.Equal(before - loss, minion.healthPoints);
    }

    /// <summary>Opponents have a part of what their hero has, and count the rounds of their own wave.</summary>
    [Fact]
    public void Each_wave_brings_its_minions()
    {
        var opponent = combat.opponent!;
        (opponent.maxHealthPoints, opponent.playerMinionCardEstimatedPowerBoost) = (500, 1.5m);
        new uint[] { 100, 200, 300, 100, 104 }.CopyTo(opponent.stats, 0); // 160 in the mean
        // Lane 2 is the one described below. Its card has size 1 in the first wave and 3 in the
        // second, so all four values must triple.
        opponent.opponentMinionCards = [[CreateCard(1), CreateCard(1), CreateCard(1)], [CreateCard(1), CreateCard(2), CreateCard(3)]];
        opponent.predefinedTiles = new() { [(2, 3)] = new(Tile.Type.Wall, Tile.AuxType.None, Piece.Type.Count) };
        combat.StartClassicCombat();
        Assert.Equal((1u, 0u, 1000u, Tile.Type.Wall), (combat.currentRound, combat.currentWave, combat.currentHealthPoints, combat.board!.tiles[2, 3].type));
        // Attack is 160 * 0.2 * 1.5 = 48 and armour 160 * 0.1 * 1.5 = 24. Health is 500 * 1 * 1.5
        // = 750 and the shield 500 * 0.2 * 1.5 = 150.
        Assert.Equal((48u, 24u, 750u, 150u), Describe(2));

        // A leftover count, to show that the new wave starts its own at 1 while the round of the
        // combat goes on to 2.
        combat.currentRoundForOpponentMinion = 4;
        combat.StartNextWave();
        combat.BeginMinionPhase();
        Assert.Equal((2u, 1u, 1u), (combat.currentRound, combat.currentWave, combat.currentRoundForOpponentMinion));
        // The shield is a share of the hero's health and not of the minion's: 500 * 0.6 * 1.5 =
        // 450, whereas 2250 * 0.6 would be 1350.
        Assert.Equal((144u, 72u, 2250u, 450u), Describe(2));

        static OpponentMinionCard CreateCard(int size) => new(OpponentMinionCard.RankType.Easy, 0.2m * size, 0.1m * size, size, 0, 0.2m * size, 0, []);

        (uint, uint, uint, uint) Describe(uint lane)
        {
            var minion = arena.Opponent(lane);
            return (minion.Values().attack, minion.Values().armor, minion.currentHp, minion.currentShield);
        }
    }

    [Theory]
    [InlineData(0u, 0u)]
    [InlineData(13u, 65u)]
    [InlineData(19u, 95u)]
    [InlineData(20u, 100u)]
    [InlineData(31u, 100u)]
    public void Twenty_points_bring_a_minion(uint points, uint percent)
    {
        combat.currentMatchThreeScore = points;
        // Each point is worth 5 %, and the progress stops at 100, so 31 points show no more than
        // 20 do.
        Assert.Equal((percent, percent == 100), (combat.GetMatchThreeSpawnProgress(), combat.IsMatchThreeSpawnProgressCompleted()));
    }

    [Theory]
    [InlineData(Field.Default, 100u, 100u, 900u)]
    [InlineData(Field.AttackBoost, 105u, 100u, 900u)]
    [InlineData(Field.ArmorBoost, 100u, 105u, 900u)]
    [InlineData(Field.HpBoost, 100u, 100u, 940u)] // 2 % for each of the two
    public void Special_fields_help_all_who_fight_when_one_comes_onto_them(Field type, uint attack, uint armor, uint health)
    {
        var first = arena.Place(Ulf, lane: 0);
        // Lifts Ulf's armour from 16 to 100, so that a gain of 5 % reads as 105.
        arena.Field(0).UpdateStat(attack: false, 100 - (int)first.Values().armor);
        combat.currentHealthPoints = 900;
        arena.Field(1).type = type;
        for (int i = 0; i < 2; i++) // the second one finds the field taken
        {
            arena.Place(Ulf, lane: 1);
            // If the second placement paid again, health would reach 980 with HpBoost, and the
            // boosted stat would pass 105.
            Assert.Equal(((attack, armor), health), (first.Values(), combat.currentHealthPoints));
        }
        Assert.Equal(1u, combat.spawnOnExistingMinionCount);
    }

    [Fact]
    public void Special_fields_have_their_place_or_any_that_is_left()
    {
        var card = new OpponentMinionCard(OpponentMinionCard.RankType.Easy, 0, 0, 1, 0, 0, 0, []);
        var opponent = combat.opponent!;
        opponent.opponentMinionCards = [[card, card, card]];
        opponent.predefinedCombatFields = new() { [(0, 1)] = Field.Blocked, [(2, 2)] = Field.HpBoost };
        opponent.randomCombatFields = [Field.AttackBoost, Field.ArmorBoost];
        // The sequence is lazy: the combats start, and the checks inside run, only when the places
        // are read at the end.
        var places = Enumerable.Range(0, 300).Select(_ =>
        {
            combat.StartClassicCombat();
            var types = combat.combatFields.Select(field => field.type).ToList();
            // The fields lie row by row with three lanes each, and the keys are lane and row: (0,
            // 1) is at 3 * 1 + 0 = 3 and (2, 2) at 3 * 2 + 2 = 8. Four special fields leave five
            // of the nine.
            Assert.Equal((Field.Blocked, Field.HpBoost, 5), (types[3], types[8], types.Count(type => type == Field.Default)));
            return types.IndexOf(Field.AttackBoost);
        });
        // Chance may use any place but 3 and 8, which are set, and in 300 layouts each of the
        // other seven has to turn up.
        Assert.Equal([0, 1, 2, 4, 5, 6, 7], places.Distinct().Order());
    }

    [Theory]
    [InlineData(0u, false, 100u)]
    [InlineData(1u, false, 102u)]
    [InlineData(2u, false, 104u)]
    [InlineData(3u, false, 106u)]
    [InlineData(4u, false, 108u)]
    [InlineData(3u, true, 110u)]
    public void A_good_spell_strengthens_the_minion_that_came_with_it(uint grade, bool isAutomatic, uint attack)
    {
        var other = arena.Place(Ulf, lane: 0);
        // The spell goes to the minion placed last, so the other one has to stay at 100.
        var minion = arena.Place(Ulf, lane: 1);
        combat.OnCastSpell(70, grade, isAutomatic);
        combat.ApplySpell(70, isAutomatic);
        // Each grade is worth 2 %, so grade 4 gives 108. An automatic spell gives 10 % in place of
        // the 6 % for its grade 3.
        Assert.Equal((attack, 100u), (minion.Values().attack, other.Values().attack));
        // Both calls are given the 70, but it is counted once. The automatic spell of grade 3
        // counts as a great one and as a flask.
        Assert.Equal(
            (70u, grade == 3 ? 1u : 0u, grade == 4 ? 1u : 0u, isAutomatic ? 1u : 0u),
            (combat.cumulativeSymbolScore, combat.greatSpellCount, combat.superbSpellCount, combat.energyFlaskCount));
    }

    [Theory]
    [InlineData(3u, 80u, true)]
    [InlineData(3u, 79u, false)]
    [InlineData(2u, 80u, false)] // he gave up
    public void Nearly_enough_for_a_combat_of_spells_pays_too(uint round, uint score, bool isPaid)
    {
        var spells = new Arena([new(CombatTrait.Type.SymbolDrawingOnly, [100, 5, 3, 4])], round);
        spells.combat.cumulativeSymbolScore = score;
        spells.combat.EndCombat();
        // The combat is lost in all three cases. 80 of the 100 in the trait are enough for pay in
        // round 3, 79 are not, and in round 2 even 80 are not.
        Assert.Equal((CombatManager.CombatResult.Lost, isPaid), (spells.combat.combatResult, spells.combat.RewardsGained()));
    }

    [Theory]
    [InlineData(1000u, 0)]
    [InlineData(800u, 0)]
    [InlineData(799u, 1)]
    [InlineData(600u, 1)]
    [InlineData(599u, 2)]
    [InlineData(399u, 3)]
    [InlineData(200u, 3)]
    [InlineData(199u, 4)]
    [InlineData(0u, 4)]
    public void The_worse_the_hero_fared_the_more_cards_are_tired(uint health, int count)
    {
        // All five have fought equally long, so health alone sets how many tire.
        AddHand(1, 1, 1, 1, 1);
        combat.currentHealthPoints = health;
        var tired = combat.CalculateLostFitness();
        // One card tires for each of the marks 800, 600, 400 and 200 that health is below. Exactly
        // 800 costs nothing, 799 costs one card.
        Assert.Equal(count, tired.Length);
        Assert.Distinct(tired);
    }

    [Fact]
    public void Cards_tire_by_the_rounds_that_they_fought()
    {
        AddHand(3, 0, 1);
        combat.currentHealthPoints = 0;
        var cards = combat.handMinions.ConvertAll(minion => minion.card);
        int often = 0;
        for (int i = 0; i < 1000; i++)
        {
            var tired = combat.CalculateLostFitness();
            // At 0 health four cards could tire, but only two have fought, and the one with 0
            // rounds must not be drawn. Sorting by place in the hand takes the order of the draw
            // out of the comparison.
            Assert.Equal([cards[0], cards[2]], tired.OrderBy(cards.IndexOf));
            if (tired[0] == cards[0]) often++;
        }
        // Three of the four rounds fought are the first card's, so it should come first about 750
        // times. The limits lie more than four standard deviations away, which leaves little room
        // for failure by chance.
        Assert.InRange(often, 690, 810);
    }

    [Fact]
    public void Combats_pay_in_what_the_player_can_make()
    {
        var generators = combat.player!.playerWorld.generators;
        // At level 0 the player makes none of a resource, so neither of these may be paid.
        generators[(int)PlayerWorld.ResourceType.Energy].level = generators[(int)PlayerWorld.ResourceType.Gem].level = 0;
        Assert.Equal([PlayerWorld.ResourceType.Wood, PlayerWorld.ResourceType.Stone, PlayerWorld.ResourceType.Gold], Draw());
        generators[(int)PlayerWorld.ResourceType.Gem].level = 1;
        Assert.Equal([PlayerWorld.ResourceType.Wood, PlayerWorld.ResourceType.Stone, PlayerWorld.ResourceType.Gold, PlayerWorld.ResourceType.Gem], Draw());

        // Sorted by enum value, so that it matters only which kinds come up. Each call draws
        // afresh, at the levels set when the assert reads it.
        IEnumerable<PlayerWorld.ResourceType> Draw() => Enumerable.Range(0, 200).Select(_ => combat.GetResourceRewardType()).Distinct().Order();
    }

    /// <summary>
    /// Puts one card into the hand for each number, which is the count of rounds it has fought. All
    /// are of the same type, so the tests tell them apart as objects.
    /// </summary>
    void AddHand(params uint[] activeRounds)
    {
        foreach (uint rounds in activeRounds)
        {
            var card = new PlayerMinionCard(arena.rules.player, Ulf, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false);
            combat.handMinions.Add(new(card, null, 0, useFitness: false) { activeRoundCount = rounds });
        }
    }
}
