namespace Quenmara.Server;

/// <summary>What somebody had won by the end of a game day, or so far in it. The region's points are those of that day alone.</summary>
public sealed record Score(uint PlayerId, string Name, uint Day, uint RegionVp, uint WarVp, uint OverallVp, uint[] RegionRanks)
{
    /// <summary>For so many days everybody's score is known. Of older ones, each player's last goes on to count.</summary>
    public const uint Lifetime = 30;

    // Regions take in no more.
    const uint MostRegionVp = 2 * Region.VpMaxCapacity;
    const uint MostWarVp = PlayerWorld.WarLength * MostRegionVp;
    const uint MostOverallVp = 10 * MostWarVp;

    static readonly uint[] NoRanks = new uint[PlayerWorld.WarLength];

    public static Score None(uint playerId, string name) => new(playerId, name, 0, 0, 0, 0, NoRanks);

    /// <summary>Day 0 if the player has never won any points.</summary>
    public static Score Of(uint playerId, PlayerSaveData record) => new(
        playerId, record.name, record.regionDay.ToNumber(),
        Math.Min(record.regionVp.ToNumber(), MostRegionVp), Math.Min(record.warVp.ToNumber(), MostWarVp), Math.Min(record.overallVp.ToNumber(), MostOverallVp),
        ReadRanks(record.warRegionRanks));

    /// <exception cref="FormatException">They aren't one number for each region.</exception>
    public static uint[] ReadRanks(string text)
    {
        uint[] ranks = [.. text.Split(',').Select(rank => uint.Parse(rank))];
        return ranks.Length == NoRanks.Length ? ranks : throw new FormatException($"{text} has not one rank for each region");
    }

    public uint WarRank => Ranking.CalculateWarRank(new SecureUintArray(RegionRanks));

    /// <summary>Saves come late, and a game's clock may run a little before the server's.</summary>
    public bool IsOfLately(uint today) => Day > 0 && Day <= today + 1 && Day + Lifetime > today;

    /// <summary>What it is worth on the same day or a later one, without new points.</summary>
    public Score On(uint day)
    {
        if (day == Day) return this;
        uint war = PlayerWorld.GetInternalWarId(Day), currentWar = PlayerWorld.GetInternalWarId(day);
        var later = this with { Day = day, RegionVp = 0, OverallVp = Ranking.GetRemainingOverallVp(OverallVp, war, currentWar) };
        return war == currentWar ? later : later with { WarVp = 0, RegionRanks = NoRanks };
    }
}
