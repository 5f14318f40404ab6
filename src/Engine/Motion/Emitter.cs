using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// What comes out of <see cref="Particles"/>, and how. Lengths are units of the node, angles degrees clockwise from the
/// right, times seconds.
/// </summary>
public sealed record Emitter(string PictureName)
{
    /// <summary>How many come at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>How many come each second.</summary>
    public float Rate { get; init; }

    /// <summary>How long they keep coming; without it, until they are stopped.</summary>
    public float Seconds { get; init; } = float.PositiveInfinity;

    public Between Life { get; init; } = 1;

    /// <summary>The width at which the picture is drawn.</summary>
    public Between Size { get; init; } = 32;

    /// <summary>Factor on the size; its time goes from 0, birth, to 1, death.</summary>
    public KeyTrack Growth { get; init; } = new([new(0, 1)]);

    /// <summary>Multiplied with the picture, one after the other over the life.</summary>
    public SKColor[] Colours { get; init; } = [SKColors.White];

    public Between Speed { get; init; }

    /// <summary>Where they fly to; all around unless it is narrowed.</summary>
    public Between Direction { get; init; } = new(0, 360);

    /// <summary>What pulls on them: speed gained each second.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>How the picture is turned at birth.</summary>
    public Between Angle { get; init; }

    /// <summary>How far it turns each second.</summary>
    public Between Turn { get; init; }

    /// <summary>Adds its light to what lies below, as sparks and flames do.</summary>
    public bool Shines { get; init; }
}
