/*
 * Makes a copy of the template when it starts, plays the named clip on it, and removes it when the
 * clip ends. Animations hung on numbered moments are handed to the copy, which sets them off. So
 * all triggers must be added before the start.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>Makes something that flies or pops up, and takes it away when its clip has ended.</summary>
public sealed class DynamicAnimation<T>(Clash clash, Func<T> template, Vector2 position, string animationName) : CombatAnimation, IPlayable where T : AnimatorController
{
    /// <summary>By moment.</summary>
    readonly Dictionary<uint, List<IPlayable>> triggers = [];

    /// <summary>
    /// At this value no number of moments is enough, and only the copy's removal can finish it.
    /// </summary>
    uint finishedTriggerCount = uint.MaxValue;
    T? copy;
    bool destroyed;

    public string Text { get; init; } = "";
    public float Speed { get; init; } = 1;

    public void AddTrigger(uint triggerType, IPlayable animation)
    {
        if (!triggers.TryGetValue(triggerType, out var hung)) triggers.Add(triggerType, hung = []);
        hung.Add(animation);
    }

    public override void SetFinishedTriggerCount(uint triggerCount) => finishedTriggerCount = triggerCount;

    protected override void Start()
    {
        copy = clash.InstantiateAnimation(template, position);
        // Callback, triggers and text are in place before Play, so that even a moment at the
        // clip's very start finds them.
        copy.Init(Destroy, triggers);
        copy.SetAnimationText(Text);
        copy.animator.Speed = Speed;
        copy.animator.Play(animationName);
    }

    /// <summary>
    /// With a count of 1 it is finished at the first moment, though the copy may still be flying;
    /// with 0, as soon as it has started. Otherwise the copy must be gone and what hung on it
    /// finished.
    /// </summary>
    public override bool IsFinished() =>
        copy != null && (finishedTriggerCount <= copy.hitTriggerCount || destroyed && copy.TriggersFinished());

    public void Destroy()
    {
        // The clip's end and a caller may both ask for this; only the first call after the start
        // does anything.
        if (copy == null || destroyed) return;
        destroyed = true;
        Clash.DestroyAnimation(copy);
    }
}
