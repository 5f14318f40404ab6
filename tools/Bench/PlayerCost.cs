/*
 * Turns one grown player into a save record and loads him back from it, 1,000 times, with each way
 * timed on its own. The first time is printed apart, as it includes compiling the code.
 */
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
        Costs encoding = new(), decoding = new();
        for (int i = 0; i < Times; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            var record = PlayerSaveData.Prepare(player);
            encoding.Add(begun);

            var response = record.ToResponse();
            // These are set by hand before the clock starts again, so that decoding counts only
            // the load. It goes into the same player, who is encoded again in the next round.
            response.playerId = player.heroId;
            response.appVersion = Patch.AppVersion;
            response.currentDateTime = DateUtil.DateTimeToSeconds(player.rules.clock.CurrentDateTime);
            begun = Stopwatch.GetTimestamp();
            player.Load(response, null);
            decoding.Add(begun);
        }
        Console.WriteLine($"{"encoding",-12}{encoding}, the first time {encoding.First:0.0} ms");
        Console.WriteLine($"{"decoding",-12}{decoding}, the first time {decoding.First:0.0} ms");
    }
}
