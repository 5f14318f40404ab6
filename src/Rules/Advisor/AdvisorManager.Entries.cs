using System.Collections.Immutable;

namespace Quenmara;

// Where the tutorial goes on when the player comes back to a map, and what a combat has the advisor explain.
public sealed partial class AdvisorManager
{
    public const string LoadAdvisorSceneForCreateHeroMessage = "Load advisor scene for create hero";

    /// <summary>From this round on every ultimate is worth a word.</summary>
    const uint UltimateRound = 2;

    /// <summary>The step that opens, up to the last step that it stands for. Those of milestones open the milestone's screen.</summary>
    static readonly ImmutableArray<(Advice last, Advice opens)> StoryEntries =
    [
        (Advice.TutorialProgressStoryBegins, Advice.TutorialProgressStoryBegins),
        (Advice.CreateHero, Advice.CreateHero),
        (Advice.TutorialProgressHeroCreated, Advice.TutorialProgressHeroCreated),
        (Advice.StoryGoal, Advice.StoryGoal),
        (Advice.FirstCombatThirdMinion, Advice.FirstCombatIntro),
        (Advice.TutorialProgressFirstCombatCompleted, Advice.TutorialProgressFirstCombatCompleted),
        (Advice.FirstCombatEpilog, Advice.FirstCombatEpilog),
        (Advice.CityIntro, Advice.CityIntro),
        (Advice.PowerCrystal, Advice.PowerCrystal),
        (Advice.SecondCombatFourthMinion, Advice.SecondCombatIntro),
        (Advice.HeroProfileInventory, Advice.HeroProfileInventory),
        (Advice.Skins, Advice.Skins),
        (Advice.TutorialProgressSkinsCompleted, Advice.TutorialProgressSkinsCompleted),
        (Advice.GoToCity, Advice.GoToCity),
        (Advice.SpecialStoryCombatLost, Advice.SpecialStoryCombat), // who has lost it tries again
        (Advice.StoryGrandFinaleIntro, Advice.StoryGrandFinaleIntro),
        (Advice.StoryGrandFinale, Advice.StoryGrandFinale),
        (Advice.TutorialProgressTutorialCompleted, Advice.TutorialProgressTutorialCompleted),
        (Advice.TutorialProgressTutorialCompletedCompleted, Advice.TutorialCompleted),
    ];

    static readonly ImmutableArray<(Advice last, Advice opens)> CityEntries =
    [
        (Advice.CityIntro, Advice.CityIntro),
        (Advice.BuildSawmill, Advice.BuildSawmill),
        (Advice.TutorialProgressBuildSawmill, Advice.TutorialProgressBuildSawmill),
        (Advice.SecondCombatProlog, Advice.SecondCombatProlog),
        (Advice.CollectWood, Advice.CollectWood),
        (Advice.BuildQuarry, Advice.BuildQuarry),
        (Advice.TutorialProgressBuildQuarry, Advice.TutorialProgressBuildQuarry),
        (Advice.GoToRegions, Advice.GoToRegions),
    ];

    static readonly ImmutableArray<(Advice last, Advice opens)> RegionsEntries =
    [
        (Advice.RegionsIntro, Advice.RegionsIntro),
        (Advice.RegionsCollectVp, Advice.RegionsCollectVp),
        (Advice.RegionsRules, Advice.RegionsRules),
        (Advice.RegionsVpBonusWheelSpin, Advice.RegionsVpBonusWheelSpin),
        (Advice.UnguidedPvpCombatDrawingCompleted, Advice.UnguidedPvpCombatIntro),
        (Advice.RegionsRanking, Advice.RegionsRanking),
        (Advice.TutorialProgressRegionsRanking, Advice.TutorialProgressRegionsRanking),
        (Advice.SpecialStoryCombatIntro, Advice.SpecialStoryCombatIntro),
    ];

    /// <summary>The story map has opened.</summary>
    public void LoadTutorialStory() => LoadTutorial(StoryEntries);

    /// <summary>The city has opened.</summary>
    public void LoadTutorialCity() => LoadTutorial(CityEntries);

    /// <summary>The regions have opened.</summary>
    public void LoadTutorialRegions() => LoadTutorial(RegionsEntries);

    /// <summary>The player's move: the combat opens the next step first.</summary>
    public bool ShouldAdviceBeLoadedForMatchThreePlayerInput() => Player.currentAdvice is
        Advice.FirstCombatIntro or Advice.FirstCombatInfo or Advice.SecondCombatIntro or Advice.SecondCombatInfo
        or Advice.SpecialStoryCombat or Advice.UnguidedPvpCombatIntro;

