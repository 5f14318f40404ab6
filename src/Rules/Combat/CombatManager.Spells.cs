namespace Quenmara;

/// <summary>Spells, and what a combat costs the cards that fought.</summary>
public sealed partial class CombatManager
{
    const uint MaxLostFitness = 4;

    /// <summary>In percent; each such part of the hero's health that is left spares a card.</summary>
    public const uint LostFitnessPerHp = 20;

    public readonly SymbolPool symbolPool = new();

    /// <summary>To be drawn in this round.</summary>
    public Symbol? currentSymbol;

    /// <summary>The grade of the last one, from 0 to 4.</summary>
    public uint currentSymbolEval;

    public uint symbolScore;

    /// <summary>Paid with energy, not drawn.</summary>
    public bool isAutoSpell;

    /// <summary>In a combat of spells: the score to reach, then the symbol of each round.</summary>
    uint[] drawingConfig => combatTraits![0].config;

    public uint symbolTarget => drawingConfig[0];
    public int symbolRoundCount => drawingConfig.Length - 1;
    public bool isSymbolTargetReached => cumulativeSymbolScore >= symbolTarget;
    public bool isSymbolDrawingOver => isSymbolTargetReached || currentRound == symbolRoundCount;

    public Symbol GetSymbolOfRound() => symbolPool.GetSymbol(drawingConfig[currentRound]);

    /// <summary>A minion of one of the hero's key elements brings a spell with it, once the player has learnt to fight without.</summary>
    public bool IsSpellDue(PlayerMinion placed) =>
        player!.keyElements[(int)placed.card.GetDesc().elementType] && rules.advisorManager.IsSecondTutorialCombatCompleted();

    /// <summary>A spell was graded.</summary>
    public void OnCastSpell(uint symbolScore, uint symbolEval, bool autoSpell)
    {
        cumulativeSymbolScore += symbolScore;
        currentSymbolEval = symbolEval;
        if (symbolEval == Symbol.SuperbSymbolEval) superbSpellCount++;
        else if (symbolEval == Symbol.SuperbSymbolEval - 1) greatSpellCount++;
        if (autoSpell) energyFlaskCount++;
    }

    /// <summary>The spell takes effect: it makes the minion stronger that was placed in this round.</summary>
    public void ApplySpell(uint symbolScore, bool autoSpell)
    {
        isAutoSpell = autoSpell;
        this.symbolScore = symbolScore;
        int boost = (int)((Symbol.GetFinalSymbolScore(currentSymbolEval, autoSpell) - 1) * 100);
        if (boost != 0) Play(spawnCombatField!.BoostAttack(boost));
    }

    /// <summary>Any that the player can make or store, each as likely as the others.</summary>
    public PlayerWorld.ResourceType GetResourceRewardType()
    {
        Generator[] generators = [.. player!.playerWorld.generators.Where(generator => generator.IsStoraged() || generator.level > 0)];
        return generators[rules.random.GetRandomValueFromRange(0, generators.Length)].resourceType;
    }

    /// <summary>
    /// The cards that a won combat has tired: more the worse the hero fared, and sooner those that fought more rounds.
    /// </summary>
    public PlayerMinionCard[] CalculateLostFitness()
    {
        uint spared = Math.Min(currentHealthPoints * 100 / (player!.maxHealthPoints * LostFitnessPerHp), MaxLostFitness);
        var fighters = handMinions.Where(minion => minion.activeRoundCount > 0).ToList();
        var tired = new List<PlayerMinionCard>();
        while (tired.Count < MaxLostFitness - spared && fighters.Count > 0)
        {
            float sum = fighters.Sum(minion => minion.activeRoundCount), running = 0;
            var drawn = fighters[(int)rules.random.GetRandomValueFromCdf([.. fighters.Select(minion => (running += minion.activeRoundCount) / sum)])];
            fighters.Remove(drawn);
            tired.Add(drawn.card);
        }
        return [.. tired];
    }
}
