/*
 * Builds the whole picture of a spell being drawn in one nested child list, whose inner
 * assignments fill the fields as the list is evaluated. The layout is fixed; a caller changes the
 * picture through those fields, and the two callbacks carry touches on the circle and presses of
 * the energy button back to it. Setting IsDuel switches the figures, the symbol counter and the
 * red bar together, and the constructor doesn't set it.
 */
namespace Quenmara;

/// <summary>What is seen while a spell is drawn. Only what changes has a name.</summary>
public sealed class SpellDrawingView : Node
{
    /// <summary>
    /// Shares its position (520, 148) with advisorPointer, so points measured from the circle's
    /// corner can go to SymbolPointer.Trace as they are. Move one and the other must follow.
    /// </summary>
    public readonly DrawingCircle drawingCircle;
    /// <summary>
    /// Lies 11 units inside its frame: 641 - 630 on the left, and 1290 - 1279 on the right at the
    /// full width of 638.
    /// </summary>
    public readonly Image timeoutBar;
    public readonly Button energyButton;
    public readonly Label energyValue;

    /// <summary>The tutorial's.</summary>
    public readonly SymbolPointer advisorPointer;

    /// <summary>
    /// Starts inactive and places itself; its Show wakes it.
    /// </summary>
    public readonly SpellGrade grade;

    // Only in a combat of spells.
    public readonly SpellDuelists duelists;
    public readonly Label combatDrawingSymbolCounter;
    public readonly FillBar combatDrawingFillBar;
    /// <summary>
    /// Kept so that IsDuel can switch the title plate and the bar's frame along with the counter
    /// and the bar inside them.
    /// </summary>
    readonly Node drawingCounter, drawingTarget;

    public SpellDrawingView(GameManager gameManager, Action onTouched, Action onAutoSpell) => Children =
    [
        duelists = new(gameManager),
        drawingCircle = new() { Position = new(520, 148), Touched = onTouched },
        new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(630, 32, 660, 60) },
        timeoutBar = new("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(641, 43, 638, 39) },
        new Image("Combat/Countdown") { Place = new(576, 12, 100, 100) },
        drawingCounter = new()
        {
            Place = new(96, 170, 330, 96),
            Children =
            [
                Theme.TitlePlate(new(0, 0, 330, 96)),
                combatDrawingSymbolCounter = new() { Style = Theme.Outlined(44), Align = TextAlign.Middle, Lines = 1, Place = new(50, 14, 230, 68) },
            ],
        },
        drawingTarget = new()
        {
            Place = new(1480, 800, 360, 60),
            Children =
            [
                new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Fills = true },
                combatDrawingFillBar = new(
                    new Image("Kit/BarRed") { Slice = Slice.Sideways(16), Place = new(11, 11, 338, 39) },
                    new Label { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(20, 2, 320, 56) }),
            ],
        },
        energyButton = new()
        {
            Look = Theme.RoundButton, Place = new(1520, 452, 250, 250), Breathes = true, Pressed = onAutoSpell,
            Children =
            [
                new Image("Combat/EnergyFlask") { Floats = true, Place = new(50, 34, 150, 150) },
                new Image("Kit/Counter") { Floats = true, Slice = Slice.Sideways(32), Place = new(65, 198, 120, 60) },
                energyValue = new() { Floats = true, Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(75, 202, 100, 52) },
                new Label(gameManager.languageManager.fullPower)
                {
                    Floats = true, Style = Theme.Outlined(44) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 2, Place = new(-35, 268, 320, 104),
                },
            ],
        },
        advisorPointer = new() { Position = new(520, 148) },
        grade = new(),
    ];

    /// <summary>Whether the spells themselves are the combat.</summary>
    public bool IsDuel { set => duelists.Active = drawingTarget.Active = drawingCounter.Active = value; }
}
