namespace Quenmara;

public sealed partial class StoryTileGate
{
    /// <summary>The colours of gates, and of the keys that open them.</summary>
    public enum Type : byte { Red, Purple, Yellow, Green, Blue, Count }

    public enum Orientation : byte { Left, Right }
}
