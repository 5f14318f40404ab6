namespace Quenmara;

/// <summary>What the hero would be with an item on.</summary>
public sealed record Fitting(
    uint setBonusLevel, uint[] setBonusIds, uint[] stats, uint maxHealthPoints, uint criticalChance, uint criticalDamage);
