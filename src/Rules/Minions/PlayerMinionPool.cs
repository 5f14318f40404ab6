/*
 * Holds the fixed table that gives each kind of minion its element, stars, base figures and
 * traits. A row's position is its key: the card's type picks the row, so moving or inserting a row
 * gives every later type another minion's values. The names in comments beside the rows play no
 * part in the lookup. Elements repeat in the order of their enum, so the first row is fire, the
 * fifth water and the sixth fire again, while stars never fall from one row to the next. Traits
 * are built once with the table, and their numbers are read back by position.
 */
using static Quenmara.Element.ElementType;
using static Quenmara.PlayerMinionTrait.Type;

namespace Quenmara;

/// <summary>All minions that a player can own.</summary>
public static partial class PlayerMinionPool
{
    // The stats that a trait can name.
    public const uint Attack = 0;
    /// <summary>
    /// These numbers go first in the config of each trait that names a stat, and GetDescription
    /// uses them as an index into the stat names, so changing one would name the wrong stat. The
    /// order after it is set by the trait's type. Kael's trait holds 0 and 3: the 0 becomes the
    /// name of attack, and the 3 stays a number. Iver's second trait holds 0, 3 and 10, where the 3
    /// is Earth cast to uint and is replaced by the element's name. Spikes names no stat, so
    /// Calder's 30 stands first and stays a number.
    /// </summary>
    public const uint Armor = 1;

