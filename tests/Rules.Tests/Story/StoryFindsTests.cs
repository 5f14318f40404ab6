/*
 * Compares what the story's chests and other finds hold with fixed expectations, for the
 * introduction and for four rifts. Add sums the chests by type of reward, so a changed total shows
 * while moving an amount from one chest to another doesn't; the other finds are compared entry by
 * entry.
 */
namespace Quenmara.Tests;

/// <summary>What lies about in the story, added up.</summary>
public sealed class StoryFindsTests
{
    [Fact]
    public void Chests_of_the_introduction() => Assert.Equal(
        "Wood 4110, Stone 4356, Gold 1156, Energy 6, Gem 1, Diamond 10, SkinToken 40, NormalSummonToken 150, RecruitToken 50",
        Add(StoryTileChest.IntroConfigurations));

    [Theory]
    [InlineData(0, 9, "WoodTimed 18000, StoneTimed 16200, GoldTimed 9000, Energy 2, Gem 1, Diamond 3, SkinToken 5, NormalSummonToken 30, RecruitToken 8")]
    [InlineData(1, 14, "WoodTimed 27000, StoneTimed 28800, GoldTimed 12600, Energy 2, Gem 1, Diamond 4, SkinToken 8, NormalSummonToken 30, RecruitToken 25")]
    [InlineData(2, 7, "WoodTimed 10800, StoneTimed 14400, GoldTimed 9000, Energy 2, Gem 1, SkinToken 5, NormalSummonToken 20, RecruitToken 15")]
    [InlineData(3, 8, "WoodTimed 14400, StoneTimed 16200, GoldTimed 9000, Gem 1, Diamond 2, SkinToken 10, NormalSummonToken 25, RecruitToken 5")]
    public void Chests_of_a_rift(int rift, int count, string rewards)
    {
        Assert.Equal((count, rewards), (StoryTileChest.RiftConfigurations[rift].Length, Add(StoryTileChest.RiftConfigurations[rift])));
        Assert.Equal([10u], StoryTileStamina.RiftConfigurations[rift]);
        Assert.Equal([1u, 1u], StoryTileCombatToken.RiftConfigurations[rift]);
        // Integer division gives rifts 0 to 3 none, one, one and two of these chests.
        Assert.Equal(Enumerable.Repeat(new StoryTileItemChest.Configuration(ChestManager.ChestType.Uncommon, 0), (rift + 1) / 2), StoryTileItemChest.RiftConfigurations[rift]);
    }

    [Fact]
    public void Other_finds_of_the_introduction()
    {
        Assert.Equal([20u, 10u, 10u, 10u, 10u, 10u, 10u], StoryTileStamina.IntroConfigurations);
        Assert.Equal([1u, 1u, 1u, 1u], StoryTileCombatToken.IntroConfigurations);
        Assert.Equal(
            "Uncommon 3, Common 5, Uncommon 6, Common 6, Magic 7, Common 8, Uncommon 9, Common 10",
            string.Join(", ", StoryTileItemChest.IntroConfigurations.Select(chest => $"{chest.type} {chest.level}")));
    }

    /// <summary>
    /// Flattens the chests into single rewards and sums them by type. Types come in the order of
    /// their enum values, not of their names, and one that no chest holds is left out, as Diamond
    /// is for rift 2.
    /// </summary>
    static string Add(IEnumerable<IEnumerable<CommonReward>> rewards) => string.Join(", ",
        from reward in rewards.SelectMany(row => row)
        group reward.rewardValue by reward.rewardType into amounts
        orderby amounts.Key
        select $"{amounts.Key} {amounts.Sum()}");
}
