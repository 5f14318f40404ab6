using Quenmara;
using Quenmara.Engine;

bool hasStarted = false;
try
{
    var options = Options.Parse(args);
    if (options.WantsHelp) Console.WriteLine(Options.Help);
    else Run(options);
    return 0;
}
catch (Exception e) when (!hasStarted && e is (ArgumentException or HostException or IOException))
{
    Console.Error.WriteLine($"Quenmara can't start: {e.Message}");
    return 1;
}

void Run(Options options)
{
    var time = new SystemTime();
    using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    using var host = new DesktopHost(pictures, time, "Quenmara", options.Size);
    host.Icon = pictures.Find("UI/AppIcon")!;
    using var sounds = SoundDesk.Open(Path.Combine(AppContext.BaseDirectory, "sounds"));
    var firstScene = options.Board ? GameSceneManager.SceneType.MatchThreeCombat : GameSceneManager.SceneType.SplashScreen;
    _ = new GameRun(host, new GameSettings { IsEditor = options.Developer, FirstScene = firstScene }, sounds, time, new Random());
    hasStarted = true;
    host.Run();
}
