/*
 * Steps the board through its phase of a round, one state for each call of OnUpdate. A swap leads
 * from PlayerInput over SwapPieces to FindActions; what is found is applied level by level, then
 * the pieces fall, and the search begins again. When it finds nothing, ValidateBoard looks for a
 * possible swap and hands the board back. The board reports its changes through IBoardView, and
 * the grid shows them. Work that must happen once per state is guarded by TakeEntry; the rest of a
 * handler waits for time or for moving pieces. Init must come first in each combat.
 */
using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

/// <summary>The board phase of a round: the player swaps, and the board plays out what follows until the round's points are earned.</summary>
public sealed class BoardTurn : CombatPart, IBoardView
{
    /// <summary>In seconds.</summary>
    const double DelayBetweenAnimationLevels = 0.2, TimeBeforeSuggestion = 5;

    /// <summary>Pieces that land closer together are heard as one.</summary>
    const double TimeBetweenLandings = 0.08;

    const float SwiftFall = 1.3f;

    public readonly BoardGrid grid;
    public readonly SpawnProgress progress;

    double pieceAnimationStartTime;
    double lastLandingTime;
    int currentAnimationLevel;

    /// <summary>How often the board has gone on by itself since the swap; each time it sounds a little higher.</summary>
    uint cascade;

    (Piece dragged, Piece other)? suggestedSwap;
    double idleStartTime;
    bool suggestionActive;

    /// <summary>
    /// AllowsDrag asks the state each time, so pieces can be dragged only in PlayerInput;
    /// SwapPieces relies on this to tell the player's swap from the way back.
    /// </summary>
    public BoardTurn(GameManager gameManager, ScreenState<State> state) : base(gameManager, state) => Children =
    [
        grid = new() { Position = new(24, 264), AllowsDrag = () => state.IsIn(State.PlayerInput), Landed = OnPieceLanded },
        progress = new(texts.spawnProgress) { Position = new(60, 186) },
    ];

    /// <summary>The player may swap.</summary>
    public required Action Begun { get; init; }

    /// <summary>The round's points are earned, and nothing falls any more.</summary>
    public required Action Ended { get; init; }

    Board board => combat.board!;

    /// <summary>For a new combat, whose board is laid.</summary>
    public void Init()
    {
        board.log = gameManager.log.Log;
        grid.board = board;
        progress.Init();
    }

    public override void OnUpdate()
    {
        switch (state.Current)
        {
            case State.PlayerInput: OnPlayerInput(); break;
            case State.SwapPieces: OnSwapPieces(); break;
            case State.FindActions: OnFindActions(); break;
            case State.ApplyActions: OnApplyActions(); break;
            case State.ApplyInitialGravity: OnApplyInitialGravity(); break;
            case State.ApplyCrossGravity: OnApplyCrossGravity(); break;
            case State.ValidateBoard: OnValidateBoard(); break;
        }
    }

    // ---- what the board tells

    void IBoardView.CreatePiece(Piece piece, bool show) => grid.CreatePiece(piece, show);
    void IBoardView.CreateSpecialTile(Tile tile) => grid.CreateSpecialTile(tile);
    void IBoardView.DestroyPiece(Piece piece) => grid.DestroyPiece(piece);
    void IBoardView.DestroySpecialTile(Tile tile) => grid.DestroySpecialTile(tile);

    void IBoardView.MovePiece(Piece piece)
    {
        var view = grid.ViewOf(piece);
        view.speedModifier = progress.IsFull ? SwiftFall : 1;
        SetOut(view, falls: true);
    }

    void IBoardView.SwapPieces(Piece first, Piece second)
    {
        // Asked before Enter changes the state: a swap out of PlayerInput is the player's, one out
        // of another state takes the pieces back.
        bool isFirstWay = state.Current == State.PlayerInput;
        grid.pointer.StopTutorialPointerAnimation();
        SetOut(grid.ViewOf(first), falls: false);
        SetOut(grid.ViewOf(second), falls: false);
        state.Enter(State.SwapPieces);
        if (isFirstWay) audio.PlayPieceSwap();
        else audio.PlayPieceBack();
    }

