namespace Quenmara.Engine;

/// <summary>Where a text lies in a box that is higher than it is.</summary>
public enum VerticalAlign : byte { Top, Middle, Bottom }
