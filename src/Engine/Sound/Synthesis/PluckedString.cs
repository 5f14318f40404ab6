namespace Quenmara.Engine.Synthesis;

/// <summary>The shape of a string that is pulled aside runs round in a loop and loses a little each time.</summary>
static class PluckedString
{
    public static void Fill(Span<float> tone, Instrument instrument, float hertz, Noise noise)
    {
        float damping = 0.5f - 0.4f * instrument.Bright, keep = MathF.Pow(10, -3 / (hertz * instrument.Ring));
        float period = Synth.Rate / hertz - damping;
        int size = (int)(period - 0.1f);
        // The loop has a whole number of samples; what is missing to the period comes from a filter that only delays.
        float delay = (1 - (period - size)) / (1 + (period - size));
        float last = 0, lastDamped = 0, lastOut = 0;
        for (int i = 0; i < tone.Length; i++)
        {
            float x = i < size ? Pulled((float)i / size, instrument.Bright) + 0.15f * instrument.Bright * noise.Next() : tone[i - size];
            float damped = keep * (x + (last - x) * damping);
            tone[i] = delay * (damped - lastOut) + lastDamped;
            (last, lastDamped, lastOut) = (x, damped, tone[i]);
        }
    }

    /// <summary>A triangle: the nearer to its end a string is plucked, the brighter it sounds.</summary>
    static float Pulled(float at, float bright)
    {
        float peak = 0.2f - 0.18f * bright;
        return at < peak ? at / peak : at < 1 - peak ? (0.5f - at) / (0.5f - peak) : (at - 1) / peak;
    }
}
