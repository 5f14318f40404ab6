using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>
/// The circle in which a spell's symbol is traced. It takes every point that the hand passes, however few frames are drawn.
/// The hand may come from anywhere: it draws while it is in the circle or close to it.
/// </summary>
public sealed class DrawingCircle : Node, IPointerHandler, IDragHandler
{
    public const float Diameter = 880;

    /// <summary>The share of the circle that the template fills.</summary>
    const float InternalCircleArea = 0.75f;

    /// <summary>A stroke may begin beside the circle: a hand in a hurry doesn't look.</summary>
    const float TouchRadius = Diameter * 0.6f;

    const float Unit = Diameter / 2 * InternalCircleArea;
    static readonly Vector3 Middle = new(Diameter / 2, Diameter / 2, 0);

    /// <summary>The picture's ring lies around all that is drawn: on the ring, a line would seem not to count.</summary>
    const float PictureSize = Diameter * 1.09f;

    static readonly Stroke.Pen[] templatePens =
    [
        new(new SKColor(0x0A, 0x0E, 0x2C, 0x80), 70),
        new(new SKColor(0x6E, 0x7B, 0xE8, 0xC0), 60),
        new(new SKColor(0xC9, 0xD2, 0xFF, 0xE6), 5, 22),
    ];

    static readonly Stroke.Pen[] playerPens =
    [
        .. from width in new[] { 106, 100, 94, 88, 82, 76, 70, 64, 58 } select new Stroke.Pen(new SKColor(0x00, 0xD8, 0xFF, 0x1A), width), // a soft glow
        new(new SKColor(0x19, 0xB8, 0xF0), 52),
        new(new SKColor(0x8C, 0xF6, 0xFF), 36),
        new(SKColors.White, 16),
    ];

    static readonly KeyTrack twinkling = new([new(0, 0, Ease.Out), new(0.2f, 1), new(0.8f, 0.85f), new(1, 0)]);

    readonly Node template = new() { Fills = true };
    readonly Node drawing = new() { Fills = true };

    /// <summary>They fly off the pen.</summary>
    readonly Particles sparks = new(new("Combat/Spark") { Life = new(0.3f, 0.7f), Size = new(16, 50), Growth = twinkling, Speed = new(20, 220) }, new Random(1));

    /// <summary>They stand on the corners that were reached.</summary>
    readonly Particles stars = new(new("Combat/Spark") { Life = new(1.4f, 2), Size = new(64, 104), Growth = twinkling, Turn = new(-20, 20) }, new Random(1));

    /// <summary>Corners that the pen has yet to pass.</summary>
    readonly List<Vector2> unlitCorners = [];

    bool startNewLine;

    public DrawingCircle()
    {
        Size = new(Diameter);
        Solid = true;
        Children = [new Image("Combat/DrawingCircle") { Place = new((Diameter - PictureSize) / 2, (Diameter - PictureSize) / 2, PictureSize, PictureSize) }, template, drawing, sparks, stars];
    }

    /// <summary>Those of the symbol, in the order in which it is drawn.</summary>
    public IReadOnlyList<Vector2> Corners { get; private set; } = [];

    /// <summary>Called with the first touch of each stroke.</summary>
    public Action? Touched { get; set; }

    /// <summary>What was drawn, in the template's units.</summary>
    public IReadOnlyList<IReadOnlyList<Vector2>> Strokes =>
        [.. drawing.Children.Cast<Stroke>().Select(stroke => stroke.Points.Select(p => new Vector2(p.X - Middle.X, Middle.Y - p.Y) / Unit).ToArray())];

    /// <summary>Takes away what was drawn and shows a symbol to trace, or none.</summary>
    public void Show(Symbol? symbol)
    {
        if (drawing.Children.Count > 0)
        {
            drawing.FadeOutAtOnce();
            drawing.Active = true;
        }
        drawing.Children = [];
        unlitCorners.Clear();
        Corners = symbol == null ? [] : [.. symbol.positions.SelectMany(stroke => stroke).Distinct().Select(p => new Vector2(Middle.X + p.X * Unit, Middle.Y - p.Y * Unit))];
        unlitCorners.AddRange(Corners);
        template.Children = symbol == null ? [] : [.. Enumerable.Range(0, (int)symbol.lines).Select(line => Template(symbol, (uint)line))];
        template.FadeIn();
    }

    static Stroke Template(Symbol symbol, uint line)
    {
        var stroke = new Stroke(templatePens);
        foreach (var point in symbol.GetCachedScaledPositions(Middle, Unit, -Unit, true, line)) stroke.Draw(new Vector2(point.X, point.Y));
        return stroke;
    }

    /// <summary>The corners of what was traced light up.</summary>
    public void Sparkle()
    {
        foreach (var corner in Corners) stars.Emit(1, corner);
    }

    public override bool Covers(Vector2 point) => true;

    void IPointerHandler.OnPointerDown(PointerEvent e)
    {
        startNewLine = true;
        Draw(e);
    }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }
    void IPointerHandler.OnPointerClick(PointerEvent e) { }

    void IDragHandler.OnBeginDrag(PointerEvent e) => Draw(e);
    void IDragHandler.OnDrag(PointerEvent e) => Draw(e);
    void IDragHandler.OnEndDrag(PointerEvent e) => Draw(e);

    void Draw(PointerEvent e)
    {
        var point = FromStage(e.Position);
        if (!Touchable || Vector2.Distance(point, new(Middle.X, Middle.Y)) > TouchRadius)
        {
            startNewLine = true;
            return;
        }
        if (startNewLine || drawing.Children.Count == 0)
        {
            startNewLine = false;
            drawing.Add(new Stroke(playerPens));
            Touched?.Invoke();
        }
        ((Stroke)drawing.Children[^1]).Draw(point);
        sparks.Emit(1, point);
        LightCorners(point);
    }

    void LightCorners(Vector2 pen)
    {
        const float Near = 50;
        for (int i = unlitCorners.Count - 1; i >= 0; i--)
        {
            if (Vector2.Distance(unlitCorners[i], pen) > Near) continue;
            stars.Emit(1, unlitCorners[i]);
            unlitCorners.RemoveAt(i);
        }
    }
}
