namespace Quenmara.Engine.Synthesis;

/// <summary>Renders arrangements to 44.1 kHz stereo.</summary>
public static class Synth
{
    public const int Rate = 44100;

    /// <summary>The samples between two looks at the curves.</summary>
    internal const int Step = 32;

    /// <summary>Far below hearing. Filters add it, because processors are slow with the still smaller numbers of a sound that has died away.</summary>
    internal const float Trace = 1e-20f;

    /// <summary>Samples of 16 bits, left and right in turn. A song is a loop without a seam.</summary>
    public static SampleBuffer<short> Render(Arrangement arrangement)
    {
        var (score, notes) = (arrangement.score, arrangement.notes);
        int loop = score.IsSong ? (int)Math.Round(arrangement.length * Rate) : 0;
        using var mix = new Mix(Math.Max(loop, (int)(SecondsUntilSilence(arrangement) * Rate)));
        var generator = new ToneGenerator();
        // Notes that differ in time and force only have the same tone: it is made once and laid wherever it is heard.
        foreach (var same in notes.GroupBy(note => (note.Instrument, note.Length, note.Pitch)))
            Play([.. same], generator, mix);
        if (notes.Exists(note => note.Instrument.Echo > 0)) Echo.AddTo(mix, score);
        Reverb.AddTo(mix, score.Room);
        mix.CloseSends();
        return Master.Finish(mix, score, loop);
    }

    static double SecondsUntilSilence(Arrangement arrangement)
    {
        var (score, notes) = (arrangement.score, arrangement.notes);
        double end = notes.Max(note => note.Start + note.Duration) + score.Room + 1;
        return notes.Exists(note => note.Instrument.Echo > 0) ? end + 8 * score.Echo[0] * 60 / score.Tempo : end;
    }

    static void Play(Note[] notes, ToneGenerator generator, Mix mix)
    {
        var instrument = notes[0].Instrument;
        for (int copy = 0; copy < instrument.Copies; copy++)
        {
            float side = instrument.Copies == 1 ? 0 : 2f * copy / (instrument.Copies - 1) - 1;
            var tone = generator.Make(notes[0], copy, side);
            foreach (var note in notes) mix.Add(tone, note, side);
        }
    }
}
