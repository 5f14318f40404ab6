namespace Quenmara.Engine.Synthesis;

/// <summary>One note: start and length in seconds, pitch in semitones (69 is a4, 440 Hz) and force (1 is plain).</summary>
public readonly record struct Note(Instrument Instrument, double Start, float Length, float Pitch, float Force)
{
    /// <summary>The seconds until it has faded, which a struck or plucked instrument decides by itself.</summary>
    public float Duration => Instrument.Level.EndsInSilence ? Instrument.Level.Length * Instrument.Stretch : Length + Instrument.Release;
}
