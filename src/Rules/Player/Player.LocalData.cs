/*
 * Stores and restores what only the device remembers, such as tips, bot difficulty and best items.
 * SaveLocalData gathers it from the models and hands it to saves, while LoadLocalData puts it back
 * once Player.Load has made those models. Some values are checked first, and a model keeps its own
 * where the stored one doesn't fit.
 */
namespace Quenmara;

// What lives on the device only.
public sealed partial class Player
{
    public PlayerData SaveLocalData()
    {
        var data = new PlayerData(rules.languageManager.language, rndHash)
        {
            domain = GetDomain(),
            userId = userId,
            appMode = rules.appMode,
            vpWheelArrowRotationAngle = playerWorld.vpWheelArrowRotate,
            vpWheelExtraSpin = playerWorld.VpWheelExtraSpin,
            combatLoadingTip = combatLoadingTip,
            combatLobbyTip = pvpInfo.combatLobbyTip,
            currentBotDifficulty = pvpInfo.currentDifficulty,
            storyModeExtraRewards = storyInfo.extraRewards,
            lastActive = DateUtil.DateTimeToSeconds(gadabout.lastActive),
            guideLastActiveDays = guide.lastActiveDays,
            lastRecruitClaimTime = DateUtil.DateTimeToSeconds(minionInfo.lastRecruitClaimTime),
            bestItems = bestItems,
        };
        rules.saves.StorePlayer(data);
        return data;
    }

    /// <summary>Into models that were just made.</summary>
    void LoadLocalData(PlayerData? data)
    {
        // Starts at zero for each slot. If nothing better follows, Load sees the zeros and calls
        // PrepareBestItems.
        bestItems = new uint[(int)Item.Slot.Count];
        if (data == null) return;
        // The extra spin goes only to the user it was stored for.
        if (data.userId == userId) playerWorld.VpWheelExtraSpin = data.vpWheelExtraSpin;
        combatLoadingTip = data.combatLoadingTip;
        pvpInfo.combatLobbyTip = data.combatLobbyTip;
        pvpInfo.currentDifficulty = data.currentBotDifficulty;
        if (data.storyModeExtraRewards.Count > 0) storyInfo.extraRewards = data.storyModeExtraRewards;
        gadabout.lastActive = DateUtil.SecondsToDateTime(data.lastActive);
        if (data.guideLastActiveDays.Length == guide.lastActiveDays.Length) guide.lastActiveDays = data.guideLastActiveDays;
        if (data.lastRecruitClaimTime > 0) minionInfo.lastRecruitClaimTime = DateUtil.SecondsToDateTime(data.lastRecruitClaimTime);
        // An array made for another number of slots is passed over, since PrepareBestItems indexes
        // it by slot.
        if (data.bestItems.Length == bestItems.Length) bestItems = data.bestItems;
        rndHash = data.rndHash;
    }
}
