using static Quenmara.PlayerMinionTrait.Type;
using Moment = Quenmara.CombatStep.Moment;

namespace Quenmara;

// What a minion's traits do, and when. A trait that names a stat holds it first.
public sealed partial class PlayerMinion
{
    /// <summary>None for a minion of the hand.</summary>
    public CombatField? combatField;

    PlayerMinionTrait[] traits => card.GetDesc().traits;

    /// <summary>The minion has just come onto its field, in place of another one or of none.</summary>
    public void ApplySpawnTimeTraits(PlayerMinion? replacedMinion, CombatManager combat)
    {
        foreach (var trait in traits)
        {
            uint[] config = trait.config;
            switch (trait.type)
            {
                case IncreasesStatForLaneMinions:
                    foreach (var field in GetOthersInLane(combat)) combat.Play(field.BoostStat(IsAttack(config), config[1]));
                    break;
                case IncreasesStatForElementMinions:
                    foreach (var field in GetOthers(combat))
                        if ((uint)field.minion!.card.GetDesc().elementType == config[1]) combat.Play(field.BoostStat(IsAttack(config), config[2]));
                    break;
                case DecreasesOpponentStatWhenSpawned:
                    foreach (var lane in combat.livingOpponents) combat.Play(lane.BoostStat(IsAttack(config), -(decimal)config[1]));
                    break;
                case AbsorbsStat when replacedMinion != null:
                    uint absorbed = replacedMinion.GetStat(IsAttack(config), Item.Ultimate.None) * config[1] / 100;
                    combat.Play(combatField!.UpdateStat(IsAttack(config), (int)absorbed));
                    break;
                case Solo when !GetOthersInLane(combat).Any():
                    combat.Play(combatField!.BoostStat(IsAttack(config), config[1]));
                    break;
            }
        }
        if (replacedMinion == null) RevertSoloTraitAfterSpawn(combat);
    }

    /// <summary>After each hit. Tells how fast the attack is shown; a field that doesn't progress attacks again.</summary>
    public float ApplyAttackTraits(ref bool progressToNextCombatField, bool anyKill)
    {
        const float Twice = 2, Once = 1;
        bool strikesAgain = progressToNextCombatField && anyKill && HasTrait(FinalStrike, out _);
        if (attacksTwiceAfterFirstAttack)
        {
            if (strikesAgain) progressToNextCombatField = attacksTwiceAfterFirstAttack = false;
            return Twice;
        }
        if (HasTrait(AttacksTwice, out _))
        {
            if (progressToNextCombatField) attacksTwiceAfterFirstAttack = true;
            progressToNextCombatField = false;
            return Twice;
        }
        if (strikesAgain) progressToNextCombatField = false;
        return Once;
    }

    /// <summary>After each hit, dead or not. What changes is seen when the attack arrives.</summary>
    public void ApplyAfterAttackTraits(OpponentMinion opponentMinion, CombatStep playerAttack)
    {
        foreach (var trait in traits)
        {
            uint[] config = trait.config;
            if (trait.type == DecreasesOpponentStatAfterAttack && opponentMinion.IsAlive())
                playerAttack.Hang(Moment.Hit, opponentMinion.combatOpponentMinion.BoostStat(IsAttack(config), -(decimal)config[1]));
            else if (trait.type == IncreasesStat)
                playerAttack.Hang(Moment.Hit, combatField!.BoostStat(IsAttack(config), config[1]));
        }
    }

    /// <summary>An opponent's attack passes this minion; it is the one before the minion's armour.</summary>
    public void ApplyAfterReceiveDamageTraits(OpponentMinion opponentMinion, uint opponentAttack, CombatStep opponentAttackStep)
    {
        foreach (var trait in traits)
            if (trait.type == Spikes) ApplySpikes(opponentMinion, opponentAttack * trait.config[0] / 100, opponentAttackStep);
    }

    public void ApplyReflectionUltimate(OpponentMinion opponentMinion, uint opponentAttack, CombatStep opponentAttackStep) =>
        ApplySpikes(opponentMinion, opponentAttack * PlayerMinionCard.UltimateReflectionValue / 100, opponentAttackStep);

    /// <summary>
    /// The minion dies, or leaves its field in another way, which is no kill. Solo doesn't matter where the whole lane goes.
    /// </summary>
    public void ApplyAfterDeathTraits(CombatManager combat, bool kill, bool soloRelevant)
    {
        if (kill)
        {
            var living = GetOthers(combat).Where(field => field.minion!.IsAlive()).ToArray();
            foreach (var trait in traits)
                foreach (var field in living)
                    if (trait.type == LastBreathHp) field.UpdateHealthPoints((int)trait.config[0]);
                    else if (trait.type == LastBreathStat) combat.Play(field.BoostStat(IsAttack(trait.config), trait.config[1]));

            foreach (var field in living)
                foreach (var trait in field.minion!.traits)
                    if (trait.type == VampireHp) field.UpdateHealthPoints((int)trait.config[0]);
                    else if (trait.type == VampireStat) combat.Play(field.BoostStat(IsAttack(trait.config), trait.config[1]));
        }
        if (soloRelevant) ApplySoloTraitAfterDeath(combat);
    }

    /// <summary>At the end of a round.</summary>
    public static void ApplyPerRoundTraits(uint round, CombatManager combat)
    {
        foreach (var field in combat.livingFields)
            foreach (var trait in field.minion!.traits)
                if (trait.type == IncreasesStatPerRound && round % trait.config[2] == 0)
                    combat.Play(field.BoostStat(IsAttack(trait.config), trait.config[1]));
    }

    /// <summary>The attacker's shield helps against spikes, its armour doesn't.</summary>
    void ApplySpikes(OpponentMinion opponentMinion, uint spikes, CombatStep opponentAttackStep)
    {
        if (spikes == 0) return;
        opponentMinion.ReceiveDamage(spikes, 0);
        var lane = opponentMinion.combatOpponentMinion;
        var attack = CombatManager.PreparePlayerMinionAttackAnimation(combatField!, lane, spikes, 1, CombatStep.PopupType.Normal);
        opponentAttackStep.Hang((Moment)combatField!.row, attack);
        if (opponentMinion.IsAlive()) opponentMinion.ApplyAfterAttackTraits(attack, direct: false);
    }

    // ---- Solo: stronger while no other minion stands in the lane

    void ApplySoloTraitAfterDeath(CombatManager combat)
    {
        if (FindOtherSoloTrait(combat) is var (field, config)) combat.Play(field.BoostStat(IsAttack(config), config[1]));
    }

    void RevertSoloTraitAfterSpawn(CombatManager combat)
    {
        if (FindOtherSoloTrait(combat) is var (field, config)) combat.Play(field.BoostStat(IsAttack(config), 10000m / (config[1] + 100) - 100));
    }

    /// <summary>The one other minion of the lane, if it is the only one and likes to be alone.</summary>
    (CombatField field, uint[] config)? FindOtherSoloTrait(CombatManager combat) =>
        GetOthersInLane(combat).ToArray() is [var field] && field.minion!.HasTrait(Solo, out uint[]? config) ? (field, config) : null;

    IEnumerable<CombatField> GetOthers(CombatManager combat) =>
        combat.combatFields.Where(field => field != combatField && field.minion != null);

    IEnumerable<CombatField> GetOthersInLane(CombatManager combat) => GetOthers(combat).Where(field => field.lane == combatField!.lane);
}
