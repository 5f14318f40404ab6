/*
 * Checks the story's enemy configurations by comparing them with text. One table holds a row for
 * each enemy of the introduction, and Describe turns a configuration into a row of the same form,
 * with DescribeReward, Name and Join writing its parts. The strength of the minions is checked
 * apart from the table, exactly for a few enemies and as ranges by wave and lane. Tests name
 * enemies by their index in the introduction, so moving a row shifts the numbers that they use.
 */
using static Quenmara.StoryTileEnemy;

namespace Quenmara.Tests;

/// <summary>The story's enemies, as they were meant to be.</summary>
public sealed class StoryEnemyTableTests
{
    /// <summary>
    /// Level, waves, rank and looks; walls and blocked pieces of the board; special fields by lane and row; rules of the combat;
    /// traits of the minions; the extra reward and the crystals that it takes.
    /// </summary>
    const string Enemies = """
        1 1 Easy Greenman | 0 0 | | | |
        1 1 Easy FireGolem | 0 0 | | | | 20 SkinToken for Purple
        2 1 Medium WindGolem | 0 0 | AttackBoost10 | | |
        2 2 Easy WaterGolem | 0 5 | | | ElementResistance[4,50] |
        3 2 Easy StoneGolem | 5 0 | ArmorBoost10 | | HealsPerRound[3,5] |
        3 1 Medium Greenman | 0 0 | | SymbolDrawingOnly[200,5,3,4,2,0] | | 10 Diamond for Green
        3 3 Medium WaterGolem | 5 0 | ArmorBoost01 HpBoost21 | | IncreasesStatWhenAttacked[0,3] IncreasesStatWhenSpawnedInFront[0,5] |
        4 2 Easy WindGolem | 0 4 | | | Taunt[] | 10 SkinToken for Yellow Blue
        4 2 Easy WaterGolem | 4 2 | AttackBoost22 | | ElementVulnerability[3,50] |
        4 2 Easy Greenman | 6 0 | | | DecreasesRandomMinionHpPerRound[2,1] |
        4 1 Medium FireGolem | 0 0 | | SymbolDrawingOnly[400,1,2,3,4,3,2,1] | |
        5 2 Easy StoneGolem | 6 0 | ArmorBoost12 AttackBoost11 | | IncreasesStatWhenAttacked[1,5] |
        5 2 Easy Greenman | 0 10 | AttackBoost22 HpBoost01 | | HealsPerRound[2,10] | 1 Energy for Green Red
        5 3 Medium WaterGolem | 6 0 | HpBoost20 | | ElementResistance[4,100] IncreasesStatWhenEnraged[0,20,50] |
        5 3 Medium WindGolem | 0 7 | ArmorBoost12 | ForbidsSpecificElementFlasks[1] | HealsPerRound[3,10] IncreasesStatWhenAttacked[1,10] IncreasesStatWhenAttacked[1,5] | 50 NormalSummonToken for Blue
        6 2 Easy StoneGolem | 7 0 | AttackBoost22 HpBoost02 | | IncreasesStatWhenAttacked[0,5] |
        6 2 Easy WindGolem | 1 8 | ArmorBoost11 | | StraightAttackOnly[] |
        6 2 Easy WindGolem | 5 0 | ArmorBoost02 AttackBoost20 | | HealsPerRound[2,5] | 50 RecruitToken for Blue
        6 2 Easy Greenman | 4 2 | HpBoost22 | | ElementResistance[3,100] | 5 SkinToken for Green
        6 3 Medium WaterGolem | 0 14 | | | IncreasesStatWhenSpawnedInFront[0,10] IncreasesStatWhenSpawnedInFront[1,10] |
        6 4 Hard Greenman | 1 0 | HpBoost00 HpBoost22 | | DecreasesRandomMinionHpPerRound[2,1] ElementVulnerability[4,90] IncreasesStatWhenAttacked[1,2] |
        7 2 Easy FireGolem | 3 0 | ArmorBoost01 AttackBoost21 | | IncreasesStatWhenSpawnedInFront[0,30] |
        7 2 Easy WindGolem | 0 12 | | | HealsPerRound[3,30] | 5 Diamond for Red Purple Yellow
        7 2 Easy WaterGolem | 4 0 | HpBoost21 | | IncreasesStatWhenEnraged[0,50,30] | 50 NormalSummonToken for Yellow
        7 2 Easy StoneGolem | 4 0 | AttackBoost02 | | ElementResistance[2,100] |
        7 3 Medium WindGolem | 0 1 | HpBoost02 HpBoost12 HpBoost22 | DecreasesMinionHp[2] | IncreasesStatWhenSpawnedInFront[0,15] IncreasesStatWhenSpawnedInFront[1,15] |
        7 1 Hard Greenman | 0 0 | | SymbolDrawingOnly[700,0,1,2,3,4,5,6,7,8,9] | |
        8 2 Easy Greenman | 12 0 | AttackBoost11 | | ElementResistance[1,150] |
        8 2 Easy WindGolem | 6 0 | ArmorBoost11 | | IncreasesStatWhenEnraged[0,50,30] | 5 SkinToken for Yellow
        8 2 Easy WaterGolem | 0 7 | Blocked11 | | DecreasesRandomMinionHpPerRound[2,2] |
        8 2 Easy StoneGolem | 6 0 | Blocked01 Blocked21 HpBoost11 | | IncreasesStatWhenSpawnedInFront[1,20] | 5 Diamond for Red Blue
        8 3 Medium FireGolem | 4 0 | ArmorBoost00 AttackBoost22 HpBoost11 | DecreasesMinionsToSpawn[] | ElementResistance[3,100] IncreasesStatWhenEnraged[0,20,60] IncreasesStatWhenEnraged[0,20,80] | 10 SkinToken for Purple
        8 3 Medium StoneGolem | 6 0 | Blocked01 Blocked21 HpBoost11 | | DecreasesRandomMinionHpPerRound[2,1] DecreasesRandomMinionHpPerRound[3,1] IncreasesStatWhenSpawnedInFront[0,20] | 50 NormalSummonToken for Green Red
        8 4 Hard WindGolem | 4 0 | AttackBoost10 Blocked00 Blocked22 HpBoost11 HpBoost12 | | HealsPerRound[2,10] HealsPerRound[2,20] HealsPerRound[3,20] HealsPerRound[3,30] IncreasesStatWhenAttacked[1,2] IncreasesStatWhenSpawnedInFront[0,10] |
        9 2 Easy Greenman | 3 0 | ArmorBoost02 Blocked12 | | ElementResistance[4,100] |
        9 2 Easy WaterGolem | 0 2 | | | StraightAttackOnly[] |
        9 2 Easy FireGolem | 3 0 | Blocked10 Blocked12 HpBoost11 | | ElementVulnerability[3,90] |
        9 1 Easy Greenman | 0 0 | | SymbolDrawingOnly[350,6,6,6,6,6] | |
        9 2 Easy Greenman | 8 0 | AttackBoost02 AttackBoost22 | | HealsPerRound[2,20] |
        9 3 Medium StoneGolem | 4 0 | AttackBoost12 Blocked02 Blocked22 | | ElementResistance[3,100] ElementResistance[4,100] | 244 Gold for Blue
        9 3 Medium WaterGolem | 9 0 | HpBoost10 | | KillsAllMinionInLanePerRound[3] StraightAttackOnly[] |
        9 3 Medium WindGolem | 5 0 | ArmorBoost20 HpBoost00 | IncreasesSpecificElementMinionAttack[3,30] | BlocksDamagePerRound[2] BlocksDamagePerRound[3] IncreasesStatWhenAttacked[1,2] | 10 SkinToken for Yellow Purple
        9 4 Hard StoneGolem | 5 0 | ArmorBoost12 AttackBoost10 HpBoost01 HpBoost21 | | ElementResistance[1,100] ElementResistance[1,200] ElementResistance[1,300] HealsPerRound[1,10] IncreasesStatWhenAttacked[0,3] |
        10 3 Medium FireGolem | 8 0 | HpBoost10 HpBoost11 HpBoost12 | | DecreasesRandomMinionHpPerRound[1,2] IncreasesStatWhenSpawnedInFront[1,20] IncreasesStatWhenSpawnedInFront[1,25] | 1 Gem for Green Purple Red
        10 4 Hard Greenman | 10 0 | ArmorBoost12 AttackBoost10 Blocked11 HpBoost01 HpBoost21 | | BlocksDamagePerRound[2] IncreasesStatWhenAttacked[1,5] IncreasesStatWhenEnraged[0,30,50] |
        """;

