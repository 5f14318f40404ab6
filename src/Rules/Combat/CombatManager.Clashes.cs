/*
 * Works out the attacks and traits of a round. The Prepare methods change health, shields and
 * minions at once and record steps in a schedule, whose key is the level at which they are shown;
 * steps of one level belong together. Each of them clears its own schedule first, then counts a
 * level up only after something was added to it, which keeps the levels free of gaps. Wear and
 * deaths go through HurtMinions, which uses no schedule of its own but plays its steps through the
 * fields.
 */
using Moment = Quenmara.CombatStep.Moment;
using Schedule = System.Collections.Generic.SortedList<uint, System.Collections.Generic.List<Quenmara.CombatStep>>;

namespace Quenmara;

/// <summary>
/// Who attacks whom. Everything happens at once; the schedules say level by level what is to be seen of it, from 0 on
/// without gaps.
/// </summary>
public sealed partial class CombatManager
{
    public readonly Schedule playerAttackAnimations = [];
    public readonly Schedule opponentAttackAnimations = [];
    public readonly Schedule opponentTraitAnimations = [];

    // ---- the player's minions

    /// <summary>One field after the other.</summary>
    public void PreparePlayerAttacks()
    {
        playerAttackAnimations.Clear();
        uint level = 0;
        foreach (var field in combatFields)
        {
            if (field.minion is not { } minion) continue;
            // Attack reports done unless a trait of the minion asks for another go. With no living
            // target it is done too and leaves the level alone, so the loop ends and no gap
            // arises.
            while (!Attack(field, minion, ref level)) { } // some attack again
            minion.ResetAttackState();
            // Counts for the card even if its minion found nobody to hit.
            minion.parent!.activeRoundCount++;
        }
    }

    /// <summary>Tells whether the minion is done.</summary>
    bool Attack(CombatField field, PlayerMinion minion, ref uint level)
    {
        bool isMultiAttack = IsMultiAttack(minion, GetPlayedUltimateForMinion(minion));
        bool isDone = true, anyKill = false;
        uint firstLevel = level;
        // The schema is laid out row by row: with three lanes, row 2 and lane 1 give entry 7. Its
        // lanes are in order of preference, since a single attack stops at the first living
        // target, while a multi attack goes through them all.
        foreach (uint lane in OpponentMinion.ApplyAttackingSchemaTraits(this, PlayerMinion.AttackingSchema[field.row * LaneCount + field.lane]))
        {
            var target = combatOpponentMinions[lane];
            // Skips an empty lane as well as a dead minion.
            if (target.minion?.IsAlive() != true) continue;
            Hit(field, target, level, ref isDone, ref anyKill);
            if (isMultiAttack) continue;
            level++;
            break;
        }
        // The hits of a multi attack share one level, so it moves on once, and only if somebody
        // was hit.
        if (isMultiAttack && playerAttackAnimations.ContainsKey(firstLevel)) level++;
        return isDone;
    }

    /// <summary>
    /// The order matters: a critical hit raises the attack before the opponent's traits see it, and
    /// the ultimate's factor comes after the traits that change the armour. The cast rounds down,
    /// so armour 75 at a factor of 0.5 counts as 37.
    /// </summary>
    void Hit(CombatField field, CombatOpponentMinion target, uint level, ref bool isDone, ref bool anyKill)
    {
        var (minion, opponentMinion) = (field.minion!, target.minion!);
        var ultimate = GetPlayedUltimateForMinion(minion);
        uint attack = minion.GetAttack(ultimate);
        bool isCritical = minion.ApplyCriticalHit(ref attack, player!.criticalChance, player.criticalDamage, ultimate);
        opponentMinion.ApplyAttackTraits(currentRoundForOpponentMinion, minion, ref attack);
        uint armor = opponentMinion.GetArmor(Item.Ultimate.None);
        opponentMinion.ApplyAttackTraits(minion, ref armor);
        armor = (uint)(armor * minion.GetOpponentMinionRelativeArmor(ultimate));
        var (isKilled, damage) = opponentMinion.ReceiveDamage(attack, armor);
        // Gathers over all targets of a multi attack, so a kill in the first lane still counts
        // when traits are applied for the second.
        anyKill |= isKilled;

        float speed = minion.ApplyAttackTraits(ref isDone, anyKill);
        // Has to be asked before Add creates the level. Of three hits on one level, only the first
        // is heard.
        bool isHeard = !playerAttackAnimations.ContainsKey(level);
        Add(playerAttackAnimations, level, new CombatStep.FieldAttack(field, speed, isHeard));
        var step = PreparePlayerMinionAttackAnimation(field, target, damage, speed, isCritical ? CombatStep.PopupType.Critical : CombatStep.PopupType.Normal);
        Add(playerAttackAnimations, level, step);
        minion.ApplyAfterAttackTraits(opponentMinion, step);
        if (opponentMinion.IsAlive()) opponentMinion.ApplyAfterAttackTraits(step, direct: true);
        if (isCritical) criticalDamageCount++;
    }

    public static bool IsMultiAttack(PlayerMinion playerMinion, Item.Ultimate currentUltimate) =>
        currentUltimate == Item.Ultimate.Nuke || playerMinion.HasTrait(PlayerMinionTrait.Type.MultiAttack, out _);

