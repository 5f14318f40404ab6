// Draws any screen of the game without a display.
using Quenmara;
using Quenmara.Tools;
using SkiaSharp;

// Printed when the arguments match no command; the options are looked up by name wherever they
// stand after it.
const string Help = """
    list                names every screen
    NAME OUT.png        draws one
    all FOLDER          draws all
    tutorial FOLDER     draws all that the advisor says to a new player
    film NAME OUT.png   lays ten pictures a second side by side, while a hand plays on the screen

    --lang pl           in Polish
    --size 1280x720     smaller
    --player grown      with a player who has some of everything, not a new one
    --seconds 4         films longer than two seconds
    --every 0.05        takes more than ten pictures a second, or fewer
    --part 960,0,480x270 films only that part of the screen
    """;

string language = Option("--lang") ?? "en";
int[] size = Numbers(Option("--size") ?? "1920x1080");
bool isGrown = Option("--player") == "grown";

// The order matters: the last pattern takes any two words as a screen and a file, so "all FOLDER"
// would be drawn as a screen named "all" if it were tried earlier. Patterns match from the first
// argument, so options have to follow the command and its operands.
switch (args)
{
    case ["list", ..]:
        foreach (string name in Screens.Names) Console.WriteLine(name);
        return 0;
    case ["all", var folder, ..]:
        Directory.CreateDirectory(folder);
        // Draw makes a new rehearsal for each name, so no screen inherits what an earlier one did
        // to the player or the game.
        foreach (string name in Screens.Names) Draw(name, Path.Combine(folder, name + ".png"));
        return 0;
    case ["tutorial", var folder, ..]:
        Directory.CreateDirectory(folder);
        DrawTutorial(folder);
        return 0;
    case ["film", var name, var file, ..]:
        Shoot(name, file);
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
    using var rehearsal = Rehearse(name);
    Screens.Open(rehearsal.host, rehearsal.run, name);
    rehearsal.host.Save(file);
}

void DrawTutorial(string folder)
{
    const double UntilAllIsWritten = 3.5;
    using var rehearsal = new Rehearsal(language, size[0], size[1], withTutorial: true);
    // The pupil calls Listening once for each new advisor state, so each state gives one picture.
    var pupil = new Pupil(rehearsal) { IsLuckless = true }; // hears the most
    pupil.Listening = () =>
    {
        rehearsal.host.Run(UntilAllIsWritten);
        // Read after the wait, so that the file is named after the state in the picture. The
        // number is padded to three digits, 7 becoming 007, which keeps the files in the order of
        // the enum when sorted by name.
        var state = rehearsal.game.panelsSceneManager.advisor.State;
        rehearsal.host.Save(Path.Combine(folder, $"{(int)state:000}-{state}.png"));
    };
    pupil.Play(game => game.player.currentAdvice == AdvisorManager.Advice.TutorialCompleted);
}

void Shoot(string name, string file)
{
    using var rehearsal = Rehearse(name);
    // By default two seconds with a picture each 0.1 seconds, about twenty pictures. The film is
    // declared after the rehearsal and so is disposed before it, while the host still exists.
    using var film = new Film(rehearsal.host, Part(), Seconds("--seconds", "2"), Seconds("--every", "0.1"));
    Screens.Open(rehearsal.host, rehearsal.run, name);
    // Rolling starts once the screen stands, so the way to it isn't filmed.
    film.Roll();
    while (!film.IsFull) Hands.Play(rehearsal, name);
    film.Save(file);
}

Rehearsal Rehearse(string name)
{
    var rehearsal = new Rehearsal(language, size[0], size[1]);
    // Grow plays on to the hub, which would leave behind the screens that come before it; for
    // those the option is ignored.
    if (isGrown && !Screens.IsBeforeHub(name)) rehearsal.Grow();
    return rehearsal;
}

// For "960,0,480x270" the left edge is 960, the top 0, the width 480 and the height 270. Without
// the option it is the whole picture.
SKRectI Part()
{
    if (Option("--part") is not { } part) return new(0, 0, size[0], size[1]);
    int[] sides = Numbers(part);
    return SKRectI.Create(sides[0], sides[1], sides[2], sides[3]);
}

double Seconds(string option, string usual) => double.Parse(Option(option) ?? usual);

// Splits at both signs, so "1280x720" gives 1280 and 720; anything that isn't a whole number
// throws.
static int[] Numbers(string text) => [.. text.Split('x', ',').Select(number => int.Parse(number))];

// The word after the first occurrence of the option. An option that is missing or stands last
// gives null, and the caller's default applies.
string? Option(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
