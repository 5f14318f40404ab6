namespace Quenmara.Engine;

/// <summary>A named motion: what moves how, and at which moments it reports.</summary>
public sealed class Clip
{
    public readonly string name;

    /// <summary>In seconds.</summary>
    public readonly float length;

    public readonly ClipEnd end;

    public Clip(string name, float length = 0, ClipEnd end = ClipEnd.Hold)
    {
        if (end == ClipEnd.Loop && length <= 0) throw new ArgumentException($"the clip {name} can't begin again without a length", nameof(length));
        this.name = name;
        this.length = length;
        this.end = end;
    }

    public ClipTrack[] Tracks { get; init; } = [];

    /// <summary>In the order of their times, whatever order they are given in.</summary>
    public ClipEvent[] Events
    {
        get;
        init
        {
            foreach (var moment in value)
                if (moment.Time > length) throw new ArgumentException($"the clip {name} ends before its event {moment}", nameof(Events));
            field = [.. value.OrderBy(moment => moment.Time)];
        }
    } = [];
}
