using System.Globalization;

namespace Quenmara.Server;

/// <summary>What somebody had won by the end of a game day, or so far in it. The region's points are those of that day alone.</summary>
public sealed record Score(uint PlayerId, string Name, uint Day, uint RegionVp, uint WarVp, uint OverallVp, uint[] RegionRanks)
{
    static readonly uint[] NoRanks = new uint[(int)PlayerWorld.RegionType.Count];

    /// <summary>Day 0 if the player has never won any.</summary>
    public static Score Of(uint playerId, PlayerSaveData record) => new(
        playerId, record.name, record.regionDay.ToNumber(), record.regionVp.ToNumber(), record.warVp.ToNumber(), record.overallVp.ToNumber(), ReadRanks(record.warRegionRanks));

    /// <exception cref="FormatException">They aren't one number for each region.</exception>
    public static uint[] ReadRanks(string text)
    {
        uint[] ranks = [.. text.Split(',').Select(rank => uint.Parse(rank, CultureInfo.InvariantCulture))];
        return ranks.Length == NoRanks.Length ? ranks : throw new FormatException($"{text} has not one rank for each region");
    }

    public uint WarRank => Ranking.CalculateWarRank(new SecureUintArray(RegionRanks));

    /// <summary>What it is worth on the same day or a later one, without new points.</summary>
    public Score On(uint day)
    {
        if (day == Day) return this;
        uint war = PlayerWorld.GetInternalWarId(Day), currentWar = PlayerWorld.GetInternalWarId(day);
        var later = this with { Day = day, RegionVp = 0, OverallVp = Ranking.GetRemainingOverallVp(OverallVp, war, currentWar) };
        return war == currentWar ? later : later with { WarVp = 0, RegionRanks = NoRanks };
    }
}
