using System.Diagnostics;
using System.Security.Cryptography;
using System.Text.Json;
using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>Many players on one server, each saving again as soon as the last save is confirmed.</summary>
static class ServerLoad
{
    public const string Name = "Server";

    const int Players = 200;
    static readonly TimeSpan Length = TimeSpan.FromSeconds(5);
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static async Task Run()
    {
        string file = Path.GetTempFileName();
        var server = GameServer.Start(new ServerSettings { DataFile = file });
        using var http = new HttpClient();
        var players = Enumerable.Range(0, Players).Select(_ => new Saver(http, server.UrlPrefix + Operation.Path)).ToArray();
        await Task.WhenAll(players.Select(player => player.Create()));

        long begun = Stopwatch.GetTimestamp();
        await Task.WhenAll(players.Select(player => player.SaveUntil(begun + (long)(Length.TotalSeconds * Stopwatch.Frequency))));
        double seconds = Stopwatch.GetElapsedTime(begun).TotalSeconds;

        await server.DisposeAsync();
        File.Delete(file);
        var times = players.SelectMany(player => player.times).Order().ToArray();
        Console.WriteLine(FormattableString.Invariant(
            $"{Players} players: {times.Length / seconds:N0} saves a second, median {times[times.Length / 2]:0.0} ms, 99 % within {times[times.Length * 99 / 100]:0.0} ms"));
    }

    sealed class Saver(HttpClient http, string url)
    {
        readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        public readonly List<double> times = [];
        SecurityManager? security;

        string UserId => SignInCode.GetUserId(key);

        public Task Create() => Ask<CreatePlayerResponse>("CreatePlayer", [("baseUserId", "Base"), ("marketing", "0")]);

        public async Task SaveUntil(long end)
        {
            // The server lets a player ask 20 times a second.
            var pause = TimeSpan.FromMilliseconds(50);
            var record = NewPlayer.Make(UserId, marketing: false, TimeProvider.System, new Random(1));
            for (uint version = 1; Stopwatch.GetTimestamp() < end; version++)
            {
                record.version = version.ToString(System.Globalization.CultureInfo.InvariantCulture);
                long begun = Stopwatch.GetTimestamp();
                var reply = await Ask<SavePlayerResponse>("SavePlayer", record.Fields.Skip(1));
                if (reply.code != 0) throw new InvalidOperationException($"a save was refused: {reply.code}");
                var time = Stopwatch.GetElapsedTime(begun);
                times.Add(time.TotalMilliseconds);
                if (time < pause) await Task.Delay(pause - time);
            }
        }

        async Task<T> Ask<T>(string op, IEnumerable<(string Name, string Value)> fields) where T : ServerResponse
        {
            security ??= new(ProtocolSettings.Default, () => SignInCode.Create(key));
            var form = new RequestForm(op, "1.0.0");
            foreach (var (name, value) in fields.Prepend(("userId", UserId))) form.AddField(name, value);
            security.AuthenticateRequest(form, 1);
            using var answer = await http.PostAsync(url, new FormUrlEncodedContent(form.Fields));
            var reply = JsonSerializer.Deserialize<T>(await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(), Options)!;
            security.SetSessionToken(reply.sessionId, reply.token);
            return reply;
        }
    }
}
