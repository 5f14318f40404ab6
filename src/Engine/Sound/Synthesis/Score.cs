namespace Quenmara.Engine.Synthesis;

/// <summary>A sound on paper: an effect made of layers, or a song made of instruments, patterns and their order.</summary>
public sealed record Score
{
    public string About { get; init; } = "";
    public float Loudness { get; init; } = -20;
    public float Room { get; init; } = 1;
    public float[] Echo { get; init; } = [0.75f, 0.35f];
    public float Tempo { get; init; } = 60;
    public float Loose { get; init; }
    public Instrument[] Layers { get; init; } = [];
    public Dictionary<string, Instrument> Instruments { get; init; } = [];
    public Dictionary<string, Dictionary<string, string>> Patterns { get; init; } = [];
    public string Order { get; init; } = "";

    public bool IsSong => Order != "";
    public double BeatSeconds => 60.0 / Tempo;
}
