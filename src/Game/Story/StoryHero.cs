using System.Numerics;

namespace Quenmara;

/// <summary>The player's hero on the story map, as large as the tile that he stands on.</summary>
public sealed class StoryHero : Node
{
    const float FigureScale = 0.36f, Ground = 24;

    /// <summary>It floats above his head, so far from the middle of the tile.</summary>
    const float MarkerWidth = 60, MarkerHeight = 162;

    /// <summary>From farther away he drops from the sky.</summary>
    const float LongestLeap = 700;

    static readonly Clip pointing = new("Point", 1.8f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Y, [new(0, 0), new(0.9f, -8), new(1.8f, 0)])],
    };

    readonly SpineHero figure;

    /// <summary>Him without the ring at his feet.</summary>
    public readonly Node body;

    readonly ClipPlayer motion = new();

    public StoryHero(ResourceManager resources, RandomUtil random)
    {
        Size = StoryTileHandler.TileSize;
        var marker = new Image("Story/HeroMarker") { Place = new((Width - MarkerWidth) / 2, Height / 2 - MarkerHeight - MarkerWidth, MarkerWidth, MarkerWidth) };
        var pointer = new ClipPlayer();
        marker.Add(pointer);
        pointer.Play(pointing);
        figure = new(resources, random) { Feet = Size / 2 + new Vector2(0, Ground), Scale = FigureScale };
        body = new() { Size = Size, Pivot = new(0.5f, 0.5f + Ground / Height), Children = [figure, marker, motion] };
        Children = [StoryTileHandler.Ring("Story/HeroRing"), body];
    }

    public void Dress(Hero hero) => figure.SetupSlotsForHero(hero);

    /// <summary>He comes from so far away, and lands with a small bounce.</summary>
    public void Leap(Vector2 way) => motion.Play(way.Length() > LongestLeap ? CreateLeap(Vector2.Zero, 260) : CreateLeap(-way, 70));

    static Clip CreateLeap(Vector2 from, float height)
    {
        const float Top = 0.12f, Landing = 0.25f, Bounce = 0.34f, End = 0.44f;
        return new("Leap", End, ClipEnd.Rest)
        {
            Tracks =
            [
                new(Channel.X, [new(0, from.X, Ease.Line), new(Landing, 0)]),
                new(Channel.Y,
                [
                    new(0, from.Y, Ease.Out), new(Top, MathF.Min(from.Y, 0) - height, Ease.In),
                    new(Landing, 0, Ease.Out), new(Bounce, -9, Ease.In), new(End, 0),
                ]),
                new(Channel.ScaleX, [new(0, 0.94f), new(Top, 0.96f), new(Landing, 1.1f), new(Bounce, 0.98f), new(End, 1)]),
                new(Channel.ScaleY, [new(0, 1.06f), new(Top, 1.04f), new(Landing, 0.88f), new(Bounce, 1.03f), new(End, 1)]),
            ],
        };
    }
}
