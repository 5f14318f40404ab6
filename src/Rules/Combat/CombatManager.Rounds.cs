namespace Quenmara;

/// <summary>Rounds and waves: who comes next, and when it is over.</summary>
public sealed partial class CombatManager
{
    /// <summary>In percent; so much of the pieces is forgotten after each round.</summary>
    const uint PieceCountPerRoundReduction = 70;

    /// <summary>From 0.</summary>
    public uint currentWave;

    /// <summary>From 1.</summary>
    public uint currentRound;

    /// <summary>Rounds of this wave, from 1: what the opponents' traits count.</summary>
    public uint currentRoundForOpponentMinion;

    /// <summary>The hero's.</summary>
    public uint currentHealthPoints;

    public bool IsAnyOpponentMinionAlive() => livingOpponents.Any();

    /// <summary>How many minions the player may choose from.</summary>
    public int GetOfferedMinionCount() =>
        CombatTrait.HasTrait(combatTraits, CombatTrait.Type.DecreasesMinionsToSpawn, out _) ? MinionSelectionCount - 1 : MinionSelectionCount;

    /// <summary>The minions' turn: first the opponents do what they do every few rounds.</summary>
    public void BeginMinionPhase()
    {
        NextRoundForOpponentMinion();
        PrepareOpponentMinionPerRoundTraits();
    }

    /// <summary>Decides how the combat goes on. The minion is the one that the player took from the offer, if any.</summary>
    public RoundEnd EndRound(PlayerMinion? playedMinion)
    {
        uint round = currentRound;
        var end = IsAnyOpponentMinionAlive() && currentHealthPoints > 0 ? RoundEnd.NextRound
            : currentHealthPoints > 0 && currentWave + 1 < opponent!.opponentMinionCards.Length ? RoundEnd.WaveEnd
            : RoundEnd.CombatEnd;
        if (end == RoundEnd.NextRound) NextRound();
        if (end != RoundEnd.CombatEnd)
        {
            PlayerMinionPool.UpdateHandMinions(rules, handMinions, playedMinion);
            DecreasePlayerMinionHealthPoints();
            PlayerMinion.ApplyPerRoundTraits(round, this);
        }
        ResetPlayedUltimate();
        return end;
    }

    /// <summary>The opponents of this wave are dead and gone.</summary>
    public void StartNextWave()
    {
        NextWave();
        SetupOpponentMinions();
    }

    public void EndCombat() => combatResult = (IsClassicCombat() ? currentHealthPoints > 0 : isSymbolTargetReached) ? CombatResult.Win : CombatResult.Lost;

    public void NextRound()
    {
        isAutoSpell = false;
        currentRound++;
        symbolScore = 0;
        if (!IsClassicCombat()) return;
        currentMatchThreeScore = 0;
        foreach (ref uint count in currentMatchThreePieceCounts.AsSpan()) count = count * (100 - PieceCountPerRoundReduction) / 100;
        foreach (var lane in livingOpponents) lane.ResetShield();
    }

    public void NextWave()
    {
        NextRound();
        currentRoundForOpponentMinion = 0;
        currentWave++;
    }

    public void NextRoundForOpponentMinion() => currentRoundForOpponentMinion++;

    /// <summary>A lost combat still pays those who nearly won.</summary>
    public bool RewardsGained()
    {
        if (combatResult == CombatResult.Win) return true;
        if (IsClassicCombat()) return currentWave + 1 == opponent!.opponentMinionCards.Length;
        return currentRound == symbolRoundCount && symbolTarget * MinScoreToGainRewardsInPercentage / 100 <= cumulativeSymbolScore;
    }
}
