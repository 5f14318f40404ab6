/*
 * Lays out a viewer for figures: three heroes and a pet before a backdrop, a panel on the left to
 * step through looks and one on the right to start motions. Build makes the figures and ties each
 * control to its handler. The labels exist before Build, which puts them between the arrows, and
 * WriteLooks fills them from the present choices.
 */
using System.Numerics;

namespace Quenmara;

public sealed partial class ShowRoom
{
    const float PanelWidth = 400, RowHeight = 84, ArrowSize = 72, FigureScale = 1.1f;

    readonly Label outfitText = Choice(), raceText = Choice(), headText = Choice(), petText = Choice(), enemyText = Choice();
    /// <summary>
    /// Null until Build has run, like the pet's figure.
    /// </summary>
    SpineHero man = null!, woman = null!, opponent = null!;
    SpineHero[] fighters = [];
    SpinePet petFigure = null!;

    protected override void Build()
    {
        var (resources, random) = (gameManager.resourceManager, gameManager.rules.random);
        man = new(resources, random) { Feet = new(780, 935), Scale = FigureScale };
        woman = new(resources, random) { Feet = new(1010, 935), Scale = FigureScale };
        // The negative horizontal scale mirrors the opponent, so that it faces the other way from
        // the two heroes on its left.
        opponent = new(resources, random) { Feet = new(1320, 1000), Scale2 = new(-FigureScale, FigureScale) };
        petFigure = new(resources, random) { Feet = new(560, 1010), Scale = FigureScale };
        fighters = [man, woman, opponent];
        Children =
        [
            new Image("Figures/Backdrop") { Solid = true },
            .. fighters, petFigure,
            Panel(30, "Looks",
            [
                Chooser(outfitText, OnOutfitButton), Chooser(raceText, OnRaceButton), Chooser(headText, OnHeadButton),
                Chooser(petText, OnPetButton), Chooser(enemyText, OnEnemyButton),
            ]),
            Panel(Stage.Size.X - PanelWidth - 30, "Motion",
            [
                Pill("Idle", OnIdleButton), Pill("Victory", OnVictoryButton), Pill("Defeat", OnDefeatButton),
                Pill("Transformation", OnTransformationButton), Pill("Blink", OnBlinkButton), Pill("Grey", OnGreyButton),
            ]),
            new Button { Look = Theme.BackButton, Place = new(40, 30, 100, 100), Pressed = HandleEscape },
        ];
    }

    static TitledPanel Panel(float x, string title, Node[] rows)
    {
        const float Gap = 20, Edge = 64;
        // Each row brings a gap, but none follows the last, hence the subtraction: five rows give
        // 128 + 5 * 104 - 20 = 628, six give 732.
        var panel = new TitledPanel(new(x, 220, PanelWidth, 2 * Edge + rows.Length * (RowHeight + Gap) - Gap), 320);
        panel.title.Text = title;
        panel.Add(new Column { Place = new(36, Edge, PanelWidth - 72, panel.Height - 2 * Edge), Gap = Gap, Across = Across.Stretch, Children = rows });
        return panel;
    }

    /// <summary>
    /// Its width isn't set: Grow lets it take what the two arrows leave of the row.
    /// </summary>
    static Label Choice() => new() { Style = Theme.Body(28) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 2, Grow = 1, Height = RowHeight };

    /// <summary>
    /// The same handler serves both arrows and gets -1 from the left one, 1 from the right one.
    /// They share a picture, so the left one is mirrored.
    /// </summary>
    static Row Chooser(Label choice, Action<int> step)
    {
        var back = Arrow(step, -1);
        back.icon.Scale2 = new Vector2(-1, 1);
        return new() { Height = RowHeight, Children = [back, choice, Arrow(step, 1)] };
    }

    static RoundButton Arrow(Action<int> step, int way) => new(0, 0, ArrowSize, "Kit/ArrowRight") { Pressed = () => step(way) };

    static Button Pill(string text, Action pressed) => new()
    {
        Look = Theme.BlueButton, Height = RowHeight, Pressed = pressed,
        Children = [new Label { Text = text, Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Fills = true }],
    };

    /// <summary>
    /// Nothing here follows the choices by itself, so it has to run after each change of them. Head
    /// and pet are shown one higher than they are stored: 0 reads as 1.
    /// </summary>
    void WriteLooks()
    {
        var skin = outfits[outfit];
        outfitText.Text = $"Outfit {skin.id}{(skin.type == Skin.Type.Premium ? "\npremium" : "")}";
        raceText.Text = $"{(Hero.Race)race}";
        headText.Text = $"Head {head + 1}";
        petText.Text = $"Pet {pet + 1}";
        enemyText.Text = $"{EnemyType}\n{EnemyRank}";
    }
}
