/*
 * Moves victory points into the region whose battle is on, which passes what it accepts to the
 * player's ranking. Passive points gather in vpGenerator, which is brought up to now before they
 * are read; collecting hands them over, empties the generator and restarts its span. Duel points
 * bypass it: GetActiveVpAfterCombat works them out and CollectActiveVp books them.
 */
namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>What a collection would give now.</summary>
    public uint TryCollectPassiveVp(DateTime now)
    {
        vpGenerator.UpdateCurrentCapacity(now);
        return GetPlayerVp(1) + vpGenerator.refFriendCapacity;
    }

    /// <summary>Tells how much it gave. The region may take less.</summary>
    public uint CollectPassiveVp(DateTime now, uint collectBonusMultiplier, bool omitSaveSync)
    {
        vpGenerator.UpdateCurrentCapacity(now);
        // Both amounts are read before ZeroCapacity and the restart change the generator that they
        // come from.
        uint playerVp = GetPlayerVp(collectBonusMultiplier);
        uint refFriendVp = collectBonusMultiplier * vpGenerator.refFriendCapacity;
        GetBattleRegion(now).AddPassiveVp(now, player.ranking, playerVp, refFriendVp);
        vpGenerator.ZeroCapacity();
        RestartVpGenerator(now);
        // Quests count the player's own part; the friends' points are left out.
        player.rules.questManager.OnAcquireVp(now, playerVp);
        player.rules.saves.SaveDelayed();
        // The parent's share is worked out from both parts. omitSaveSync skips this call alone,
        // and the delayed save is still requested.
        if (!omitSaveSync) PassVpToParent(nameof(CollectPassiveVp), playerVp + refFriendVp);
        return playerVp + refFriendVp;
    }

    public void CollectPassiveVpFromQuest(DateTime now, uint vpGained)
    {
        GetBattleRegion(now).AddPassiveVp(now, player.ranking, vpGained, 0);
        player.rules.questManager.OnAcquireVp(now, vpGained);
        player.rules.saves.SaveDelayed();
        PassVpToParent(nameof(CollectPassiveVpFromQuest), vpGained);
    }

    /// <summary>What a duel gives, with all bonuses.</summary>
    public uint GetActiveVpAfterCombat(CombatManager.CombatResult pvpResult, BotPvp.Difficulty difficulty)
    {
        decimal vp = warRoom.GetBoostedVp(VpGenerator.ActiveVp[(int)pvpResult, (int)difficulty]);
        var bonus = player.rewardBonus[0];
        // A bonus value of 20 turns 150 points into 150 * 120 / 100 = 180; the cast then drops any
        // fraction.
        if (bonus.type == Item.RewardBonusType.XpVp) vp = vp * (bonus.value + 100) / 100;
        return (uint)vp;
    }

    /// <summary>The caller saves.</summary>
    public void CollectActiveVp(DateTime now, uint vpGained) => GetBattleRegion(now).AddActiveVp(now, player.ranking, vpGained);

    /// <summary>The player who referred this one gets a share, through the server.</summary>
    public void PassVpToParent(string source, uint vpGained)
    {
        if (!player.CanSavePlayer(player.userId)) return;
        string share = VpGenerator.VpToParent(vpGained).ToString();
        player.rules.saves.SavePlayerSync(source, SavePlayerTask.PassVpToParent, share);
    }

    /// <summary>Referred friends have won points.</summary>
    public void AssignRefFriendVp(uint value)
    {
        vpGenerator.AddRefFriendVp(value);
        player.rules.saves.SaveDelayed();
    }

    public void SetVpGenerationBonus(DateTime now, uint bonusMultiplier)
    {
        // Settles the time up to now first, so that the new multiplier does not reach back over
        // it.
        vpGenerator.UpdateCurrentCapacity(now);
        vpGenerator.SetBonus(now, bonusMultiplier);
        player.rules.saves.SaveDelayed();
    }

    public bool IsVpGenerationBonusActive(DateTime now) => vpGenerator.IsBonusActive(now);

    /// <summary>It takes the points, whenever they were made.</summary>
    Region GetBattleRegion(DateTime now) => regions[(int)GetRegion(now)];

    /// <summary>The war room raises the player's own part only.</summary>
    uint GetPlayerVp(uint multiplier) =>
        (uint)warRoom.GetBoostedVp(multiplier * (vpGenerator.currentCapacity - vpGenerator.refFriendCapacity));

    /// <summary>
    /// The span's length follows from the war room's level at this call. For a new world, Load
    /// passes a time 300 seconds back, so the span starts there.
    /// </summary>
    void RestartVpGenerator(DateTime now)
    {
        vpGenerator.lastCollect = now;
        vpGenerator.activeUntil = now.AddHours(VpGenerator.GetMaxCapacityInHours(warRoom.level));
    }
}
