/*
 * Lists the enemies of the introduction and builds those of the rifts from them. WithBoards gives
 * each introduction entry the board that has its position as number, and InRift then copies an
 * entry by that same position, so the order of the list binds the boards and the rifts alike.
 * Static fields are set from top to bottom: IntroConfigurations must stand above
 * RiftConfigurations, and that above RiftCombatCounts, or the later ones would read null. The
 * counts come out as 13, 12, 12 and 13, as rift 1 has three outliers among its 15 enemies.
 */
using static Quenmara.CombatField.Type;
using static Quenmara.CombatTrait.Type;
using static Quenmara.OpponentMinionCard.RankType;
using static Quenmara.OpponentMinionCard.Type;
using static Quenmara.OpponentMinionTrait.Type;
using static Quenmara.StoryEnemyWaves;
using static Quenmara.StoryTileEnemy.Type;
using static Quenmara.StoryTilePowerCrystal.Type;
using Reward = Quenmara.CommonReward.Type;

#pragma warning disable format // each enemy has its number before it

namespace Quenmara;

public sealed partial class StoryTileEnemy
{
    // What traits name by number.
    const uint Attack = 0, Armor = 1;
    /// <summary>
    /// Traits keep their settings as plain numbers, hence constants and not an enum.
    /// Configuration.Describe uses the same numbers as an index into the element names, so Water
    /// must stay 4 as long as its name is the fifth there.
    /// </summary>
    const uint Fire = 0, Wind = 1, Lightning = 2, Earth = 3, Water = 4;

