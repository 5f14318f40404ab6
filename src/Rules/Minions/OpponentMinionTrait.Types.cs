namespace Quenmara;

public sealed partial class OpponentMinionTrait
{
    /// <summary>What each holds stands beside it. A stat is 0 for attack, 1 for armour; changes are in percent, periods in rounds.</summary>
    public enum Type : byte
    {
        IncreasesStatWhenAttacked, // stat, change
        IncreasesStatWhenEnraged, // stat, percentage of health, change
        DecreasesStatPerMultiTile, // stat, change
        IncreasesStatWhenSpawnedInFront, // stat, change
        ElementVulnerability, // element, change of the armour
        ElementResistance, // element, change of the armour
        StraightAttackOnly,
        Taunt,
        HealsPerRound, // period, percentage of health
        BlocksDamagePerRound, // period
        KillsAllMinionInLanePerRound, // period
        DecreasesRandomMinionHpPerRound, // period, health points
        Count,
    }
}
