namespace Quenmara;

/// <summary>Leads through the tutorial, and gives advice afterwards.</summary>
public sealed partial class AdvisorManager
{
    public const uint InTutorialStoryCombatCount = 3;

    public AdviceTrigger currentTrigger;

    /// <summary>What a step of the tutorial waits for on the story map, which allows nothing else meanwhile.</summary>
    public AdviceTrigger expectedTriggerForStoryMap;

    public InGameAdvice currentInGameAdvice;
    public uint currentInGameAdviceProgress;
    public object? currentInGameAdviceAuxObject;

    /// <summary>A reading of the clock's elapsed time.</summary>
    public double inGameAdviceLastHandledTime;

    public GadaboutState currentGadaboutState;
    public uint currentVpGadaboutVpCount;
    public bool tutorialProgressPanelCompleted;

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    /// <summary>Once a frame; some screens force it.</summary>
    public void OnUpdate(bool force) { }

    /// <summary>Whether the player may be made an offer for coming back.</summary>
    public bool IsGadaboutAvailable() => false;
}
