namespace Quenmara;

/// <summary>A row of a details panel: a picture, and what it stands for, in red if it is still missing.</summary>
public sealed class NextLevelReqItem : Row
{
    const float RowHeight = 88, IconSize = 70;

    public NextLevelReqItem(Building.Detail detail)
    {
        Height = RowHeight;
        Padding = new(10, 0, 14, 0);
        Gap = 12;
        Children =
        [
            new Image("Kit/Row") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Image($"UI/{detail.PictureName}") { Size = new(IconSize) },
            new Label(detail.Text) { Style = Theme.Body(31) with { Font = Font.Bold, Colour = detail.IsMissing ? Theme.Warning : Theme.Ink }, Lines = 1, Grow = 1 },
        ];
    }
}
