/*
 * Compares LevelUnlocksConfig, the list of what the player is told, with the tables the rules work
 * by. Get picks the announcements of one type, and each test builds the expected ones from the
 * matching rule table. Whoever changes a required level in a rule has to change the announcement
 * as well, or a test here fails.
 */
using static Quenmara.LevelUnlockManager;
using Type = Quenmara.LevelUnlockManager.LevelUnlockConfig.Type;

namespace Quenmara.Tests;

/// <summary>What the player is told must be what the rules do.</summary>
public sealed class LevelUnlockTests
{
    /// <summary>
    /// OrderBy keeps the order of equal levels, so this holds exactly when no level is lower than
    /// the one before it.
    /// </summary>
    [Fact]
    public void Levels_ascend() => Assert.Equal(LevelUnlocksConfig.OrderBy(unlock => unlock.level), LevelUnlocksConfig);

    /// <summary>
    /// The first entry belongs to hall level 1 and is skipped, so index 0 stands for hall 2.
    /// Nothing is announced for hero level 1, so a lower requirement is shown as level 2.
    /// </summary>
    [Fact]
    public void The_city_hall_rises_as_announced() => Assert.Equal(
        CityHall.CityHallReq.Skip(1).Select((heroLevel, i) => (Math.Max(2, heroLevel), $"{i + 2}")),
        Get(Type.CityHall).Select(unlock => (unlock.level, unlock.value)));

    /// <summary>
    /// Skins of the same level share one announcement whose text is their number.
    /// </summary>
    [Fact]
    public void Skins_come_as_announced() => Assert.Equal(
        Skin.SkinDescs.CountBy(desc => desc.minLevel).Select(count => (count.Key, $"{count.Value}")),
        Get(Type.Skin).Select(unlock => (unlock.level, unlock.value)));

    [Fact]
    public void Items_gain_as_announced()
    {
        Assert.Equal(
            ItemManager.UltimateReq.Select((level, i) => (level, $"Ultimates{(Item.Ultimate)(i + 1)}")),
            Get(Type.Ultimate).Select(unlock => (unlock.level, unlock.icon)));
        Assert.Equal(
            ItemManager.RewardBonusReq.Select((level, i) => (level, $"ItemBonus{i + 2}")),
            Get(Type.BonusReward).Select(unlock => (unlock.level, unlock.icon)));
        // The slots before the amulet are not announced. Single also fails if a slot is announced
        // twice.
        Assert.Equal(
            ItemManager.ItemSlotReq.Skip((int)Item.Slot.Amulet),
            new[] { Type.AmuletSlot, Type.RingSlot, Type.CrystalSlot }.Select(type => Get(type).Single().level));
    }

    [Fact]
    public void Each_has_a_description()
    {
        var texts = TestRules.Create().languageManager;
        Assert.Equal("City Hall 2", LevelUnlocksConfig[0].GetDescription(texts));
        Assert.All(LevelUnlocksConfig, unlock => Assert.NotEmpty(unlock.GetDescription(texts)));
    }

    /// <summary>
    /// The list begins with the latest level already reached: at 19 that is 18, followed by 20 and
    /// 21.
    /// </summary>
    [Theory]
    [InlineData(1, "2 3 4")] // nothing opens at the first level
    [InlineData(5, "5 6 7")]
    [InlineData(19, "18 20 21")]
    [InlineData(50, "50")]
    public void A_hero_is_told_of_the_present_level_and_the_next_ones(uint heroLevel, string levels) =>
        Assert.Equal(levels, string.Join(' ', GetFrom(heroLevel).Take(3).Select(level => level.Key)));

    static IEnumerable<LevelUnlockConfig> Get(Type type) => LevelUnlocksConfig.Where(unlock => unlock.type == type);
}
