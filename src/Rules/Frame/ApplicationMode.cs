namespace Quenmara;

/// <summary>Whether the game shows what only its developers need.</summary>
public enum ApplicationMode : byte { Standard, Developer }
