namespace Quenmara;

/// <summary>The developers' frame-rate counter.</summary>
public sealed class PanelManager
{
    const int AverageFromFrameCount = 5;

    public readonly Label fpsCounterPanel = new() { Style = Theme.Counter, Place = new(1112, 130, 120, 40), Active = false };
    readonly List<float> fpsList = [];
    GameManager gameManager = null!;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;

    public void OnUpdate()
    {
        if (!fpsCounterPanel.ActiveInTree) return;
        if (fpsList.Count == AverageFromFrameCount) fpsList.RemoveAt(0);
        fpsList.Add(1 / gameManager.stage.time.RealDelta);
        fpsCounterPanel.Text = fpsList.Average().ToString();
    }

    public void OnToggleFpsCounterButton()
    {
        if (gameManager.appMode == ApplicationMode.Developer) fpsCounterPanel.Active = !fpsCounterPanel.Active;
    }

    public void DisableFpsCounter() => fpsCounterPanel.Active = false;
}
