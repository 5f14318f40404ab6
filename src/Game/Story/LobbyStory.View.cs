/*
 * Supplies the story lobby's part of the shared layout: a row of chapter buttons and a stamina bar
 * below it. The buttons are built once, and ShowChapters gives them their pictures and marks the
 * current chapter on every visit.
 */
namespace Quenmara;

public sealed partial class LobbyStory
{
    static readonly string[] chapterPictures = ["LobbyStoryChapter1", "LobbyStoryChapterComingSoon"];

    /// <summary>By <see cref="StoryInfo.Chapter"/>.</summary>
    public ChapterButton[] buttons = [];

    readonly Label staminaText = new() { Style = Theme.Outlined(52), Lines = 1 };

    protected override string Title => texts.lobbyStoryMainTitle;
    protected override Button OwnTab => lobbyStoryButton;
    protected override Box PanelPlace => new(56, 190, 1808, 872);

    protected override Node[] BuildContent()
    {
        // The order must follow StoryInfo.Chapter, since ShowChapters compares a button's index
        // with the current chapter's value. Each button also needs an entry at the same index in
        // chapterPictures.
        buttons =
        [
            new(texts.lobbyStoryChapterIntro) { Pressed = () => OnChapterButton(StoryInfo.Chapter.Introduction) },
            new(texts.lobbyStoryChapterRift) { Pressed = () => OnChapterButton(StoryInfo.Chapter.Rifts) },
        ];
        return
        [
            new Row { Place = new(94, 232, 1732, 660), Gap = 28, Children = buttons },
            new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(94, 908, 1732, 112), Alpha = 0.8f },
            new Row { Place = new(94, 908, 1732, 112), Gap = 14, Along = Along.Middle, Children = [new Image("UI/Stamina") { Size = new(88) }, staminaText] },
        ];
    }

    void ShowChapters()
    {
        // A picture that isn't among the loaded resources comes back as null instead of throwing.
        var pictures = gameManager.resourceManager.dynamicResources;
        foreach (var (i, button) in buttons.Index())
            button.Show(pictures.GetValueOrDefault(chapterPictures[i]), isCurrent: i == (int)player.storyInfo.currentChapter);
    }
}
