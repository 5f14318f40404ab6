namespace Quenmara.Engine;

/// <summary>Children one below another.</summary>
public class Column() : Line(axis: 1);
