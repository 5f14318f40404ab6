namespace Quenmara.Engine;

/// <summary>How a value goes on to the next key.</summary>
public enum Ease : byte { Soft, Line, In, Out, Over, Hold }
