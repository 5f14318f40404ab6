namespace Quenmara;

/// <summary>What the store sells: chests for gold, and minions for the tokens that quests and days pay.</summary>
public static class StoreGoods
{
    /// <summary>In tokens of either kind.</summary>
    public const uint SummonCost = 100;

    public static bool IsChestAffordable(Player player, ChestManager.ChestType chestType) =>
        player.GetGoldStorage().currentCapacity >= Gold.GetChestCost(player, chestType);

    /// <summary>Tells whether there was enough gold.</summary>
    public static bool BuyChest(DateTime now, Player player, ChestManager.ChestType chestType)
    {
        if (!player.GetGoldStorage().SubtractFromCapacity(Gold.GetChestCost(player, chestType))) return false;
        player.rules.OnResourcesChanged();
        player.rules.chestManager.AddChest(chestType);
        player.rules.questManager.OnBuyChest(now);
        Save(player);
        return true;
    }

    /// <summary>The store has two kinds: StoreNormal and StoreSpecial.</summary>
    public static bool IsSummonAffordable(Player player, MinionSummonManager.SummonType summonType) =>
        player.rules.advisorManager.IsTutorialCompleted() && GetTokens(player.minionInfo, summonType) >= SummonCost;

    /// <summary>Tells whether there were enough tokens. The tutorial's summons are only shown, so nothing is sold before its end.</summary>
    public static bool BuySummon(Player player, MinionSummonManager.SummonType summonType)
    {
        if (!player.rules.advisorManager.IsTutorialCompleted()) return false;
        ref uint tokens = ref GetTokens(player.minionInfo, summonType);
        if (tokens < SummonCost) return false;
        tokens -= SummonCost;
        player.rules.minionSummonManager.AddMinionsToSummon(summonType, 1, MinionSummonManager.SummonTypeCategory.Single);
        Save(player);
        return true;
    }

    static ref uint GetTokens(MinionInfo minionInfo, MinionSummonManager.SummonType summonType) =>
        ref summonType == MinionSummonManager.SummonType.StoreNormal ? ref minionInfo.normalSummonToken : ref minionInfo.specialSummonToken;

    static void Save(Player player)
    {
        player.rules.saves.SaveDelayed();
        player.SaveAtOnce("Store");
    }
}
