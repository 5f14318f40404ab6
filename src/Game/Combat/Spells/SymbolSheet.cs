using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>
/// The paper on which a drawing is measured: always of one size and always in memory, so that a score doesn't depend on
/// the window or the machine. The template, two bands around it and what the player drew each have a layer.
/// </summary>
public sealed class SymbolSheet : IDisposable
{
    const int Side = 512;

    /// <summary>Pixels a unit of the template; the sheet holds the whole drawing circle.</summary>
    const float Unit = 190;

    /// <summary>An edge pixel counts once it is nearly covered.</summary>
    const byte Threshold = 220;

    // In units of the template. A hand is not a ruler: the player's pen covers the template from a little beside it too.
    const float TemplateWidth = 0.18f;
    const float PlayerWidth = 0.25f;
    const float NearWidth = 0.50f;
    const float FarWidth = 0.75f;

    static readonly Vector3 Middle = new(Side / 2, Side / 2, 0);

    /// <summary>Is told how each score came about.</summary>
    public Action<string>? Log { get; set; }

    readonly SKBitmap template = Layer(), near = Layer(), far = Layer(), player = Layer();
    readonly SKPaint pen = new()
    {
        Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, IsAntialias = true, Color = SKColors.White,
    };

    static SKBitmap Layer() => new(new SKImageInfo(Side, Side, SKColorType.Alpha8));

    /// <summary>The score of the strokes, whose points are in the template's units.</summary>
    public uint Score(Symbol symbol, IReadOnlyList<IReadOnlyList<Vector2>> strokes)
    {
        using var traced = new SKPathBuilder();
        for (uint i = 0; i < symbol.lines; i++)
            AddLine(traced, symbol.GetCachedScaledPositions(Middle, Unit, -Unit, false, i).Select(p => new SKPoint(p.X, p.Y)));
        using var drawn = new SKPathBuilder();
        foreach (var stroke in strokes) AddLine(drawn, stroke.Select(p => new SKPoint(Middle.X + p.X * Unit, Middle.Y - p.Y * Unit)));
        using SKPath templatePath = traced.Detach(), playerPath = drawn.Detach();

        Draw(template, templatePath, TemplateWidth);
        Draw(near, templatePath, NearWidth);
        Draw(far, templatePath, FarWidth);
        Draw(player, playerPath, PlayerWidth);
        return Count();
    }

    static void AddLine(SKPathBuilder path, IEnumerable<SKPoint> points)
    {
        bool begun = false;
        foreach (var point in points)
        {
            if (!begun) path.MoveTo(point);
            path.LineTo(point); // also to the first one: a dot has an end too
            begun = true;
        }
    }

    void Draw(SKBitmap layer, SKPath path, float width)
    {
        using var canvas = new SKCanvas(layer);
        canvas.Clear(SKColors.Transparent);
        pen.StrokeWidth = width * Unit;
        canvas.DrawPath(path, pen);
    }

    uint Count()
    {
        ReadOnlySpan<byte> template = this.template.GetPixelSpan(), near = this.near.GetPixelSpan(), far = this.far.GetPixelSpan();
        ReadOnlySpan<byte> player = this.player.GetPixelSpan();
        uint shared = 0, missing = 0, excess = 0, distant = 0, close = 0;
        for (int i = 0; i < player.Length; i++)
        {
            if (player[i] <= Threshold) { if (template[i] > Threshold) missing++; }
            else if (template[i] > Threshold) shared++;
            else if (near[i] > Threshold) close++;
            else if (far[i] > Threshold) distant++;
            else excess++;
        }
        return SymbolPool.GetSymbolScore(shared, missing, excess, distant, close, Log);
    }

    public void Dispose()
    {
        foreach (var layer in new[] { template, near, far, player }) layer.Dispose();
        pen.Dispose();
    }
}
