namespace Quenmara;

/// <summary>Two layers of rays turn against each other behind a single card, over the backs of the cards that it rises from.</summary>
public sealed class SummonRays : Node
{
    static readonly Clip appear = new("MinionSummonRaysAppear", 0.6f)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 0.3f, Ease.Out), new(0.6f, 1)]),
            new(Channel.Alpha, [new(0, 0, Ease.Out), new(0.4f, 1)]),
        ],
    };

    readonly ClipPlayer animator = new();

    public SummonRays()
    {
        Size = Stage.Size;
        Touchable = false;
        Children = [Layer(1800, 0.55f, -360), Layer(1350, 0.9f, 360), animator];
    }

    static Image Layer(float size, float alpha, float turn)
    {
        const float RoundSeconds = 90;
        var turning = new ClipPlayer();
        turning.Play(new Clip("Turn", RoundSeconds, ClipEnd.Loop) { Tracks = [new(Channel.Rotation, [new(0, 0, Ease.Line), new(RoundSeconds, turn)])] });
        return new("Cards/Rays") { Place = new(960 - size / 2, 475 - size / 2, size, size), Alpha = alpha, Children = [turning] };
    }

    public void Appear() => animator.Play(appear);
}
