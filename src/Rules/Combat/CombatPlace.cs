using Stat = Quenmara.CombatStep.Stat;

namespace Quenmara;

/// <summary>Where a minion stands in a combat: on a field of the player's, or at the head of a lane. Whatever changes it there is to be seen.</summary>
public abstract class CombatPlace(CombatManager combat, uint lane)
{
    protected readonly CombatManager combat = combat;

    public readonly uint lane = lane;

    protected abstract Minion? Standing { get; }

    /// <summary>In percent. Gives what is to be seen, or nothing while the whole number stays the same.</summary>
    public CombatStep? BoostStat(bool attack, decimal boost)
    {
        uint before = GetStat(attack);
        Standing!.BoostStat(attack, boost);
        return Changed(attack, before);
    }

    protected uint GetStat(bool attack) => Standing!.GetStat(attack, Item.Ultimate.None);

    protected CombatStep? Changed(bool attack, uint before) => Changed(attack ? Stat.Attack : Stat.Armor, before, GetStat(attack));

    protected CombatStep? Changed(Stat stat, uint before, uint after) => before == after ? null : new CombatStep.Value(this, stat, after);
}
