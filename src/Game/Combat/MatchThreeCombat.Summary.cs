namespace Quenmara;

using static MatchThreeCombat.MatchThreeCombatSceneState;

/// <summary>The end of a combat: what it was worth, and the way out.</summary>
public sealed partial class MatchThreeCombat
{
    /// <summary>In seconds; then the tutorial shows the way out.</summary>
    const double TimeBeforeExitPointer = 5;

    double combatSummaryLoadTime;

    /// <summary>The way out was pointed at, or needn't be.</summary>
    bool exitPointerTriggered;

    bool isStorySummary;

    /// <summary>Leaves a combat that is decided, whatever still moves.</summary>
    public void ShowCombatSummary() => state.Enter(CombatSummary);

    void OnCombatSummary()
    {
        if (combatManager.IsClassicCombat() && advisorManager.IsTutorialCompleted()) gameManager.backendManager.LogCombat(combatManager);
        var rewards = CombatRewards.Pay(gameManager.rules);
        if (rewards.isGained)
        {
            gameManager.eventManager.OnCombatEnd(rewards.isWinner, rewards.isStory);
            if (rewards.isLevelUp) gameManager.facebookManager.OnHeroLevelUp(gameManager.playerManager.player.heroLevel);
        }
        combatSummaryLoadTime = FrameNow;
        exitPointerTriggered = rewards.isExitHandled;
        isStorySummary = rewards.isStory;
        ShowSummary(rewards);
        state.Enter(WaitForCombatSummaryEnd);
    }

    void OnWaitForCombatSummaryEnd()
    {
        if (!advisorManager.IsAdvisorActive()) exitButton.Active = true;
        if (isStorySummary) ShowNewLevel();
        if (exitPointerTriggered || advisorManager.IsTutorialCompleted() || FrameNow - combatSummaryLoadTime < TimeBeforeExitPointer) return;
        exitPointerTriggered = exitPointer.Active = true;
    }

    /// <summary>The old level fades out, the new one fades in and blinks.</summary>
    void ShowNewLevel()
    {
        var newLevel = $"{gameManager.playerManager.player.heroLevel}";
        if (!levelAlpha.IsFinished() || level.Text == newLevel) return;
        level.Text = newLevel;
        levelAlpha.SetAlpha(1);
        levelAlpha.Join();
        levelAnimator.Play("TextBlink");
    }

    void OnWaitForChests()
    {
        if (!gameManager.panelsSceneManager.IsSceneActiveOrLoading()) state.Enter(Finished);
    }

    /// <summary>Also what Escape does while the summary shows.</summary>
    void OnExitButton()
    {
        if (state.Current != WaitForCombatSummaryEnd) return;
        exitPointer.Active = exitButton.Enabled = skipRiftButton.Enabled = false;
        advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_CollectRewards;
        if (gameManager.chestManager.chestsToOpen.Count == 0)
        {
            state.Enter(Finished);
            return;
        }
        state.Enter(WaitForChests);
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
    }

    void OnSkipRiftButton()
    {
        gameManager.playerManager.player.storyInfo.riftInfo.triggerSkipRift = true;
        OnExitButton();
    }
}
