/*
 * Turns an item into a string and back. Fields carry no names, so both directions must go through
 * them in the same order. The slot decides what the packed bonus number means, which is why it is
 * read before the bonus.
 */
namespace Quenmara;

public sealed partial class Item
{
    // What only some slots have is packed into one number, by decimal digits.
    const uint CriticalValueRange = 10;
    const uint RewardBonusTypeRange = 10;
    /// <summary>
    /// Leaves the second bonus three digits, so its value may be 100 at most: 99 * 10 + 6 for Gem
    /// is 996.
    /// </summary>
    const uint RewardBonusRange = 1000;

    public string EncodeAsString(uint levelInHierarchy)
    {
        var writer = new SaveWriter(levelInHierarchy).Add((uint)slot).Add((uint)rarity).Add(setId).Add(level).Add((uint)isNew);
        foreach (uint stat in stats) writer.Add(stat);
        return writer.Add(healthPoints).Add(EncodeBonusAsUInt32()).Add(socketCount).Add(gems).ToString();
    }

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        slot = (Slot)reader.ReadNumberBelow((uint)Slot.Count);
        rarity = (Rarity)reader.ReadNumberBelow((uint)Rarity.Count);
        setId = reader.ReadNumber();
        level = reader.ReadNumber();
        isNew = (byte)reader.ReadNumber();
        // No count is saved, so another number of elements would shift all that follows.
        for (int element = 0; element < stats.Length; element++) stats[element] = reader.ReadNumber();
        healthPoints = reader.ReadNumber();
        DecodeBonusFromUInt32(reader.ReadNumber());
        socketCount = reader.ReadNumber();
        // Replaces the gem objects; more of them than MaxSocketCount would make the copy throw.
        reader.ReadObjects(() => new Gem()).CopyTo(gems, 0);
    }

    /// <summary>All that a line about a combat tells of an item.</summary>
    public string EncodeAsStringForLogCombat() => new SaveWriter(0).Add(level).Add((uint)rarity).ToString();

    public uint EncodeBonusAsUInt32() => slot switch
    {
        <= LastVisible => criticalChance * CriticalValueRange + criticalDamage,
        Slot.Amulet => Encode(rewardBonus[0]) * RewardBonusRange + Encode(rewardBonus[1]),
        _ => (uint)ultimate,
    };

    /// <summary>The slot must be known already.</summary>
    public void DecodeBonusFromUInt32(uint bonus)
    {
        switch (slot)
        {
            // Damage has to stay below 10 to survive: chance 12 and damage 5 are saved as 125.
            case <= LastVisible:
                (criticalChance, criticalDamage) = Math.DivRem(bonus, CriticalValueRange);
                break;
            case Slot.Amulet:
                Decode(rewardBonus[0], bonus / RewardBonusRange);
                Decode(rewardBonus[1], bonus % RewardBonusRange);
                break;
            default:
                ultimate = (Ultimate)bonus;
                break;
        }
    }

    /// <summary>
    /// The value must be at least 1 when there is a type. Gold 25 gives 24 * 10 + 4 = 244, Wood 5
    /// gives 42, and together they are saved as 244042.
    /// </summary>
    static uint Encode(RewardBonus bonus) =>
        bonus.type == RewardBonusType.None ? 0 : (bonus.value - 1) * RewardBonusTypeRange + (uint)bonus.type;

    static void Decode(RewardBonus bonus, uint number)
    {
        bonus.type = (RewardBonusType)(number % RewardBonusTypeRange);
        // An empty bonus, saved as 0, comes back with value 1.
        bonus.value = number / RewardBonusTypeRange + 1;
    }
}
