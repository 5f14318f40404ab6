namespace Quenmara.Engine.Synthesis;

/// <summary>A chord by its name: root, kind and, after a slash, another bass ("F#m7/A").</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["dim"] = [0, 3, 6],
        ["aug"] = [0, 4, 8],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
    };

    readonly int[] tones;
    readonly int bass;

    public Chord(string name)
    {
        string[] halves = name.Split('/');
        string root = halves[0].Length > 1 && halves[0][1] is '#' or 'b' ? halves[0][..2] : halves[0][..1];
        tones = [.. Kinds[halves[0][root.Length..]].Select(step => (Tone(root) + step) % 12)];
        bass = Tone(halves.Length > 1 ? halves[1] : root);
    }

    /// <summary>The pitch of a chord tone: 1 is the lowest one from the floor upward, 2 the next, 0 the bass.</summary>
    public int PitchOf(int number, int floor)
    {
        int pitch = floor;
        if (number == 0) while (pitch % 12 != bass) pitch++;
        else while (!tones.Contains(pitch % 12) || --number > 0) pitch++;
        return pitch;
    }

    static int Tone(string letter) => Pitch.Parse(letter + "0") % 12;
}
