/*
 * Answers how far the tutorial has come by comparing Player.currentAdvice with single steps,
 * without any state of its own. Nearly all questions go through IsAfter, so they depend on the
 * numeric order of Advice. The last two choose the map for the hub: steps 0 to 20, 27 to 42 and 72
 * up to the end belong to the story, 50 to 71 to the regions, and neither is true for the rest.
 */
namespace Quenmara;

// How far the tutorial has come. Its end lies beyond every step, so that everything is true after it.
public sealed partial class AdvisorManager
{
    /// <summary>
    /// Tests for equality, as TutorialCompleted is the highest value a byte can hold and nothing
    /// can come after it.
    /// </summary>
    public bool IsTutorialCompleted() => Player.currentAdvice == Advice.TutorialCompleted;

    public bool IsTutorialIntroCompleted() => IsAfter(Advice.TutorialIntro);

    /// <summary>
    /// True from HeroCreated (5) on, while IsAfterHeroCreated needs one step more and is still
    /// false at 5.
    /// </summary>
    public bool IsHeroCreated() => IsAfter(Advice.CreateHero);

    public bool IsAfterHeroCreated() => IsAfter(Advice.HeroCreated);

    public bool IsStoryGoalCompleted() => IsAfter(Advice.StoryGoal);

    /// <summary>
    /// The steps within the combat, 9 to 16, all count as not completed, so a combat that was left
    /// halfway begins again at its intro.
    /// </summary>
    public bool IsFirstTutorialCombatCompleted() => IsAfter(Advice.FirstCombatThirdMinion);

    public bool IsFirstTutorialCombatEpilogCompleted() => IsAfter(Advice.FirstCombatEpilog);

    public bool IsCityIntroCompleted() => IsAfter(Advice.CityIntro);

    public bool IsBuildSawmillCompleted() => IsAfter(Advice.BuildSawmill);

    public bool IsSecondTutorialCombatPrologCompleted() => IsAfter(Advice.SecondCombatProlog);

    public bool IsPowerCrystalCompleted() => IsAfter(Advice.PowerCrystal);

    public bool IsSecondTutorialCombatCompleted() => IsAfter(Advice.SecondCombatFourthMinion);

    public bool IsHeroProfileInventoryItemEquipped() => IsAfter(Advice.HeroProfileInventory);

    public bool IsSkinsCompleted() => IsAfter(Advice.Skins);

    public bool IsGoToCityCompleted() => IsAfter(Advice.GoToCity);

    public bool IsCollectWoodCompleted() => IsAfter(Advice.CollectWood);

    public bool IsBuildQuarryCompleted() => IsAfter(Advice.BuildQuarry);

    public bool IsGoToRegionsCompleted() => IsAfter(Advice.GoToRegions);

    public bool IsRegionsIntroCompleted() => IsAfter(Advice.RegionsIntro);

    public bool IsRegionsCollectVpCompleted() => IsAfter(Advice.RegionsCollectVp);

    public bool IsRegionsRulesCompleted() => IsAfter(Advice.RegionsRules);

    public bool IsRegionsVpBonusWheelSpinCompleted() => IsAfter(Advice.RegionsVpBonusWheelSpin);

    public bool IsRegionsVpBonusWheelAfterSpin() => IsAfter(Advice.RegionsVpBonusWheelSpinCompleted);

    /// <summary>
    /// The failed attempts (62 to 64) and UnguidedPvpDrawingAtLeastOk (65) still count as drawing;
    /// this turns true at 66.
    /// </summary>
    public bool IsSymbolDrawingCompleted() => IsAfter(Advice.UnguidedPvpDrawingAtLeastOk);

    public bool IsUnguidedPvpCombatCompleted() => IsAfter(Advice.UnguidedPvpCombatDrawingCompleted);

    public bool IsRegionsRankingCompleted() => IsAfter(Advice.RegionsRanking);

    public bool IsSpecialStoryCombatIntroCompleted() => IsAfter(Advice.SpecialStoryCombatIntro);

    /// <summary>
    /// Also true at SpecialStoryCombatLost (74), which comes right after SpecialStoryCombat2 (73).
    /// </summary>
    public bool IsSpecialStoryCombatCompleted() => IsAfter(Advice.SpecialStoryCombat2);

    public bool IsStoryGrandFinaleIntroCompleted() => IsAfter(Advice.StoryGrandFinaleIntro);

    public bool IsStoryGrandFinaleCompleted() => IsAfter(Advice.StoryGrandFinale);

    /// <summary>The hub shows the story map first.</summary>
    public bool IsStoryRelatedTutorialActive() => Player.currentAdvice is
        <= Advice.FirstCombatEpilog
        or >= Advice.PowerCrystal and <= Advice.GoToCity
        or >= Advice.SpecialStoryCombat and < Advice.TutorialCompleted;

    /// <summary>The hub shows the regions first.</summary>
    public bool IsRegionsRelatedTutorialActive() =>
        Player.currentAdvice is >= Advice.RegionsIntro and <= Advice.SpecialStoryCombatIntro;

    /// <summary>
    /// Strictly greater: a step that is current isn't completed yet. At CreateHero (4),
    /// IsAfter(CreateHero) is false.
    /// </summary>
    bool IsAfter(Advice advice) => Player.currentAdvice > advice;
}
