using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>
/// Names the screens that leave garbage behind though nobody touches them: how much in a usual frame, and in a usual second,
/// in which clocks go on. What the game asks the server once a minute is not counted.
/// </summary>
static class StillScreens
{
    public const string Name = "Still";

    const float SettlingSeconds = 2;
    const int FramesPerSecond = 60;
    const int Seconds = 5;

    public static void Print(IReadOnlyList<string> names)
    {
        using var rehearsal = new Rehearsal(width: 640, height: 360);
        bool isGrown = false;
        Console.WriteLine($"{"",-24}    a frame    a second");
        foreach (string name in Screens.Names.Where(name => names.Count == 0 || names.Contains(name)))
        {
            if (!isGrown && !Screens.IsBeforeHub(name))
            {
                rehearsal.Grow();
                isGrown = true;
            }
            Screens.Open(rehearsal.host, rehearsal.run, name);
            rehearsal.host.Run(SettlingSeconds);
            long[][] seconds = Allocated(rehearsal.host);
            long frame = Median(seconds.SelectMany(second => second)), second = Median(seconds.Select(second => second.Sum()));
            if (second > 0) Console.WriteLine($"{name,-24}{frame,9:N0} B{second,10:N0} B");
        }
    }

    /// <summary>By frame, also where nothing has changed and the game wouldn't draw it.</summary>
    static long[][] Allocated(HeadlessHost host)
    {
        long[][] seconds = [.. Enumerable.Range(0, Seconds).Select(_ => new long[FramesPerSecond])];
        int usual = host.FramesPerPicture;
        host.FramesPerPicture = 1;
        foreach (long[] frames in seconds)
            for (int i = 0; i < frames.Length; i++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                host.stage.Redraw();
                host.Frame();
                frames[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        host.FramesPerPicture = usual;
        return seconds;
    }

    static long Median(IEnumerable<long> values)
    {
        long[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }
}
