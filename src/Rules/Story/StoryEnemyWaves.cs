using static Quenmara.OpponentMinionCard.Type;

namespace Quenmara;

/// <summary>
/// Lays out the waves of the story's enemies. Most have one of two shapes, in which every card grows on a straight line with
/// the enemy's strength, from 0 to 1. Traits, fields and boards count besides: the strengths are those with which a simple
/// player wins a little less often from one enemy to the next.
/// </summary>
static class StoryEnemyWaves
{
    /// <summary>What a card has on top of its base.</summary>
    readonly record struct Modifiers(decimal attack, decimal armor, decimal hp, decimal attackBoostPerSwapInPercent);

    const decimal LowestHealth = -0.5m;

    /// <summary>By base card: the modifiers at strength 0 and at strength 1.</summary>
    static readonly Dictionary<OpponentMinionCard.Type, (Modifiers weakest, Modifiers strongest)> growth = new()
    {
        [Easy_0E_Base] = (new(-0.04m, 0.00m, -0.10m, -4.0m), new(0.02m, 0.05m, 0.00m, 0.0m)),
        [Easy_T_Base] = (new(-0.08m, 0.00m, -0.20m, -0.5m), new(0.08m, 0.07m, 0.00m, 0.0m)),
        [Easy_B_Base] = (new(-0.08m, 0.00m, -0.30m, -1.5m), new(0.10m, 0.10m, 0.24m, 0.0m)),

        [Easy_0N_Base] = (new(-0.02m, 0.00m, -0.08m, -2.0m), new(0.00m, 0.05m, 0.00m, 0.0m)),
        [Easy_N_Base] = (new(-0.04m, 0.00m, -0.16m, 0.0m), new(0.05m, 0.05m, 0.05m, 0.0m)),
        [Medium_N_Base] = (new(-0.04m, 0.00m, -0.16m, -0.5m), new(0.10m, 0.10m, 0.20m, 0.0m)),
        [Medium_T_Base] = (new(-0.08m, 0.00m, -0.16m, -0.5m), new(0.08m, 0.05m, 0.10m, 0.0m)),
        [Medium_B_Base] = (new(-0.08m, 0.00m, -0.24m, -1.5m), new(0.10m, 0.10m, 0.20m, 0.0m)),
    };

    /// <summary>The leader alone has the trait. His armour can be thicker, which suits one that is weak against an element.</summary>
    public static OpponentMinionCard[][] TwoWaves(
        decimal strength, StoryTileEnemy.Type company, StoryTileEnemy.Type leader, OpponentMinionTrait trait, decimal armor = 0)
    {
        var modifiers = GetModifiers(Easy_B_Base, strength);
        return
        [
            Equal(Card(company, Easy_0E_Base, GetModifiers(Easy_0E_Base, strength))),
            Flanked(
                Card(company, Easy_T_Base, GetModifiers(Easy_T_Base, strength)),
                Card(leader, Easy_B_Base, modifiers with { armor = Math.Max(modifiers.armor, armor) }, [trait])),
        ];
    }

    /// <summary>
    /// From the middle of the second wave on all have the trait, but the leader has his own. Those after the first wave can
    /// have less health, which suits a combat whose rules are hard enough.
    /// </summary>
    public static OpponentMinionCard[][] ThreeWaves(
        decimal strength, StoryTileEnemy.Type company, StoryTileEnemy.Type leader, OpponentMinionTrait trait,
        OpponentMinionTrait[] leaderTraits, decimal health = 0)
    {
        return
        [
            Equal(Card(leader, Easy_0N_Base, GetModifiers(Easy_0N_Base, strength))),
            Flanked(
                Card(leader, Easy_N_Base, GetWeakened(Easy_N_Base)),
                Card(company, Medium_N_Base, GetWeakened(Medium_N_Base), [trait])),
            Flanked(
                Card(company, Medium_T_Base, GetWeakened(Medium_T_Base), [trait]),
                Card(leader, Medium_B_Base, GetWeakened(Medium_B_Base), leaderTraits)),
        ];

        Modifiers GetWeakened(OpponentMinionCard.Type type)
        {
            var modifiers = GetModifiers(type, strength);
            return modifiers with { hp = Math.Max(LowestHealth, modifiers.hp + health) };
        }
    }

    /// <summary>For a combat of spells, where the enemy only shows his face.</summary>
    public static OpponentMinionCard[][] NoWaves(StoryTileEnemy.Type leader, OpponentMinionCard.RankType rankType) =>
        [Equal(new OpponentMinionCard(leader, rankType))];

    public static OpponentMinionCard[] Equal(OpponentMinionCard card) => [card, card, card];

    public static OpponentMinionCard[] Flanked(OpponentMinionCard side, OpponentMinionCard middle) => [side, middle, side];

    public static OpponentMinionCard Card(
        StoryTileEnemy.Type look, OpponentMinionCard.Type type,
        decimal attack, decimal armor, decimal hp, decimal attackBoostPerSwapInPercent, OpponentMinionTrait[]? traits = null) =>
        new(look, OpponentMinionPool.CardDescs[(int)type], attack, armor, hp, attackBoostPerSwapInPercent, traits ?? []);

    static OpponentMinionCard Card(
        StoryTileEnemy.Type look, OpponentMinionCard.Type type, Modifiers modifiers, OpponentMinionTrait[]? traits = null) =>
        Card(look, type, modifiers.attack, modifiers.armor, modifiers.hp, modifiers.attackBoostPerSwapInPercent, traits);

    static Modifiers GetModifiers(OpponentMinionCard.Type type, decimal strength)
    {
        var (weakest, strongest) = growth[type];
        return new(
            Grow(weakest.attack, strongest.attack),
            Grow(weakest.armor, strongest.armor),
            Grow(weakest.hp, strongest.hp),
            Grow(weakest.attackBoostPerSwapInPercent, strongest.attackBoostPerSwapInPercent));

        decimal Grow(decimal from, decimal to) => Math.Round(from + (to - from) * strength, 2);
    }
}
