/*
 * Keeps the flags behind the badges, from the inventory to the level unlocks. Inventory, minions,
 * gems and inbox are worked out from marks: isNew on items and cards, the two lists here, and
 * unread messages. The other flags each have a saved byte that must change with them. On loading,
 * DecodeFromString fills the saved fields, and SetNotifications later derives the flags. During
 * play, methods such as OnLevelUp and OnQuestsCheck raise badges, and Clear and the Exit methods
 * take them down.
 */
namespace Quenmara;

/// <summary>The badges that show the player what is new. An item's or a card's own mark stays with it.</summary>
public sealed partial class NewElement(Player player) : IStringEncodable
{
    public readonly Player player = player;

    public bool heroProfileInventoryNotification;
    public bool heroProfileMinionsNotification;
    public bool heroProfileGemsNotification;
    public bool newsNotification;
    public bool inboxNotification;
    public bool questsDailyNotification;
    public bool questsWeeklyNotification;
    public bool questsMonthlyNotification;
    public bool questsGeneralNotification;
    public bool skinsNotification;
    public bool levelUnlocksNotification;

    /// <summary>The levels of gems that the player has not seen yet.</summary>
    public readonly List<byte> gemLevels = [];

    /// <summary>The <see cref="Item.Slot"/> values that were opened lately.</summary>
    public readonly List<byte> equipmentSlots = [];

    // The saved forms of badges, each 0 or 1.
    public byte news;
    public byte dailyQuests;
    public byte weeklyQuests;
    public byte monthlyQuests;
    public byte generalQuests;
    public byte levelUnlocks;
    public byte skins;

    /// <summary>
    /// The fields are written without names, so DecodeFromString has to read them in this very
    /// order. A field inserted in only one of the two methods would shift all that follow it.
    /// </summary>
    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(gemLevels.Select(level => (uint)level)).Add(equipmentSlots.Select(slot => (uint)slot))
        .Add((uint)news).Add((uint)dailyQuests).Add((uint)weeklyQuests).Add((uint)monthlyQuests).Add((uint)generalQuests)
        .Add((uint)levelUnlocks).Add((uint)skins).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        // Both lists are appended to, not replaced, so this expects an object that was just made,
        // as Player.LoadAccount passes one.
        gemLevels.AddRange(reader.ReadNumbers().Select(level => (byte)level));
        equipmentSlots.AddRange(reader.ReadNumbers().Select(slot => (byte)slot));
        news = (byte)reader.ReadNumber();
        dailyQuests = (byte)reader.ReadNumber();
        weeklyQuests = (byte)reader.ReadNumber();
        monthlyQuests = (byte)reader.ReadNumber();
        generalQuests = (byte)reader.ReadNumber();
        levelUnlocks = (byte)reader.ReadNumber();
        skins = (byte)reader.ReadNumber();
    }

    /// <summary>Works out every badge of a player that was just loaded.</summary>
    public void SetNotifications()
    {
        // The first four calls look at the player's items, cards and messages as well as the lists
        // here, so Player.Load gets to this only after those are loaded.
        SetHeroProfileInventoryNotification();
        SetHeroProfileMinionsNotification();
        SetHeroProfileGemsNotification();
        OnInboxContentChange();
        newsNotification = news != 0;
        questsDailyNotification = dailyQuests != 0;
        questsWeeklyNotification = weeklyQuests != 0;
        questsMonthlyNotification = monthlyQuests != 0;
        questsGeneralNotification = generalQuests != 0;
        levelUnlocksNotification = levelUnlocks != 0;
        skinsNotification = skins != 0;
    }

    /// <summary>
    /// Two things light this badge, a newly opened slot or a new item, so removing one of them may
    /// not put it out.
    /// </summary>
    public void SetHeroProfileInventoryNotification() =>
        heroProfileInventoryNotification = equipmentSlots.Count > 0 || player.inventoryItems.Exists(item => item.isNew != 0);

    public void SetHeroProfileMinionsNotification() =>
        heroProfileMinionsNotification = player.minionInfo.poolCards.Exists(card => card.isNew);

    public void SetHeroProfileGemsNotification() => heroProfileGemsNotification = gemLevels.Count > 0;

    /// <summary>
    /// The tests below ask for the exact level. That misses none, because Player.LevelUp raises the
    /// hero by one level and reports each in turn.
    /// </summary>
    public void OnLevelUp(uint newLevel)
    {
        // The place in the list is the slot, and the value there is the level that opens it. If
        // the list began 1, 4, 9, level 4 would give slot 1, and level 5 would give -1, no slot.
        int slot = ItemManager.ItemSlotReq.IndexOf(newLevel);
        if (slot >= 0)
        {
            equipmentSlots.Add((byte)slot);
            heroProfileInventoryNotification = true;
            player.rules.OnItemsChanged();
        }
        // The byte is set along with the flag because SetNotifications rebuilds the flag from it;
        // the flag alone would be gone after the next load.
        if (Skin.SkinDescs.Any(desc => desc.minLevel == newLevel)) (skinsNotification, skins) = (true, 1);
        if (LevelUnlockManager.LevelUnlocksConfig.Any(config => config.level == newLevel)) (levelUnlocksNotification, levelUnlocks) = (true, 1);
    }

    /// <summary>
    /// Raises the flag only. After a load the badge depends on the item's own isNew, which is not
    /// set here.
    /// </summary>
    public void OnAddItem() => heroProfileInventoryNotification = true;

    public void OnAddMinionCard() => heroProfileMinionsNotification = true;

    public void OnAddGem(uint gemLevel)
    {
        // Two new gems of level 3 share one entry, so a single RemoveGem(3) covers both.
        if (!gemLevels.Contains((byte)gemLevel)) gemLevels.Add((byte)gemLevel);
        heroProfileGemsNotification = true;
    }

    /// <summary>The server has told its newest news.</summary>
    public void OnNewsCheck(uint lastGlobalNewsId)
    {
        // Only a higher number is news: with lastNews at 12, another 12 ends here, while 13 is
        // noted and lights the badge.
        if (player.lastNews >= lastGlobalNewsId) return;
        player.lastNews = lastGlobalNewsId;
        (newsNotification, news) = (true, 1);
        player.rules.newsRebuiltRequired = true;
        player.rules.saves.SaveDelayed();
    }

    /// <summary>Periods of quests end when their list is opened; the badge tells that one is due.</summary>
    public void OnQuestsCheck(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        uint[] expirations = player.questInfo.expirations;
        Raise(Quest.Type.Daily, ref questsDailyNotification, ref dailyQuests);
        Raise(Quest.Type.Weekly, ref questsWeeklyNotification, ref weeklyQuests);
        Raise(Quest.Type.Monthly, ref questsMonthlyNotification, ref monthlyQuests);

        void Raise(Quest.Type type, ref bool notification, ref byte saved)
        {
            // The day of expiry itself is already due: with an expiration of 200, day 199 returns
            // and day 200 raises the badge. One that is lit already is left alone, so repeated
            // checks don't ask for a save each time.
            if (notification || today < expirations[(int)type]) return;
            (notification, saved) = (true, 1);
            player.rules.saves.SaveDelayed();
        }
    }

    /// <summary>
    /// Counted afresh from the messages, so the inbox needs no saved byte; it has to be called
    /// whenever a message comes, goes or is read.
    /// </summary>
    public void OnInboxContentChange() => inboxNotification = player.messages.Values.Any(message => !message.read);
}
