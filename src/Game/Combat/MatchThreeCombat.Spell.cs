namespace Quenmara;

/// <summary>A spell: the player traces a symbol against time, and the minion that was just spawned attacks the harder for it.</summary>
public sealed partial class MatchThreeCombat
{
    /// <summary>Lies over the board, and is shown from the first frame of a spell to its last.</summary>
    readonly Node symbolDrawingScreen = new() { Size = Stage.Size, Active = false };

    /// <summary>For every combat, before anything else of it is set up.</summary>
    void SetupSymbolDrawing() => symbolDrawingScreen.Active = false;

    /// <summary>In place of the classic set-up; the first state is then SymbolDrawing.</summary>
    void SetupSymbolDrawingOnlyCombat() => symbolDrawingScreen.Active = true;

    void OnSymbolDrawing() => Enter(MatchThreeCombatSceneState.SymbolScore);

    void OnSymbolScore() => Enter(MatchThreeCombatSceneState.SymbolReady);

    void OnWaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing() => Enter(MatchThreeCombatSceneState.SymbolDrawing);

    void OnWaitForAdviceAfterSymbolDrawing() => Enter(MatchThreeCombatSceneState.SymbolReady);

    void OnSymbolReady() => Enter(MatchThreeCombatSceneState.MinionClashPlayerPrepare);
}
