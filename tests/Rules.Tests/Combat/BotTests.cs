/*
 * Checks how strong the computer's opponents are in story mode and in rifts. Story enemies depend
 * on their level alone, so GetBotConfiguration is compared with a table and with rules for its
 * growth. Rift enemies are measured by the player: FindBestItems picks an item for each slot from
 * those worn and carried, and GetBotConfiguration turns their health and the best cards into one
 * number.
 */
namespace Quenmara.Tests;

public sealed class BotTests
{
    /// <summary>
    /// The fourth value of a configuration is 100 more than the critical chance, so level 3 with a
    /// chance of 6 has 106.
    /// </summary>
    [Theory]
    [InlineData(1u, 708u, 3855u, 0u)]
    [InlineData(2u, 812u, 3953u, 0u)]
    [InlineData(3u, 873u, 4252u, 6u)]
    [InlineData(5u, 1236u, 6025u, 8u)]
    [InlineData(10u, 1994u, 9712u, 12u)]
    [InlineData(15u, 3044u, 14791u, 16u)]
    [InlineData(20u, 4044u, 19647u, 16u)]
    [InlineData(25u, 5364u, 26054u, 20u)]
    [InlineData(30u, 6972u, 33878u, 22u)]
    [InlineData(40u, 12202u, 59246u, 24u)]
    [InlineData(50u, 20781u, 100924u, 28u)]
    public void Story_enemies_are_as_strong_as_their_level(uint level, uint stat, uint health, uint criticalChance) =>
        Assert.Equal((stat, health, criticalChance, 100 + criticalChance), BotStoryMode.GetBotConfiguration(level));

    [Fact]
    public void Each_level_of_story_enemies_is_a_little_stronger_than_the_last()
    {
        // Starts at 2 because each level is compared with the one before. Level 1 also breaks the
        // rule for health: 3855 / 708 is about 5.4, while level 2 has 3953 / 812, about 4.87.
        for (uint level = 2u; level <= Experience.MaxLevel; level++)
        {
            var (before, now) = (BotStoryMode.GetBotConfiguration(level - 1), BotStoryMode.GetBotConfiguration(level));
            Assert.InRange(now.stats / (double)before.stats, 1.05, 1.2);
            Assert.InRange(now.maxHealthPoints / (double)now.stats, 4.8, 4.9);
        }
    }

    /// <summary>The first level with each critical chance.</summary>
    [Fact]
    public void Story_enemies_are_luckier_the_further_they_are() => Assert.Equal(
        [(0u, 1u), (6, 3), (7, 4), (8, 5), (10, 8), (12, 10), (14, 12), (16, 14), (18, 22), (20, 25), (22, 28), (24, 31), (26, 43), (28, 47)],
        Enumerable.Range(1, (int)Experience.MaxLevel).Select(level => (chance: BotStoryMode.GetBotConfiguration((uint)level).criticalChance, level: (uint)level))
            .DistinctBy(row => row.chance));

    [Fact]
    public void Rifts_measure_the_best_item_of_each_slot()
    {
        var player = StoryPlayer.Create();
        Item worn = CreateItem(Item.Slot.Belt, 100), spare = CreateItem(Item.Slot.Belt, 100);
        Item weak = CreateItem(Item.Slot.Torso, 5), strong = CreateItem(Item.Slot.Torso, 7);
        player.inventoryItems.Clear();
        player.inventoryItems.AddRange([weak, spare]);
        player.equippedItems.Add(Item.Slot.Belt, worn);
        player.equippedItems.Add(Item.Slot.Torso, strong);

        var best = BotRift.FindBestItems(player.equippedItems, player.inventoryItems);
        // At equal health the carried belt wins over the worn one, and the stronger torso wins
        // although it is worn.
        Assert.Equal([spare, strong], new[] { best[(int)Item.Slot.Belt], best[(int)Item.Slot.Torso] });
        Assert.Equal(2, best.Count(item => item != null));

        // An item counts as much as it would at the first level, and fractions of each are lost.
        decimal cardBoost = PlayerMinionCard.CalculatePowerBoost(player.minionInfo.handCards);
        (spare.level, worn.level, strong.level) = (50, 50, 12);
        // Begins with 1 health that no item gives. Each quotient is cut to a whole number before
        // adding, so cutting only the sum could give a different result. The item of level 12 is
        // divided by the boost for 13, the one of level 50 by that for 50.
        uint health = 1 + (uint)(100 / PlayerMinionCard.CalculateEstimatedPowerBoost(50))
            + (uint)(7 / PlayerMinionCard.CalculateEstimatedPowerBoost(13));
        Assert.Equal((uint)(0.95m * health * cardBoost), BotRift.GetBotConfiguration(player));
    }

    /// <summary>Of two equal items the first found counts, and of the cards the seven best.</summary>
    [Fact]
    public void Rifts_measure_no_more_than_a_player_can_use()
    {
        var player = StoryPlayer.Create();
        Item first = CreateItem(Item.Slot.Belt, 100), second = CreateItem(Item.Slot.Belt, 100);
        Assert.Same(first, BotRift.FindBestItems([], [first, second])[(int)Item.Slot.Belt]);

        player.minionInfo.handCards.Clear();
        player.inventoryItems.Clear();
        // So much health keeps a small change in the cards visible after the result is cut to a
        // whole number.
        player.inventoryItems.Add(CreateItem(Item.Slot.Belt, 100_000));
        for (uint i = 0; i < 7; i++) AddCard(ascension: 2);
        uint power = BotRift.GetBotConfiguration(player);
        // As an eighth and weaker card it must change nothing, while the stronger one below pushes
        // out one of the seven.
        AddCard(ascension: 1);
        Assert.Equal(power, BotRift.GetBotConfiguration(player));
        AddCard(ascension: 3);
        Assert.True(BotRift.GetBotConfiguration(player) > power);

        // Cards go to the pool and the hand stays empty, so this also shows that cards not in hand
        // are measured.
        void AddCard(uint ascension) => player.minionInfo.poolCards.Add(new(player, PlayerMinionCard.Type.Gabor, ascension, false, 0, false));
    }

    static Item CreateItem(Item.Slot slot, uint healthPoints) => new() { slot = slot, level = 1, healthPoints = healthPoints };
}
