using System.Diagnostics.CodeAnalysis;

namespace Quenmara;

/// <summary>A card of the player's hand, or a copy of one that fights on a field.</summary>
public sealed partial class PlayerMinion : Minion
{
    /// <summary>By field: the lanes in which the minion looks for an opponent, one after another.</summary>
    public static readonly uint[][] AttackingSchema =
    [
        [0, 1, 2], [1, 0, 2], [2, 1, 0],
        [0, 1, 2], [1, 2, 0], [2, 1, 0],
        [0, 1, 2], [1, 0, 2], [2, 1, 0],
    ];

    public readonly PlayerMinionCard card;
    public decimal baseAttack;

    /// <summary>The attack of a minion that was spawned with a boost.</summary>
    public decimal boostedAttack;

    public decimal baseArmor;
    public uint healthPoints;
    public bool boosted;

    /// <summary>Between the two attacks of a minion that attacks twice.</summary>
    public bool attacksTwiceAfterFirstAttack;

    /// <summary>How likely the minion is to come up next.</summary>
    public uint handScore;

    /// <summary>The one that this is a copy of.</summary>
    public PlayerMinion? parent;

    /// <summary>How many rounds its copies have fought, which is what tires a card.</summary>
    public uint activeRoundCount;

    public PlayerMinion(PlayerMinionCard card, CombatTrait[]? combatTraits, uint handScore, bool useFitness)
    {
        this.card = card;
        this.handScore = handScore;
        var data = card.GetPerPlayerData();
        (baseAttack, boostedAttack, baseArmor) = (data.baseAttack, data.boostedAttack, data.baseArmor);
        ApplyCombatTraits(combatTraits);
        if (useFitness) MultiplyAttack(card.GetFitnessAttackLimit());
    }

    public PlayerMinion Clone() => (PlayerMinion)MemberwiseClone();

    public override bool IsAlive() => healthPoints > 0;

    public override void Spawn(bool boosted)
    {
        healthPoints = card.GetDesc().healthPoints;
        this.boosted = boosted;
        attacksTwiceAfterFirstAttack = false;
    }

    /// <summary>A hit costs no health: what the armour doesn't stop goes on to the minion behind, and to the hero.</summary>
    public override (bool killed, uint damage) ReceiveDamage(uint attack, uint armor) => (false, Subtract(attack, armor));

    public override uint GetAttack(Item.Ultimate ultimate) => (uint)(ultimate switch
    {
        Item.Ultimate.Overpower => activeAttack * PlayerMinionCard.UltimateOverpowerValue / 100,
        Item.Ultimate.Nuke => activeAttack * PlayerMinionCard.UltimateNukeValue / 100,
        _ => activeAttack,
    });

    public override uint GetArmor(Item.Ultimate ultimate) => (uint)(ultimate switch
    {
        Item.Ultimate.Overpower => baseArmor * PlayerMinionCard.UltimateOverpowerValue / 100,
        Item.Ultimate.Shield => baseArmor * PlayerMinionCard.UltimateShieldValue / 100,
        Item.Ultimate.Clash => activeAttack,
        _ => baseArmor,
    });

    public override void BoostAttack(decimal boost) =>
        (baseAttack, boostedAttack) = (Boost(baseAttack, boost), Boost(boostedAttack, boost));

    public override void BoostArmor(decimal boost) => baseArmor = Boost(baseArmor, boost);

    public override void UpdateAttack(int modifier) =>
        (baseAttack, boostedAttack) = (Update(baseAttack, modifier), Update(boostedAttack, modifier));

    public override void UpdateArmor(int modifier) => baseArmor = Update(baseArmor, modifier);

    /// <summary>Never above what the card gives.</summary>
    public void UpdateHealthPoints(int modifier) =>
        healthPoints = Math.Min(Update(healthPoints, modifier), card.GetDesc().healthPoints);

    /// <summary>The bank holds the pieces collected of each element.</summary>
    public bool CanBeBoosted(uint[] pieceBank) =>
        pieceBank[(int)card.GetDesc().elementType] >= PlayerMinionCard.AttackBoostCost;

    /// <summary>Gives what the first trait of that type holds.</summary>
    public bool HasTrait(PlayerMinionTrait.Type traitType, [NotNullWhen(true)] out uint[]? config)
    {
        config = card.GetDesc().traits.FirstOrDefault(trait => trait.type == traitType)?.config;
        return config != null;
    }

    /// <summary>The share of an opponent's armour that counts against this minion.</summary>
    public decimal GetOpponentMinionRelativeArmor(Item.Ultimate ultimate) =>
        ultimate == Item.Ultimate.Piercing || HasTrait(PlayerMinionTrait.Type.Pierce, out _) ? 0 : 1;

    /// <summary>Chance and damage are the hero's, in percent. Tells whether the hit was critical.</summary>
    public bool ApplyCriticalHit(ref uint attack, uint criticalChance, uint criticalDamage, Item.Ultimate playedUltimate)
    {
        // Drawn even where luck is certain, so that the ultimate doesn't change the draws that follow.
        float draw = card.player.rules.random.GetNormalizedRandomValue();
        decimal multiplier = PlayerMinionCard.CriticalChanceMultipliers[(int)card.GetDesc().starCount - 1];
        if (playedUltimate != Item.Ultimate.GoodLuck && draw >= (float)(criticalChance * multiplier / 100)) return false;
        attack = attack * criticalDamage / 100;
        return true;
    }

    public void ResetAttackState() => attacksTwiceAfterFirstAttack = false;

    decimal activeAttack => boosted ? boostedAttack : baseAttack;

    void ApplyCombatTraits(CombatTrait[]? combatTraits)
    {
        foreach (var trait in combatTraits ?? [])
        {
            int sign = trait.type switch
            {
                CombatTrait.Type.IncreasesSpecificElementMinionAttack => 1,
                CombatTrait.Type.DecreasesSpecificElementMinionAttack => -1,
                _ => 0,
            };
            if (sign != 0 && trait.config[0] == (uint)card.GetDesc().elementType) BoostAttack(sign * (decimal)trait.config[1]);
        }
    }

    void MultiplyAttack(decimal factor) => (baseAttack, boostedAttack) = (baseAttack * factor, boostedAttack * factor);
}
