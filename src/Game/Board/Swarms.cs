namespace Quenmara;

/// <summary>What the light and the splinters of a combat have in common, on the board as between the minions.</summary>
public static class Swarms
{
    public static readonly KeyTrack Opening = new([new(0, 0.25f, Ease.Out), new(1, 1)]);
    public static readonly KeyTrack Shrinking = new([new(0, 1), new(0.5f, 0.9f), new(1, 0.15f)]);

    /// <summary>The same at every start, so that pictures can be compared.</summary>
    public static Particles Make(Emitter emitter) => new(emitter, new Random(1));

    /// <summary>Splinters of each element.</summary>
    public static Particles[] Shards() =>
    [
        .. from name in Enum.GetNames<Element.ElementType>().SkipLast(1)
           select Make(new($"Combat/Shard{name}")
           {
               Life = new(0.45f, 0.85f), Size = new(22, 50), Growth = Shrinking,
               Speed = new(150, 560), Gravity = new(0, 1300), Angle = new(0, 360), Turn = new(-420, 420),
           }),
    ];
}
