/*
 * Builds the table of skins and, from it, one table for each race. A Group holds what its skins
 * share, a Row what is a skin's own, and With joins them into Desc objects. SkinDescsOfRaces then
 * has the Desc constructor map the elements to the race and raise the key elements, for the
 * Untamed as well, so SkinDescs has the numbers before that raise. It has to stand below
 * SkinDescs, since static fields are set in the order of the text. Races keep the order of rows,
 * so an index means the same skin in all these tables.
 */
using static Quenmara.Skin.SkinBonus.BonusType;

namespace Quenmara;

public sealed partial class Skin
{
    /// <summary>
    /// Used when a skin is adapted to a race, and only for elements that are key elements there;
    /// health and critical bonuses stay as written.
    /// </summary>
    const decimal SkinBonusKeyElementRatio = 1.25m;
    /// <summary>
    /// Raised values go up to a multiple of this: 35 * 1.25 = 43.75 becomes 45, while 40 * 1.25 =
    /// 50 stays.
    /// </summary>
    const uint SkinBonusValueCeilingFactor = 5;

    /// <summary>As the Untamed wear them, by ascending level. Both variants of a skin have the same number for a price.</summary>
    public static readonly Desc[] SkinDescs =
    [
        .. new Group(minLevel: 2, minAcquired: 0, normal: 35, premium: 40, health: 45).With(
            new Row(2, 20, [Fire], [Earth])),
        .. new Group(minLevel: 4, minAcquired: 1, normal: 35, premium: 45, health: 55).With(
            new Row(10, 30, [Lightning, Water], [Wind, Water]),
            new Row(4, 35, [Wind, Earth], [Fire, Lightning]),
            new Row(18, 40, [Fire, Earth], [Fire, Earth])),
        .. new Group(minLevel: 8, minAcquired: 2, normal: 60, premium: 75, health: 90).With(
            new Row(1, 50, [Wind, Water], [Wind, Lightning]),
            new Row(19, 60, [Fire, Lightning], [Earth, Water]),
            new Row(23, 70, [Fire, Earth], [Fire, Earth])),
        .. new Group(minLevel: 11, minAcquired: 3, normal: 80, premium: 100, health: 135).With(
            new Row(7, 100, [Wind, Lightning], [Lightning, Water]),
            new Row(6, 110, [Earth, Water], [Fire, Wind]),
            new Row(5, 120, [Fire, Earth], [Fire, Earth])),
        .. new Group(minLevel: 13, minAcquired: 4, normal: 90, premium: 110, health: 155).With(
            new Row(3, 150, [Wind, Lightning, Water], [Wind, Lightning, Water]),
            new Row(13, 160, [Fire, Lightning, Water], [Wind, Earth, Water]),
            new Row(11, 170, [Fire, Wind, Earth], [Fire, Lightning, Earth])),
        .. new Group(minLevel: 17, minAcquired: 5, normal: 125, premium: 155, health: 240).With(
            new Row(15, 200, [Wind, Lightning, Water], [Wind, Lightning, Water]),
            new Row(16, 220, [Wind, Earth, Water], [Fire, Lightning, Water]),
            new Row(9, 240, [Fire, Lightning, Earth], [Fire, Earth, Water])),
        .. new Group(minLevel: 20, minAcquired: 6, normal: 145, premium: 180, health: 295, criticalChance: 3).With(
            new Row(12, 300, [Fire, Wind, Lightning], [Lightning, Earth, Water]),
            new Row(8, 330, [Fire, Earth, Water], [Fire, Wind, Earth])),
        .. new Group(minLevel: 25, minAcquired: 7, normal: 185, premium: 230, health: 420, criticalChance: 3).With(
            new Row(17, 400, [Wind, Earth, Water], [Fire, Wind, Lightning]),
            new Row(21, 430, [Fire, Lightning, Earth], [Fire, Earth, Water])),
        .. new Group(minLevel: 30, minAcquired: 8, normal: 255, premium: 320, health: 585, criticalChance: 3, criticalDamage: 3).With(
            new Row(30, 500, [Fire, Lightning, Water], [Wind, Earth, Water]),
            new Row(14, 530, [Fire, Wind, Earth], [Fire, Lightning, Earth])),
        .. new Group(minLevel: 35, minAcquired: 9, normal: 325, premium: 405, health: 750, criticalChance: 4, criticalDamage: 4).With(
            new Row(20, 600, [Lightning, Earth, Water], [Fire, Wind, Lightning]),
            new Row(22, 630, [Fire, Wind, Earth], [Fire, Earth, Water])),
        .. new Group(minLevel: 40, minAcquired: 10, normal: 415, premium: 520, health: 955, criticalChance: 4, criticalDamage: 4).With(
            new Row(25, 700, [Fire, Wind, Lightning], [Wind, Earth, Water]),
            new Row(29, 730, [Fire, Earth, Water], [Fire, Lightning, Earth])),
        .. new Group(minLevel: 45, minAcquired: 11, normal: 530, premium: 660, health: 1215, criticalChance: 5, criticalDamage: 5).With(
            new Row(24, 800, [Wind, Earth, Water], [Fire, Lightning, Water]),
            new Row(26, 830, [Fire, Lightning, Earth], [Fire, Wind, Earth])),
        .. new Group(minLevel: 50, minAcquired: 12, normal: 675, premium: 845, health: 1550, criticalChance: 5, criticalDamage: 5).With(
            new Row(27, 900, [Fire, Wind, Lightning], [Lightning, Earth, Water]),
            new Row(28, 930, [Fire, Earth, Water], [Fire, Wind, Earth])),
    ];

