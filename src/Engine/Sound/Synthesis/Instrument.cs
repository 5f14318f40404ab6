namespace Quenmara.Engine.Synthesis;

/// <summary>How a note sounds: its wave, the curves and filters that shape it, and its place in the mix.</summary>
public sealed record Instrument
{
    public string Wave { get; init; } = "sine";
    public float Ratio { get; init; } = 1;
    public Curve Depth { get; init; } = new("0");
    public float Ring { get; init; } = 3;
    public float Bright { get; init; } = 0.5f;
    public float Tune { get; init; }
    public Curve Pitch { get; init; } = new("0");
    public float[] Vibrato { get; init; } = [0, 0, 0];
    public int Copies { get; init; } = 1;
    public float Detune { get; init; } = 10;
    public float Spread { get; init; } = 0.5f;

    public Curve Level { get; init; } = new("0 1:0.005");
    public float Release { get; init; } = 0.05f;
    public float[] Tremolo { get; init; } = [0, 0];
    public float Stretch { get; init; } = 1;

    public Curve? High { get; init; }
    public Curve? Band { get; init; }
    public Curve? Low { get; init; }
    public float Sharp { get; init; }
    public float Follow { get; init; }

    public float Volume { get; init; }
    public float Pan { get; init; }
    public float Room { get; init; } = 0.2f;
    public float Echo { get; init; }
    public string Floor { get; init; } = "c4";
    public float Strum { get; init; }
    public Instrument[] Also { get; init; } = [];

    public float At { get; init; }
    public string Notes { get; init; } = "x";
}
