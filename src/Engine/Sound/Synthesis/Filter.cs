namespace Quenmara.Engine.Synthesis;

/// <summary>The filters of an instrument, whose frequencies follow a curve and may move with the note.</summary>
static class Filter
{
    /// <summary>How much of a filter's three outputs is taken.</summary>
    readonly record struct Take(float Low, float Band, float High);

    public static void Apply(Span<float> tone, Note note)
    {
        var instrument = note.Instrument;
        float follow = MathF.Pow(2, (note.Pitch - 60) / 12 * instrument.Follow);
        if (instrument.High != null) Apply(tone, instrument, instrument.High, follow, new(0, 0, 1));
        if (instrument.Band != null) Apply(tone, instrument, instrument.Band, follow, new(0, 1, 0));
        if (instrument.Low != null) Apply(tone, instrument, instrument.Low, follow, new(1, 0, 0));
    }

    static void Apply(Span<float> tone, Instrument instrument, Curve curve, float follow, Take take)
    {
        float damping = 1.4f - 1.3f * instrument.Sharp, first = 0, second = 0;
        for (int from = 0; from < tone.Length; from += Synth.Step)
        {
            float hertz = Math.Min(curve.HertzAt(from / (Synth.Rate * instrument.Stretch)) * follow, Synth.Rate * 0.45f);
            float speed = MathF.Tan(MathF.PI * hertz / Synth.Rate), scale = 1 / (1 + speed * (speed + damping));
            foreach (ref float x in tone.Slice(from, Synth.Step))
            {
                float high = (x - (damping + speed) * first - second) * scale;
                float band = first + speed * high, low = second + speed * band;
                (first, second) = (band + speed * high, low + speed * band);
                x = take.Low * low + take.Band * damping * band + take.High * high;
            }
        }
    }
}
