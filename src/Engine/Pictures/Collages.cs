namespace Quenmara.Engine;

/// <summary>The collages of a frame. What is recorded is drawn later, so each needs pixels of its own, and all can be put together at once.</summary>
sealed class Collages : IDisposable
{
    const int PixelsWorthSharing = 40_000;

    public readonly Sheets sheets = new();
    readonly List<Collage> collages = [];
    readonly List<(Collage Collage, int Step)> steps = [];
    readonly Crew crew;
    int taken, done;

    public Collages() => crew = new(Draw);

    void Draw(int step) => steps[step].Collage.DrawStep(steps[step].Step);

    /// <summary>Those of the last frame are free again.</summary>
    public void Clear()
    {
        taken = done = 0;
        sheets.TakeBack();
    }

    public Collage Take()
    {
        if (taken == collages.Count) collages.Add(new());
        var collage = collages[taken++];
        collage.Clear();
        return collage;
    }

    /// <summary>Draws the pixels of all that were taken since the last time, on all cores if there are many.</summary>
    public void PutTogether()
    {
        steps.Clear();
        int area = 0;
        for (; done < taken; done++)
        {
            area += collages[done].Area;
            for (int step = 0; step < collages[done].Steps; step++) steps.Add((collages[done], step));
        }
        if (area >= PixelsWorthSharing) crew.Do(steps.Count);
        else for (int i = 0; i < steps.Count; i++) Draw(i);
    }

    public void Dispose()
    {
        foreach (var collage in collages) collage.Dispose();
        sheets.Dispose();
        crew.Dispose();
    }
}
