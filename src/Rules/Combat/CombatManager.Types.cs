namespace Quenmara;

public sealed partial class CombatManager
{
    public enum CombatResult : byte { Lost, Win, Count }

    /// <summary>How a combat goes on after a round.</summary>
    public enum RoundEnd : byte { NextRound, WaveEnd, CombatEnd }
}
