namespace Quenmara;

/// <summary>What all screens with tabs share: the panel between its tabs, the title above them, and the way out.</summary>
public sealed class TabbedPanel : Node
{
    public static readonly Box UsualPlace = new(40, 190, 1840, 880);

    public readonly Button exit;

    /// <summary>Without a backdrop of its own, the screen has that of the hub's tabs.</summary>
    public TabbedPanel(string title, IReadOnlyList<PanelTab> tabs, Action onExit, Box? place = null, Image? backdrop = null)
    {
        Size = Stage.Size;
        Children =
        [
            .. backdrop == null ? (Node[])[Theme.Dusk()] : [new Blocker { Colour = Theme.Night }, backdrop],
            .. tabs.Where(tab => !tab.isOpen), Theme.Panel(place ?? UsualPlace), .. tabs.Where(tab => tab.isOpen),
            Theme.TitlePlate(new(610, 6, 700, 112)),
            new Label(title) { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(680, 14, 560, 80) },
            exit = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = onExit },
        ];
    }
}
