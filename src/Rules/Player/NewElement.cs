namespace Quenmara;

/// <summary>The badges that show the player what is new. An item's or a card's own mark stays with it.</summary>
public sealed class NewElement(Player player) : IStringEncodable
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

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    /// <summary>Works out every badge of a player that was just loaded.</summary>
    public void SetNotifications() { }

    public void OnLevelUp(uint newLevel) { }

    public void OnAddItem() { }

    public void OnAddMinionCard() { }

    public void OnAddGem(uint gemLevel) { }

    public void OnNewsCheck(uint lastGlobalNewsId) { }

    public void OnQuestsCheck(DateTime now) { }

    public void OnInboxContentChange() { }

    public void OnNewsLoaded() { }

    public void OnQuestsDailyLoaded() { }

    public void OnQuestsWeeklyLoaded() { }

    public void OnQuestsMonthlyLoaded() { }

    public void OnQuestsGeneralLoaded() { }

    public void OnLevelUnlocksLoaded() { }

    public void OnSkinsLoaded() { }

    public void OnHeroProfileInventoryExit() { }

    public void OnHeroProfileMinionsExit() { }

    public void OnHeroProfileGemsExit() { }
}
