/*
 * Lays out the advisor's talks as a table of steps, each with its text, the control it concerns,
 * the trigger it names and where the talk goes from there. An entry with Advice, Offer or Guide
 * opens a talk, and Variant tells apart openings of the same advice that start from different
 * places. Next and Branch name the step that follows, and Finish ends the talk. The table is fixed
 * and shared: whatever depends on the game is read through the argument of the lambdas, when they
 * are called.
 */
using System.Collections.Immutable;

namespace Quenmara;

using static Advisor.AdvisorLocation;
using static Advisor.AdvisorSceneState;
using static AdvisorFigure.Face;
using static AdvisorManager.AdviceTrigger;
using AdviceTrigger = AdvisorManager.AdviceTrigger;
using GadaboutState = AdvisorManager.GadaboutState;
using InGameAdvice = AdvisorManager.InGameAdvice;
using Socket = GemAdvice.Socket;

/// <summary>What he tells after the tutorial: advice, each once; the offer for coming back; guides.</summary>
public static class AdviceLines
{
    /// <summary>
    /// Order matters to a reader: in the advices, a step without Next or Branch stands right above
    /// the one that carries on. BuildGoldMinePart1A names Part3 to pass over Part2B, which belongs
    /// to Part1B. Texts are picked by index, so the text arrays must keep their order;
    /// AcquireGemPart7 takes 8 plus the element, which leaves 8 to 12 for elements 0 to 4, as 13
    /// belongs to Part8. AcquireGemPart2 goes straight to Part4 with a free socket, otherwise to
    /// Part3, which goes on only if a socket was added and else finishes without reaching the step
    /// marked Completes.
    /// </summary>
    public static readonly ImmutableArray<AdvisorLine> All =
    [
        new(BuildGoldMinePart1A, a => a.texts.inGameAdvicesBuilding[0]) { Advice = InGameAdvice.BuildGoldMine, Trigger = City_CityDetails, Control = a => a.goldMineDetailsButton, Next = BuildGoldMinePart3 },
        new(BuildGoldMinePart1B, a => a.texts.inGameAdvicesBuilding[1]) { Advice = InGameAdvice.BuildGoldMine, Variant = 1, Trigger = Regions_GoToCityButton, Control = a => a.goToCityButton },
        new(BuildGoldMinePart2B, a => a.texts.inGameAdvicesBuilding[2]) { Trigger = City_CityDetails, Control = a => a.goldMineDetailsButton },
        new(BuildGoldMinePart3, a => a.texts.inGameAdvicesBuilding[3]) { Completes = true, Next = Finish },
        new(BuildLaboratoryPart1, a => a.texts.inGameAdvicesBuilding[4]) { Advice = InGameAdvice.BuildLaboratory, Trigger = City_CityDetails, Control = a => a.laboratoryDetailsButton },
        new(BuildLaboratoryPart2, a => a.texts.inGameAdvicesBuilding[5]) { Completes = true, Next = Finish },
        new(BuildWarRoomPart1, a => a.texts.inGameAdvicesBuilding[6]) { Advice = InGameAdvice.BuildWarRoom, Trigger = City_CityDetails, Control = a => a.warRoomDetailsButton },
        new(BuildWarRoomPart2, a => a.texts.inGameAdvicesBuilding[7]) { Completes = true, Next = Finish },
        new(BuildGemMinePart1, a => a.texts.inGameAdvicesBuilding[8]) { Advice = InGameAdvice.BuildGemMine, Trigger = City_CityDetails, Control = a => a.gemMineDetailsButton },
        new(BuildGemMinePart2, a => a.texts.inGameAdvicesBuilding[9]) { Completes = true, Next = Finish },
        new(UpgradeCityHallPart1A, a => a.texts.inGameAdvicesBuilding[10]) { Advice = InGameAdvice.UpgradeCityHall, Trigger = City_CityDetails, Control = a => a.cityHallDetailsButton, Next = UpgradeCityHallPart3 },
        new(UpgradeCityHallPart1B, a => a.texts.inGameAdvicesBuilding[11]) { Advice = InGameAdvice.UpgradeCityHall, Variant = 1, Trigger = Regions_GoToCityButton, Control = a => a.goToCityButton },
        new(UpgradeCityHallPart2B, a => a.texts.inGameAdvicesBuilding[12]) { Trigger = City_CityDetails, Control = a => a.cityHallDetailsButton },
        new(UpgradeCityHallPart3, a => a.texts.inGameAdvicesBuilding[13]) { Completes = true, Next = Finish },
        new(UnlockMarketPart1, a => a.texts.inGameAdvicesBuilding[14]) { Advice = InGameAdvice.UnlockMarket, Trigger = City_Market, Control = a => a.marketButton },
        new(UnlockMarketPart2) { Completes = true, Trigger = AdviceTrigger.None, Next = Finish },
        new(AcquireGemPart1, a => a.texts.inGameAdvicesGem[0]) { Advice = InGameAdvice.AcquireGem, Corner = TopLeft, Trigger = Main_HeroProfileButton, Control = a => a.mainHeroProfileButton },
        new(AcquireGemPart2, a => a.texts.inGameAdvicesGem[1]) { Trigger = HeroProfile_Gems, Control = a => a.gemsTab, Branch = a => a.Gem.socket == Socket.Free ? AcquireGemPart4 : AcquireGemPart3 },
        new(AcquireGemPart3, a => a.texts.inGameAdvicesGem[a.Gem.socket switch { Socket.NoItemWorn => 2, Socket.Added => 3, _ => 4 }]) { First = a => a.BeginGemAdvice(), Branch = a => a.Gem.socket == Socket.Added ? AcquireGemPart4 : Finish },
        new(AcquireGemPart4, a => string.Format(a.texts.inGameAdvicesGem[5], a.GemBoost)) { Trigger = Gems_SelectGem, Control = a => a.GemTile },
        new(AcquireGemPart5, a => a.texts.inGameAdvicesGem[6]) { Trigger = Gems_InsertGem, Control = a => a.insertGem },
        new(AcquireGemPart6, a => a.texts.inGameAdvicesGem[7]) { Trigger = Gems_SelectItem, Control = a => a.GemItemTile },
        new(AcquireGemPart7, a => a.texts.inGameAdvicesGem[8 + (int)a.GemElement]) { Trigger = Gems_SelectElement, Control = a => a.GemElementButton },
        new(AcquireGemPart8, a => a.texts.inGameAdvicesGem[13]),
        new(AcquireGemPart9, a => a.texts.inGameAdvicesGem[14]) { Completes = true, Next = Finish },
        new(AcquireRewardBonusInventoryPart1A, a => a.texts.inGameAdvicesAmulet[0]) { Advice = InGameAdvice.AcquireRewardBonus, Corner = TopLeft, Trigger = Main_HeroProfileButton, Control = a => a.mainHeroProfileButton, Next = AcquireRewardBonusInventoryPart2 },
        new(AcquireRewardBonusInventoryPart1B, a => a.texts.inGameAdvicesAmulet[0]) { Advice = InGameAdvice.AcquireRewardBonus, Variant = 1, Corner = TopLeft },
        new(AcquireRewardBonusInventoryPart2, a => a.texts.inGameAdvicesAmulet[1]) { Corner = TopLeft, Trigger = Inventory_SelectItem, Control = a => a.FirstItem },
        new(AcquireRewardBonusInventoryPart3, a => a.texts.inGameAdvicesAmulet[2]) { Trigger = Inventory_EquipItem, Control = a => a.itemEquipButton, Next = AcquireRewardBonusCommonPart1 },
        new(AcquireRewardBonusEquippedPart1A, a => a.texts.inGameAdvicesAmulet[3]) { Advice = InGameAdvice.AcquireRewardBonus, Variant = 2, Corner = TopLeft, Trigger = Main_HeroProfileButton, Control = a => a.mainHeroProfileButton, Next = AcquireRewardBonusCommonPart1 },
        new(AcquireRewardBonusEquippedPart1B, a => a.texts.inGameAdvicesAmulet[3]) { Advice = InGameAdvice.AcquireRewardBonus, Variant = 3 },
        new(AcquireRewardBonusCommonPart1, a => a.texts.inGameAdvicesAmulet[4]) { Trigger = Inventory_RewardBonus, Control = a => a.rewardBonusButtons[0], Shown = a => [a.rewardBonusButtons[1]] },
        new(AcquireRewardBonusCommonPart2, a => a.texts.inGameAdvicesAmulet[5]) { Completes = true, Next = Finish },
        new(SpinVpBonusWheelPart1, a => a.texts.inGameAdvicesVpBonusWheel[0]) { Advice = InGameAdvice.SpinVpBonusWheel, Trigger = Regions_PlayerVpButton, Control = a => a.playerVpButton },
        new(SpinVpBonusWheelPart2, a => a.texts.inGameAdvicesVpBonusWheel[1]) { Corner = TopLeft, Trigger = Regions_VpBonusWheelSpin, Control = a => a.vpBonusWheelSpinButton, Next = Finish },
        new(WarSummaryPart1, a => a.texts.inGameAdvicesWarSummary[0]) { Advice = InGameAdvice.WarSummary },
        new(WarSummaryPart2, a => a.texts.inGameAdvicesWarSummary[1]),
        new(WarSummaryPart3, a => a.texts.inGameAdvicesWarSummary[2]) { Completes = true, Corner = TopLeft, Next = Finish },
        new(UnlockPvpDifficultyPart1, a => a.texts.inGameAdvicesUnlockPvpDifficulty[0]) { Advice = InGameAdvice.UnlockPvpDifficulty, Trigger = LobbyCombat_MediumButton, Control = a => a.mediumDifficultyButton },
        new(UnlockPvpDifficultyPart2, a => a.texts.inGameAdvicesUnlockPvpDifficulty[1]) { Completes = true, Next = Finish },
        new(SummonMinionPart1, a => a.texts.inGameAdvicesSummonMinion[0]) { Advice = InGameAdvice.SummonMinion, Corner = TopLeft, Trigger = Main_StoreButton, Control = a => a.mainStoreButton },
        new(SummonMinionPart2, a => a.texts.inGameAdvicesSummonMinion[1]) { Completes = true, Corner = TopLeft, Trigger = Store_SummonMinionButton, Control = a => a.storeSummonSpecialMinionButton, Next = Finish },
        new(ReceiveMinionPart1, a => a.texts.inGameAdvicesReceiveMinion[0]) { Advice = InGameAdvice.ReceiveMinion, Corner = TopLeft, Trigger = Main_HeroProfileButton, Control = a => a.mainHeroProfileButton },
        new(ReceiveMinionPart2, a => a.texts.inGameAdvicesReceiveMinion[1]) { Trigger = HeroProfile_Minions, Control = a => a.minionsTab },
        new(ReceiveMinionPart3, a => a.texts.inGameAdvicesReceiveMinion[2]) { Corner = TopLeft, Trigger = Minions_Edit, Control = a => a.minionsEdit },
        new(ReceiveMinionPart4, a => a.texts.inGameAdvicesReceiveMinion[3]) { Trigger = Minions_MinionHandSelect, Control = a => a.HandMinionToReplace },
        new(ReceiveMinionPart5, a => a.texts.inGameAdvicesReceiveMinion[4]) { Trigger = Minions_MinionPoolSelect, Control = a => a.FirstPoolMinion },
        new(ReceiveMinionPart6, a => a.texts.inGameAdvicesReceiveMinion[5]) { Completes = true, Corner = TopLeft, Trigger = Minions_Apply, Control = a => a.minionsApply, Next = Finish },
        new(RecruitMinionPart1, a => a.texts.inGameAdvicesRecruitMinion[0]) { Advice = InGameAdvice.RecruitMinion, Trigger = City_GoToRegionsButton, Control = a => a.goToRegionsButton },
        new(RecruitMinionPart2, a => a.texts.inGameAdvicesRecruitMinion[1]) { Advice = InGameAdvice.RecruitMinion, Variant = 1, Trigger = Regions_RecruitMinionsButton, Control = a => a.recruitMinionsButton },
        new(RecruitMinionPart3, a => a.texts.inGameAdvicesRecruitMinion[2]) { Completes = true, Next = Finish },
        new(EnemyTrait, a => a.texts.inGameAdvicesEnemyTrait) { Advice = InGameAdvice.EnemyTrait, Trigger = MatchThreeCombat_EnemyMinionTrait, Control = a => a.MinionWithTrait, First = a => a.board.AllowDragForAllPieces(false), Leave = a => a.EndTraitAdvice(), Next = Finish },
        new(BonusFieldsArmor, a => a.texts.inGameAdvicesBonusFields[0]) { Advice = InGameAdvice.BonusFieldsArmor, Completes = true, Next = Finish },
        new(BonusFieldsHp, a => a.texts.inGameAdvicesBonusFields[1]) { Advice = InGameAdvice.BonusFieldsHp, Completes = true, Next = Finish },
        new(FirstEnergyFlask, a => a.texts.inGameAdvicesEnergy) { Advice = InGameAdvice.FirstEnergyFlask, Completes = true, Corner = TopLeft, Next = Finish },
        new(FirstUltimate, a => a.texts.inGameAdvicesUltimate) { Advice = InGameAdvice.FirstUltimate, Completes = true, Corner = TopLeft, Shown = a => [a.ultimates], Next = Finish },
        new(RiftsPart1, a => a.texts.inGameAdvicesRifts[0]) { Advice = InGameAdvice.Rifts, Corner = TopLeft, Trigger = Main_CombatButton, Control = a => a.mainCombatButton, First = a => a.scenes.ForceStoryLastLobbySceneType() },
        new(RiftsPart2, a => a.texts.inGameAdvicesRifts[1]) { Trigger = LobbyStory_SelectChapterRiftsButton, Control = a => a.selectChapterRiftsButton },
        new(RiftsPart3, a => a.texts.inGameAdvicesRifts[2]),
        new(RiftsPart4, a => a.texts.inGameAdvicesRifts[3]),
        new(RiftsPart5, a => a.texts.inGameAdvicesRifts[4]),
        new(RiftsPart6, a => a.texts.inGameAdvicesRifts[5]) { Completes = true, Next = Finish },
        new(FitnessPart1, a => string.Format(a.texts.inGameAdvicesFitness[0], PlayerMinionCard.MaxFitness)) { Advice = InGameAdvice.Fitness, Corner = TopRight },
        new(FitnessPart2, a => string.Format(a.texts.inGameAdvicesFitness[1], AdvisorReach.FitnessStep)) { Completes = true, Corner = TopRight, Next = Finish },
        new(BlockGame, a => a.texts.inGameAdvicesBlockGame) { Advice = InGameAdvice.BlockGame, Trigger = Blocker, Next = Finish },
        new(GadaboutVpOffer, a => string.Format(a.texts.gadaboutVpOffer, a.OfferedVp)) { Offer = GadaboutState.OfferPresented, IsDark = true, Trigger = Gadabout_ButtonClick, Next = Finish },
        new(GadaboutVpSummary, a => string.Format(a.texts.gadaboutVpSummary, a.OfferedVp, AdvisorReach.VpIcon)) { Offer = GadaboutState.SummaryShown, Corner = TopLeft, First = a => a.PassVpToParent(), Leave = a => a.advisor.CompleteGadabout(), Next = Finish },
        new(GuideLostCombat, a => a.texts.guideLostCombat) { Face = Worried, Corner = TopLeft, Guide = Guide.Type.LostCombat, Next = Finish },
        new(GuideNoRecruitment, a => a.texts.guideNoRecruitment) { Corner = TopLeft, Guide = Guide.Type.NoRecruitment, Next = Finish },
        new(GuideEndOfBattle, a => string.Format(a.texts.guideEndOfBattle, a.RegionName, a.TimeToNextDay)) { Corner = TopLeft, Guide = Guide.Type.EndOfBattle, Next = Finish },
        new(GuideFullStorage, a => string.Format(a.texts.guideFullStorage[a.StorageCase], a.FullStorageName)) { Corner = TopLeft, Guide = Guide.Type.FullStorage },
    ];
}
