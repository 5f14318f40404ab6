namespace Quenmara.Engine;

/// <summary>Hangs in a spinner and turns it.</summary>
public sealed class Turning : ClipPlayer
{
    static readonly Clip turn = new("Turning", 1.6f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Rotation, [new(0, 0, Ease.Line), new(1.6f, 360)])],
    };

    public Turning() => Play(turn);
}
