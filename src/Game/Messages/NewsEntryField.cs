/*
 * Lays out one news entry as a column: a line with title and date, the text with its links, and a
 * divider unless it is the last entry.
 */
namespace Quenmara;

/// <summary>One piece of news, as high as its text.</summary>
public sealed class NewsEntryField : Column
{
    /// <summary>
    /// Sets the width alone; the height is left to the contents, so that a long text makes the
    /// entry taller.
    /// </summary>
    const float TextWidth = 1104;

    public NewsEntryField(GetNewsResponse.NewsEntry entry, bool isLast, Action<string> linkPressed)
    {
        Width = TextWidth;
        Gap = 14;
        Padding = new(0, 26, 0, 0);
        Across = Across.Stretch;
        // For the last entry the spread adds an empty array, so no divider hangs below the list.
        Children =
        [
            new Row
            {
                // The date plate takes 214 and the gap 24, so the growing title has 1104 - 238 =
                // 866 left for its single line.
                Height = 56, Gap = 24,
                Children =
                [
                    new Label(entry.title) { Style = Theme.Outlined(46), Lines = 1, Grow = 1, Height = 60 },
                    new Node
                    {
                        Size = new(214, 52),
                        Children =
                        [
                            new Image("Kit/Glass") { Slice = Slice.All(32, 0.7f), Fills = true },
                            new Label(MessagePictures.FormatDate(entry.dateTime))
                            {
                                Style = Theme.Outlined(29) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 1, Place = new(6, 6, 202, 40),
                            },
                        ],
                    },
                ],
            },
            new Label(entry.text) { Style = Theme.Body(35) with { LineSpacing = 1.15f }, LinkPressed = linkPressed },
            .. isLast ? (Node[])[] : [new Image("Kit/Divider") { Height = 28 }],
        ];
    }
}
