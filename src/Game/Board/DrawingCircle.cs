using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>The circle in which a spell's symbol is traced. It takes every point that the hand passes, however few frames are drawn.</summary>
public sealed class DrawingCircle : Node, IPointerHandler, IDragHandler
{
    public const float Diameter = 880;

    /// <summary>The share of the circle that the template fills.</summary>
    const float InternalCircleArea = 0.75f;

    const float Unit = Diameter / 2 * InternalCircleArea;
    static readonly Vector3 Middle = new(Diameter / 2, Diameter / 2, 0);

    static readonly Stroke.Pen[] templatePens =
    [
        new(new SKColor(0x0A, 0x0E, 0x2C, 0x80), 70),
        new(new SKColor(0x6E, 0x7B, 0xE8, 0xC0), 60),
        new(new SKColor(0xC9, 0xD2, 0xFF, 0xE6), 5, 22),
    ];

    static readonly Stroke.Pen[] playerPens =
    [
        new(new SKColor(0x00, 0xD8, 0xFF, 0x30), 92),
        new(new SKColor(0x00, 0xD8, 0xFF, 0x60), 72),
        new(new SKColor(0x19, 0xB8, 0xF0), 52),
        new(new SKColor(0x8C, 0xF6, 0xFF), 36),
        new(SKColors.White, 16),
    ];

    readonly Node template = new() { Fills = true };
    readonly Node drawing = new() { Fills = true };

    public DrawingCircle()
    {
        Size = new(Diameter);
        Solid = true;
        Children = [new Image("Combat/DrawingCircle") { Fills = true }, template, drawing];
    }

    /// <summary>Called with the first touch of each stroke.</summary>
    public Action? Touched { get; set; }

    /// <summary>What was drawn, in the template's units.</summary>
    public IReadOnlyList<IReadOnlyList<Vector2>> Strokes =>
        [.. drawing.Children.Cast<Stroke>().Select(stroke => stroke.Points.Select(p => new Vector2(p.X - Middle.X, Middle.Y - p.Y) / Unit).ToArray())];

    /// <summary>Takes away what was drawn and shows a symbol to trace, or none.</summary>
    public void Show(Symbol? symbol)
    {
        drawing.Children = [];
        template.Children = symbol == null ? [] : [.. Enumerable.Range(0, (int)symbol.lines).Select(line => Template(symbol, (uint)line))];
    }

    static Stroke Template(Symbol symbol, uint line)
    {
        var stroke = new Stroke(templatePens);
        foreach (var point in symbol.GetCachedScaledPositions(Middle, Unit, -Unit, true, line)) stroke.Draw(new Vector2(point.X, point.Y));
        return stroke;
    }

    /// <summary>A stroke may begin beside the circle: a hand in a hurry doesn't look.</summary>
    public override bool Covers(Vector2 point) => Vector2.Distance(point, new(Middle.X, Middle.Y)) < Diameter * 0.6f;

    void IPointerHandler.OnPointerDown(PointerEvent e)
    {
        drawing.Add(new Stroke(playerPens));
        Draw(e);
        Touched?.Invoke();
    }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }
    void IPointerHandler.OnPointerClick(PointerEvent e) { }

    void IDragHandler.OnBeginDrag(PointerEvent e) => Draw(e);
    void IDragHandler.OnDrag(PointerEvent e) => Draw(e);
    void IDragHandler.OnEndDrag(PointerEvent e) => Draw(e);

    /// <summary>Nothing is drawn any more once the circle was cleared under a hand that goes on.</summary>
    void Draw(PointerEvent e)
    {
        if (drawing.Children is [.., Stroke stroke]) stroke.Draw(FromStage(e.Position));
    }
}
