/*
 * Lays out two chapter buttons in a row and, below them, the stamina line. The constructor wires
 * each button to the one callback with its own chapter and keeps the buttons and the label in
 * fields, so that the owner can fill them later. ShowChapter then gives each button its picture
 * and state.
 */
namespace Quenmara;

/// <summary>What the lobby of the story shows. Only what changes has a name.</summary>
public sealed class LobbyStoryView : Node
{
    /// <summary>
    /// Read with the same index as chapters, so both must keep the order of the enum and a new
    /// chapter needs an entry in each.
    /// </summary>
    static readonly string[] pictures = ["LobbyStoryChapter1", "LobbyStoryChapterComingSoon"];

    /// <summary>By <see cref="StoryInfo.Chapter"/>.</summary>
    public readonly ChapterButton[] chapters;

    public readonly Label stamina;

    public LobbyStoryView(LanguageManager texts, Action<StoryInfo.Chapter> onChapter)
    {
        Size = Stage.Size;
        Children =
        [
            new Row
            {
                Place = new(94, 232, 1732, 660), Gap = 28,
                Children = chapters =
                [
                    new(texts.lobbyStoryChapterIntro) { Pressed = () => onChapter(StoryInfo.Chapter.Introduction) },
                    new(texts.lobbyStoryChapterRift) { Pressed = () => onChapter(StoryInfo.Chapter.Rifts) },
                ],
            },
            new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(94, 908, 1732, 112), Alpha = 0.8f },
            new Row
            {
                Place = new(94, 908, 1732, 112), Gap = 14, Along = Along.Middle,
                Children = [new Image("UI/Stamina") { Size = new(88) }, stamina = new() { Style = Theme.Outlined(52), Lines = 1 }],
            },
        ];
    }

    /// <summary>Chapters are played one after the other.</summary>
    public void ShowChapter(StoryInfo.Chapter current, ResourceManager resources)
    {
        // With current at 0, button 0 is the current one and button 1 is locked; at 1, button 0 is
        // neither and button 1 is current. A picture name that isn't loaded gives the default
        // value instead of throwing.
        foreach (var (i, button) in chapters.Index()) button.Show(resources.dynamicResources.GetValueOrDefault(pictures[i]), i == (int)current, isLocked: i > (int)current);
    }
}