    /// <summary>
    /// Rows are compared one by one, so the table follows the order of IntroConfigurations, and a
    /// missing or extra row fails too. A raw string keeps the line ends of its source file:
    /// splitting at '\n' alone needs plain line feeds there, or a '\r' would stay on the rows.
    /// </summary>
    [Fact]
    public void Every_enemy_is_what_the_table_says() => Assert.Equal(Enemies.Split('\n'), IntroConfigurations.Select(Describe));

    /// <summary>
    /// A side minion and the leader of each wave: attack and armour for each point of an element, health for each of the
    /// hero's, and the percent that a swap adds to the attack.
    /// </summary>
    [Theory]
    [InlineData(3, "0.12 0.08 0.70 4.0, 0.12 0.08 0.70 4.0", "0.24 0.16 1.40 1.5, 0.40 0.24 2.10 1.5")]
    [InlineData(6, "0.14 0.08 0.72 4.0, 0.14 0.08 0.72 4.0", "0.28 0.16 1.44 1.0, 0.28 0.16 1.44 0.5", "0.24 0.16 1.44 1.5, 0.40 0.24 2.16 1.5")]
    [InlineData(20, "0.16 0.08 0.80 6.0, 0.16 0.08 0.80 6.0", "0.32 0.16 1.60 1.0, 0.34 0.56 1.60 1.0", "0.33 0.66 1.60 0.9, 0.34 0.66 1.60 0.9", "0.34 0.66 1.60 1.8, 0.51 0.84 2.40 2.8")]
    [InlineData(44, "0.16 0.08 0.80 6.0, 0.16 0.08 0.80 6.0", "0.32 0.16 1.65 1.0, 0.34 0.26 1.65 1.0", "0.34 0.26 1.65 1.0, 0.34 0.26 1.65 1.0", "0.34 0.26 1.70 1.95, 0.50 0.34 2.50 2.65")]
    public void Waves_grow_from_one_to_the_next(int enemy, params string[] waves)
    {
        // Lane 0 holds the side minion and lane 1 the leader. Each wave gives one string, so a row
        // of data also fixes the number of waves: enemy 6 has three, enemies 20 and 44 have four.
        Assert.Equal(waves, IntroConfigurations[enemy].minionCards.Select(wave => $"{Describe(wave[0])}, {Describe(wave[1])}"));

        static string Describe(OpponentMinionCard card) => $"{card.relativeAttack:0.00} {card.relativeArmor:0.00} {card.relativeHp:0.00} {card.attackBoostPerSwapInPercent:0.0#}";
    }

