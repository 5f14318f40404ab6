/*
 * Builds the whole quest screen in its constructor: the tabs, the reset timer, and a scrolling
 * list with its bar. The list's grid gets a factory for quest bars and the caller's show callback.
 * The public fields let the owner reach the parts afterwards, and ScrollTo moves the list to a
 * row.
 */
namespace Quenmara;

/// <summary>What the four quest tabs show: the quests of one kind, and the time that is left for them.</summary>
public sealed class QuestsView : Node
{
    const float Gap = 10;

    public readonly PanelTab[] tabs;
    public readonly Label resetTimer;
    public readonly ScrollView list;
    public readonly LongGrid<QuestBar> rows;

    public QuestsView(LanguageManager texts, Quest.Type open, Action<Quest.Type> onTab, Action onExit, Action<QuestBar, int> show)
    {
        Size = Stage.Size;
        // The enum's value is both the index into the texts and the place along the top: type 2
        // stands at 96 + 268 * 2 = 632.
        tabs = [.. Enumerable.Range(0, (int)Quest.Type.Count).Select(i => (Quest.Type)i)
            .Select(type => new PanelTab(texts.questTypes[(int)type], 96 + 268 * (int)type, type == open, () => onTab(type)))];
        Children =
        [
            new TabbedPanel(texts.questTitles[(int)open], tabs, onExit),
            Theme.Stretched("Kit/Glass", new(1216, 134, 560, 56), 0.7f),
            resetTimer = new() { Style = Theme.Outlined(30) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 1, Place = new(1230, 140, 532, 44) },
            new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(76, 228, 1768, 800) },
            list = new()
            {
                Place = new(94, 238, 1690, 780), Content = rows = new(() => new QuestBar(texts), show) { Pitch = new(QuestBar.RowWidth, QuestBar.RowHeight + Gap), Padding = new(0, 8, 0, 0) },
            },
            new ScrollBar(list) { Place = new(1798, 250, 28, 756) },
        ];
    }

    /// <summary>
    /// The step has to stay equal to the height in the grid's Pitch, or the offset drifts further
    /// with each row.
    /// </summary>
    public void ScrollTo(int row) => list.Offset = row * (QuestBar.RowHeight + Gap);
}
