/*
 * Runs the story's tab of the lobby: it fills a LobbyStoryView from the player's story data and
 * answers its chapter buttons. LoadScene forces a stamina refresh and marks the current chapter,
 * while OnShowing refreshes stamina through the same method, at most once a second. Either button
 * ends in OnChapterButton, which fires the advice trigger, shows the story and unloads the current
 * scene.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>Where the story's chapters are entered.</summary>
public sealed class LobbyStory : LobbyBase
{
    LobbyStoryView view = null!;
    DateTime lastUpdate;

    public Button selectChapterIntroButton => view.chapters[(int)StoryInfo.Chapter.Introduction];

    public Button selectChapterRiftsButton => view.chapters[(int)StoryInfo.Chapter.Rifts];

    protected override string Title => texts.lobbyStoryMainTitle;
    protected override Box PanelPlace => new(56, 190, 1808, 872);

    protected override Node BuildContent() => view = new(texts, OnChapterButton);

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.log.Log("LobbyStory subscene is loading.");
        hub.lastLobbySceneType = TabsSceneManager.SceneType.LobbyStory;
        UpdateBottomBar(Now, force: true);
        view.ShowChapter(player.storyInfo.currentChapter, gameManager.resourceManager);
    }

    protected override void OnShowing() => UpdateBottomBar(Now, force: false);

    void UpdateBottomBar(DateTime now, bool force)
    {
        // Refreshed at 10:00:00.0, an unforced call at 10:00:00.9 returns here and one at
        // 10:00:01.0 goes on.
        if (!force && now < lastUpdate.AddSeconds(1)) return;
        lastUpdate = now;
        view.stamina.Text = $"{player.storyInfo.GetStamina(now)}/{player.storyInfo.staminaGenerator.maxCapacity}";
    }

    void OnChapterButton(StoryInfo.Chapter chapter)
    {
        Trigger(chapter == StoryInfo.Chapter.Introduction ? LobbyStory_SelectChapterIntroButton : LobbyStory_SelectChapterRiftsButton);
        hub.ShowStory();
        // The default sound is held back because the chapter's own sound follows.
        hub.tabsSceneManager.UnloadCurrent(forceDisableDefaultSound: true);
        gameManager.audioManager.PlayStoryChapterSelection();
    }
}