    /// <summary>The introduction's enemies. Their boards have the same numbers in <see cref="StoryEnemyBoards"/>.</summary>
    public static readonly Configuration[] IntroConfigurations = WithBoards(
        /* 0 */ new(1, [
            [
                Card(StoneGolem, Easy_Base, 0.50m, 0.02m, 0.35m, 1.0m),
                Card(Greenman, Easy_Base, 0.40m, 0.03m, 0.30m, 2.0m),
                Card(StoneGolem, Easy_Base, 0.30m, 0.04m, 0.35m, 3.0m),
            ],
        ])
        {
            description = "{[0]}",
        },
        /* 1 */ new(1, [
            [
                Card(WindGolem, Easy_Base, 0.40m, 0.04m, 0.55m, 2.0m),
                Card(FireGolem, Easy_Base, 0.45m, 0.05m, 0.65m, 2.0m),
                Card(WindGolem, Easy_Base, 0.35m, 0.06m, 0.55m, 2.0m),
            ],
        ])
        {
            description = "{[1]}",
            extraReward = new(Reward.SkinToken, 20), extraRewardPowerCrystals = [Purple],
        },
        /* 2 */ new(2, [
            [
                Card(WaterGolem, Easy_Base, 0.35m, 0.06m, 0.60m, 2.0m),
                Card(WindGolem, Medium_Base, 0.40m, 0.03m, 0.90m, 3.0m),
                Card(WaterGolem, Easy_Base, 0.30m, 0.08m, 0.60m, 2.5m),
            ],
        ])
        {
            description = "{[2]}",
            predefinedCombatFields = new() { [(1, 0)] = AttackBoost },
        },
        /* 3 */ new(2, TwoWaves(0.00m, FireGolem, WaterGolem, new(ElementResistance, Water, 50))),
        /* 4 */ new(3, TwoWaves(0.30m, WaterGolem, StoneGolem, new(HealsPerRound, 3, 5)))
        {
            // Lane 1, row 0. Assigning by index replaces an earlier entry for the same cell
            // without an error, where Add would throw, so a cell written twice goes unnoticed and
            // the last one counts.
            predefinedCombatFields = new() { [(1, 0)] = ArmorBoost },
        },
        /* 5 */ new(3, NoWaves(Greenman, Medium))
        {
            combatTraits = [new(SymbolDrawingOnly, [200, 5, 3, 4, 2, 0])],
            extraReward = new(Reward.Diamond, 10), extraRewardPowerCrystals = [Green],
        },
        /* 6 */ new(3, ThreeWaves(0.00m, WindGolem, WaterGolem, new(IncreasesStatWhenAttacked, Attack, 3),
            [new(IncreasesStatWhenSpawnedInFront, Attack, 5), new(IncreasesStatWhenAttacked, Attack, 3)]))
        {
            // The list sorts by lane first and then by row, so the order in which the cells are
            // written here has no effect.
            predefinedCombatFields = new() { [(0, 1)] = ArmorBoost, [(2, 1)] = HpBoost },
        },
        /* 7 */ new(4, TwoWaves(0.22m, FireGolem, WindGolem, new(Taunt)))
        {
            // All the crystals listed are the price of the one reward. Enemy 5 asks for a single
            // crystal, this one for two and enemy 22 for three.
            extraReward = new(Reward.SkinToken, 10), extraRewardPowerCrystals = [Yellow, Blue],
        },
        /* 8 */ new(4, TwoWaves(0.00m, StoneGolem, WaterGolem, new(ElementVulnerability, Earth, 50), armor: 0.25m))
        {
            // For a vulnerability or a resistance the description names only the element, here
            // Earth. The 50 can be changed without touching a text.
            predefinedCombatFields = new() { [(2, 2)] = AttackBoost },
        },
        /* 9 */ new(4, TwoWaves(0.03m, WindGolem, Greenman, new(DecreasesRandomMinionHpPerRound, 2, 1))),
        /* 10 */ new(4, NoWaves(FireGolem, Medium)) { combatTraits = [new(SymbolDrawingOnly, [400, 1, 2, 3, 4, 3, 2, 1])] },
        /* 11 */ new(5, TwoWaves(0.21m, FireGolem, StoneGolem, new(IncreasesStatWhenAttacked, Armor, 5)))
        {
            predefinedCombatFields = new() { [(1, 1)] = AttackBoost, [(1, 2)] = ArmorBoost },
        },
        /* 12 */ new(5, TwoWaves(0.34m, WaterGolem, Greenman, new(HealsPerRound, 2, 10)))
        {
            predefinedCombatFields = new() { [(0, 1)] = HpBoost, [(2, 2)] = AttackBoost },
            extraReward = new(Reward.Energy, 1), extraRewardPowerCrystals = [Green, Red],
        },
        /* 13 */ new(5, ThreeWaves(0.64m, StoneGolem, WaterGolem, new(ElementResistance, Water, 100),
            [new(IncreasesStatWhenEnraged, Attack, 20, 50), new(ElementResistance, Water, 100)]))
        {
            // Up to this enemy a change stays within the introduction. From 14 on, all but 26 and
            // 37 appear in at least one rift as well, and there they share the waves, fields,
            // boards and combat traits given here.
            predefinedCombatFields = new() { [(2, 0)] = HpBoost },
        },
        /* 14 */ new(5, ThreeWaves(0.68m, FireGolem, WindGolem, new(IncreasesStatWhenAttacked, Armor, 5),
            [new(HealsPerRound, 3, 10), new(IncreasesStatWhenAttacked, Armor, 10)]))
        {
            // Wind is 1 here, and the description uses it to pick the name of the element. Rifts 0
            // and 3 take over this trait and the field below, but not the reward.
            combatTraits = [new(ForbidsSpecificElementFlasks, [Wind])],
            predefinedCombatFields = new() { [(1, 2)] = ArmorBoost },
            extraReward = new(Reward.NormalSummonToken, 50), extraRewardPowerCrystals = [Blue],
        },
        /* 15 */ new(6, TwoWaves(0.32m, WindGolem, StoneGolem, new(IncreasesStatWhenAttacked, Attack, 5)))
        {
            // Also the layout of this enemy in rifts 0 and 1. It is mandatory only in rift 0, for
            // that is set by each call of InRift and not here.
            predefinedCombatFields = new() { [(2, 2)] = AttackBoost, [(0, 2)] = HpBoost },
        },
        /* 16 */ new(6, [
            Equal(Card(FireGolem, Easy_0E_Base, -0.04m, 0.00m, -0.10m, -4.0m)),
            [
                Card(FireGolem, Easy_T_Base, -0.08m, 0.02m, -0.30m, -0.5m),
                Card(WindGolem, Easy_B_Base, -0.10m, 0.00m, -0.30m, -1.5m, [new(StraightAttackOnly)]),
                Card(FireGolem, Easy_T_Base, -0.08m, 0.03m, -0.30m, -0.5m),
            ],
        ])
        {
            // Rifts 0 and 3 both begin with this enemy and keep the boost in the middle, while its
            // level 6 gives way to the hero's.
            predefinedCombatFields = new() { [(1, 1)] = ArmorBoost },
        },
        /* 17 */ new(6, TwoWaves(0.46m, WaterGolem, WindGolem, new(HealsPerRound, 2, 5)))
        {
            // Returns only in rift 3, where it is mandatory and has no extra reward.
            predefinedCombatFields = new() { [(0, 2)] = ArmorBoost, [(2, 0)] = AttackBoost },
            extraReward = new(Reward.RecruitToken, 50), extraRewardPowerCrystals = [Blue],
        },
        /* 18 */ new(6, TwoWaves(0.58m, StoneGolem, Greenman, new(ElementResistance, Earth, 100)))
        {
            predefinedCombatFields = new() { [(2, 2)] = HpBoost },
            extraReward = new(Reward.SkinToken, 5), extraRewardPowerCrystals = [Green],
        },
        /* 19 */ new(6, ThreeWaves(0.28m, FireGolem, WaterGolem, new(IncreasesStatWhenSpawnedInFront, Armor, 10),
            [new(IncreasesStatWhenSpawnedInFront, Attack, 10), new(IncreasesStatWhenSpawnedInFront, Armor, 10)])),
        /* 20 */ new(6, [
            Equal(Card(StoneGolem, Easy_0N_Base, 0, 0, 0, 0)),
            Flanked(
                Card(StoneGolem, Easy_N_Base, 0, 0, 0, 0),
                Card(Greenman, Medium_N_Base, 0.02m, 0.40m, 0.00m, 0.0m, [new(ElementVulnerability, Water, 90)])),
            Flanked(
                Card(Greenman, Medium_N_Base, 0.01m, 0.50m, 0.00m, -0.1m, [new(ElementVulnerability, Water, 90)]),
                Card(Greenman, Medium_N_Base, 0.02m, 0.50m, 0.00m, -0.1m, [new(ElementVulnerability, Water, 90)])),
            Flanked(
                Card(StoneGolem, Medium_H_Base, 0.02m, 0.50m, 0.00m, -0.2m,
                    [new(ElementVulnerability, Water, 90), new(IncreasesStatWhenAttacked, Armor, 2)]),
                Card(Greenman, Hard_B_Base, 0.03m, 0.60m, 0.00m, -0.2m,
                    [new(DecreasesRandomMinionHpPerRound, 2, 1), new(ElementVulnerability, Water, 90),
                     new(IncreasesStatWhenAttacked, Armor, 2)])),
        ])
        {
            // The cards of this enemy state the vulnerability to water five times with the same
            // numbers, but the description names it once. Rifts 1 and 2 use the enemy too.
            predefinedCombatFields = new() { [(0, 0)] = HpBoost, [(2, 2)] = HpBoost },
        },
        /* 21 */ new(7, TwoWaves(0.61m, StoneGolem, FireGolem, new(IncreasesStatWhenSpawnedInFront, Attack, 30)))
        {
            predefinedCombatFields = new() { [(0, 1)] = ArmorBoost, [(2, 1)] = AttackBoost },
        },
        /* 22 */ new(7, TwoWaves(0.59m, Greenman, WindGolem, new(HealsPerRound, 3, 30)))
        {
            // Reward and price belong together and are set as a pair throughout the table. InRift
            // clears both, so in rifts 2 and 3 this enemy offers no diamonds.
            extraReward = new(Reward.Diamond, 5), extraRewardPowerCrystals = [Red, Purple, Yellow],
        },
        /* 23 */ new(7, TwoWaves(0.72m, WindGolem, WaterGolem, new(IncreasesStatWhenEnraged, Attack, 50, 30)))
        {
            predefinedCombatFields = new() { [(2, 1)] = HpBoost },
            extraReward = new(Reward.NormalSummonToken, 50), extraRewardPowerCrystals = [Yellow],
        },
        /* 24 */ new(7, TwoWaves(0.62m, FireGolem, StoneGolem, new(ElementResistance, Lightning, 100)))
        {
            predefinedCombatFields = new() { [(0, 2)] = AttackBoost },
        },
        /* 25 */ new(7, ThreeWaves(0.00m, WaterGolem, WindGolem, new(IncreasesStatWhenSpawnedInFront, Armor, 15),
            [new(IncreasesStatWhenSpawnedInFront, Attack, 15), new(IncreasesStatWhenSpawnedInFront, Armor, 15)], health: -0.50m))
        {
            // The 2 is also put into the description, as Describe formats the first number of this
            // trait, so combat and text change together. In rift 1 this enemy is an outlier, in
            // rift 2 it counts.
            combatTraits = [new(DecreasesMinionHp, [2])],
            predefinedCombatFields = new() { [(0, 2)] = HpBoost, [(1, 2)] = HpBoost, [(2, 2)] = HpBoost },
        },
        /* 26 */ new(7, NoWaves(Greenman, Hard))
        {
            combatTraits = [new(SymbolDrawingOnly, [700, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9])],
        },
        /* 27 */ new(8, TwoWaves(0.47m, FireGolem, Greenman, new(ElementResistance, Wind, 150), armor: 0.16m))
        {
            // Rift 1 begins with this enemy as a mandatory one. Rift 3 has it too, but not as
            // mandatory.
            predefinedCombatFields = new() { [(1, 1)] = AttackBoost },
        },
        /* 28 */ new(8, TwoWaves(0.42m, StoneGolem, WindGolem, new(IncreasesStatWhenEnraged, Attack, 50, 30)))
        {
            predefinedCombatFields = new() { [(1, 1)] = ArmorBoost },
            extraReward = new(Reward.SkinToken, 5), extraRewardPowerCrystals = [Yellow],
        },
        /* 29 */ new(8, TwoWaves(0.35m, FireGolem, WaterGolem, new(DecreasesRandomMinionHpPerRound, 2, 2)))
        {
            // Blocked is a value in the same list as the boosts, so a cell can be blocked or give
            // a boost, but not both.
            predefinedCombatFields = new() { [(1, 1)] = Blocked },
        },
        /* 30 */ new(8, TwoWaves(0.51m, Greenman, StoneGolem, new(IncreasesStatWhenSpawnedInFront, Armor, 20)))
        {
            // Row 1 across the three lanes, with the way open only in the middle. Enemy 32 has the
            // same fields in a list of its own, so a change here doesn't reach it, though it does
            // reach rifts 0, 2 and 3.
            predefinedCombatFields = new() { [(0, 1)] = Blocked, [(1, 1)] = HpBoost, [(2, 1)] = Blocked },
            extraReward = new(Reward.Diamond, 5), extraRewardPowerCrystals = [Red, Blue],
        },
        /* 31 */ new(8, ThreeWaves(0.28m, WindGolem, FireGolem, new(IncreasesStatWhenEnraged, Attack, 20, 60),
            [new(IncreasesStatWhenEnraged, Attack, 20, 80), new(ElementResistance, Earth, 100)]))
        {
            // This trait takes no numbers. Describe handles it in its last case, which returns the
            // text without reading the config; a case that formats config[0] would fail on the
            // empty array.
            combatTraits = [new(DecreasesMinionsToSpawn, [])],
            predefinedCombatFields = new() { [(0, 0)] = ArmorBoost, [(1, 1)] = HpBoost, [(2, 2)] = AttackBoost },
            extraReward = new(Reward.SkinToken, 10), extraRewardPowerCrystals = [Purple],
        },
        /* 32 */ new(8, ThreeWaves(0.07m, WaterGolem, StoneGolem, new(DecreasesRandomMinionHpPerRound, 2, 1),
            [new(DecreasesRandomMinionHpPerRound, 3, 1), new(IncreasesStatWhenSpawnedInFront, Attack, 20)]))
        {
            // In rift 0 this is the last enemy and gets a reward of its own there: 10 skin tokens
            // for red, purple and yellow. In rifts 1 and 3 it has none.
            predefinedCombatFields = new() { [(0, 1)] = Blocked, [(1, 1)] = HpBoost, [(2, 1)] = Blocked },
            extraReward = new(Reward.NormalSummonToken, 50), extraRewardPowerCrystals = [Green, Red],
        },
        /* 33 */ new(8, [
            Equal(Card(StoneGolem, Easy_0N_Base, 0, 0, 0, 0)),
            Flanked(
                Card(StoneGolem, Easy_N_Base, -0.03m, 0.00m, -0.25m, 0.0m),
                Card(WindGolem, Medium_N_Base, -0.02m, 0.00m, -0.25m, 0.0m, [new(HealsPerRound, 3, 30)])),
            Flanked(
                Card(WindGolem, Medium_N_Base, -0.02m, 0.00m, -0.25m, 0.0m, [new(HealsPerRound, 2, 20)]),
                Card(WindGolem, Medium_N_Base, -0.02m, 0.00m, -0.25m, 0.0m,
                    [new(IncreasesStatWhenAttacked, Armor, 2), new(HealsPerRound, 2, 10)])),
            Flanked(
                Card(StoneGolem, Medium_H_Base, 0.01m, 0.05m, 0.05m, -0.1m,
                    [new(IncreasesStatWhenSpawnedInFront, Attack, 10)]),
                Card(WindGolem, Hard_B_Base, 0.01m, 0.10m, 0.05m, -0.35m,
                    [new(HealsPerRound, 3, 20), new(IncreasesStatWhenSpawnedInFront, Attack, 10)])),
        ])
        {
            // Fills lane 1 in all three rows and blocks two opposite corners. The four healing
            // traits of the cards above differ in their numbers only, so the description mentions
            // healing once.
            predefinedCombatFields = new()
            {
                [(1, 0)] = AttackBoost, [(1, 2)] = HpBoost, [(0, 0)] = Blocked,
                [(1, 1)] = HpBoost, [(2, 2)] = Blocked,
            },
        },
        /* 34 */ new(9, TwoWaves(0.34m, FireGolem, Greenman, new(ElementResistance, Water, 100)))
        {
            // Rift 1 has this enemy as both mandatory and an outlier: the two flags are
            // independent, so it pays more and still isn't counted among the combats. In rift 0 it
            // has neither.
            predefinedCombatFields = new() { [(0, 2)] = ArmorBoost, [(1, 2)] = Blocked },
        },
        /* 35 */ new(9, TwoWaves(0.00m, Greenman, WaterGolem, new(StraightAttackOnly))),
        /* 36 */ new(9, TwoWaves(0.24m, WindGolem, FireGolem, new(ElementVulnerability, Earth, 90), armor: 0.75m))
        {
            // All of lane 1, with the boost between two blocked cells. An outlier in rift 1, but
            // counted in rift 2.
            predefinedCombatFields = new() { [(1, 0)] = Blocked, [(1, 1)] = HpBoost, [(1, 2)] = Blocked },
        },
        /* 37 */ new(9, NoWaves(Greenman, Easy)) { combatTraits = [new(SymbolDrawingOnly, [350, 6, 6, 6, 6, 6])] },
        /* 38 */ new(9, [
            Equal(Card(StoneGolem, Easy_0E_Base, 0.00m, 0.03m, -0.03m, -1.2m)),
            [
                Card(StoneGolem, Easy_T_Base, 0.03m, 0.05m, -0.08m, -0.2m),
                Card(Greenman, Easy_B_Base, 0.07m, 0.09m, 0.12m, -0.3m, [new(HealsPerRound, 2, 20)]),
                Card(WaterGolem, Easy_T_Base, 0.03m, 0.05m, -0.08m, -0.2m),
            ],
        ])
        {
            // The enemy is named after the Greenman of rank Easy_B_Base, the second card of the
            // last wave, although golems stand on both sides of it. Putting another card there
            // renames the enemy, in rift 1 too.
            predefinedCombatFields = new() { [(0, 2)] = AttackBoost, [(2, 2)] = AttackBoost },
        },
        /* 39 */ new(9, ThreeWaves(0.16m, FireGolem, StoneGolem, new(ElementResistance, Earth, 100),
            [new(ElementResistance, Water, 100), new(ElementResistance, Earth, 100)]))
        {
            // The gold is for the introduction only. As the last enemy of rift 1 it offers 20
            // special summon tokens for green, blue and red instead, and in rift 0 nothing extra.
            predefinedCombatFields = new() { [(0, 2)] = Blocked, [(1, 2)] = AttackBoost, [(2, 2)] = Blocked },
            extraReward = new(Reward.Gold, 244), extraRewardPowerCrystals = [Blue],
        },
        /* 40 */ new(9, ThreeWaves(0.00m, Greenman, WaterGolem, new(StraightAttackOnly),
            [new(KillsAllMinionInLanePerRound, 3), new(StraightAttackOnly)], health: -0.50m))
        {
            predefinedCombatFields = new() { [(1, 0)] = HpBoost },
        },
        /* 41 */ new(9, ThreeWaves(0.24m, FireGolem, WindGolem, new(BlocksDamagePerRound, 3),
            [new(IncreasesStatWhenAttacked, Armor, 2), new(BlocksDamagePerRound, 2)]))
        {
            // The element comes first and the strength second, and both go into the description.
            // Swapped, the 30 would be used as the index of an element name.
            combatTraits = [new(IncreasesSpecificElementMinionAttack, [Earth, 30])],
            predefinedCombatFields = new() { [(0, 0)] = HpBoost, [(2, 0)] = ArmorBoost },
            extraReward = new(Reward.SkinToken, 10), extraRewardPowerCrystals = [Yellow, Purple],
        },
        /* 42 */ new(9, [
            Equal(Card(FireGolem, Easy_0N_Base, 0, 0, 0, 0)),
            Flanked(
                Card(FireGolem, Easy_N_Base, 0.00m, 0.03m, 0.00m, 0.0m),
                Card(StoneGolem, Medium_N_Base, 0.02m, 0.08m, 0.00m, 0.0m, [new(ElementResistance, Wind, 100)])),
            Equal(Card(StoneGolem, Medium_N_Base, 0.02m, 0.08m, 0.00m, 0.0m, [new(ElementResistance, Wind, 200)])),
            Flanked(
                Card(FireGolem, Medium_H_Base, 0.00m, 0.05m, 0.00m, -0.20m,
                    [new(ElementResistance, Wind, 200), new(IncreasesStatWhenAttacked, Attack, 3)]),
                Card(StoneGolem, Hard_B_Base, 0.00m, 0.10m, 0.00m, -0.35m,
                    [new(HealsPerRound, 1, 10), new(ElementResistance, Wind, 300),
                     new(IncreasesStatWhenAttacked, Attack, 3)])),
        ])
        {
            // The four cells around the middle, which itself is left without an entry. Rifts 0 and
            // 3 fight on the same fields.
            predefinedCombatFields = new()
            {
                [(1, 0)] = AttackBoost, [(1, 2)] = ArmorBoost,
                [(2, 1)] = HpBoost, [(0, 1)] = HpBoost,
            },
        },
        /* 43 */ new(10, ThreeWaves(0.32m, WaterGolem, FireGolem, new(IncreasesStatWhenSpawnedInFront, Armor, 20),
            [new(DecreasesRandomMinionHpPerRound, 1, 2), new(IncreasesStatWhenSpawnedInFront, Armor, 25)]))
        {
            // Hp boosts along the whole of lane 1. Rifts 1 and 3 keep them; the gem stays behind,
            // and as the last enemy of rift 3 this one gets 20 special summon tokens for yellow,
            // blue and green.
            predefinedCombatFields = new() { [(1, 0)] = HpBoost, [(1, 1)] = HpBoost, [(1, 2)] = HpBoost },
            extraReward = new(Reward.Gem, 1), extraRewardPowerCrystals = [Green, Purple, Red],
        },
        /* 44 */ new(10, [
            Equal(Card(StoneGolem, Easy_0N_Base, 0, 0, 0, 0)),
            Flanked(
                Card(StoneGolem, Easy_N_Base, 0.00m, 0.00m, 0.05m, 0.0m),
                Card(Greenman, Medium_N_Base, 0.02m, 0.10m, 0.05m, 0.0m, [new(IncreasesStatWhenAttacked, Armor, 5)])),
            Equal(Card(Greenman, Medium_N_Base, 0.02m, 0.10m, 0.05m, 0.0m, [new(IncreasesStatWhenAttacked, Armor, 5)])),
            Flanked(
                Card(StoneGolem, Medium_H_Base, 0.02m, 0.10m, 0.10m, -0.05m,
                    [new(IncreasesStatWhenEnraged, Attack, 30, 50), new(IncreasesStatWhenAttacked, Armor, 5)]),
                Card(Greenman, Hard_B_Base, 0.02m, 0.10m, 0.10m, -0.35m,
                    [new(BlocksDamagePerRound, 2), new(IncreasesStatWhenEnraged, Attack, 30, 50),
                     new(IncreasesStatWhenAttacked, Armor, 5)])),
        ])
        {
            // The cells around the middle as for enemy 42, but with the middle blocked. A new
            // enemy belongs after this one, so that the numbers used by the boards and by InRift
            // stay valid, and it would read board 45.
            predefinedCombatFields = new()
            {
                [(1, 0)] = AttackBoost, [(1, 1)] = Blocked, [(1, 2)] = ArmorBoost,
                [(0, 1)] = HpBoost, [(2, 1)] = HpBoost,
            },
        });

