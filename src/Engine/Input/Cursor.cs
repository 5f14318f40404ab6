namespace Quenmara.Engine;

/// <summary>What the mouse pointer looks like: over a link a hand, over a text that can be written in a bar.</summary>
public enum Cursor : byte { Arrow, Hand, Text }
