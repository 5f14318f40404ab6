/*
 * Names the two reward tracks; Count doubles as none waiting.
 */
namespace Quenmara;

public sealed partial class DailyReward
{
    public enum Type : byte { Initial, Streak, Count }
}
