namespace Quenmara;

/// <summary>The combat, from the first fall of the pieces to the way back to the hub.</summary>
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
        if (combatManager.IsClassicCombat())
        {
            SetupClassicCombat();
            Enter(MatchThreeCombatSceneState.ApplyInitialGravity);
        }
        else
        {
            SetupSymbolDrawingOnlyCombat();
            Enter(MatchThreeCombatSceneState.SymbolDrawing);
        }
        gameManager.audioManager.PlayBattleMusic();
    }

    void SetupClassicCombat()
    {
        combatManager.StartClassicCombat(this);
        combatManager.Show = ShowStep;
        grid.board = board;
        ShowHero();
        currentWaveText.Init(1, changeColorWhenValueChanges: true);
        maxWaveText.Text = $" / {combatManager.opponent!.opponentMinionCards.Length}";
        SetupOpponentMinions();
        InitSpawnProgressBar();
        raycastBlocker.Active = true;
        selectionTab.Active = selectionTab2.Active = false;
        bool canBeClicked = advisorManager.IsSecondTutorialCombatCompleted();
        foreach (var field in combatFields) field.Init(canBeClicked);
        ShowUltimates();
        ClearMinionAndUltimateSelection();
        advisorManager.LoadInGameAdvicesOnClassicCombatStart(combatManager.opponent.predefinedCombatFields, combatManager.opponent.randomCombatFields);
    }

    void SetupOpponentMinions()
    {
        foreach (var lane in combatOpponentMinions) lane.Init();
    }

    void InitSpawnProgressBar() => spawnProgressBar.Init(0, 100, currentValuePostfix: "%", timeToFill: TimeToFillProgressBar);

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log("MatchThreeCombat scene has been loaded.");
        }
        if (GetSceneStatus() != SceneStatus.Showing) return;
        if (combatManager.IsClassicCombat()) FrameHandler();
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
            case MatchThreeCombatSceneState.OpponentMinionPerRoundTraits: RunAnimations(combatManager.opponentTraitAnimations, MatchThreeCombatSceneState.MinionSpawning); break;
            case MatchThreeCombatSceneState.UltimatesFinalization: OnUltimatesFinalization(); break;
            case MatchThreeCombatSceneState.MinionSpawning: OnMinionSpawning(); break;
            case MatchThreeCombatSceneState.MinionTraits: OnMinionTraits(); break;
            case MatchThreeCombatSceneState.MinionClashPlayerPrepare: OnMinionClashPlayerPrepare(); break;
            case MatchThreeCombatSceneState.MinionClashPlayer: RunAnimations(combatManager.playerAttackAnimations, MatchThreeCombatSceneState.MinionClashOpponentPrepare); break;
            case MatchThreeCombatSceneState.MinionClashOpponentPrepare: OnMinionClashOpponentPrepare(); break;
            case MatchThreeCombatSceneState.MinionClashOpponent: RunAnimations(combatManager.opponentAttackAnimations, MatchThreeCombatSceneState.RoundEnd); break;
            case MatchThreeCombatSceneState.RoundEnd: OnRoundEnd(); break;
            case MatchThreeCombatSceneState.SymbolDrawing: OnSymbolDrawing(); break;
            case MatchThreeCombatSceneState.SymbolScore: OnSymbolScore(); break;
            case MatchThreeCombatSceneState.WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing:
                OnWaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing();
                break;
            case MatchThreeCombatSceneState.WaitForAdviceAfterSymbolDrawing: OnWaitForAdviceAfterSymbolDrawing(); break;
            case MatchThreeCombatSceneState.SymbolReady: OnSymbolReady(); break;
            case MatchThreeCombatSceneState.WaveEnd: OnWaveEnd(); break;
            case MatchThreeCombatSceneState.CombatEnd: OnCombatEnd(); break;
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

    /// <summary>First, so that a wave doesn't end before its last death has begun.</summary>
    void FrameHandler()
    {
        foreach (var lane in combatOpponentMinions) lane.OnUpdate();
        foreach (var ultimate in playerUltimates) ultimate.OnUpdate();
        foreach (var field in combatFields) field.tooltipButton.OnUpdate();
        portrait.OnUpdate();
    }

    void OnFinished()
    {
        combatManager.Show = null;
        combatManager.CleanUp();
        gameManager.audioManager.PlayBackgroundMusic();
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        matchThreeCombatSceneState = MatchThreeCombatSceneState.None;
    }

    /// <summary>Leaves the summary; during the combat, two presses in a row give it up.</summary>
    public override void HandleEscape()
    {
        if (matchThreeCombatSceneState == MatchThreeCombatSceneState.WaitForCombatSummaryEnd)
        {
            OnExitButton();
            return;
        }
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        if (FrameNow - escapeTime < EscapeClickTime) matchThreeCombatSceneState = MatchThreeCombatSceneState.Finished;
        escapeTime = FrameNow;
    }

    public override void UnloadScene()
    {
        grid.Clear();
        animations.Children = [];
        base.UnloadScene();
    }
}
