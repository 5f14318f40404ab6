namespace Quenmara.Engine;

/// <summary>Where log lines go.</summary>
public interface ILogHandler
{
    void Log(LogType type, string message);
    void LogException(Exception exception);
}
