namespace Quenmara;

public sealed partial class PlayerMinionCard
{
    const uint MinXpForInitialPowerMultiplier = 240;
    const uint MinLevelForAdvancedPowerMultiplier = 10;
    const decimal InitialPerXpPowerMultiplier = 0.1761m;
    const decimal AdvancedPerLevelPowerMultiplier = 0.0780m;

    /// <summary>How many times stronger than new ones the cards of a hero of that level should be.</summary>
    public static decimal CalculateEstimatedPowerBoost(uint level)
    {
        var xp = Experience.LevelRequirements[(int)Math.Min(level, MinLevelForAdvancedPowerMultiplier) - 1];
        if (xp <= MinXpForInitialPowerMultiplier) return 1;
        var boost = 1 + InitialPerXpPowerMultiplier * (xp - MinXpForInitialPowerMultiplier) / 1000;
        return level < MinLevelForAdvancedPowerMultiplier
            ? boost
            : boost + AdvancedPerLevelPowerMultiplier * (level - MinLevelForAdvancedPowerMultiplier);
    }
}
