namespace Quenmara;

public sealed partial class UtilityPanelManager
{
    static readonly Box Place = new(560, 330, 800, 420);

    /// <summary>Lies over everything.</summary>
    public readonly Node ultilityPanel = new() { Size = Stage.Size, Active = false, Solid = true };

    readonly Label title;
    readonly Label infoText = new() { Style = Theme.Body(34), Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 3, Place = new(60, 70, 680, 180) };
    readonly Label buttonText = new() { Style = Theme.Outlined(44), Lines = 1 };

    public UtilityPanelManager()
    {
        var panel = new TitledPanel(Place);
        title = panel.title;
        panel.Add(infoText);
        panel.Add(new Button { Look = Theme.GoldButton, Place = new(240, 270, 320, 100), Pressed = OnUtilityButton, Children = [buttonText] });
        ultilityPanel.Children = [new Blocker { Colour = Theme.Veil }, panel];
    }
}
