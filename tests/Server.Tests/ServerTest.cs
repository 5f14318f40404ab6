/*
 * Gives each test a server on a file in a new temporary folder, a clock moved by hand and two
 * clients that have not created their players yet. A test may close the server and put another
 * into the field, and DisposeAsync then closes that one.
 */
using Quenmara.Server;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>A server with a file of its own, and two players who know it.</summary>
public abstract class ServerTest : IAsyncDisposable
{
    protected readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("quenmara");
    protected readonly ManualTime time = new(new(2026, 12, 10, 12, 0, 0, TimeSpan.Zero));
    protected readonly ServerSettings settings;
    protected GameServer server;
    private protected readonly Client client, other;

    protected string DataFile => Path.Combine(folder.FullName, "server.db");

    protected ServerTest()
    {
        settings = new() { DataFile = DataFile, Time = time };
        server = GameServer.Start(settings);
        (client, other) = (new(server, time), new(server, time));
    }

    public async ValueTask DisposeAsync()
    {
        client.Dispose();
        other.Dispose();
        // Closed before the folder is deleted, because the server uses the file in it.
        await server.DisposeAsync();
        folder.Delete(recursive: true);
    }
}
