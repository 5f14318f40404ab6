/*
 * Refreshes the lobby on entry and keeps the stamina text up to date while it shows. A chapter
 * button reports to the advisor, opens the story and then unloads this lobby.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>Where the story's chapters are entered.</summary>
public sealed partial class LobbyStory : LobbyBase
{
    DateTime lastUpdate;

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.log.Log("LobbyStory subscene is loading.");
        hub.lastLobbySceneType = TabsSceneManager.SceneType.LobbyStory;
        UpdateBottomBar(Now, force: true);
        ShowChapters();
    }

    protected override void OnShowing() => UpdateBottomBar(Now, force: false);

    void UpdateBottomBar(DateTime now, bool force)
    {
        // Rewrites the text once a second at most: after an update at 10.0 s, a call at 10.9 does
        // nothing and one at 11.0 writes. Entry forces it.
        if (!force && now < lastUpdate.AddSeconds(1)) return;
        lastUpdate = now;
        staminaText.Text = $"{player.storyInfo.GetStamina(now)}/{player.storyInfo.staminaGenerator.maxCapacity}";
    }

    void OnChapterButton(StoryInfo.Chapter chapter)
    {
        // The chapter decides only which trigger is sent; both buttons open the same story view.
        Trigger(chapter == StoryInfo.Chapter.Introduction ? LobbyStory_SelectChapterIntroButton : LobbyStory_SelectChapterRiftsButton);
        hub.ShowStory();
        hub.tabsSceneManager.UnloadCurrent(forceDisableDefaultSound: true);
        gameManager.audioManager.PlayStoryChapterSelection();
    }
}