    /// <summary>The end of a round: the combat opens the next step first.</summary>
    public bool ShouldAdviceBeLoadedForMatchThreeRoundEnd() =>
        Player.currentAdvice is Advice.FirstCombatFirstMinion or Advice.FirstCombatSecondMinion;

    /// <summary>
    /// Minions are offered: the combat opens the next step first, which lets the player choose. A combat that lasts longer than
    /// its steps goes on without.
    /// </summary>
    public bool ShouldAdviceBeLoadedForMinionSpawning() =>
        !IsSymbolDrawingCompleted() && Player.currentAdvice is not (Advice.FirstCombatThirdMinion or Advice.SecondCombatFourthMinion);

    /// <summary>The first spell: the combat shows how to draw.</summary>
    public bool IsAdviceBeforeSymbolDrawing() => Player.currentAdvice == Advice.UnguidedPvpCombatMinionSelectionForDrawing;

    public void LoadInGameAdvicesOnClassicCombatStart(
        SortedList<(uint x, uint y), CombatField.Type>? predefinedCombatFields, List<CombatField.Type>? randomCombatFields)
    {
        if (MayGive(InGameAdvice.BonusFieldsArmor) && HasField(CombatField.Type.ArmorBoost)) LoadAdvisorScene(InGameAdvice.BonusFieldsArmor);
        else if (MayGive(InGameAdvice.BonusFieldsHp) && HasField(CombatField.Type.HpBoost)) LoadAdvisorScene(InGameAdvice.BonusFieldsHp);

        bool HasField(CombatField.Type type) =>
            predefinedCombatFields?.ContainsValue(type) == true || randomCombatFields?.Contains(type) == true;
    }

    public void LoadInGameAdvicesOnNewWave(IEnumerable<OpponentMinionCard> opponentMinionCards)
    {
        if (MayGive(InGameAdvice.EnemyTrait) && opponentMinionCards.Any(card => card.traits.Length > 0)) LoadAdvisorScene(InGameAdvice.EnemyTrait);
    }

    /// <summary>The player's minions enter. A flag tells whether the button of that ultimate can be pressed.</summary>
    public void LoadInGameAdvicesOnMinionSpawning(uint currentRound, bool isFirstUltimateReady, bool isSecondUltimateReady)
    {
        if (MayGive(InGameAdvice.FirstUltimate) && Player.heroLevel >= ItemManager.UltimateReq[0]
            && (isFirstUltimateReady && IsWorthAWord(Player.ultimates[0]) || isSecondUltimateReady && IsWorthAWord(Player.ultimates[1])))
            LoadAdvisorScene(InGameAdvice.FirstUltimate);

        // The first round has little yet that most of them could change.
        bool IsWorthAWord(Item.Ultimate ultimate) =>
            ultimate == Item.Ultimate.Reshuffle || ultimate != Item.Ultimate.None && currentRound >= UltimateRound;
    }

    /// <summary>A symbol is to be drawn. Tells whether the advisor speaks first; the time for drawing begins anew then.</summary>
    public bool LoadInGameAdvicesOnCastingSpell()
    {
        if (!MayGive(InGameAdvice.FirstEnergyFlask) || Player.energy == 0) return false;
        LoadAdvisorScene(InGameAdvice.FirstEnergyFlask);
        return true;
    }

    public void LoadInGameAdvicesOnCombatSummary(bool isRiftCombat)
    {
        if (isRiftCombat && MayGive(InGameAdvice.Fitness)) LoadAdvisorScene(InGameAdvice.Fitness);
    }

    void LoadTutorial(ImmutableArray<(Advice last, Advice opens)> entries)
    {
        foreach (var (last, opens) in entries)
        {
            if (Player.currentAdvice > last) continue;
            Open(opens);
            return;
        }
    }

    void Open(Advice advice)
    {
        if (TutorialProgressStateToAdviceMappings.Contains(advice))
            LoadTutorialProgress((TutorialProgressState)GetTutorialProgressIndex(advice));
        else if (advice == Advice.TutorialCompleted) CompleteTutorial();
        else
        {
            if (advice == Advice.CreateHero) rules.reports.LogMessage(Player.rndHash, LoadAdvisorSceneForCreateHeroMessage);
            LoadAdvisorScene(advice);
        }
    }
}
