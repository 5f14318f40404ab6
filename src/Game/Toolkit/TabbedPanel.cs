namespace Quenmara;

/// <summary>What all screens with tabs share: the panel between its tabs, the title above them, and the way out.</summary>
public sealed class TabbedPanel : Node
{
    public static readonly Box UsualPlace = new(40, 190, 1840, 880);

    public readonly Button exit;

    public TabbedPanel(string title, IReadOnlyList<PanelTab> tabs, Action onExit)
    {
        Size = Stage.Size;
        Children =
        [
            new Image("Kit/Dusk") { Size = Stage.Size, Solid = true },
            new Blocker { Colour = Theme.Shade },
            .. tabs.Where(tab => !tab.isOpen), Theme.Panel(UsualPlace), .. tabs.Where(tab => tab.isOpen),
            Theme.TitlePlate(new(610, 6, 700, 112)),
            new Label(title) { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(680, 14, 560, 80) },
            exit = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = onExit },
        ];
    }
}
