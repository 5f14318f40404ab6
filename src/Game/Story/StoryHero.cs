using System.Numerics;

namespace Quenmara;

/// <summary>The player's hero on the story map, as large as the tile that he stands on.</summary>
public sealed class StoryHero : Node
{
    const float FigureScale = 0.36f, Ground = 24;
    const float MarkerWidth = 60, MarkerHeight = 162;

    static readonly Clip landing = new("Land", 0.42f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Y, [new(0, -70, Ease.In), new(0.16f, 0), new(0.26f, -12), new(0.36f, 0)]),
            new(Channel.ScaleX, [new(0, 0.92f), new(0.16f, 1.12f), new(0.28f, 0.97f), new(0.42f, 1)]),
            new(Channel.ScaleY, [new(0, 1.08f), new(0.16f, 0.86f), new(0.28f, 1.04f), new(0.42f, 1)]),
        ],
    };

    static readonly Clip pointing = new("Point", 1.8f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Y, [new(0, 0), new(0.9f, -8), new(1.8f, 0)])],
    };

    readonly SpineHero figure;
    readonly ClipPlayer motion = new();

    public StoryHero(ResourceManager resources, RandomUtil random)
    {
        Size = StoryTileHandler.TileSize;
        var marker = new Image("Story/HeroMarker") { Place = new((Width - MarkerWidth) / 2, Height / 2 - MarkerHeight, MarkerWidth, MarkerWidth) };
        var pointer = new ClipPlayer();
        marker.Add(pointer);
        pointer.Play(pointing);
        figure = new(resources, random) { Feet = Size / 2 + new Vector2(0, Ground), Scale = FigureScale };
        figure.Add(motion);
        Children = [StoryTileHandler.Ring("Story/HeroRing"), figure, marker];
    }

    public void Dress(Hero hero) => figure.SetupSlotsForHero(hero);

    public void Land() => motion.Play(landing);
}
