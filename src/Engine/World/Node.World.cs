using System.Numerics;

namespace Quenmara.Engine;

public partial class Node
{
    Vector2? at;

    /// <summary>In a world: the point, in its units, on which the node stands with its pivot, whatever its size.</summary>
    public Vector2 At
    {
        get => at ?? WorldLayer.FromPixels(position + pivot * size);
        set
        {
            at = value;
            StandInWorld();
        }
    }

    internal void StandInWorld()
    {
        if (at is { } point) Position = WorldLayer.ToPixels(point) - pivot * size;
    }
}
