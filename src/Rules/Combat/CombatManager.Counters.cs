namespace Quenmara;

/// <summary>What the summary, the quests and the server's log are told of a combat.</summary>
public sealed partial class CombatManager
{
    /// <summary>Of all symbols drawn.</summary>
    public uint cumulativeSymbolScore;

    /// <summary>Minions placed whose element is one of the hero's key elements.</summary>
    public uint keyElementCount;

    public uint greatSpellCount;
    public uint superbSpellCount;
    public uint energyFlaskCount;
    public uint colorBombCount;
    public uint boostedMinionCount;
    public uint criticalDamageCount;
    public uint ultimateCount;

    /// <summary>A reading of the clock's elapsed time.</summary>
    public double startTime;

    /// <summary>Of all minions placed.</summary>
    public uint spawnMinionPowerCount;

    public uint spawnOnExistingMinionCount;

    void ResetCounters()
    {
        cumulativeSymbolScore = keyElementCount = greatSpellCount = superbSpellCount = energyFlaskCount = colorBombCount = 0;
        boostedMinionCount = criticalDamageCount = ultimateCount = spawnMinionPowerCount = spawnOnExistingMinionCount = 0;
        startTime = 0;
    }
}
