/*
 * Offers three ways out of an unsaved team: apply, discard, or the closing cross. The panel holds
 * no state of the team and only calls the action that belongs to the pressed button.
 */
namespace Quenmara;

/// <summary>Asks what is to become of a changed team before the tab is left. Without an answer the change goes on.</summary>
public sealed class TeamChangesPanel : ViewPanel
{
    /// <summary>
    /// None of the actions is wrapped here, so whoever passes them must also see to closing the
    /// panel.
    /// </summary>
    public TeamChangesPanel(LanguageManager texts, Action apply, Action discard, Action exit) => Content =
    [
        new TitledPanel(new(540, 320, 840, 420), 700)
        {
            title = { Text = texts.heroProfileMinionsConfirmEditTeamTitle },
            Content =
            [
                new Button { Look = Theme.CloseButton, Place = new(770, -40, 100, 100), Pressed = exit },
                new Label(texts.heroProfileMinionsConfirmEditTeamMainText) { Style = Theme.Body(38), Align = TextAlign.Middle, Lines = 3, Place = new(70, 80, 700, 160) },
                new Row
                {
                    Place = new(60, 262, 720, 100), Along = Along.Middle, Gap = 30,
                    Children =
                    [
                        Answer(Theme.GoldButton, texts.heroProfileMinionsApplyTeamButtonText, apply),
                        Answer(Theme.BlueButton, texts.heroProfileMinionsDiscardTeamButtonText, discard),
                    ],
                },
            ],
        },
    ];

    /// <summary>
    /// The fixed width makes both answers fit the row: 2 * 310 plus a gap of 30 is 650 of its 720,
    /// which leaves 35 on either side.
    /// </summary>
    static Button Answer(ButtonLook look, string text, Action pressed) => new()
    {
        Look = look, Size = new(310, 100), Padding = new(16, 0), Pressed = pressed,
        Children = [new Label(text) { Style = Theme.Outlined(46), Lines = 1 }],
    };
}
