/*
 * Checks which cards each kind of summon may give and how they reach the player.
 * AddMinionsToSummon puts new cards into the reserve and also queues their types, which
 * SummonMinions later hands out in batches for display. As the draws are random, SummonAll repeats
 * them and compares the set of kinds seen, not single results. StoreSpecial also looks at the
 * cards already owned, so the tests on it set up the team first.
 */
using static Quenmara.Element.ElementType;
using static Quenmara.MinionSummonManager.SummonType;

namespace Quenmara.Tests;

public sealed class MinionSummonTests
{
    readonly Player player = CardPlayer.Create();
    readonly MinionSummonManager manager;

    public MinionSummonTests() => manager = player.rules.minionSummonManager;

    /// <summary>Summons often enough to see every kind of card that may come.</summary>
    HashSet<(uint starCount, Element.ElementType element, uint ascension)> SummonAll(MinionSummonManager.SummonType summonType)
    {
        // A set of star count, element and ascension; its tuples sort in that order, so expected
        // elements must be listed in enum order.
        var kinds = new HashSet<(uint, Element.ElementType, uint)>();
        for (int i = 0; i < 200; i++)
        {
            manager.AddMinionsToSummon(summonType, 1, MinionSummonManager.SummonTypeCategory.Single);
            var card = player.minionInfo.poolCards[^1];
            // Taking the card out again keeps the collection as it was, so all 200 draws meet the
            // same conditions. Otherwise the first special card would fill a gap and change the
            // next draw.
            player.minionInfo.poolCards.Remove(card);
            kinds.Add((card.GetDesc().starCount, card.GetDesc().elementType, card.ascension));
        }
        return kinds;
    }

    [Fact]
    public void Summoned_cards_are_new_members_of_the_reserve()
    {
        manager.AddMinionsToSummon(OneStar, 3, MinionSummonManager.SummonTypeCategory.Multi);
        Assert.All(player.minionInfo.poolCards, card => Assert.True(card.isNew && card.GetDesc().starCount == 1));
        Assert.True(player.newElement.heroProfileMinionsNotification && player.rules.heroProfileMinionsRebuiltRequired);
        // The types queued for display match the cards in the reserve, in the same order.
        Assert.Equal(player.minionInfo.poolCards.Select(card => card.type), manager.SummonMinions());
        // The rift reserve is up to date without the test marking it, so summoning has to do that
        // itself.
        Assert.Equal(3, player.minionInfo.GetPoolCards(forRifts: true).Count);
    }

    [Fact]
    public void The_tutorial_only_shows_them()
    {
        player.currentAdvice = AdvisorManager.Advice.HeroCreated;
        manager.AddMinionsToSummon(StartingWater, 1, MinionSummonManager.SummonTypeCategory.Multi);
        // During the tutorial the type is queued for display, but no card is added.
        Assert.Empty(player.minionInfo.poolCards);
        Assert.Equal([PlayerMinionCard.Type.Gorm], manager.SummonMinions());
    }

    [Theory]
    [InlineData(15u, 15, 0)]
    [InlineData(16u, 15, 1)]
    public void Many_are_shown_in_batches(uint count, int first, int second)
    {
        manager.AddMinionsToSummon(OneStar, count, MinionSummonManager.SummonTypeCategory.Multi);
        Assert.Equal(first, manager.SummonMinions().Count);
        // The category stays until the last batch is taken: with 16 cards it is still Multi after
        // the first 15, and with 15 it is already cleared.
        Assert.Equal(second > 0, manager.summonTypeCategory == MinionSummonManager.SummonTypeCategory.Multi);
        // Asking again when nothing is left gives an empty batch.
        Assert.Equal(second, manager.SummonMinions().Count);
        Assert.Equal(MinionSummonManager.SummonTypeCategory.None, manager.summonTypeCategory);
    }

    [Theory]
    [InlineData(Hero.Race.Untamed, Earth)]
    [InlineData(Hero.Race.Seaborn, Water)]
    [InlineData(Hero.Race.Lowlanders, Fire)]
    public void Recruits_follow_the_elements_of_the_race(Hero.Race race, Element.ElementType element)
    {
        player.heroRace = race;
        Assert.Equal([(1u, element, 1u), (2u, element, 1u), (3u, element, 1u)], SummonAll(OneOrTwoOrThreeStarFirstKeyElement).Order());
    }

    [Fact]
    public void Every_summon_has_cards_to_give()
    {
        // Count only marks the end of the enum and is no race to play.
        foreach (var race in Enum.GetValues<Hero.Race>().Where(race => race != Hero.Race.Count))
        {
            player.heroRace = race;
            // SummonAll reads the last card of the reserve after each call, so a kind of summon
            // without a matching card would fail there.
            foreach (var summonType in Enum.GetValues<MinionSummonManager.SummonType>()) Assert.NotEmpty(SummonAll(summonType));
        }
        Assert.Equal([(2u, Water, 2u)], SummonAll(TwoStarWaterSecondAscension));
    }

    [Theory]
    [InlineData(Hero.Race.Lowlanders, new[] { Lightning })]
    [InlineData(Hero.Race.Seaborn, new[] { Wind, Water })]
    [InlineData(Hero.Race.Untamed, new[] { Earth })]
    public void The_first_special_summon_is_a_sturdy_card_of_a_key_element(Hero.Race race, Element.ElementType[] elements)
    {
        player.heroRace = race;
        // The player owns no cards yet, so the race alone decides the element.
        Assert.Equal(elements.Select(element => (3u, element, 1u)), SummonAll(StoreSpecial).Order());
        // Summoned directly because the cards themselves are needed here, and SummonAll would
        // remove them.
        manager.AddMinionsToSummon(StoreSpecial, 50, MinionSummonManager.SummonTypeCategory.Single);
        Assert.All(player.minionInfo.poolCards, card => Assert.True(card.GetDesc().healthPoints >= 5));
    }

    [Theory]
    [InlineData("Asger", new[] { Wind, Lightning, Earth, Water })]
    [InlineData("Asger Eluf Brant", new[] { Lightning, Earth })] // two stars fill a gap at first
    [InlineData("Asger Eluf Qadir Kael Brant", new[] { Wind, Lightning, Earth, Water })]
    [InlineData("Asger Sten Brant", new[] { Lightning, Earth, Water })]
    [InlineData("Asger Asger Asger Sten", new[] { Lightning, Earth, Water })]
    [InlineData("Asger Sten Jary Iver", new[] { Water })]
    [InlineData("Asger Asger Asger Asger Asger", new[] { Fire, Wind, Lightning, Earth, Water })]
    public void Later_ones_fill_gaps(string cards, Element.ElementType[] elements)
    {
        // The names become the team. One Asger rules out Fire, while five of them bring it back,
        // since no choice then fills more of a gap than another.
        foreach (string name in cards.Split(' ')) player.minionInfo.handCards.Add(player.CreateCard(Enum.Parse<PlayerMinionCard.Type>(name)));
        Assert.Equal(elements.Select(element => (3u, element, 1u)), SummonAll(StoreSpecial).Order());
    }
}
