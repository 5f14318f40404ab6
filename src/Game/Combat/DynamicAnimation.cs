using System.Numerics;

namespace Quenmara;

/// <summary>Makes something that flies or pops up, and takes it away when its clip has ended.</summary>
public sealed class DynamicAnimation<T>(
    MatchThreeCombat scene, Func<T> template, uint triggerCount, Vector2 position, string animationName, string animationText = "", float animationSpeed = 1)
    : CombatAnimation, IPlayable where T : AnimatorController
{
    /// <summary>By moment.</summary>
    readonly List<IPlayable>?[] triggers = new List<IPlayable>?[triggerCount];

    uint finishedTriggerCount = uint.MaxValue;
    T? copy;
    bool destroyed;

    public void AddTrigger(uint triggerType, IPlayable animation) => (triggers[triggerType] ??= []).Add(animation);

    public override void SetFinishedTriggerCount(uint triggerCount) => finishedTriggerCount = triggerCount;

    protected override void Start()
    {
        copy = scene.InstantiateAnimation(template, position);
        copy.Init(Destroy, triggers);
        copy.SetAnimationText(animationText);
        copy.animator.Speed = animationSpeed;
        copy.animator.Play(animationName);
    }

    public override bool IsFinished() =>
        copy != null && (finishedTriggerCount <= copy.hitTriggerCount || destroyed && copy.TriggersFinished());

    public void Destroy()
    {
        if (copy == null || destroyed) return;
        destroyed = true;
        MatchThreeCombat.DestroyAnimation(copy);
    }
}
