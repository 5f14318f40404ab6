namespace Quenmara.Engine.Synthesis;

/// <summary>The loudness of a note in time. Levels are as the ear takes them: half a level is a quarter of the amplitude.</summary>
static class Envelope
{
    public static void Apply(Span<float> tone, Note note)
    {
        float now = Amplitude(note, 0);
        for (int from = 0; from < tone.Length; from += Synth.Step)
        {
            float next = Amplitude(note, (float)(from + Synth.Step) / Synth.Rate), change = (next - now) / Synth.Step;
            foreach (ref float x in tone.Slice(from, Synth.Step)) x *= now += change;
        }
    }

    static float Amplitude(Note note, float time)
    {
        var instrument = note.Instrument;
        float level = instrument.Level.At(time / instrument.Stretch);
        if (!instrument.Level.EndsInSilence && time > note.Length) level *= Math.Max(0, 1 - (time - note.Length) / instrument.Release);
        float dip = instrument.Tremolo[1] * (0.5f - 0.5f * MathF.Cos(time * instrument.Tremolo[0] * MathF.Tau));
        return level * level * (1 - dip);
    }
}
