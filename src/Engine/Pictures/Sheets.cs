using System.Runtime.InteropServices;

namespace Quenmara.Engine;

/// <summary>Lends pixels for the time of a frame. What nobody has needed for a while is given back to the system.</summary>
sealed class Sheets : IDisposable
{
    /// <summary>Room to grow: a figure that moves takes another size in each frame.</summary>
    const int SizeStep = 64;

    /// <summary>A small collage on a large sheet would soon leave the next large one without.</summary>
    const int MostWaste = 3;

    /// <summary>Some seconds: what moves in a circle comes back to its largest size by then.</summary>
    const int FramesKept = 600;

    readonly List<Sheet> free = [];
    readonly List<Sheet> lent = [];
    int frame;

    public Sheet Take(int width, int height)
    {
        (width, height) = (RoundUp(width), RoundUp(height));
        var sheet = SmallestFree(width, height);
        if (sheet == null || sheet.Area > MostWaste * width * height) sheet = new(width, height);
        else free.Remove(sheet);
        sheet.LastUse = frame;
        lent.Add(sheet);
        return sheet;
    }

    static int RoundUp(int size) => (size / SizeStep + 1) * SizeStep;

    Sheet? SmallestFree(int width, int height)
    {
        Sheet? smallest = null;
        foreach (var sheet in CollectionsMarshal.AsSpan(free))
            if (sheet.Holds(width, height) && !(smallest?.Area <= sheet.Area)) smallest = sheet;
        return smallest;
    }

    /// <summary>A new frame begins: all are free again.</summary>
    public void TakeBack()
    {
        frame++;
        free.AddRange(lent);
        lent.Clear();
        for (int i = free.Count - 1; i >= 0; i--)
        {
            if (frame - free[i].LastUse <= FramesKept) continue;
            free[i].Dispose();
            free.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var sheet in free) sheet.Dispose();
        foreach (var sheet in lent) sheet.Dispose();
    }
}
