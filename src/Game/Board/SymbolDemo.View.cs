/*
 * Lays out the demo's three screens, for choosing a symbol, drawing it and reading a summary, over
 * one background. Build stacks all three at full size and connects the drawing circle, the symbol
 * buttons and the back button with their handlers; it doesn't choose which screen shows. Each
 * button shows its symbol as strokes, sketched from the points that symbolPool gives out.
 */
using SkiaSharp;

namespace Quenmara;

public sealed partial class SymbolDemo
{
    const float TileSize = 250, TileUnit = 90;

    static readonly Stroke.Pen[] tilePens = [new(new SKColor(0x19, 0xB8, 0xF0), 20), new(SKColors.White, 8)];

    readonly Node mainScreen = new() { Size = Stage.Size };
    readonly Node symbolDrawingScreen = new() { Size = Stage.Size };
    readonly Node symbolSummaryScreen = new() { Size = Stage.Size };
    readonly DrawingCircle drawingCircle = new() { Position = new(520, 148) };
    readonly Label symbolDrawingTimer = new() { Style = Theme.Outlined(56), Align = TextAlign.Middle, Place = new(760, 30, 400, 80) };
    readonly Label symbolDrawingSummary = new() { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(200, 460, 1520, 120) };

    protected override void Build()
    {
        sheet.Log = gameManager.log.Log;
        drawingCircle.Touched = OnTouched;
        mainScreen.Add(new Grid
        {
            Place = new(260, 250, 1400, 560), Columns = 5, Gap = new(30, 40), Along = Along.Middle,
            Children = [.. Enumerable.Range(0, SymbolPool.SymbolCount).Select(index => SymbolButton((uint)index))],
        });
        symbolDrawingScreen.Children = [drawingCircle, symbolDrawingTimer];
        symbolSummaryScreen.Children = [symbolDrawingSummary];
        Children =
        [
            new Image("Combat/BackgroundForest") { Size = Stage.Size, Solid = true },
            new Blocker { Colour = Theme.Veil },
            mainScreen, symbolDrawingScreen, symbolSummaryScreen,
            new Button { Look = Theme.BackButton, Place = new(40, 40, 100, 100), Pressed = HandleEscape },
        ];
    }

    /// <summary>
    /// The handler captures the index, so a press passes on the same number that picked the sketch.
    /// </summary>
    Button SymbolButton(uint index)
    {
        var symbol = symbolPool.GetSymbol(index);
        return new()
        {
            Look = Theme.BlueButton, Size = new(TileSize), Pressed = () => OnSymbolChooseButton(index),
            Children = [.. symbol.positions.Select(Sketch)],
        };

        static Stroke Sketch(System.Numerics.Vector3[] points)
        {
            // The stroke's origin is the middle of the button, and y is turned round because it
            // grows downwards on the screen. A point (1, 1) becomes (90, -90) and so lies at (215,
            // 35) in the tile of 250; z is dropped.
            var stroke = new Stroke(tilePens) { Floats = true, Position = new(TileSize / 2) };
            foreach (var point in points) stroke.Draw(new System.Numerics.Vector2(point.X, -point.Y) * TileUnit);
            return stroke;
        }
    }
}
