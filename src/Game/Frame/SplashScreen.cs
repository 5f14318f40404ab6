namespace Quenmara;

/// <summary>The start screen: the title picture, until the hub is asked for.</summary>
public sealed partial class SplashScreen : Scene
{
    bool mainSceneRequested;

    public override void LoadScene()
    {
        mainSceneRequested = false;
        if (gameManager.storageManager.LoadPlayer() is { } stored && stored.language != texts.language) texts.OnStart(stored.language);
        SetSceneStatus(SceneStatus.Loading);
    }

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading) SetSceneStatus(SceneStatus.Loaded);
        if (GetSceneStatus() != SceneStatus.Showing || mainSceneRequested) return;
        mainSceneRequested = true;
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main, GameSceneManager.TransitionType.Curtain);
    }

    public override void HandleEscape() { }
}
