/*
 * Runs the board phase as a chain of states: a swap leads to SwapPieces, FindActions, ApplyActions
 * and the two gravity states, then back to FindActions until nothing more is found. ValidateBoard
 * then returns the turn to the player, or deals pieces anew if no swap is left. Each handler does
 * its work once, when TakeEntry succeeds, and on later calls waits for time or for moving pieces.
 * The board reports changes through IBoardView, and those calls start the animations that the
 * handlers wait for. A full progress bar ends the phase in OnPlayerInput.
 */
namespace Quenmara;

using static MatchThreeCombat.MatchThreeCombatSceneState;

/// <summary>The board phase of a round: the player swaps, and the board plays out what follows until the round's points are earned.</summary>
public sealed partial class MatchThreeCombat : IBoardView
{
    /// <summary>In seconds.</summary>
    const double DelayBetweenAnimationLevels = 0.2, TimeBeforeSuggestion = 5;

    /// <summary>Pieces that land closer together are heard as one.</summary>
    const double TimeBetweenLandings = 0.08;

    /// <summary>
    /// A factor on the speed of falling pieces, used once the bar's target is full.
    /// </summary>
    const float SwiftFall = 1.3f;

    /// <summary>
    /// Shared by OnApplyActions and OnValidateBoard; each sets it on entry, before it measures its
    /// own delay.
    /// </summary>
    double pieceAnimationStartTime;
    double lastLandingTime;
    /// <summary>
    /// Index into board.actionDescs during this phase. The minion phases count with it too, so
    /// whoever enters a phase with levels has to set it to 0 first.
    /// </summary>
    int currentAnimationLevel;

    /// <summary>How often the board has gone on by itself since the swap; each time it sounds a little higher.</summary>
    uint cascade;

    (Piece dragged, Piece other)? suggestedSwap;
    double idleStartTime;
    bool suggestionActive;

    Board board => combatManager.board!;

    // ---- what the board tells

    void IBoardView.CreatePiece(Piece piece, bool show) => grid.CreatePiece(piece, show);
    void IBoardView.CreateSpecialTile(Tile tile) => grid.CreateSpecialTile(tile);
    void IBoardView.DestroyPiece(Piece piece) => grid.DestroyPiece(piece);
    void IBoardView.DestroySpecialTile(Tile tile) => grid.DestroySpecialTile(tile);

    void IBoardView.MovePiece(Piece piece)
    {
        var view = grid.ViewOf(piece);
        // Compares the target of the bar and not what it shows, so the pieces speed up even while
        // the bar is still filling.
        view.speedModifier = spawnProgressBar.targetValue == spawnProgressBar.targetMaxValue ? SwiftFall : 1;
        SetOut(view, falls: true);
    }

    void IBoardView.SwapPieces(Piece first, Piece second)
    {
        // Called for the player's swap and again for the one that undoes it. Only the state tells
        // them apart, so it is read before SwapPieces is entered below.
        bool isFirstWay = state.Current == PlayerInput;
        raycastBlocker.Active = true;
        grid.pointer.StopTutorialPointerAnimation();
        SetOut(grid.ViewOf(first), falls: false);
        SetOut(grid.ViewOf(second), falls: false);
        state.Enter(SwapPieces);
        if (isFirstWay) gameManager.audioManager.PlayPieceSwap();
        else gameManager.audioManager.PlayPieceBack();
    }

    /// <summary>
    /// Join is needed besides SetOut: IsAnyPieceMoving looks only through the animations that have
    /// joined, and without it the states would go on too early.
    /// </summary>
    void SetOut(PieceView view, bool falls)
    {
        view.SetOut(falls);
        view.Join();
    }

    bool IsAnyPieceMoving => activeAnimations.Exists(static animation => animation is PieceView);

    // ---- states

    void OnPlayerInput()
    {
        if (state.TakeEntry())
        {
            raycastBlocker.Active = false;
            idleStartTime = FrameNow;
            suggestionActive = false;
            cascade = 0;
            if (advisorManager.ShouldAdviceBeLoadedForMatchThreePlayerInput()) advisorManager.LoadAdvisorSceneWithNextAdvice();
            // A full bar is acted on only here, after the board has come to rest, so a cascade
            // that fills it still plays to its end. The blocker, lifted above, is set again
            // because no swap may start now.
            if (combatManager.IsMatchThreeSpawnProgressCompleted())
            {
                raycastBlocker.Active = true;
                gameManager.log.Log($"Current Avg. Swap Counter: {(float)combatManager.currentMatchThreeSwapCounter / combatManager.currentRound}");
                state.Enter(MinionSpawningPrepare);
                return;
            }
            selectionTab.Active = selectionTab2.Active = false;
        }
        SuggestSwap();
    }

    /// <summary>Once for each of the player's turns, when he has waited for long.</summary>
    void SuggestSwap()
    {
        // The clock runs on while the advisor is shown, so the hint can come as soon as he has
        // gone. The flag is set even if there is no swap to suggest, which ends the check for this
        // turn.
        if (suggestionActive || gameManager.gameSceneManager.IsAdvisorActive() || FrameNow - idleStartTime < TimeBeforeSuggestion) return;
        suggestionActive = true;
        if (suggestedSwap is var (dragged, other)) grid.StartTutorialPointerAnimation(dragged.tile!, other.tile!);
    }

