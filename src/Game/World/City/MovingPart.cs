using SkiaSharp;

namespace Quenmara;

/// <summary>What moves in a building, and where in the building's picture.</summary>
public sealed record MovingPart
{
    const int FlagPictures = 8;
    const float WaterWheelSize = 108;

    static readonly Emitter smoke = new("City/Smoke")
    {
        Rate = 1.1f, Life = new(2.2f, 3), Size = new(26, 34), Growth = new([new(0, 0.35f, Ease.Out), new(1, 1.6f)]),
        Speed = new(24, 32), Direction = new(262, 282), Gravity = new(7, 0), Angle = new(-20, 20), Turn = new(-14, 14),
        Colours = [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(0xD0), SKColors.White.WithAlpha(0x90), SKColors.White.WithAlpha(0)],
    };

    readonly Func<Node> make;

    MovingPart(Func<Node> make) => this.make = make;

    public Node Make() => make();

    public static MovingPart FlagBlue(float x, float y, float scale = 1) => Flag(nameof(FlagBlue), x, y, scale);
    public static MovingPart FlagGold(float x, float y, float scale = 1) => Flag(nameof(FlagGold), x, y, scale);
    public static MovingPart FlagRed(float x, float y, float scale = 1) => Flag(nameof(FlagRed), x, y, scale);

    /// <summary>At the foot of its pole, which the building has.</summary>
    static MovingPart Flag(string name, float x, float y, float scale) => new(() => new Flipbook([.. Enumerable.Range(0, FlagPictures).Select(picture => $"City/{name}{picture}")], 9)
    {
        Place = new(x - 4 * scale, y - 52 * scale, 48 * scale, 32 * scale), Ahead = x,
    });

    /// <summary>At the mouth of a chimney.</summary>
    public static MovingPart Smoke(float x, float y) => new(() =>
    {
        var puffs = new Particles(smoke, new Random((int)x)) { Position = new(x, y) };
        puffs.Play();
        return puffs;
    });

    /// <summary>At its hub. It lies in the plane of a wall, with its back a little behind it and foam where it dips in.</summary>
    public static MovingPart WaterWheel(float x, float y, float scale = 1) => new(() => new Node
    {
        Position = new(x, y), Scale = scale,
        Children =
        [
            InWall("City/WaterWheelBack", -11, -5), InWall("City/WaterWheel", 0, 0),
            new Image("City/WaterFoam") { Position = new(-34, 24) },
        ],
    });

    static Node InWall(string pictureName, float x, float y) => new()
    {
        Position = new(x, y), Rotation = -52.018f, Scale2 = new(1.2808f, 0.7808f),
        Children =
        [
            new Image(pictureName)
            {
                Place = new(-WaterWheelSize / 2, -WaterWheelSize / 2, WaterWheelSize, WaterWheelSize), Rotation = 37.982f,
                Children = [new Turning { Speed = 0.11f }],
            },
        ],
    };
}
