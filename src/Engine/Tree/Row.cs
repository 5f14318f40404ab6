namespace Quenmara.Engine;

/// <summary>Children side by side.</summary>
public class Row() : Line(axis: 0);
