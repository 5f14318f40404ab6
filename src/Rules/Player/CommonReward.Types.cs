namespace Quenmara;

public sealed partial class CommonReward
{
    /// <summary>
    /// Relative kinds follow from the quest that pays them, Timed kinds are seconds of a generator's output,
    /// a gem's amount is its level, and everything else is counted.
    /// </summary>
    public enum Type : byte
    {
        Wood, WoodRelative, WoodTimed,
        Stone, StoneRelative, StoneTimed,
        Gold, GoldRelative, GoldTimed,
        Energy, Gem,
        WorkersWood, WorkersStone, WorkersGold, WorkersEnergy, WorkersGem,
        Diamond, SkinToken, VictoryPoints, CombatToken, Stamina, MaxStamina,
        NormalSummonToken, SpecialSummonToken, RecruitToken,
        BlisteringCandleMaterial, BracersOfStrengthMaterial, CrimsonGobletMaterial, CryingTreeLeafMaterial,
        CunningPinMaterial, EternityTreeBloosomMaterial, GreyWolfsFangMaterial, HornOfSwirlsMaterial,
        QuillOfWhispersMaterial, RagingBoltHammerMaterial, ReinforcingScrollMaterial, RopeOfCourageMaterial,
        RunicStoneMaterial, RunicTabletMaterial, StoutVolumeMaterial, ThornedBranchMaterial, TotemOfEnergyMaterial,
        ValourRingMaterial, VortexShellMaterial, WhisperingAshMaterial,
        Count,
    }

    public const Type FirstMaterial = Type.BlisteringCandleMaterial;
    public const Type LastMaterial = Type.WhisperingAshMaterial;
}
