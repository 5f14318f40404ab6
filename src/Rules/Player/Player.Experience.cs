namespace Quenmara;

public sealed partial class Player
{
    /// <summary>Whether the player has won that many story combats after those of the tutorial, judged by experience.</summary>
    public bool WonAfterTutorialStoryCombats(uint count) =>
        xp >= Experience.XpFromCombat[(int)CombatManager.CombatResult.Win] * (count + AdvisorManager.InTutorialStoryCombatCount);

    public void RemoveOldXpBonuses(DateTime now)
    {
        int count = xpBonuses.Count;
        MultiplierSlotBonus.CleanUp(xpBonuses, now);
        if (xpBonuses.Count < count) rules.saves.SaveDelayed();
    }

    public decimal GetXpMultiplier(DateTime now)
    {
        RemoveOldXpBonuses(now);
        return MultiplierSlotBonus.GetMultiplier(xpBonuses, now) / (decimal)SlotBonus.Unit;
    }

    public uint GetXpAfterCombat(DateTime now, CombatManager.CombatResult combatResult, bool mandatory)
    {
        uint baseXp = storyInfo.IsRiftChapter()
            ? storyInfo.riftInfo.GetXpFromCombat(combatResult, mandatory)
            : Experience.XpFromCombat[(int)combatResult];
        decimal gained = baseXp * GetXpMultiplier(now);
        if (rewardBonus[0].type == Item.RewardBonusType.XpVp) gained = gained * (rewardBonus[0].value + 100) / 100;
        return Math.Min((uint)gained, Experience.GetMaxXp() - xp);
    }

    /// <summary>Tells whether the hero rose by a level. A gain over several levels leaves the others to the next calls.</summary>
    public bool AddXp(uint xpGained)
    {
        if (heroLevel >= Experience.MaxLevel) return false;
        xp += xpGained;
        uint level = Experience.GetLevelFromXp(xp);
        if (level <= heroLevel) return false;
        LevelUp();
        if (level == Experience.MaxLevel) xp = Experience.GetMaxXp();
        return true;
    }

    public void LevelUp()
    {
        heroLevel++;
        newElement.OnLevelUp(heroLevel);
        rules.OnResourcesChanged(); // the city hall may grow with the hero
        rules.reports.OnLevelUp(heroLevel);
        rules.reports.LogMessage(rndHash, LevelUpMessage, heroLevel);
    }
}
