namespace Quenmara.Engine;

/// <summary>Where a child lies that is smaller than its row is high, or than its column is wide.</summary>
public enum Across : byte
{
    Middle,
    Start,
    End,

    /// <summary>It becomes as high or wide, unless it has a size of its own.</summary>
    Stretch,
}
