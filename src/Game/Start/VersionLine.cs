/*
 * Keeps the text's right edge at x 1888 (1288 + 600), so a longer version grows to the left.
 */
namespace Quenmara;

/// <summary>The version, in the lower right corner.</summary>
public sealed class VersionLine : Node
{
    readonly Label label = new()
    {
        Style = Theme.Outlined(28), Align = TextAlign.Right, VerticalAlign = VerticalAlign.Middle, Place = new(1288, 996, 600, 60),
    };

    public VersionLine() => Add(label);

    public string Text { set => label.Text = value; }
}
