// Prints what a screen costs, drawn in memory and in a window, or all of them, or what the rules and the server bear. Shots names
// the screens.
// With "--size 1920x1080" behind the name it is drawn that large.
using System.Diagnostics;
using System.Numerics;
using Quenmara;
using Quenmara.Engine;
using Quenmara.Server;
using Quenmara.Tools;

const int Frames = 300;
const string Memory = "in memory", Window = "in a window";

var size = new Vector2(1280, 720);
if (args is [.., "--size", var wanted])
{
    float[] sides = [.. wanted.Split('x').Select(side => float.Parse(side))];
    size = new(sides[0], sides[1]);
    args = args[..^2];
}
switch (args)
{
    case [var name] when Screens.Names.Contains(name):
        Console.WriteLine($"{"",-12}{Meter.Columns}   first picture        peak");
        if (name == CombatScreens.Combat) BoardCost.Print();
        return Math.Max(Child(name, Memory), Child(name, Window));
    case [AllScreens.Name, .. var names]:
        AllScreens.Print((int)size.X, (int)size.Y, names);
        return 0;
    case [StillScreens.Name, .. var names]:
        StillScreens.Print(names);
        return 0;
    case [Openings.Name, .. var names]:
        Openings.Print((int)size.X, (int)size.Y, names);
        return 0;
    case [PlayerCost.Name]:
        PlayerCost.Print();
        return 0;
    case [ServerLoad.Name]:
        await ServerLoad.Run();
        return 0;
    case [ServerKills.Name]:
        await ServerKills.Run();
        return 0;
    case [Fights.Name]:
        Fights.Print();
        return 0;
    case [var name, Memory]:
        await Measure(name, Memory, new HeadlessHost(Pictures(), (int)size.X, (int)size.Y), host => { while (!host.HasQuit) host.Frame(); });
        return 0;
    case [var name, Window]:
        try { await Measure(name, Window, new DesktopHost(Pictures(), new SystemTime(), "Bench", size), host => host.Run()); }
        catch (HostException e) { Console.WriteLine($"{Window,-12} {e.Message}"); }
        return 0;
    default:
        Console.Error.WriteLine($"Bench {AllScreens.Name}, {StillScreens.Name}, {Openings.Name}, {PlayerCost.Name}, {ServerLoad.Name}, {ServerKills.Name}, {Fights.Name}, or a screen: {string.Join(", ", Screens.Names)}");
        return 1;
}

static PictureBook Pictures() => new(Path.Combine(AppContext.BaseDirectory, "art.pack"));

// Each way gets a process of its own, so that its start and its memory can be told apart.
int Child(string name, string way)
{
    using var child = Process.Start(Environment.ProcessPath!, [name, way, "--size", $"{size.X}x{size.Y}"]);
    child.WaitForExit();
    return child.ExitCode;
}

static async Task Measure<T>(string name, string way, T host, Action<T> run) where T : Host
{
    using var process = Process.GetCurrentProcess();
    using var sounds = new SoundDesk(Path.Combine(AppContext.BaseDirectory, "sounds"), new SilentOutput());
    await using var server = GameServer.Start(new ServerSettings { SkipsTutorial = true });
    var game = new GameRun(host, new GameSettings { ServerUrlPrefix = server.UrlPrefix }, sounds, new SystemTime(), new Random(1));
    host.Frame();
    double firstPicture = (TimeProvider.System.GetLocalNow().DateTime - process.StartTime).TotalSeconds;
    Screens.Open(host, game, name);
    if (name == CombatScreens.Combat) Play(host, new FightHand(game).Act);
    if (name == nameof(MainSceneManager.SceneType.Story)) Play(host, new PanningHand(host, game).Act);
    var meter = new Meter(host, Frames) { Ended = host.Quit };
    run(host);
    host.Dispose();
    Console.WriteLine($"{way,-12}{meter.Report()} {firstPicture,13:0.00} s {process.PeakWorkingSet64 >> 20,8} MB");
}

// At rest they cost little: what counts are cascades and clashes, and a map that moves.
static void Play(Host host, Action hand)
{
    var mainLoop = host.MainLoop;
    host.MainLoop = () =>
    {
        mainLoop();
        hand();
    };
}
