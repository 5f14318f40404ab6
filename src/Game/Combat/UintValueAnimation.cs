namespace Quenmara;

/// <summary>Sends a number or a bar to a new value. The scene lets it move from then on.</summary>
public sealed class UintValueAnimation(ValueAnimatable<uint> animatable, uint newValue) : CombatAnimation
{
    protected override void Start()
    {
        animatable.SetValue(newValue);
        animatable.Join();
    }

    public override bool IsFinished() => autoFinished || animatable.IsFinished();
}
