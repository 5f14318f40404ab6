using System.Numerics;
using System.Runtime.InteropServices;

namespace Quenmara.Engine.Synthesis;

/// <summary>All tones of a sound laid together: both sides, and what goes to the room and to the echo.</summary>
sealed class Mix(int length) : IDisposable
{
    readonly SampleBuffer<float> sides = new(2 * length), sends = new(2 * length);

    public Span<float> Left => sides.Span[..length];
    public Span<float> Right => sides.Span[length..];
    public Span<float> Room => sends.Span[..length];
    public Span<float> Echo => sends.Span[length..];

    /// <summary>Adds a tone where the note stands. <paramref name="side"/> is the place of one of several copies, from -1 to 1.</summary>
    public void Add(ReadOnlySpan<float> tone, Note note, float side)
    {
        var instrument = note.Instrument;
        int start = (int)Math.Round(note.Start * Synth.Rate);
        float volume = note.Force * Decibels.ToFactor(instrument.Volume) / MathF.Sqrt(instrument.Copies);
        float angle = (Math.Clamp(instrument.Pan + side * instrument.Spread, -1, 1) + 1) * MathF.PI / 4;
        Add(tone, Left[start..], volume * MathF.Cos(angle));
        Add(tone, Right[start..], volume * MathF.Sin(angle));
        if (instrument.Room > 0) Add(tone, Room[start..], volume * instrument.Room);
        if (instrument.Echo > 0) Add(tone, Echo[start..], volume * instrument.Echo);
    }

    /// <summary>Gives back half of the memory when nothing is sent to the room or to the echo any more.</summary>
    public void CloseSends() => sends.Dispose();

    public void Dispose()
    {
        sides.Dispose();
        sends.Dispose();
    }

    /// <summary>Tones are whole steps long, so they divide into vectors without a rest.</summary>
    static void Add(ReadOnlySpan<float> tone, Span<float> target, float volume)
    {
        var from = MemoryMarshal.Cast<float, Vector<float>>(tone);
        var to = MemoryMarshal.Cast<float, Vector<float>>(target[..tone.Length]);
        for (int i = 0; i < from.Length; i++) to[i] += volume * from[i];
    }
}
