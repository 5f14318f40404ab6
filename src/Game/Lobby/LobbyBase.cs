namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What the two lobbies share: the arena, the way from one to the other, and the way out.</summary>
public abstract class LobbyBase : Scene
{
    public PanelTab lobbyCombat { get; private set; } = null!;
    public PanelTab lobbyStory { get; private set; } = null!;
    protected Button exitButton { get; private set; } = null!;

    protected override string LoadingName => "Lobby scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    protected abstract string Title { get; }
    protected abstract Box PanelPlace { get; }
    protected abstract Node BuildContent();

    protected override void Build()
    {
        lobbyCombat = new(texts.combatLobbyTitle, 994, this is LobbyCombat, OnLobbyCombatButton) { Enabled = true };
        lobbyStory = new(texts.lobbyStoryMainTitle, 1260, this is LobbyStory, OnLobbyStoryButton) { Enabled = true };
        var arena = new Image("Hero/Arena") { Patient = true, Size = Stage.Size };
        var panel = new TabbedPanel(Title, [lobbyCombat, lobbyStory], HandleEscape, PanelPlace, arena);
        exitButton = panel.exit;
        Children = [panel, BuildContent()];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        exitButton.Enabled = true;
    }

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
