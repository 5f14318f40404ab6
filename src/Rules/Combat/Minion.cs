namespace Quenmara;

/// <summary>A card that was brought into a combat. Its attack and armour keep their fractions until they are read.</summary>
public abstract class Minion
{
    /// <summary>Boosts compound for as long as a combat lasts. Whatever multiplies this still fits into a number.</summary>
    const decimal MaxStat = 10_000_000;

    public abstract bool IsAlive();

    /// <summary>Puts the minion onto its field, in full health.</summary>
    public abstract void Spawn(bool boosted);

    /// <summary>Tells how much of the attack got through.</summary>
    public abstract (bool killed, uint damage) ReceiveDamage(uint attack, uint armor);

    /// <summary>The ultimate is the one that was played on this minion in this round, if any.</summary>
    public abstract uint GetAttack(Item.Ultimate ultimate);

    public abstract uint GetArmor(Item.Ultimate ultimate);

    /// <summary>In percent, for good. Boosts compound.</summary>
    public abstract void BoostAttack(decimal boost);

    public abstract void BoostArmor(decimal boost);

    public abstract void UpdateAttack(int modifier);

    public abstract void UpdateArmor(int modifier);

    public uint GetStat(bool attack, Item.Ultimate ultimate) => attack ? GetAttack(ultimate) : GetArmor(ultimate);

    public void BoostStat(bool attack, decimal boost)
    {
        if (attack) BoostAttack(boost);
        else BoostArmor(boost);
    }

    /// <summary>Which stat a trait names.</summary>
    protected static bool IsAttack(uint[] config) => config[0] == PlayerMinionPool.Attack;

    /// <summary>No loss takes more than all there is.</summary>
    protected static decimal Boost(decimal stat, decimal boost) => Math.Min(Math.Max(boost + 100, 0) * stat / 100, MaxStat);

    protected static decimal Update(decimal stat, int modifier) => Math.Clamp(stat + modifier, 0, MaxStat);

    protected static uint Update(uint value, int modifier) => (uint)Math.Max(value + (long)modifier, 0);

    protected static uint Subtract(uint value, uint loss) => value - Math.Min(value, loss);
}