    /// <summary>From and to, in hundredths, for the side minions or the leader of one wave of so many.</summary>
    [Theory]
    [InlineData(2, 0, 0, 12, 18, 8, 13, 70, 80, 400, 800)]
    [InlineData(2, 1, 0, 24, 40, 13, 31, 112, 160, 150, 200)]
    [InlineData(2, 1, 1, 36, 58, 24, 99, 210, 264, 150, 300)]
    [InlineData(3, 0, 0, 14, 16, 8, 13, 72, 80, 400, 600)]
    [InlineData(3, 1, 0, 27, 37, 16, 21, 110, 165, 100, 100)]
    [InlineData(3, 1, 1, 27, 42, 16, 66, 110, 180, 50, 100)]
    [InlineData(3, 2, 0, 24, 52, 6, 21, 85, 170, 150, 200)]
    [InlineData(3, 2, 1, 28, 58, 19, 34, 190, 260, 150, 300)]
    [InlineData(4, 0, 0, 14, 16, 8, 13, 72, 80, 400, 600)]
    [InlineData(4, 1, 0, 27, 37, 16, 21, 110, 165, 100, 100)]
    [InlineData(4, 1, 1, 27, 42, 16, 66, 110, 180, 50, 100)]
    [InlineData(4, 2, 0, 27, 42, 16, 66, 110, 180, 50, 100)]
    [InlineData(4, 2, 1, 27, 42, 16, 66, 110, 180, 50, 100)]
    [InlineData(4, 3, 0, 32, 35, 21, 66, 160, 170, 180, 200)]
    [InlineData(4, 3, 1, 48, 51, 34, 84, 240, 250, 265, 300)]
    public void Every_minion_is_as_strong_as_its_place_allows(
        int waves, int wave, int lane, int lowAttack, int highAttack, int lowArmor, int highArmor, int lowHealth, int highHealth, int lowBoost, int highBoost)
    {
        // An enemy is measured only against the rows for its own number of waves. The last wave
        // has the strongest leader: with two waves its attack may reach 0.58, where the side
        // minion beside it stops at 0.40.
        foreach (var enemy in IntroConfigurations.Where(enemy => enemy.minionCards.Length == waves))
        {
            var card = enemy.minionCards[wave][lane];
            // The bounds themselves are allowed. Enemy 3, with two waves, opens with an attack of
            // 0.12, which becomes 12 and just meets the lower bound of its row.
            Assert.InRange(card.relativeAttack * 100, lowAttack, highAttack);
            Assert.InRange(card.relativeArmor * 100, lowArmor, highArmor);
            Assert.InRange(card.relativeHp * 100, lowHealth, highHealth);
            // The boost is a percentage already, so 400 in the data stands for 4 percent per swap,
            // not for a factor of four.
            Assert.InRange(card.attackBoostPerSwapInPercent * 100, lowBoost, highBoost);
        }
    }

