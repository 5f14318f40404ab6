namespace Quenmara;

public sealed partial class Skin
{
    /// <summary>The worn variant; of an owned skin, the bits of all its owned variants.</summary>
    [Flags]
    public enum Type : byte { None, Normal, Premium }

    /// <summary>What a skin adds to the hero. The first five kinds are the elements.</summary>
    public readonly record struct SkinBonus(SkinBonus.BonusType type, uint value)
    {
        public enum BonusType : byte { Fire, Wind, Lightning, Earth, Water, HealthPoints, CriticalChance, CriticalDamage }

        public bool IsElement() => type <= BonusType.Water;
    }

    /// <summary>A skin of the table: what it asks for, and what its two variants add.</summary>
    public sealed class Desc(
        uint id, uint minLevel, uint minAcquired, uint normalTokenCost, uint premiumDiamondCost,
        List<SkinBonus> normalBonus, List<SkinBonus> premiumBonus)
    {
        public readonly uint id = id;
        public readonly uint minLevel = minLevel;

        /// <summary>How many variants of any skins the player must own.</summary>
        public readonly uint minAcquired = minAcquired;

        public readonly uint normalTokenCost = normalTokenCost;
        public readonly uint premiumDiamondCost = premiumDiamondCost;
        public readonly List<SkinBonus> normalBonus = normalBonus;
        public readonly List<SkinBonus> premiumBonus = premiumBonus;

        /// <summary>The skin as another race wears it: its elements are those of the race, and the key elements among them count more.</summary>
        public Desc(Desc desc, Hero.Race race) : this(
            desc.id, desc.minLevel, desc.minAcquired, desc.normalTokenCost, desc.premiumDiamondCost,
            Adapt(desc.normalBonus, race), Adapt(desc.premiumBonus, race))
        {
        }

        public List<SkinBonus> GetBonus(Type type) => type == Type.Normal ? normalBonus : premiumBonus;

        static List<SkinBonus> Adapt(List<SkinBonus> bonuses, Hero.Race race) =>
            [.. bonuses.Select(bonus => bonus.IsElement() ? Adapt(bonus, race) : bonus).OrderBy(bonus => bonus.type)];

        static SkinBonus Adapt(SkinBonus bonus, Hero.Race race)
        {
            var element = Element.MapElementFromUntamed((Element.ElementType)bonus.type, race);
            uint value = Element.KeyElements[(int)race].Contains(element)
                ? NumberUtil.Ceiling(bonus.value * SkinBonusKeyElementRatio, SkinBonusValueCeilingFactor)
                : bonus.value;
            return new SkinBonus((SkinBonus.BonusType)element, value);
        }
    }
}
