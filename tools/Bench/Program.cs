// Prints what a screen costs, drawn in memory and in a window: Bench SCREEN.
using System.Diagnostics;
using Quenmara;
using Quenmara.Engine;
using Quenmara.Tools;

const int MemoryFrames = 600, WindowFrames = 300;

var screens = new Dictionary<string, Func<Node>> { ["Sample"] = () => new Sample() };
if (args.Length == 0 || !screens.TryGetValue(args[0], out var screen))
{
    Console.Error.WriteLine($"Bench SCREEN, one of: {string.Join(", ", screens.Keys)}");
    return 1;
}
if (args.Length == 1)
{
    Console.WriteLine($"{"",-12}{"median",10}{"95 %",11}{"allocated",13}{"first picture",16}{"peak",12}");
    return Math.Max(Child("memory"), Child("window"));
}

using var process = Process.GetCurrentProcess();
using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
if (args[1] == "memory") MeasureInMemory();
else MeasureInWindow();
return 0;

// Each way gets a process of its own, so that its start and its memory can be told apart.
int Child(string way)
{
    using var child = Process.Start(Environment.ProcessPath!, [args[0], way]);
    child.WaitForExit();
    return child.ExitCode;
}

void MeasureInMemory()
{
    using var host = new HeadlessHost(pictures, 1280, 720);
    host.stage.root.Add(screen());
    var meter = new Meter(host, MemoryFrames, process.StartTime);
    while (!host.HasQuit) host.Frame();
    Console.WriteLine($"in memory   {meter.Report()}");
}

void MeasureInWindow()
{
    using var host = new DesktopHost(pictures, new SystemTime(), "Bench", new(1280, 720));
    host.stage.root.Add(screen());
    var meter = new Meter(host, WindowFrames, process.StartTime);
    host.Run();
    Console.WriteLine($"in a window {meter.Report()}");
}