    /// <summary>By rift. They are those of the introduction once more, at the hero's level.</summary>
    public static readonly Configuration[][] RiftConfigurations =
    [
        [
            InRift(16), InRift(15, mandatory: true), InRift(21, mandatory: true), InRift(34), InRift(14), InRift(42),
            InRift(30), InRift(23, mandatory: true), InRift(33), InRift(19, mandatory: true), InRift(39), InRift(31),
            InRift(32, mandatory: true) with
            {
                extraReward = new(Reward.SkinToken, 10), extraRewardPowerCrystals = [Red, Purple, Yellow],
            },
        ],
        [
            InRift(27, mandatory: true), InRift(15), InRift(38, mandatory: true), InRift(31), InRift(28),
            InRift(34, mandatory: true, outlier: true), InRift(25, outlier: true), InRift(36, outlier: true),
            InRift(32, mandatory: true), InRift(19), InRift(40), InRift(43, mandatory: true), InRift(20), InRift(35),
            InRift(39, mandatory: true) with
            {
                extraReward = new(Reward.SpecialSummonToken, 20), extraRewardPowerCrystals = [Green, Blue, Red],
            },
        ],
        [
            InRift(18, mandatory: true), InRift(30, mandatory: true), InRift(22), InRift(24, mandatory: true),
            InRift(36), InRift(25), InRift(19, mandatory: true), InRift(20), InRift(29), InRift(40), InRift(44),
            InRift(41, mandatory: true) with
            {
                extraReward = new(Reward.RecruitToken, 20), extraRewardPowerCrystals = [Purple, Yellow, Blue],
            },
        ],
        [
            InRift(16, mandatory: true), InRift(24, mandatory: true), InRift(35), InRift(14),
            InRift(17, mandatory: true), InRift(32), InRift(30, mandatory: true), InRift(27), InRift(33),
            InRift(22, mandatory: true), InRift(41), InRift(42),
            InRift(43, mandatory: true) with
            {
                extraReward = new(Reward.SpecialSummonToken, 20), extraRewardPowerCrystals = [Yellow, Blue, Green],
            },
        ],
    ];

