/*
 * Checks the rules of a minion card: the price of an ascension, the level and power that its xp
 * gives, its fitness, its sort orders and its text form. Level and power come from type, ascension
 * and xp alone, while GetPerPlayerData also needs the stats of the owner. xUnit builds a new
 * instance of the class for each test case, so a test may change the stats, the city hall or the
 * loaded version of its player without disturbing the next one.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class PlayerMinionCardTests
{
    readonly Player player = CardPlayer.Create();

    /// <summary>Which materials an ascension takes depends on the stars, and sometimes on the element.</summary>
    [Theory]
    [InlineData(Skarde, 1u, 25, "10 RopeOfCourage")]
    [InlineData(Gabor, 1u, 200, "10 BracersOfStrength, 10 RopeOfCourage")]
    [InlineData(Tacitus, 1u, 200, "10 BracersOfStrength, 10 RopeOfCourage")]
    [InlineData(Gabor, 2u, 500, "10 BracersOfStrength, 10 EternityTreeBloosom")]
    [InlineData(Tacitus, 2u, 500, "10 BracersOfStrength, 10 VortexShell")]
    [InlineData(Asger, 1u, 500, "10 RopeOfCourage, 10 EternityTreeBloosom")]
    [InlineData(Soini, 1u, 500, "10 RopeOfCourage, 10 VortexShell")]
    [InlineData(Asger, 2u, 1000, "5 QuillOfWhispers, 3 GreyWolfsFang, 10 CunningPin, 6 ReinforcingScroll")]
    [InlineData(Soini, 2u, 1000, "5 QuillOfWhispers, 3 GreyWolfsFang, 10 VortexShell, 6 TotemOfEnergy")]
    [InlineData(Jarl, 1u, 1000, "5 CunningPin, 3 RagingBoltHammer, 10 ThornedBranch, 6 ReinforcingScroll")]
    [InlineData(Daewon, 1u, 1000, "5 CunningPin, 3 RagingBoltHammer, 10 VortexShell, 6 GreyWolfsFang")]
    [InlineData(Jarl, 2u, 2000, "3 ReinforcingScroll, 2 WhisperingAsh, 6 TotemOfEnergy, 6 GreyWolfsFang")]
    [InlineData(Daewon, 2u, 2000, "3 ReinforcingScroll, 2 WhisperingAsh, 6 GreyWolfsFang, 6 TotemOfEnergy")]
    [InlineData(Jarl, 3u, 4000, "2 CryingTreeLeaf, 2 RunicStone, 6 ReinforcingScroll, 4 BlisteringCandle")]
    [InlineData(Daewon, 3u, 4000, "2 CryingTreeLeaf, 2 RunicStone, 6 GreyWolfsFang, 4 ValourRing")]
    [InlineData(Rene, 1u, 2000, "3 StoutVolume, 2 RunicStone, 6 ReinforcingScroll, 6 GreyWolfsFang")]
    [InlineData(Thyra, 1u, 2000, "3 StoutVolume, 2 RunicStone, 6 GreyWolfsFang, 6 TotemOfEnergy")]
    [InlineData(Rene, 2u, 4000, "2 CryingTreeLeaf, 2 ValourRing, 6 ReinforcingScroll, 4 BlisteringCandle")]
    [InlineData(Thyra, 2u, 4000, "2 CryingTreeLeaf, 2 ValourRing, 6 GreyWolfsFang, 4 WhisperingAsh")]
    [InlineData(Rene, 3u, 8000, "2 BlisteringCandle, 2 ValourRing, 4 WhisperingAsh, 2 HornOfSwirls")]
    [InlineData(Thyra, 3u, 8000, "2 BlisteringCandle, 2 ValourRing, 4 RunicStone, 2 HornOfSwirls")]
    public void Ascensions_take_gold_and_materials(PlayerMinionCard.Type type, uint ascension, int gold, string materials)
    {
        // The level is pinned before the cost is asked for, so that the expected amounts don't
        // rest on the city hall that CardPlayer happens to build.
        player.playerWorld.cityHall.level = 1;
        var cost = new PlayerMinionCard(player, type, ascension, isNew: false, fitness: 0, isOnRiftHand: false).GetAscensionCost();
        Assert.Equal((CommonReward.Type.Gold, gold), (cost[0].rewardType, cost[0].rewardValue));
        // The reward types are named like RopeOfCourageMaterial, and the range cuts the last eight
        // letters. The parts are joined in the order of the cost, so a changed order fails the
        // test as well as a changed amount.
        Assert.Equal(materials, string.Join(", ", cost.Skip(1).Select(part => $"{part.rewardValue} {part.rewardType.ToString()[..^"Material".Length]}")));
    }

    /// <summary>By stars.</summary>
    [Theory]
    [InlineData(1, 5, 24, 5.80, 0.49)]
    [InlineData(2, 15, 60, 23.23, 1.98)]
    [InlineData(3, 25, 98, 48.67, 4.86)]
    [InlineData(4, 15, 135, 15.00, 0)]
    [InlineData(5, 10, 90, 10.00, 0)]
    public void The_catalogue_adds_up(int stars, int count, int health, double attack, double armor)
    {
        // A mistyped number in the catalogue moves one of these sums. Attribute arguments can't be
        // decimal, so the rows hold doubles and are cast. Health is cast to int because Sum has no
        // overload for uint.
        var cards = PlayerMinionPool.CardDescs.Where(desc => desc.starCount == stars).ToArray();
        Assert.Equal(
            (count, health, (decimal)attack, (decimal)armor),
            (cards.Length, cards.Sum(desc => (int)desc.healthPoints), cards.Sum(desc => desc.baseRelativeAttack), cards.Sum(desc => desc.baseRelativeArmor)));
    }

    /// <summary>
    /// The xp is the total within an ascension, and the result splits it into a level and a rest.
    /// With 99 xp Skarde is still at level 1, and with 100 he is at level 2 with a rest of 0 and
    /// 101 to go. At the last level both the rest and the requirement are 0, so 975 and 5000 xp
    /// give the same. Asger's 1000 xp are the 975 that reach level 10 and a rest of 25.
    /// </summary>
    [Theory]
    [InlineData(Skarde, 1u, 0u, 1u, 10u, 0u, 100u, 50u)]
    [InlineData(Skarde, 1u, 99u, 1u, 10u, 99u, 100u, 50u)]
    [InlineData(Skarde, 1u, 100u, 2u, 10u, 0u, 101u, 51u)]
    [InlineData(Skarde, 1u, 975u, 10u, 10u, 0u, 0u, 59u)]
    [InlineData(Skarde, 1u, 5000u, 10u, 10u, 0u, 0u, 59u)]
    [InlineData(Skarde, 2u, 0u, 1u, 20u, 0u, 100u, 61u)] // stronger than before the ascension
    [InlineData(Skarde, 2u, 2369u, 20u, 20u, 0u, 0u, 80u)]
    [InlineData(Asger, 2u, 1000u, 10u, 40u, 25u, 122u, 226u)]
    [InlineData(Taras, 4u, 27552u, 80u, 80u, 0u, 0u, 983u)]
    public void Experience_makes_levels_and_power(
        PlayerMinionCard.Type type, uint ascension, uint xp, uint level, uint levelCount, uint xpPerLevel, uint maxXpPerLevel, uint power)
    {
        var data = PlayerMinionCard.CalculatePerXpData(type, ascension, xp);
        Assert.Equal(
            (level, levelCount, xpPerLevel, maxXpPerLevel, power),
            (data.level, data.levelCount, data.xpPerLevel, data.maxXpPerLevel, data.power));
    }

    /// <summary>
    /// Half is gained over both ascensions together: 1.3 * 1.5 = 1.95. The first ascension ends at
    /// 1.495, and the second starts above that, at 1.5383, so ascending doesn't weaken a card
    /// although its xp starts again from 0.
    /// </summary>
    [Theory]
    [InlineData(1u, 0u, 1.3)]
    [InlineData(1u, 975u, 1.495)]
    [InlineData(2u, 0u, 1.5383)]
    [InlineData(2u, 2369u, 1.95)]
    public void Attack_grows_by_half_in_all(uint ascension, uint xp, double relativeAttack) =>
        Assert.Equal((decimal)relativeAttack, PlayerMinionCard.CalculatePerXpData(Skarde, ascension, xp).relativeAttack);

    [Fact]
    public void A_card_is_as_strong_as_its_owner_is_now()
    {
        // 975 xp bring Skarde to level 10, where his relative attack is 1.495. With 100 Fire that
        // makes 149.5, and the fraction is dropped.
        var card = player.CreateCard(Skarde, xp: 975);
        player.stats[(int)Element.ElementType.Fire] = 100;
        Assert.Equal(new(149, 163, 10), card.GetPerPlayerData());
        // The same card is asked again after the stat has changed: 1.495 * 200 = 299. A result
        // remembered from the first call would still say 149.
        player.stats[(int)Element.ElementType.Fire] = 200;
        Assert.Equal(299u, card.GetPerPlayerData().baseAttack);
    }

    [Fact]
    public void Tired_cards_attack_less()
    {
        var card = player.CreateCard(Skarde);
        var limits = new List<decimal>();
        // MaxFitness is 3, so the loop runs four times, with 3, 2, 1 and 0 points left.
        for (int combat = 0; combat <= PlayerMinionCard.MaxFitness; combat++)
        {
            // The limit is read before the point is taken, so the first entry belongs to a rested
            // card. The last two entries are equal because the limit falls no lower than 0.90.
            limits.Add(card.GetFitnessAttackLimit());
            card.DecrementFitness();
        }
        Assert.Equal([1, 0.95m, 0.90m, 0.90m], limits);
        // The fourth decrement met a card with no points left, and the count stayed at 0 instead
        // of wrapping round.
        Assert.Equal(0u, card.GetFitness());
        card.IncrementFitness();
        Assert.Equal(1u, card.GetFitness());
        card.RestoreMaxFitness();
        // One increment more than the card can hold: the count stops at MaxFitness.
        card.IncrementFitness();
        Assert.Equal(PlayerMinionCard.MaxFitness, card.GetFitness());
    }

    [Fact]
    public void Cards_have_an_order_for_every_use()
    {
        var strong = player.CreateCard(Skarde, xp: 5000); // power 59
        var oneStar = player.CreateCard(Arne); // 50, Earth
        var water = player.CreateCard(Gorm); // 50
        var fire = player.CreateCard(Skarde); // 50
        PlayerMinionCard[] cards = [fire, strong, oneStar, water];
        // The default order puts the weakest first. Three cards share power 50, so the element
        // decides among them: water, earth, fire.
        Assert.Equal([water, oneStar, fire, strong], cards.Order());
        // For levelling up the strongest comes first, but cards of equal power keep the same order
        // of elements.
        Assert.Equal([strong, water, oneStar, fire], cards.Order(PlayerMinionCardLevelUpComparer.Instance));

        // The same power with other stars: two stars at the first level, one at the last.
        var twoStars = player.CreateCard(Halvor);
        var threeStars = player.CreateCard(Asger);
        // Borrowed data gives both cards the same level and power, so the stars are left to decide
        // between them. The default order puts two stars before three, and the level-up and
        // power-boost orders put three before two.
        threeStars.perXpData = twoStars.perXpData;
        var wind = player.CreateCard(Eluf);
        cards = [twoStars, wind, threeStars];
        Assert.Equal([wind, twoStars, threeStars], cards.Order());
        Assert.Equal([wind, threeStars, twoStars], cards.Order(PlayerMinionCardLevelUpComparer.Instance));
        Assert.Equal([threeStars, twoStars, wind], cards.Order(PlayerMinionCardPowerBoostComparer.Instance));
        // One lost point is enough to put a card ahead of rested ones in the fitness order.
        wind.DecrementFitness();
        Assert.Equal([wind, threeStars, twoStars], cards.Order(PlayerMinionCardFitnessComparer.Instance));
    }

    [Fact]
    public void A_saved_card_is_the_same()
    {
        var card = new PlayerMinionCard(player);
        // The fields are type, ascension, xp, lost fitness, rift hand and new. Fitness is written
        // as points lost, so the 1 in the fourth place leaves 2 of 3. The second argument chooses
        // the separator: 1 stands for a slash, 0 for a bar.
        card.DecodeFromString("5/2/130/1/1/0", 1);
        Assert.Equal((Gabor, 2u, 130u, 2u, true, false), (card.type, card.ascension, card.xp, card.GetFitness(), card.isOnRiftHand, card.isNew));
        Assert.Equal((2u, 30u), (card.perXpData.level, card.perXpData.levelCount));
        Assert.Equal("5/2/130/1/1/0", card.EncodeAsString(1));
        Assert.Equal("5|2|1|2", card.EncodeAsStringForLogCombat());
    }

    [Fact]
    public void Cards_of_old_players_are_rested()
    {
        // The version has to be set before the card is decoded, because it decides how the text is
        // read.
        player.LoadAppVersionInt = Patch.ConvertToAppVersionInt("0.11.9");
        var card = new PlayerMinionCard(player);
        card.DecodeFromString("12/1/300/1", 1);
        // The fourth number of such an old text is not taken as lost fitness. The card comes out
        // with 0 points lost and off the rift hand.
        Assert.Equal("12/1/300/0/0/1", card.EncodeAsString(1));
        // Levels 1 and 2 take 100 and 101 xp, so 300 xp leave 99 in level 3.
        Assert.Equal(3u, card.perXpData.level);
    }

    /// <summary>
    /// Each row breaks one field and expects the message to name the reason. Four lost points are
    /// one more than MaxFitness, and Skarde's ascensions are 1 and 2.
    /// </summary>
    [Theory]
    [InlineData("70|1|0|0|0|0", "no card of type 70")]
    [InlineData("0|3|0|0|0|0", "Skarde has no ascension 3")]
    [InlineData("0|0|0|0|0|0", "Skarde has no ascension 0")]
    [InlineData("0|1|0|4|0|0", "lost 4 points")]
    [InlineData("0|1|x|0|0|0", "\"x\"")]
    public void What_no_card_can_be_is_an_error(string text, string reason) =>
        Assert.Contains(reason, Assert.Throws<FormatException>(() => new PlayerMinionCard(player).DecodeFromString(text, 0)).Message);
}