    /// <summary>Which enemies come back. With M the story goes on only past them, and with O they don't count.</summary>
    [Theory]
    [InlineData(0, "16 15M 21M 34 14 42 30 23M 33 19M 39 31 32M", "10 SkinToken for Red Purple Yellow")]
    [InlineData(1, "27M 15 38M 31 28 34MO 25O 36O 32M 19 40 43M 20 35 39M", "20 SpecialSummonToken for Green Blue Red")]
    [InlineData(2, "18M 30M 22 24M 36 25 19M 20 29 40 44 41M", "20 RecruitToken for Purple Yellow Blue")]
    [InlineData(3, "16M 24M 35 14 17M 32 30M 27 33 22M 41 42 43M", "20 SpecialSummonToken for Yellow Blue Green")]
    public void Rifts_bring_back_enemies_of_the_introduction(int rift, string enemies, string lastReward)
    {
        var configurations = RiftConfigurations[rift];
        // The number is the enemy's index in the introduction, counted from zero. It is found by
        // comparing the arrays of minions with ==, which asks for the same object; a copy with
        // equal minions would show as -1. "34MO" is thus enemy 34, both mandatory and an outlier.
        Assert.Equal(enemies.Split(' '), configurations.Select(enemy =>
            $"{Array.FindIndex(IntroConfigurations, known => known.minionCards == enemy.minionCards)}{(enemy.mandatory ? "M" : "")}{(enemy.outlier ? "O" : "")}"));
        // The extra reward of a rift belongs to its last enemy; DescribeReward gives an empty text
        // for the others.
        Assert.Equal(lastReward, DescribeReward(configurations[^1]));
        Assert.All(configurations.SkipLast(1), enemy => Assert.Equal("", DescribeReward(enemy)));
        Assert.All(configurations, enemy => Assert.Equal((0u, ""), (enemy.level, enemy.description)));
    }

