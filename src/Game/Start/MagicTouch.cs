using System.Collections.Immutable;

namespace Quenmara;

/// <summary>Developers know in which order to tap the toggles of the policies.</summary>
public sealed class MagicTouch
{
    /// <summary>In seconds, between two taps.</summary>
    const double MagicClickTime = 2;

    static readonly ImmutableArray<int> MagicTouchSequence = [2, 0, 2, 2, 3, 1, 0, 0, 1, 3, 0, 2];

    double time;
    int count;

    /// <summary>Whether this tap completes the sequence.</summary>
    public bool IsMagicTouch(int index, double now)
    {
        bool goesOn = (count == 0 || now - time < MagicClickTime) && index == MagicTouchSequence[count];
        count = goesOn ? count + 1 : 0;
        time = now;
        if (count < MagicTouchSequence.Length) return false;
        count = 0;
        return true;
    }
}
