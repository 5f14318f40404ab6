/*
 * Defines the values by which the advisor keeps its state: tutorial steps, milestones, the later
 * advices and the stages of the offer for coming back. Their numbers carry meaning: steps are
 * compared by size, milestones serve as array indexes and advices are combined as bits. Reordering
 * or inserting members therefore changes behaviour elsewhere in the class.
 */
namespace Quenmara;

public sealed partial class AdvisorManager
{
    /// <summary>The steps of the tutorial, in the order in which it runs.</summary>
    public enum Advice : byte
    {
        /// <summary>
        /// Numbered from 0 without gaps up to UnguidedPvpCombatDrawing (60). A step inserted here
        /// shifts the ones after it, and a second one would give UnguidedPvpCombatDrawing the
        /// number 62, which UnguidedPvpDrawingFirstFail already has; the compiler accepts such
        /// duplicates.
        /// </summary>
        None, TutorialIntro, TutorialProgressStoryBegins, TutorialProgressStoryBeginsCompleted, CreateHero,
        HeroCreated, TutorialProgressHeroCreated, TutorialProgressHeroCreatedCompleted, StoryGoal, FirstCombatIntro,
        FirstCombatInfo, FirstCombatInfo2, FirstCombatFirstMinion, FirstCombatFirstMinionRoundEnd,
        FirstCombatSecondMinion, FirstCombatSecondMinionRoundEnd, FirstCombatThirdMinion, FirstCombatCompleted,
        /// <summary>
        /// A milestone takes two steps: its screen opens at the first (18 here), and it counts as
        /// reached from the second (19). The first ones must stay in ascending order, because
        /// GetTutorialProgressIndex finds them by binary search.
        /// </summary>
        TutorialProgressFirstCombatCompleted, TutorialProgressFirstCombatCompletedCompleted, FirstCombatEpilog,
        CityIntro, BuildSawmill, BuildSawmillCompleted, TutorialProgressBuildSawmill,
        TutorialProgressBuildSawmillCompleted, SecondCombatProlog, PowerCrystal, SecondCombatIntro,
        SecondCombatInfo, SecondCombatInfo2, SecondCombatFirstMinion, SecondCombatSecondMinion,
        SecondCombatThirdMinion, SecondCombatFourthMinion, SecondCombatCompleted, HeroProfileInventory,
        HeroProfileInventoryItemEquipped, Skins, SkinsCompleted, TutorialProgressSkinsCompleted,
        TutorialProgressSkinsCompletedCompleted, GoToCity, CollectWood, CollectWoodCompleted, BuildQuarry,
        BuildQuarryCompleted, TutorialProgressBuildQuarry, TutorialProgressBuildQuarryCompleted, GoToRegions,
        RegionsIntro, RegionsCollectVp, RegionsCollectVpCompleted, RegionsRules, RegionsVpBonusWheelSpin,
        RegionsVpBonusWheelSpinCompleted, RegionsVpBonusWheelAfterSpin, UnguidedPvpCombatIntro, UnguidedPvpCombat,
        /// <summary>
        /// The explicit 62 leaves 61 without a name. Comparisons by size aren't disturbed by such a
        /// gap.
        /// </summary>
        UnguidedPvpCombatMinionSelectionForDrawing, UnguidedPvpCombatDrawing, UnguidedPvpDrawingFirstFail = 62,
        UnguidedPvpDrawingSecondFail, UnguidedPvpDrawingThirdFail, UnguidedPvpDrawingAtLeastOk,
        UnguidedPvpCombatDrawingCompleted, UnguidedPvpCombatCompleted, RegionsRanking,
        TutorialProgressRegionsRanking, TutorialProgressRegionsRankingCompleted, SpecialStoryCombatIntro,
        SpecialStoryCombat, SpecialStoryCombat2, SpecialStoryCombatLost, StoryGrandFinaleIntro, StoryGrandFinale,
        StoryGrandFinaleCompleted, TutorialProgressTutorialCompleted, TutorialProgressTutorialCompletedCompleted,
        /// <summary>
        /// Far beyond the last numbered step (79), so steps can be added before it without moving
        /// the end. No member can follow it, as 255 is the largest byte.
        /// </summary>
        TutorialCompleted = 255,
    }

