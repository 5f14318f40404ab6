using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>Light, sparks and shards where somebody is hit, comes or falls.</summary>
public sealed class ClashEffects : Node
{
    static readonly KeyTrack opening = new([new(0, 0.3f, Ease.Out), new(1, 1)]);
    static readonly KeyTrack shrinking = new([new(0, 1), new(0.5f, 0.9f), new(1, 0.15f)]);

    readonly Particles burst = Swarm(new("Combat/HitBurst") { Life = 0.24f, Size = 250, Growth = opening, Angle = new(0, 360), Colours = [SKColors.White, SKColors.White, SKColors.White.WithAlpha(0)] });
    readonly Particles ring = Swarm(new("Combat/Shockwave") { Life = 0.34f, Size = 300, Growth = opening, Colours = [new(0xFF, 0xE8, 0xB0), new(0xFF, 0xE8, 0xB0, 0)], Shines = true });
    readonly Particles sparks = Swarm(new("Combat/Spark") { Life = new(0.3f, 0.7f), Size = new(18, 46), Growth = shrinking, Speed = new(90, 420), Turn = new(-120, 120), Shines = true });

    readonly Particles[] shards =
    [
        .. from name in Enum.GetNames<Element.ElementType>().SkipLast(1)
           select Swarm(new($"Combat/Shard{name}")
           {
               Life = new(0.4f, 0.75f), Size = new(20, 46), Growth = shrinking, Speed = new(160, 520), Gravity = new(0, 1200), Angle = new(0, 360), Turn = new(-420, 420),
           }),
    ];

    public ClashEffects()
    {
        Touchable = false;
        Children = [burst, ring, .. shards, sparks];
    }

    static Particles Swarm(Emitter emitter) => new(emitter, new Random(2));

    /// <summary>An attack has landed.</summary>
    public void Hit(Vector2 at, Element.ElementType element)
    {
        burst.Emit(1, at);
        ring.Emit(1, at);
        shards[(int)element].Emit(9, at);
        sparks.Emit(8, at);
    }

    /// <summary>An attack has only passed, or a minion has come.</summary>
    public void Touch(Vector2 at, Element.ElementType element)
    {
        ring.Emit(1, at);
        shards[(int)element].Emit(5, at);
    }
}
