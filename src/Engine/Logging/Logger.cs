namespace Quenmara.Engine;

/// <summary>The device log. Lines may come from any thread; whoever listens is told on the thread that wrote them.</summary>
public sealed class Logger(ILogHandler handler)
{
    /// <summary>Replaceable, so that a game can filter what reaches the device.</summary>
    public ILogHandler handler = handler;

    /// <summary>Every line with its message, stack trace and level, whether or not the handler kept it.</summary>
    public event Action<string, string, LogType>? Received;

    public void Log(string message) => Write(LogType.Log, message);
    public void Warning(string message) => Write(LogType.Warning, message);
    public void Error(string message) => Write(LogType.Error, message);

    public void Exception(Exception exception)
    {
        handler.LogException(exception);
        Received?.Invoke($"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "", LogType.Exception);
    }

    void Write(LogType type, string message)
    {
        handler.Log(type, message);
        if (Received is not { } received) return;
        received(message, type is LogType.Error ? Environment.StackTrace : "", type);
    }
}
