/*
 * Holds a fighter's looks and fighting values, and the two steps that add gear to them. Both steps
 * only add, so the caller first puts stats, health and criticals back to the Init constants, as
 * Player.UpdateFightingValues does, then calls AddItemValues for each worn item and AddSkinValues
 * for the skin.
 */
namespace Quenmara;

/// <summary>Who fights: what the player and the computer's opponents have in common.</summary>
public abstract partial class Hero(GameRules rules)
{
    public const uint HeadVariationCount = 5;
    public const uint InitElementStat = 1;
    public const uint InitMaxHealthPoints = 1;
    public const uint InitCriticalChance = 0;
    public const uint InitCriticalDamage = 100;

    public readonly GameRules rules = rules;

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    public readonly uint[] stats = ArrayUtil.SetAllValues(new uint[(int)Element.ElementType.Count], InitElementStat);

    /// <summary>The server's number of the player; 0 while none is loaded.</summary>
    public uint heroId;

    public string heroName = "";
    public Sex heroSex;
    public Race heroRace;
    public uint heroHead;
    public uint heroLevel;
    public uint heroRank;
    public uint maxHealthPoints = InitMaxHealthPoints;
    public uint criticalChance = InitCriticalChance;
    public uint criticalDamage = InitCriticalDamage;
    public Skin currentSkin = new();
    public bool isReady;

    protected void AddItemValues(Item item)
    {
        for (int element = 0; element < stats.Length; element++) stats[element] += item.GetStat((Element.ElementType)element);
        maxHealthPoints += item.healthPoints;
        criticalChance += item.criticalChance;
        criticalDamage += item.criticalDamage;
    }

    /// <summary>The description is the current skin's, as the hero's race wears it.</summary>
    protected void AddSkinValues(Skin.Desc desc)
    {
        // The bonus depends on the worn variant too, so currentSkin must be set before this call.
        foreach (var (type, value) in desc.GetBonus(currentSkin.type))
            switch (type)
            {
                case Skin.SkinBonus.BonusType.HealthPoints: maxHealthPoints += value; break;
                case Skin.SkinBonus.BonusType.CriticalChance: criticalChance += value; break;
                case Skin.SkinBonus.BonusType.CriticalDamage: criticalDamage += value; break;
                // What is neither health nor critical counts as an element: the number of the
                // bonus type is the index into stats, so the element bonuses must be numbered like
                // Element.ElementType.
                default: stats[(int)type] += value; break;
            }
    }
}
