namespace Quenmara.Engine.Synthesis;

/// <summary>A wave with a pitch. A sine of <see cref="Instrument.Ratio"/> times its pitch may bend it to and fro, which makes metal and glass of it.</summary>
static class Oscillator
{
    public static void Fill(Span<float> tone, Instrument instrument, float pitch, float phase)
    {
        Wave wave = Wave.Named(instrument.Wave), sine = Wave.Named("sine");
        uint at = (uint)(phase * uint.MaxValue), bend = 0;
        for (int from = 0; from < tone.Length; from += Synth.Step)
        {
            float time = (float)from / Synth.Rate;
            float hertz = HertzAt(time, instrument, pitch);
            uint stride = (uint)(hertz / Synth.Rate * uint.MaxValue), bendStride = (uint)(hertz * instrument.Ratio / Synth.Rate * uint.MaxValue);
            float depth = instrument.Depth.At(time / instrument.Stretch) / MathF.Tau * uint.MaxValue;
            float[] table = wave.TableFor(hertz);
            foreach (ref float x in tone.Slice(from, Synth.Step))
            {
                x = Wave.Read(table, at + (uint)(long)(depth * Wave.Read(sine.Widest, bend)));
                at += stride;
                bend += bendStride;
            }
        }
    }

    static float HertzAt(float time, Instrument instrument, float pitch)
    {
        var (speed, semitones, delay) = (instrument.Vibrato[0], instrument.Vibrato[1], instrument.Vibrato[2]);
        float swell = Math.Min(1, time / (delay + 0.001f));
        float vibrato = swell * semitones * MathF.Sin(time * speed * MathF.Tau);
        return Math.Min(Pitch.ToHertz(pitch + instrument.Pitch.At(time / instrument.Stretch) + vibrato), Synth.Rate / 2.2f);
    }
}
