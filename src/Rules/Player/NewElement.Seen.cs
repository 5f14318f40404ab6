/*
 * Takes badges away once the player has looked at what they announce, and asks for a delayed save.
 * The Loaded methods go through Clear, which drops a badge together with its saved byte. The Exit
 * methods wipe the marks that light the inventory, minion and gem badges, while the Remove methods
 * drop a single mark and work the badge out again.
 */
namespace Quenmara;

// What the player has looked at.
public sealed partial class NewElement
{
    public void OnNewsLoaded() => Clear(ref newsNotification, ref news);

    public void OnQuestsDailyLoaded() => Clear(ref questsDailyNotification, ref dailyQuests);

    public void OnQuestsWeeklyLoaded() => Clear(ref questsWeeklyNotification, ref weeklyQuests);

    public void OnQuestsMonthlyLoaded() => Clear(ref questsMonthlyNotification, ref monthlyQuests);

    public void OnQuestsGeneralLoaded() => Clear(ref questsGeneralNotification, ref generalQuests);

    public void OnLevelUnlocksLoaded() => Clear(ref levelUnlocksNotification, ref levelUnlocks);

    public void OnSkinsLoaded() => Clear(ref skinsNotification, ref skins);

    public void OnHeroProfileInventoryExit()
    {
        if (!heroProfileInventoryNotification) return;
        foreach (var item in player.inventoryItems) item.isNew = 0;
        equipmentSlots.Clear();
        heroProfileInventoryNotification = false;
        player.rules.OnItemsChanged();
        player.rules.saves.SaveDelayed();
    }

    public void OnHeroProfileMinionsExit()
    {
        if (!heroProfileMinionsNotification) return;
        foreach (var card in player.minionInfo.poolCards) card.isNew = false;
        heroProfileMinionsNotification = false;
        player.rules.OnCardsChanged();
        player.rules.saves.SaveDelayed();
    }

    /// <summary>
    /// The card stays in the pool and loses only its mark. The badge remains lit while another card
    /// is new.
    /// </summary>
    public void RemoveMinion(PlayerMinionCard card)
    {
        card.isNew = false;
        SetHeroProfileMinionsNotification();
        player.rules.saves.SaveDelayed();
    }

    public void OnHeroProfileGemsExit()
    {
        if (!heroProfileGemsNotification) return;
        gemLevels.Clear();
        heroProfileGemsNotification = false;
        player.rules.saves.SaveDelayed();
    }

    public void RemoveGem(uint gemLevel)
    {
        // A level that isn't listed is simply ignored. One entry stands for all new gems of its
        // level, since OnAddGem doesn't list a level twice.
        gemLevels.Remove((byte)gemLevel);
        SetHeroProfileGemsNotification();
        player.rules.saves.SaveDelayed();
    }

    public void RemoveEquipmentSlot(Item.Slot slot)
    {
        // The badge can outlive the last slot, because a new item in the inventory lights it as
        // well.
        equipmentSlots.Remove((byte)slot);
        SetHeroProfileInventoryNotification();
        player.rules.saves.SaveDelayed();
    }

    /// <summary>
    /// Flag and byte come by reference so that they fall together; a byte left at 1 would light the
    /// badge again at the next load.
    /// </summary>
    void Clear(ref bool notification, ref byte saved)
    {
        if (!notification) return;
        (notification, saved) = (false, 0);
        player.rules.saves.SaveDelayed();
    }
}
