/*
 * Keeps a list of short-lived rays. Shoot stamps each with the time of the latest step, Step drops
 * those that have outlived Life, and Draw works out length, width and brightness from age alone.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>Rays that shoot out over the board and fade, brighter where they cross.</summary>
public sealed class Beams : Node, IStep
{
    readonly record struct Beam(double Born, Vector2 From, Vector2 To, float Width, SKColor Colour);

    const float Life = 0.42f;
    const float TimeToReach = 0.12f;
    const float Point = 44;
    /// <summary>
    /// Up to 8 rays shine fully; 16 get 8 / 16 = 0.5 each, and from 20 on the share stays at 0.4.
    /// </summary>
    const int BrightCount = 8;
    const float LeastShare = 0.4f;

    static readonly KeyTrack strength = new([new(0, 0.5f, Ease.Out), new(0.06f, 1, Ease.Line), new(0.16f, 1, Ease.In), new(Life, 0)]);

    readonly List<Beam> beams = [];
    readonly Dictionary<SKColor, SKPaint> paints = [];
    double now;

    public void Shoot(Vector2 from, Vector2 to, float width, SKColor colour) => beams.Add(new(now, from, to, width, colour));

    void IStep.Step(FrameTime time)
    {
        // Set before the early return, or a ray shot after a pause would be born in the past and
        // vanish at once.
        now = time.Now;
        if (beams.Count == 0) return;
        beams.RemoveAll(beam => now - beam.Born >= Life);
        // Also needed when the last ray has just gone, to wipe it from the picture.
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        // Their light adds up: many at once must not blind.
        float share = Math.Clamp(BrightCount / (float)Math.Max(beams.Count, 1), LeastShare, 1);
        foreach (var beam in beams)
        {
            float age = (float)(now - beam.Born), shown = strength.At(age);
            var way = beam.To - beam.From;
            float length = way.Length() * Ease.Out.At(MathF.Min(age / TimeToReach, 1));
            var canvas = painter.Canvas;
            canvas.Save();
            canvas.Translate(beam.From.X, beam.From.Y);
            canvas.RotateRadians(MathF.Atan2(way.Y, way.X));
            // The shape is 2 high, so half the width scales it fully; at strength 0.5 it has 0.675
            // of that.
            canvas.Scale(1, beam.Width / 2 * (0.35f + 0.65f * shown));
            var paint = PaintOf(beam.Colour);
            // The shader brings the hue, this only the opacity; rays of one colour share the
            // paint, so it's set anew for each.
            paint.Color = SKColors.White.WithAlpha((byte)(255 * shown * share * painter.Alpha));
            canvas.DrawRoundRect(new(-Point / 2, -1, length + Point / 2, 1), Point, 1, paint);
            canvas.Restore();
        }
    }

    /// <summary>Across a ray of width 2: coloured light around a white core.</summary>
    SKPaint PaintOf(SKColor colour)
    {
        if (paints.TryGetValue(colour, out var known)) return known;
        var (none, half) = (colour.WithAlpha(0), colour.WithAlpha(0x90));
        SKColor[] colours = [none, half, colour, SKColors.White, SKColors.White, colour, half, none];
        // May be disposed here, since the paint holds its own reference to the shader.
        using var across = SKShader.CreateLinearGradient(
            new(0, -1), new(0, 1), colours, [0, 0.2f, 0.36f, 0.46f, 0.54f, 0.64f, 0.8f, 1], SKShaderTileMode.Clamp);
        return paints[colour] = new() { Shader = across, BlendMode = SKBlendMode.Plus, IsAntialias = true };
    }

    protected override void OnDestroy()
    {
        foreach (var paint in paints.Values) paint.Dispose();
    }
}