    void SetOut(PieceView view, bool falls)
    {
        view.SetOut(falls);
        view.Join();
    }

    bool IsAnyPieceMoving => Scene.Around(this)!.activeAnimations.Exists(static animation => animation is PieceView);

    // ---- states

    void OnPlayerInput()
    {
        if (state.TakeEntry())
        {
            idleStartTime = Now;
            suggestionActive = false;
            cascade = 0;
            if (advisor.ShouldAdviceBeLoadedForMatchThreePlayerInput()) advisor.LoadAdvisorSceneWithNextAdvice();
            // One entry leads either to Ended or to Begun. Progress is checked here and not during
            // the cascade, so the board comes to rest before the round ends.
            if (combat.IsMatchThreeSpawnProgressCompleted())
            {
                gameManager.log.Log($"Current Avg. Swap Counter: {(float)combat.currentMatchThreeSwapCounter / combat.currentRound}");
                Ended();
                return;
            }
            Begun();
        }
        SuggestSwap();
    }

    /// <summary>Once for each of the player's turns, when he has waited for long.</summary>
    void SuggestSwap()
    {
        if (suggestionActive || gameManager.gameSceneManager.IsAdvisorActive() || Now - idleStartTime < TimeBeforeSuggestion) return;
        suggestionActive = true;
        // The pair still holds after a failed swap, as the pieces are then back in their places
        // and ValidateBoard isn't passed again. It is null when the board had nothing to suggest.
        if (suggestedSwap is var (dragged, other)) grid.StartTutorialPointerAnimation(dragged.tile!, other.tile!);
    }

    void OnSwapPieces()
    {
        if (IsAnyPieceMoving) return;
        if (!board.IsPlayerSwap())
        {
            state.Enter(State.PlayerInput);
            return;
        }
        advisor.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_SwapPieces;
        state.Enter(State.FindActions);
    }

    void OnFindActions()
    {
        if (!state.TakeEntry()) return;
        // Taken before the search, so that the choice below rests on how it was begun. A player's
        // swap that brings nothing enters no state here; IBoardView.SwapPieces does that when the
        // board takes the pieces back.
        bool isSwap = board.IsPlayerSwap();
        if (combat.FindActions())
        {
            currentAnimationLevel = 0;
            state.Enter(State.ApplyActions);
        }
        else if (!isSwap) state.Enter(State.ValidateBoard); // else the pieces go back
    }

    /// <summary>
    /// Entering ApplyActions again gives TakeEntry a fresh entry, which is how the next level
    /// starts. Levels begin a little over 0.2 s apart, so with three of them the fall comes after
    /// about 0.6 s. Level 0 is read unchecked, so combat.FindActions must have left at least one.
    /// </summary>
    void OnApplyActions()
    {
        if (state.TakeEntry())
        {
            var actions = board.actionDescs[currentAnimationLevel];
            combat.ApplyActions(currentAnimationLevel);
            var mergers = FindMergers(actions);
            foreach (var action in actions) Show(action, actions.Count, mergers.GetValueOrDefault(action.tile));
            PlaySounds(actions);
            progress.Show(combat.GetMatchThreeSpawnProgress());
            pieceAnimationStartTime = Now;
        }
        if (Now - pieceAnimationStartTime <= DelayBetweenAnimationLevels) return;
        currentAnimationLevel++;
        state.Enter(currentAnimationLevel < board.actionDescs.Count ? State.ApplyActions : State.ApplyInitialGravity);
    }

