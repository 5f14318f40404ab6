/*
 * Claims the tutorial milestone through the advisor manager and hands its index to the base class,
 * whose hooks here choose the subtitle, open the minion summoning and report the panel as done.
 */
namespace Quenmara;

/// <summary>The milestones of the tutorial.</summary>
public sealed class TutorialProgress() : ProgressBase(ProgressPanel.Type.Tutorial, AdvisorManager.TutorialProgressStateToAdviceMappings.Length)
{
    protected override string Title => texts.tutorialProgressTitle;
    /// <summary>
    /// Entry 1 is for a milestone that gives minions, entry 0 for the others.
    /// </summary>
    protected override string Subtitle => texts.tutorialProgressSubtitles[AdvisorManager.MinionsAsRewardFromTutorialProgress(progressIndex) ? 1 : 0];

    protected override uint ReachStep()
    {
        uint step = AdvisorManager.GetTutorialProgressIndex(player.currentAdvice); // before the claim moves it on
        gameManager.advisorManager.ClaimTutorialProgress(Now);
        return step;
    }

    protected override void OnClaimed()
    {
        if (AdvisorManager.MinionsAsRewardFromTutorialProgress(progressIndex)) gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.MinionSummon);
    }

    /// <summary>The hub goes on with the tutorial.</summary>
    public override void OnSceneDisable()
    {
        base.OnSceneDisable();
        // Set on each disabling, whether or not a claim went before.
        gameManager.advisorManager.tutorialProgressPanelCompleted = true;
    }
}
