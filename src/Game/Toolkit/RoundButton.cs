namespace Quenmara;

/// <summary>A round button with its icon, its label over the rim, and a badge where something waits.</summary>
public sealed class RoundButton : Button
{
    const float IconShare = 0.74f;
    const float IconRise = 0.06f;
    const float BadgeShare = 0.36f;
    const float LabelRoom = 60;

    /// <summary>How far below the rim the label's letters stand.</summary>
    const float BaseLine = 14;

    public readonly Image icon;
    public readonly Label label;
    public readonly Image badge;

    public RoundButton(float x, float y, float size, string iconName, string text = "", float letters = 28)
    {
        Place = new(x, y, size, size);
        Look = Theme.RoundButton;
        float iconSize = size * IconShare, badgeSize = size * BadgeShare;
        icon = new(iconName) { Floats = true, Place = new((size - iconSize) / 2, size * IconRise, iconSize, iconSize) };
        label = new(text)
        {
            Floats = true, Style = Theme.Outlined(letters), Align = TextAlign.Middle, Lines = 1,
            Place = new(-LabelRoom / 2, size + BaseLine - letters * 1.055f, size + LabelRoom, letters * 1.4f),
        };
        badge = new("Kit/BadgeNew") { Floats = true, Active = false, Place = new(size * 0.7f, -size * 0.04f, badgeSize, badgeSize) };
        Children = [icon, label, badge];
    }
}
