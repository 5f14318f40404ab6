namespace Quenmara;

public sealed partial class PlayerMinionTrait
{
    /// <summary>What each holds stands beside it. A stat is 0 for attack, 1 for armour; changes are in percent.</summary>
    public enum Type : byte
    {
        IncreasesStatForLaneMinions, // stat, change
        IncreasesStatForElementMinions, // stat, element, change
        DecreasesOpponentStatWhenSpawned, // stat, change
        AbsorbsStat, // stat, share
        Pierce,
        AttacksTwice,
        MultiAttack,
        FinalStrike,
        IncreasesStat, // stat, change
        DecreasesOpponentStatAfterAttack, // stat, change
        Spikes, // share
        LastBreathStat, // stat, change
        LastBreathHp, // health points
        VampireStat, // stat, change
        VampireHp, // health points
        IncreasesStatPerRound, // stat, change, rounds
        Solo, // stat, change
    }
}
