// Plays a life with the game through its screens, and prints its diary with all that was wrong.
using System.Diagnostics;
using System.Runtime.InteropServices;
using Quenmara.Tools;

const string Help = """
    DAYS                how long the life is

    --seed 2            another life
    --lang pl           in Polish
    --pictures FOLDER   keeps a picture of every fault
    --all               tells of every press
    """;

// The days must be the first argument; the options after them may stand in any order.
if (args is not [var days, ..] || !double.TryParse(days, out double length))
{
    Console.WriteLine(Help);
    return 1;
}
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, _ => Environment.Exit(1)); // else the server takes them for itself
using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => Environment.Exit(1));
long begun = Stopwatch.GetTimestamp();
// Disposed when the program returns, which stops the server and deletes the life's folder. A seed
// that is no number throws here.
using var life = new Life(Console.Out, new()
{
    Seed = int.Parse(Option("--seed") ?? "1"), Language = Option("--lang") ?? "en",
    TellsAll = args.Contains("--all"), PictureFolder = Option("--pictures") is { } folder ? Directory.CreateDirectory(folder).FullName : null,
});
life.Play(length);
life.diary.Close();
Console.WriteLine($"played in {Stopwatch.GetElapsedTime(begun).TotalMinutes:0.0} minutes");
// 1 stands for faults in the diary, but also for wrong arguments and for an interrupted run.
return life.diary.Faults.Count == 0 ? 0 : 1;

// The argument after the option's name, or null if the option is missing or stands last: "--seed
// 2" gives "2".
string? Option(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