    /// <summary>
    /// An enemy's index picks its text: the first three descriptions in the language data belong to
    /// enemies 0, 1 and 2 in that order. From the fourth on, the configuration's own description
    /// has to be empty.
    /// </summary>
    [Fact]
    public void Only_the_first_three_speak_for_themselves()
    {
        var texts = TestRules.Create().languageManager;
        Assert.Equal(texts.storyCombatEnemyCustomDescriptions.Take(3), IntroConfigurations.Take(3).Select(enemy => enemy.GetDescription(texts)));
        Assert.All(IntroConfigurations.Skip(3), enemy => Assert.Equal("", enemy.description));
    }

    /// <summary>
    /// Writes an enemy as a row of the table. Walls and blocked pieces are only counted, so two
    /// boards with equally many read alike wherever they lie. For enemy 3 the columns are "2 2 Easy
    /// WaterGolem", "0 5", two empty ones, "ElementResistance[4,50]" and an empty reward.
    /// </summary>
    static string Describe(Configuration enemy)
    {
        var (type, rank) = enemy.GetEnemyType();
        var tiles = enemy.predefinedTiles?.Values ?? [];
        // A field's key is its lane and its row, written without a separator: AttackBoost10 is
        // lane 1, row 0. Traits are gathered over all waves and minions, so the row tells which
        // occur but not who has them.
        string[] columns =
        [
            $"{enemy.level} {enemy.minionCards.Length} {rank} {type}",
            $"{tiles.Count(tile => tile.type == Tile.Type.Wall)} {tiles.Count(tile => tile.auxType == Tile.AuxType.Blocked)}",
            Join(enemy.predefinedCombatFields?.Select(field => $"{field.Value}{field.Key.x}{field.Key.y}")),
            Join(enemy.combatTraits?.Select(trait => Name(trait.type, trait.config))),
            Join(enemy.minionCards.SelectMany(wave => wave).SelectMany(card => card.traits).Select(trait => Name(trait.type, trait.config))),
            DescribeReward(enemy),
        ];
        // An empty column leaves two spaces between its bars, where the table has one. The
        // replacement runs twice because matches can't share a bar: "|  |  |  |" becomes "| |  |
        // |" in the first pass and "| | | |" in the second. Trimming drops the space after the
        // last bar when there is no reward.
        return string.Join(" | ", columns).Replace("|  |", "| |").Replace("|  |", "| |").TrimEnd();
    }

    /// <summary>
    /// The crystals keep the order of the configuration instead of being sorted, so "Green Red" and
    /// "Red Green" differ.
    /// </summary>
    static string DescribeReward(Configuration enemy) => enemy.extraReward is not { } reward ? ""
        : $"{reward.rewardValue} {reward.rewardType} for {string.Join(' ', enemy.extraRewardPowerCrystals)}";

    /// <summary>
    /// A trait without numbers still gets its brackets, as in "Taunt[]".
    /// </summary>
    static string Name(Enum type, uint[] config) => $"{type}[{string.Join(',', config)}]";

    /// <summary>
    /// Null and empty lists both give an empty text. Repeats are dropped, so a trait that several
    /// minions carry is named once. Ordinal order compares characters, not numbers, and puts [1,10]
    /// before [1,5]; the table has to be sorted in the same way.
    /// </summary>
    static string Join(IEnumerable<string>? parts) => string.Join(' ', (parts ?? []).Distinct().Order(StringComparer.Ordinal));
}
