namespace Quenmara;

public sealed partial class StoryTile
{
    /// <summary>The hero walks on all but the last two.</summary>
    public enum Ground : byte { Meadow, Wood, Hills, Ruins, Sand, Lava, Snow, Water, Blocked }
}