    /// <summary>What the player has just done, as the screens report it.</summary>
    public enum AdviceTrigger : byte
    {
        None, ScreenClicked, MatchThreeCombat_SwapPieces, MatchThreeCombat_MinionSelection,
        MatchThreeCombat_LaneSelection, MatchThreeCombat_EnemyMinionTrait, MatchThreeCombat_CollectRewards,
        Main_CombatButton, Main_HeroProfileButton, Main_SkinButton, Main_StoreButton, City_CityDetails,
        City_CityDetailsBuild, City_CityDetailsExit, City_Market, City_CollectResource, City_GoToRegionsButton,
        Regions_CollectVp, Regions_PlayerVpButton, Regions_VpBonusWheelSpin, Regions_VpBonusWheelExit,
        Regions_RankingButton, Regions_RankingWar, Regions_RankingOverall, Regions_RankingExit,
        Regions_GoToCityButton, Regions_RecruitMinionsButton, HeroProfile_Skills, HeroProfile_Minions,
        HeroProfile_Gems, HeroProfile_Exit, Inventory_SelectItem, Inventory_EquipItem, Inventory_RewardBonus,
        Inventory_Ultimate, Inventory_SetBonus, Gems_SelectGem, Gems_InsertGem, Gems_SelectItem, Gems_SelectElement,
        Lobby_StoryButton, Lobby_CombatButton, LobbyStory_SelectChapterIntroButton,
        LobbyStory_SelectChapterRiftsButton, LobbyCombat_FightButton, LobbyCombat_MediumButton, Story_Enemy,
        Story_PowerCrystal, Story_Gate, Story_Combat, Skins_Buy, Skins_Equip, Skins_Exit, Minions_Edit,
        Minions_Apply, Minions_MinionPoolSelect, Minions_MinionHandSelect, Store_SummonMinionButton,
        Gadabout_ButtonClick, Blocker,
    }

    /// <summary>The milestones at which the tutorial shows its progress.</summary>
    public enum TutorialProgressState : byte
    {
        /// <summary>
        /// Used as an index from 0 to 7 into TutorialProgressStateToAdviceMappings and
        /// TutorialProgressRewards, so all three must keep the same order and length.
        /// </summary>
        StoryBegins, HeroCreated, FirstCombatCompleted, BuildSawmill, SkinsCompleted, BuildQuarry, RegionsRanking,
        TutorialCompleted,
    }

    /// <summary>Bits of <see cref="Player.inGameAdvices"/>.</summary>
    [Flags]
    public enum InGameAdvice : uint
    {
        /// <summary>
        /// Marks that no advice is current. HasFlag is true for zero, so MayGive(None) is false
        /// whatever has been dropped.
        /// </summary>
        None = 0,
        /// <summary>
        /// Each advice has a bit of its own: with the gold mine and the war room given, the mask is
        /// 1 + 4 = 5. The bits say nothing about priority, which follows the order in Advices:
        /// WarSummary is bit 9 and yet comes first.
        /// </summary>
        BuildGoldMine = 1 << 0,
        BuildLaboratory = 1 << 1,
        BuildWarRoom = 1 << 2,
        BuildGemMine = 1 << 3,
        UpgradeCityHall = 1 << 4,
        UnlockMarket = 1 << 5,
        AcquireGem = 1 << 6,
        AcquireRewardBonus = 1 << 7,
        SpinVpBonusWheel = 1 << 8,
        WarSummary = 1 << 9,
        UnlockPvpDifficulty = 1 << 10,
        SummonMinion = 1 << 11,
        ReceiveMinion = 1 << 12,
        RecruitMinion = 1 << 13,
        /// <summary>
        /// This one, the bonus fields, FirstEnergyFlask, FirstUltimate and Fitness aren't in
        /// Advices. Methods for moments in a combat open them directly, without waiting for the
        /// advisor's rest.
        /// </summary>
        EnemyTrait = 1 << 14,
        BonusFieldsArmor = 1 << 15,
        BonusFieldsHp = 1 << 16,
        FirstEnergyFlask = 1 << 17,
        FirstUltimate = 1 << 18,
        Rifts = 1 << 19,
        Fitness = 1 << 20,
        /// <summary>
        /// The highest bit in use; a uint has room for ten more, 22 to 31.
        /// </summary>
        BlockGame = 1 << 21,
    }

    /// <summary>
    /// An offer goes from PresentOffer to OfferPresented when its panel opens, to ShowSummary when
    /// it is taken, to SummaryShown when the panel opens again, and back to Off. Declining leads
    /// from OfferPresented straight to Off.
    /// </summary>
    public enum GadaboutState : byte { Off, PresentOffer, OfferPresented, OfferAccepted, ShowSummary, SummaryShown }
}
