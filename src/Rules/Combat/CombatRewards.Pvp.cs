namespace Quenmara;

/// <summary>What duels give: victory points, chests after every few, stamina and recruits.</summary>
public sealed partial class CombatRewards
{
    public uint vpGained;

    /// <summary>Of the day's region, from 0 to 10, and the way to the next one in percent.</summary>
    public (uint rank, uint progress) regionRankBefore, regionRankAfter;

    /// <summary>Duels since the last chest, before this one, and whether this one brought the next.</summary>
    public uint combatsBefore, winsBefore;

    public bool isCombatChestGained, isWinChestGained;
    public uint staminaGained;

    void PayPvp()
    {
        var difficulty = combat.GetDifficulty();
        PayVp(difficulty);
        PayChests();
        staminaGained = isGained ? StaminaGenerator.GetPvpReward(combat.combatResult, difficulty) : 0;
        if (staminaGained > 0) player.storyInfo.AddStamina(now, staminaGained);
        Pay(CommonReward.Type.RecruitToken, isGained ? MinionInfo.GetPvpReward(combat.combatResult, difficulty) : 0);
        if (isWinner && !rules.advisorManager.IsTutorialCompleted()) player.pvpInfo.OnStartCombat(); // in the tutorial only a win costs something
    }

    void PayVp(BotPvp.Difficulty difficulty)
    {
        regionRankBefore = regionRankAfter = GetRegionRank();
        if (!isGained) return;
        vpGained = player.playerWorld.GetActiveVpAfterCombat(combat.combatResult, difficulty);
        player.playerWorld.CollectActiveVp(now, vpGained);
        regionRankAfter = GetRegionRank();
    }

    (uint, uint) GetRegionRank() => (player.ranking.GetRegionRank(DateUtil.DateTimeToDaysExcludingMidnightTicks(now), out uint progress), progress);

    void PayChests()
    {
        var pvpInfo = player.pvpInfo;
        (combatsBefore, winsBefore) = (pvpInfo.combatWithoutChestCount, pvpInfo.winWithoutChestCount);
        if (isGained) isCombatChestGained = Count(ref pvpInfo.combatWithoutChestCount, ChestManager.NumberOfCombatsForChest, ChestManager.ChestTypeAfterNumberOfCombatsForChest);
        if (isWinner) isWinChestGained = Count(ref pvpInfo.winWithoutChestCount, ChestManager.NumberOfWinsForChest, ChestManager.ChestTypeAfterNumberOfWinsForChest);
    }

    bool Count(ref uint count, uint needed, ChestManager.ChestType chestType)
    {
        if (++count < needed) return false;
        count = 0;
        rules.chestManager.AddChest(chestType);
        return true;
    }
}
