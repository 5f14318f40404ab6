namespace Quenmara.Engine;

/// <summary>How a skeleton moves, and what its slots show meanwhile.</summary>
sealed class Animation(string name, float length, KeyValuePair<int, KeyTrack>[] moves, KeyValuePair<int, Showing>[] shows)
{
    public readonly string name = name;

    /// <summary>In seconds.</summary>
    public readonly float length = length;

    /// <summary>By the place of the moved value in a <see cref="FigurePose"/>.</summary>
    public readonly KeyValuePair<int, KeyTrack>[] moves = moves;

    /// <summary>By slot.</summary>
    public readonly KeyValuePair<int, Showing>[] shows = shows;
}
