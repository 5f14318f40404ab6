/*
 * Checks the arithmetic of single minions on both sides, without a board or a combat manager:
 * boosts, ultimates, damage, shields, critical hits and the changes that a combat makes to stats.
 * CreateMinion and CreateCard supply minions with round numbers, so the expected values can be
 * worked out by hand. Stats are kept as decimals and cut to whole numbers when they are read,
 * which is why several results look one too low.
 */
using static Quenmara.Item.Ultimate;

namespace Quenmara.Tests;

public sealed class MinionTests
{
    readonly Player player = StoryPlayer.Create();

    [Fact]
    public void Boosts_compound_and_fractions_are_lost_only_when_read()
    {
        var minion = CreateMinion(100, 110, 15);
        minion.BoostAttack(10);
        minion.BoostAttack(-10);
        // Each boost works on the value left by the one before: 100 becomes 110, and a tenth less
        // of that is 99, not 100.
        Assert.Equal((99m, 99u), (minion.baseAttack, minion.GetAttack(None)));
        minion.BoostArmor(10);
        Assert.Equal((16.5m, 16u), (minion.baseArmor, minion.GetArmor(None)));
        minion.BoostArmor(-250); // nothing is left, and nothing less
        Assert.Equal(0u, minion.GetArmor(None));
    }

    /// <summary>
    /// The minion is boosted, so 120 is the base and not 100. Overpower adds a quarter to both
    /// stats (15 becomes 18.75 and is read as 18), Shield adds half to the armour (22.5, read as
    /// 22), Nuke halves the attack, and Clash reads the attack as armour.
    /// </summary>
    [Theory]
    [InlineData(None, 120u, 15u)]
    [InlineData(Overpower, 150u, 18u)]
    [InlineData(Nuke, 60u, 15u)]
    [InlineData(Shield, 120u, 22u)]
    [InlineData(Clash, 120u, 120u)]
    public void Ultimates_change_what_is_read(Item.Ultimate ultimate, uint attack, uint armor)
    {
        var minion = CreateMinion(100, 120, 15);
        minion.Spawn(boosted: true);
        Assert.Equal((attack, armor), (minion.GetStat(true, ultimate), minion.GetStat(false, ultimate)));
    }

    [Fact]
    public void Losses_stop_at_nothing_and_healing_at_the_cards_health()
    {
        var minion = CreateMinion(5, 6, 3);
        minion.UpdateAttack(-8);
        minion.UpdateArmor(-8);
        Assert.Equal((0u, 0u), (minion.GetAttack(None), minion.GetArmor(None)));

        // Spawning fills the health up to that of the card, so healing right after it has no room
        // left.
        minion.Spawn(boosted: false);
        uint health = minion.card.GetDesc().healthPoints;
        minion.UpdateHealthPoints(5);
        Assert.Equal(health, minion.healthPoints);
        minion.UpdateHealthPoints(-100);
        Assert.False(minion.IsAlive());
    }

    [Fact]
    public void A_hit_on_the_players_minion_passes_on_what_its_armour_leaves()
    {
        var minion = CreateMinion(5, 6, 3);
        minion.Spawn(boosted: false);
        Assert.Equal((false, 20u), minion.ReceiveDamage(30, 10));
        Assert.Equal((false, 0u), minion.ReceiveDamage(5, 10));
        // ReceiveDamage only reports what gets past the armour, 30 - 10 = 20; the minion himself
        // loses nothing, and an attack below the armour gives 0.
        Assert.Equal(minion.card.GetDesc().healthPoints, minion.healthPoints);
    }

    /// <summary>
    /// The shield of 20 takes its part first, then the armour of 10: 50 leaves 30, then 20. In the
    /// last case 70 - 20 - 10 = 40 is reported in full, though there were only 12 points of health
    /// to lose.
    /// </summary>
    [Theory]
    [InlineData(100u, 50u, 0u, 80u, 20u)]
    [InlineData(100u, 15u, 5u, 100u, 0u)]
    [InlineData(12u, 70u, 0u, 0u, 40u)] // more damage than there was health
    public void Opponents_have_a_shield_before_their_armour(uint health, uint attack, uint shieldLeft, uint healthLeft, uint damage)
    {
        var minion = new OpponentMinion(CreateCard(shieldTileCount: 0), 0, 10, health, 20);
        minion.Spawn(boosted: false);
        Assert.Equal((healthLeft == 0, damage), minion.ReceiveDamage(attack, minion.GetArmor(None)));
        Assert.Equal((shieldLeft, healthLeft), (minion.currentShield, minion.currentHp));
        minion.ResetShield();
        Assert.Equal(20u, minion.currentShield);
    }

