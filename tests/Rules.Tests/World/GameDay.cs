namespace Quenmara.Tests;

/// <summary>Times counted from the start of a game day, as the tables of tests write them.</summary>
public static class GameDay
{
    public static DateTime At(uint day, int hour = 0, int minute = 0) =>
        DateUtil.DaysToDateTimeIncludingMidnightTicks(day).AddHours(hour).AddMinutes(minute);

    public static uint SlotKey(uint day, uint period) => day * SlotBonus.PeriodCount + period;
}
