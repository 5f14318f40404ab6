namespace Quenmara;

/// <summary>Panels over the game screen.</summary>
public sealed class PanelsSceneManager : SceneManager<PanelsSceneManager.SceneType, PanelsSceneManager.TransitionType>
{
    public enum SceneType : byte { None, ChestOpening, MinionSummon, Advisor, LanguageControl, Empty }
    public enum TransitionType : byte { None }

    public readonly ChestOpening chestOpening = new();
    public readonly MinionSummon minionSummon = new();
    public readonly Advisor advisor = new();
    public readonly LanguageControl languageControl = new();

    /// <summary>The advisor comes and goes in a way of his own.</summary>
    protected override void OnSwitchedOn(Scene scene)
    {
        if (scene != advisor) scene.FadeIn();
    }

    protected override void SwitchOff(Scene scene)
    {
        if (scene != advisor) scene.FadeOutAtOnce();
        base.SwitchOff(scene);
    }

    public bool IsAnyPanelVisible() => currentScene != null || IsNewSceneTriggered();

    public void UnloadCurrent() => LoadScene(SceneType.Empty);

    public override void LeaveCurrent() => UnloadCurrent();
}
