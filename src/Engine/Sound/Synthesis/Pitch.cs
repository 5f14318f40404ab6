namespace Quenmara.Engine.Synthesis;

/// <summary>Pitches are counted in semitones: "c4" is 60, a4 with its 440 Hz is 69.</summary>
static class Pitch
{
    /// <summary>Reads a letter, an optional sharp or flat, and the octave: "f#3", "bb4".</summary>
    public static int Parse(string name)
    {
        int tone = "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]));
        int shift = name.Length == 2 ? 0 : name[1] == '#' ? 1 : -1;
        return 12 * (name[^1] - '0' + 1) + tone + shift;
    }

    public static float ToHertz(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);
}
