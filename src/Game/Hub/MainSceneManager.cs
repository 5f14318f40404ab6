namespace Quenmara;

/// <summary>The hub's three views, one of which always lies under its bar.</summary>
public sealed class MainSceneManager : SceneManager<MainSceneManager.SceneType, MainSceneManager.TransitionType>
{
    public enum SceneType : byte { None, City, Regions, Story, EmptyDelayed }
    public enum TransitionType : byte { None }

    public readonly City city = new();
    public readonly Regions regions = new();
    public readonly Story story = new();

    /// <summary>The hub hangs them over its bar.</summary>
    public readonly Node panels = new() { Size = Stage.Size };

    SceneType lastScene = SceneType.City;

    public override void LoadScene(SceneType scene, TransitionType transition = default)
    {
        if (!CanLoadNewScene()) return;
        if (SceneOf(scene) != null) lastScene = scene;
        base.LoadScene(scene, transition);
    }

    protected override void SwitchOff(Scene scene)
    {
        KeepLook(scene);
        ((HubView)scene).panels.FadeOutAtOnce();
        base.SwitchOff(scene);
    }

    protected override void OnShown()
    {
        base.OnShown();
        ((HubView)currentScene!).ShowPanels();
    }

    protected override bool ShouldDelayUnload() => IsNext(SceneType.EmptyDelayed);

    public void UnloadCurrentDelayed() => LoadScene(SceneType.EmptyDelayed);

    public SceneType GetLastScene() => lastScene;

    public bool IsMainSceneLoaded() => currentScene != null && !IsNewSceneTriggered();

    public bool IsCityVisible() => IsMainSceneLoaded() && currentScene == city && city.IsCityVisible();
    public bool IsRegionsVisible() => IsMainSceneLoaded() && currentScene == regions && regions.IsRegionsVisible();
    public bool IsStoryVisible() => IsMainSceneLoaded() && currentScene == story && story.IsStoryVisible();
    public bool IsWarSummaryVisible() => IsMainSceneLoaded() && currentScene == regions && regions.IsWarSummaryVisible();
}
