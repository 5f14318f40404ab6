/*
 * Lays out the frame that both lobbies share, while the derived class supplies its title, its tab,
 * the panel's place and the content. Build asks for these once and puts them between the common
 * parts. Later children lie over earlier ones, so the order in the list decides what covers what.
 */
namespace Quenmara;

public abstract partial class LobbyBase
{
    static readonly Slice TabSlice = new(32, 32, 32, 20);
    static readonly ButtonLook TabLook = new("Kit/TabOff", "Kit/TabOff", Slice: TabSlice);

    public readonly Button lobbyCombatButton = new() { Look = TabLook, Place = new(994, 132, 256, 96) };
    public readonly Button lobbyStoryButton = new() { Look = TabLook, Place = new(1260, 132, 256, 96) };
    protected readonly Button exitButton = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100) };

    protected abstract string Title { get; }
    protected abstract Button OwnTab { get; }
    protected abstract Box PanelPlace { get; }
    /// <summary>
    /// Called from Build, after the panel and before the title plate and the close button, which
    /// thus stay on top of whatever is returned.
    /// </summary>
    protected abstract Node[] BuildContent();

    protected override void Build()
    {
        // The handlers are bound here because a field initialiser can't refer to methods of the
        // instance.
        lobbyCombatButton.Pressed = OnLobbyCombatButton;
        lobbyCombatButton.Add(TabLabel(texts.combatLobbyTitle, 34, 7));
        lobbyStoryButton.Pressed = OnLobbyStoryButton;
        lobbyStoryButton.Add(TabLabel(texts.lobbyStoryMainTitle, 34, 7));
        exitButton.Pressed = OnExitButton;
        Children =
        [
            new Blocker { Colour = Theme.Night }, new Image("Hero/Arena") { Patient = true, Size = Stage.Size },
            lobbyCombatButton, lobbyStoryButton, Theme.Panel(PanelPlace), Focus(),
            .. BuildContent(),
            Theme.TitlePlate(new(610, 6, 700, 112)),
            new Label { Text = Title, Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(680, 14, 560, 80) },
            exitButton,
        ];
    }

    /// <summary>Marks the lobby that shows: its tab lies over the edge of the panel.</summary>
    Node Focus() => new Image("Kit/TabOn")
    {
        Slice = TabSlice,
        Place = new(OwnTab.X, 122, 256, 94),
        Children = [TabLabel(Title, 40, 24)],
    };

    /// <summary>
    /// Fits a tab 256 wide: 16 free on either side leave 224 for the text, which keeps it centred.
    /// </summary>
    static Label TabLabel(string text, float letters, float y) => new()
    {
        Text = text, Style = Theme.Outlined(letters), Align = TextAlign.Middle, Lines = 1, Floats = true, Place = new(16, y, 224, 56),
    };
}
