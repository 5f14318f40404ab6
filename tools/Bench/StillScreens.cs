using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Names the screens that leave garbage behind in every frame though nobody touches them, and how much.</summary>
static class StillScreens
{
    public const string Name = "Still";

    const float SettlingSeconds = 2;
    const int Frames = 120;

    public static void Print(IReadOnlyList<string> names)
    {
        using var rehearsal = new Rehearsal(width: 640, height: 360);
        bool isGrown = false;
        foreach (string name in Screens.Names.Where(name => names.Count == 0 || names.Contains(name)))
        {
            if (!isGrown && !Screens.IsBeforeHub(name))
            {
                rehearsal.Grow();
                isGrown = true;
            }
            Screens.Open(rehearsal.host, rehearsal.run, name);
            rehearsal.host.Run(SettlingSeconds);
            long allocated = Allocated(rehearsal.host);
            if (allocated > 0) Console.WriteLine(FormattableString.Invariant($"{name,-24}{allocated,9:N0} B"));
        }
    }

    /// <summary>A frame's share, also where nothing has changed and the game wouldn't draw it.</summary>
    static long Allocated(HeadlessHost host)
    {
        int usual = host.FramesPerPicture;
        host.FramesPerPicture = 1;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            host.stage.Redraw();
            host.Frame();
        }
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        host.FramesPerPicture = usual;
        return allocated / Frames;
    }
}
