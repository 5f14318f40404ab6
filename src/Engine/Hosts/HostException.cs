namespace Quenmara.Engine;

/// <summary>The machine lacks something without which no window can open. The message is for the person at it.</summary>
public sealed class HostException(string message) : Exception(message);
