namespace Quenmara;

/// <summary>
/// A minion that fights for the computer. Attack and armour are for each point of its hero's mean element, health and
/// shield for each of the hero's health.
/// </summary>
public sealed partial record OpponentMinionCard(
    OpponentMinionCard.RankType rankType, decimal relativeAttack, decimal relativeArmor, decimal relativeHp,
    decimal attackBoostPerSwapInPercent, decimal relativeShield, uint shieldTileCount, OpponentMinionTrait[] traits)
{
    /// <summary>None for a story enemy.</summary>
    public PvpLook? pvpEnemyType { get; init; }

    /// <summary>Count for a minion that fights for another hero.</summary>
    public StoryTileEnemy.Type storyEnemyType { get; init; } = StoryTileEnemy.Type.Count;

    /// <summary>A base card with something added to each value.</summary>
    public OpponentMinionCard(
        Desc desc, decimal modAttack, decimal modArmor, decimal modHp, decimal modAttackBoostPerSwapInPercent,
        decimal modShield, uint modShieldTileCount, OpponentMinionTrait[] traits) : this(
        desc.rankType, desc.relativeAttack + modAttack, desc.relativeArmor + modArmor, desc.relativeHp + modHp,
        desc.attackBoostPerSwapInPercent + modAttackBoostPerSwapInPercent, modShield, modShieldTileCount, [.. desc.traits, .. traits])
    { }

    /// <summary>A base card with something added to each value, in the looks of a story enemy.</summary>
    public OpponentMinionCard(
        StoryTileEnemy.Type storyEnemyType, Desc desc, decimal modAttack, decimal modArmor, decimal modHp,
        decimal modAttackBoostPerSwapInPercent, OpponentMinionTrait[] traits)
        : this(desc, modAttack, modArmor, modHp, modAttackBoostPerSwapInPercent, 0, 0, traits) => this.storyEnemyType = storyEnemyType;

    /// <summary>For combats without minions: only looks and rank count.</summary>
    public OpponentMinionCard(StoryTileEnemy.Type storyEnemyType, RankType rankType) : this(rankType, 0, 0, 0, 0, 0, 0, []) =>
        this.storyEnemyType = storyEnemyType;
}
