using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara;

using RegionType = PlayerWorld.RegionType;

/// <summary>The island with its five regions, each of which can be pressed.</summary>
public sealed class RegionsMap : Node
{
    /// <summary>The middle of each region, by <see cref="RegionType"/>.</summary>
    public static readonly ImmutableArray<Vector2> Middles = [new(612, 615), new(984, 548), new(603, 317), new(1310, 553), new(1263, 339)];

    static readonly Emitter embers = new("Combat/ParticleSoft")
    {
        Rate = 3.5f, Life = new(0.9f, 1.6f), Size = new(10, 18), Growth = Swarms.Shrinking, Speed = new(60, 120), Direction = new(235, 305), Gravity = new(0, 70),
        Colours = [new(0xFF, 0xC0, 0x60), new(0xFF, 0x60, 0x20)],
    };

    public readonly Button[] regions;

    readonly Particles volcano = new(embers, new Random(1)) { Position = new(1270, 172) };
    readonly Image picture = new("Regions/Map") { Patient = true, Scenery = true, Size = Stage.Size };

    public RegionsMap(Action<RegionType> onRegion)
    {
        Size = Stage.Size;
        volcano.Play();
        Children = [picture, volcano, .. regions = [.. Enumerable.Range(0, Middles.Length).Select(region => new Land((RegionType)region) { Pressed = () => onRegion((RegionType)region) })]];
    }

    public bool IsReady => picture.IsReady;

    /// <summary>Everything that lies nearer to its middle than to any other; the sea begins far from all of them.</summary>
    sealed class Land : Button
    {
        const float Shore = 340;

        readonly RegionType region;

        public Land(RegionType region)
        {
            this.region = region;
            Size = Stage.Size;
        }

        public override bool Covers(Vector2 point) =>
            Middles.MinBy(middle => Vector2.DistanceSquared(middle, point)) == Middles[(int)region] && Vector2.Distance(Middles[(int)region], point) < Shore;
    }
}
