namespace Quenmara.Tools;

/// <summary>The player has to go at once, whatever he was at.</summary>
sealed class CalledAwayException(string from) : Exception($"is called away from {from}");
