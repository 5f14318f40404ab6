/*
 * Carries one combat's results to QuestManager.OnCombatEnd, which reads them all in one call;
 * whatever the caller leaves out stays 0 or false, and init keeps them fixed afterwards.
 */
namespace Quenmara;

/// <summary>What quests count of a combat.</summary>
public sealed record CombatTally
{
    public bool isWinner { get; init; }
    public bool isLevelUp { get; init; }
    public uint keyElementCount { get; init; }
    public uint greatSpellCount { get; init; }
    public uint superbSpellCount { get; init; }
    public uint energyFlaskCount { get; init; }
    public uint colorBombCount { get; init; }
    public uint boostedMinionCount { get; init; }
    public uint ultimateCount { get; init; }
    public uint vp { get; init; }
}
