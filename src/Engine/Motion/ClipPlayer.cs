namespace Quenmara.Engine;

/// <summary>
/// Hangs in a node and moves it, with parts of it, by named clips. The clip that plays is its state, as long as it plays
/// and, where the clip's last pose stays, after it. While the node is inactive the clip stands still.
/// </summary>
public class ClipPlayer : Node, IStep
{
    readonly Clip[] clips;
    readonly Dictionary<string, Pose> poses = [];
    double time;
    int nextEvent;
    int playedIn = -1;
    float blend;

    public ClipPlayer(params Clip[] clips)
    {
        this.clips = clips;
        Floats = true;
    }

    /// <summary>What the clips' tracks mean by their parts' names.</summary>
    public Dictionary<string, Node> Parts { get; } = [];

    /// <summary>Called with the number of each event of a clip, once for each time that the clip passes it.</summary>
    public Action<int>? Event { get; set; }

    /// <summary>The final event: a clip has come to its end, and the player is in the state that follows.</summary>
    public Action? Ended { get; set; }

    public float Speed { get; set; } = 1;

    public Clip? Clip { get; private set; }

    /// <summary>The name of the present clip, none at rest.</summary>
    public string? State => Clip?.name;

    /// <summary>Seconds since the clip, or its present round, began; at its end, its length.</summary>
    public float Time => MathF.Min((float)time, Clip?.length ?? 0);

    /// <summary>Nothing more will move by itself.</summary>
    public bool Finished { get; private set; } = true;

    /// <summary>Plays a clip from its start, coming from the present pose within the seconds given for the blend.</summary>
    public void Play(string name, float blend = 0) =>
        Play(clips.FirstOrDefault(clip => clip.name == name) ?? throw new ArgumentException($"there is no clip {name}", nameof(name)), blend);

    public void Play(Clip clip, float blend = 0)
    {
        foreach (var track in clip.Tracks)
            if (track.part != "" && !Parts.ContainsKey(track.part)) throw new ArgumentException($"the clip {clip.name} moves the part {track.part}, which is none of the player's", nameof(clip));
        foreach (var pose in poses.Values) pose.Keep();
        Clip = clip;
        Finished = false;
        time = 0;
        nextEvent = 0;
        playedIn = Stage?.time.Frame ?? -1;
        this.blend = blend;
        if (Stage != null) Show(clip);
    }

    /// <summary>Ends what plays, without its final event; everything is where it rests.</summary>
    public void Rest()
    {
        Clip = null;
        Finished = true;
        foreach (var pose in poses.Values) pose.node.Posing.Remove(pose);
        poses.Clear();
    }

    public virtual void Step(FrameTime now)
    {
        if (Clip == null) return;
        if (now.Frame != playedIn) time += now.Delta * Speed;
        Report();
        if (Clip == null || Stage == null) return;
        Stage.root.Arrange(); // layouts first: motions lie over the places that they give
        Show(Clip);
    }

    /// <summary>Tells the events up to now. A handler may play another clip, which ends this one.</summary>
    void Report()
    {
        while (!Finished && Stage != null)
        {
            var clip = Clip!;
            if (nextEvent < clip.Events.Length && clip.Events[nextEvent].Time <= time) Event?.Invoke(clip.Events[nextEvent++].Number);
            else if (time < clip.length || time < blend && clip.end != ClipEnd.Loop) return;
            else if (clip.end == ClipEnd.Loop) (time, nextEvent, blend) = (time - clip.length, 0, 0);
            else End(clip);
        }
    }

    void End(Clip clip)
    {
        Finished = true;
        if (clip.end == ClipEnd.Rest) Rest();
        Ended?.Invoke();
    }

    void Show(Clip clip)
    {
        foreach (var pose in poses.Values) pose.Clear();
        foreach (var track in clip.Tracks) PoseOf(track.part)[track.channel] = track.keys.At(Time);
        foreach (var pose in poses.Values)
        {
            if (time < blend) pose.Blend((float)time / blend);
            pose.node.Posing.Show();
        }
    }

    Pose PoseOf(string part)
    {
        var node = part == "" ? Parent! : Parts[part];
        if (poses.TryGetValue(part, out var pose) && pose.node == node) return pose;
        pose?.node.Posing.Remove(pose);
        pose = new(node);
        node.Posing.Add(pose);
        return poses[part] = pose;
    }

    protected override void OnEnter() { if (Clip != null) Show(Clip); }

    protected override void OnLeave()
    {
        foreach (var pose in poses.Values) pose.node.Posing.Remove(pose);
        poses.Clear();
    }
}
