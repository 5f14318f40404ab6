/*
 * Collects points through Draw(Vector2) and paints the line through them once for each pen, in the
 * order given, so later pens lie on top. The traced path is kept between frames; a new point
 * throws it away, and the next painting traces it again from the whole list. The path and the
 * paints are native Skia objects that belong to the node and are released in OnDestroy, after
 * which it can't be painted.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A line through points, drawn with several pens over one another: an outline, a body, a light.</summary>
public sealed class Stroke(params Stroke.Pen[] pens) : Node
{
    /// <summary>With a gap, the pen makes dots that far apart.</summary>
    public readonly record struct Pen(SKColor Colour, float Width, float Gap = 0);

    readonly List<Vector2> points = [];
    /// <summary>
    /// One paint for each pen, at the same index. Painting reads both arrays side by side, so their
    /// order and length must agree.
    /// </summary>
    readonly SKPaint[] paints = Array.ConvertAll(pens, Ink);
    SKPath? path;

    /// <summary>In the stroke's own measure.</summary>
    public IReadOnlyList<Vector2> Points => points;

    public void Draw(Vector2 point)
    {
        // A pointer that stands still would add the same point again and have the path traced anew
        // for nothing. Only the last point is compared, so a line may return to an earlier one.
        if (points.Count > 0 && points[^1] == point) return;
        points.Add(point);
        Forget();
        Changed();
    }

    /// <summary>
    /// Dots are dashes only 0.1 long, which the round caps widen to about the pen's width. With a
    /// Gap of 12, one dot begins 12.1 after the last.
    /// </summary>
    static SKPaint Ink(Pen pen) => new()
    {
        Color = pen.Colour,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = pen.Width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
        IsAntialias = true,
        PathEffect = pen.Gap > 0 ? SKPathEffect.CreateDash([0.1f, pen.Gap], 0) : null,
    };

    protected override void Draw(Painter painter)
    {
        if (points.Count == 0) return;
        path ??= Trace();
        for (int i = 0; i < paints.Length; i++)
        {
            // The alpha is worked out from the pen and not from the paint, or fading would add up
            // from frame to frame. An alpha of 200 in a painter at 0.5 gives 100.
            paints[i].Color = pens[i].Colour.WithAlpha((byte)(pens[i].Colour.Alpha * painter.Alpha));
            painter.Canvas.DrawPath(path, paints[i]);
        }
    }

    SKPath Trace()
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0].X, points[0].Y);
        // The first point is visited twice, by MoveTo and by LineTo. A single point thus makes a
        // line of no length, which the round caps show as a dot.
        foreach (var point in points) builder.LineTo(point.X, point.Y);
        return builder.Detach();
    }

    void Forget()
    {
        // The path must be gone as well as disposed: painting traces a new one only when the field
        // is null.
        path?.Dispose();
        path = null;
    }

    protected override void OnDestroy()
    {
        Forget();
        foreach (var paint in paints) paint.Dispose();
    }
}
