/*
 * Fills a file with players, starts a server on it in this process, and measures saves, saves
 * beside rankings, loads, and the first loads after a change of day. This is done for 1,000 and
 * for 50,000 stored players, to show what their number costs. Repeat keeps a group asking for five
 * seconds, Once lets each player ask a single time, and both hand sorted times to Print. The keys
 * tie it together: the ids stored by Fill are those that the players sign in with later.
 */
using System.Diagnostics;
using System.Security.Cryptography;
using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>What the server bears, with few players and with many. All of them fought yesterday, and some hundreds play now.</summary>
static class ServerLoad
{
    public const string Name = "Server";

    const int Playing = 400, Watching = 20, Returning = 1000;
    static readonly TimeSpan Length = TimeSpan.FromSeconds(5);

    /// <summary>A clock that can be put forward.</summary>
    sealed class ShiftedTime : TimeProvider
    {
        /// <summary>
        /// Moves the server and the players alike, since they share this clock.
        /// </summary>
        public TimeSpan ahead;

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
    }

    public static async Task Run()
    {
        foreach (int stored in new[] { 1_000, 50_000 }) await Run(stored);
    }

    static async Task Run(int stored)
    {
        Console.WriteLine($"{stored:N0} players");
        var folder = Directory.CreateTempSubdirectory("quenmara");
        string file = Path.Combine(folder.FullName, "server.db");
        var time = new ShiftedTime();
        var keys = Enumerable.Range(0, stored).Select(_ => ECDsa.Create(ECCurve.NamedCurves.nistP256)).ToArray();
        // Fill closes the file again before the server opens it.
        await Fill(file, keys, time);
        await using (var server = GameServer.Start(new ServerSettings { DataFile = file, Time = time, SignIns = Share.Unlimited }))
        {
            using var http = new HttpClient();
            var players = keys.Select(key => new BusyPlayer(http, key, time) { urlPrefix = server.UrlPrefix }).ToArray();
            var (playing, watching) = (players[..Playing], players[Playing..(Playing + Watching)]);
            // Signs them in beforehand, so that the saves measured later do not include it.
            await Task.WhenAll(players[..(Playing + Watching)].Select(player => player.Load()));

            await Repeat(playing, player => player.Save()); // until the compiler has done its work
            await Measure("saves", playing, player => player.Save());
            // Not awaited yet, so that the rankings are asked for while the saves below are
            // measured. Both last equally long.
            var rankings = Repeat(watching, player => player.AskRanking());
            await Measure("saves while rankings are asked for", playing, player => player.Save());
            Print("those rankings", await rankings);
            await Measure("loads", playing, player => player.Load());
            time.ahead = TimeSpan.FromDays(1);
            // Taken from the end, so that they are players who have not loaded before. Of 1,000
            // stored there are 1,000 - 400 - 20 = 580 left; of 50,000 it is the full 1,000.
            Print("first loads of a new day", await Once(players[^Math.Min(Returning, stored - Playing - Watching)..], player => player.Load()));
        }
        folder.Delete(recursive: true);
    }

    /// <summary>Players who have won something yesterday, put straight into the file.</summary>
    static async Task Fill(string file, ECDsa[] keys, TimeProvider time)
    {
        using var database = new DatabaseFile(file).Open();
        var record = NewPlayer.Make("", marketing: false, time, new Random(1), isTaught: true);
        uint yesterday = DateUtil.DateTimeToDaysExcludingMidnightTicks(time.GetUtcNow().UtcDateTime) - 1;
        // A thousand players share one write, which costs far less than a write for each.
        foreach (var some in keys.Chunk(1000))
            await database.Write(players =>
            {
                foreach (var key in some)
                {
                    record.userId = SignInCode.GetUserId(key);
                    players.Add(record.userId, record.userId, Save.Of(record, Patch.AppVersion));
                    // The id is known only once the player was added. Points run from 1 to 90,000
                    // and are spread by id: 3,000 gives 111,000 % 90,000 + 1 = 21,001.
                    uint id = players.Find(record.userId)!.Id, vp = id * 37 % 90_000 + 1;
                    players.SetFace(id, $"Player{id}", 1);
                    players.Keep(new Score(id, "", yesterday, vp, vp, vp, [1, 1, 1, 1, 1]));
                }
            });
    }

    static async Task Measure(string what, BusyPlayer[] players, Func<BusyPlayer, Task> ask) => Print(what, await Repeat(players, ask));

    /// <summary>Each player asks again as soon as there is an answer, but no more often than the server allows.</summary>
    static async Task<Result> Repeat(BusyPlayer[] players, Func<BusyPlayer, Task> ask)
    {
        var pause = TimeSpan.FromMilliseconds(50);
        // The server runs in this process, so its work and that of the players are counted
        // together.
        var computed = Environment.CpuUsage.TotalTime;
        long begun = Stopwatch.GetTimestamp();
        var times = await Task.WhenAll(players.Select(async player =>
        {
            var times = new List<double>();
            // Looked at only before a request, so the last one may end after the five seconds. The
            // result therefore carries the time that really passed.
            while (Stopwatch.GetElapsedTime(begun) < Length)
            {
                long asked = Stopwatch.GetTimestamp();
                await ask(player);
                var taken = Stopwatch.GetElapsedTime(asked);
                times.Add(taken.TotalMilliseconds);
                // After 12 ms it waits another 38. One player thus asks at most 20 times a second,
                // and 400 of them 8,000 times, however fast the server is.
                if (taken < pause) await Task.Delay(pause - taken);
            }
            return times;
        }));
        return new([.. times.SelectMany(some => some).Order()], Stopwatch.GetElapsedTime(begun), Environment.CpuUsage.TotalTime - computed);
    }

    static async Task<Result> Once(BusyPlayer[] players, Func<BusyPlayer, Task> ask)
    {
        var computed = Environment.CpuUsage.TotalTime;
        long begun = Stopwatch.GetTimestamp();
        double[] times = await Task.WhenAll(players.Select(async player =>
        {
            await ask(player);
            // Counted from the common start and not from each player's own request, so it includes
            // the wait behind the others.
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }));
        return new([.. times.Order()], Stopwatch.GetElapsedTime(begun), Environment.CpuUsage.TotalTime - computed);
    }

    /// <summary>Others may need the computer as well, so that the cores tell as much as the requests.</summary>
    sealed record Result(double[] Times, TimeSpan Length, TimeSpan Computed);

    /// <summary>
    /// Relies on times in rising order and on at least one of them. Of 580, the median is at index
    /// 290 and the 99 % mark at 574. Fifteen seconds of computing within five make 3.0 cores.
    /// </summary>
    static void Print(string what, Result result) => Console.WriteLine(
        $"  {what,-36}{result.Times.Length / result.Length.TotalSeconds,8:N0} a second, median {result.Times[result.Times.Length / 2],6:0.0} ms, 99 % within {result.Times[result.Times.Length * 99 / 100],6:0.0} ms, on {result.Computed / result.Length:0.0} cores");
}
