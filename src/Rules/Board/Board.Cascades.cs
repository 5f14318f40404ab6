namespace Quenmara;

public sealed partial class Board
{
    /// <summary>The last cross gravity has moved a piece, so that another pass may move more.</summary>
    public bool crossGravityTriggered;

    // ---- hits

    /// <summary>Does one thing on a tile, unless it is blocked: then it only becomes free.</summary>
    void ExecuteSpecialAction(Tile tile, ActionType type)
    {
        if (tile.IsBlocked()) type = ActionType.Unblock;
        CreateActionDesc(0, type, tile, tile.piece!);
        if (type == ActionType.Unblock) tile.Unblock();
        else tile.piece!.Detach();
    }

    /// <summary>Hits tiles one after the other and tells whether a special piece went off. Those that are empty by now are skipped.</summary>
    bool ExecuteBasicActions(List<Tile> hitTiles, int level)
    {
        bool isAnyFired = false;
        foreach (var tile in hitTiles)
        {
            if (!tile.CanBeMatched()) continue;
            var piece = tile.piece!;
            if (tile.newPiece)
            {
                tile.newPiece = false;
                ReplacePiece(level, tile, tile.newPieceType);
            }
            else if (tile.IsBlocked())
            {
                CreateActionDesc(level, ActionType.Unblock, tile, piece);
                tile.Unblock();
            }
            else
            {
                CreateActionDesc(level, ActivationOf(piece), tile, piece);
                piece.Detach();
                isAnyFired |= piece.IsSpecial();
            }
        }
        return isAnyFired;
    }

    /// <summary>The new piece stays hidden until its action is played.</summary>
    void ReplacePiece(int level, Tile tile, Piece.Type newPieceType)
    {
        var piece = tile.piece!;
        piece.Detach();
        CreateActionDesc(level, ActionType.Replace, tile, piece, CreateNewPiece(tile.x, tile.y, newPieceType, false, true));
    }

    /// <summary>What the piece does when it is hit.</summary>
    ActionType ActivationOf(Piece piece) => piece.GetKind() switch
    {
        Piece.Kind.Regular => ActionType.Destroy,
        Piece.Kind.Striped => piece.IsStripedHorizontal() ? ActionType.ActivateStripedHorizontal : ActionType.ActivateStripedVertical,
        Piece.Kind.Wrapped => ActionType.ActivateWrapped,
        _ => ActivateColorBomb(GetMostFrequentRegularPieceType()),
    };

    /// <summary>Lets everything that went off at a level hit its area, and tells whether something else went off there.</summary>
    bool TriggerActivations(int level)
    {
        bool isAnyFired = false;
        foreach (var action in actionDescs[level])
        {
            action.affectedTiles = GetAffectedTilesByActivation(action.tile, action.type);
            isAnyFired |= ExecuteBasicActions(action.affectedTiles, level + 1);
        }
        return isAnyFired;
    }

    // ---- areas, never with the tile that fires

    List<Tile> GetAffectedTilesByActivation(Tile tile, ActionType type) => type switch
    {
        ActionType.ActivateStripedHorizontal => RowsAround(tile, 0),
        ActionType.ActivateStripedVertical => ColumnsAround(tile, 0),
        ActionType.ActivateStripedCross => [.. RowsAround(tile, 0), .. ColumnsAround(tile, 0)],
        ActionType.ActivateStripedCrossWide => [.. ColumnsAround(tile, 1), .. RowsAround(tile, 1)],
        ActionType.ActivateWrapped => SquareAround(tile, 1),
        ActionType.ActivateWrappedWide => SquareAround(tile, 2),
        ActionType.ActivateColorBombAll => TilesWhere(other => other.HasPiece()),
        >= ActionType.ActivateColorBombFire and < ActionType.ActivateColorBombAll =>
            TilesWhere(other => other.piece?.GetTypeAsRegular() == (Piece.Type)(type - ActionType.ActivateColorBombFire)),
        _ => [],
    };

    List<Tile> ColumnsAround(Tile tile, int reach) => TilesWhere(other => other != tile && Math.Abs(other.x - tile.x) <= reach);

    List<Tile> SquareAround(Tile tile, int reach) =>
        TilesWhere(other => other != tile && Math.Abs(other.x - tile.x) <= reach && Math.Abs(other.y - tile.y) <= reach);

    List<Tile> RowsAround(Tile tile, int reach)
    {
        var rows = TilesWhere(other => other != tile && Math.Abs(other.y - tile.y) <= reach);
        return [.. rows.OrderBy(other => other.y)]; // which keeps the order in each row
    }

    List<Tile> TilesWhere(Predicate<Tile> isMeant)
    {
        var found = new List<Tile>();
        foreach (var tile in tiles) if (isMeant(tile)) found.Add(tile);
        return found;
    }

    // ---- colour bombs

