namespace Quenmara;

/// <summary>The combat. So far its board is played for itself: a full bar only begins the next round.</summary>
public sealed partial class MatchThreeCombat : Scene
{
    public enum MatchThreeCombatSceneState : byte
    {
        None, PlayerInput, SwapPieces, FindActions, ApplyActions, ApplyInitialGravity, ApplyCrossGravity, ValidateBoard,
        MinionSpawningPrepare, OpponentMinionPerRoundTraits, UltimatesFinalization, MinionSpawning, MinionTraits,
        MinionClashPlayerPrepare, MinionClashPlayer, MinionClashOpponentPrepare, MinionClashOpponent, RoundEnd,
        SymbolDrawing, SymbolScore, WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing, WaitForAdviceAfterSymbolDrawing, SymbolReady,
        WaveEnd, CombatEnd, CombatSummary, WaitForCombatSummaryEnd, WaitForChests, Finished,
    }

    /// <summary>In seconds; two presses of Escape that are closer leave the combat.</summary>
    const double EscapeClickTime = 1;

    /// <summary>Holds some of everything that a board can have.</summary>
    static readonly SortedList<(uint x, uint y), Tile.Desc> practiceBoard = Board.Read("""
        ?b ?  ?   ?    ?   ?  ?b
        ?  ?  ?   ?    ?   ?  ?
        ?  ?  ?   ?m   ?   ?  ?
        ?  ?  ?m  ?mm  ?mmm ? ?
        ?  ?  ?   ?m   ?   ?  ?
        ?  ?  ?   ?    ?   ?  ?
        #  ?  ?   ?    ?   ?  #
        """);

    MatchThreeCombatSceneState matchThreeCombatSceneState;
    bool isStateDirty;
    double escapeTime;

    CombatManager combatManager => gameManager.combatManager;

    double FrameNow => gameManager.stage.time.Now;

    public override void LoadScene()
    {
        gameManager.log.Log("MatchThreeCombat scene is loading.");
        SetSceneStatus(SceneStatus.Loading);
        escapeTime = double.NegativeInfinity;
        grid.effects.Prepare();
        SetupSymbolDrawing();
        if (combatManager.IsClassicCombat() || !combatManager.IsCombatInProgress()) StartPractice(practiceBoard);
        else
        {
            SetupSymbolDrawingOnlyCombat();
            Enter(MatchThreeCombatSceneState.SymbolDrawing);
        }
        gameManager.audioManager.PlayBattleMusic();
    }

    /// <summary>Lays a board in place of the present one.</summary>
    public void StartPractice(SortedList<(uint x, uint y), Tile.Desc> tiles)
    {
        grid.Clear();
        activeAnimations.Clear();
        Array.Fill(combatManager.perElementHandMinionCounts, 1u);
        combatManager.currentMatchThreeSwapCounter = 0;
        StartRound(1);
        combatManager.board = grid.board = new Board(gameManager.rules.random, this) { log = gameManager.log.Log };
        combatManager.board.Init(tiles, forceNoActions: true);
        Enter(MatchThreeCombatSceneState.ApplyInitialGravity);
    }

    void StartRound(uint round)
    {
        combatManager.currentRound = round;
        combatManager.currentMatchThreeScore = 0;
        spawnProgressBar.Init(0, 100, currentValuePostfix: "%", timeToFill: TimeToFillProgressBar);
    }

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log("MatchThreeCombat scene has been loaded.");
        }
        if (GetSceneStatus() != SceneStatus.Showing) return;
        switch (matchThreeCombatSceneState)
        {
            case MatchThreeCombatSceneState.PlayerInput: OnPlayerInput(); break;
            case MatchThreeCombatSceneState.SwapPieces: OnSwapPieces(); break;
            case MatchThreeCombatSceneState.FindActions: OnFindActions(); break;
            case MatchThreeCombatSceneState.ApplyActions: OnApplyActions(); break;
            case MatchThreeCombatSceneState.ApplyInitialGravity: OnApplyInitialGravity(); break;
            case MatchThreeCombatSceneState.ApplyCrossGravity: OnApplyCrossGravity(); break;
            case MatchThreeCombatSceneState.ValidateBoard: OnValidateBoard(); break;
            case MatchThreeCombatSceneState.MinionSpawningPrepare: OnMinionSpawningPrepare(); break;
            case MatchThreeCombatSceneState.SymbolDrawing: OnSymbolDrawing(); break;
            case MatchThreeCombatSceneState.SymbolScore: OnSymbolScore(); break;
            case MatchThreeCombatSceneState.WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing:
                OnWaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing();
                break;
            case MatchThreeCombatSceneState.WaitForAdviceAfterSymbolDrawing: OnWaitForAdviceAfterSymbolDrawing(); break;
            case MatchThreeCombatSceneState.SymbolReady: OnSymbolReady(); break;
            case MatchThreeCombatSceneState.CombatSummary: OnCombatSummary(); break;
            case MatchThreeCombatSceneState.WaitForCombatSummaryEnd: OnWaitForCombatSummaryEnd(); break;
            case MatchThreeCombatSceneState.WaitForChests: OnWaitForChests(); break;
            case MatchThreeCombatSceneState.Finished: OnFinished(); break;
        }
    }

    /// <summary>Whatever the state was, also the same one, its entry work is due again.</summary>
    void Enter(MatchThreeCombatSceneState state)
    {
        matchThreeCombatSceneState = state;
        isStateDirty = true;
    }

    /// <summary>Whether the entry work of the present state is due; it is done once.</summary>
    bool TakeEntry()
    {
        bool isDue = isStateDirty;
        isStateDirty = false;
        return isDue;
    }

    void OnMinionSpawningPrepare()
    {
        if (!spawnProgressBar.IsFinished()) return;
        StartRound(combatManager.currentRound + 1);
        Enter(MatchThreeCombatSceneState.PlayerInput);
    }

    void OnFinished()
    {
        combatManager.CleanUp();
        gameManager.audioManager.PlayBackgroundMusic();
        gameManager.gameSceneManager.LoadScene(gameManager.IsPlayerLoaded ? GameSceneManager.SceneType.Main : GameSceneManager.SceneType.SplashScreen);
        matchThreeCombatSceneState = MatchThreeCombatSceneState.None;
    }

    public override void HandleEscape()
    {
        if (FrameNow - escapeTime < EscapeClickTime) matchThreeCombatSceneState = MatchThreeCombatSceneState.Finished;
        escapeTime = FrameNow;
    }

    public override void UnloadScene()
    {
        grid.Clear();
        base.UnloadScene();
    }
}
