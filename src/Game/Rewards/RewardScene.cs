namespace Quenmara;

/// <summary>A tab that pays as it opens, and lets the player go once the reward is taken. Until then the hub's counters stand still.</summary>
public abstract class RewardScene : Scene
{
    /// <summary>In seconds; then the hand shows where to press.</summary>
    const double TimeBeforeClaimPointer = 5;

    double claimPointerTimeTracker;

    protected abstract bool CanLeave { get; }

    protected void WaitForClaim()
    {
        gameManager.rules.mainValuesRebuiltBlocked = true; // the counters move when the player takes it
        claimPointerTimeTracker = gameManager.stage.time.Now;
    }

    protected void PointAtClaim(RewardStep step)
    {
        if (!step.IsPointedAt && gameManager.stage.time.Now - claimPointerTimeTracker >= TimeBeforeClaimPointer) step.IsPointedAt = true;
    }

    protected virtual void OnClaimButton(RewardStep panel)
    {
        OnClaimed();
        gameManager.rules.mainValuesRebuiltBlocked = false;
        gameManager.rules.OnResourcesChanged();
    }

    protected virtual void OnClaimed() { }

    public override void HandleEscape()
    {
        if (CanLeave) base.HandleEscape();
    }

    public override void OnSceneDisable()
    {
        base.OnSceneDisable();
        gameManager.rules.mainValuesRebuiltBlocked = false;
    }
}