    /// <summary>Any one of those that share the largest number. Without a choice every element counts.</summary>
    public Piece.Type GetMostFrequentRegularPieceType(IReadOnlyCollection<Piece.Type>? enabledPieceTypes = null)
    {
        int[] counts = new int[(int)Piece.LastRegular + 1];
        foreach (var tile in tiles)
        {
            if (tile.piece is not { } piece || piece.IsColorBomb()) continue;
            var element = piece.GetTypeAsRegular();
            if (enabledPieceTypes?.Contains(element) != false) counts[(int)element]++;
        }
        int most = counts.Max();
        int[] types = Enumerable.Range(0, counts.Length).Where(type => counts[type] == most).ToArray();
        return (Piece.Type)types[random.GetRandomValueFromRange(0, types.Length)];
    }

    /// <summary>The regular neighbour of which the board holds most, so that the bomb takes most away.</summary>
    Tile? FindBestRegularMatchForColorBomb(Tile bomb)
    {
        Tile?[] around = [GetTile(bomb.x + 1, bomb.y), GetTile(bomb.x, bomb.y + 1), GetTile(bomb.x - 1, bomb.y), GetTile(bomb.x, bomb.y - 1)];
        var regular = Array.FindAll(around, tile => tile?.CanBeSwapped() == true && tile.piece!.IsRegular());
        if (regular.Length == 0) return null;
        var best = GetMostFrequentRegularPieceType([.. regular.Select(tile => tile!.piece!.type)]);
        return Array.Find(regular, tile => tile!.piece!.type == best);
    }

    /// <summary>Where a piece was removed a multi tile loses a layer. Tells how many layers broke.</summary>
    public uint BreakLayers(IEnumerable<ActionDesc> actions)
    {
        uint before = currentMultiTileScore;
        foreach (var action in actions) if (action.RemovesPiece) action.tile.Activate();
        return before - currentMultiTileScore;
    }

    // ---- gravity

    /// <summary>Everything falls until it rests. Who shows the board takes one step after the other instead.</summary>
    public void Fall()
    {
        ApplyInitialGravity();
        do ApplyCrossGravity(); while (crossGravityTriggered);
    }

    public void ApplyInitialGravity()
    {
        for (int x = 0; x < Width; x++) ApplyVerticalGravity(x);
    }

    /// <summary>Lets the pieces of a column fall as far as they can, and new ones follow from above.</summary>
    void ApplyVerticalGravity(int x)
    {
        for (int y = Height - 1; y >= 0; y--)
        {
            if (!IsOpenAndEmpty(tiles[x, y])) continue;
            int above = y - 1;
            while (above >= 0 && IsOpenAndEmpty(tiles[x, above])) above--;
            if (above < 0)
            {
                FillFromAbove(x, y);
                return;
            }
            if (!tiles[x, above].BlocksGravity()) Fall(tiles[x, above].piece!, tiles[x, y]);
        }
    }

    /// <summary>The first one that is made falls lowest.</summary>
    void FillFromAbove(int x, int lowest)
    {
        for (int i = 0; i <= lowest; i++) Fall(CreateNewPiece(x, -1 - i, Piece.Type.Count, true, true), tiles[x, lowest - i]);
    }

    void Fall(Piece piece, Tile tile)
    {
        piece.Move(tile);
        view?.MovePiece(piece);
    }

    static bool IsOpenAndEmpty(Tile tile) => !tile.BlocksGravity() && !tile.HasPiece();

    /// <summary>Lets pieces slip aside into cells that nothing can fall into. A pass moves each column by a row at most.</summary>
    public void ApplyCrossGravity()
    {
        crossGravityTriggered = false;
        bool[] isTouched = new bool[Width];
        int[] holeRows = new int[Width];
        Array.Fill(holeRows, -1);
        for (int y = Height - 1; y >= 0; y--)
        {
            for (int x = 0; x < Width; x++)
            {
                var tile = tiles[x, y];
                if (!IsOpenAndEmpty(tile) || IsEmptyTileAffectedByVerticalGravity(tile)) continue;
                var donor = FindDonor(x - 1, y - 1, holeRows) ?? FindDonor(x + 1, y - 1, holeRows);
                if (donor == null) continue;
                holeRows[donor.x] = donor.y;
                isTouched[donor.x] = isTouched[x] = crossGravityTriggered = true;
                Fall(donor.piece!, tile);
            }
        }
        for (int x = 0; x < Width; x++) if (isTouched[x]) ApplyVerticalGravity(x);
    }

    Tile? FindDonor(int x, int y, int[] holeRows) =>
        GetTile(x, y) is { } tile && tile.HasPiece() && !tile.BlocksGravity() && !WillFallIntoHole(tile, holeRows[x]) ? tile : null;

    /// <summary>A piece above falls into it.</summary>
    bool IsEmptyTileAffectedByVerticalGravity(Tile tile)
    {
        for (int y = tile.y - 1; y >= 0 && !tiles[tile.x, y].BlocksGravity(); y--)
            if (tiles[tile.x, y].HasPiece()) return true;
        return false;
    }

    /// <summary>This pass has already taken a piece from below.</summary>
    bool WillFallIntoHole(Tile tile, int holeRow)
    {
        if (holeRow < 0) return false;
        for (int y = holeRow - 1; y > tile.y; y--)
            if (tiles[tile.x, y].BlocksGravity()) return false;
        return true;
    }
}
