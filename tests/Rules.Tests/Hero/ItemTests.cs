/*
 * Checks the item itself: its saved text, the effect and order of its gems, and its sort order.
 * Decode turns a text into an item, and the tests compare either the fields or the text that comes
 * out again. The fields of the text are tied to their positions, so a change of order would
 * misread items already saved.
 */
using static Quenmara.Element.ElementType;

namespace Quenmara.Tests;

public sealed class ItemTests
{
    /// <summary>
    /// Slot, rarity, set and level come first; five stats, health, critical values, socket count
    /// and two gems end the text. Here 32 holds critical chance 3 and critical damage 2, and 3/4 is
    /// a gem of level 3 and type Water. For an amulet the field of the critical values holds its
    /// bonuses instead.
    /// </summary>
    const string Breastplate = "0|1|2|9|1|369|277|277|277|277|1650|32|1|3/4:0/0";

    [Theory]
    [InlineData(Breastplate)]
    [InlineData("4|2|0|12|0|1|2|3|4|5|900|242293|0|0/0:0/0")] // wood 25 %, stone 30 %
    [InlineData("4|2|0|12|0|1|2|3|4|5|900|0|0|0/0:0/0")]      // an amulet without a bonus
    [InlineData("6|4|4|50|0|1|2|3|4|5|90000|10|2|12/0:1/3")]
    public void Saved_items_come_back_to_the_letter(string text)
    {
        var item = Decode(text);
        Assert.Equal(text, item.EncodeAsString(0));
        // At another depth of nesting the text looks different, so it is compared with its own
        // second encoding and not with the row.
        Assert.Equal(item.EncodeAsString(1), Decode(item.EncodeAsString(1), 1).EncodeAsString(1));
    }

    [Fact]
    public void A_saved_item_says_what_it_is()
    {
        var item = Decode(Breastplate);
        Assert.Equal((Item.Slot.Torso, Item.Rarity.Uncommon, 2u, 9u), (item.slot, item.rarity, item.setId, item.level));
        Assert.Equal((1650u, 3u, 2u, 1u), (item.healthPoints, item.criticalChance, item.criticalDamage, item.socketCount));
        Assert.Equal((3u, Water), (item.gems[0].level, item.gems[0].type));
        Assert.Equal("9|1", item.EncodeAsStringForLogCombat());

        var amulet = Decode("4|2|0|12|0|1|2|3|4|5|900|242293|0|0/0:0/0");
        Assert.Equal(
            [(Item.RewardBonusType.Wood, 25u), (Item.RewardBonusType.Stone, 30u)], amulet.rewardBonus.Select(bonus => (bonus.type, bonus.value)));
    }

    /// <summary>
    /// Two gems are written even for an item without sockets.
    /// </summary>
    [Fact]
    public void A_fresh_item_can_be_saved() => Assert.Equal("0|0|0|0|0|0|0|0|0|0|0|0|0|0/0:0/0", new Item().EncodeAsString(0));

    [Theory]
    [InlineData("0|1|2")]
    [InlineData("0|1|2|x|1|369|277|277|277|277|1650|32|1|3/4:0/0")]
    [InlineData("0|1|2|9|1|369|277|277|277|277|1650|32|1|3/4:0/0:0/0")]
    public void Broken_texts_are_refused(string text) => Assert.ThrowsAny<Exception>(() => Decode(text));

    [Theory]
    [InlineData(0u, 300u)]
    [InlineData(1u, 321u)] // a gem of level 3: 7 %
    [InlineData(2u, 343u)] // twice: 343.47
    public void Gems_in_sockets_raise_their_element(uint socketCount, uint stat)
    {
        var item = new Item { stats = [100, 300, 100, 100, 100], socketCount = socketCount };
        // Both gems are filled in each row, so socketCount alone decides how many of them work.
        foreach (var gem in item.gems) (gem.level, gem.type) = (3, Wind);
        Assert.Equal((stat, 100u), (item.GetStat(Wind), item.GetStat(Fire)));
        // The total leaves gems out: 300 and four times 100.
        Assert.Equal(700u, item.GetTotalStats());
    }

    [Fact]
    public void Gems_stay_in_front_of_empty_sockets()
    {
        var item = new Item { socketCount = 2 };
        item.InsertGem(3, Fire);
        Assert.True(item.HasAnyEmptySocket());
        item.InsertGem(5, Earth);
        Assert.False(item.HasAnyEmptySocket());
        item.RemoveGem(0);
        // Level 0 marks an empty socket. Its type stays behind and means nothing.
        Assert.Equal([(5u, Earth), (0u, Earth)], item.gems.Select(gem => (gem.level, gem.type)));
        Assert.False(new Item().HasAnyEmptySocket());
    }

    [Fact]
    public void The_newest_and_best_items_are_the_greatest()
    {
        // Newness decides first, then level, then rarity; after these the lower set is the
        // greater, and last comes the slot, with Belt above Ring. Each neighbouring pair tests one
        // of these steps, such as level 9 Common above level 8 Legendary.
        Item[] ascending =
        [
            new() { level = 8, rarity = Item.Rarity.Legendary },
            new() { level = 9, setId = 4 },
            new() { level = 9, setId = 1, slot = Item.Slot.Ring },
            new() { level = 9, setId = 1, slot = Item.Slot.Belt },
            new() { level = 9, rarity = Item.Rarity.Magic, setId = 4 },
            new() { level = 1, isNew = 1 },
        ];
        // The sort is stable and starts from the reverse order, so two neighbours that wrongly
        // compare as equal would stay reversed and fail.
        Assert.Equal(ascending, ascending.Reverse().Order());
        Assert.Equal(0, new Item().CompareTo(new Item()));
    }

    static Item Decode(string text, uint levelInHierarchy = 0)
    {
        var item = new Item();
        item.DecodeFromString(text, levelInHierarchy);
        return item;
    }
}
