namespace Quenmara.Server;

/// <summary>The running server. It listens when <see cref="Start"/> returns.</summary>
public sealed class GameServer : IAsyncDisposable
{
    const long LargestForm = 1 << 20;

    readonly WebApplication application;
    readonly PlayerStore players;

    /// <summary>What the game is told.</summary>
    public string UrlPrefix => application.Urls.First() + Operation.Root;

    GameServer(WebApplication application, PlayerStore players) => (this.application, this.players) = (application, players);

    public static GameServer Start(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.UseUrls(settings.Address).ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = LargestForm;
            kestrel.AddServerHeader = false;
        });
        var application = builder.Build();
        var players = new PlayerStore(settings.DataFile);
        var endpoint = new Endpoint(settings, players, application.Services.GetRequiredService<ILogger<Endpoint>>());
        application.MapPost(Operation.Root + Operation.Path, (Delegate)endpoint.Answer);
        application.Start();
        return new(application, players);
    }

    public Task WaitForShutdown() => application.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        await application.StopAsync(); // what has been asked is still answered
        await application.DisposeAsync();
        players.Dispose();
    }
}
