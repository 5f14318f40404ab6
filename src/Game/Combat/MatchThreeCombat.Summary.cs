namespace Quenmara;

/// <summary>The end of a combat: what it was worth, and the way out.</summary>
public sealed partial class MatchThreeCombat
{
    /// <summary>Lies over everything else; hidden during the combat.</summary>
    readonly Node resultSummaryPanel = new() { Size = Stage.Size, Active = false };

    void OnCombatSummary() => matchThreeCombatSceneState = MatchThreeCombatSceneState.WaitForCombatSummaryEnd;

    void OnWaitForCombatSummaryEnd() { }

    void OnWaitForChests()
    {
        if (!gameManager.panelsSceneManager.IsSceneActiveOrLoading()) matchThreeCombatSceneState = MatchThreeCombatSceneState.Finished;
    }

    /// <summary>Also what Escape does while the summary shows.</summary>
    void OnExitButton()
    {
        gameManager.advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_CollectRewards;
        if (gameManager.chestManager.chestsToOpen.Count == 0)
        {
            matchThreeCombatSceneState = MatchThreeCombatSceneState.Finished;
            return;
        }
        matchThreeCombatSceneState = MatchThreeCombatSceneState.WaitForChests;
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
    }

    void OnSkipRiftButton()
    {
        gameManager.playerManager.player.storyInfo.riftInfo.triggerSkipRift = true;
        OnExitButton();
    }
}
