namespace Quenmara.Engine;

/// <summary>Hangs in a node and turns it without end, as fast as a spinner unless it is told otherwise.</summary>
public sealed class Turning : ClipPlayer
{
    static readonly Clip turn = new("Turning", 1.6f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Rotation, [new(0, 0, Ease.Line), new(1.6f, 360)])],
    };

    public Turning() => Play(turn);
}
