namespace Quenmara;

/// <summary>A group that fades in and out as a whole.</summary>
public class Fade : Animatable
{
    public const float DefaultTransitionTime = 0.25f;
    public const float MaxAlpha = 1;
    public const float MinAlpha = 0;

    float currentAlpha;
    float targetAlpha;
    float transitionTime;

    /// <summary>The time is that of a full change from 0 to 1.</summary>
    public void Init(float startingAlpha, float transitionTime)
    {
        currentAlpha = targetAlpha = Alpha = startingAlpha;
        this.transitionTime = transitionTime;
    }

    public void SetAlpha(float targetAlpha) => this.targetAlpha = targetAlpha;

    public override bool IsFinished() => currentAlpha == targetAlpha;

    public override void OnUpdate()
    {
        if (IsFinished()) return;
        Alpha = currentAlpha = Approach(currentAlpha, targetAlpha, FrameTime / transitionTime);
    }

    public override void ForceFinish() => currentAlpha = targetAlpha;
}
