using System.Numerics;

namespace Quenmara;

/// <summary>Somebody who strolls to and fro on a path.</summary>
public sealed class Villager : Node
{
    const float PixelsASecond = 15;
    const float StepSeconds = 0.5f;

    /// <summary>From one point of the city to another, in pixels of the whole picture.</summary>
    public Villager(int number, Vector2 from, Vector2 to)
    {
        var way = to - from;
        float there = way.Length() / PixelsASecond, rest = 1.5f + number, back = there + rest, length = 2 * back;
        float ahead = way.X < 0 ? -1 : 1;
        ClipPlayer stroll = new(), steps = new();
        Position = from - Stage.Size / 2 - new Vector2(20, 44);
        Size = new(40, 48);
        Children = [new Image($"City/Folk{number % 4}") { Children = [steps] }, stroll];
        stroll.Play(new Clip("Stroll", length, ClipEnd.Loop)
        {
            Tracks =
            [
                new(Channel.X, [new(0, 0, Ease.Line), new(there, way.X), new(back, way.X, Ease.Line), new(back + there, 0)]),
                new(Channel.Y, [new(0, 0, Ease.Line), new(there, way.Y), new(back, way.Y, Ease.Line), new(back + there, 0)]),
                new(Channel.ScaleX, [new(0, ahead, Ease.Hold), new(back, -ahead, Ease.Hold)]),
            ],
        });
        steps.Play(new Clip("Steps", StepSeconds, ClipEnd.Loop) { Tracks = [new(Channel.Y, [new(0, 0, Ease.Out), new(StepSeconds / 2, -2.5f, Ease.In), new(StepSeconds, 0)])] });
    }
}
