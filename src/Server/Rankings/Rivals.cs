namespace Quenmara.Server;

/// <summary>
/// Somebody to compete with, also for a player who is alone on a server. Their victory points follow from the day, the
/// time and their own strength, so the list is the same whenever it is asked for.
/// </summary>
public static class Rivals
{
    const int Count = 120;
    const uint NoPlayer = 0;

    /// <summary>So many days of their strength all older wars together have left them.</summary>
    const int DaysOfOlderWars = 20;

    static readonly string[] Starts =
    [
        "Al", "Bren", "Cor", "Dag", "El", "Fen", "Gar", "Hil", "Iv", "Jor", "Kel", "Lun", "Mir",
        "Nor", "Or", "Per", "Quin", "Ros", "Sig", "Tor", "Ul", "Ves", "Wil", "Yor", "Zel",
    ];

    static readonly string[] Ends = ["a", "an", "ard", "bert", "da", "en", "gar", "ia", "ik", "ina", "mir", "na", "or", "ric", "wen", "wyn"];

    /// <summary>All of them, at a moment of a game day, the fifth of which ends a war.</summary>
    public static Score[] At(DateTime now)
    {
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        double passed = Math.Clamp((now - DateUtil.DaysToDateTimeIncludingMidnightTicks(day)).TotalDays, 0, 1);
        return [.. Enumerable.Range(0, Count).Select(index => At(index, day, passed))];
    }

    static Score At(int index, uint day, double passed)
    {
        uint today = (uint)(DayVp(index, day) * Progress(index, day, passed)), war = today;
        uint[] ranks = new uint[PlayerWorld.WarLength];
        for (uint earlier = PlayerWorld.GetWarStart(day); earlier < day; earlier++)
        {
            uint vp = DayVp(index, earlier);
            war += vp;
            ranks[(int)PlayerWorld.GetRegion(earlier)] = Ranking.CalculateRegionRank(vp);
        }
        ranks[(int)PlayerWorld.GetRegion(day)] = Ranking.CalculateRegionRank(today);
        return new(NoPlayer, Name(index), day, today, war, war + (uint)(Strength(index) * DaysOfOlderWars), ranks);
    }

    /// <summary>From a beginner's day to a master's, each a little stronger than the one before.</summary>
    static double Strength(int index) => 15 * Math.Pow(1.075, index);

    /// <summary>What a whole day brings: some days are better than others.</summary>
    static uint DayVp(int index, uint day) => (uint)(Strength(index) * (0.6 + 0.8 * Draw(index, day)));

    /// <summary>People play in the evening, some earlier, some later.</summary>
    static double Progress(int index, uint day, double passed) => Math.Pow(passed, 0.6 + 1.2 * Draw(index, day + 1));

    static string Name(int index) =>
        Starts[index * 7 % Starts.Length] + Ends[(index * 5 + index / Starts.Length) % Ends.Length];

    /// <summary>From 0 to 1, always the same for a rival and a day.</summary>
    static double Draw(int index, uint day)
    {
        uint x = (uint)index * 2654435761u ^ day * 2246822519u;
        x ^= x >> 15;
        x *= 2246822519u;
        x ^= x >> 13;
        return x / (double)uint.MaxValue;
    }
}
