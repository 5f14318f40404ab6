/*
 * Lays out the screen as five rows in a panel, each with a text field on the left and a button on
 * the right. Controls that other methods read or change are kept in fields, while the rest are
 * made inside Build, which also connects the buttons to their handlers. Field and Pill take a row
 * number and leave the height to RowTop, so both halves of a row stay level.
 */
namespace Quenmara;

public sealed partial class PlayerMgmt
{
    /// <summary>
    /// Fields reach from 110 to 760 and buttons from 800 to 1230, which leaves 110 free on either
    /// side of a panel 1340 wide. Rows are 84 high and 128 apart, so 44 lie between them.
    /// </summary>
    const float RowLeft = 110, ButtonLeft = 800, RowDistance = 128, FieldWidth = 650, ButtonWidth = 430, RowHeight = 84;
    static readonly Box PanelPlace = new(290, 110, 1340, 900);

    readonly Label infoPanelText = new() { Text = "The server knows no such player.", Style = Theme.Body(30), Align = TextAlign.Middle, Place = new(80, 790, 1180, 50) };
    readonly Label playerCode = new() { Style = Theme.Body(34), Align = TextAlign.Middle, Place = new(80, 64, 1180, 56) };
    readonly TextField createPlayerNameTextField = Field(0, "New player");
    readonly TextField createPlayerBaseNameInputField = Field(1, "Copy of");
    readonly TextField loadPlayerNameInputField = Field(2, "Player to load");
    readonly TextField savePlayerNameInputField = Field(3, "Player to save");
    readonly TextField setParentInputField = Field(4, "Your parent's player code");
    readonly Button savePlayerButton = Pill(3, "Save player", Theme.GoldButton);
    readonly Button setParentButton = Pill(4, SetParentButtonInitial, Theme.GoldButton);

    /// <summary>
    /// The label that Pill puts inside the button. Without a label among the button's children this
    /// would be null, and setting the text would fail.
    /// </summary>
    Label setParentLabel => setParentButton.Find<Label>()!;

    protected override void Build()
    {
        var panel = new TitledPanel(PanelPlace, 560);
        panel.title.Text = "Players";
        // Connected here because a field's initializer can't refer to methods of its own object.
        savePlayerButton.Pressed = OnSavePlayer;
        setParentButton.Pressed = OnSetParent;
        foreach (var part in (Node[])
        [
            playerCode, createPlayerNameTextField, createPlayerBaseNameInputField, loadPlayerNameInputField, savePlayerNameInputField, setParentInputField,
            With(Pill(0, "Create player", Theme.GreenButton), OnCreatePlayer),
            With(Pill(1, "Forget local player", Theme.RedButton), OnRemoveLocalPlayer),
            With(Pill(2, "Load player", Theme.BlueButton), OnLoadPlayer),
            savePlayerButton, setParentButton, infoPanelText,
            new Button { Look = Theme.CloseButton, Place = new(1270, -40, 100, 100), Pressed = HandleEscape },
        ]) panel.Add(part);
        Children = [new Image("Kit/Dusk") { Size = Stage.Size, Solid = true }, panel];
    }

    static TextField Field(int row, string hint) => new() { Placeholder = hint, Place = new(RowLeft, RowTop(row), FieldWidth, RowHeight) };

    static Button Pill(int row, string text, ButtonLook look) => new()
    {
        Look = look,
        Place = new(ButtonLeft, RowTop(row), ButtonWidth, RowHeight),
        Children = [new Label { Text = text, Style = Theme.Outlined(32), Align = TextAlign.Middle, Place = new(16, 0, ButtonWidth - 32, RowHeight - 8) }],
    };

    /// <summary>
    /// Hands the button back, so that it can be made and connected within the list in Build.
    /// </summary>
    static Button With(Button button, Action pressed)
    {
        button.Pressed = pressed;
        return button;
    }

    /// <summary>
    /// Row 0 begins at 150, below the player code, which ends at 120. Row 4 begins at 662 and ends
    /// at 746, above the notice at 790; a sixth row would cover that notice.
    /// </summary>
    static float RowTop(int row) => 150 + row * RowDistance;
}
