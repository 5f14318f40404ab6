namespace Quenmara.Engine;

/// <summary>Moves one channel of one part; the part without a name is the node that the player hangs in.</summary>
public sealed class ClipTrack(string part, Channel channel, KeyFrame[] keys)
{
    public readonly string part = part;
    public readonly Channel channel = channel;
    public readonly KeyTrack keys = new(keys);

    public ClipTrack(Channel channel, KeyFrame[] keys) : this("", channel, keys) { }
}
