using System.Numerics;
using System.Runtime.InteropServices;

namespace Quenmara.Engine;

/// <summary>Lends pixels for the time of a frame. What nobody has needed for a while is given back to the system.</summary>
sealed class Sheets : IDisposable
{
    /// <summary>The least room to grow, and how many sizes there are until twice the size: what moves takes another one in each frame.</summary>
    const int SmallestStep = 64, StepsToDouble = 4;

    /// <summary>A small collage on a large sheet would soon leave the next large one without.</summary>
    const int MostWaste = 3;

    /// <summary>Three seconds: most of what moves in a circle has come back to its largest size by then.</summary>
    const int FramesKept = 180;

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

    static int RoundUp(int size)
    {
        int step = Math.Max(SmallestStep, (int)BitOperations.RoundUpToPowerOf2((uint)size) / 2 / StepsToDouble);
        return (size + step - 1) / step * step;
    }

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
