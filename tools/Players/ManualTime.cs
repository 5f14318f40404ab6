namespace Quenmara.Tools;

/// <summary>Time that passes only when a test says so. The wall clock can also be set, which no elapsed time feels.</summary>
public sealed class ManualTime(DateTimeOffset start) : TimeProvider
{
    DateTimeOffset utcNow = start;
    long timestamp;

    public ManualTime() : this(new(2024, 6, 1, 10, 0, 0, TimeSpan.Zero)) { }

    public DateTime Now => utcNow.UtcDateTime;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => utcNow;

    public override long GetTimestamp() => timestamp;

    public void Pass(double seconds) => Pass(TimeSpan.FromSeconds(seconds));

    public void Pass(TimeSpan time)
    {
        utcNow += time;
        timestamp += time.Ticks;
    }

    public void SetWallClock(DateTimeOffset now) => utcNow = now;
}
