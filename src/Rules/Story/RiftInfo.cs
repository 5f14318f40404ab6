namespace Quenmara;

/// <summary>The rift that the player is in, and how hard the next ones will be.</summary>
public sealed partial class RiftInfo(Player player) : IStringEncodable
{
    /// <summary>Over how many won combats a rise of the player's power is spread.</summary>
    const uint ItemFlatteningLength = 8;

    const float MinimumLimitedPlayerPowerFactor = 0.9f;
    const uint CurrentLimitedPlayerPowerResolution = 1000;

    // How many percent easier the rifts get after one that was given up, and harder after one that was completed.
    const uint SpecialDifficultyModFactor = 3;
    const uint LargeDifficultyModFactor = 2;
    const uint SmallDifficultyModFactor = 1;
    const uint WonCombatCountForLargeUpgrade = 10;
    const uint WonCombatCountRequiredForSmallDowngrade = 2;
    const uint WonCombatCountRequiredForLargeDowngrade = 4;
    const uint InitialDifficultyMod = 5;
    const uint MaxDifficultyMod = 15;

    const uint MaxRewardLevel = 10;
    const uint ExtraXpFromMandatoryCombat = 20;
    const uint XpDiffBetweenCombats = 5;

    public readonly Player player = player;

    /// <summary>One of <see cref="StoryTileEnemy.ActiveRifts"/>.</summary>
    public uint currentRift;

    public uint currentRiftIndex;

    /// <summary>Which of the two orders the rifts are visited in.</summary>
    public uint currentScheme;

    /// <summary>What the enemies' strength follows from.</summary>
    public uint riftPower;

    /// <summary>In thousandths. Follows the real power with a delay; 0 before the first rift.</summary>
    public uint currentLimitedPlayerPower;

    /// <summary>The highest so far: what the player loses again doesn't count.</summary>
    public uint lastRealPlayerPower;

    /// <summary>The rises of power in the last won combats, oldest first.</summary>
    public readonly SecureUintVarArray realPlayerPowerDeltas = new(ItemFlatteningLength - 1);

    public uint wonCombatCount;
    public bool lastMandatoryCombatLost;

    /// <summary>How many percent the rift is below the player's power.</summary>
    public uint currentDifficultyMod;

    public uint currentRewardLevel;

    /// <summary>By <see cref="StoryTilePowerCrystal.Type"/>: gained in this rift, below 0 wrapped.</summary>
    public readonly SecureUintArray powerCrystalCount = new((uint)StoryTilePowerCrystal.Type.Count);

    /// <summary>The story screen is to offer a way out of the rift.</summary>
    public bool triggerSkipRift;

    public void GenerateNew()
    {
        uint realPower = BotRift.GetBotConfiguration(player);
        if (currentLimitedPlayerPower == 0)
        {
            currentLimitedPlayerPower = realPower * CurrentLimitedPlayerPowerResolution;
            lastRealPlayerPower = realPower;
            currentDifficultyMod = InitialDifficultyMod;
        }
        else
        {
            currentRiftIndex = GetNextRiftIndex((uint)StoryTileEnemy.ActiveRifts.Length, currentScheme, currentRiftIndex);
            if (currentRiftIndex == 0) currentScheme = 1 - currentScheme;
        }
        currentRift = StoryTileEnemy.ActiveRifts[currentRiftIndex];
        wonCombatCount = 0;
        lastMandatoryCombatLost = false;

        uint basePower = Math.Max(
            currentLimitedPlayerPower / CurrentLimitedPlayerPowerResolution, (uint)(realPower * MinimumLimitedPlayerPowerFactor));
        riftPower = (100 - currentDifficultyMod) * basePower / 100;
    }

    /// <summary>The first order takes one rift after another, the second leaps over one and then comes back for it.</summary>
    public static uint GetNextRiftIndex(uint activeRiftCount, uint currentScheme, uint currentRiftIndex)
    {
        uint next = currentRiftIndex + currentScheme + 1;
        return next < activeRiftCount ? next : (next + 1) % (currentScheme + 1);
    }

    /// <summary>After every combat of the rift but those of spells.</summary>
    public void OnAfterCombat(CombatManager.CombatResult combatResult, bool mandatoryCombat)
    {
        bool isWon = combatResult == CombatManager.CombatResult.Win;
        if (isWon)
        {
            FollowRealPlayerPower();
            wonCombatCount++;
        }
        if (mandatoryCombat) lastMandatoryCombatLost = !isWon;
    }

    public void OnComplete()
    {
        uint step = wonCombatCount < WonCombatCountForLargeUpgrade ? SmallDifficultyModFactor : LargeDifficultyModFactor;
        currentDifficultyMod = Math.Max(currentDifficultyMod, step) - step;
        currentRewardLevel = Math.Min(currentRewardLevel + 1, MaxRewardLevel);
    }

    public void OnReset()
    {
        uint step = wonCombatCount switch
        {
            _ when lastMandatoryCombatLost => SpecialDifficultyModFactor,
            >= WonCombatCountRequiredForLargeDowngrade => LargeDifficultyModFactor,
            >= WonCombatCountRequiredForSmallDowngrade => SmallDifficultyModFactor,
            _ => 0u,
        };
        currentDifficultyMod = Math.Min(currentDifficultyMod + step, MaxDifficultyMod);
        currentRewardLevel = Math.Max(currentRewardLevel, 1) - 1;
    }

    /// <summary>Asked before the win is counted.</summary>
    public uint GetXpFromCombat(CombatManager.CombatResult combatResult, bool mandatory) =>
        combatResult == CombatManager.CombatResult.Win
            ? GetXpFromCombat(StoryTileEnemy.RiftCombatCounts[currentRift], wonCombatCount, mandatory)
            : 0;

    /// <summary>Rises from win to win, and is that of an ordinary combat in the middle of the rift.</summary>
    public static uint GetXpFromCombat(uint combatCount, uint wonCombatCount, bool mandatory)
    {
        uint half = combatCount / 2;
        uint step = combatCount % 2 == 0 && wonCombatCount >= half ? wonCombatCount + 1 : wonCombatCount;
        return Experience.XpFromCombat[(int)CombatManager.CombatResult.Win] + XpDiffBetweenCombats * (step - half)
            + (mandatory ? ExtraXpFromMandatoryCombat : 0);
    }

    /// <summary>Each rise of the real power arrives in eight equal parts, one with each won combat.</summary>
    void FollowRealPlayerPower()
    {
        uint realPower = BotRift.GetBotConfiguration(player);
        uint delta = Math.Max(realPower, lastRealPlayerPower) - lastRealPlayerPower;
        lastRealPlayerPower += delta;
        var deltas = realPlayerPowerDeltas;
        if (deltas.FindIndexNotEqual(0) < 0) deltas.Reset();
        currentLimitedPlayerPower += (delta + deltas.Sum()) * CurrentLimitedPlayerPowerResolution / ItemFlatteningLength;
        if (deltas.Length < ItemFlatteningLength - 1)
        {
            deltas.Append(delta);
            return;
        }
        deltas.ShiftLeft();
        deltas[deltas.Length - 1] = delta;
    }
}
