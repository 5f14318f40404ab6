namespace Quenmara.Engine.Synthesis;

/// <summary>Makes the finished samples of a mix: its length, its loudness, nothing too loud for 16 bits.</summary>
static class Master
{
    const float Silence = 0.0003f;
    const float FadeSamples = 500;

    /// <summary>Lays what rings on after the end of a loop over its beginning, or cuts the silence after an effect; then sets the loudness.</summary>
    public static SampleBuffer<short> Finish(Mix mix, Score score, int loop)
    {
        Span<float> left = mix.Left, right = mix.Right;
        int length = score.IsSong ? loop : left.Length;
        FoldBack(left, length);
        FoldBack(right, length);
        float gain = Decibels.ToFactor(score.Loudness - Loudness.Measure(mix, length, score.IsSong));
        if (!score.IsSong) while (length > 1 && Math.Max(MathF.Abs(left[length - 1]), MathF.Abs(right[length - 1])) * gain < Silence) length--;

        var finished = new SampleBuffer<short>(2 * length);
        var samples = finished.Span;
        for (int i = 0; i < length; i++)
        {
            float factor = score.IsSong ? gain : gain * Math.Min(1, (length - i) / FadeSamples);
            samples[2 * i] = ToSample(left[i] * factor);
            samples[2 * i + 1] = ToSample(right[i] * factor);
        }
        return finished;
    }

    static void FoldBack(Span<float> side, int length)
    {
        for (int i = length; i < side.Length; i++) side[i % length] += side[i];
    }

    static short ToSample(float x) => (short)MathF.Round(short.MaxValue * Limit(x));

    /// <summary>What is louder than 0.7 is bent instead of cut, and never reaches 1.</summary>
    static float Limit(float x) =>
        MathF.Abs(x) < 0.7f ? x : MathF.CopySign(0.7f + 0.28f * MathF.Tanh((MathF.Abs(x) - 0.7f) / 0.28f), x);
}