    /// <summary>An attack with what is seen as it hits: the damage, and the opponent's health and shield as they are now.</summary>
    public static CombatStep PreparePlayerMinionAttackAnimation(
        CombatField combatField, CombatOpponentMinion target, uint damage, float speed, CombatStep.PopupType popupType)
    {
        var attack = new CombatStep.PlayerAttack(combatField, target, speed);
        attack.Hang(Moment.Hit, new CombatStep.Popup(target, false, popupType, damage));
        attack.Hang(Moment.Hit, new CombatStep.Value(target, CombatStep.Stat.Health, target.minion!.currentHp));
        // A minion that has no shield at all gets no shield value to show.
        if (target.minion.currentMaxShield != 0)
            attack.Hang(Moment.Hit, new CombatStep.Value(target, CombatStep.Stat.Shield, target.minion.currentShield));
        return attack;
    }

    // ---- the opponent's minions

    /// <summary>Each down its lane. The minions there stop what their armour covers, and the rest hits the hero.</summary>
    public void PrepareOpponentAttacks()
    {
        opponentAttackAnimations.Clear();
        uint level = 0;
        foreach (var lane in livingOpponents)
        {
            var (move, step) = PrepareOpponentMinionStartingAttackAnimation(lane);
            Add(opponentAttackAnimations, level, move);
            Add(opponentAttackAnimations, level, step);
            uint attack = RunDownLane(lane, step);
            // Health stops at 0: an attack of 500 on 300 takes 300, though the popup shows 500.
            currentHealthPoints -= Math.Min(attack, currentHealthPoints);
            step.Hang(Moment.Row0, new CombatStep.Popup(lane, true, CombatStep.PopupType.Normal, attack));
            step.Hang(Moment.Hit, new CombatStep.Value(null, CombatStep.Stat.Health, currentHealthPoints));
            level++;
        }
    }

    /// <summary>Tells what is left of the attack at the end.</summary>
    uint RunDownLane(CombatOpponentMinion lane, CombatStep step)
    {
        var opponentMinion = lane.minion!;
        uint attack = opponentMinion.GetAttack(Item.Ultimate.None);
        foreach (var field in GetLane(lane.lane))
        {
            if (field.minion is not { } minion) continue;
            var ultimate = GetPlayedUltimateForMinion(minion);
            var (_, rest) = minion.ReceiveDamage(attack, minion.GetArmor(ultimate));
            minion.ApplyAfterReceiveDamageTraits(opponentMinion, attack, step);
            if (ultimate == Item.Ultimate.Reflection) minion.ApplyReflectionUltimate(opponentMinion, attack, step);
            // Only now, because the traits and the reflection above need the attack as it met this
            // minion.
            attack = rest;
            // If the opponent dies from this, the fields further down are spared, but the rest of
            // the attack still reaches the hero.
            if (!opponentMinion.IsAlive()) break;
        }
        return attack;
    }

    public static (CombatStep move, CombatStep attack) PrepareOpponentMinionStartingAttackAnimation(CombatOpponentMinion lane) =>
        (new CombatStep.OpponentMove(lane), new CombatStep.OpponentAttack(lane));

    /// <summary>First the countdowns go on, all at once, then the traits that are due act.</summary>
    public void PrepareOpponentMinionPerRoundTraits()
    {
        opponentTraitAnimations.Clear();
        foreach (var lane in livingOpponents)
        {
            uint icon = lane.minion!.GetPerRoundTraitCurrentIndex(currentRoundForOpponentMinion);
            if (icon != OpponentMinion.NoIcon) AddToOpponentTraitAnimations(0, new CombatStep.Cooldown(lane, icon, false));
        }
        // The countdowns all lie on level 0, so this is 1 if there were any and otherwise 0: the
        // first free level. Each opponent's traits then carry it on by reference.
        uint level = (uint)opponentTraitAnimations.Count;
        foreach (var lane in livingOpponents)
            lane.minion!.ApplyPerRoundTraits(currentRoundForOpponentMinion, this, ref level);
    }

    public void AddToOpponentTraitAnimations(uint animationLevel, CombatStep animation) => Add(opponentTraitAnimations, animationLevel, animation);

    /// <summary>Every round wears the player's minions down.</summary>
    public void DecreasePlayerMinionHealthPoints()
    {
        // The trait's first number replaces the usual loss of 1; a 0 there turns the wear off.
        uint loss = CombatTrait.HasTrait(combatTraits, CombatTrait.Type.DecreasesMinionHp, out uint[]? config) ? config[0] : 1;
        if (loss > 0) HurtMinions([.. livingFields], loss);
    }

    /// <summary>Those who die of it do so together, before any of them leaves something to the others.</summary>
    public void HurtMinions(CombatField[] fields, uint loss)
    {
        // Needs two passes over a fixed array. KillMinion leaves the dead minion on its field, so
        // the second pass can still find it.
        foreach (var field in fields) field.UpdateHealthPoints(-(int)loss);
        foreach (var field in fields)
            if (!field.minion!.IsAlive()) field.minion.ApplyAfterDeathTraits(this, kill: true, soloRelevant: true);
    }

    void DestroyAnimations()
    {
        playerAttackAnimations.Clear();
        opponentAttackAnimations.Clear();
        opponentTraitAnimations.Clear();
    }

    static void Add(Schedule schedule, uint level, CombatStep step)
    {
        // Creates the level on first use and doesn't check for gaps; that is up to the callers.
        if (!schedule.TryGetValue(level, out var steps)) schedule.Add(level, steps = []);
        steps.Add(step);
    }
}
