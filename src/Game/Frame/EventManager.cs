/*
 * Passes log lines on to GameManager.LogMessage, which formats and sends them, while the callbacks
 * for restarts, panels, levels, advice and the tutorial do nothing; OnStart must come first, as
 * LogMessage uses the gameManager it stores.
 */
namespace Quenmara;

/// <summary>Tells the analytics service what happens in the game.</summary>
public sealed class EventManager : IReports
{
    GameManager gameManager = null!;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;
    public void OnRestart() { }
    public void LogMessage(string rndHash, string message, params object[] p) => gameManager.LogMessage(rndHash, message, p);
    public void OnRestartPanel(UtilityPanelManager.UtilityPanelType type) { }
    public void OnLevelUp(uint newLevel) { }
    public void OnSetCurrentAdvice(AdvisorManager.Advice advice) { }
    public void OnTutorialCompleted() { }
}