    /// <summary>By <see cref="PlayerMinionCard.Type"/>.</summary>
    public static readonly PlayerMinionCard.Desc[] CardDescs =
    [   //                 element, stars, health, attack, armour, traits
        /* Skarde   */ new(Fire,      1, 5, 1.30m, 0.09m, []),
        /* Ulf      */ new(Wind,      1, 6, 1.00m, 0.16m, []),
        /* Frode    */ new(Lightning, 1, 4, 1.20m, 0.06m, [new(Pierce)]),
        /* Arne     */ new(Earth,     1, 4, 1.05m, 0.06m, [new(IncreasesStatForLaneMinions, Attack, 10)]),
        /* Gorm     */ new(Water,     1, 5, 1.25m, 0.12m, []),
        /* Gabor    */ new(Fire,      2, 5, 1.50m, 0.15m, [new(IncreasesStat, Attack, 3)]),
        /* Eluf     */ new(Wind,      2, 3, 1.80m, 0.12m, [new(LastBreathStat, Attack, 5)]),
        /* Qadir    */ new(Lightning, 2, 3, 1.00m, 0.04m, [new(MultiAttack)]),
        /* Kael     */ new(Earth,     2, 4, 1.65m, 0.20m, [new(DecreasesOpponentStatAfterAttack, Attack, 3)]),
        /* Tacitus  */ new(Water,     2, 5, 1.70m, 0.20m, [new(DecreasesOpponentStatWhenSpawned, Attack, 10)]),
        /* Halvor   */ new(Fire,      2, 4, 1.68m, 0.12m, [new(AbsorbsStat, Armor, 50)]),
        /* Eindride */ new(Wind,      2, 6, 1.60m, 0.15m, [new(Solo, Attack, 10)]),
        /* Gene     */ new(Lightning, 2, 5, 1.75m, 0.12m, [new(DecreasesOpponentStatWhenSpawned, Armor, 10)]),
        /* Harun    */ new(Earth,     2, 5, 1.50m, 0.16m, [new(VampireStat, Attack, 5)]),
        /* Brant    */ new(Water,     2, 3, 1.05m, 0.04m, [new(AttacksTwice)]),
        /* Damon    */ new(Fire,      2, 3, 1.80m, 0.08m, [new(DecreasesOpponentStatAfterAttack, Armor, 3)]),
        /* Stian    */ new(Wind,      2, 2, 1.25m, 0.16m, [new(MultiAttack)]),
        /* Eamon    */ new(Lightning, 2, 3, 1.90m, 0.10m, [new(IncreasesStatForLaneMinions, Armor, 10)]),
        /* Gael     */ new(Earth,     2, 4, 1.55m, 0.20m, [new(Pierce)]),
        /* Calder   */ new(Water,     2, 5, 1.50m, 0.14m, [new(Spikes, 30)]),
        /* Asger    */ new(Fire,      3, 4, 2.05m, 0.20m, [new(IncreasesStat, Armor, 6)]),
        /* Sten     */ new(Wind,      3, 4, 2.10m, 0.21m, [new(IncreasesStat, Attack, 6)]),
        /* Jary     */ new(Lightning, 3, 4, 2.20m, 0.16m, [new(IncreasesStatForLaneMinions, Attack, 15)]),
        /* Iver     */ new(Earth,     3, 3, 2.10m, 0.25m, [
            new(IncreasesStatPerRound, Armor, 6, 1),
            new(IncreasesStatForElementMinions, Attack, (uint)Earth, 10)]),
        /* Soini    */ new(Water,     3, 4, 2.05m, 0.24m, [new(LastBreathStat, Armor, 10), new(AbsorbsStat, Attack, 50)]),
        /* Harald   */ new(Fire,      3, 4, 1.95m, 0.22m, [new(Spikes, 30), new(AbsorbsStat, Armor, 50)]),
        /* Iona     */ new(Wind,      3, 5, 2.00m, 0.16m, [new(Pierce)]),
        /* Gunne    */ new(Lightning, 3, 4, 1.95m, 0.23m, [new(Solo, Armor, 10), new(IncreasesStat, Attack, 3)]),
        /* Brynjar  */ new(Earth,     3, 5, 2.10m, 0.18m, [new(Solo, Attack, 15)]),
        /* Vern     */ new(Water,     3, 2, 1.67m, 0.16m, [new(MultiAttack)]),
        /* Sassa    */ new(Fire,      3, 4, 2.20m, 0.18m, [
            new(IncreasesStatForLaneMinions, Attack, 10),
            new(IncreasesStatForLaneMinions, Armor, 10)]),
        /* Felman   */ new(Wind,      3, 6, 2.00m, 0.25m, [new(AbsorbsStat, Armor, 75)]),
        /* Troels   */ new(Lightning, 3, 2, 1.45m, 0.15m, [new(AttacksTwice)]),
        /* Endre    */ new(Earth,     3, 3, 2.00m, 0.20m, [new(FinalStrike)]),
        /* Inge     */ new(Water,     3, 4, 2.25m, 0.16m, [new(IncreasesStatForLaneMinions, Armor, 15)]),
        /* Garth    */ new(Fire,      3, 1, 1.80m, 0.25m, [new(MultiAttack)]),
        /* Elof     */ new(Wind,      3, 5, 1.80m, 0.19m, [
            new(IncreasesStatForElementMinions, Attack, (uint)Wind, 15),
            new(VampireStat, Attack, 5)]),
        /* Tait     */ new(Lightning, 3, 3, 2.05m, 0.20m, [new(DecreasesOpponentStatAfterAttack, Armor, 6)]),
        /* Gunnar   */ new(Earth,     3, 3, 1.25m, 0.18m, [new(AttacksTwice), new(IncreasesStat, Attack, 3)]),
        /* Kory     */ new(Water,     3, 4, 1.95m, 0.22m, [new(VampireHp, 1)]),
        /* Geir     */ new(Fire,      3, 4, 1.90m, 0.16m, [new(FinalStrike)]),
        /* Knud     */ new(Wind,      3, 4, 2.05m, 0.21m, [new(DecreasesOpponentStatAfterAttack, Attack, 6)]),
        /* Haskell  */ new(Lightning, 3, 6, 1.80m, 0.15m, [new(VampireStat, Armor, 10)]),
        /* Carr     */ new(Earth,     3, 5, 2.15m, 0.17m, [new(Spikes, 45)]),
        /* Unn      */ new(Water,     3, 5, 1.85m, 0.18m, [new(IncreasesStat, Attack, 3), new(IncreasesStat, Armor, 3)]),
        /* Jarl     */ new(Fire,      4, 9, 1.00m, 0.00m, [new(LastBreathStat, Attack, 10), new(AttacksTwice)]),
        /* Holger   */ new(Wind,      4, 9, 1.00m, 0.00m, [new(IncreasesStat, Attack, 6), new(IncreasesStat, Armor, 6)]),
        /* Leif     */ new(Lightning, 4, 9, 1.00m, 0.00m, [new(AbsorbsStat, Attack, 75), new(DecreasesOpponentStatWhenSpawned, Armor, 15)]),
        /* Arvid    */ new(Earth,     4, 9, 1.00m, 0.00m, [new(AbsorbsStat, Attack, 75), new(VampireHp, 1)]),
        /* Daewon   */ new(Water,     4, 9, 1.00m, 0.00m, [
            new(IncreasesStatForElementMinions, Attack, (uint)Water, 15),
            new(DecreasesOpponentStatAfterAttack, Armor, 6)]),
        /* Ove      */ new(Fire,      4, 9, 1.00m, 0.00m, [new(MultiAttack), new(DecreasesOpponentStatAfterAttack, Armor, 6)]),
        /* Keld     */ new(Wind,      4, 9, 1.00m, 0.00m, [
            new(DecreasesOpponentStatWhenSpawned, Attack, 15),
            new(DecreasesOpponentStatWhenSpawned, Armor, 15)]),
        /* Manning  */ new(Lightning, 4, 9, 1.00m, 0.00m, [new(IncreasesStat, Armor, 6), new(DecreasesOpponentStatAfterAttack, Attack, 6)]),
        /* Yrsa     */ new(Earth,     4, 9, 1.00m, 0.00m, [
            new(IncreasesStatForElementMinions, Attack, (uint)Earth, 15),
            new(DecreasesOpponentStatWhenSpawned, Attack, 15)]),
        /* Ingvar   */ new(Water,     4, 9, 1.00m, 0.00m, [new(AbsorbsStat, Attack, 75), new(FinalStrike)]),
        /* Herleif  */ new(Fire,      4, 9, 1.00m, 0.00m, [new(IncreasesStatForLaneMinions, Attack, 15), new(Pierce)]),
        /* Danh     */ new(Wind,      4, 9, 1.00m, 0.00m, [new(VampireStat, Armor, 10), new(IncreasesStatPerRound, Armor, 6, 1)]),
        /* Jerrik   */ new(Lightning, 4, 9, 1.00m, 0.00m, [new(Solo, Attack, 15), new(MultiAttack)]),
        /* Roscoe   */ new(Earth,     4, 9, 1.00m, 0.00m, [new(MultiAttack), new(IncreasesStat, Attack, 3)]),
        /* Torben   */ new(Water,     4, 9, 1.00m, 0.00m, [new(Spikes, 45), new(IncreasesStat, Attack, 6)]),
        /* Rene     */ new(Fire,      5, 9, 1.00m, 0.00m, [new(FinalStrike), new(VampireHp, 1), new(IncreasesStatPerRound, Attack, 6, 1)]),
        /* Hemming  */ new(Wind,      5, 9, 1.00m, 0.00m, [new(MultiAttack), new(AttacksTwice), new(IncreasesStat, Attack, 3)]),
        /* Sigurd   */ new(Lightning, 5, 9, 1.00m, 0.00m, [new(IncreasesStatForLaneMinions, Attack, 20), new(VampireStat, Attack, 15)]),
        /* Sture    */ new(Earth,     5, 9, 1.00m, 0.00m, [
            new(Spikes, 60),
            new(IncreasesStatPerRound, Armor, 10, 1),
            new(AbsorbsStat, Armor, 75)]),
        /* Thyra    */ new(Water,     5, 9, 1.00m, 0.00m, [
            new(DecreasesOpponentStatAfterAttack, Attack, 10),
            new(DecreasesOpponentStatAfterAttack, Armor, 10)]),
        /* Egan     */ new(Fire,      5, 9, 1.00m, 0.00m, [
            new(IncreasesStatForElementMinions, Attack, (uint)Fire, 15),
            new(IncreasesStat, Attack, 6),
            new(DecreasesOpponentStatWhenSpawned, Armor, 15)]),
        /* Runa     */ new(Wind,      5, 9, 1.00m, 0.00m, [new(Pierce), new(FinalStrike), new(AbsorbsStat, Attack, 100)]),
        /* Rangvald */ new(Lightning, 5, 9, 1.00m, 0.00m, [
            new(IncreasesStat, Armor, 6),
            new(IncreasesStatForElementMinions, Armor, (uint)Lightning, 20),
            new(LastBreathStat, Armor, 10)]),
        /* Tue      */ new(Earth,     5, 9, 1.00m, 0.00m, [
            new(FinalStrike),
            new(DecreasesOpponentStatAfterAttack, Armor, 6),
            new(IncreasesStat, Attack, 6)]),
        /* Taras    */ new(Water,     5, 9, 1.00m, 0.00m, [
            new(AbsorbsStat, Attack, 75),
            new(AbsorbsStat, Armor, 75),
            new(Solo, Armor, 20)]),
    ];
}
