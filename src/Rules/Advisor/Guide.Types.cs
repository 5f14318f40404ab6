/*
 * Numbers the hints, as indexes into lastActiveDays.
 */
namespace Quenmara;

public sealed partial class Guide
{
    /// <summary>
    /// Count must stay last: it sizes lastActiveDays and means none waits.
    /// </summary>
    public enum Type : byte { LostCombat, NoRecruitment, EndOfBattle, FullStorage, Count }
}
