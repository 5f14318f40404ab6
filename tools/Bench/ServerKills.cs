/*
 * Starts the server as a process of its own on one and the same file, lets twenty players save,
 * and kills it at a random moment. The next round starts it again, and each player compares what
 * he loads with his last confirmed save. A loss throws and ends the run.
 */
using System.Diagnostics;
using System.Security.Cryptography;

namespace Quenmara.Tools;

/// <summary>Kills a server again and again while players save, and looks whether they find everything that was confirmed.</summary>
static class ServerKills
{
    public const string Name = "Kills";

    const int Kills = 100, Players = 20;

    public static async Task Run()
    {
        var folder = Directory.CreateTempSubdirectory("quenmara");
        using var http = new HttpClient();
        var players = Enumerable.Range(0, Players).Select(_ => new BusyPlayer(http, ECDsa.Create(ECCurve.NamedCurves.nistP256), TimeProvider.System)).ToArray();
        var random = new Random(1);
        // One round more than there are kills to check, so that the hundredth is also followed by
        // a look at the file.
        for (int kill = 0; kill <= Kills; kill++)
        {
            using var server = Start(Path.Combine(folder.FullName, "server.db"));
            // Port 0 lets the system choose a free one, so the address is read from the end of the
            // server's first line.
            string urlPrefix = (await server.StandardOutput.ReadLineAsync())!.Split(' ')[^1];
            foreach (var player in players) player.MoveTo(urlPrefix);
            if (kill == 0) await Task.WhenAll(players.Select(player => player.Create()));
            await Task.WhenAll(players.Select(AssertFound));

            var saving = Task.WhenAll(players.Select(SaveUntilTheEnd));
            await Task.Delay(random.Next(20, 300));
            server.Kill();
            await saving;
            // The next server opens the same file, so this one must be gone.
            await server.WaitForExitAsync();
        }
        folder.Delete(recursive: true);
        Console.WriteLine($"{Kills} kills, {players.Sum(player => player.Saved):N0} confirmed saves, none lost");
    }

    static Process Start(string file) =>
        Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, nameof(Server)), ["--address", "http://127.0.0.1:0", "--data", file]) { RedirectStandardOutput = true })!;

    /// <summary>A save whose answer was lost may be there as well.</summary>
    static async Task AssertFound(BusyPlayer player)
    {
        var found = await player.Load();
        // With 7 confirmed, 7 or 8 may be found, but 6 is a loss. Diamonds that differ from the
        // version mean a save stored in part; a new player at version 0 has had no save to
        // compare.
        if (found.version < player.Saved || found.diamond != found.version && found.version > 0)
            throw new InvalidOperationException($"save {player.Saved} was confirmed, but {found.version} was found, with {found.diamond} diamonds");
        player.Saved = found.version;
    }

    static async Task SaveUntilTheEnd(BusyPlayer player)
    {
        var pause = TimeSpan.FromMilliseconds(50); // as the server allows
        try
        {
            while (true)
            {
                // Started before the save, so that the pause runs from one request to the next and
                // not from the answer.
                var next = Task.Delay(pause);
                await player.Save();
                await next;
            }
        }
        catch (HttpRequestException) { } // it is dead
    }
}
