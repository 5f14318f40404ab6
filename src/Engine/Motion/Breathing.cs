namespace Quenmara.Engine;

/// <summary>Hangs in a node that wants to be pressed, and lets it breathe.</summary>
public sealed class Breathing : ClipPlayer
{
    static readonly Clip breath = new("Breathing", 1.6f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Scale, [new(0, 1), new(0.8f, 1.03f), new(1.6f, 1)])],
    };

    public Breathing() => Going = true;

    public bool Going
    {
        get => Clip != null;
        set
        {
            if (Going == value) return;
            if (value) Play(breath);
            else Rest();
        }
    }
}
