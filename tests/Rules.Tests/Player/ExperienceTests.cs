/*
 * Checks the xp tables, the step to a new hero level and the xp for a combat. The hero table holds
 * running totals: 84,000 xp in all reach level 50, and more xp changes nothing.
 */
namespace Quenmara.Tests;

public sealed class ExperienceTests
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(83_999, 49)]
    [InlineData(84_000, 50)]
    [InlineData(1_000_000, 50)]
    public void Levels(uint xp, uint level) => Assert.Equal(level, Experience.GetLevelFromXp(xp));

    /// <summary>A slip in a long table shows in its sum.</summary>
    [Fact]
    public void Tables_by_level_add_up()
    {
        // The length is compared too, since a missing entry could be hidden by a wrong one. The
        // casts are there because Sum has no overload for uint.
        Assert.Equal((50, 1_441_580), (Experience.LevelRequirements.Length, Experience.LevelRequirements.Sum(xp => (int)xp)));
        Assert.Equal((50, 45_893), (CommonReward.BaseResourceReward.Length, CommonReward.BaseResourceReward.Sum(amount => (int)amount)));
        Assert.Equal((80, 744_703), (PlayerMinionCard.LevelRequirements.Length, PlayerMinionCard.LevelRequirements.Sum(xp => (int)xp)));
    }

    [Fact]
    public void A_new_level_is_seen_everywhere()
    {
        var reports = new RecordedReports();
        // The reports are recorded so that the line about the new level can be read afterwards.
        var player = TestRules.Create(reports: reports).player;
        (player.heroLevel, player.xp) = (9, Experience.LevelRequirements[9] - 1);
        // Index 9 holds the total for level 10, and the hero is one xp short of it. Adding 0 must
        // not raise the level, adding 1 must.
        Assert.False(player.AddXp(0));
        Assert.True(player.AddXp(1));
        Assert.Equal((10u, "Level up to 10"), (player.heroLevel, Assert.Single(reports.lines)));
        // Level 10 opens the ring slot, and just that one is marked as new.
        Assert.Equal([(byte)Item.Slot.Ring], player.newElement.equipmentSlots);
        Assert.True(player.newElement.heroProfileInventoryNotification && player.newElement.levelUnlocksNotification);
        Assert.True(player.rules.cityUpgradeSignRebuiltRequired && player.rules.itemManager.heroProfileInventoryEquipmentRebuiltRequired);
    }

    [Theory]
    [InlineData(Item.RewardBonusType.XpVp, 88u)]
    [InlineData(Item.RewardBonusType.Wood, 80u)]
    public void An_amulet_may_teach(Item.RewardBonusType bonus, uint xp)
    {
        var player = HeroPlayer.Create(level: 9);
        (player.rewardBonus[0].type, player.rewardBonus[0].value) = (bonus, 10);
        // A win gives 80 xp here. A bonus of 10 percent makes 88, and a bonus for wood leaves the
        // xp alone.
        Assert.Equal(xp, player.GetXpAfterCombat(GameDay.At(2000), CombatManager.CombatResult.Win, mandatory: true));
    }
}
