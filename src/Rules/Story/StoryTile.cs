using System.Numerics;

namespace Quenmara;

/// <summary>A cell of the story map. The map is a grid of hexagons whose odd rows lie half a cell further right; y points up.</summary>
public sealed partial class StoryTile(StoryMap map, (int x, int y) tilePosition, StoryTile.Ground ground)
{
    /// <summary>In world units, from the middle of a cell to those of its neighbours.</summary>
    public static readonly Vector2 CellDistance = new(1.92f, 1.2f);

    static readonly (int x, int y)[] evenRowNeighbors = [(-1, 1), (0, 1), (-1, 0), (1, 0), (-1, -1), (0, -1)];
    static readonly (int x, int y)[] oddRowNeighbors = [(0, 1), (1, 1), (-1, 0), (1, 0), (0, -1), (1, -1)];

    public readonly (int x, int y) tilePosition = tilePosition;
    public readonly Ground ground = ground;
    public StoryTileExtension? storyTileExtension;

    /// <summary>The fog is gone and the content shows.</summary>
    public bool visible;

    /// <summary>The fog is thin enough to guess the content. Means nothing once the tile is visible.</summary>
    public bool semiVisible;

    /// <summary>The hero may go there.</summary>
    public bool accessible;

    StoryTile[]? neighbors;

    public bool alwaysBlocked => ground >= Ground.Water;

    /// <summary>The middle of the cell.</summary>
    public Vector2 GetWorldTilePosition() => GetWorldTilePosition(tilePosition);

    public static Vector2 GetWorldTilePosition((int x, int y) tilePosition) => GetWorldDistance(tilePosition, (0, 0));

    /// <summary>The cell that holds a point of the world.</summary>
    public static (int x, int y) ConvertToTilePosition(Vector2 point)
    {
        var flatness = new Vector2(1, 1.3856f); // how much higher the hexagons would be if they were regular
        int row = (int)MathF.Round(point.Y / CellDistance.Y);
        return Enumerable.Range(row - 1, 3)
            .Select(y => (x: (int)MathF.Round(point.X / CellDistance.X - (y & 1) / 2f), y))
            .MinBy(cell => ((point - GetWorldTilePosition(cell)) * flatness).LengthSquared());
    }

    /// <summary>Those that exist, in a fixed order.</summary>
    public StoryTile[] GetNeighbors()
    {
        var (x, y) = tilePosition;
        return neighbors ??=
        [
            .. from offset in (y & 1) == 0 ? evenRowNeighbors : oddRowNeighbors
               let neighbor = map.GetTile((x + offset.x, y + offset.y))
               where neighbor != null
               select neighbor,
        ];
    }

    /// <summary>
    /// Where the hero waits beside this tile: as near as can be to where he comes from. He doesn't wait on a tile that is
    /// still to be dealt with, for that would open what lies behind it.
    /// </summary>
    public StoryTile GetBestNeighbor(StoryTile currentTile) =>
        GetNeighbors().Where(neighbor => neighbor.accessible && !neighbor.IsBlocking())
            .MinBy(neighbor => GetWorldDistance(neighbor.tilePosition, currentTile.tilePosition).Length()) ?? currentTile;

    /// <summary>Stops the hero, and keeps him from seeing what lies behind.</summary>
    public bool IsBlocking() => alwaysBlocked || storyTileExtension is { completed: false };

    /// <summary>What a tap leads to, or what a visit of the map goes on with when this tile was tapped last.</summary>
    public StorySceneState GetNextStorySceneState(bool sceneLoad)
    {
        if (!accessible || !visible) return StorySceneState.TileBlocked;
        if (storyTileExtension is not { completed: false }) return StorySceneState.MoveToTile;
        return sceneLoad ? StorySceneState.Map : storyTileExtension.GetNextStorySceneState();
    }

    /// <summary>Opens all that the hero can reach from here, with what stands at its border, and thins the fog behind that.</summary>
    public void UnlockNeighbors(uint semiUnlockDepth)
    {
        foreach (var neighbor in GetNeighbors())
        {
            neighbor.SetVisible();
            if (neighbor.SetAccessibility(true)) neighbor.UnlockNeighbors(semiUnlockDepth);
            else if (neighbor.IsBlocking()) neighbor.ThinFogAround(semiUnlockDepth - 1);
        }
    }

    /// <summary>Shows the tile from afar.</summary>
    public void PreviewTile(uint semiUnlockDepth)
    {
        SetVisible();
        ThinFogAround(semiUnlockDepth - 1);
    }

    /// <summary>Tells whether this has opened a way that leads on.</summary>
    public bool SetAccessibility(bool accessible)
    {
        bool isOpened = accessible && !alwaysBlocked && !this.accessible;
        this.accessible = accessible && !alwaysBlocked;
        return isOpened && !IsBlocking();
    }

    public void SetVisible()
    {
        if (visible) return;
        visible = true;
        map.changedTiles.Add(this);
    }

    /// <summary>Uses the content up, for good.</summary>
    public void CompleteAction()
    {
        if (DisableTileExtension()) map.storyInfo.completedStoryTiles.Add(tilePosition);
    }

    /// <summary>Hides a content that was used up before, and tells whether it can be.</summary>
    public bool DisableTileExtension()
    {
        if (storyTileExtension?.CanBeCompleted() != true) return false;
        storyTileExtension.completed = true;
        map.changedTiles.Add(this);
        return true;
    }

    void ThinFogAround(uint depth)
    {
        foreach (var neighbor in GetNeighbors().Where(neighbor => !neighbor.visible)) neighbor.SetSemiVisible(depth);
    }

    void SetSemiVisible(uint depth)
    {
        semiVisible = true;
        map.changedTiles.Add(this);
        if (depth > 0) ThinFogAround(depth - 1);
    }

    /// <summary>Counted in half cells first, so that equal distances come out equal.</summary>
    static Vector2 GetWorldDistance((int x, int y) to, (int x, int y) from) =>
        new Vector2((2 * to.x + (to.y & 1) - 2 * from.x - (from.y & 1)) / 2f, to.y - from.y) * CellDistance;
}