    /// <summary>As each race wears them.</summary>
    public static readonly Desc[][] SkinDescsOfRaces =
        [.. Enumerable.Range(0, (int)Hero.Race.Count).Select(race => Array.ConvertAll(SkinDescs, desc => new Desc(desc, (Hero.Race)race)))];

    /// <summary>A skin as the table writes it, with the elements that each variant raises.</summary>
    readonly record struct Row(uint id, uint cost, SkinBonus.BonusType[] normal, SkinBonus.BonusType[] premium);

    /// <summary>
    /// Skins that open together and add the same: the normal variant to its elements only, the premium one also to health
    /// and, of later skins, to critical hits.
    /// </summary>
    sealed record Group(
        uint minLevel, uint minAcquired, uint normal, uint premium, uint health, uint criticalChance = 0, uint criticalDamage = 0)
    {
        /// <summary>
        /// The cost goes in twice, as tokens for the normal variant and as diamonds for the premium
        /// one. Row 2 thus sells Fire +35 for 20 tokens, and Earth +40 with health +45 for 20
        /// diamonds. In here, row.normal and row.premium are the elements, while normal and premium
        /// alone are the group's values.
        /// </summary>
        public IEnumerable<Desc> With(params Row[] rows) => rows.Select(row =>
            new Desc(row.id, minLevel, minAcquired, row.cost, row.cost, [.. Raise(row.normal, normal)], [.. GetPremiumBonus(row)]));

        /// <summary>
        /// Each element gets the full value, which isn't shared out: a row with three elements adds
        /// three times as much in all as one with a single element.
        /// </summary>
        static IEnumerable<SkinBonus> Raise(SkinBonus.BonusType[] elements, uint value) =>
            elements.Select(element => new SkinBonus(element, value));

        /// <summary>
        /// Critical bonuses that the group leaves at 0 are filtered out, so a skin lists only what
        /// it adds. The group of level 20 has a critical chance of 3 and no damage: its premium
        /// skins list three elements at 180, health 295 and the chance.
        /// </summary>
        IEnumerable<SkinBonus> GetPremiumBonus(Row row) => Raise(row.premium, premium)
            .Concat([new(HealthPoints, health), new(CriticalChance, criticalChance), new(CriticalDamage, criticalDamage)])
            .Where(bonus => bonus.value > 0);
    }
}
