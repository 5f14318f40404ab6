namespace Quenmara.Engine;

/// <summary>Where lines lie in a box that is wider than they are.</summary>
public enum TextAlign : byte { Left, Middle, Right }
