namespace Quenmara.Server;

/// <summary>The server can't start. The message is for whoever started it, and says what to do.</summary>
public sealed class ServerException(string message, Exception? cause = null) : Exception(message, cause);
