namespace Quenmara.Engine;

/// <summary>
/// Lays the poses of all motions on a node over the place where it rests, so that they can't spoil each other or the
/// rest. What is set on the node meanwhile, by a layout or by the game, is its new rest.
/// </summary>
sealed class Posing(Node node)
{
    readonly List<Pose> poses = [];
    readonly float[] rest = new float[Pose.Channels];
    readonly float[] shown = new float[Pose.Channels];

    public void Add(Pose pose)
    {
        if (poses.Count == 0)
            for (var channel = Channel.X; channel <= Channel.Fill; channel++) rest[(int)channel] = shown[(int)channel] = Read(channel);
        poses.Add(pose);
    }

    public void Remove(Pose pose)
    {
        poses.Remove(pose);
        Show();
    }

    public void Show()
    {
        for (var channel = Channel.X; channel <= Channel.Fill; channel++)
        {
            float now = Read(channel);
            if (now != shown[(int)channel]) rest[(int)channel] = now;
            float value = rest[(int)channel];
            foreach (var pose in poses) value = Pose.IsAdded(channel) ? value + pose[channel] : value * pose[channel];
            Write(channel, value);
            shown[(int)channel] = Read(channel);
        }
    }

    float Read(Channel channel) => channel switch
    {
        Channel.X => node.X,
        Channel.Y => node.Y,
        Channel.Rotation => node.Rotation,
        Channel.ScaleX => node.Scale2.X,
        Channel.ScaleY => node.Scale2.Y,
        Channel.Alpha => node.Alpha,
        _ => node is Image image ? image.Fill : 1,
    };

    void Write(Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.X: node.X = value; break;
            case Channel.Y: node.Y = value; break;
            case Channel.Rotation: node.Rotation = value; break;
            case Channel.ScaleX: node.Scale2 = new(value, node.Scale2.Y); break;
            case Channel.ScaleY: node.Scale2 = new(node.Scale2.X, value); break;
            case Channel.Alpha: node.Alpha = Math.Clamp(value, 0, 1); break;
            case Channel.Fill when node is Image image: image.Fill = Math.Clamp(value, 0, 1); break;
        }
    }
}
