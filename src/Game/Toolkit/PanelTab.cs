using SkiaSharp;

namespace Quenmara;

/// <summary>One of several tabs over a panel's upper edge. The open one joins the panel; the others stand behind it.</summary>
public sealed class PanelTab : Button
{
    public const float UsualWidth = 256;

    static readonly Slice slice = new(32, 32, 32, 24);
    static readonly ButtonLook closedLook = new("Kit/TabOff", "Kit/TabOff", Slice: slice, Sink: 2), openLook = new("Kit/TabOn", "Kit/TabOn", "Kit/TabOn", slice);
    static readonly SKColor closedLetters = new(0xDC, 0xEB, 0xFF);

    public readonly bool isOpen;

    /// <summary>Marks what is new behind the tab.</summary>
    public readonly Image badge;

    public PanelTab(string text, float x, bool isOpen, Action pressed, float width = UsualWidth, string? icon = null)
    {
        float edge = icon == null ? 23 : 26;
        this.isOpen = isOpen;
        Look = isOpen ? openLook : closedLook;
        Place = isOpen ? new(x, 122, width, 94) : new(x, 132, width, 62); // a closed one ends at the panel, for the advisor may lift it over that
        Enabled = !isOpen;
        Pressed = pressed;
        Children =
        [
            new Row
            {
                Floats = true, Along = Along.Middle, Gap = 10, Place = new(edge, isOpen ? 22 : 8, width - 2 * edge, 56),
                Children = [.. icon == null ? (Node[])[] : [new Image(icon) { Size = new(50) }], new Label(text) { Lines = 1, Style = Letters(icon == null ? 40 : 35) }],
            },
            badge = new("Kit/BadgeNew") { Floats = true, Active = false, Place = new(width - 34, isOpen ? 4 : -6, 48, 48) },
        ];
    }

    /// <summary>Those of a closed tab are a little smaller, and paler.</summary>
    TextStyle Letters(float size) => isOpen ? Theme.Outlined(size) : Theme.Outlined(size * 0.9f) with { Colour = closedLetters };
}
