using System.Numerics;

namespace Quenmara;

/// <summary>
/// The match-three board of a combat. Every operation changes it at once and leaves it settled, and tells the view, which
/// shows it in its own time.
/// </summary>
public sealed partial class Board(RandomUtil random, IBoardView? view = null)
{
    public const int Width = 7;
    public const int Height = 7;
    const int StartingTileX = -3;
    const int StartingTileY = 3;

    /// <summary>By column and row. Walking through it goes down one column after the other.</summary>
    public readonly Tile[,] tiles = new Tile[Width, Height];

    /// <summary>The layers of all multi tiles at the start.</summary>
    public uint initialMultiTileScore;

    /// <summary>Those that are left.</summary>
    public uint currentMultiTileScore;

    /// <summary>An element that no random piece takes, or Count.</summary>
    public Piece.Type forbiddenPieceType = Piece.Type.Count;

    /// <summary>In the tutorial the board is a given one, whoever the opponent is.</summary>
    public TutorialCombat tutorialCombat;

    /// <summary>The swap that the player has begun: the piece that was dragged, and the other one.</summary>
    public (Piece dragged, Piece other)? currentSwap;

    /// <summary>What the last resolution did, level by level: each level holds what the activations of the one before it hit.</summary>
    public readonly List<List<ActionDesc>> actionDescs = [];

    /// <summary>Takes a line for those who develop boards.</summary>
    public Action<string>? log;

    int committedSwapCount;

    /// <summary>Where a cell lies in the grid's own units, which are as large as a cell, y up.</summary>
    public static Vector2 GridToWorldPosition(int x, int y) => new(StartingTileX + x, StartingTileY - y);

    public static (int x, int y) WorldToGridPosition(Vector2 position) => ((int)position.X - StartingTileX, StartingTileY - (int)position.Y);

    /// <summary>None beyond the edges.</summary>
    public Tile? GetTile(int x, int y) => x is >= 0 and < Width && y is >= 0 and < Height ? tiles[x, y] : null;

    /// <summary>A new piece on a tile, or above the board where y is negative. Count asks for any element.</summary>
    public Piece CreateNewPiece(int x, int y, Piece.Type pieceType, bool show, bool dragAllowed)
    {
        if (pieceType == Piece.Type.Count) pieceType = GetRandomPieceType();
        var piece = new Piece(pieceType, GridToWorldPosition(x, y), dragAllowed);
        if (GetTile(x, y) is { } tile) piece.Attach(tile);
        view?.CreatePiece(piece, show);
        return piece;
    }

    Piece.Type GetRandomPieceType()
    {
        // The advisor has just explained a fire minion, and the next one must not come by chance.
        bool isAfterFirstLesson = tutorialCombat == TutorialCombat.Second && committedSwapCount == 1;
        return Piece.GetRandomRegularType(random, isAfterFirstLesson ? Piece.Type.RegularFire : forbiddenPieceType);
    }

    /// <summary>The player drags a piece one step aside. False refuses, and nothing has changed.</summary>
    public bool Swap(Tile? sourceTile, int x, int y)
    {
        if (sourceTile?.CanBeSwappedAndSourceDragIsAllowed() != true) return false;
        var targetTile = GetTile(sourceTile.x + x, sourceTile.y + y);
        if (targetTile?.CanBeSwappedAndTargetDragIsAllowed() != true) return false;
        currentSwap = (sourceTile.piece!, targetTile.piece!);
        Exchange(sourceTile.piece!, targetTile.piece!);
        return true;
    }

    void Exchange(Piece first, Piece second)
    {
        Tile firstTile = first.tile!, secondTile = second.tile!;
        first.CloneTo(secondTile);
        second.CloneTo(firstTile);
        view?.SwapPieces(first, second);
    }

    public bool IsPlayerSwap() => currentSwap != null;

    /// <summary>The begun swap stays.</summary>
    public void CommitSwap()
    {
        if (currentSwap != null) committedSwapCount++;
        currentSwap = null;
    }

    /// <summary>The begun swap goes back.</summary>
    public void RollbackSwap()
    {
        if (currentSwap is var (dragged, other)) Exchange(dragged, other);
        currentSwap = null;
    }

    /// <summary>While the advisor explains, nothing can be dragged.</summary>
    public void AllowDragForAllPieces(bool allow)
    {
        foreach (var tile in tiles)
            if (tile.piece is { } piece) piece.sourceDragAllowed = piece.targetDragAllowed = allow;
    }

    /// <summary>The combat is over: the view takes back all that it shows.</summary>
    public void CleanUp()
    {
        foreach (var tile in tiles)
        {
            if (tile.piece is { } piece) Remove(piece);
            view?.DestroySpecialTile(tile);
        }
    }

    /// <summary>Takes a piece away that never had its time.</summary>
    void Remove(Piece piece)
    {
        piece.Detach();
        view?.DestroyPiece(piece);
    }

    void CreateActionDesc(int level, ActionType type, Tile tile, Piece piece, Piece? newPiece = null)
    {
        if (level == actionDescs.Count) actionDescs.Add([]);
        actionDescs[level].Add(new(type, tile, piece, newPiece));
    }
}
