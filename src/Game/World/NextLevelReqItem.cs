namespace Quenmara;

/// <summary>A row of a details panel: a picture, and what it stands for.</summary>
public sealed class NextLevelReqItem : Row
{
    const float RowHeight = 88, IconSize = 70;

    public NextLevelReqItem(string pictureName, string description)
    {
        Height = RowHeight;
        Padding = new(10, 0, 14, 0);
        Gap = 12;
        Children =
        [
            new Image("Kit/Row") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Image($"UI/{pictureName}") { Size = new(IconSize) },
            new Label(description) { Style = Theme.Body(31) with { Font = Font.Bold }, Lines = 1, Grow = 1 },
        ];
    }
}
