namespace Quenmara;

/// <summary>
/// The game's time: the server's, as it came with the player, plus what has passed since by a clock that nobody can set.
/// Until a player is loaded it is the computer's. Readings are kept for a while, so that one frame has one time.
/// </summary>
public sealed class Clock(TimeProvider time)
{
    const int CurrentDateTimeFrameRefreshDate = 30;

    readonly long startTimestamp = time.GetTimestamp();
    int frameCount;

    public DateTime CurrentDateTime { get; private set; } = DateUtil.MinValue;

    /// <summary>In seconds, the computer's sleep included.</summary>
    public double CurrentRealtimeSinceStartup { get; private set; }

    /// <summary>The server's time when the player was loaded.</summary>
    public DateTime LoadGlobalTime { get; private set; } = DateUtil.MinValue;

    /// <summary>The elapsed time when the player was loaded.</summary>
    public double LoadAppTime { get; private set; }

    public long CurrentDateTimePhoneUtcTimeTicks { get; private set; }

    public int CurrentDateTimeFrameCount { get; private set; }

    /// <summary>Once a frame: takes new readings when the second has changed, or when it hasn't for too long.</summary>
    public void OnUpdate(bool isPlayerLoaded)
    {
        frameCount++;
        if (GetPhoneUtcTimeTruncatedToSeconds().Ticks != CurrentDateTimePhoneUtcTimeTicks
            || frameCount >= CurrentDateTimeFrameCount + CurrentDateTimeFrameRefreshDate) Refresh(isPlayerLoaded);
    }

    /// <summary>Takes new readings at once, as after a pause.</summary>
    public void Refresh(bool isPlayerLoaded)
    {
        var now = GetPhoneUtcTimeTruncatedToSeconds();
        CurrentRealtimeSinceStartup = CalculateRealtimeSinceStartup();
        CurrentDateTime = isPlayerLoaded ? CalculateCurrentDateTime() : now;
        CurrentDateTimePhoneUtcTimeTicks = now.Ticks;
        CurrentDateTimeFrameCount = frameCount;
    }

    /// <summary>A player has come from the server: its time holds from now on.</summary>
    public void OnPlayerLoaded(DateTime serverDateTime)
    {
        LoadGlobalTime = serverDateTime;
        LoadAppTime = CalculateRealtimeSinceStartup();
        Refresh(isPlayerLoaded: true);
    }

    public DateTime GetPhoneUtcTimeTruncatedToSeconds() => DateUtil.TruncateToSeconds(time.GetUtcNow().UtcDateTime);

    public DateTime GetPhoneTimeTruncatedToSeconds() => DateUtil.TruncateToSeconds(time.GetLocalNow().DateTime);

    public double CalculateRealtimeSinceStartup() => time.GetElapsedTime(startTimestamp).TotalSeconds;

    public DateTime CalculateCurrentDateTime()
    {
        // Seconds are a binary fraction; without rounding, 5 seconds can come out as 4.9999999 and lose one.
        double elapsed = Math.Round((CurrentRealtimeSinceStartup - LoadAppTime) * 1000);
        return DateUtil.TruncateToSeconds(LoadGlobalTime.AddTicks((long)elapsed * TimeSpan.TicksPerMillisecond));
    }
}
