using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>A clock that goes as fast as a stage's frames, from the same moment each time: pictures and tests repeat.</summary>
public sealed class StageTime(FrameTime frames) : TimeProvider
{
    static readonly DateTimeOffset Start = new(2026, 6, 1, 10, 0, 0, TimeSpan.Zero);

    TimeSpan withoutFrames;

    TimeSpan Passed => withoutFrames + TimeSpan.FromSeconds(frames.Now);

    /// <summary>Time passes and no frame is drawn, as while the window is minimised.</summary>
    public void Skip(TimeSpan time) => withoutFrames += time;

    public override DateTimeOffset GetUtcNow() => Start + Passed;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => Passed.Ticks;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
}
