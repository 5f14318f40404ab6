/*
 * Lists, for display, what opens at which level of the hero, and cuts the list to what matters at
 * a given level. GetFrom finds the level to start from and groups the entries from there on;
 * GetDescription then puts an entry's value into the text for its type. The levels repeat those of
 * other tables, so a change there needs one here: slots, reward bonuses and ultimates follow
 * ItemManager, and skins follow the groups of SkinDescs, with the number of skins in the group as
 * value. Level 4, for instance, opens a group of three.
 */
using System.Collections.Immutable;
using Type = Quenmara.LevelUnlockManager.LevelUnlockConfig.Type;

namespace Quenmara;

/// <summary>Tells the player what each level of the hero opens. The rules themselves ask their own tables.</summary>
public static partial class LevelUnlockManager
{
    /// <summary>By ascending level.</summary>
    public static readonly ImmutableArray<LevelUnlockConfig> LevelUnlocksConfig =
    [
        new(2, Type.CityHall, "2"),
        new(2, Type.Skin, "1"),
        new(3, Type.CityHall, "3"),
        new(3, Type.Market),
        new(3, Type.Cooldown, "2"),
        new(3, Type.CriticalChance),
        new(3, Type.CriticalDamage),
        new(4, Type.Skin, "3"),
        new(5, Type.CityHall, "4"),
        new(5, Type.Laboratory),
        new(5, Type.AmuletSlot),
        new(5, Type.BonusReward, icon: "ItemBonus2"),
        new(5, Type.BonusReward, icon: "ItemBonus3"),
        new(5, Type.BonusReward, icon: "ItemBonus4"),
        new(5, Type.MediumDifficulty),
        new(6, Type.Cooldown, "3"),
        new(7, Type.CityHall, "5"),
        new(7, Type.WarRoom),
        new(7, Type.BonusReward, icon: "ItemBonus5"),
        new(8, Type.Skin, "3"),
        new(9, Type.CityHall, "6"),
        new(9, Type.GemMine),
        new(9, Type.Cooldown, "4"),
        new(9, Type.BonusReward, icon: "ItemBonus6"),
        new(10, Type.RingSlot),
        new(10, Type.Ultimate, icon: "UltimatesReflection"),
        new(10, Type.Ultimate, icon: "UltimatesGoodLuck"),
        new(10, Type.HardDifficulty),
        new(11, Type.BonusReward, icon: "ItemBonus7"),
        new(11, Type.Skin, "3"),
        new(12, Type.CityHall, "7"),
        new(12, Type.Cooldown, "5"),
        new(12, Type.Ultimate, icon: "UltimatesTeleport"),
        new(12, Type.Ultimate, icon: "UltimatesClone"),
        new(13, Type.Skin, "3"),
        new(14, Type.Ultimate, icon: "UltimatesClash"),
        new(14, Type.Ultimate, icon: "UltimatesNuke"),
        new(15, Type.CityHall, "8"),
        new(15, Type.CrystalSlot),
        new(16, Type.Ultimate, icon: "UltimatesPiercing"),
        new(16, Type.Ultimate, icon: "UltimatesOverpower"),
        new(17, Type.Skin, "3"),
        new(18, Type.CityHall, "9"),
        new(18, Type.Ultimate, icon: "UltimatesShield"),
        new(20, Type.Ultimate, icon: "UltimatesReshuffle"),
        new(20, Type.Skin, "2"),
        new(21, Type.CityHall, "10"),
        new(24, Type.CityHall, "11"),
        new(25, Type.Skin, "2"),
        new(26, Type.CityHall, "12"),
        new(28, Type.CityHall, "13"),
        new(30, Type.CityHall, "14"),
        new(30, Type.Skin, "2"),
        new(32, Type.CityHall, "15"),
        new(34, Type.CityHall, "16"),
        new(35, Type.Skin, "2"),
        new(36, Type.CityHall, "17"),
        new(38, Type.CityHall, "18"),
        new(40, Type.CityHall, "19"),
        new(40, Type.Skin, "2"),
        new(42, Type.CityHall, "20"),
        new(44, Type.CityHall, "21"),
        new(45, Type.Skin, "2"),
        new(46, Type.CityHall, "22"),
        new(48, Type.CityHall, "23"),
        new(50, Type.CityHall, "24"),
        new(50, Type.Skin, "2"),
    ];

    /// <summary>What the hero's level has opened, or the last one before it that opened anything, and what the levels after it will open.</summary>
    public static IEnumerable<IGrouping<uint, LevelUnlockConfig>> GetFrom(uint heroLevel)
    {
        // Level 19 opens nothing, so the start is 18. Level 1 comes before the whole table and
        // falls back to its first entry, level 2. Beyond 50 the start stays at 50, so the result
        // has at least one group.
        uint first = LevelUnlocksConfig.LastOrDefault(config => config.level <= heroLevel, LevelUnlocksConfig[0]).level;
        // Relies on the ascending order: skipping ends at the first entry that reaches the start.
        // Groups come in table order, and so do the entries within them. For level 19 they are 18,
        // 20, 21, 24 and so on.
        return LevelUnlocksConfig.SkipWhile(config => config.level < first).GroupBy(config => config.level);
    }
}
