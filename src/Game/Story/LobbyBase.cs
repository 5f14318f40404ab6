namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What the two lobbies share: the arena, the way from one to the other, and the way out.</summary>
public abstract partial class LobbyBase : Scene
{
    protected Player player => gameManager.player;
    protected Main hub => gameManager.gameSceneManager.main;

    public override void LoadScene()
    {
        gameManager.log.Log("Lobby scene is loading.");
        SetSceneStatus(SceneStatus.Loading);
        exitButton.Enabled = true;
    }

    public override void HandleEscape() => hub.tabsSceneManager.UnloadCurrent();

    /// <summary>The tutorial may wait for this press.</summary>
    protected void Trigger(AdvisorManager.AdviceTrigger trigger) => gameManager.advisorManager.currentTrigger = trigger;

    void OnExitButton() => HandleEscape();

    void OnLobbyCombatButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Lobby_CombatButton);
        if (hub.tabsSceneManager.currentScene is not LobbyCombat) hub.tabsSceneManager.LoadScene(Tab.LobbyCombat);
    }

    void OnLobbyStoryButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Lobby_StoryButton);
        if (hub.tabsSceneManager.currentScene is not LobbyStory) hub.tabsSceneManager.LoadScene(Tab.LobbyStory);
    }
}
