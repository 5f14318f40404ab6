using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Plays a combat with the mouse like a quick player: the best swap, the strongest minion, the next best field.</summary>
public sealed class FightHand(GameRun run, float tremor = 0)
{
    readonly BoardHand board = new(run);
    readonly SpellHand spell = new(run, tremor);

    MatchThreeCombat Combat => run.gameManager!.gameSceneManager.matchThreeCombat;

    bool MayChoose => Combat.GetSceneStatus() == Scene.SceneStatus.Showing && Combat.offer.MayChoose;

    public CombatManager Game => run.gameManager!.combatManager;

    public bool IsBoardMine => board.IsMyTurn;

    /// <summary>The cards are offered, and none is chosen.</summary>
    public bool MayChooseMinion => MayChoose && Combat.offer.selectedCard == null;

    /// <summary>The player's minions attack.</summary>
    public bool IsClash => Game.playerAttackAnimations.Count > 0 && Combat.Find<PlayerMinionAttackAnimatorController>() != null;

    public void ChooseMinion()
    {
        var minion = Tactics.ChooseMinion(Game);
        Click(Combat.FindAll<MinionSelectionCard>().First(card => card.ActiveInTree && card.minion == minion));
    }

    public void ChooseField() => Click(Combat.lanes.ViewOf(Tactics.ChooseField(Game)));

    /// <summary>Does the next thing that is due, if it is the player's turn.</summary>
    public void Act()
    {
        if (board.IsMyTurn) board.SwapWell();
        else if (spell.IsMyTurn) spell.Trace();
        else if (MayChooseMinion) ChooseMinion();
        else if (MayChoose) ChooseField();
    }

    public void PlayUntil(Host host, Func<bool> condition) => Screens.Until(host, () =>
    {
        if (condition()) return true;
        Act();
        return false;
    }, patience: 900);

    void Click(Node node)
    {
        run.stage.pointer.Press(node.StageBox.Middle);
        run.stage.pointer.Release(node.StageBox.Middle);
    }
}
