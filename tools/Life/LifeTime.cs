using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>The time of a whole life. It goes on with whichever game is running, and the server lives in it too.</summary>
public sealed class LifeTime : TimeProvider
{
    StageTime present = new(new FrameTime());

    /// <summary>A game has started: its clock goes on where the last one stood.</summary>
    public void GoOnWith(StageTime next)
    {
        next.Skip(GetUtcNow() - next.GetUtcNow());
        present = next;
    }

    /// <summary>Nobody plays.</summary>
    public void Skip(TimeSpan time) => present.Skip(time);

    public override DateTimeOffset GetUtcNow() => present.GetUtcNow();
    public override long TimestampFrequency => present.TimestampFrequency;
    public override long GetTimestamp() => present.GetTimestamp();
    public override TimeZoneInfo LocalTimeZone => present.LocalTimeZone;
}
