/*
 * Checks the rivals that BotPvp makes up for duels: their items, skins, health and the minions
 * they bring. Most tests go through Load, which fills a new bot from a level, the player's race
 * and a difficulty, while others read the fixed table in BotPvp.Configurations. The player's
 * currentAdvice decides which kind of rival comes: the constructor sets it to a completed
 * tutorial, and the tests of the first rival put it back by one. Choices made at random are
 * checked over many bots, as sets of outcomes or as averages.
 */
using static Quenmara.AdvisorManager.Advice;
using static Quenmara.BotPvp.Difficulty;
using Rank = Quenmara.OpponentMinionCard.RankType;

namespace Quenmara.Tests;

public sealed class BotPvpTests
{
    readonly GameRules rules = TestRules.Create();

    /// <summary>
    /// Runs before each test case, so a test that sets the advice back doesn't affect the others.
    /// </summary>
    public BotPvpTests() => rules.player.currentAdvice = TutorialCompleted;

    /// <summary>
    /// An average item of level 1 has 200 of each element, and 5 % more for each level after it. Common ones have 0.91 of that,
    /// magic ones 1.1. The sum is that of the open slots.
    /// </summary>
    [Theory]
    [InlineData(1u, 4 * 0.91, 1)]
    [InlineData(3u, 2 + 2 * 0.91, 1.1025)]
    [InlineData(8u, 5, 1.4071)]
    [InlineData(9u, 4 + 1.1, 1.4775)]
    [InlineData(17u, 5 + 2 * 1.1, 2.1829)]
    [InlineData(48u, 2 + 5 * 1.1, 9.9060)]
    [InlineData(49u, 1 + 6 * 1.1, 10.4013)]
    public void Rivals_wear_what_a_hero_of_their_level_has_found(uint level, double items, double growth)
    {
        var bot = Load(level, Hard);
        // Each stat starts at 1 and a skin may add to it. Both are taken off, so that only what
        // the items give is left.
        double worn = bot.stats.Sum(stat => stat - 1) - GetSkinBonuses(bot).Where(bonus => bonus.IsElement()).Sum(bonus => bonus.value);
        // At level 3 four slots are open: 2 + 2 * 0.91 = 3.82 items, times 1.1025 and the 1000 of
        // five elements, gives about 4212. Sums from about 4170 to 4232 pass.
        Assert.InRange(worn / (5 * 200 * growth * items), 0.99, 1.005);
    }

    [Theory]
    [InlineData(1u, Rank.Easy, Skin.Type.Normal, new uint[] { 2, 4, 10, 18 })] // as if it were level 4
    [InlineData(10u, Rank.Easy, Skin.Type.Normal, new uint[] { 1, 4, 10, 18, 19, 23 })]
    [InlineData(11u, Rank.Medium, Skin.Type.Premium, new uint[] { 1, 5, 6, 7, 19, 23 })]
    [InlineData(3u, Rank.Hard, Skin.Type.Premium, new uint[] { 1, 19, 23 })]
    [InlineData(10u, Rank.Hard, Skin.Type.Premium, new uint[] { 5, 6, 7 })]
    [InlineData(50u, Rank.Hard, Skin.Type.Premium, new uint[] { 27, 28 })] // there is no next one
    public void The_stronger_the_rival_the_newer_his_skin(uint level, Rank rank, Skin.Type type, uint[] ids)
    {
        var bot = new BotPvp(rules);
        var skins = Enumerable.Range(0, 200).Select(_ => bot.GenerateSkin(level, rank)).ToArray();
        Assert.All(skins, skin => Assert.Equal(type, skin.type));
        // The ids are compared as a sorted set, so each one listed must turn up within 200 draws
        // and no other may. A hard rival of level 10 wears 5, 6 and 7, which an easy one of that
        // level doesn't have but a medium one of level 11 does.
        Assert.Equal(ids, skins.Select(skin => skin.id).Distinct().Order());
    }

    /// <summary>All that must be cleared off the board to break a shield, by the six boards of the duels.</summary>
    [Fact]
    public void Shields_hold_as_many_layers_as_the_board_has()
    {
        uint[] layers = [27, 32, 36, 34, 33, 32];
        int[] cells = [21, 22, 21, 21, 25, 40];
        foreach (var duels in BotPvp.Configurations)
        {
            // Counts cells, walls included, where the next check is about layers; a cell may have
            // several layers or none, so the two rows of numbers differ.
            Assert.Equal(cells, duels.Select(duel => duel.predefinedTiles.Values.Count(tile => tile.type != Tile.Type.Standard)));
            // Single after Distinct also demands that all cards of a duel have the same count.
            Assert.Equal(layers, duels.Select(duel => Assert.Single(duel.minionCards.Select(card => card.shieldTileCount).Distinct())));
        }
    }

    [Theory]
    [InlineData(Easy, 4.43, 4.57, 49.40, 34.8, 4.43)]
    [InlineData(Medium, 4.67, 5.42, 55.80, 41.9, 5.39)]
    [InlineData(Hard, 4.47, 6.16, 64.40, 38.5, 6.30)]
    public void All_minions_of_a_difficulty_add_up(BotPvp.Difficulty difficulty, double attack, double armor, double health, double boost, double shield)
    {
        var cards = BotPvp.Configurations[(int)difficulty].SelectMany(duel => duel.minionCards).ToArray();
        // Attributes can't hold decimals, so the expected sums come as doubles and are converted.
        // The cards' own values add up exactly in decimal, and no tolerance is needed.
        Assert.Equal(
            ((decimal)attack, (decimal)armor, (decimal)health, (decimal)boost, (decimal)shield),
            (cards.Sum(card => card.relativeAttack), cards.Sum(card => card.relativeArmor), cards.Sum(card => card.relativeHp),
                cards.Sum(card => card.attackBoostPerSwapInPercent), cards.Sum(card => card.relativeShield)));
    }

