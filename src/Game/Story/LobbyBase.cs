namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What the two lobbies share: the arena, the way from one to the other, and the way out.</summary>
public abstract partial class LobbyBase : Scene
{
    protected override string LoadingName => "Lobby scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    public override void LoadScene()
    {
        base.LoadScene();
        exitButton.Enabled = true;
    }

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
