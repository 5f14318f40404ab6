namespace Quenmara.Tools;

/// <summary>
/// Plays whole combats without a picture, like a player who takes the best swap, places the strongest minion and uses
/// ultimates as soon as he can.
/// </summary>
public sealed class Fighter(GameRules rules)
{
    /// <summary>No honest combat lasts that long.</summary>
    const uint MostRounds = 400;

    const int SpellGrades = 5;

    readonly CombatManager combat = rules.combatManager;
    readonly HashSet<Item.Ultimate> spentUltimates = [];

    /// <summary>Looks at the combat after every round.</summary>
    public Action? afterRound;

    /// <summary>Fights the combat that was created to its end. It isn't cleaned up, so that it can be looked at.</summary>
    public CombatManager.CombatResult Fight()
    {
        spentUltimates.Clear();
        combat.StartClassicCombat();
        Settle();
        while (true)
        {
            PlayBoard();
            combat.BeginMinionPhase();
            RemoveDead();
            var played = PlaceMinion();
            combat.PreparePlayerAttacks();
            combat.PrepareOpponentAttacks();
            var end = combat.EndRound(played);
            RemoveDead();
            afterRound?.Invoke();
            if (end == CombatManager.RoundEnd.CombatEnd) break;
            if (end == CombatManager.RoundEnd.WaveEnd) combat.StartNextWave();
            if (combat.currentRound > MostRounds) throw new TimeoutException($"still fighting after {MostRounds} rounds");
        }
        combat.EndCombat();
        return combat.combatResult;
    }

    // ---- the board

    void PlayBoard()
    {
        var board = combat.board!;
        while (!combat.IsMatchThreeSpawnProgressCompleted())
        {
            if (board.SuggestSwap() is var (dragged, other)) board.Swap(dragged.tile, other.tile!.x - dragged.tile!.x, other.tile.y - dragged.tile.y);
            else board.ReplaceChangeablePieces();
            Settle();
        }
    }

    void Settle()
    {
        while (combat.FindActions())
        {
            for (int level = 0; level < combat.board!.actionDescs.Count; level++) combat.ApplyActions(level);
            combat.board.Fall();
        }
    }

    // ---- the minions

    /// <summary>Without pictures a card breaks at once.</summary>
    void RemoveDead()
    {
        foreach (var field in combat.combatFields) field.TriggerFadeOutEndEvent();
    }

    PlayerMinion? PlaceMinion()
    {
        if (PlayUltimate() == Item.Ultimate.Clone) return null;
        var minion = Tactics.ChooseMinion(combat);
        combat.SpawnMinion(Tactics.ChooseField(combat), minion, minion.CanBeBoosted(combat.currentMatchThreePieceCounts));
        if (combat.IsSpellDue(minion)) CastSpell();
        return minion;
    }

    void CastSpell()
    {
        uint eval = rules.random.GetRandomValueFromRange(0, (uint)SpellGrades);
        combat.OnCastSpell(eval * 20, eval, autoSpell: false);
        combat.ApplySpell(eval * 20, autoSpell: false);
    }

    Item.Ultimate PlayUltimate()
    {
        var ultimate = combat.player!.ultimates.FirstOrDefault(ultimate => ultimate != Item.Ultimate.None && !spentUltimates.Contains(ultimate));
        var strongest = combat.combatFields.Where(field => field.minion != null).MaxBy(field => field.minion!.GetAttack(Item.Ultimate.None));
        if (ultimate == Item.Ultimate.None || strongest == null) return Item.Ultimate.None;
        spentUltimates.Add(ultimate);
        bool isMoving = ultimate is Item.Ultimate.Teleport or Item.Ultimate.Clone;
        combat.PlayUltimate(ultimate, strongest, isMoving ? combat.combatFields.FirstOrDefault(field => field != strongest && !field.isBlocked) : null);
        return ultimate;
    }
}
