namespace Quenmara.Tools;

/// <summary>How a simple player uses his minions.</summary>
public static class Tactics
{
    /// <summary>The strongest that is offered.</summary>
    public static PlayerMinion ChooseMinion(CombatManager combat) =>
        combat.handMinions.Take(combat.GetOfferedMinionCount()).MaxBy(minion => minion.GetAttack(Item.Ultimate.None))!;

    /// <summary>Where nobody stands, else in place of the weakest, and best where the minion helps to finish an opponent.</summary>
    public static CombatField ChooseField(CombatManager combat) => combat.combatFields
        .Where(field => !field.isBlocked && field != combat.ultimateCombatField)
        .MinBy(field => (field.minion?.GetAttack(Item.Ultimate.None) ?? 0, GetTarget(combat, field)?.currentHp))!;

    static OpponentMinion? GetTarget(CombatManager combat, CombatField field) => PlayerMinion.AttackingSchema[field.row * CombatManager.LaneCount + field.lane]
        .Select(lane => combat.combatOpponentMinions[lane].minion).FirstOrDefault(minion => minion!.IsAlive());
}
