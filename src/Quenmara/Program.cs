/*
 * Starts the game: reads the options, opens the window, builds the game and runs its loop, and
 * turns a failed start into a message and exit code 1. A local server starts on a pool thread
 * while the host shows a loader, and AwaitServer collects it before GameRun is built. If the
 * options name a server, StartServer returns null and Settings takes the address from the options
 * instead.
 */
using Quenmara;
using Quenmara.Engine;
using Quenmara.Server;

bool hasStarted = false;
try
{
    var options = Options.Parse(args);
    if (options.WantsHelp) Console.WriteLine(Options.Help);
    else Run(options);
    return 0;
}
catch (Exception e) when (!hasStarted && e is (ArgumentException or HostException or ServerException or IOException))
{
    Console.Error.WriteLine($"Quenmara can't start: {e.Message}");
    return 1;
}

void Run(Options options)
{
    var time = new SystemTime();
    Fonts.Prepare();
    var starting = Task.Run(() => StartServer(options, time)); // while the window opens
    using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    using var host = new DesktopHost(pictures, time, "Quenmara", options.Size);
    host.stage.root.Children = [new LoaderView()];
    host.RunDuring(starting);
    host.Icon = pictures.Find("UI/AppIcon")!;
    using var sounds = SoundDesk.Open(Path.Combine(AppContext.BaseDirectory, "sounds"));
    var server = AwaitServer(starting, host);
    host.stage.root.Children = []; // the game shows the same, and goes on from there
    using var game = new GameRun(host, Settings(options, server), sounds, time, new Random());
    if (server?.Notice is { } notice) Tell(host, notice);
    if (!DeviceFolder.IsUsable(options.DataFolder))
        Tell(host, $"Nothing can be written to {options.DataFolder}. The game will have forgotten you at its next start: make room there or allow it, or name another folder with --data.");
    // A save may be on its way then, and at the end of a session Windows kills the program as soon as the host has said goodbye.
    var lastWords = TimeSpan.FromSeconds(3);
    // The handler blocks until the network has finished or the time is up; merely starting the
    // task would let the host go on quitting.
    host.Quitting += () => game.network.Finish(lastWords).GetAwaiter().GetResult();
    // From here on the filter above lets exceptions through, so an IOException during play isn't
    // reported as a failed start.
    hasStarted = true;
    host.Run();
    // The local server, if there is one, stops once the loop has ended. The game, sounds, host and
    // pictures are disposed after it, in reverse order of their declaration, when Run returns.
    server?.DisposeAsync().AsTask().GetAwaiter().GetResult();
}

GameServer? AwaitServer(Task<GameServer?> starting, DesktopHost host)
{
    // GetResult rethrows the ServerException itself. Wait or Result would wrap it in an
    // AggregateException, which the catch below would miss.
    try { return starting.GetAwaiter().GetResult(); }
    catch (ServerException e)
    {
        host.stage.root.Children = [new TitleBackdrop(), new StartNotice(e.Message, host, host.Quit)];
        host.Run();
        // hasStarted is still false, so once the window with the notice is closed the program also
        // prints the message and returns 1.
        throw;
    }
}

// Over everything, until it was read; the game goes on below.
void Tell(DesktopHost host, string text)
{
    Console.Error.WriteLine(text);
    // Declared before it is built because the lambda captures the variable, not its value: by the
    // time the player closes the notice, it holds the new object.
    StartNotice notice = null!;
    host.stage.root.Add(notice = new(text, host, () => notice.Destroy()));
}

GameServer? StartServer(Options options, TimeProvider time) =>
    options.Server != null ? null : GameServer.Start(new ServerSettings
    {
        DataFile = Path.Combine(options.DataFolder, "server.db"),
        Time = time,
        ServesDevelopers = options.Developer,
    });

GameSettings Settings(Options options, GameServer? server) => new()
{
    ServerUrlPrefix = options.Server ?? server!.UrlPrefix,
    DataFolder = options.DataFolder,
    IsEditor = options.Developer,
};
