using System.Diagnostics.CodeAnalysis;
using static Quenmara.OpponentMinionTrait.Type;
using Moment = Quenmara.CombatStep.Moment;

namespace Quenmara;

// What an opponent's traits do, and when. A trait that names a stat holds it first, one that acts every few rounds its period.
public sealed partial class OpponentMinion
{
    public const uint NoIcon = uint.MaxValue;

    public CombatOpponentMinion combatOpponentMinion = null!;

    public bool HasTraits() => card.traits.Length > 0;

    /// <summary>The one that its countdown belongs to.</summary>
    public OpponentMinionTrait? perRoundTrait => card.traits.FirstOrDefault(trait => trait.IsPerRoundTrait());

    /// <summary>Gives what the first trait of that type holds.</summary>
    public bool HasTrait(OpponentMinionTrait.Type traitType, [NotNullWhen(true)] out uint[]? config)
    {
        config = card.traits.FirstOrDefault(trait => trait.type == traitType)?.config;
        return config != null;
    }

    /// <summary>The mark of the countdown that goes out in this round.</summary>
    public uint GetPerRoundTraitCurrentIndex(uint round) =>
        perRoundTrait is { config: [var period, ..] } ? period - 1 - (round - 1) % period : NoIcon;

    /// <summary>A cascade has destroyed layers of multi tiles.</summary>
    public static void ApplyAfterMatchThreeTraitsAndReduceShield(CombatManager combat, uint tileCount)
    {
        if (tileCount == 0) return;
        foreach (var lane in combat.livingOpponents)
        {
            foreach (var trait in lane.minion!.card.traits)
                if (trait.type == DecreasesStatPerMultiTile)
                    combat.Play(lane.BoostStat(IsAttack(trait.config), -(decimal)tileCount * trait.config[1]));
            lane.ReduceShield(tileCount);
        }
    }

    /// <summary>A minion of the player's was placed in this lane.</summary>
    public void ApplySpawnTimeTraits(CombatManager combat)
    {
        foreach (var trait in card.traits)
            if (trait.type == IncreasesStatWhenSpawnedInFront)
                combat.Play(combatOpponentMinion.BoostStat(IsAttack(trait.config), trait.config[1]));
    }

    /// <summary>The lanes in the order in which they are attacked: one that taunts comes first.</summary>
    public static uint[] ApplyAttackingSchemaTraits(CombatManager combat, uint[] attackingSchema) =>
        combat.livingOpponents.FirstOrDefault(lane => lane.minion!.HasTrait(Taunt, out _)) is { lane: var taunting }
            ? [taunting, .. attackingSchema.Where(lane => lane != taunting)]
            : attackingSchema;

    /// <summary>Some hits do nothing, and are hits all the same.</summary>
    public void ApplyAttackTraits(uint round, PlayerMinion playerMinion, ref uint playerAttack)
    {
        foreach (var trait in card.traits)
            if (trait.type == StraightAttackOnly && playerMinion.combatField!.lane != combatOpponentMinion.lane
                || trait.type == BlocksDamagePerRound && round % trait.config[0] == 0) playerAttack = 0;
    }

    /// <summary>The armour depends on the attacker's element. Of several such traits the last one counts.</summary>
    public void ApplyAttackTraits(PlayerMinion playerMinion, ref uint opponentArmor)
    {
        foreach (var trait in card.traits)
        {
            if (trait.type is not (ElementVulnerability or ElementResistance)) continue;
            if (trait.config[0] != (uint)playerMinion.card.GetDesc().elementType) continue;
            decimal change = trait.type == ElementResistance ? trait.config[1] : -(decimal)trait.config[1];
            opponentArmor = (uint)((100 + change) * baseArmor / 100);
        }
    }

    /// <summary>The minion was hit and lives. A hit that isn't direct was its own attack, thrown back.</summary>
    public void ApplyAfterAttackTraits(CombatStep playerAttack, bool direct)
    {
        foreach (var trait in card.traits)
        {
            uint[] config = trait.config;
            if (trait.type == IncreasesStatWhenAttacked && direct)
                playerAttack.Hang(Moment.Hit, combatOpponentMinion.BoostStat(IsAttack(config), config[1]));
            else if (trait.type == IncreasesStatWhenEnraged && !enraged && currentHp <= maxHp * config[1] / 100)
            {
                playerAttack.Hang(Moment.Hit, combatOpponentMinion.BoostStat(IsAttack(config), config[2]));
                enraged = true;
            }
        }
    }

    /// <summary>The trait that acts every few rounds, if this is one of them. What it does takes a level of its own.</summary>
    public void ApplyPerRoundTraits(uint round, CombatManager combat, ref uint animationLevel)
    {
        if (perRoundTrait is not { } trait || round % trait.config[0] != 0) return;
        for (uint icon = 0; icon < trait.config[0]; icon++)
            combat.AddToOpponentTraitAnimations(animationLevel, new CombatStep.Cooldown(combatOpponentMinion, icon, true));
        switch (trait.type)
        {
            case DecreasesRandomMinionHpPerRound:
                HurtRandomMinion(combat, trait.config[1]);
                break;
            case KillsAllMinionInLanePerRound:
                KillLane(combat, animationLevel);
                break;
            case HealsPerRound when currentHp < maxHp:
                currentHp = Math.Min(currentHp + maxHp * trait.config[1] / 100, maxHp);
                combat.AddToOpponentTraitAnimations(animationLevel, new CombatStep.Value(combatOpponentMinion, CombatStep.Stat.Health, currentHp));
                break;
        }
        animationLevel++;
    }

    void HurtRandomMinion(CombatManager combat, uint healthPoints)
    {
        var living = combat.livingFields.ToArray();
        if (living.Length == 0) return;
        var field = living[combat.rules.random.GetRandomValueFromRange(0, living.Length)];
        combat.Play(new CombatStep.OpponentCurse(combatOpponentMinion, field));
        combat.HurtMinions([field], healthPoints);
    }

    void KillLane(CombatManager combat, uint animationLevel)
    {
        var (move, attack) = CombatManager.PrepareOpponentMinionStartingAttackAnimation(combatOpponentMinion);
        combat.AddToOpponentTraitAnimations(animationLevel, move);
        combat.AddToOpponentTraitAnimations(animationLevel, attack);
        foreach (var field in combat.GetLane(combatOpponentMinion.lane))
        {
            if (field.minion?.IsAlive() != true) continue;
            attack.Hang((Moment)field.row, field.KillMinion());
            field.minion.ApplyAfterDeathTraits(combat, kill: true, soloRelevant: false);
        }
    }
}
