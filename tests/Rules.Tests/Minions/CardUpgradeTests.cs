/*
 * Checks what cards gain and cost when they are fed to each other or ascend. Each test gets a
 * fresh player with plenty of stone and gold, then lowers a balance where scarcity matters. Most
 * tests try a refused call first and the accepted one after it, which also shows that a refusal
 * consumes nothing. Experience values such as 975 and 2369 are the tops of a card's levels, where
 * feeding ends and ascending begins.
 */
using static Quenmara.MinionInfo.MaterialType;
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class CardUpgradeTests
{
    readonly Player player = CardPlayer.Create();
    readonly Storage stone;
    readonly Storage gold;

    public CardUpgradeTests()
    {
        // Storages are indexed by resource type, and these references stay live, so the tests can
        // read what was spent after a call.
        stone = player.playerWorld.storages[(int)PlayerMinionCard.LevelUpResourceType];
        gold = player.playerWorld.storages[(int)PlayerMinionCard.AscensionResourceType];
        stone.currentCapacity = gold.currentCapacity = 100_000;
    }

    [Theory]
    [InlineData(Skarde, 1u, 0u, 50u, 60u)]
    [InlineData(Skarde, 1u, 99u, 50u, 60u)] // what doesn't make a level is lost
    [InlineData(Skarde, 1u, 975u, 245u, 294u)]
    [InlineData(Gabor, 2u, 409u, 675u, 810u)]
    public void Cards_pass_on_a_part_of_what_they_were_fed(PlayerMinionCard.Type type, uint ascension, uint xp, uint toOthers, uint toItsElement)
    {
        // A card of the same element gets a fifth more: 50 becomes 60, 245 becomes 294 and 675
        // becomes 810.
        var card = player.CreateCard(type, ascension, xp);
        Assert.Equal((toOthers, toItsElement), (card.GetLevelUpXpValue(Ulf), card.GetLevelUpXpValue(Damon)));
    }

    [Theory]
    [InlineData(0u, 1u, 10u)]
    [InlineData(975u, 5u, 17u)]
    public void The_price_of_a_level_rises_with_the_card_and_the_city_hall(uint xp, uint cityHallLevel, uint price)
    {
        player.playerWorld.cityHall.level = cityHallLevel;
        // This is the price for one fed card, so feeding two costs it twice.
        Assert.Equal(price, player.CreateCard(Skarde, xp: xp).GetPerCardLevelUpCost().GetRewardValue());
    }

    [Fact]
    public void Fed_cards_and_stone_become_experience()
    {
        var card = player.AddToPool(Skarde);
        PlayerMinionCard[] food = [player.AddToPool(Ulf), player.AddToPool(Halvor)];
        var other = player.AddToPool(Ulf);
        // One new card stays in the reserve, so the notification is expected to be on after the
        // feeding.
        other.isNew = true;
        Assert.True(card.LevelUp(food));
        // Two cards at 10 stone each take 20 from 100,000, and the 194 experience they give lifts
        // the card to level 2.
        Assert.Equal((194u, 2u, 99_980u), (card.xp, card.perXpData.level, stone.currentCapacity));
        Assert.Equal([card, other], player.minionInfo.poolCards);
        Assert.True(player.newElement.heroProfileMinionsNotification && player.rules.combatLoadingRebuiltRequired);
        Assert.False(card.LevelUp(food)); // they are gone
    }

    [Fact]
    public void Experience_beyond_the_last_level_is_lost()
    {
        var card = player.AddToPool(Skarde, xp: 856);
        // The card lacks 119 points to its top at 975, and the first food alone covers them, which
        // makes the second needless.
        var (food, needless) = (player.AddToPool(Qadir, ascension: 3), player.AddToPool(Ulf));
        Assert.True(card.IsFeedingPossible([], food));
        Assert.False(card.IsFeedingPossible([food], needless));
        // One needless card makes the whole call fail and nothing is eaten, so the same food still
        // works on the next line.
        Assert.False(card.LevelUp([food, needless]));
        Assert.True(card.LevelUp([food]));
        // At the last level no further experience is asked for, hence the zero.
        Assert.Equal((975u, 10u, 0u), (card.xp, card.perXpData.level, card.perXpData.maxXpPerLevel));
        Assert.False(card.LevelUp([needless]));
    }

    [Fact]
    public void Neither_the_team_nor_the_card_itself_nor_the_same_card_twice_can_be_fed()
    {
        var card = player.AddToPool(Skarde);
        var food = player.AddToPool(Ulf);
        var member = player.CreateCard(Ulf);
        player.minionInfo.handCards.Add(member);
        // The refused groups are, in order: nothing, the card itself, a team member, one card
        // twice, and a card that isn't in the player's reserve.
        foreach (var cards in (PlayerMinionCard[][])[[], [card], [member], [food, food], [player.CreateCard(Ulf)]]) Assert.False(card.LevelUp(cards));
        Assert.Equal((0u, 100_000u, 2), (card.xp, stone.currentCapacity, player.minionInfo.poolCards.Count));

        // One stone below the price of 10 is refused, and exactly the price is enough and leaves
        // zero.
        stone.currentCapacity = 9;
        Assert.False(card.LevelUp([food]));
        stone.currentCapacity = 10;
        Assert.True(card.LevelUp([food]));
        Assert.Equal(0u, stone.currentCapacity);
    }

    [Fact]
    public void A_card_at_its_top_ascends_for_gold_and_materials()
    {
        player.playerWorld.cityHall.level = 2;
        // Exactly what the ascension costs: 220 gold and ten of each of two materials, of which
        // one rope is still missing.
        gold.currentCapacity = 220;
        var materials = player.minionInfo.materials;
        (materials[(int)BracersOfStrength], materials[(int)RopeOfCourage]) = (10, 9);
        var card = player.AddToPool(Gabor, xp: 2368);
        Assert.False(card.Ascend());
        materials[(int)RopeOfCourage]++;
        Assert.False(card.Ascend()); // one point is missing
        card = player.AddToPool(Gabor, xp: 2369);
        uint power = card.perXpData.power;
        Assert.True(card.Ascend());
        // Experience and level start over, but there are now 30 levels to climb, and the power at
        // level 1 already exceeds that at the old top.
        Assert.Equal((2u, 0u, 1u, 30u), (card.ascension, card.xp, card.perXpData.level, card.perXpData.levelCount));
        Assert.True(card.perXpData.power > power);
        Assert.Equal((0u, 0u), (gold.currentCapacity, materials.Sum()));
    }

    [Fact]
    public void Nothing_follows_the_last_ascension()
    {
        // The stores are filled so that the refusal comes from the ascension and not from missing
        // materials.
        for (var material = default(MinionInfo.MaterialType); material < MinionInfo.MaterialType.Count; material++) player.minionInfo.materials[(int)material] = 99;
        Assert.False(player.AddToPool(Skarde, ascension: 2, xp: 2369).Ascend());
    }

    [Fact]
    public void A_material_that_is_asked_for_twice_is_there_twice()
    {
        var card = player.AddToPool(Sture, xp: 10276);
        var materials = player.minionInfo.materials;
        (materials[(int)StoutVolume], materials[(int)RunicStone], materials[(int)TotemOfEnergy]) = (3, 2, 11);
        Assert.False(card.Ascend());
        materials[(int)TotemOfEnergy] = 12;
        // The doubled material appears as one entry with the sum of 12, so 11 of them are too few
        // even though each single demand could be met.
        Assert.Equal([2000u, 3u, 2u, 12u], card.GetAscensionCost().Select(cost => cost.GetRewardValue()));
        Assert.True(card.Ascend());
        Assert.Equal(0u, materials.Sum());
    }

    [Theory]
    [InlineData(Soini, 2u, new[] { CommonReward.Type.VortexShellMaterial, CommonReward.Type.TotemOfEnergyMaterial })]
    [InlineData(Asger, 2u, new[] { CommonReward.Type.CunningPinMaterial, CommonReward.Type.ReinforcingScrollMaterial })]
    public void Elements_ask_for_materials_of_their_own(PlayerMinionCard.Type type, uint ascension, CommonReward.Type[] materials) =>
        Assert.Equal(materials, player.CreateCard(type, ascension).GetAscensionCost().Skip(3).Select(cost => cost.rewardType));

    [Fact]
    public void Strength_is_compared_with_a_new_card_of_one_star()
    {
        Assert.Equal(1, player.CreateCard(Skarde).CalculatePowerBoost());
        Assert.Equal(1.5m, player.CreateCard(Skarde, ascension: 2, xp: 2369).CalculatePowerBoost());
        Assert.Equal(2.248m, player.CreateCard(Taras).CalculatePowerBoost());
        // The overload for a list has its own scale: the same new card that scores 1 alone comes
        // to five sixths here.
        Assert.Equal(0.8333333333333333333333333333m, PlayerMinionCard.CalculatePowerBoost([player.CreateCard(Skarde)]));
    }
}
