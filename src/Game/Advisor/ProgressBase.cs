/*
 * Runs a reward screen on which one step of a row is current and has to be claimed before the
 * player may leave. LoadScene lets the subclass reach its step, saves, builds the row and enters
 * Default. The claim button moves the state to WaitingForExit, which CanLeave and OnShowing read
 * to open the way out.
 */
namespace Quenmara;

using static ProgressBase.ProgressSceneState;

/// <summary>Shows how far the player has come, in a row of steps that can be dragged sideways. The present one is claimed here.</summary>
public abstract class ProgressBase(ProgressPanel.Type type, int stepCount) : RewardScene
{
    public enum ProgressSceneState : byte { None, Default, WaitingForExit }

    /// <summary>
    /// Measured from one panel's left edge to the next: panels 336 wide leave a gap of 22.
    /// </summary>
    const float Distance = 358;

    readonly ScreenState<ProgressSceneState> state = new();
    ProgressPanel[] progressBars = [];
    ScrollView progressBarsScrollRect = null!;
    RewardScreenView? view;

    protected uint progressIndex { get; private set; }

    protected abstract string Title { get; }

    /// <summary>The present step. What it pays is paid by now.</summary>
    protected abstract uint ReachStep();

    protected virtual string Subtitle => "";

    public override void LoadScene()
    {
        base.LoadScene();
        WaitForClaim();
        // Must come before the save, so that what the step pays is in it, and before Show, which
        // uses the index to pick a panel: it has to be below stepCount.
        progressIndex = ReachStep();
        gameManager.saveManager.SavePlayerBestEffort();
        Show();
        // Entered last, because in this state OnShowing reads the current panel, which Show has
        // just made.
        state.Enter(Default);
    }

    void Show()
    {
        const float Edge = 76, Top = 214;
        progressBars = [.. Enumerable.Range(0, stepCount).Select(_ => new ProgressPanel())];
        var steps = RewardStep.Stand(progressBars, Distance, new(Edge, Top));
        // Both edges, the distances between panels and one whole panel: five steps give 152 + 1432
        // + 336 = 1920.
        steps.Size = new(2 * Edge + (stepCount - 1) * Distance + ProgressPanel.PanelSize.X, Stage.Size.Y);
        progressBarsScrollRect = new() { Sideways = true, Size = Stage.Size, Content = steps };
        view?.Destroy(); // and no other child: the scene may just be arriving
        Add(view = new(texts, Title, Subtitle, progressBarsScrollRect, HandleEscape));
        foreach (var (i, panel) in progressBars.Index()) panel.Init(gameManager, (uint)i, progressIndex, OnClaimButton, type);
        var current = progressBars[progressIndex];
        current.MoveToLast();
        // Brings the panel's middle to the middle of the stage: at X 1150 and 336 wide, on a stage
        // of 1920, the offset is 1150 - 792 = 358.
        progressBarsScrollRect.Offset = current.X + (current.Width - Stage.Size.X) / 2;
        view.AllowExit(false);
    }

    protected override bool CanLeave => state.Current == WaitingForExit;

    protected override void OnShowing()
    {
        if (state.Current == Default) PointAtClaim(progressBars[progressIndex]);
        else if (state.Current == WaitingForExit && state.TakeEntry()) view!.AllowExit(true);
    }

    protected override void OnClaimButton(RewardStep panel)
    {
        base.OnClaimButton(panel);
        state.Enter(WaitingForExit);
    }
}
