/*
 * Checks the badges that tell a player of something new: what raises them, what clears them, how
 * they are saved and when they ask for a save. Most tests act on the badges of one player, made
 * anew for each test, whose save requests are counted by a recorder. Gem levels and equipment
 * slots are kept as lists, the other marks as single flags. Raising the profile badges from loaded
 * lists takes a call of SetNotifications.
 */
namespace Quenmara.Tests;

public sealed class NewElementTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly NewElement badges;

    public NewElementTests()
    {
        player = HeroPlayer.Create(saves: saves);
        badges = player.newElement;
    }

    [Theory]
    [InlineData("||0|0|0|0|0|0|0")]
    [InlineData("2:5|4|1|0|1|0|1|0|1")]
    public void Badges_are_saved(string text)
    {
        var read = new NewElement(player);
        read.DecodeFromString(text, 0);
        Assert.Equal(text, read.EncodeAsString(0));
        read.SetNotifications();
        // Gem levels are the first field and slots the second. In both rows they are either both
        // empty or both filled, so the first character of the text tells what both badges must
        // show.
        Assert.Equal(text[0] != '|', read.heroProfileGemsNotification && read.heroProfileInventoryNotification);
        bool[] marks =
        [
            read.newsNotification, read.questsDailyNotification, read.questsWeeklyNotification, read.questsMonthlyNotification,
            read.questsGeneralNotification, read.levelUnlocksNotification, read.skinsNotification,
        ];
        // The seven fields after the two lists are compared by position, so the order of marks
        // above has to follow the order in which they are saved.
        Assert.Equal(text.Split('|')[2..].Select(mark => mark == "1"), marks);
    }

    [Theory]
    [InlineData(9u, "", false, true)] // levels unlock something nearly always
    [InlineData(10u, "5", false, true)]
    [InlineData(11u, "", true, true)]
    [InlineData(19u, "", false, false)]
    public void A_level_shows_what_it_opens(uint level, string slots, bool isSkin, bool isUnlock)
    {
        badges.OnLevelUp(level);
        Assert.Equal(
            (slots, isSkin, isUnlock), (string.Join(' ', badges.equipmentSlots), badges.skinsNotification, badges.levelUnlocksNotification));
        // Only a new slot raises the inventory badge: level 11 opens a skin and leaves this badge
        // off.
        Assert.Equal(slots != "", badges.heroProfileInventoryNotification);
    }

    [Fact]
    public void What_the_player_has_seen_is_new_no_more()
    {
        var item = new Item { isNew = 1 };
        player.inventoryItems.Add(item);
        badges.OnHeroProfileInventoryExit();
        Assert.Equal(1, item.isNew); // the list hasn't shown it
        badges.SetNotifications();
        badges.OnHeroProfileInventoryExit();
        Assert.Equal((0, false), (item.isNew, badges.heroProfileInventoryNotification));
        // Level 10 brings slot 5 and raises the badge by itself, so this exit clears the slot
        // without another SetNotifications.
        badges.OnLevelUp(10);
        badges.OnHeroProfileInventoryExit();
        Assert.Empty(badges.equipmentSlots);

        player.AddGem(3, forceNotificationsDisabled: false);
        player.AddGem(3, forceNotificationsDisabled: false);
        Assert.True(badges.heroProfileGemsNotification);
        // The level was added twice, yet one removal clears the badge: a level is either new or
        // not, however many gems of it came in.
        badges.RemoveGem(3);
        Assert.False(badges.heroProfileGemsNotification);

        // With notifications disabled the gem still arrives but raises no badge. The same level
        // added normally afterwards does raise one, which the exit then clears together with the
        // list.
        player.AddGem(3, forceNotificationsDisabled: true);
        Assert.False(badges.heroProfileGemsNotification);
        player.AddGem(3, forceNotificationsDisabled: false);
        badges.OnHeroProfileGemsExit();
        Assert.Equal((false, 0), (badges.heroProfileGemsNotification, badges.gemLevels.Count));
    }

    [Fact]
    public void Whatever_the_player_looks_at_is_saved_as_seen()
    {
        // Each of the nine fields holds something, so each of the nine looks below has exactly one
        // thing to clear.
        badges.DecodeFromString("3|5|1|1|1|1|1|1|1", 0);
        badges.SetNotifications();
        Action[] looks =
        [
            () => badges.RemoveGem(3), () => badges.RemoveEquipmentSlot((Item.Slot)5), badges.OnNewsLoaded, badges.OnQuestsDailyLoaded, badges.OnQuestsWeeklyLoaded,
            badges.OnQuestsMonthlyLoaded, badges.OnQuestsGeneralLoaded, badges.OnLevelUnlocksLoaded, badges.OnSkinsLoaded,
        ];
        foreach (var (i, look) in looks.Index())
        {
            look();
            // Each look must ask for one save of its own. The index starts at 0, so after the
            // first look the count is 1 and after the last it is 9.
            Assert.Equal(i + 1, saves.delayedCount);
        }
        Assert.Equal("||0|0|0|0|0|0|0", badges.EncodeAsString(0));
        Assert.False(badges.heroProfileGemsNotification || badges.heroProfileInventoryNotification);
    }

    [Fact]
    public void News_and_quests_are_announced_once()
    {
        badges.OnNewsCheck(5);
        badges.OnNewsLoaded();
        badges.OnNewsCheck(5);
        // The first check and the look ask for one save each. The second check brings number 5
        // again, which lastNews already holds, so it raises no badge and asks for nothing.
        Assert.Equal((false, 5u, 2), (badges.newsNotification, player.lastNews, saves.delayedCount));

        badges.OnQuestsCheck(Now.AddDays(7));
        badges.OnQuestsCheck(Now.AddDays(7));
        // Seven days on there is a new day and a new week but still the same month. The two calls
        // together bring the count of saves from 2 to 4.
        Assert.Equal((true, true, false, 4), (badges.questsDailyNotification, badges.questsWeeklyNotification, badges.questsMonthlyNotification, saves.delayedCount));
        badges.OnQuestsCheck(Now.AddMonths(2));
        Assert.True(badges.questsMonthlyNotification);
    }
}
