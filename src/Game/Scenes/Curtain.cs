namespace Quenmara;

/// <summary>Two halves of a curtain that close over the old screen and open on the new one.</summary>
public sealed partial class Curtain : Transition
{
    const float InTransitionTime = 0.25f;
    const float MiddleTransitionTime = 0.2f;
    const float OutTransitionTime = 0.25f;
    const string InName = "CurtainTransIn";
    const string OutName = "CurtainTransOut";

    double targetTime;
    bool inActive, outActive;

    double Now => Stage!.time.Now;

    public override void StartIn()
    {
        inActive = true;
        targetTime = Now + InTransitionTime + MiddleTransitionTime;
        Active = true;
        animator.Play(InName);
    }

    public override State TryFinishIn() => TryFinish(ref inActive);

    public override void StartOut()
    {
        outActive = true;
        targetTime = Now + OutTransitionTime;
        animator.Play(OutName);
    }

    public override State TryFinishOut()
    {
        var state = TryFinish(ref outActive);
        if (state == State.JustFinished) Active = false;
        return state;
    }

    State TryFinish(ref bool phase)
    {
        if (!phase) return State.Inactive;
        if (Now < targetTime) return State.Active;
        targetTime = 0;
        phase = false;
        return State.JustFinished;
    }
}
