/*
 * Holds the nodes of the screen on which a symbol is drawn and shows the grade it earns. The nodes
 * are created as fields, but BuildSymbolDrawing has to run before the screen is used: it joins
 * them into a tree, creates the duelists and connects the circle and the energy button to their
 * handlers. The screen, its background, the counter, the target bar and the grade begin inactive.
 * ShowGrade makes the grade visible and starts its clip, but doesn't hide it again.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

public sealed partial class MatchThreeCombat
{
    const float GradeLetters = 150;

    /// <summary>Where combats of spells are fought.</summary>
    const string SpellScenery = "Combat/BackgroundVolcano";

    static readonly SKColor gradeColour = new(0xFF, 0xF4, 0xB4), gradeShade = new(0xF8, 0xAE, 0x2A), gradeOutline = new(0x5A, 0x10, 0x38);
    static readonly SKColor bonusColour = new(0xB6, 0xF0, 0x3C), bonusOutline = new(0x0B, 0x3A, 0x26);

    /// <summary>The scenery of the drawing, behind that of the board.</summary>
    readonly Kept symbolDrawingBackground = new() { Size = Stage.Size, Active = false };

    /// <summary>
    /// Created without a picture, which has to be set before the background is shown.
    /// </summary>
    readonly Image drawingScenery = new() { Size = Stage.Size };

    /// <summary>Lies over the board, and is shown from the first frame of a spell to its last.</summary>
    readonly Node symbolDrawingScreen = new() { Size = Stage.Size, Active = false };

    public readonly DrawingCircle drawingCircle = new() { Position = new(520, 148) };
    /// <summary>
    /// Lies 11 inside its frame, which is placed separately in BuildSymbolDrawing: 630 + 11 = 641,
    /// and 660 less twice 11 is 638. Move both together.
    /// </summary>
    readonly Image timeoutBar = new("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(641, 43, 638, 39) };

    readonly SymbolPointer advisorPointer = new();

    readonly Button energyButton = new() { Look = Theme.RoundButton, Place = new(1520, 452, 250, 250), Breathes = true };
    readonly Label energyValue = new() { Floats = true, Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(75, 202, 100, 52) };
    /// <summary>
    /// Centred on the button, as -35 + 160 = 125 is half of 250, and hanging below its edge at 250.
    /// </summary>
    readonly Label fullPowerText = new()
    {
        Floats = true, Style = Theme.Outlined(44) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 2, Place = new(-35, 268, 320, 104),
    };

    readonly Node symbolEval = new() { Place = new(260, 380, 1400, 320), Active = false };
    readonly Label symbolEvalText = new()
    {
        Style = Theme.Outlined(GradeLetters) with { Colour = gradeColour, Shade = gradeShade, Outline = gradeOutline }, Align = TextAlign.Middle, Lines = 1, Place = new(0, 26, 1400, 190),
    };
    /// <summary>
    /// Sets no limit of lines, unlike the grade above it, as the bonus takes the rest of a text
    /// however many breaks it has.
    /// </summary>
    readonly Label symbolEvalBonus = new()
    {
        Style = Theme.Outlined(GradeLetters) with { Colour = bonusColour, Outline = bonusOutline }, Align = TextAlign.Middle, Place = new(0, 184, 1400, 120),
    };
    /// <summary>
    /// The three differ in how small they start and whether they swell. Std grows from 0.5 and
    /// stays at 1; the others grow from 0.2, reach 1.06 at 0.65 seconds and are back at 1 after one
    /// second. The last keys stand at 1.5 seconds, so SymbolEvalAnimationLength must not be
    /// shorter, or the fade is cut off.
    /// </summary>
    readonly ClipPlayer symbolEvalAnimator = new(
        Grade("SymbolEvalStd", 0.5f, 1), Grade("SymbolEvalSuperb", 0.2f, 1.06f), Grade("SymbolEvalAuto", 0.2f, 1.06f));

    // Only in a combat of spells.
    SpellDuelists duelists = null!;
    readonly Node drawingCounter = new() { Place = new(96, 170, 330, 96), Active = false };
    readonly Label combatDrawingSymbolCounter = new() { Style = Theme.Outlined(44), Align = TextAlign.Middle, Lines = 1, Place = new(50, 14, 230, 68) };
    readonly Node drawingTarget = new() { Place = new(1480, 800, 360, 60), Active = false };
    /// <summary>
    /// The bar leaves 11 at each side of the 360 wide target: 11 + 338 + 11.
    /// </summary>
    readonly FillBar combatDrawingFillBar = new(
        new Image("Kit/BarRed") { Slice = Slice.Sideways(16), Place = new(11, 11, 338, 39) },
        new Label { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(20, 2, 320, 56) });

    /// <summary>It comes with an overshoot, stands to be read, and goes upwards.</summary>
    static Clip Grade(string name, float from, float swell) => new(name, (float)SymbolEvalAnimationLength)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, from, Ease.Over), new(0.3f, 1), new(0.65f, swell), new(1, 1)]),
            new(Channel.Alpha, [new(0, 0, Ease.Out), new(0.12f, 1), new(1.25f, 1), new(1.5f, 0)]),
            new(Channel.Y, [new(0, 0), new(1.25f, 0, Ease.In), new(1.5f, -60)]),
        ],
    };

    /// <summary>
    /// The order of the lists matters: frames come before the bars they hold, and the grade comes
    /// last so that it lies over everything else.
    /// </summary>
    void BuildSymbolDrawing()
    {
        symbolDrawingBackground.Children = [drawingScenery, new Image("Combat/SpellVeil") { Size = Stage.Size }];
        drawingCircle.Touched = OnDrawingTouched;
        energyButton.Pressed = OnAutoSpell;
        energyButton.Children =
        [
            new Image("Combat/EnergyFlask") { Floats = true, Place = new(50, 34, 150, 150) },
            new Image("Kit/Counter") { Floats = true, Slice = Slice.Sideways(32), Place = new(65, 198, 120, 60) },
            energyValue, fullPowerText,
        ];
        drawingCounter.Children = [Theme.TitlePlate(new(0, 0, 330, 96)), combatDrawingSymbolCounter];
        drawingTarget.Children = [new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Fills = true }, combatDrawingFillBar];
        // Copied once, so a circle that is moved later would leave the pointer behind.
        advisorPointer.Position = drawingCircle.Position;
        symbolEval.Children = [symbolEvalText, symbolEvalBonus, symbolEvalAnimator];
        // The grade reaches over the circle and part of the energy button, and would otherwise
        // take their touches.
        symbolEval.Touchable = false;
        // Created here and not with the fields, as it needs the gameManager. It stays hidden until
        // a combat of spells.
        duelists = new(gameManager) { Active = false };
        symbolDrawingScreen.Children =
        [
            duelists,
            drawingCircle,
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(630, 32, 660, 60) }, timeoutBar,
            new Image("Combat/Countdown") { Place = new(576, 12, 100, 100) },
            drawingCounter, drawingTarget, energyButton, advisorPointer, symbolEval,
        ];
    }

    /// <summary>The first line is the grade, the second what it is worth.</summary>
    void ShowGrade(string text, uint grade)
    {
        // Splits at the first break only: "A\nB\nC" gives "A" and "B\nC". Without a break the
        // second label is emptied, so that no bonus from an earlier grade remains.
        string[] lines = text.Split('\n', 2);
        symbolEvalText.Text = lines[0];
        symbolEvalBonus.Text = lines.Length > 1 ? lines[1] : "";
        symbolEval.Active = true;
        // An automatic spell is asked for first, so it gets its own clip even with the superb
        // grade.
        symbolEvalAnimator.Play(autoSpell ? "SymbolEvalAuto" : grade == Symbol.SuperbSymbolEval ? "SymbolEvalSuperb" : "SymbolEvalStd");
        // A grade of 0 is shown without sparks.
        if (grade > 0) drawingCircle.Sparkle();
    }
}
