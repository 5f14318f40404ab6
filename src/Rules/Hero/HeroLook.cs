namespace Quenmara;

/// <summary>What a player chooses of a new hero, beside the name. Pets are counted from 1.</summary>
public readonly record struct HeroLook(Hero.Sex Sex, Hero.Race Race, uint Head, uint Pet);
