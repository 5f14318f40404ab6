namespace Quenmara;

public sealed partial class StoryTileEnemy
{
    /// <summary>The looks of the story's enemies.</summary>
    public enum Type : byte { Greenman, StoneGolem, FireGolem, WindGolem, WaterGolem, Count }
}
