namespace Quenmara.Engine.Synthesis;

/// <summary>Makes the tone of a note: the wave of its instrument, filtered and shaped.</summary>
sealed class ToneGenerator
{
    readonly Noise noise = new();
    float[] buffer = [];

    /// <summary>The tone holds until the next one is made. Copies are tuned apart, from -1 to 1 of their detune.</summary>
    public ReadOnlySpan<float> Make(Note note, int copy, float side)
    {
        var instrument = note.Instrument;
        var tone = Empty(((int)(note.Duration * Synth.Rate) / Synth.Step + 1) * Synth.Step);
        float pitch = note.Pitch + instrument.Tune + side * instrument.Detune / 200;
        switch (instrument.Wave)
        {
            case "noise": noise.Fill(tone); break;
            case "pluck": PluckedString.Fill(tone, instrument, Pitch.ToHertz(pitch), noise); break;
            default: Oscillator.Fill(tone, instrument, pitch, phase: copy * 0.37f % 1); break;
        }
        Filter.Apply(tone, note);
        Envelope.Apply(tone, note);
        return tone;
    }

    Span<float> Empty(int length)
    {
        if (buffer.Length < length) buffer = new float[length];
        return buffer.AsSpan(0, length);
    }
}
