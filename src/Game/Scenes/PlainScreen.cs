namespace Quenmara;

/// <summary>A screen with a title, a picture and a way back.</summary>
public abstract partial class PlainScreen(string pictureName) : Scene
{
    protected abstract string Title { get; }

    public override void LoadScene() => SetSceneStatus(SceneStatus.Loading);

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading) SetSceneStatus(SceneStatus.Loaded);
    }

    public override void HandleEscape()
    {
        switch (sceneManager)
        {
            case TabsSceneManager tabs: tabs.UnloadCurrent(); break;
            case PanelsSceneManager panels: panels.UnloadCurrent(); break;
            case GameSceneManager game: game.LoadScene(GameSceneManager.SceneType.Main, GameSceneManager.TransitionType.Curtain); break;
        }
    }
}
