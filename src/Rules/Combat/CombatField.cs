using System.Collections.Immutable;
using Stat = Quenmara.CombatStep.Stat;

namespace Quenmara;

/// <summary>One of the player's nine fields. Every change of the minion on it goes through here, so that it is seen.</summary>
public sealed partial class CombatField(CombatManager combat, uint lane, uint row) : CombatPlace(combat, lane)
{
    /// <summary>In percent, by <see cref="Type"/>.</summary>
    public static readonly ImmutableArray<uint> TraitBoosts = [0, 5, 5, 2, 0];

    /// <summary>From the front, where the opponent stands.</summary>
    public readonly uint row = row;

    public Type type;
    public PlayerMinion? minion;

    /// <summary>Its card is breaking; it stands on the field until that is over.</summary>
    public PlayerMinion? dyingMinion;

    protected override Minion? Standing => minion;

    /// <summary>No minion can ever stand here.</summary>
    public bool isBlocked => type == Type.Blocked;

    public void Init(Type type)
    {
        this.type = type;
        SetMinion(null);
    }

    public void SetMinion(PlayerMinion? newMinion)
    {
        if (minion != null) minion.combatField = null;
        minion = newMinion;
        dyingMinion = null;
        if (minion != null) minion.combatField = this;
        combat.Play(new CombatStep.FieldChange(this));
    }

    /// <summary>Shown at once.</summary>
    public void UpdateHealthPoints(int modifier)
    {
        uint before = minion!.healthPoints;
        minion.UpdateHealthPoints(modifier);
        combat.Play(Changed(Stat.Health, before, minion.healthPoints));
        if (!minion.IsAlive()) combat.Play(KillMinion());
    }

    public CombatStep KillMinion()
    {
        dyingMinion = minion;
        return new CombatStep.FieldDeath(this);
    }

    /// <summary>The card has broken.</summary>
    public void TriggerFadeOutEndEvent()
    {
        if (dyingMinion != null && dyingMinion == minion) SetMinion(null);
    }

    public CombatStep? BoostAttack(decimal boost) => BoostStat(attack: true, boost);

    public CombatStep? BoostArmor(decimal boost) => BoostStat(attack: false, boost);

    public CombatStep? UpdateStat(bool attack, int modifier)
    {
        uint before = GetStat(attack);
        if (attack) minion!.UpdateAttack(modifier);
        else minion!.UpdateArmor(modifier);
        return Changed(attack, before);
    }

    /// <summary>A minion came onto the empty field, whose kind is good for all minions or for the hero.</summary>
    public void ApplyTraits()
    {
        var occupied = combat.combatFields.Where(field => field.minion != null).ToArray();
        uint boost = TraitBoosts[(int)type];
        switch (type)
        {
            case Type.AttackBoost:
                foreach (var field in occupied) combat.Play(field.BoostAttack(boost));
                break;
            case Type.ArmorBoost:
                foreach (var field in occupied) combat.Play(field.BoostArmor(boost));
                break;
            case Type.HpBoost:
                combat.HealHero(combat.player!.maxHealthPoints * (uint)occupied.Length * boost / 100);
                break;
        }
    }
}
