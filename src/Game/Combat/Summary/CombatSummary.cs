using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

/// <summary>The end of a combat: what it was worth, and the way out.</summary>
public sealed class CombatSummary : CombatPart
{
    /// <summary>In seconds; then the tutorial shows the way out.</summary>
    const double TimeBeforeExitPointer = 5;

    readonly CombatSummaryView view;
    double combatSummaryLoadTime;

    /// <summary>The way out was pointed at, or needn't be.</summary>
    bool exitPointerTriggered;

    bool isStorySummary;

    public CombatSummary(GameManager gameManager, ScreenState<State> state) : base(gameManager, state) =>
        Children = [view = new(texts, OnExitButton, OnSkipRiftButton) { Active = false, Arrived = () => Arrived!() }];

    /// <summary>It covers the combat.</summary>
    public required Action Arrived { get; init; }

    /// <summary>The player has seen everything, chests included.</summary>
    public required Action Left { get; init; }

    public Button exitButton => view.exitButton;
    public bool IsShown => view.Active;

    /// <summary>For a new combat.</summary>
    public void Hide() => view.Active = false;

    public override void OnUpdate()
    {
        if (state.Current == State.WaitForCombatSummaryEnd) OnWaitForCombatSummaryEnd();
        else if (!gameManager.panelsSceneManager.IsSceneActiveOrLoading()) Left(); // all chests are open
    }

    /// <summary>Pays for the combat, and tells what it has paid.</summary>
    public void OnCombatSummary(string sceneryName)
    {
        if (combat.IsClassicCombat() && advisor.IsTutorialCompleted()) gameManager.backendManager.LogCombat(combat);
        var rewards = CombatRewards.Pay(gameManager.rules);
        if (rewards.isGained)
        {
            gameManager.eventManager.OnCombatEnd(rewards.isWinner, rewards.isStory);
            if (rewards.isLevelUp) gameManager.facebookManager.OnHeroLevelUp(player.heroLevel);
        }
        combatSummaryLoadTime = Now;
        exitPointerTriggered = rewards.isExitHandled;
        isStorySummary = rewards.isStory;
        view.Show(gameManager, rewards, sceneryName);
        state.Enter(State.WaitForCombatSummaryEnd);
    }

    void OnWaitForCombatSummaryEnd()
    {
        if (!advisor.IsAdvisorActive() && !view.exitButton.Active) view.exitButton.Active = view.exitPointer.Active = true;
        if (isStorySummary) view.storySummary.ShowNewLevel(player.heroLevel);
        if (exitPointerTriggered || advisor.IsTutorialCompleted() || Now - combatSummaryLoadTime < TimeBeforeExitPointer) return;
        exitPointerTriggered = view.exitPointer.Active = true;
    }

    /// <summary>Also what Escape does while the summary shows.</summary>
    public void OnExitButton()
    {
        if (state.Current != State.WaitForCombatSummaryEnd) return;
        view.exitPointer.Active = view.exitButton.Enabled = view.skipRiftButton.Enabled = false;
        advisor.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_CollectRewards;
        if (gameManager.chestManager.chestsToOpen.Count == 0)
        {
            Left();
            return;
        }
        view.Close();
        state.Enter(State.WaitForChests);
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
    }

    void OnSkipRiftButton()
    {
        player.storyInfo.riftInfo.triggerSkipRift = true;
        OnExitButton();
    }
}
