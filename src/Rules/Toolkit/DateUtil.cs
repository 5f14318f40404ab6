namespace Quenmara;

/// <summary>
/// The game's calendar: time stamps and day numbers count from one day on, and a game day turns at 16:00 UTC.
/// What the current time is, <see cref="Clock"/> tells.
/// </summary>
public static class DateUtil
{
    public const uint PerMinuteSecondCount = 60;
    public const uint PerHourSecondCount = 3600;

    public static readonly DateTime DayOne = new(2019, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>What a time that was never set holds; a deadline set to it is due at once.</summary>
    public static readonly DateTime MinValue = DayOne;

    public static readonly DateTime MaxValue = DateTime.MaxValue;

    const char NoBreakSpace = '\u00A0';

    public static DateTime SecondsToDateTime(uint seconds) => DayOne.AddTicks(seconds * TimeSpan.TicksPerSecond);

    public static uint DateTimeToSeconds(DateTime dateTime) => (uint)((dateTime - DayOne).Ticks / TimeSpan.TicksPerSecond);

    public static DateTime DaysToDateTime(uint days) => DayOne.AddTicks(days * TimeSpan.TicksPerDay);

    public static uint DateTimeToDays(DateTime dateTime) => (uint)((dateTime - DayOne).Ticks / TimeSpan.TicksPerDay);

    /// <summary>When a game day begins.</summary>
    public static DateTime DaysToDateTimeIncludingMidnightTicks(uint days) =>
        DaysToDateTime(days).AddTicks(PlayerWorld.MidnightTicks);

    /// <summary>The game day that a time belongs to. Day 0 also covers the hours before it.</summary>
    public static uint DateTimeToDaysExcludingMidnightTicks(DateTime dateTime) =>
        (uint)(((dateTime - DayOne).Ticks - PlayerWorld.MidnightTicks) / TimeSpan.TicksPerDay);

    /// <summary>The date on which the game day of a time began.</summary>
    public static DateTime GetDateExcludingMidnightTicks(DateTime dateTime) =>
        dateTime.AddTicks(-PlayerWorld.MidnightTicks).Date;

    /// <summary>A time of day that is counted from the start of the game day which begins on that date.</summary>
    public static DateTime GetDateTimeIncludingMidnightTicks(int year, int month, int day, int hour, int minute, int second) =>
        GetDateTime(year, month, day, hour, minute, second).AddTicks(PlayerWorld.MidnightTicks);

    public static DateTime GetDateTime(int year, int month, int day, int hour, int minute, int second) =>
        new(year, month, day, hour, minute, second, DateTimeKind.Utc);

    public static DateTime TruncateToSeconds(DateTime dateTime) =>
        dateTime.AddTicks(-(dateTime.Ticks % TimeSpan.TicksPerSecond));

    public static string FormatAsCountdown(uint hours, uint minutes, uint seconds) =>
        FormatAsCountdown(new TimeSpan(
            (hours * (long)PerHourSecondCount + minutes * (long)PerMinuteSecondCount + seconds) * TimeSpan.TicksPerSecond));

    /// <summary>The two largest units that count, in letters that both languages share.</summary>
    public static string FormatAsCountdown(TimeSpan timeSpan)
    {
        if (timeSpan.TotalDays >= 1) return $"{timeSpan.Days}d{NoBreakSpace}{timeSpan.Hours}h";
        if (timeSpan.TotalHours >= 1) return $"{timeSpan.Hours}h{NoBreakSpace}{timeSpan.Minutes}m";
        if (timeSpan.TotalSeconds > 0) return $"{timeSpan.Minutes}m{NoBreakSpace}{timeSpan.Seconds}s";
        return $"0m{NoBreakSpace}0s";
    }
}
