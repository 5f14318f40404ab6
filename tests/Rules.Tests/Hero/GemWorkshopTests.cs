/*
 * Checks the trade in gems between a player's stock, the sockets of a worn item and the gold
 * storage. The constructor opens the gem mine at level 1 and puts on a torso item with two
 * sockets, so a change of gems shows up in the hero's stats. The tests then set stock and gold to
 * the exact amounts at which a deal just succeeds or just fails.
 */
using static Quenmara.Element.ElementType;

namespace Quenmara.Tests;

public sealed class GemWorkshopTests
{
    readonly Player player = HeroPlayer.Create();
    readonly Storage gold;
    readonly Item item = HeroPlayer.CreateItem(Item.Slot.Torso, socketCount: 2);

    public GemWorkshopTests()
    {
        gold = player.GetGoldStorage();
        player.playerWorld.generators[(int)PlayerWorld.ResourceType.Gem].level = 1;
        player.EquipItem(item);
    }

    [Fact]
    public void Gems_raise_the_stats_of_a_hero_who_wears_them()
    {
        (player.gems[2], player.gems[5], gold.currentCapacity) = (1, 2, 79);
        Assert.True(GemWorkshop.InsertGem(player, item, 3, Fire));
        Assert.False(GemWorkshop.InsertGem(player, item, 3, Fire)); // no such gem left
        Assert.True(GemWorkshop.InsertGem(player, item, 6, Earth));
        Assert.False(GemWorkshop.InsertGem(player, item, 6, Earth)); // no socket left
        Assert.Equal((0u, 1u), (player.gems[2], player.gems[5]));
        // The hero has 1 of each element and the item adds 100, hence 101. The level 3 gem adds 7
        // to Fire and the level 6 gem 10 to Earth.
        Assert.Equal([108u, 101, 101, 111, 101], player.stats);

        Assert.True(GemWorkshop.RemoveGem(player, item, 0)); // 40 gold
        // The gem behind the removed one moves up, so the level 6 gem is now in socket 0.
        Assert.Equal((6u, 0u), (item.gems[0].level, item.gems[1].level));
        Assert.Equal([101u, 101, 101, 111, 101], player.stats);
        Assert.Equal((1u, 39u), (player.gems[2], gold.currentCapacity));
        Assert.False(GemWorkshop.RemoveGem(player, item, 0)); // too little gold
        gold.currentCapacity = 40;
        Assert.False(GemWorkshop.RemoveGem(player, item, 1)); // nothing in it
        Assert.True(GemWorkshop.RemoveGem(player, item, 0));
        Assert.Equal((2u, 0u, 101u), (player.gems[5], gold.currentCapacity, player.stats[3]));
    }

    [Theory]
    [InlineData(3u, 3u, 2200u, true)]
    [InlineData(3u, 2u, 2200u, false)]
    [InlineData(3u, 3u, 2199u, false)]
    [InlineData(11u, 3u, 21_000u, true)]
    [InlineData(12u, 9u, 99_000u, false)] // there is no better one
    public void Three_gems_make_a_better_one(uint level, uint count, uint stock, bool isPossible)
    {
        (player.gems[level - 1], gold.currentCapacity) = (count, stock);
        Assert.Equal(isPossible, GemWorkshop.UpgradeGem(player, level));
        // A refused upgrade must take neither gems nor gold. A successful one uses up exactly what
        // the row supplies, so both end at 0.
        Assert.Equal(isPossible ? (0u, 0u) : (count, stock), (player.gems[level - 1], gold.currentCapacity));
        if (!isPossible) return;
        Assert.Equal(1u, player.gems[level]);
        Assert.Equal(level + 1, player.rules.GetQuest(Quest.Type.General, Quest.Id.JewelFreak).currentValue);
    }

    [Fact]
    public void Nothing_goes_without_a_gem_mine()
    {
        (player.gems[0], gold.currentCapacity) = (9, 9999);
        // Goes straight to the item, past the workshop, so that RemoveGem has a gem to take and
        // the closed mine is what stops it.
        item.InsertGem(2, Fire);
        player.playerWorld.generators[(int)PlayerWorld.ResourceType.Gem].level = 0;
        Assert.False(GemWorkshop.RemoveGem(player, item, 0));
        Assert.False(GemWorkshop.InsertGem(player, item, 1, Fire));
        Assert.False(GemWorkshop.UpgradeGem(player, 1));
    }
}
