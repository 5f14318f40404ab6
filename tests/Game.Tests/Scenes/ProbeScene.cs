namespace Quenmara.Tests;

/// <summary>A screen that does what a test tells it to, and remembers what was asked of it.</summary>
public sealed class ProbeScene : Scene
{
    public readonly List<string> asked = [];

    public bool refusesToUnload, neverLoads, unloadsSlowly;

    public override void LoadScene()
    {
        asked.Add("load");
        SetSceneStatus(SceneStatus.Loading);
    }

    public override void OnUpdate()
    {
        asked.Add("update");
        if (GetSceneStatus() == SceneStatus.Loading && !neverLoads) SetSceneStatus(SceneStatus.Loaded);
    }

    public override void HandleEscape() => asked.Add("escape");

    public override void UnloadScene()
    {
        asked.Add("unload");
        if (unloadsSlowly) SetSceneStatus(SceneStatus.Unloading);
        else base.UnloadScene();
    }

    public override void OnSceneDisable() => asked.Add("disable");

    public override bool CanBeUnloaded() => !refusesToUnload;
}
