using Quenmara;
using Quenmara.Engine;

try
{
    var options = Options.Parse(args);
    if (options.WantsHelp) Console.WriteLine(Options.Help);
    else Run(options);
    return 0;
}
catch (Exception e) when (e is ArgumentException or HostException)
{
    Console.Error.WriteLine($"Quenmara can't start: {e.Message}");
    return 1;
}

static void Run(Options options)
{
    using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    using var host = new DesktopHost(pictures, new SystemTime(), "Quenmara", options.Size);
    host.Icon = pictures.Find("UI/AppIcon")!;
    host.stage.root.Add(new Image("Dynamic/Title") { Size = Stage.Size });
    host.Run();
}