    /// <summary>
    /// The shield shrinks by the share of its tiles that are gone: with one of three destroyed, two
    /// thirds of 100 are read as 66. More destroyed tiles than it has leave 0, and a shield without
    /// tiles is not touched.
    /// </summary>
    [Theory]
    [InlineData(3u, 1u, 66u)]
    [InlineData(3u, 4u, 0u)]
    [InlineData(0u, 4u, 100u)]
    public void Shields_break_with_the_boards_tiles(uint shieldTileCount, uint destroyed, uint shieldLeft)
    {
        var minion = new OpponentMinion(CreateCard(shieldTileCount), 0, 0, 10, 100);
        minion.Spawn(boosted: false);
        minion.ReduceShield(destroyed);
        // The loss must outlast a reset, which fills the shield only up to what its tiles still
        // allow.
        minion.ResetShield();
        Assert.Equal(shieldLeft, minion.currentShield);
    }

    [Fact]
    public void Luck_makes_every_hit_critical_without_changing_the_draws_after_it()
    {
        var minion = CreateMinion(1, 1, 1);
        uint attack = 33u;
        Assert.True(minion.ApplyCriticalHit(ref attack, 0, 150, GoodLuck));
        // A critical hit makes 150 percent of 33, which is 49.5, and the fraction is dropped.
        Assert.Equal(49u, attack);
        Assert.False(minion.ApplyCriticalHit(ref attack, 0, 150, None));
        Assert.Equal(49u, attack);
        // A chance of 30 becomes 3 percent with one star, about 300 of 10,000. The damage of 100
        // percent leaves the attack as it is, however often it hits.
        int hits = Enumerable.Range(0, 10_000).Count(_ => minion.ApplyCriticalHit(ref attack, 30, 100, None));
        Assert.InRange(hits, 250, 350); // with one star, a tenth of the hero's chance

        float next = player.rules.random.GetNormalizedRandomValue();
        var other = StoryPlayer.Create();
        // Each of the 10,002 calls above must take exactly one random number, even where luck has
        // already decided the hit; otherwise the two sequences would no longer meet.
        for (int i = 0; i < 10_002; i++) other.rules.random.GetNormalizedRandomValue();
        Assert.Equal(next, other.rules.random.GetNormalizedRandomValue());
    }

    [Fact]
    public void Combats_change_the_attack_of_an_element_before_fitness_does()
    {
        var card = new PlayerMinionCard(player, PlayerMinionCard.Type.Arne, 1, false, 1, false); // of earth
        CombatTrait[] traits = [new(CombatTrait.Type.IncreasesSpecificElementMinionAttack, [(uint)Element.ElementType.Earth, 30])];
        var data = card.GetPerPlayerData();
        PlayerMinion plain = new(card, null, 1, false), changed = new(card, traits, 1, false), tired = new(card, traits, 1, true);
        Assert.Equal((data.baseAttack, data.boostedAttack), (plain.baseAttack, plain.boostedAttack));
        Assert.Equal((data.baseAttack * 1.3m, data.boostedAttack * 1.3m), (changed.baseAttack, changed.boostedAttack));
        // Being tired takes 5 percent from the attack after the trait has added its 30, and leaves
        // the armour alone.
        Assert.Equal((data.baseAttack * 1.3m * 0.95m, data.baseArmor), (tired.baseAttack, tired.baseArmor));

        var fire = new PlayerMinionCard(player, PlayerMinionCard.Type.Skarde, 1, false, 0, false);
        // The trait names earth, so a minion of another element keeps the attack of his card.
        Assert.Equal(fire.GetPerPlayerData().baseAttack, new PlayerMinion(fire, traits, 1, false).baseAttack);
    }

    [Fact]
    public void A_boost_costs_ten_pieces_of_the_minions_element()
    {
        var minion = CreateMinion(1, 1, 1);
        // The first number is that of this minion's element; plenty of the others cannot make up
        // for the missing tenth piece.
        Assert.False(minion.CanBeBoosted([9, 99, 99, 99, 99]));
        Assert.True(minion.CanBeBoosted([10, 0, 0, 0, 0]));
    }

    [Fact]
    public void Piercing_minions_meet_no_armour()
    {
        var frode = new PlayerMinion(new PlayerMinionCard(player, PlayerMinionCard.Type.Frode, 1, false, 0, false), null, 1, false);
        Assert.Equal(0, frode.GetOpponentMinionRelativeArmor(None));
        // The result is a factor for the opponent's armour: 1 leaves it whole and 0 ignores it,
        // which the ultimate brings about for a minion who does not pierce by himself.
        Assert.Equal([1m, 0m], new[] { None, Piercing }.Select(CreateMinion(1, 1, 1).GetOpponentMinionRelativeArmor));
    }

    /// <summary>
    /// The given stats replace those worked out from the card, as the initializer runs after the
    /// constructor; health, element and stars still come from the card.
    /// </summary>
    PlayerMinion CreateMinion(decimal attack, decimal boostedAttack, decimal armor) =>
        new(player.minionInfo.handCards[0], null, 1, false) { baseAttack = attack, boostedAttack = boostedAttack, baseArmor = armor };

    static OpponentMinionCard CreateCard(uint shieldTileCount) => new(OpponentMinionCard.RankType.Easy, 0, 0, 0, 0, 0, shieldTileCount, []);
}
