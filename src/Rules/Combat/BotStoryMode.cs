/*
 * Sets up a story enemy from a table with one entry for each level from 1 to 50. Load takes the
 * raised values from GetBotConfiguration, keeps health and critical values itself, and leaves the
 * rest to LoadStoryEnemy, which fills every stat with the one element stat.
 */
namespace Quenmara;

/// <summary>An enemy of the story's introduction. Its strength depends on its level alone.</summary>
public sealed class BotStoryMode(GameRules rules) : Bot(rules)
{
    const float StatsMultiplier = 1.04f;
    const float HealthPointsMultiplier = 1.01f;
    const uint BaseCriticalDamage = 100;

    /// <summary>By level, the first one first. All but the critical chance are raised by the multipliers.</summary>
    static readonly (uint stats, uint maxHealthPoints, uint criticalChance)[] botConfigurations =
    [
        (681, 3817, 0), (781, 3914, 0), (840, 4210, 6), (992, 4975, 7), (1189, 5966, 8),
        (1338, 6713, 8), (1478, 7415, 8), (1616, 8106, 10), (1759, 8821, 10), (1918, 9616, 12),
        (2100, 10525, 12), (2298, 11512, 14), (2508, 12557, 14), (2721, 13617, 16), (2927, 14645, 16),
        (3120, 15609, 16), (3306, 16539, 16), (3490, 17459, 16), (3681, 18413, 16), (3889, 19453, 16),
        (4117, 20593, 16), (4359, 21802, 18), (4614, 23077, 18), (4881, 24412, 18), (5158, 25797, 20),
        (5441, 27214, 20), (5732, 28672, 20), (6036, 30196, 22), (6357, 31805, 22), (6704, 33543, 22),
        (7079, 35419, 24), (7482, 37433, 24), (7913, 39586, 24), (8373, 41882, 24), (8862, 44323, 24),
        (9380, 46909, 24), (9927, 49639, 24), (10502, 52510, 24), (11105, 55521, 24), (11733, 58660, 24),
        (12388, 61935, 24), (13074, 65366, 24), (13792, 68957, 26), (14546, 72728, 26), (15337, 76685, 26),
        (16170, 80853, 26), (17046, 85236, 28), (17971, 89864, 28), (18948, 94752, 28), (19982, 99925, 28),
    ];

    public static (uint stats, uint maxHealthPoints, uint criticalChance, uint criticalDamage) GetBotConfiguration(uint level)
    {
        // Level 1 is at index 0; level 0 and levels above 50 throw.
        var (stats, maxHealthPoints, criticalChance) = botConfigurations[level - 1];
        // The casts drop the fraction: level 1 gets 681 * 1.04 = 708.24, so 708, and 3817 * 1.01 =
        // 3855.17, so 3855. Critical damage grows with the chance, from 100 at level 1 to 128 at
        // level 50.
        return (
            (uint)(stats * StatsMultiplier), (uint)(maxHealthPoints * HealthPointsMultiplier), criticalChance,
            BaseCriticalDamage + criticalChance);
    }

    public void Load(string name, uint level, StoryTileEnemy.Configuration configuration)
    {
        (uint elementStat, maxHealthPoints, criticalChance, criticalDamage) = GetBotConfiguration(level);
        playerMinionCardEstimatedPowerBoost = PlayerMinionCard.CalculateEstimatedPowerBoost(level);
        // Comes last, since it marks the bot as ready.
        LoadStoryEnemy(name, level, elementStat, configuration);
    }
}
