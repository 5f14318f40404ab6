namespace Quenmara.Engine;

/// <summary>Where children lie that don't fill their row or column.</summary>
public enum Along : byte
{
    Start,
    Middle,
    End,

    /// <summary>The first at the start, the last at the end, the free room shared out between them.</summary>
    Apart,
}
