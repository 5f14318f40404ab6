// Draws any screen of the game without a display.
using System.Globalization;
using Quenmara.Tools;

const string Help = """
    list                names every screen
    NAME OUT.png        draws one
    all FOLDER          draws all

    --lang pl           in Polish
    --size 1280x720     smaller
    --player grown      with a player who has some of everything, not a new one
    """;

string language = Option("--lang") ?? "en";
int[] size = [.. (Option("--size") ?? "1920x1080").Split('x').Select(side => int.Parse(side, CultureInfo.InvariantCulture))];
bool isGrown = Option("--player") == "grown";

switch (args)
{
    case ["list", ..]:
        foreach (var name in Screens.Names) Console.WriteLine(name);
        return 0;
    case ["all", var folder, ..]:
        Directory.CreateDirectory(folder);
        foreach (var name in Screens.Names) Draw(name, Path.Combine(folder, name + ".png"));
        return 0;
    case [var name, var file, ..]:
        Draw(name, file);
        return 0;
    default:
        Console.WriteLine(Help);
        return 1;
}

void Draw(string name, string file)
{
    using var rehearsal = new Rehearsal(language, size[0], size[1]);
    if (isGrown && !Screens.IsBeforeHub(name)) rehearsal.Grow();
    Screens.Open(rehearsal.host, rehearsal.run, name);
    rehearsal.host.Save(file);
}

string? Option(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
