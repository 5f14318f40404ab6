namespace Quenmara.Server;

/// <summary>The request can't be answered; the reply carries a code that says so, and nothing of this message.</summary>
public sealed class BadRequestException(string message) : Exception(message);
