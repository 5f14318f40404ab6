using Stat = Quenmara.CombatStep.Stat;

namespace Quenmara;

/// <summary>The head of one of the three lanes, where a minion of the opponent stands for a wave. A dead one stays until the next.</summary>
public sealed class CombatOpponentMinion(CombatManager combat, uint lane) : ICombatPlace
{
    public readonly uint lane = lane;
    public OpponentMinion? minion;

    public void Init(OpponentMinion minion)
    {
        this.minion = minion;
        minion.combatOpponentMinion = this;
    }

    /// <summary>The opponents grow with every swap of the player's that matched.</summary>
    public void UpdatePerSwap() => combat.Play(BoostStat(attack: true, minion!.card.attackBoostPerSwapInPercent));

    /// <summary>In percent. Gives what is to be seen, or nothing while the whole number stays the same.</summary>
    public CombatStep? BoostStat(bool attack, decimal boost)
    {
        uint before = minion!.GetStat(attack, Item.Ultimate.None);
        minion.BoostStat(attack, boost);
        return Changed(attack ? Stat.Attack : Stat.Armor, before, minion.GetStat(attack, Item.Ultimate.None));
    }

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

    CombatStep? Changed(Stat stat, uint before, uint after) => before == after ? null : new CombatStep.Value(this, stat, after);
}
