namespace Quenmara;

/// <summary>What the rules report: lines for the server's log, and events for analytics.</summary>
public interface IReports
{
    /// <summary>The message's places {0}, {1} and so on take the values of p.</summary>
    void LogMessage(string rndHash, string message, params object[] p);

    void OnLevelUp(uint newLevel);

    void OnSetCurrentAdvice(AdvisorManager.Advice advice);

    void OnTutorialCompleted();
}