    /// <summary>The rifts in play, in their first order.</summary>
    public static readonly uint[] ActiveRifts = [0, 1, 2, 3];

    /// <summary>By rift, without the outliers.</summary>
    public static readonly uint[] RiftCombatCounts =
        [.. RiftConfigurations.Select(rift => (uint)rift.Count(configuration => !configuration.outlier))];

    /// <summary>
    /// The position in the list becomes the row, and nothing compares it with the number in the
    /// comment before an entry. An entry put in or taken out shifts the boards of all that follow.
    /// The boards are read at once, while the static fields are being set, so an exception from
    /// Read would make the whole class unusable and show up as a TypeInitializationException at its
    /// first use.
    /// </summary>
    static Configuration[] WithBoards(params Configuration[] configurations) =>
        [.. configurations.Select((configuration, row) => configuration with { predefinedTiles = StoryEnemyBoards.Read(row) })];

    /// <summary>
    /// Copies the record and resets what belongs to the introduction alone. Level 0 makes
    /// GetEnemyLevel return the hero's level, and the empty description lets the traits describe
    /// the enemy. What isn't named here is kept: InRift(14) still forbids wind flasks and has the
    /// armor boost in lane 1, row 2. The copy is shallow, so waves, boards and fields are the same
    /// objects as in the introduction and must not be changed in play. A reward for the rift has to
    /// be added to the result, as the last entry of each rift does.
    /// </summary>
    static Configuration InRift(int introRow, bool mandatory = false, bool outlier = false) => IntroConfigurations[introRow] with
    {
        level = 0, description = "", extraReward = null, extraRewardPowerCrystals = [], mandatory = mandatory, outlier = outlier,
    };
}
