namespace Quenmara;

/// <summary>Lets only errors and exceptions through to the device log.</summary>
public sealed class ErrorOnlyLogHandler(ILogHandler nativeLogger) : ILogHandler
{
    public void Log(LogType type, string message)
    {
        if (type is LogType.Error or LogType.Exception) nativeLogger.Log(type, message);
    }

    public void LogException(Exception exception) => nativeLogger.LogException(exception);
}
