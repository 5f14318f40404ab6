/*
 * Builds the three pages of the symbol demo and switches between them. The first holds one button
 * per symbol, with the symbol sketched on it; a press reports its index to SymbolDemo. The second
 * holds the circle and the timer, the third the line with the result. Show is the one place that
 * activates pages, and it empties the circle each time.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>Three pages, of which one shows: the symbols to choose from, the circle to draw in, and what the drawing was worth.</summary>
public sealed class SymbolDemoView : Node
{
    /// <summary>
    /// One unit of a symbol is 90 on a tile of 250.
    /// </summary>
    const float TileSize = 250, TileUnit = 90;

    static readonly Stroke.Pen[] tilePens = [new(new SKColor(0x19, 0xB8, 0xF0), 20), new(SKColors.White, 8)];

    public readonly Node mainScreen, symbolDrawingScreen, symbolSummaryScreen;
    public readonly DrawingCircle drawingCircle;
    public readonly Label symbolDrawingTimer, symbolDrawingSummary;

    public SymbolDemoView(SymbolDemo demo, IEnumerable<Symbol> symbols)
    {
        Size = Stage.Size;
        Children =
        [
            new Image("Combat/BackgroundForest") { Size = Stage.Size, Solid = true },
            new Blocker { Colour = Theme.Veil },
            mainScreen = new()
            {
                Children =
                [
                    new Grid
                    {
                        // Five tiles and four gaps are 5 * 250 + 4 * 30 = 1370 wide, and two rows
                        // are 540 high, so ten symbols fit into 1400 by 560. Each button captures
                        // its own index.
                        Place = new(260, 250, 1400, 560), Columns = 5, Gap = new(30, 40), Along = Along.Middle,
                        Children = [.. symbols.Select((symbol, index) => SymbolButton(symbol, () => demo.OnSymbolChooseButton((uint)index)))],
                    },
                ],
            },
            symbolDrawingScreen = new()
            {
                Children =
                [
                    drawingCircle = new() { Position = new(520, 148), Touched = demo.OnTouched },
                    symbolDrawingTimer = new() { Style = Theme.Outlined(56), Align = TextAlign.Middle, Place = new(760, 30, 400, 80) },
                ],
            },
            symbolSummaryScreen = new()
            {
                Children = [symbolDrawingSummary = new() { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(200, 460, 1520, 120) }],
            },
            new Button { Look = Theme.BackButton, Place = new(40, 40, 100, 100), Pressed = demo.HandleEscape },
        ];
    }

    static Button SymbolButton(Symbol symbol, Action pressed)
    {
        // A symbol may consist of several lines; each array of points becomes a stroke of its own.
        return new() { Look = Theme.BlueButton, Size = new(TileSize), Pressed = pressed, Children = [.. symbol.positions.Select(Sketch)] };

        static Stroke Sketch(Vector3[] points)
        {
            // Moves the origin to the middle of the tile, 125 from each side.
            var stroke = new Stroke(tilePens) { Floats = true, Position = new(TileSize / 2) };
            // Y is turned round because it grows upwards in a symbol and downwards on the screen.
            // Point (1, 1) lands at (125 + 90, 125 - 90) = (215, 35).
            foreach (var point in points) stroke.Draw(new Vector2(point.X, -point.Y) * TileUnit);
            return stroke;
        }
    }

    public void Show(Node screen)
    {
        // Done for every page, so strokes from an earlier attempt do not survive; the caller sets
        // a new symbol afterwards.
        drawingCircle.Show(null);
        // Pages are compared by identity, so the argument has to be one of the three fields or all
        // of them go dark.
        mainScreen.Active = screen == mainScreen;
        symbolDrawingScreen.Active = screen == symbolDrawingScreen;
        symbolSummaryScreen.Active = screen == symbolSummaryScreen;
    }
}
