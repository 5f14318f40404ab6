/*
 * Formats each logged message with its arguments and keeps it in the order of the calls, without
 * its rndHash; other reports are dropped.
 */
namespace Quenmara.Tests;

/// <summary>Notes the lines for the server's log.</summary>
public sealed class RecordedReports : IReports
{
    public readonly List<string> lines = [];

    public void LogMessage(string rndHash, string message, params object[] p) => lines.Add(string.Format(message, p));

    public void OnLevelUp(uint newLevel) { }

    public void OnSetCurrentAdvice(AdvisorManager.Advice advice) { }

    public void OnTutorialCompleted() { }
}
