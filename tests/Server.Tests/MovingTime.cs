/*
 * Takes the time of day and the timestamps from one field, so both move together when a test sets
 * it.
 */
namespace Quenmara.Tests;

/// <summary>A clock that the test moves.</summary>
sealed class MovingTime(DateTime now) : TimeProvider
{
    public DateTime now = now;

    /// <summary>
    /// The conversion takes the time as local unless its kind is UTC.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => now;
    public override long GetTimestamp() => now.Ticks;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
}
