/*
 * Checks the items that ItemManager generates: slot, stats, health, critical values, bonuses,
 * ultimates and sockets. Most tests call Generate many times through Draw, which turns the results
 * into shares sorted by value. Its keys show which values can come at all, and its numbers how
 * often they come. Average_items_grow_with_level_and_rarity calls the manager directly with fixed
 * stats, so it can expect exact numbers.
 */
using static Quenmara.ItemManager;

namespace Quenmara.Tests;

public sealed class ItemManagerTests
{
    /// <summary>
    /// With 5000 draws the standard deviation of a share is at most 0.0071, so the tolerance of
    /// 0.03 used below is more than four times that. Fewer draws would need a wider tolerance.
    /// </summary>
    const int DrawCount = 5000;

    readonly ItemManager itemManager = TestRules.Create().itemManager;

    [Theory]
    [InlineData(1u, 4)]
    [InlineData(4u, 4)]
    [InlineData(5u, 5)]
    [InlineData(14u, 6)]
    [InlineData(50u, 7)]
    public void Slots_open_with_the_level(uint level, int count)
    {
        var shares = Draw(() => Generate(level).slot);
        // The keys are sorted, so this demands that slots open in the order of the enum, without a
        // gap.
        Assert.Equal(Enumerable.Range(0, count).Select(slot => (Item.Slot)slot), shares.Keys);
        Assert.All(shares.Values, share => Assert.Equal(1.0 / count, share, 0.03));
    }

    [Fact]
    public void A_closed_slot_gives_way_to_an_open_one()
    {
        // The amulet slot is still closed at level 4, so the request is replaced by one of the
        // visible armour slots.
        Assert.All(Draw(() => Generate(4, slot: Item.Slot.Amulet).slot).Keys, slot => Assert.True(slot <= Item.LastVisible));
        Assert.Equal(Item.Slot.Amulet, Generate(5, slot: Item.Slot.Amulet).slot);
    }

    [Fact]
    public void Weak_slots_are_renewed_more_often()
    {
        // One best value per slot, in enum order. Only the first four slots are open at level 1,
        // with shares of 2, 1, 1 and 3 out of 7, so the 999s of the closed slots must have no
        // influence.
        var shares = Draw(() => Generate(1, bestItems: [100, 200, 200, 0, 999, 999, 999]).slot);
        Assert.Equal(2 / 7.0, shares[Item.Slot.Torso], 0.03);
        Assert.Equal(1 / 7.0, shares[Item.Slot.Hands], 0.03);
        Assert.Equal(3 / 7.0, shares[Item.Slot.Legs], 0.03);
    }

    [Theory]
    [InlineData(Item.Rarity.Common, 1u, 0, 170u, 227u, 886u)]
    [InlineData(Item.Rarity.Common, 1u, 1, 170u, 227u, 943u)] // health follows the elements of the race
    [InlineData(Item.Rarity.Uncommon, 9u, 0, 277u, 369u, 2226u)]
    [InlineData(Item.Rarity.Legendary, 50u, 2, 2639u, 3958u, 81268u)]
    public void Average_items_grow_with_level_and_rarity(
        Item.Rarity rarity, uint level, int keyElementCount, uint other, uint special, uint healthPoints)
    {
        var item = itemManager.GenerateItem(new()
        {
            rarity = rarity, level = level, heroRace = Hero.Race.Untamed, slot = Item.Slot.Torso, setId = 3, socketCount = 0,
            specialKeyElementCount = keyElementCount, property = ItemProperty.FixedStats,
        });
        int specialCount = rarity >= Item.Rarity.Epic ? 2 : 1;
        // Sorted, the ordinary stats come first and the special ones last. The Legendary row
        // expects 2639 three times and then 3958 twice.
        Assert.Equal(Enumerable.Repeat(other, 5 - specialCount).Concat(Enumerable.Repeat(special, specialCount)), item.stats.Order());
        // Of the special stats, as many as were asked for must belong to the key elements of the
        // race.
        Assert.Equal(keyElementCount, Element.KeyElements[(int)Hero.Race.Untamed].Count(element => item.stats[(int)element] == special));
        Assert.Equal((healthPoints, 3u, 0u, (byte)0), (item.healthPoints, item.setId, item.socketCount, item.isNew));
    }

    /// <summary>
    /// Attributes cannot hold a decimal, so the boost comes as a double. The cast rounds to 15
    /// significant digits and gives back exactly the number written in the row.
    /// </summary>
    [Theory]
    [InlineData(1u, 1)]
    [InlineData(2u, 1)]
    [InlineData(3u, 1.007044)]
    [InlineData(9u, 1.433206)]
    [InlineData(10u, 1.54591)]
    [InlineData(50u, 4.66591)]
    public void Health_keeps_up_with_the_cards_of_a_level(uint level, double boost) =>
        Assert.Equal((decimal)boost, PlayerMinionCard.CalculateEstimatedPowerBoost(level));

