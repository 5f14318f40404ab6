namespace Quenmara.Engine;

/// <summary>The weights in which texts are set.</summary>
public enum Font : byte { Medium, Bold, Black }