    void OnSwapPieces()
    {
        if (IsAnyPieceMoving) return;
        // After the first way this is still the player's swap and has to be examined. After the
        // way back it no longer is, and he gets his turn again without a search.
        if (!board.IsPlayerSwap())
        {
            state.Enter(PlayerInput);
            return;
        }
        gameManager.advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_SwapPieces;
        state.Enter(FindActions);
    }

    void OnFindActions()
    {
        if (!state.TakeEntry()) return;
        // Read before FindActions, which may take the swap back. In that case no state is entered
        // here, since IBoardView.SwapPieces has already entered SwapPieces.
        bool isSwap = board.IsPlayerSwap();
        if (combatManager.FindActions())
        {
            currentAnimationLevel = 0;
            state.Enter(ApplyActions);
        }
        else if (!isSwap) state.Enter(ValidateBoard); // else the pieces go back
    }

    void OnApplyActions()
    {
        if (state.TakeEntry())
        {
            var actions = board.actionDescs[currentAnimationLevel];
            combatManager.ApplyActions(currentAnimationLevel);
            foreach (var action in actions) Show(action, actions.Count);
            PlaySounds(actions);
            UpdateSpawnProgressBar();
            pieceAnimationStartTime = FrameNow;
        }
        if (FrameNow - pieceAnimationStartTime <= DelayBetweenAnimationLevels) return;
        // Entering ApplyActions again renews the entry, so the next level is applied. With three
        // levels the index goes 0, 1, 2, and at 3 gravity takes over; levels start at least 0.2
        // seconds apart.
        currentAnimationLevel++;
        state.Enter(currentAnimationLevel < board.actionDescs.Count ? ApplyActions : ApplyInitialGravity);
    }

    void Show(Board.ActionDesc action, int crowd)
    {
        // An action that removes no piece only clears what blocks its tile, and the piece there
        // stays.
        if (!action.RemovesPiece)
        {
            grid.RemoveBlocked(action.tile);
            return;
        }
        if (action.newPiece != null) grid.ShowPiece(action.newPiece);
        if (action.IsActivation) grid.Activate(action);
        grid.BurstPiece(action.piece, crowd);
        grid.ShowLayers(action.tile);
    }

    /// <summary>What happens many times at once is heard once.</summary>
    void PlaySounds(List<Board.ActionDesc> actions)
    {
        var audio = gameManager.audioManager;
        audio.PlayBoostSkill();
        audio.PlayPieceBurst(cascade);
        // Three activations of one type give one sound, two types give two.
        foreach (var type in actions.Where(action => action.IsActivation).Select(action => action.type).Distinct()) audio.PlayPieceActivation(type);
    }

    void UpdateSpawnProgressBar()
    {
        spawnProgressBar.SetValue(combatManager.GetMatchThreeSpawnProgress());
        spawnProgressBar.Join();
    }

    void OnApplyInitialGravity()
    {
        // The board reports each fall through MovePiece during this call. If nothing falls, the
        // next state is entered at once.
        if (state.TakeEntry()) board.ApplyInitialGravity();
        if (!IsAnyPieceMoving) state.Enter(ApplyCrossGravity);
    }

    void OnApplyCrossGravity()
    {
        if (state.TakeEntry()) board.ApplyCrossGravity();
        if (IsAnyPieceMoving) return;
        // Counts only when cross gravity has nothing left to do. If it triggers twice and then
        // not, the state is entered three times but cascade rises by one.
        if (!board.crossGravityTriggered) cascade++;
        state.Enter(board.crossGravityTriggered ? ApplyCrossGravity : FindActions);
    }

    void OnValidateBoard()
    {
        if (state.TakeEntry())
        {
            suggestedSwap = board.SuggestSwap();
            // Fills the first level of actionDescs with the exchanged pieces. They may match by
            // chance, so the board goes through FindActions again and returns here if nothing is
            // found.
            if (suggestedSwap == null) board.ReplaceChangeablePieces();
            // With nothing to deal anew, the board goes back to the player as it is, without a hint.
            if (suggestedSwap != null || board.actionDescs.Count == 0)
            {
                state.Enter(PlayerInput);
                return;
            }
            foreach (var action in board.actionDescs[0])
            {
                grid.ShowPiece(action.newPiece!);
                grid.BurstPiece(action.piece, board.actionDescs[0].Count);
            }
            pieceAnimationStartTime = FrameNow;
        }
        if (FrameNow - pieceAnimationStartTime > DelayBetweenAnimationLevels) state.Enter(FindActions);
    }

    void OnPieceLanded()
    {
        // A landing that is skipped doesn't move the time, so a steady stream is still heard.
        // Landings at 0, 0.05 and 0.09 seconds sound at 0 and 0.09.
        if (FrameNow - lastLandingTime < TimeBetweenLandings) return;
        lastLandingTime = FrameNow;
        gameManager.audioManager.PlayPieceLand();
    }
}
