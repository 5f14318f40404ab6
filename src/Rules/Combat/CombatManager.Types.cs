namespace Quenmara;

public sealed partial class CombatManager
{
    public enum CombatResult : byte { Lost, Win, Count }
}
