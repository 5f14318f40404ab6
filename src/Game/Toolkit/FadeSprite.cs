/*
 * Moves the alpha of one picture towards a target, a step per OnUpdate. Init comes first, for it
 * sets the starting alpha, the pace and Active; SetAlpha then only names a new target, and the bar
 * between the two values is what keeps IsFinished false. OnFinish clears the started mark.
 */
namespace Quenmara;

/// <summary>Fades one picture, and switches itself off when nothing of it is left.</summary>
public sealed class FadeSprite : Animatable
{
    public const float DefaultTransitionTime = 0.25f;
    public const float MaxAlpha = 1;
    public const float MinAlpha = 0;

    readonly Image objectToFade;
    bool initialized;
    float currentAlpha;
    float targetAlpha;
    float transitionTime;

    public FadeSprite(Image objectToFade)
    {
        this.objectToFade = objectToFade;
        Add(objectToFade);
    }

    public void Init(float startingAlpha, float transitionTime)
    {
        currentAlpha = targetAlpha = objectToFade.Alpha = startingAlpha;
        this.transitionTime = transitionTime;
        initialized = Active = true;
    }

    public void SetAlpha(float targetAlpha) => this.targetAlpha = targetAlpha;

    /// <summary>Whether it was started since it last finished.</summary>
    public bool IsInitialized() => initialized;

    public override bool IsFinished() => currentAlpha == targetAlpha;

    public override void OnUpdate()
    {
        if (IsFinished()) return;
        // The time is that of a full change: with 0.25 s, a frame of 0.025 s moves alpha by 0.1.
        objectToFade.Alpha = currentAlpha = Approach(currentAlpha, targetAlpha, FrameTime / transitionTime);
    }

    public override void OnFinish()
    {
        initialized = false;
        // SetAlpha doesn't switch the node on again; only Init does.
        if (currentAlpha == 0) Active = false;
    }
}
