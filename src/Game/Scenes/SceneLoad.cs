namespace Quenmara;

/// <summary>
/// A part of the game on its way: what it needs is prepared in the background, then it waits at
/// <see cref="Loader.MaxProgress"/> until it may come onto the stage.
/// </summary>
public sealed class SceneLoad(Task preparation, Action activate)
{
    public bool AllowActivation { get; set; }
    public bool IsDone { get; private set; }
    public float Progress => IsDone ? 1 : preparation.IsCompleted ? Loader.MaxProgress : 0;

    public void OnUpdate()
    {
        if (IsDone || !AllowActivation || !preparation.IsCompleted) return;
        IsDone = true; // also when it fails: it would fail again in every frame
        activate();
    }
}
