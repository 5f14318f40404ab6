using System.Diagnostics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>
/// Opens each screen for the first time, with a player who has some of everything, and tells its longest frames: what takes
/// longer than one at sixty a second is felt as a hitch.
/// </summary>
static class Openings
{
    public const string Name = "Openings";

    static readonly TimeSpan Frame = TimeSpan.FromSeconds(Host.FrameSeconds);

    public static void Print(int width, int height, IReadOnlyList<string> names)
    {
        using var rehearsal = new Rehearsal(width: width, height: height) { waitsForServer = false };
        var host = rehearsal.host;
        host.FramesPerPicture = 1;
        rehearsal.pictures.Waits = false; // as in a window
        rehearsal.Grow();
        Screens.OpenHub(host, rehearsal.run);
        host.Run(1);

        List<double> frames = [];
        long begun = 0;
        var (mainLoop, afterRender) = (host.MainLoop, host.AfterRender);
        host.MainLoop = () =>
        {
            begun = Stopwatch.GetTimestamp();
            mainLoop();
        };
        host.AfterRender = () =>
        {
            afterRender();
            var taken = Stopwatch.GetElapsedTime(begun);
            frames.Add(taken.TotalMilliseconds);
            if (taken < Frame) Thread.Sleep(Frame - taken); // what is done in the background has the time that it has in play
        };
        Console.WriteLine($"{"",-24}    worst     second      third");
        foreach (string name in Screens.Names.Where(name => !Screens.IsBeforeHub(name) && (names.Count == 0 || names.Contains(name))))
        {
            frames.Clear();
            Screens.Open(host, rehearsal.run, name);
            double[] worst = [.. frames.OrderDescending().Take(3)];
            Console.WriteLine($"{name,-24}{worst[0],6:0.0} ms{worst[1],8:0.0} ms{worst[2],8:0.0} ms");
        }
    }
}