    [Fact]
    public void The_rival_stands_between_two_others_in_one_of_the_duels_of_his_difficulty()
    {
        var bots = Enumerable.Range(0, 100).Select(_ => Load(10, Medium)).ToArray();
        // uniqueId is the index of the duel within its difficulty, and 100 bots are enough to meet
        // all six.
        Assert.Equal([0u, 1u, 2u, 3u, 4u, 5u], bots.Select(bot => bot.uniqueId).Distinct().Order());
        foreach (var bot in bots)
        {
            var duel = BotPvp.Configurations[(int)Medium][bot.uniqueId];
            var wave = Assert.Single(bot.opponentMinionCards);
            // The cards are dealt in any order, so both sides are sorted before they are compared.
            Assert.Equal(
                duel.minionCards.Select(card => card.relativeHp).Order(), wave.Select(card => card.relativeHp).Order());
            Assert.Equal((duel.predefinedTiles, duel.randomCombatFields), (bot.predefinedTiles, bot.randomCombatFields));
            Assert.Equal([Skin.Type.Normal, Skin.Type.Premium, Skin.Type.Normal], wave.Select(card => card.pvpEnemyType!.skin.type));
            Assert.Equal(new(bot.heroSex, bot.heroRace, bot.heroHead, bot.currentSkin), wave[1].pvpEnemyType);
        }
        // His cards are dealt anew each time.
        Assert.Equal(3, bots.Where(bot => bot.uniqueId == 1).Select(bot => bot.opponentMinionCards[0][1].relativeHp).Distinct().Count());
    }

    [Fact]
    public void The_first_rival_is_of_another_race_and_brings_two_of_the_other_sex()
    {
        rules.player.currentAdvice = TutorialCompleted - 1;
        var bots = Enumerable.Range(0, 600).Select(_ => Load(5, Easy, Hero.Race.Untamed)).ToArray();
        foreach (var bot in bots)
        {
            // The first rival comes from none of the configured duels, so his id is no index, and
            // he is named after his race.
            Assert.Equal((uint.MaxValue, rules.languageManager.raceNamesSingular[(int)bot.heroRace]), (bot.uniqueId, bot.heroName));
            var other = bot.heroSex == Hero.Sex.Man ? Hero.Sex.Woman : Hero.Sex.Man;
            // The companions wear the heads before and after the rival's, wrapping around at five:
            // for head 0 they are 4 and 1.
            Assert.Equal(
                [(other, bot.heroRace, (bot.heroHead + 4) % 5, 10u), (bot.heroSex, bot.heroRace, bot.heroHead, 4u), (other, bot.heroRace, (bot.heroHead + 1) % 5, 18u)],
                Assert.Single(bot.opponentMinionCards).Select(card => card.pvpEnemyType!).Select(look => (look.sex, look.race, look.head, look.skin.id)));
        }
        Assert.Equal(
            [(0.25m, 0.05m, 0.60m, 1, 0.015m, 4u), (0.40m, 0.04m, 0.50m, 2, 0.0125m, 4), (0.50m, 0.03m, 0.40m, 3, 0.01m, 4)],
            bots[0].opponentMinionCards[0].Select(card =>
                (card.relativeAttack, card.relativeArmor, card.relativeHp, card.attackBoostPerSwapInPercent, card.relativeShield, card.shieldTileCount)));
        // Those of the player's own race became Lowlanders.
        var races = bots.CountBy(bot => bot.heroRace).ToDictionary();
        Assert.Equal([Hero.Race.Lowlanders, Hero.Race.Seaborn], races.Keys.Order());
        // Two of three equal shares fall to the Lowlanders, their own and that of the Untamed,
        // which makes about 400 of 600.
        Assert.InRange(races[Hero.Race.Lowlanders], 350, 450);
    }

    [Fact]
    public void The_first_rival_has_a_twentieth_less_health()
    {
        // Must be measured before the advice is set back, because AverageHealth loads its bots
        // with whatever advice the player has at that moment.
        double later = AverageHealth();
        rules.player.currentAdvice = TutorialCompleted - 1;
        Assert.InRange(AverageHealth() / later, 0.94, 0.96);

        // The skins are not the same.
        double AverageHealth() => Enumerable.Range(0, 300).Select(_ => Load(24, Easy))
            .Average(bot => bot.maxHealthPoints - GetSkinBonuses(bot).Where(bonus => bonus.type == Skin.SkinBonus.BonusType.HealthPoints).Sum(bonus => bonus.value));
    }

    static List<Skin.SkinBonus> GetSkinBonuses(BotPvp bot) =>
        new Skin.Desc(Skin.SkinDescs[Skin.FindSkinDescIndex(bot.currentSkin.id)], bot.heroRace).GetBonus(bot.currentSkin.type);

    BotPvp Load(uint level, BotPvp.Difficulty difficulty, Hero.Race playerRace = Hero.Race.Seaborn)
    {
        var bot = new BotPvp(rules);
        bot.Load(level, playerRace, difficulty, null);
        return bot;
    }
}
