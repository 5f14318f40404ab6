namespace Quenmara;

/// <summary>A cell of a board.</summary>
public sealed partial class Tile(Board board, int x, int y, Tile.Type type, Tile.AuxType auxType)
{
    /// <summary>The number of a run of equal elements, none is 0, and the tile's place in it.</summary>
    public readonly record struct Match(int id, int index);

    /// <summary>The column, 0 to 6 from the left.</summary>
    public readonly int x = x;

    /// <summary>The row, 0 to 6 from the top.</summary>
    public readonly int y = y;

    public Type type = type;
    public AuxType auxType = auxType;
    public Piece? piece;

    /// <summary>The present matches leave a special piece here.</summary>
    public bool newPiece;

    public Piece.Type newPieceType;

    /// <summary>The run in its row, then that in its column.</summary>
    public readonly Match[] matches = new Match[2];

    public bool IsMulti => type is Type.Multi1 or Type.Multi2 or Type.Multi3;

    public bool HasPiece() => piece != null;
    public bool IsBlocked() => auxType == AuxType.Blocked;
    public bool BlocksGravity() => type == Type.Wall || IsBlocked();

    /// <summary>Can be part of a line, and is hit by what goes off near it.</summary>
    public bool CanBeMatched() => type != Type.Wall && HasPiece();

    public bool CanBeSwapped() => CanBeMatched() && auxType == AuxType.None;
    public bool CanBeSwappedAndSourceDragIsAllowed() => CanBeSwapped() && piece!.sourceDragAllowed;
    public bool CanBeSwappedAndTargetDragIsAllowed() => CanBeSwapped() && piece!.targetDragAllowed;

    /// <summary>Whether the special piece that a match leaves may best stand here.</summary>
    public bool CanBePrimaryRewardTarget() => CanBeSwapped() && piece!.IsRegular();

    public void Unblock() => auxType = AuxType.None;

    /// <summary>A piece on it was removed: a multi tile loses a layer.</summary>
    public void Activate()
    {
        if (!IsMulti) return;
        type--;
        board.currentMultiTileScore--;
    }
}
