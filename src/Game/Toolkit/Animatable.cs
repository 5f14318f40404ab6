namespace Quenmara;

/// <summary>
/// A small animation of a screen. Its scene's manager steps it while it is in <see cref="Scene.activeAnimations"/> and
/// takes it out when it has finished.
/// </summary>
public abstract class Animatable : Node
{
    public abstract bool IsFinished();

    /// <summary>One frame's step; called only while unfinished.</summary>
    public virtual void OnUpdate() { }

    /// <summary>Called once, in the frame after the step that reached the end.</summary>
    public virtual void OnFinish() { }

    /// <summary>Called instead of <see cref="OnFinish"/> when the scene is unloaded before the end.</summary>
    public virtual void ForceFinish() { }

    protected float FrameTime => Stage?.time.Delta ?? 0;

    /// <summary>Moves a value towards its target and stops there.</summary>
    protected static float Approach(float current, float target, float step) =>
        current < target ? MathF.Min(current + step, target) : MathF.Max(current - step, target);
}
