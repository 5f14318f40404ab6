namespace Quenmara;

public sealed partial class Player
{
    /// <summary>Where the player heard of the game.</summary>
    public enum Source : byte { Unknown, Organic, Ad }
}
