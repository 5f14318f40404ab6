using Stat = Quenmara.CombatStep.Stat;

namespace Quenmara;

/// <summary>The head of one of the three lanes, where a minion of the opponent stands for a wave. A dead one stays until the next.</summary>
public sealed class CombatOpponentMinion(CombatManager combat, uint lane) : CombatPlace(combat, lane)
{
    public OpponentMinion? minion;

    protected override Minion? Standing => minion;

    public void Init(OpponentMinion minion)
    {
        this.minion = minion;
        minion.combatOpponentMinion = this;
    }

    /// <summary>The opponents grow with every swap of the player's that matched.</summary>
    public void UpdatePerSwap() => combat.Play(BoostStat(attack: true, minion!.card.attackBoostPerSwapInPercent));

    public void ResetShield()
    {
        uint before = minion!.currentShield;
        minion.ResetShield();
        combat.Play(Changed(Stat.Shield, before, minion.currentShield));
    }

    /// <summary>Layers of multi tiles were destroyed on the board.</summary>
    public void ReduceShield(uint tileCount)
    {
        uint before = minion!.currentShield;
        minion.ReduceShield(tileCount);
        combat.Play(Changed(Stat.Shield, before, minion.currentShield));
    }
}
