namespace Quenmara;

/// <summary>Counts to its new number within a second, however far away that is.</summary>
public sealed class VictoryPoints : ValueAnimatable<uint>
{
    const float TransitionTime = 1;

    public readonly Label valueText;

    public uint targetValue;
    double currentValue, distance;

    public VictoryPoints(Label valueText) => Add(this.valueText = valueText);

    public void Init(uint startingValue)
    {
        Init();
        currentValue = targetValue = startingValue;
        WriteText();
    }

    /// <summary>Less than before means that a new day has begun: it counts from nothing.</summary>
    public override void SetValue(uint newValue)
    {
        if (newValue == targetValue) return;
        if (newValue < targetValue) Init(0);
        targetValue = newValue;
        distance = newValue - currentValue;
        Join();
    }

    public override bool IsFinished() => currentValue == targetValue;

    public override void OnUpdate()
    {
        currentValue = Approach(currentValue, targetValue, FrameTime / TransitionTime * distance);
        WriteText();
    }

    public override void ForceFinish() => Init(targetValue);

    void WriteText() => valueText.Text = NumberUtil.NumberWithShortendEncoding((uint)currentValue, !IsFinished());
}
