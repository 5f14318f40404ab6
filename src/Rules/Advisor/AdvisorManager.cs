namespace Quenmara;

/// <summary>Leads through the tutorial, and gives advice afterwards.</summary>
public sealed partial class AdvisorManager
{
    public const uint InTutorialStoryCombatCount = 3;

    public const string TutorialProgressMessage = "Tutorial progress to {0}";

    /// <summary>The panel sets it when it starts. Without one the advisor keeps silent.</summary>
    public bool hasPanel;

    /// <summary>What the player has done last. The panel takes it when it is what the panel waits for.</summary>
    public AdviceTrigger currentTrigger;

    /// <summary>What a step of the tutorial waits for on the story map, which allows nothing else meanwhile.</summary>
    public AdviceTrigger expectedTriggerForStoryMap;

    /// <summary>What the panel explains. Nothing else opens it before that is completed.</summary>
    public InGameAdvice currentInGameAdvice;

    /// <summary>Which variant of it.</summary>
    public uint currentInGameAdviceProgress;

    public GemAdvice? currentInGameAdviceAuxObject;

    /// <summary>Advice that found nothing to point at in this run.</summary>
    InGameAdvice droppedInGameAdvices;

    /// <summary>A reading of the clock's elapsed time.</summary>
    public double inGameAdviceLastHandledTime;

    public GadaboutState currentGadaboutState;
    public uint currentVpGadaboutVpCount;
    bool isOfferCounted;

    /// <summary>The screen of a milestone has closed, and the hub goes on with the tutorial.</summary>
    public bool tutorialProgressPanelCompleted;

    GameRules rules = null!;

    Player Player => rules.player;

    public void OnStart(GameRules rules) => this.rules = rules;

    /// <summary>Once a frame; some screens force it when they open, so that their advice comes at once.</summary>
    public void OnUpdate(bool force)
    {
        if (IsAdviceCheckDue(force))
        {
            inGameAdviceLastHandledTime = rules.clock.CurrentRealtimeSinceStartup;
            CheckGadaboutAndGuideAndInGameAdvices();
        }
        if (!IsTutorialCompleted() && !IsAnythingOpen()) CheckTutorialProgress();
    }

    public bool IsAdvisorActive() => rules.screens.IsAdvisorActive();

    public void SetCurrentAdvice(Advice advice)
    {
        if (advice == Player.currentAdvice) return;
        Player.currentAdvice = advice;
        rules.saves.SaveDelayed();
        rules.reports.LogMessage(Player.rndHash, TutorialProgressMessage, (uint)advice);
        rules.reports.OnSetCurrentAdvice(advice);
        if (advice == Advice.TutorialCompleted) rules.reports.OnTutorialCompleted();
    }

    /// <summary>For a step that the player has completed on the screen itself.</summary>
    public void AdvanceToAdvice(Advice advice) => SetCurrentAdvice(advice);

    public void AdvanceToNextAdvice() => SetCurrentAdvice(Player.currentAdvice + 1);

    public void CompleteTutorial() => SetCurrentAdvice(Advice.TutorialCompleted);

    /// <summary>Opens the panel on a step of the tutorial.</summary>
    public void LoadAdvisorScene(Advice advice)
    {
        SetCurrentAdvice(advice);
        LoadAdvisorScene();
    }

    public void LoadAdvisorSceneWithNextAdvice() => LoadAdvisorScene(Player.currentAdvice + 1);

    void LoadAdvisorScene()
    {
        currentTrigger = AdviceTrigger.None;
        if (hasPanel) rules.screens.LoadAdvisor();
    }

    bool IsAnythingOpen() => IsAdvisorActive() || rules.screens.IsAnyPanelVisible() || rules.screens.IsUtilityPanelVisible();
}
