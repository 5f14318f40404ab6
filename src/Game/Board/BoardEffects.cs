using System.Numerics;
using SkiaSharp;

namespace Quenmara;

using static Board.ActionType;

/// <summary>Light, shards and dust over the board, in the grid's units. Each kind is one swarm, which serves all pieces at once.</summary>
public sealed class BoardEffects : Node
{
    /// <summary>From the board's middle to a little behind its edge.</summary>
    const float Reach = 3.55f;

    const float RayWidth = 120, WideRayWidth = 84, ThinRayWidth = 46;

    /// <summary>By element, and at last that of a colour bomb.</summary>
    static readonly SKColor[] lights =
    [
        new(0xFF, 0x7A, 0x1E), new(0xC0, 0x5C, 0xFF), new(0xFF, 0xC8, 0x1E), new(0x6C, 0xDC, 0x2C), new(0x22, 0xA8, 0xFF), new(0xFF, 0xE0, 0x9A),
    ];

    readonly Particles[] glows = Array.ConvertAll(lights, light => Flash("Combat/ParticleSoft", 190, 0.26f, light));
    readonly Particles[] rings = Array.ConvertAll(lights, light => Flash("Combat/Shockwave", 230, 0.34f, light));
    readonly Particles blast = Flash("Combat/Shockwave", 420, 0.4f, lights[^1]);
    readonly Particles wideBlast = Flash("Combat/Shockwave", 700, 0.5f, lights[^1]);
    readonly Particles star = Swarms.Make(new("Combat/HitBurst")
    {
        Life = 0.26f, Size = 300, Growth = Swarms.Opening, Angle = new(0, 360), Colours = [SKColors.White, SKColors.White, SKColors.White.WithAlpha(0)],
    });

    readonly Particles[] shards = Swarms.Shards();

    readonly Particles rubble = Swarms.Make(new("Combat/Rubble")
    {
        Life = new(0.5f, 0.8f), Size = new(16, 38), Growth = Swarms.Shrinking,
        Speed = new(120, 420), Gravity = new(0, 1500), Angle = new(0, 360), Turn = new(-500, 500),
    });

    readonly Particles sparks = Swarms.Make(new("Combat/Spark")
    {
        Life = new(0.3f, 0.75f), Size = new(16, 44), Growth = Swarms.Shrinking, Speed = new(60, 330), Angle = new(-20, 20), Turn = new(-120, 120), Shines = true,
    });

    readonly Particles dust = Swarms.Make(new("Combat/ParticleSoft")
    {
        Life = new(0.25f, 0.45f), Size = new(26, 48), Growth = Swarms.Opening, Speed = new(40, 110), Direction = new(180, 360),
        Colours = [new(0xC8, 0xD4, 0xFF, 0x70), new(0xC8, 0xD4, 0xFF, 0)],
    });

    readonly Beams beams = new();

    public BoardEffects() => Children = [dust, star, beams, blast, wideBlast, .. glows, .. rings, rubble, .. shards, sparks];

    static Particles Flash(string pictureName, float size, float seconds, SKColor light) => Swarms.Make(new(pictureName)
    {
        Life = seconds, Size = size, Growth = Swarms.Opening, Colours = [light, light.WithAlpha(0xB0), light.WithAlpha(0)], Shines = true,
    });

    /// <summary>Draws one of each beside the stage, so that the first burst needn't wait for its pictures.</summary>
    public void Prepare()
    {
        var aside = new Vector2(-100, 0);
        foreach (var swarm in Children.OfType<Particles>()) Emit(swarm, 1, aside);
        Shoot(aside, aside + Vector2.One, ThinRayWidth, lights[^1]);
    }

    /// <summary>A piece is removed, one of so many at once: the more there are, the less each needs to shine.</summary>
    public void Burst(Piece piece, Vector2 at, int crowd)
    {
        int light = LightOf(piece), count = Math.Clamp(90 / crowd, 2, 6);
        Emit(glows[light], 1, at);
        if (crowd <= 12 || piece.IsSpecial()) Emit(rings[light], 1, at);
        if (light < shards.Length) Emit(shards[light], count, at);
        Emit(sparks, piece.IsSpecial() ? 2 * count : count / 2, at);
    }

    /// <summary>A special piece goes off. What it hits bursts a moment later.</summary>
    public void Activate(Board.ActionDesc action)
    {
        var at = PlaceOf(action.tile);
        var light = lights[LightOf(action.piece)];
        switch (action.type)
        {
            case ActivateStripedHorizontal: ShootLines(at, Vector2.UnitX, light); break;
            case ActivateStripedVertical: ShootLines(at, Vector2.UnitY, light); break;
            case ActivateStripedCross or ActivateStripedCrossWide:
                ShootLines(at, Vector2.UnitX, light, action.type == ActivateStripedCrossWide);
                ShootLines(at, Vector2.UnitY, light, action.type == ActivateStripedCrossWide);
                break;
            case ActivateWrapped or ActivateWrappedWide:
                Emit(star, 1, at);
                Emit(action.type == ActivateWrapped ? blast : wideBlast, 1, at);
                break;
            default:
                foreach (var tile in action.affectedTiles) Shoot(at, PlaceOf(tile), ThinRayWidth, lights[action.type - ActivateColorBombFire]);
                break;
        }
    }

    /// <summary>From the piece to both edges; three lines side by side for a wide cross.</summary>
    void ShootLines(Vector2 at, Vector2 along, SKColor light, bool wide = false)
    {
        var aside = Vector2.One - along;
        for (int line = wide ? -1 : 0; line <= (wide ? 1 : 0); line++)
        {
            var from = at + line * aside;
            Shoot(from, from * aside + Reach * along, wide ? WideRayWidth : RayWidth, light);
            Shoot(from, from * aside - Reach * along, wide ? WideRayWidth : RayWidth, light);
        }
    }

    void Shoot(Vector2 from, Vector2 to, float width, SKColor light) => beams.Shoot(WorldLayer.ToPixels(from), WorldLayer.ToPixels(to), width, light);

    /// <summary>A new special piece has come into being.</summary>
    public void Appear(Piece piece, Vector2 at)
    {
        Emit(rings[LightOf(piece)], 1, at);
        Emit(sparks, 10, at);
    }

    /// <summary>A piece has landed.</summary>
    public void Land(Vector2 at) => Emit(dust, 3, at - new Vector2(0, 0.42f));

    /// <summary>A layer or a lock breaks.</summary>
    public void Break(Tile tile) => Emit(rubble, 7, PlaceOf(tile));

    static int LightOf(Piece piece) => piece.IsColorBomb() ? lights.Length - 1 : (int)piece.GetTypeAsRegular();

    static Vector2 PlaceOf(Tile tile) => Board.GridToWorldPosition(tile.x, tile.y);

    static void Emit(Particles particles, int count, Vector2 at) => particles.Emit(count, WorldLayer.ToPixels(at));
}
