/*
 * Sorts log lines by kind; Logger captures the current stack only for Error.
 */
namespace Quenmara.Engine;

public enum LogType : byte { Error, Assert, Warning, Log, Exception }
