/*
 * Places the four figures in the middle, a panel of choices on the left and a panel of motions on
 * the right. The constructor connects each arrow and button to a method of ShowRoom, which later
 * writes the chosen values into the public labels and dresses the public figures. The static
 * helpers build the parts: Panel computes its height from its rows, Chooser puts a label between
 * two arrows, and Pill makes a plain button.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>Figures on a stage, and at its sides what changes their looks and lets them move.</summary>
public sealed class ShowRoomView : Node
{
    const float PanelWidth = 400, RowHeight = 84, ArrowSize = 72, FigureScale = 1.1f;

    /// <summary>
    /// Made by initialisers, which run before the constructor's body, so they exist when the
    /// choosers take them in.
    /// </summary>
    public readonly Label outfitText = Choice(), raceText = Choice(), headText = Choice(), petText = Choice(), enemyText = Choice();
    public readonly SpineHero man, woman, opponent;
    public readonly SpinePet pet;

    /// <summary>
    /// The opponent has a negative horizontal scale and thus faces the other way. The right panel
    /// starts at the stage's width less 430, which leaves the same margin of 30 as on the left.
    /// </summary>
    public ShowRoomView(GameManager gameManager, ShowRoom room)
    {
        var (resources, random) = (gameManager.resourceManager, gameManager.rules.random);
        Size = Stage.Size;
        Children =
        [
            new Image("Figures/Backdrop") { Solid = true },
            man = new(resources, random) { Feet = new(780, 935), Scale = FigureScale },
            woman = new(resources, random) { Feet = new(1010, 935), Scale = FigureScale },
            opponent = new(resources, random) { Feet = new(1320, 1000), Scale2 = new(-FigureScale, FigureScale) },
            pet = new(resources, random) { Feet = new(560, 1010), Scale = FigureScale },
            Panel(30, "Looks",
            [
                Chooser(outfitText, room.OnOutfitButton), Chooser(raceText, room.OnRaceButton), Chooser(headText, room.OnHeadButton),
                Chooser(petText, room.OnPetButton), Chooser(enemyText, room.OnEnemyButton),
            ]),
            Panel(Stage.Size.X - PanelWidth - 30, "Motion",
            [
                Pill("Idle", room.OnIdleButton), Pill("Victory", room.OnVictoryButton), Pill("Defeat", room.OnDefeatButton),
                Pill("Transformation", room.OnTransformationButton), Pill("Blink", room.OnBlinkButton), Pill("Grey", room.OnGreyButton),
            ]),
            new Button { Look = Theme.BackButton, Place = new(40, 30, 100, 100), Pressed = room.HandleEscape },
        ];
    }

    static TitledPanel Panel(float x, string title, Node[] rows)
    {
        const float Gap = 20, Edge = 64;
        // n rows have n - 1 gaps, so one gap is taken off. Five rows need 2 * 64 + 5 * 104 - 20 =
        // 628, six need 732.
        var panel = new TitledPanel(new(x, 220, PanelWidth, 2 * Edge + rows.Length * (RowHeight + Gap) - Gap), 320);
        panel.title.Text = title;
        // With both edges off, five rows get 500, exactly 5 * 84 + 4 * 20.
        panel.Add(new Column { Place = new(36, Edge, PanelWidth - 72, panel.Height - 2 * Edge), Gap = Gap, Across = Across.Stretch, Children = rows });
        return panel;
    }

    /// <summary>
    /// Two lines, because the outfit and enemy texts may contain a line break. Grow lets the label
    /// take the width the arrows leave.
    /// </summary>
    static Label Choice() => new() { Style = Theme.Body(28) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 2, Grow = 1, Height = RowHeight };

    static Row Chooser(Label choice, Action<int> step)
    {
        var back = Arrow(step, -1);
        // There is one picture, pointing right; mirroring the icon makes it point back.
        back.icon.Scale2 = new Vector2(-1, 1);
        return new() { Height = RowHeight, Children = [back, choice, Arrow(step, 1)] };
    }

    /// <summary>
    /// way is captured by the press and reaches the room as -1 or 1.
    /// </summary>
    static RoundButton Arrow(Action<int> step, int way) => new(0, 0, ArrowSize, "Kit/ArrowRight") { Pressed = () => step(way) };

    static Button Pill(string text, Action pressed) => new()
    {
        Look = Theme.BlueButton, Height = RowHeight, Pressed = pressed,
        Children = [new Label { Text = text, Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Fills = true }],
    };
}
