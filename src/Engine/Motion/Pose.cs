namespace Quenmara.Engine;

/// <summary>What one motion does to one node at this moment.</summary>
sealed class Pose
{
    public const int Channels = (int)Channel.Fill + 1;

    public readonly Node node;
    readonly float[] values = new float[Channels];
    readonly float[] before = new float[Channels];

    public Pose(Node node)
    {
        this.node = node;
        Clear();
        Keep();
    }

    public static bool IsAdded(Channel channel) => channel <= Channel.Rotation;

    public float this[Channel channel]
    {
        get => values[(int)channel];
        set
        {
            if (channel == Channel.Scale) this[Channel.ScaleX] = this[Channel.ScaleY] = value;
            else values[(int)channel] = value;
        }
    }

    public void Clear()
    {
        for (var channel = Channel.X; channel <= Channel.Fill; channel++) this[channel] = IsAdded(channel) ? 0 : 1;
    }

    /// <summary>Remembers the present pose as the one that <see cref="Blend"/> starts from.</summary>
    public void Keep() => values.CopyTo(before, 0);

    /// <summary>The share of the way from the kept pose to this one.</summary>
    public void Blend(float share)
    {
        for (int i = 0; i < Channels; i++) values[i] = before[i] + (values[i] - before[i]) * share;
    }
}
