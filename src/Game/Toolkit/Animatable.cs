using System.Numerics;

namespace Quenmara;

/// <summary>
/// A small animation of a screen. Once it has joined, the scene that it hangs in steps it and lets it go when it has
/// finished.
/// </summary>
public abstract class Animatable : Node
{
    bool joinsWithScene;

    /// <summary>On the stage's time.</summary>
    double waitsUntil;

    public abstract bool IsFinished();

    /// <summary>One frame's step; called only while unfinished.</summary>
    public virtual void OnUpdate() { }

    /// <summary>Called once, in the frame after the step that reached the end.</summary>
    public virtual void OnFinish() { }

    /// <summary>Called instead of <see cref="OnFinish"/> when the scene is unloaded before the end.</summary>
    public virtual void ForceFinish() { }

    protected float FrameTime => Stage?.time.Delta ?? 0;

    /// <summary>Its scene's list while it takes part in it.</summary>
    public bool IsJoined => Scene.Around(this)?.activeAnimations.Contains(this) == true;

    /// <summary>Moves a value towards its target and stops there.</summary>
    protected static T Approach<T>(T current, T target, T step) where T : INumber<T> =>
        current < target ? T.Min(current + step, target) : T.Max(current - step, target);

    /// <summary>Has its scene step it, which may do so already. One that hangs in no scene yet joins when it comes into one.</summary>
    public void Join()
    {
        var scene = Scene.Around(this);
        joinsWithScene = scene == null;
        if (scene != null && !scene.activeAnimations.Contains(this)) scene.activeAnimations.Add(this);
    }

    /// <summary>Something has to arrive first: it takes no step before.</summary>
    public void Wait(float seconds) => waitsUntil = Stage!.time.Now + seconds;

    protected override void OnEnter()
    {
        if (joinsWithScene) Join();
    }

    /// <summary>One frame of a scene's list, the latest first. What has finished leaves it.</summary>
    public static void StepAll(List<Animatable> animations)
    {
        for (int i = animations.Count - 1; i >= 0; i--)
        {
            if (i >= animations.Count) continue; // a finished one took others with it
            var animation = animations[i];
            if (!animation.IsFinished())
            {
                if (!(animation.Stage?.time.Now < animation.waitsUntil)) animation.OnUpdate();
                continue;
            }
            animation.OnFinish();
            animations.Remove(animation);
        }
    }
}
