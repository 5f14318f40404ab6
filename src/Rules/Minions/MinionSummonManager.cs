namespace Quenmara;

/// <summary>Rolls new minions, and keeps them until they are shown.</summary>
public sealed partial class MinionSummonManager
{
    public SummonTypeCategory summonTypeCategory;
    public readonly List<PlayerMinionCard.Type> minionsToSummon = [];

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    public void AddMinionsToSummon(SummonType summonType, uint count, SummonTypeCategory summonTypeCategory) { }
}
