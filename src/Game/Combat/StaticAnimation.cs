namespace Quenmara;

/// <summary>Plays a clip of something that stands in the scene anyway.</summary>
public sealed class StaticAnimation(ClipPlayer animator, string animationName, float animationSpeed = 1) : CombatAnimation
{
    protected override void Start()
    {
        if (!animator.ActiveInTree) return; // what it would move has gone meanwhile
        animator.Speed = animationSpeed;
        animator.Play(animationName);
    }

    public override bool IsFinished() => autoFinished || animator.State != animationName;
}
