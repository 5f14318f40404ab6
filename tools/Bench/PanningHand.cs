using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Drags the story map from end to end, with all fog gone: nothing on it costs more.</summary>
sealed class PanningHand
{
    const int StrokeFrames = 40, StrokesOneWay = 8;

    /// <summary>In pixels a frame: a screen in little more than a second.</summary>
    static readonly Vector2 speed = new(24, 4);

    readonly Pointer pointer;
    Vector2 at;
    int frame;

    public PanningHand(Host host, GameRun run)
    {
        pointer = host.stage.pointer;
        foreach (var tile in run.gameManager!.storyManager.map!.Tiles) tile.SetVisible();
    }

    public void Act()
    {
        var way = frame / StrokeFrames / StrokesOneWay % 2 == 0 ? -speed : speed;
        if (frame % StrokeFrames == 0)
        {
            pointer.Release(at);
            pointer.Press(at = Stage.Size / 2 - way * StrokeFrames / 2);
        }
        else pointer.Move(at += way);
        frame++;
    }
}
