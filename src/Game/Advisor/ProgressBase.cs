namespace Quenmara;

using static ProgressBase.ProgressSceneState;

/// <summary>Shows how far the player has come, in a row of steps that can be dragged sideways. The present one is claimed here.</summary>
public abstract class ProgressBase(ProgressPanel.Type type, int stepCount) : Scene
{
    public enum ProgressSceneState : byte { None, Default, WaitingForExit }

    /// <summary>In seconds; then the hand shows where to press.</summary>
    const double TimeBeforeClaimPointer = 5;

    const float Distance = 358;

    readonly ScreenState<ProgressSceneState> state = new();
    ProgressPanel[] progressBars = [];
    ScrollView progressBarsScrollRect = null!;
    RewardScreenView view = null!;
    double claimPointerTimeTracker;

    protected uint progressIndex { get; private set; }

    protected abstract string Title { get; }

    /// <summary>The present step. What it pays is paid by now.</summary>
    protected abstract uint ReachStep();

    protected virtual string Subtitle => "";

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.rules.mainValuesRebuiltBlocked = true; // the counters move when the player takes it
        progressIndex = ReachStep();
        gameManager.saveManager.SavePlayerBestEffort();
        Show();
        claimPointerTimeTracker = gameManager.stage.time.Now;
        state.Enter(Default);
    }

    void Show()
    {
        const float Edge = 76, Top = 214;
        progressBars = [.. Enumerable.Range(0, stepCount).Select(_ => new ProgressPanel())];
        var steps = RewardStep.Stand(progressBars, Distance, new(Edge, Top));
        steps.Size = new(2 * Edge + (stepCount - 1) * Distance + ProgressPanel.PanelSize.X, Stage.Size.Y);
        progressBarsScrollRect = new() { Sideways = true, Size = Stage.Size, Content = steps };
        Children = [view = new(texts, Title, Subtitle, progressBarsScrollRect, HandleEscape)];
        foreach (var (i, panel) in progressBars.Index()) panel.Init(gameManager, (uint)i, progressIndex, OnClaimButton, type);
        var current = progressBars[progressIndex];
        current.MoveToLast();
        progressBarsScrollRect.Offset = current.X + (current.Width - Stage.Size.X) / 2;
        view.AllowExit(false);
    }

    protected override void OnShowing()
    {
        var current = progressBars[progressIndex];
        if (state.Current == WaitingForExit && state.TakeEntry()) view.AllowExit(true);
        else if (state.Current == Default && !current.IsPointedAt && gameManager.stage.time.Now - claimPointerTimeTracker >= TimeBeforeClaimPointer)
            current.IsPointedAt = true;
    }

    void OnClaimButton(RewardStep panel)
    {
        OnClaimed();
        gameManager.rules.mainValuesRebuiltBlocked = false;
        gameManager.rules.OnResourcesChanged();
        state.Enter(WaitingForExit);
    }

    protected virtual void OnClaimed() { }

    public override void HandleEscape()
    {
        if (state.Current == WaitingForExit) base.HandleEscape();
    }

    public override void OnSceneDisable()
    {
        base.OnSceneDisable();
        gameManager.rules.mainValuesRebuiltBlocked = false;
        state.Enter(None);
    }
}
