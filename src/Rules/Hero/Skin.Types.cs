namespace Quenmara;

public sealed partial class Skin
{
    /// <summary>The worn variant; of an owned skin, the bits of all its owned variants.</summary>
    public enum Type : byte { None, Normal, Premium }

    /// <summary>What a skin adds to the hero. The first five kinds are the elements.</summary>
    public readonly record struct SkinBonus(SkinBonus.BonusType type, uint value)
    {
        public enum BonusType : byte { Fire, Wind, Lightning, Earth, Water, HealthPoints, CriticalChance, CriticalDamage }
    }

    /// <summary>A skin of the table: what it asks for, and what its two variants add.</summary>
    public sealed partial class Desc(
        uint id, uint minLevel, uint minAcquired, uint normalTokenCost, uint premiumDiamondCost,
        List<SkinBonus> normalBonus, List<SkinBonus> premiumBonus)
    {
        public readonly uint id = id;
        public readonly uint minLevel = minLevel;
        public readonly uint minAcquired = minAcquired;
        public readonly uint normalTokenCost = normalTokenCost;
        public readonly uint premiumDiamondCost = premiumDiamondCost;
        public readonly List<SkinBonus> normalBonus = normalBonus;
        public readonly List<SkinBonus> premiumBonus = premiumBonus;
    }
}
