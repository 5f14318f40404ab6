using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Walks the story map with the mouse: it drags a tile into sight and taps it.</summary>
public sealed class StoryHand(Host host, GameRun run)
{
    const int StrokeFrames = 8;

    /// <summary>No button lies there, even under the map's edges.</summary>
    static readonly Box free = new(300, 240, 1300, 560);

    static readonly Vector2 longestStroke = new(600, 260);

    GameManager Game => run.gameManager!;

    Pointer Pointer => host.stage.pointer;

    public Story Story => Game.gameSceneManager.main.mainSceneManager.story;

    /// <summary>Where a tile lies on the stage; it may be far outside.</summary>
    public Vector2 PlaceOf(StoryTile tile)
    {
        var fromHero = tile.GetWorldTilePosition() - Game.storyManager.currentStoryTile!.GetWorldTilePosition();
        return Story.storyPlayerMainObject.StageBox.Middle + WorldLayer.ToPixels(fromHero);
    }

    public void Tap(StoryTile tile)
    {
        for (int strokes = 0; !free.Contains(PlaceOf(tile)); strokes++)
        {
            if (strokes > 60) throw new TimeoutException($"the tile {tile.tilePosition} can't be dragged into sight");
            var way = Stage.Size / 2 - PlaceOf(tile);
            Drag(Vector2.Clamp(way, -longestStroke, longestStroke));
        }
        Pointer.Press(PlaceOf(tile));
        host.Frame();
        Pointer.Release(PlaceOf(tile));
        host.Frame();
    }

    /// <summary>Holds on at the end, so that the map isn't thrown.</summary>
    public void Drag(Vector2 way)
    {
        var from = Stage.Size / 2 - way / 2;
        Pointer.Press(from);
        host.Frame();
        for (int i = 1; i <= StrokeFrames; i++)
        {
            Pointer.Move(from + way * i / StrokeFrames);
            host.Frame();
        }
        host.Run(0.5);
        Pointer.Release(from + way);
        host.Frame();
    }
}
