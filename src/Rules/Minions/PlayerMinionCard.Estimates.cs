namespace Quenmara;

// How much stronger than new ones the cards of a hero should be, and are.
public sealed partial class PlayerMinionCard
{
    /// <summary>The mean boost of several cards is measured against this.</summary>
    const decimal AveragePowerBoost = 1.2m;

    const uint MinXpForInitialPowerMultiplier = 240;
    const uint MinLevelForAdvancedPowerMultiplier = 10;
    const decimal InitialPerXpPowerMultiplier = 0.1761m;
    const decimal AdvancedPerLevelPowerMultiplier = 0.0780m;

    /// <summary>By stars, from 1 on.</summary>
    static readonly decimal[] PerStarCountPowerMultipliers = [1.25m, 1.67m, 2.08m, 2.50m, 2.81m];

    /// <summary>How many times stronger than new ones the cards of a hero of that level should be.</summary>
    public static decimal CalculateEstimatedPowerBoost(uint level)
    {
        uint xp = Experience.LevelRequirements[(int)Math.Min(level, MinLevelForAdvancedPowerMultiplier) - 1];
        if (xp <= MinXpForInitialPowerMultiplier) return 1;
        decimal boost = 1 + InitialPerXpPowerMultiplier * (xp - MinXpForInitialPowerMultiplier) / 1000;
        return level < MinLevelForAdvancedPowerMultiplier
            ? boost
            : boost + AdvancedPerLevelPowerMultiplier * (level - MinLevelForAdvancedPowerMultiplier);
    }

    /// <summary>How strong those cards are together. Without any cards there is nothing to make up for.</summary>
    public static decimal CalculatePowerBoost(IReadOnlyCollection<PlayerMinionCard> cards) =>
        cards.Count == 0 ? 1 : cards.Sum(card => card.CalculatePowerBoost()) / (cards.Count * AveragePowerBoost);

    /// <summary>Compared with a new card of the same type and one star.</summary>
    public decimal CalculatePowerBoost()
    {
        var desc = GetDesc();
        return PerStarCountPowerMultipliers[desc.starCount - 1] * perXpData.relativeAttack
            / (PerStarCountPowerMultipliers[0] * desc.baseRelativeAttack);
    }
}
