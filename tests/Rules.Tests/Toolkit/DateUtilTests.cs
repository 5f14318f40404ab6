/*
 * Checks how DateUtil turns times into game days and seconds and back, and how it writes
 * countdowns. Both counts begin on 2019-01-01 in UTC, the seconds at midnight and the days at
 * 16:00. The times are written as text and go through Utc, so the results don't depend on the time
 * zone of the machine.
 */
namespace Quenmara.Tests;

public sealed class DateUtilTests
{
    /// <summary>
    /// Counts whole days since 16:00 on the first day: a second before 16:00 on the next day still
    /// gives 0.
    /// </summary>
    [Theory]
    [InlineData("2019-01-01T00:00:00Z", 0u)] // the first day also covers the hours before it
    [InlineData("2019-01-02T15:59:59Z", 0u)]
    [InlineData("2019-01-02T16:00:00Z", 1u)]
    [InlineData("2024-06-01T15:59:59Z", 1977u)]
    [InlineData("2024-06-01T16:00:00Z", 1978u)]
    public void A_game_day_turns_at_sixteen(string time, uint day) =>
        Assert.Equal(day, DateUtil.DateTimeToDaysExcludingMidnightTicks(Utc(time)));

    [Fact]
    public void A_game_day_starts_when_its_number_begins() =>
        Assert.Equal(Utc("2024-06-01T16:00:00Z"), DateUtil.DaysToDateTimeIncludingMidnightTicks(1978));

    [Theory]
    [InlineData("2024-03-05T15:59:00Z", "2024-03-04T00:00:00Z")]
    [InlineData("2024-03-05T16:00:00Z", "2024-03-05T00:00:00Z")]
    public void The_date_on_which_a_game_day_began(string time, string date) =>
        Assert.Equal(Utc(date), DateUtil.GetDateExcludingMidnightTicks(Utc(time)));

    /// <summary>
    /// The last row is the latest moment that fits into 32 bits without a sign.
    /// </summary>
    [Theory]
    [InlineData("2019-01-01T00:00:00Z", 0u)]
    [InlineData("2024-06-01T16:00:00Z", 170_956_800u)]
    [InlineData("2155-02-07T06:28:15Z", uint.MaxValue)]
    public void Time_stamps_go_both_ways(string time, uint seconds)
    {
        Assert.Equal(seconds, DateUtil.DateTimeToSeconds(Utc(time)));
        Assert.Equal(Utc(time), DateUtil.SecondsToDateTime(seconds));
        // Comparing two times ignores their kind, so it needs a check of its own.
        Assert.Equal(DateTimeKind.Utc, DateUtil.SecondsToDateTime(seconds).Kind);
    }

    /// <summary>
    /// Shows the two largest units that fit and drops the rest: 5000 seconds are 1h 23m, without
    /// the 20 seconds left over. Times already past show zero.
    /// </summary>
    [Theory]
    [InlineData(30 * 3600 + 5 * 60, "1d 6h")]
    [InlineData(48 * 3600, "2d 0h")]
    [InlineData(5000, "1h 23m")]
    [InlineData(59 * 60 + 59, "59m 59s")]
    [InlineData(61, "1m 1s")]
    [InlineData(45, "0m 45s")]
    [InlineData(0, "0m 0s")]
    [InlineData(-100_000, "0m 0s")]
    public void Countdowns(int seconds, string text)
    {
        string expected = text.Replace(' ', '\u00A0');
        Assert.Equal(expected, DateUtil.FormatAsCountdown(TimeSpan.FromSeconds(seconds)));
        // This overload takes seconds without a sign, so a negative number would wrap round to a
        // huge one.
        if (seconds >= 0) Assert.Equal(expected, DateUtil.FormatAsCountdown(0, 0, (uint)seconds));
    }

    static DateTime Utc(string time) => DateTimeOffset.Parse(time).UtcDateTime;
}
