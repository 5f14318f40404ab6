namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>How long after midnight UTC a game day turns.</summary>
    public const long MidnightTicks = 16 * TimeSpan.TicksPerHour;

    /// <summary>In game days: every region has one of them.</summary>
    public const uint WarLength = (uint)RegionType.Count;

    /// <summary>The workers that a ranked region gives each generator, by <see cref="RegionType"/> and <see cref="ResourceType"/>.</summary>
    public static readonly uint[,] DefaultWorkerDistribution =
    {
        //  wood, stone, gold, energy, gem
        { 1, 3, 2, 1, 2 },
        { 2, 1, 1, 2, 3 },
        { 3, 2, 2, 1, 1 },
        { 1, 1, 3, 2, 2 },
        { 2, 2, 1, 3, 1 },
    };

    /// <summary>Every game day is the battle day of one region, and five of them, from Desert to Volcanic, make a war.</summary>
    public static RegionType GetRegion(uint day) => (RegionType)(day % WarLength);

    public static RegionType GetRegion(DateTime now) => GetRegion(DateUtil.DateTimeToDaysExcludingMidnightTicks(now));

    /// <summary>The last day of the day's war.</summary>
    public static uint GetInternalWarId(uint day) => GetWarStart(day) + (uint)RegionType.Volcanic;

    /// <summary>The first day of the day's war.</summary>
    public static uint GetWarStart(uint day) => day - day % WarLength;

    /// <summary>Counts the wars, the first one being 0.</summary>
    public static uint GetPublicWarId(uint day) => day / WarLength;

    /// <summary>When a region's latest battle was over, as seen on a game day.</summary>
    public static DateTime GetLastBattleEnd(uint day, RegionType region)
    {
        uint daysAgo = (day + WarLength - 1 - (uint)region) % WarLength;
        return DateUtil.DaysToDateTimeIncludingMidnightTicks(day).AddDays(-(int)daysAgo);
    }

    /// <summary>The region that fights some days, at most five, before another.</summary>
    public static uint SubRegionIndex(uint current, uint sub) => (current + WarLength - sub) % WarLength;

    /// <summary>The region that fights some days after another.</summary>
    public static uint AddRegionIndex(uint current, uint add) => (current + add) % WarLength;
}
