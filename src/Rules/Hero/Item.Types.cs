namespace Quenmara;

public sealed partial class Item
{
    public enum Slot : byte { Torso, Hands, Belt, Legs, Amulet, Ring, Crystal, Count }

    /// <summary>The slots up to this one are drawn on the hero.</summary>
    public const Slot LastVisible = Slot.Legs;

    public enum Rarity : byte { Common, Uncommon, Magic, Epic, Legendary, Count }

    public enum RewardBonusType : byte { None, XpVp, Wood, Stone, Gold, Energy, Gem, Count }

    public enum Ultimate : byte
    {
        None, Reflection, GoodLuck, Teleport, Clone, Clash, Nuke, Piercing, Overpower, Shield, Reshuffle, Count,
    }

    /// <summary>What an amulet adds to a kind of reward, in percent.</summary>
    public sealed class RewardBonus
    {
        public RewardBonusType type;
        public uint value;
    }
}
