/*
 * Builds the language panel's nodes over a veil, still without texts; LoadScene writes those in
 * afterwards and OnLanguageSwitchButton answers the two language buttons.
 */
namespace Quenmara;

public sealed partial class LanguageControl
{
    static readonly Box PanelPlace = new(560, 300, 800, 480);

    /// <summary>
    /// Null until Build has run, which must be before LoadScene sets its text.
    /// </summary>
    Label languageControlTitle = null!;
    readonly Label[] languageNames = [new() { Style = Theme.Outlined(44), Lines = 1 }, new() { Style = Theme.Outlined(44), Lines = 1 }];
    readonly Label switchNote = new() { Style = Theme.Body(30), Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 2, Place = new(70, 350, 660, 90) };

    protected override void Build()
    {
        var panel = new TitledPanel(PanelPlace);
        languageControlTitle = panel.title;
        panel.Add(LanguageButton(LanguageManager.Language.English, 80));
        panel.Add(LanguageButton(LanguageManager.Language.Polish, 420));
        panel.Add(switchNote);
        panel.Add(new Button { Look = Theme.CloseButton, Place = new(740, -36, 92, 92), Pressed = HandleEscape });
        Children = [new Blocker { Colour = Theme.Veil }, panel];
    }

    /// <summary>
    /// The language's number picks its label, and LoadScene names the labels by the same index, so
    /// their order must follow the enum. Buttons at 80 and 420, each 300 wide, leave 80 at either
    /// side of the 800 wide panel.
    /// </summary>
    Button LanguageButton(LanguageManager.Language language, float x) => new()
    {
        Look = Theme.BlueButton, Place = new(x, 180, 300, 110), Pressed = () => OnLanguageSwitchButton(language), Children = [languageNames[(int)language]],
    };
}
