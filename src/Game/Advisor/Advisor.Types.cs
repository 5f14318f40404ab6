/*
 * Sets the order in which the advisor's talk runs, not just the names of its states. LoadScene
 * asks AdvisorScript for the first state; from there AdvisorLine.GetNext takes a Branch, then a
 * Next, and otherwise simply State + 1. The declaration order below is therefore the default path
 * through the script, and inserting, moving or removing a member redirects every neighbour that
 * names no successor. The corners are chosen per line, except in a fight, where Advisor puts him
 * at TopRight.
 */
namespace Quenmara;

public sealed partial class Advisor
{
    /// <summary>The corner of the screen in which he stands. Odd ones are upper corners.</summary>
    public enum AdvisorLocation : byte { BottomLeft, TopLeft, BottomRight, TopRight }

    /// <summary>Where the panel is in <see cref="AdvisorScript"/>.</summary>
    public enum AdvisorSceneState : byte
    {
        /// <summary>
        /// None is zero, so it is what the panel's field holds until LoadScene has picked a state.
        /// With the default step, TutorialIntroPart5 (5) leads to CreateHeroPart1 (6): a topic runs
        /// on into the next one unless its last line names another state.
        /// </summary>
        None, TutorialIntroPart1, TutorialIntroPart2, TutorialIntroPart3, TutorialIntroPart4, TutorialIntroPart5, CreateHeroPart1,
        CreateHeroPart2, HeroCreated, AfterHeroCreated, StoryGoalPart1, StoryGoalPart2, FirstCombatIntroPart1, FirstCombatIntroPart2,
        FirstCombatBasicRulesPart1, FirstCombatBasicRulesPart2, FirstCombatBasicRulesPart3, FirstCombatBasicRulesPart4,
        FirstCombatFirstMinionPart1, FirstCombatFirstMinionPart2, FirstCombatFirstMinionPart3, FirstCombatFirstMinionPart4,
        FirstCombatSecondMinionPart1, FirstCombatSecondMinionPart2, FirstCombatSecondMinionPart3, FirstCombatThirdMinionPart1,
        FirstCombatThirdMinionPart2, FirstCombatCompleted, FirstCombatEpilog, CityIntroPart1, CityIntroPart2, BuildSawmillPart1,
        BuildSawmillPart2, BuildSawmillPart3, SecondCombatPrologPart1, SecondCombatPrologPart2, PowerCrystal, SecondCombatIntroPart1,
        SecondCombatIntroPart2, SecondCombatIntroPart3, SecondCombatBasicRulesPart1, SecondCombatBasicRulesPart2,
        SecondCombatFirstMinionPart1, SecondCombatFirstMinionPart2, SecondCombatSecondMinionPart1, SecondCombatSecondMinionPart2,
        SecondCombatThirdMinionPart1, SecondCombatThirdMinionPart2, SecondCombatFourthMinionPart1, SecondCombatFourthMinionPart2,
        SecondCombatCompleted, HeroProfileInventoryPart1, HeroProfileInventoryPart2, HeroProfileInventoryPart3,
        HeroProfileInventoryItemEquipped, SkinsPart1, SkinsPart2, SkinsPart3, SkinsPart4, SkinsCompleted, GoToCity, CollectWoodPart1,
        CollectWoodPart2, BuildQuarryPart1, BuildQuarryPart2, BuildQuarryPart3, GoToRegions, RegionsIntroPart1, RegionsIntroPart2,
        RegionsCollectVpPart1, RegionsCollectVpPart2, RegionsRulesPart1, RegionsRulesPart2, RegionsVpBonusWheelPart1,
        RegionsVpBonusWheelPart2, RegionsVpBonusWheelPart3, RegionsVpBonusWheelPart4, RegionsVpBonusWheelPart5, UnguidedPvpCombatIntroPart1,
        UnguidedPvpCombatIntroPart2, UnguidedPvpCombatIntroPart3, UnguidedPvpCombatIntroPart4, UnguidedPvpCombatIntroPart5,
        UnguidedPvpCombatPart1, UnguidedPvpCombatPart2, UnguidedPvpCombatPart3, UnguidedPvpCombatMinionSelectionForDrawing,
        /// <summary>
        /// By default the first fail would be followed by the second, the third and then AtLeastOk.
        /// A result that depends on what the player drew needs a Branch.
        /// </summary>
        UnguidedPvpCombatDrawing, UnguidedPvpDrawingFirstFail, UnguidedPvpDrawingSecondFail, UnguidedPvpDrawingThirdFail,
        UnguidedPvpDrawingAtLeastOk, UnguidedPvpCombatCompleted, RegionsRankingPart1, RegionsRankingPart2, RegionsRankingPart3,
        RegionsRankingPart4, RegionsRankingPart5, SpecialStoryCombatIntroPart1, SpecialStoryCombatIntroPart2, SpecialStoryCombatIntroPart3,
        SpecialStoryCombatPart1, SpecialStoryCombatPart2, SpecialStoryCombatPart3, SpecialStoryCombatPart4, SpecialStoryCombatLost,
        StoryGrandFinaleIntroPart1, StoryGrandFinaleIntroPart2, StoryGrandFinale, BuildGoldMinePart1A, BuildGoldMinePart1B,
        /// <summary>
        /// Part1A + 1 is Part1B, so a line that is to skip the B states has to say so with Next or
        /// Branch. The same holds for the other pairs ending in A and B.
        /// </summary>
        BuildGoldMinePart2B, BuildGoldMinePart3, BuildLaboratoryPart1, BuildLaboratoryPart2, BuildWarRoomPart1, BuildWarRoomPart2,
        BuildGemMinePart1, BuildGemMinePart2, UpgradeCityHallPart1A, UpgradeCityHallPart1B, UpgradeCityHallPart2B, UpgradeCityHallPart3,
        UnlockMarketPart1, UnlockMarketPart2, AcquireGemPart1, AcquireGemPart2, AcquireGemPart3, AcquireGemPart4, AcquireGemPart5,
        AcquireGemPart6, AcquireGemPart7, AcquireGemPart8, AcquireGemPart9, AcquireRewardBonusInventoryPart1A,
        AcquireRewardBonusInventoryPart1B, AcquireRewardBonusInventoryPart2, AcquireRewardBonusInventoryPart3,
        AcquireRewardBonusEquippedPart1A, AcquireRewardBonusEquippedPart1B, AcquireRewardBonusCommonPart1, AcquireRewardBonusCommonPart2,
        SpinVpBonusWheelPart1, SpinVpBonusWheelPart2, WarSummaryPart1, WarSummaryPart2, WarSummaryPart3, UnlockPvpDifficultyPart1,
        UnlockPvpDifficultyPart2, SummonMinionPart1, SummonMinionPart2, ReceiveMinionPart1, ReceiveMinionPart2, ReceiveMinionPart3,
        ReceiveMinionPart4, ReceiveMinionPart5, ReceiveMinionPart6, RecruitMinionPart1, RecruitMinionPart2, RecruitMinionPart3, EnemyTrait,
        /// <summary>
        /// Topics of a single state stand side by side here: without a Next, BonusFieldsArmor would
        /// go straight on to BonusFieldsHp.
        /// </summary>
        BonusFieldsArmor, BonusFieldsHp, FirstEnergyFlask, FirstUltimate, RiftsPart1, RiftsPart2, RiftsPart3, RiftsPart4, RiftsPart5,
        RiftsPart6, FitnessPart1, FitnessPart2, BlockGame, GadaboutVpOffer, GadaboutVpSummary, GuideLostCombat, GuideNoRecruitment,
        /// <summary>
        /// Finish has nothing to say: OnShowing tests for it before it looks at any line, and
        /// unloads the panel. As the last member it is also the default successor of
        /// GuideFullStorage, so a state added after it would not end there by itself.
        /// </summary>
        GuideEndOfBattle, GuideFullStorage, Finish,
    }
}
