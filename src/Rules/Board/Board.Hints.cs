namespace Quenmara;

public sealed partial class Board
{
    /// <summary>How often a board without a move is dealt anew before it shows.</summary>
    const int InternalRecreateCount = 10;

    const string NoValidSwap = "Match3: no valid swap.";

    static readonly (int x, int y)[] directions = [(1, 0), (0, 1)];

    /// <summary>Whether the board can go on by itself or by a swap.</summary>
    public bool Validate()
    {
        if (FindRuns() > 0 || FindSwaps().Any()) return true;
        log?.Invoke(NoValidSwap);
        return false;
    }

    /// <summary>One of the best swaps, first the piece to drag. None when the player can't move.</summary>
    public (Piece dragged, Piece other)? SuggestSwap()
    {
        var bestPriority = SwapPriority.Count;
        List<(Piece, Piece)> best = [];
        foreach (var (priority, start, end) in FindSwaps())
        {
            if (priority > bestPriority) continue;
            if (priority < bestPriority) best.Clear();
            bestPriority = priority;
            if (!best.Contains((start.piece!, end.piece!))) best.Add((start.piece!, end.piece!));
        }
        if (best.Count > 0) return best[random.GetRandomValueFromRange(0, best.Count)];
        log?.Invoke(NoValidSwap);
        return null;
    }

    /// <summary>Every swap that does something; one that does several things comes for each of them.</summary>
    IEnumerable<(SwapPriority priority, Tile start, Tile end)> FindSwaps()
    {
        var handledColorBombs = new HashSet<Tile>();
        return from tile in tiles.Cast<Tile>()
               from direction in directions
               from swap in FindSwaps(tile, direction, handledColorBombs)
               select swap;
    }

    /// <summary>What a tile and the one before it in its row or column are good for.</summary>
    IEnumerable<(SwapPriority priority, Tile start, Tile end)> FindSwaps(Tile tile, (int x, int y) direction, HashSet<Tile> handledColorBombs)
    {
        if (!tile.CanBeMatched() || GetTile(tile.x - direction.x, tile.y - direction.y) is not { } previous || !previous.CanBeMatched()) return [];
        var combo = FindSwapPriorityForCombo(previous, tile, handledColorBombs, out var start, out var end);
        if (combo != SwapPriority.Count) return [(combo, start, end)];

        var next = GetTile(tile.x + direction.x, tile.y + direction.y);
        var beforePrevious = GetTile(previous.x - direction.x, previous.y - direction.y);
        if (HasSameElement(tile, previous))
            return FindSwapsForMatch(next, direction, tile, previous).Concat(FindSwapsForMatch(beforePrevious, direction, tile, previous));
        return HasSameElement(tile, beforePrevious) ? FindSwapsForMatch(previous, direction, tile, beforePrevious!) : [];
    }

    /// <summary>The stronger of the two pieces is the one to drag.</summary>
    SwapPriority FindSwapPriorityForCombo(Tile first, Tile second, HashSet<Tile> handledColorBombs, out Tile start, out Tile end)
    {
        (start, end) = second.piece!.GetKind() > first.piece!.GetKind() ? (second, first) : (first, second);
        if (!first.CanBeSwapped() || !second.CanBeSwapped()) return SwapPriority.Count;
        switch (start.piece!.GetKind(), end.piece!.GetKind())
        {
            case (Piece.Kind.ColorBomb, Piece.Kind.ColorBomb): return SwapPriority.ColorBomb_ColorBomb;
            case (Piece.Kind.ColorBomb, Piece.Kind.Wrapped): return SwapPriority.ColorBomb_Wrapped;
            case (Piece.Kind.ColorBomb, Piece.Kind.Striped): return SwapPriority.ColorBomb_Striped;
            case (Piece.Kind.ColorBomb, Piece.Kind.Regular) when handledColorBombs.Add(start):
                end = FindBestRegularMatchForColorBomb(start)!;
                return SwapPriority.ColorBomb_Regular;
            case (Piece.Kind.Wrapped, Piece.Kind.Wrapped): return SwapPriority.Wrapped_Wrapped;
            case (Piece.Kind.Wrapped, Piece.Kind.Striped): return SwapPriority.Wrapped_Striped;
            case (Piece.Kind.Striped, Piece.Kind.Striped): return SwapPriority.Striped_Striped;
            default: return SwapPriority.Count;
        }
    }

    /// <summary>Pieces beside the landing tile that would make a line there with the two given ones.</summary>
    IEnumerable<(SwapPriority priority, Tile start, Tile end)> FindSwapsForMatch(Tile? landing, (int x, int y) direction, Tile one, Tile other)
    {
        if (landing?.CanBeSwapped() != true) yield break;
        foreach (var mover in Around(landing))
            if (mover != one && mover != other && mover.CanBeSwapped() && HasSameElement(mover, one))
                yield return (FindSwapPriorityForMatch(mover, landing, direction, one.piece!, other.piece!), mover, landing);
    }

    IEnumerable<Tile> Around(Tile tile)
    {
        foreach (var (x, y) in directions)
        {
            if (GetTile(tile.x + x, tile.y + y) is { } after) yield return after;
            if (GetTile(tile.x - x, tile.y - y) is { } before) yield return before;
        }
    }

    SwapPriority FindSwapPriorityForMatch(Tile mover, Tile landing, (int x, int y) direction, Piece one, Piece other)
    {
        int length = 1 + CountInLine(direction.x, direction.y, Width);
        int crossing = CountInLine(direction.y, direction.x, 2);
        if (length >= 5) return SwapPriority.MatchToColorBomb;
        if (crossing == 2) return SwapPriority.MatchToWrapped; // with more, the crossing line is the better one
        if (length == 4) return SwapPriority.MatchToStriped;
        if (mover.piece!.IsWrapped() || one.IsWrapped() || other.IsWrapped()) return SwapPriority.MatchWithWrapped;
        return mover.piece.IsStriped() || one.IsStriped() || other.IsStriped() ? SwapPriority.MatchWithStriped : SwapPriority.MatchRegulars;

        int CountInLine(int x, int y, int reach) => CountOneWay(x, y, reach) + CountOneWay(-x, -y, reach);

        int CountOneWay(int x, int y, int reach)
        {
            int count = 0;
            while (count < reach && GetTile(landing.x + (count + 1) * x, landing.y + (count + 1) * y) is { } tile
                && tile != mover && HasSameElement(tile, mover)) count++;
            return count;
        }
    }

    /// <summary>
    /// Deals the regular pieces anew until the board can go on. <see cref="actionDescs"/> tells which were replaced, and
    /// stays empty if there are none.
    /// </summary>
    public void ReplaceChangeablePieces()
    {
        for (int attempt = 0; ; attempt++)
        {
            actionDescs.Clear();
            foreach (var tile in tiles)
                if (tile.CanBeSwapped() && tile.piece!.IsRegular()) ReplacePiece(0, tile, Piece.Type.Count);
            if (actionDescs.Count == 0) return;
            if (Validate())
            {
                log?.Invoke($"Recreate completed successfully: {attempt}");
                return;
            }
            if (attempt == InternalRecreateCount - 1) return; // it shows, and is soon dealt anew
            foreach (var action in actionDescs[0])
            {
                Remove(action.newPiece!);
                action.piece.Attach(action.tile);
            }
        }
    }
}
