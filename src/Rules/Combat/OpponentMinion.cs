namespace Quenmara;

/// <summary>A card of the opponent's current wave.</summary>
public sealed partial class OpponentMinion(
    OpponentMinionCard card, uint baseAttack, uint baseArmor, uint maxHp, uint maxShield) : Minion
{
    public readonly OpponentMinionCard card = card;
    public decimal baseAttack = baseAttack;
    public decimal baseArmor = baseArmor;
    public readonly uint maxHp = maxHp;
    public uint currentHp;

    /// <summary>Rage comes once.</summary>
    public bool enraged;

    public readonly uint maxShield = maxShield;

    /// <summary>Layers of multi tiles that must still go before the shield is gone for good.</summary>
    public uint currentShieldTileCount;

    /// <summary>What the shield comes back to at the start of a round.</summary>
    public uint currentMaxShield;

    public uint currentShield;

    public override bool IsAlive() => currentHp > 0;

    public override void Spawn(bool boosted)
    {
        currentHp = maxHp;
        currentShieldTileCount = card.shieldTileCount;
        currentMaxShield = currentShield = maxShield;
    }

    /// <summary>The shield takes the hit first, then the armour. The damage isn't limited by the health that is left.</summary>
    public override (bool killed, uint damage) ReceiveDamage(uint attack, uint armor)
    {
        uint through = Subtract(attack, currentShield);
        currentShield -= attack - through;
        uint damage = Subtract(through, armor);
        currentHp = Subtract(currentHp, damage);
        return (!IsAlive(), damage);
    }

    public override uint GetAttack(Item.Ultimate ultimate) => (uint)baseAttack;

    public override uint GetArmor(Item.Ultimate ultimate) => (uint)baseArmor;

    public override void BoostAttack(decimal boost) => baseAttack = Boost(baseAttack, boost);

    public override void BoostArmor(decimal boost) => baseArmor = Boost(baseArmor, boost);

    public override void UpdateAttack(int modifier) => baseAttack = Update(baseAttack, modifier);

    public override void UpdateArmor(int modifier) => baseArmor = Update(baseArmor, modifier);

    public void ResetShield() => currentShield = currentMaxShield;

    /// <summary>Layers of multi tiles were destroyed on the board.</summary>
    public void ReduceShield(uint tileCount)
    {
        if (card.shieldTileCount == 0) return;
        currentShieldTileCount = Subtract(currentShieldTileCount, tileCount);
        currentMaxShield = maxShield * currentShieldTileCount / card.shieldTileCount;
        currentShield = Math.Min(currentShield, currentMaxShield);
    }
}
