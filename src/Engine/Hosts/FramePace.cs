namespace Quenmara.Engine;

/// <summary>Spaces frames evenly: as many a second as the display shows, never more than sixty.</summary>
public sealed class FramePace(TimeProvider time)
{
    const double MostFrames = 60;

    long begun = time.GetTimestamp();
    long due = time.GetTimestamp();

    /// <summary>A frame begins: says how many seconds have passed since the last one.</summary>
    public float Begin()
    {
        long before = begun;
        begun = time.GetTimestamp();
        return (float)time.GetElapsedTime(before, begun).TotalSeconds;
    }

    /// <summary>How long to sleep until the next frame is due. After a late one it is due at once, but no lost frame is made up for.</summary>
    public TimeSpan Rest(double refreshRate)
    {
        due = Math.Max(due + (long)(time.TimestampFrequency / Math.Min(refreshRate, MostFrames)), begun);
        var rest = time.GetElapsedTime(time.GetTimestamp(), due);
        return rest > TimeSpan.Zero ? rest : TimeSpan.Zero;
    }
}
