namespace Quenmara;

/// <summary>The running combat.</summary>
public sealed partial class CombatManager
{
    public const int LaneCount = 3;
    public const int RowCount = 3;

    public CombatResult combatResult;

    /// <summary>None while there is no combat.</summary>
    public Player? player;

    public Bot? opponent;
    public CombatTrait[]? combatTraits;
    public bool mandatory;

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    public bool IsCombatInProgress() => player != null;
}
