/*
 * Numbers the materials for ascending cards; the values index the saved amounts, which Count
 * sizes, and are offsets from CommonReward.FirstMaterial, so their order matters.
 */
namespace Quenmara;

public sealed partial class MinionInfo
{
    /// <summary>What cards are ascended with.</summary>
    public enum MaterialType : byte
    {
        BlisteringCandle, BracersOfStrength, CrimsonGoblet, CryingTreeLeaf, CunningPin, EternityTreeBloosom,
        GreyWolfsFang, HornOfSwirls, QuillOfWhispers, RagingBoltHammer, ReinforcingScroll, RopeOfCourage,
        RunicStone, RunicTablet, StoutVolume, ThornedBranch, TotemOfEnergy, ValourRing, VortexShell, WhisperingAsh,
        Count,
    }
}
