using System.Numerics;

namespace Quenmara;

/// <summary>Explains what stands on a field or in a lane, beside it. There is one for the whole combat.</summary>
public sealed class CombatTooltip : Tooltip
{
    const float TextWidth = 380, Inset = 28, Distance = 14;

    readonly Label tooltipTitle = new() { Style = Theme.Outlined(34), Lines = 1 };
    readonly Column tooltipDescriptions = new() { Gap = 8, Across = Across.Stretch };
    readonly Column content;

    public CombatTooltip() => Children =
    [
        new Image("Kit/Tooltip") { Slice = Slice.All(32), Fills = true },
        content = new Column { Position = new(Inset), Width = TextWidth, Gap = 10, Across = Across.Stretch, Children = [tooltipTitle, tooltipDescriptions] },
    ];

    public void Explain(Node what, string title, IEnumerable<string> descriptions)
    {
        tooltipTitle.Text = title;
        tooltipDescriptions.Children = [.. descriptions.Select(text => new CombatTooltipDescription(text))];
        content.Arrange();
        Size = new(TextWidth + 2 * Inset, content.Height + 2 * Inset);
        PutBeside(what.StageBox);
    }

    /// <summary>To the left, or to the right where there is no room, and never over the edge.</summary>
    void PutBeside(Box place)
    {
        float left = place.X - Width - Distance;
        var wanted = new Vector2(left >= 0 ? left : place.Right + Distance, place.Middle.Y - Height / 2);
        Position = Vector2.Clamp(wanted, new(Distance), Stage.Size - Size - new Vector2(Distance));
    }
}
