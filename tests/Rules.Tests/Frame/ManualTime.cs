namespace Quenmara.Tests;

/// <summary>Time that passes only when a test says so. The wall clock can also be set, which no elapsed time feels.</summary>
public sealed class ManualTime : TimeProvider
{
    DateTimeOffset utcNow = new(2024, 6, 1, 10, 0, 0, TimeSpan.Zero);
    long timestamp;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => utcNow;

    public override long GetTimestamp() => timestamp;

    public void Pass(double seconds)
    {
        long ticks = (long)(seconds * TimeSpan.TicksPerSecond);
        utcNow = utcNow.AddTicks(ticks);
        timestamp += ticks;
    }

    public void SetWallClock(DateTimeOffset now) => utcNow = now;
}
