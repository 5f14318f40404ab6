using System.Collections.Concurrent;

namespace Quenmara.Engine.Synthesis;

/// <summary>One period of a wave for each octave, with no more overtones than there is room for below half the sample rate.</summary>
sealed class Wave
{
    const int Period = 2048;
    const int Octaves = 10;
    const int MostOvertones = 400; // of the first table, which reaches up to 50 Hz

    /// <summary>What lies between two samples of a table; a phase takes the whole range of an uint.</summary>
    const uint Grain = uint.MaxValue / Period + 1;

    static readonly float[] Sine = [.. Enumerable.Range(0, Period).Select(i => MathF.Sin(i * MathF.Tau / Period))];
    static readonly ConcurrentDictionary<string, Wave> Made = [];

    readonly float[][] tables = [.. Enumerable.Range(0, Octaves).Select(_ => new float[Period + 1])];

    Wave(string name)
    {
        float[] listed = name == "sine" ? [1] : char.IsDigit(name[0]) ? [.. name.Split(' ').Select(Number)] : [];
        for (int octave = 0; octave < Octaves; octave++)
            for (int n = 1; n <= Math.Max(1, MostOvertones >> octave); n++)
                if (Strength(name, n, listed) is not 0 and var strength)
                    for (int i = 0; i <= Period; i++) tables[octave][i] += strength * Sine[i * n % Period];
    }

    public float[] Widest => tables[0];

    /// <summary>"saw", "pulse", "triangle", "sine", or the strengths of the overtones: "1 0.3 0.2".</summary>
    public static Wave Named(string name) => Made.GetOrAdd(name, static name => new(name));

    public float[] TableFor(float hertz) => tables[Math.Clamp((int)MathF.Ceiling(MathF.Log2(hertz / 50)), 0, Octaves - 1)];

    public static float Read(float[] table, uint phase)
    {
        float value = table[phase / Grain];
        return value + (table[phase / Grain + 1] - value) * (phase % Grain) * (1f / Grain);
    }

    static float Strength(string name, int n, float[] listed) => name switch
    {
        "saw" => 0.6f / n,
        "pulse" => 0.8f * MathF.Sin(n * MathF.PI / 4) / n,
        "triangle" => n % 2 * 0.8f * MathF.Sin(n * MathF.PI / 2) / (n * n),
        _ => n <= listed.Length ? listed[n - 1] : 0,
    };

    static float Number(string text) => float.Parse(text);
}