    /// <summary>The tiles whose pieces have become a special one, with the tile where that stands: equal pieces that lie together.</summary>
    static Dictionary<Tile, Tile> FindMergers(List<Board.ActionDesc> actions)
    {
        // Spreads out from each new special piece over neighbours of the same regular type. With a
        // special at (3, 2) and equal pieces destroyed at (4, 2) and (5, 2), the first is reached
        // from the goal and the second from the first, and both get (3, 2). Diagonal neighbours
        // are 2 apart and don't count. TryAdd keeps the first goal a tile gets, and keeps a tile
        // from being queued twice.
        var mergers = new Dictionary<Tile, Tile>();
        var reached = new Queue<(Board.ActionDesc Action, Tile Goal)>(actions.Where(action => action.newPiece?.IsSpecial() == true).Select(action => (action, action.tile)));
        while (reached.TryDequeue(out var last))
            foreach (var next in actions)
                if (next.type == Board.ActionType.Destroy && next.piece.GetTypeAsRegular() == last.Action.piece.GetTypeAsRegular()
                    && Math.Abs(next.tile.x - last.Action.tile.x) + Math.Abs(next.tile.y - last.Action.tile.y) == 1 && mergers.TryAdd(next.tile, last.Goal))
                    reached.Enqueue((next, last.Goal));
        return mergers;
    }

    void Show(Board.ActionDesc action, int crowd, Tile? merger)
    {
        if (!action.RemovesPiece)
        {
            grid.RemoveBlocked(action.tile);
            return;
        }
        if (action.newPiece != null) grid.ShowPiece(action.newPiece);
        if (action.IsActivation) grid.Activate(action);
        if (merger == null) grid.BurstPiece(action.piece, crowd);
        else grid.MergePiece(action.piece, merger);
        grid.ShowLayers(action.tile);
    }

    /// <summary>What happens many times at once is heard once.</summary>
    void PlaySounds(List<Board.ActionDesc> actions)
    {
        audio.PlayBoostSkill();
        audio.PlayPieceBurst(cascade);
        foreach (var type in actions.Where(action => action.IsActivation).Select(action => action.type).Distinct()) audio.PlayPieceActivation(type);
    }

    void OnApplyInitialGravity()
    {
        if (state.TakeEntry()) board.ApplyInitialGravity();
        // If nothing fell, no view is moving and the state is left in the same call.
        if (!IsAnyPieceMoving) state.Enter(State.ApplyCrossGravity);
    }

    void OnApplyCrossGravity()
    {
        if (state.TakeEntry()) board.ApplyCrossGravity();
        if (IsAnyPieceMoving) return;
        // Cross gravity is repeated until a pass reports that it wasn't triggered, and only then
        // does the cascade count up. The first bursts after a swap thus sound with 0, those after
        // the first complete fall with 1.
        if (!board.crossGravityTriggered) cascade++;
        state.Enter(board.crossGravityTriggered ? State.ApplyCrossGravity : State.FindActions);
    }

    void OnValidateBoard()
    {
        if (state.TakeEntry())
        {
            suggestedSwap = board.SuggestSwap();
            if (suggestedSwap == null) board.ReplaceChangeablePieces();
            // With nothing to deal anew, the board goes back to the player as it is, without a hint.
            if (suggestedSwap != null || board.actionDescs.Count == 0)
            {
                state.Enter(State.PlayerInput);
                return;
            }
            // The pieces dealt anew stand in level 0. After the pause they are searched like
            // fallen ones, so they may set off actions before the player gets the board.
            foreach (var action in board.actionDescs[0])
            {
                grid.ShowPiece(action.newPiece!);
                grid.BurstPiece(action.piece, board.actionDescs[0].Count);
            }
            pieceAnimationStartTime = Now;
        }
        if (Now - pieceAnimationStartTime > DelayBetweenAnimationLevels) state.Enter(State.FindActions);
    }

    void OnPieceLanded()
    {
        // A skipped landing doesn't move lastLandingTime: if one is heard at 0 s, the next at 0.05
        // s is skipped and one at 0.1 s is heard, so a steady stream doesn't go silent.
        if (Now - lastLandingTime < TimeBetweenLandings) return;
        lastLandingTime = Now;
        audio.PlayPieceLand();
    }
}
