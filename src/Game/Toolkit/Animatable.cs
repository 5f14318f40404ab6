using System.Numerics;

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
    protected static T Approach<T>(T current, T target, T step) where T : INumber<T> =>
        current < target ? T.Min(current + step, target) : T.Max(current - step, target);

    /// <summary>Has a scene step it, which may do so already.</summary>
    public void Join(List<Animatable> animations)
    {
        if (!animations.Contains(this)) animations.Add(this);
    }

    /// <summary>One frame of a scene's list, the latest first. What has finished leaves it.</summary>
    public static void StepAll(List<Animatable> animations)
    {
        for (int i = animations.Count - 1; i >= 0; i--)
        {
            if (i >= animations.Count) continue; // a finished one took others with it
            var animation = animations[i];
            if (!animation.IsFinished()) { animation.OnUpdate(); continue; }
            animation.OnFinish();
            animations.Remove(animation);
        }
    }
}
