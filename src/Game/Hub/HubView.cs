namespace Quenmara;

/// <summary>
/// One of the hub's three views. It lies under the hub's bar and buttons; what must lie over them, as its panels do, hangs
/// in <see cref="panels"/>.
/// </summary>
public abstract class HubView : Scene
{
    public readonly ViewPanels panels;

    /// <summary>A panel stands alone over the view.</summary>
    bool isAlone;

    protected HubView() => panels = new(this);

    protected override string LoadingName => $"{GetType().Name} subscene scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        ((MainSceneManager)newSceneManager).panels.Add(panels);
    }

    public override void HandleEscape() { }

    /// <summary>What a view tells, and the hub's bar and buttons, make room for a panel that needs the screen for itself.</summary>
    protected void MakeRoom(bool isNeeded, Node marks)
    {
        if (isNeeded == isAlone) return;
        isAlone = isNeeded;
        foreach (var node in new[] { marks, hub.view })
            if (isNeeded) node.FadeOut();
            else node.FadeIn();
    }

    public override void SwitchOn()
    {
        base.SwitchOn();
        panels.Active = true;
        panels.Alpha = 0; // the view before may still be seen
    }

    /// <summary>The view stands.</summary>
    public void ShowPanels()
    {
        panels.Alpha = 1;
        panels.FadeIn();
    }

    public override void Disable()
    {
        base.Disable();
        panels.FinishMotions();
        panels.Active = false;
    }
}
