using System.Collections.Immutable;
using System.Numerics;
using static Quenmara.StoryTile.Ground;

namespace Quenmara;

/// <summary>The drawings of the story map's cells, and which of them a cell shows. Lengths are pixels.</summary>
public sealed class StoryPictures
{
    /// <summary>Where the middle of a cell lies in the pictures of grounds, fogs and the frame.</summary>
    static readonly Vector2 groundMiddle = new(100, 140), fogMiddle = new(120, 140), reachMiddle = new(100, 85);

    /// <summary>By <see cref="StoryTile.Ground"/>.</summary>
    readonly ImmutableArray<ImmutableArray<Picture>> grounds;

    readonly ImmutableArray<Picture> fullFogs, thinFogs;
    readonly Picture reach;

    public StoryPictures(ResourceManager resources)
    {
        var pictures = resources.storyResources;
        grounds = [.. Enum.GetValues<StoryTile.Ground>().Select(ground => ground < Mountain ? All(ground.ToString()) : [pictures[$"Blocked{ground - Mountain}"]])];
        (fullFogs, thinFogs, reach) = (All("FogFull"), All("FogThin"), pictures["Reach"]);

        ImmutableArray<Picture> All(string name) =>
            [.. pictures.Where(picture => picture.Key.StartsWith(name, StringComparison.Ordinal)).OrderBy(picture => picture.Key).Select(picture => picture.Value)];
    }

    /// <summary>Has them all drawn in the background, and tells whether they are.</summary>
    public bool Prepare(Painter painter)
    {
        bool isReady = true;
        foreach (var picture in grounds.SelectMany(pictures => pictures).Concat(fullFogs).Concat(thinFogs).Append(reach))
            isReady &= painter.IsReady(picture, new Box(0, 0, picture.width, picture.height));
        return isReady;
    }

    public void DrawGround(Painter painter, StoryTile tile, Vector2 middle)
    {
        var (x, y) = tile.tilePosition;
        Draw(painter, Pick(grounds[(int)tile.ground], (x * 73856093 ^ y * 19349663) >> 8), middle, groundMiddle); // large primes leave no stripes
    }

    /// <summary>Where the frame's corner lies.</summary>
    public static Vector2 PlaceReach(Vector2 middle) => middle - reachMiddle;

    public void DrawReach(Painter painter, Vector2 middle) => Draw(painter, reach, middle, reachMiddle);

    public void DrawFog(Painter painter, (int x, int y) cell, Vector2 middle, bool isThin) => Draw(painter, FogOf(cell, isThin), middle, fogMiddle);

    Picture FogOf((int x, int y) cell, bool isThin) => Pick(isThin ? thinFogs : fullFogs, 2 * cell.x + cell.y);

    static Picture Pick(ImmutableArray<Picture> pictures, int number) => pictures[(number % pictures.Length + pictures.Length) % pictures.Length];

    static void Draw(Painter painter, Picture picture, Vector2 middle, Vector2 middleOfPicture)
    {
        var corner = middle - middleOfPicture;
        painter.Draw(picture, new(corner.X, corner.Y, picture.width, picture.height));
    }
}