    [Fact]
    public void Chance_moves_values_by_one_percent_at_most()
    {
        // The fixed value for this level and rarity is 3958, and one percent either way gives 3918
        // to 3997. The smallest and the greatest draw must also come close to those ends, so a
        // narrower spread fails too.
        var highest = Draw(() => Generate(50, Item.Rarity.Legendary).stats.Max()).Keys;
        Assert.InRange(highest.First(), 3918u, 3940u);
        Assert.InRange(highest.Last(), 3975u, 3997u);
    }

    [Theory]
    [InlineData(Item.Rarity.Common, 2u, new[] { 0u })]
    [InlineData(Item.Rarity.Common, 3u, new[] { 0u, 1u, 2u })]
    [InlineData(Item.Rarity.Legendary, 3u, new[] { 7u, 8u, 9u })]
    public void Body_armour_has_critical_values(Item.Rarity rarity, uint level, uint[] values)
    {
        // No slot is asked for, but at levels 2 and 3 only the four armour slots are open. The
        // keys must match exactly: each listed value has to turn up and no other may.
        Assert.Equal(values, Draw(() => Generate(level, rarity).criticalChance).Keys);
        Assert.Equal(values, Draw(() => Generate(level, rarity).criticalDamage).Keys);
    }

    [Theory]
    [InlineData(5u, Item.RewardBonusType.Stone)]
    [InlineData(7u, Item.RewardBonusType.Gold)]
    [InlineData(50u, Item.RewardBonusType.Gem)]
    public void Amulets_have_two_kinds_of_bonus(uint level, Item.RewardBonusType last)
    {
        var amulets = Enumerable.Range(0, DrawCount).Select(_ => Generate(level, Item.Rarity.Magic, slot: Item.Slot.Amulet).rewardBonus).ToList();
        // Ascending types also mean that the two are never the same.
        Assert.All(amulets, bonus => Assert.True(bonus[0].type < bonus[1].type));
        // Over all draws, the types that turn up must be exactly those from 1 to the last one open
        // at this level.
        Assert.Equal(
            Enumerable.Range(1, (int)last).Select(type => (Item.RewardBonusType)type),
            amulets.SelectMany(bonus => bonus.Select(one => one.type)).Distinct().Order());
        Assert.All(amulets.SelectMany(bonus => bonus), bonus =>
            Assert.True(bonus.type == Item.RewardBonusType.XpVp ? bonus.value is 6 or 7 or 8 : bonus.value is 30 or 35 or 40));
    }

    /// <summary>
    /// The first ultimate expected is number 1, so a ring or crystal without one would add a key 0
    /// and fail the test.
    /// </summary>
    [Theory]
    [InlineData(Item.Slot.Ring, 10u, Item.Ultimate.GoodLuck)]
    [InlineData(Item.Slot.Crystal, 15u, Item.Ultimate.Nuke)]
    [InlineData(Item.Slot.Ring, 20u, Item.Ultimate.Reshuffle)]
    public void Rings_and_crystals_have_an_ultimate(Item.Slot slot, uint level, Item.Ultimate last) => Assert.Equal(
        Enumerable.Range(1, (int)last).Select(ultimate => (Item.Ultimate)ultimate), Draw(() => Generate(level, slot: slot).ultimate).Keys);

    [Theory]
    [InlineData(Item.Rarity.Legendary, 8u, 1, 0, 0)]
    [InlineData(Item.Rarity.Common, 9u, 0.7, 0.3, 0)]
    [InlineData(Item.Rarity.Epic, 9u, 0.15, 0.7, 0.15)]
    [InlineData(Item.Rarity.Legendary, 9u, 0, 0.7, 0.3)]
    public void Rare_items_have_more_sockets(Item.Rarity rarity, uint level, double none, double one, double two)
    {
        var shares = Draw(() => Generate(level, rarity).socketCount);
        // A count that was never drawn has no key, so its share is read as 0.
        Assert.Equal(none, shares.GetValueOrDefault(0u), 0.03);
        Assert.Equal(one, shares.GetValueOrDefault(1u), 0.03);
        Assert.Equal(two, shares.GetValueOrDefault(2u), 0.03);
    }

    /// <summary>
    /// Without bestItems all slots count as equally good, which makes the open ones equally likely.
    /// Without a slot the manager picks one.
    /// </summary>
    Item Generate(uint level, Item.Rarity rarity = Item.Rarity.Common, uint[]? bestItems = null, Item.Slot? slot = null) =>
        itemManager.GenerateItem(
            new() { rarity = rarity, level = level, heroRace = Hero.Race.Untamed, slot = slot, bestItems = bestItems ?? BestItemsEqual });

    /// <summary>How often each value comes, in its order.</summary>
    static SortedDictionary<T, double> Draw<T>(Func<T> draw) where T : notnull => new(
        Enumerable.Range(0, DrawCount).CountBy(_ => draw()).ToDictionary(count => count.Key, count => count.Value / (double)DrawCount));
}
