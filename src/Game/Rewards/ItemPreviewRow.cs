/*
 * Draws one line of the item preview: a picture, a value and a coloured difference. Show and
 * ShowPicture switch the same row between a number and a lone picture, so each sets everything
 * that the other changes, except that Show leaves the picture's name to the Picture setter.
 */
namespace Quenmara;

/// <summary>One value, and how much more or less it becomes.</summary>
public sealed class ItemPreviewRow : Node
{
    readonly Image picture;
    readonly Label value, difference;

    /// <summary>Marks an element that the hero's race is good at.</summary>
    public readonly Image Star;

    public ItemPreviewRow()
    {
        Size = new(532, 80);
        Children =
        [
            new Image("Kit/Row") { Slice = Slice.All(32, 0.6f), Fills = true },
            picture = new() { Place = new(14, 6, 66, 66) },
            Star = new("UI/StarFull") { Place = new(56, 42, 34, 34), Active = false },
            value = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(108, 10, 230, 58) },
            difference = new() { Style = Theme.Outlined(38), Align = TextAlign.Right, Lines = 1, Place = new(340, 12, 168, 54) },
        ];
    }

    public string? Picture { set => picture.PictureName = value; }

    public void Show(uint number, int change, string unit = "")
    {
        // ShowPicture may have moved and enlarged it.
        picture.Place = new(14, 6, 66, 66);
        value.Text = NumberUtil.NumberWithSeparator(number) + unit;
        NumberUtil.NumberWithSeparatorWithColorCoding(change, difference);
        // Added last, because the call above writes the label's text itself.
        difference.Text += unit;
    }

    /// <summary>Something that has no number.</summary>
    public void ShowPicture(string name)
    {
        picture.PictureName = name;
        // In the middle of the row: 228 + 76 / 2 = 266, half of 532.
        picture.Place = new(228, 2, 76, 76);
        value.Text = difference.Text = "";
    }
}
