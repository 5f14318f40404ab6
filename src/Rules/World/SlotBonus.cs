namespace Quenmara;

/// <summary>Something that holds for one time slot of a game day.</summary>
public class SlotBonus : IStringEncodable
{
    public const uint PeriodCount = 6;
    public const uint PeriodLengthInHours = 2;

    /// <summary>The multiplier that changes nothing.</summary>
    public const uint Unit = 100;

    const uint HoursBetweenPeriods = 4;
    const uint FirstPeriodInHours = 2;

    /// <summary>Counts the slots since the game's first day.</summary>
    public uint key;

    public DateTime startDateTime = DateUtil.MinValue;
    public DateTime endDateTime = DateUtil.MinValue;

    public static uint ConvertToKey(DateTime dateTime, uint period) =>
        DateUtil.DateTimeToDaysExcludingMidnightTicks(dateTime) * PeriodCount + period;

    /// <summary>The key tells the time: slots begin every four hours and leave the first two of them free.</summary>
    public void Set(uint key)
    {
        this.key = key;
        startDateTime = DateUtil.DaysToDateTimeIncludingMidnightTicks(key / PeriodCount)
            .AddHours(key % PeriodCount * HoursBetweenPeriods + FirstPeriodInHours);
        endDateTime = startDateTime.AddHours(PeriodLengthInHours);
    }

    public bool IsBonusActive(DateTime now) => startDateTime <= now && now < endDateTime;

    public virtual string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(key).ToString();

    public virtual void DecodeFromString(string str, uint levelInHierarchy) =>
        Set(new SaveReader(str, levelInHierarchy).ReadNumber());
}
