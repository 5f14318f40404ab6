using System.Numerics;

namespace Quenmara;

/// <summary>Explains something in words, beside it. One serves a whole screen.</summary>
public sealed class TextTooltip : Tooltip
{
    const float Distance = 14;

    readonly Label tooltipTitle = new() { Style = Theme.Body(34) with { Font = Font.Black }, Lines = 1 };
    readonly Column tooltipDescriptions = new() { Gap = 8, Across = Across.Stretch };
    readonly Column parchment;

    public TextTooltip() => Children =
    [
        parchment = new Column
        {
            Width = 420, Padding = new(30, 24), Gap = 10, Across = Across.Stretch,
            Children = [new Image("Kit/PanelPlain") { Slice = Slice.All(32), Fills = true }, tooltipTitle, tooltipDescriptions],
        },
    ];

    public void Explain(Node what, string title, IEnumerable<string> descriptions)
    {
        tooltipTitle.Text = title;
        tooltipDescriptions.Children = [.. descriptions.Select(text => new Label(LabelText.OnParchment(text)) { Style = Theme.Body(27) })];
        Arrange();
        Size = parchment.Size;
        PutBeside(what.StageBox);
        parchment.Arrive();
    }

    /// <summary>To the left, or to the right where there is no room, and never over the edge.</summary>
    void PutBeside(Box place)
    {
        float left = place.X - Width - Distance;
        var wanted = new Vector2(left >= 0 ? left : place.Right + Distance, place.Middle.Y - Height / 2);
        Position = Vector2.Clamp(wanted, new(Distance), Engine.Stage.Size - Size - new Vector2(Distance));
    }
}
