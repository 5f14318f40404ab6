using System.Diagnostics;

namespace Quenmara.Tools;

/// <summary>Measures how long a player takes who has everything: into a record, and back out of one.</summary>
static class PlayerCost
{
    public const string Name = "Player";

    const int Times = 1000;

    public static void Print()
    {
        var player = GrownPlayer.Create(DateUtil.GetDateTime(2026, 6, 1, 18, 0, 0));
        var encoding = new List<double>();
        var decoding = new List<double>();
        for (int i = 0; i < Times; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            var record = PlayerSaveData.Prepare(player);
            encoding.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);

            var response = record.ToResponse();
            response.playerId = player.heroId;
            response.appVersion = Patch.AppVersion;
            response.currentDateTime = DateUtil.DateTimeToSeconds(player.rules.clock.CurrentDateTime);
            begun = Stopwatch.GetTimestamp();
            player.Load(response, null);
            decoding.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        }
        Print("encoding", encoding);
        Print("decoding", decoding);
    }

    static void Print(string what, List<double> costs)
    {
        double first = costs[0];
        costs.Sort();
        Console.WriteLine(FormattableString.Invariant(
            $"{what,-12}{costs[costs.Count / 2],7:0.000} ms {costs[costs.Count * 95 / 100],7:0.000} ms, the first time {first:0.0} ms"));
    }
}
