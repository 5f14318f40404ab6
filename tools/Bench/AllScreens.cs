namespace Quenmara.Tools;

/// <summary>Measures every screen, one after the other in one game, with a player who has some of everything. Hands play where a screen has any.</summary>
static class AllScreens
{
    public const string Name = "Screens";

    const int Frames = 200;

    public static void Print(int width, int height, IReadOnlyList<string> names)
    {
        using var rehearsal = new Rehearsal(width: width, height: height);
        bool isGrown = false;
        Console.WriteLine($"{"",-24}{Meter.Columns}");
        foreach (string? name in Screens.Names.Where(name => names.Count == 0 || names.Contains(name)))
        {
            if (!isGrown && !Screens.IsBeforeHub(name))
            {
                rehearsal.Grow();
                isGrown = true;
            }
            Console.WriteLine($"{name,-24}{Measure(rehearsal, name)}");
        }
    }

    static string Measure(Rehearsal rehearsal, string name)
    {
        int usual = rehearsal.host.FramesPerPicture;
        Screens.Open(rehearsal.host, rehearsal.run, name);
        rehearsal.host.FramesPerPicture = 1;
        rehearsal.host.Frame();
        var meter = new Meter(rehearsal.host, Frames);
        while (!meter.IsFull) Hands.Play(rehearsal, name);
        rehearsal.host.FramesPerPicture = usual;
        return meter.Report();
    }
}
