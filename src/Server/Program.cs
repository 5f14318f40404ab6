// The server by itself, for several players: --address http://0.0.0.0:8080 --data FILE
using Quenmara.Server;

string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

var settings = new ServerSettings { Address = Option("--address") ?? "http://127.0.0.1:5000", DataFile = Option("--data") ?? "quenmara.db" };
await using var server = GameServer.Start(settings);
Console.WriteLine($"Quenmara's server listens at {server.UrlPrefix}");
await server.WaitForShutdown();
