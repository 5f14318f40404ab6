namespace Quenmara;

/// <summary>The rift that the player is in, and how hard the next ones will be.</summary>
public sealed class RiftInfo(Player player) : IStringEncodable
{
    const uint ItemFlatteningLength = 8;

    public readonly Player player = player;
    public uint currentRift;
    public uint currentRiftIndex;
    public uint currentScheme;
    public uint riftPower;

    /// <summary>In thousandths. Follows the real power with a delay; 0 before the first rift.</summary>
    public uint currentLimitedPlayerPower;

    public uint lastRealPlayerPower;

    /// <summary>The rises of power in the last won combats, oldest first.</summary>
    public readonly SecureUintVarArray realPlayerPowerDeltas = new(ItemFlatteningLength - 1);

    public uint wonCombatCount;
    public uint lastMandatoryCombatLost;

    /// <summary>How many percent the rift is below the player's power.</summary>
    public uint currentDifficultyMod;

    public uint currentRewardLevel;

    /// <summary>By <see cref="StoryTilePowerCrystal.Type"/>: gained in this rift.</summary>
    public readonly SecureUintArray powerCrystalCount = new((uint)StoryTilePowerCrystal.Type.Count);

    /// <summary>The story screen is to offer a way out of the rift.</summary>
    public bool triggerSkipRift;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    public uint GetXpFromCombat(CombatManager.CombatResult combatResult, bool mandatory) => 0;
}
