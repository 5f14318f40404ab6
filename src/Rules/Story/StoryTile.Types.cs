namespace Quenmara;

public sealed partial class StoryTile
{
    /// <summary>The hero walks on all before water.</summary>
    public enum Ground : byte { Meadow, Wood, Hills, Ruins, Sand, Lava, Snow, Water, Mountain, Thicket, Volcano, IcePeak, Mesa }
}
