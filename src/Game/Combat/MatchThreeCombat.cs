namespace Quenmara;

using static MatchThreeCombat.MatchThreeCombatSceneState;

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

    readonly ScreenState<MatchThreeCombatSceneState> state = new();
    double escapeTime;

    CombatManager combatManager => gameManager.combatManager;

    double FrameNow => gameManager.stage.time.Now;

    public override void LoadScene()
    {
        base.LoadScene();
        escapeTime = double.NegativeInfinity;
        grid.effects.Prepare();
        SetupSymbolDrawing();
        if (combatManager.IsClassicCombat())
        {
            SetupClassicCombat();
            state.Enter(ApplyInitialGravity);
        }
        else
        {
            SetupSymbolDrawingOnlyCombat();
            state.Enter(SymbolDrawing);
        }
        gameManager.audioManager.PlayBattleMusic();
    }

    void SetupClassicCombat()
    {
        combatManager.StartClassicCombat(this);
        combatManager.board!.log = gameManager.log.Log;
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
        foreach (var ultimate in playerUltimates) ultimate.Init();
        PreparePictures();
        ClearMinionAndUltimateSelection();
        advisorManager.LoadInGameAdvicesOnClassicCombatStart(combatManager.opponent.predefinedCombatFields, combatManager.opponent.randomCombatFields);
    }

    void SetupOpponentMinions()
    {
        foreach (var lane in combatOpponentMinions) lane.Init();
    }

    void InitSpawnProgressBar()
    {
        progressBarAnimation.Rest();
        spawnProgressBar.Init(0, 100, new() { CurrentValuePostfix = "%", TimeToFill = TimeToFillProgressBar });
    }

    protected override void OnShowing()
    {
        if (combatManager.IsClassicCombat()) FrameHandler();
        switch (state.Current)
        {
            case PlayerInput: OnPlayerInput(); break;
            case SwapPieces: OnSwapPieces(); break;
            case FindActions: OnFindActions(); break;
            case ApplyActions: OnApplyActions(); break;
            case ApplyInitialGravity: OnApplyInitialGravity(); break;
            case ApplyCrossGravity: OnApplyCrossGravity(); break;
            case ValidateBoard: OnValidateBoard(); break;
            case MinionSpawningPrepare: OnMinionSpawningPrepare(); break;
            case OpponentMinionPerRoundTraits: RunAnimations(combatManager.opponentTraitAnimations, MinionSpawning); break;
            case UltimatesFinalization: OnUltimatesFinalization(); break;
            case MinionSpawning: OnMinionSpawning(); break;
            case MinionTraits: OnMinionTraits(); break;
            case MinionClashPlayerPrepare: OnMinionClashPlayerPrepare(); break;
            case MinionClashPlayer: RunAnimations(combatManager.playerAttackAnimations, MinionClashOpponentPrepare); break;
            case MinionClashOpponentPrepare: OnMinionClashOpponentPrepare(); break;
            case MinionClashOpponent: RunAnimations(combatManager.opponentAttackAnimations, RoundEnd); break;
            case RoundEnd: OnRoundEnd(); break;
            case SymbolDrawing: OnSymbolDrawing(); break;
            case SymbolScore: OnSymbolScore(); break;
            case WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing:
                OnWaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing();
                break;
            case WaitForAdviceAfterSymbolDrawing: OnWaitForAdviceAfterSymbolDrawing(); break;
            case SymbolReady: OnSymbolReady(); break;
            case WaveEnd: OnWaveEnd(); break;
            case CombatEnd: OnCombatEnd(); break;
            case CombatSummary: OnCombatSummary(); break;
            case WaitForCombatSummaryEnd: OnWaitForCombatSummaryEnd(); break;
            case WaitForChests: OnWaitForChests(); break;
            case Finished: OnFinished(); break;
        }
    }

    /// <summary>First, so that a wave doesn't end before its last death has begun.</summary>
    void FrameHandler()
    {
        foreach (var lane in combatOpponentMinions) lane.OnUpdate();
    }

    void OnFinished()
    {
        combatManager.Show = null;
        combatManager.CleanUp();
        gameManager.audioManager.PlayBackgroundMusic();
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        state.Enter(None);
    }

    /// <summary>Leaves the summary; during the combat, two presses in a row give it up.</summary>
    public override void HandleEscape()
    {
        if (state.Current == WaitForCombatSummaryEnd)
        {
            OnExitButton();
            return;
        }
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        if (FrameNow - escapeTime < EscapeClickTime) state.Enter(Finished);
        escapeTime = FrameNow;
    }

    public override void UnloadScene()
    {
        grid.Clear();
        animations.Children = [];
        foreach (var swarm in FindAll<Particles>()) swarm.Clear();
        base.UnloadScene();
    }
}
