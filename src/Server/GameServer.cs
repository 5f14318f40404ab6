/*
 * Puts the server together and takes it down again. Start configures the web host, the private
 * constructor opens the players' file and builds the services around one shared Database, and only
 * then does the application begin to listen. DisposeAsync undoes this in an order that keeps the
 * database open for as long as something may use it.
 */
using System.Net.Sockets;
using Microsoft.AspNetCore.HttpOverrides;

namespace Quenmara.Server;

/// <summary>The running server. It listens when <see cref="Start"/> returns.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>
    /// In bytes, 1,048,576. Kestrel refuses a larger body.
    /// </summary>
    const long LargestForm = 1 << 20;

    readonly WebApplication application;
    readonly DatabaseFile file;
    readonly Database database;
    readonly Caretaker caretaker;

    /// <summary>What the game is told.</summary>
    public string UrlPrefix => application.Urls.First() + Operation.Root;

    /// <summary>What has happened to the players' file, for whoever started the server.</summary>
    public string? Notice => file.Notice;

    GameServer(WebApplication application, ServerSettings settings)
    {
        this.application = application;
        file = new(settings.DataFile);
        // Comes before the services, since they are all handed this database.
        database = file.Open();
        var log = application.Services.GetRequiredService<ILogger<GameServer>>();
        var standings = new StandingsCache(database, settings.Time);
        var mail = new Mail(database, standings);
        var visitors = new Visitors(settings, database, log);
        caretaker = new(file, database, mail, visitors, settings, log);
        application.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor }); // believed of a proxy on this computer only
        // The cast chooses the overload of MapPost that writes out what the handler returns.
        application.MapPost(Operation.Root + Operation.Path, (Delegate)new Endpoint(settings, database, standings, mail, visitors, log).Answer);
    }

    /// <exception cref="ServerException">It can't start; the message says why, and what to do.</exception>
    public static GameServer Start(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning).AddFilter("Microsoft.Extensions.Hosting", LogLevel.None); // whoever starts the server tells what went wrong
        builder.WebHost.UseUrls(settings.Address).ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = LargestForm;
            kestrel.AddServerHeader = false;
        });
        // Outside the try: what goes wrong while the file is opened is not reported as a trouble
        // with the address.
        var server = new GameServer(builder.Build(), settings);
        try
        {
            server.application.Start();
            return server;
        }
        catch (Exception e) when (e is IOException or FormatException or InvalidOperationException or SocketException)
        {
            // The constructor has already opened the file and started the caretaker's life, so
            // both are closed before the error goes on. Start isn't async and has to wait here.
            server.DisposeAsync().AsTask().GetAwaiter().GetResult();
            throw new ServerException($"The server can't listen at {settings.Address}: {Explain(e)}", e);
        }
    }

    /// <summary>
    /// Kestrel wraps the socket's error in others, so the innermost one is asked. Null means that
    /// no socket was to blame, as with an address that can't be parsed.
    /// </summary>
    static string Explain(Exception e) => (e.GetBaseException() as SocketException)?.SocketErrorCode switch
    {
        null => "the address has to look like http://0.0.0.0:5000.",
        SocketError.AddressAlreadyInUse => "another program uses this port. Close that one, or choose another port.",
        SocketError.AccessDenied => "the system keeps this port for itself. Choose one above 1024.",
        _ => "this computer has no such address. With http://0.0.0.0:5000 others reach it at all that it has.",
    };

    public Task WaitForShutdown() => application.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        await application.StopAsync(); // what has been asked is still answered
        await application.DisposeAsync();
        // The caretaker holds the database and the file, so it ends before either is closed.
        await caretaker.DisposeAsync();
        database.Dispose();
        file.Dispose();
    }
}
