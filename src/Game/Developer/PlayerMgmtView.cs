/*
 * Lays out the page on which developers handle players, and keeps the controls that PlayerMgmt
 * reads and writes. The constructor builds the whole tree in one expression and assigns the fields
 * on the way. Presses go straight to methods of the screen, so no decision is taken here. Field
 * and Pill are shared with PlayerParent, which gives its row the same measures as the others.
 */
namespace Quenmara;

/// <summary>What the developers' page of players shows: a row for each thing that can be done with one.</summary>
public sealed class PlayerMgmtView : Node
{
    /// <summary>
    /// Used between rows and within them, and by PlayerParent for its own row.
    /// </summary>
    public const float Gap = 40;

    public readonly Label playerCode, infoPanelText;
    public readonly TextField createPlayerName, createPlayerBaseName, loadPlayerName, savePlayerName;
    public readonly Button savePlayerButton;
    public readonly PlayerParent parent;

    /// <summary>
    /// The handlers bound here use the screen's view field, which is set after this constructor
    /// returns, so none of them may be called during construction.
    /// </summary>
    public PlayerMgmtView(PlayerMgmt screen, PlayerParent parent)
    {
        this.parent = parent;
        Size = Stage.Size;
        Children =
        [
            new Image("Kit/Dusk") { Size = Stage.Size, Solid = true },
            new TitledPanel(new(290, 110, 1340, 900), 560)
            {
                title = { Text = "Players" },
                Content =
                [
                    new Column
                    {
                        // A row is 650 + 40 + 430 = 1120 wide and fits into 1180. Five rows of 84,
                        // the code label of 50 and six gaps of 40 take 710 of the 794 in height,
                        // which leaves 84 for the notice.
                        Place = new(80, 66, 1180, 794), Gap = Gap, Across = Across.Middle,
                        Children =
                        [
                            playerCode = new() { Style = Theme.Body(34), Lines = 1, Height = 50 },
                            Line(createPlayerName = Field("New player"), "Create player", Theme.GreenButton, screen.OnCreatePlayer),
                            Line(createPlayerBaseName = Field("Copy of"), "Forget local player", Theme.RedButton, screen.OnRemoveLocalPlayer),
                            Line(loadPlayerName = Field("Player to load"), "Load player", Theme.BlueButton, screen.OnLoadPlayer),
                            new Row
                            {
                                Gap = Gap, Children = [savePlayerName = Field("Player to save"), savePlayerButton = Pill(new("Save player"), Theme.GoldButton, screen.OnSavePlayer)],
                            },
                            parent,
                            infoPanelText = new("The server knows no such player.") { Style = Theme.Body(30), Lines = 1 },
                        ],
                    },
                    new Button { Look = Theme.CloseButton, Place = new(1270, -40, 100, 100), Pressed = screen.HandleEscape },
                ],
            },
        ];
    }

    static Row Line(TextField field, string text, ButtonLook look, Action pressed) => new() { Gap = Gap, Children = [field, Pill(new(text), look, pressed)] };

    public static TextField Field(string hint) => new() { Placeholder = hint, Size = new(650, 84) };

    /// <summary>
    /// Takes a label instead of a string so that the caller can keep it and change the text later,
    /// as PlayerParent does. Style and line count of that label are overwritten here.
    /// </summary>
    public static Button Pill(Label label, ButtonLook look, Action pressed)
    {
        (label.Style, label.Lines) = (Theme.Outlined(32), 1);
        return new() { Look = look, Size = new(430, 84), Pressed = pressed, Children = [label] };
    }
}
