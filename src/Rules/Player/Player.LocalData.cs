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
    void LoadLocalData(PlayerData? localPlayerData)
    {
        bestItems = new uint[(int)Item.Slot.Count];
        if (localPlayerData == null) return;
        if (localPlayerData.userId == userId) playerWorld.VpWheelExtraSpin = localPlayerData.vpWheelExtraSpin;
        combatLoadingTip = localPlayerData.combatLoadingTip;
        pvpInfo.combatLobbyTip = localPlayerData.combatLobbyTip;
        pvpInfo.currentDifficulty = localPlayerData.currentBotDifficulty;
        if (localPlayerData.storyModeExtraRewards.Count > 0) storyInfo.extraRewards = localPlayerData.storyModeExtraRewards;
        gadabout.lastActive = DateUtil.SecondsToDateTime(localPlayerData.lastActive);
        if (localPlayerData.guideLastActiveDays.Length == guide.lastActiveDays.Length) guide.lastActiveDays = localPlayerData.guideLastActiveDays;
        if (localPlayerData.lastRecruitClaimTime > 0) minionInfo.lastRecruitClaimTime = DateUtil.SecondsToDateTime(localPlayerData.lastRecruitClaimTime);
        if (localPlayerData.bestItems.Length == bestItems.Length) bestItems = localPlayerData.bestItems;
        rndHash = localPlayerData.rndHash;
    }
}
