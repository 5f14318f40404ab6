namespace Quenmara.Engine;

/// <summary>The keys that mean something to the game; letters come as text.</summary>
public enum Key : byte { None, Escape, Enter, Backspace, Delete, Left, Right, Home, End, Tab, SelectAll, Copy, Cut, Paste }
