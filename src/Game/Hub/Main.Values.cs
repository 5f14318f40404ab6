/*
 * Keeps the bar's numbers, timers and badges in step with the player's state. ShowValues sets the
 * picture of the level and makes the next round write diamonds and energy again; Refresh does the
 * ordinary round, writing numbers only when they have changed but setting most badges and the
 * timers afresh. The badge of the city or regions button is the exception: it needs an update of
 * the generators and so waits for an interval unless forced. Refresh hands one reading of the
 * clock to its timed checks, so that they agree on the moment.
 */
using System.Globalization;

namespace Quenmara;

/// <summary>The bar's numbers, timers and badges.</summary>
public sealed partial class Main
{
    const uint MaxEnergyCount = 999;
    const uint MaxDiamondCount = 999;
    /// <summary>
    /// The store's badge shows from 100 tokens of either kind; 60 of one and 60 of the other don't
    /// count together.
    /// </summary>
    const uint TokensForSummon = 100;

    // What stands there now; a text is written anew only when its value has changed.
    uint? levelValue, diamondKey, energyKey;

    PlayerWorld world => player.playerWorld;

    void ShowValues()
    {
        // Null equals no amount, so both texts are written again even if the amounts are the same
        // as before.
        diamondKey = energyKey = null;
        heroLevelImage.Picture = gameManager.resourceManager.uiResources.GetValueOrDefault(
            "Level" + (player.heroLevel / ResourceManager.LevelsPerLevelImage).ToString(CultureInfo.InvariantCulture));
        RefreshSwitchModeNotifications(Now, force: true);
        Refresh();
    }

    void Refresh()
    {
        var now = Now;
        // While this is set the three numbers stand still, but badges and timers go on. The old
        // values stay remembered, so the first round after it writes what has changed meanwhile.
        if (!gameManager.rules.mainValuesRebuiltBlocked)
        {
            LoadLevelValue();
            LoadDiamondValue();
            LoadEnergyValue();
        }
        RefreshMainNotifications();
        RefreshSwitchModeNotifications(now, force: false);
        RefreshPeriodicalChest(now);
        RefreshDailyReward(now);
        player.newElement.OnQuestsCheck(now);
    }

    void LoadLevelValue()
    {
        if (levelValue == player.heroLevel) return;
        levelValue = player.heroLevel;
        // Level 12 reads 12' while saving is forbidden. levelValue holds the level alone, so code
        // that switches saving must set it to null, as OnChatButton does, or the mark stays as it
        // was.
        heroLevel.Text = player.heroLevel.ToString(CultureInfo.InvariantCulture) + (player.IsForbiddenSavePlayer ? "'" : "");
    }

    void LoadDiamondValue()
    {
        if (diamondKey == player.diamond) return;
        diamondKey = player.diamond;
        diamonds.value.Text = NumberUtil.NumberToStringWithMaximum(player.diamond, MaxDiamondCount);
    }

    void LoadEnergyValue()
    {
        if (energyKey == player.energy) return;
        energyKey = player.energy;
        energy.value.Text = NumberUtil.NumberToStringWithMaximum(player.energy, MaxEnergyCount);
    }

    void RefreshMainNotifications()
    {
        var (news, advisor) = (player.newElement, gameManager.advisorManager);
        bool isTutorialCompleted = advisor.IsTutorialCompleted();
        heroProfileButton.badge.Active = news.heroProfileInventoryNotification || news.heroProfileMinionsNotification || news.heroProfileGemsNotification;
        skinsButton.badge.Active = news.skinsNotification && advisor.IsHeroProfileInventoryItemEquipped();
        inboxButton.badge.Active = isTutorialCompleted && (news.newsNotification || news.inboxNotification);
        questsButton.badge.Active = isTutorialCompleted
            && (news.questsDailyNotification || news.questsWeeklyNotification || news.questsMonthlyNotification || news.questsGeneralNotification);
        levelButton.badge.Active = isTutorialCompleted && news.levelUnlocksNotification;
        storeButton.badge.Active = isTutorialCompleted
            && (player.minionInfo.normalSummonToken >= TokensForSummon || player.minionInfo.specialSummonToken >= TokensForSummon);
    }

    /// <summary>Only the shown one of the two buttons is looked after, once a second: it makes the generators catch up.</summary>
    void RefreshSwitchModeNotifications(DateTime now, bool force)
    {
        if (cityButton.Active)
        {
            if (!gameManager.advisorManager.IsSkinsCompleted()) cityButton.badge.Active = false;
            else if (force || now >= world.cityLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds))
            {
                // Brings the generators up to now first, since the check below asks what is ready.
                world.UpdateCityGeneratorCapacities(now);
                cityButton.badge.Active = IsAnythingToCollect(now);
            }
        }
        else if (!gameManager.advisorManager.IsBuildQuarryCompleted()) regionsButton.badge.Active = false;
        else if (force || now >= world.regionsLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds))
        {
            world.UpdateVpGeneratorCapacity(now);
            regionsButton.badge.Active = world.IsVpWheelSpinFree(now) || world.IsVpReady(now) || world.IsWarSummaryToConsume() || player.minionInfo.AnyRecruitPossibleToClaim(now);
        }
    }

    bool IsAnythingToCollect(DateTime now)
    {
        foreach (var generator in world.generators)
        {
            // For a generator that isn't storaged the || ends the test early, so storages isn't
            // indexed by its resource type.
            bool hasRoom = !generator.IsStoraged() || !world.storages[(int)generator.resourceType].IsFull();
            if (generator.level > 0 && hasRoom && world.IsResourceReady(now, generator.resourceType)) return true;
        }
        return false;
    }

    void RefreshPeriodicalChest(DateTime now)
    {
        bool isReady = gameManager.chestManager.IsPeriodicalChestReady(now);
        // Either the button can be pressed and bears its label, or the timer shows the time left;
        // the badge also waits for the end of the tutorial.
        periodicalChestButton.Enabled = periodicalChestButton.label.Active = isReady;
        periodicalChestButton.badge.Active = isReady && gameManager.advisorManager.IsTutorialCompleted();
        periodicalChestTimer.Active = !isReady;
        if (!isReady) periodicalChestTimer.Show(player.nextPeriodicalChest - now);
    }

    void RefreshDailyReward(DateTime now)
    {
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        // With streakRewardDay at 100, day 100 is not ready and the timer runs towards day 101;
        // once the day is 101, 100 < 101 makes it ready.
        bool isReady = player.dailyReward.streakRewardDay < day;
        dailyButton.badge.Active = isReady && gameManager.advisorManager.IsTutorialCompleted();
        dailyRewardTimer.Active = !isReady;
        if (!isReady) dailyRewardTimer.Show(DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1) - now);
    }
}
