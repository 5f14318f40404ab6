namespace Quenmara.Engine.Synthesis;

/// <summary>Loudness much as broadcasters measure it (LUFS), in moments of 0.4 s.</summary>
static class Loudness
{
    const int Hop = Synth.Rate / 10;

    /// <summary>The loudest moment of an effect, or the mean of a song's louder ones.</summary>
    public static float Measure(Mix mix, int length, bool song)
    {
        double[] power = new double[length / Hop + 7];
        AddPower(power, mix.Left[..length]);
        AddPower(power, mix.Right[..length]);
        double[] moments = [.. Enumerable.Range(0, power.Length - 3).Select(i => (power[i] + power[i + 1] + power[i + 2] + power[i + 3]) / (4 * Hop))];
        double mean = moments.Average();
        double loud = song ? moments.Where(moment => moment > mean / 10).Average() : moments.Max();
        return (float)(10 * Math.Log10(loud) - 0.7);
    }

    static void AddPower(double[] power, ReadOnlySpan<float> side)
    {
        float bass = 0, middle = 0;
        for (int from = 0; from < side.Length; from += Hop)
        {
            double sum = 0;
            foreach (float x in side[from..Math.Min(from + Hop, side.Length)])
            {
                bass += 0.0075f * (x - bass) + Synth.Trace;
                middle += 0.2f * (x - bass - middle) + Synth.Trace;
                float heard = 1.585f * (x - bass) - 0.585f * middle; // the ear takes less of the bass and more of the treble
                sum += heard * heard;
            }
            power[from / Hop + 3] += sum;
        }
    }
}
