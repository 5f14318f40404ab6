/*
 * Keeps at most one callback for the end of an animation; OnFinish runs it once, and Init drops
 * one still waiting.
 */
namespace Quenmara;

/// <summary>An animation towards a target value.</summary>
public abstract class ValueAnimatable<T> : Animatable
{
    Action? onFinishAction;

    protected void Init() => onFinishAction = null;

    public abstract void SetValue(T newValue);

    public void SetOneTimeOnFinishAction(Action callback) => onFinishAction = callback;

    public override void OnFinish()
    {
        onFinishAction?.Invoke();
        onFinishAction = null;
    }
}
