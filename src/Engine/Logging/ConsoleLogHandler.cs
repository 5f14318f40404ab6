/*
 * Prints messages without their level, so a warning looks like any other line.
 */
namespace Quenmara.Engine;

/// <summary>The device log: standard error.</summary>
public sealed class ConsoleLogHandler : ILogHandler
{
    public void Log(LogType type, string message) => Console.Error.WriteLine(message);
    public void LogException(Exception exception) => Console.Error.WriteLine(exception);
}
