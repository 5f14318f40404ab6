namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>How long after midnight UTC a game day turns.</summary>
    public const long MidnightTicks = 16 * TimeSpan.TicksPerHour;
}
