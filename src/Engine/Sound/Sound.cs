using Quenmara.Engine.Synthesis;

namespace Quenmara.Engine;

/// <summary>A named clip, which lies in the folder as a score. Effects are kept once they are rendered; a song is rendered each time it plays.</summary>
public sealed class Sound
{
    readonly Lazy<Arrangement> arrangement;
    readonly Lazy<SampleBuffer<short>> kept;

    public Sound(string folder, string name)
    {
        Name = name;
        arrangement = new(() => new(ScoreReader.Read(folder, name)));
        kept = new(Render);
    }

    public string Name { get; }

    /// <summary>The seconds until a song starts again, or until the last note of an effect has faded.</summary>
    public float Length => (float)arrangement.Value.length;

    internal bool IsSong => arrangement.Value.score.IsSong;

    /// <summary>The samples of an effect that can be heard at once.</summary>
    internal SampleBuffer<short>? Kept => kept.IsValueCreated ? kept.Value : null;

    /// <summary>Renders 44.1 kHz stereo, left and right in turn. A song takes about half a second.</summary>
    public SampleBuffer<short> Render() => Synth.Render(arrangement.Value);

    /// <summary>The samples to play, which are given back with <see cref="Return"/>.</summary>
    internal SampleBuffer<short> Take() => IsSong ? Render() : kept.Value;

    internal void Return(SampleBuffer<short> samples)
    {
        if (IsSong) samples.Dispose();
    }
}
