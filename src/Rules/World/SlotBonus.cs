namespace Quenmara;

/// <summary>Something that holds for one time slot of a game day.</summary>
public class SlotBonus : IStringEncodable
{
    public const uint PeriodCount = 6;
    public const uint PeriodLengthInHours = 2;

    /// <summary>The multiplier that changes nothing.</summary>
    public const uint Unit = 100;

    /// <summary>Counts the slots since the game's first day.</summary>
    public uint key;

    public DateTime startDateTime = DateUtil.MinValue;
    public DateTime endDateTime = DateUtil.MinValue;

    public virtual string EncodeAsString(uint levelInHierarchy) => "";

    public virtual void DecodeFromString(string str, uint levelInHierarchy) { }
}
