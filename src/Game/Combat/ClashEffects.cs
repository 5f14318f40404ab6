/*
 * Throws light, sparks and shards at a spot on demand. Hit and Touch emit into swarms that are
 * made once and kept as children, so effects that overlap share them. IsBursting looks through the
 * children, so a swarm has to be among them for Clash.IsQuiet to wait for it.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>Light, sparks and shards where somebody is hit, comes or falls.</summary>
public sealed class ClashEffects : Node
{
    readonly Particles burst = Swarms.Make(new("Combat/HitBurst")
    {
        Life = 0.24f, Size = 250, Growth = Swarms.Opening, Angle = new(0, 360), Colours = [SKColors.White, SKColors.White, SKColors.White.WithAlpha(0)],
    });

    readonly Particles ring = Swarms.Make(new("Combat/Shockwave")
    {
        Life = 0.34f, Size = 300, Growth = Swarms.Opening, Colours = [new(0xFF, 0xE8, 0xB0), new(0xFF, 0xE8, 0xB0, 0)], Shines = true,
    });

    readonly Particles sparks = Swarms.Make(new("Combat/Spark")
    {
        Life = new(0.3f, 0.7f), Size = new(18, 46), Growth = Swarms.Shrinking, Speed = new(90, 420), Turn = new(-120, 120), Shines = true,
    });

    /// <summary>
    /// Indexed by the element's number. Swarms.Shards leaves out the last name of ElementType, so
    /// that value has no swarm and must not be given to Hit or Touch.
    /// </summary>
    readonly Particles[] shards = Swarms.Shards();

    public ClashEffects()
    {
        Touchable = false;
        Children = [burst, ring, .. shards, sparks];
    }

    public bool IsBursting => Children.Any(static child => child is Particles { Playing: true });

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
