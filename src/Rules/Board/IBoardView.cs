namespace Quenmara;

/// <summary>Shows a board. The board tells what happens and never asks where a view is; without one it goes on all the same.</summary>
public interface IBoardView
{
    /// <summary>A new piece is at its target position. A hidden one shows when the action that brings it is played.</summary>
    void CreatePiece(Piece piece, bool show);

    /// <summary>The tile has layers, is a wall or is blocked.</summary>
    void CreateSpecialTile(Tile tile);

    /// <summary>The piece has begun to fall.</summary>
    void MovePiece(Piece piece);

    /// <summary>Two pieces change places, or go back.</summary>
    void SwapPieces(Piece first, Piece second);

    /// <summary>The piece is gone at once, without an effect.</summary>
    void DestroyPiece(Piece piece);

    void DestroySpecialTile(Tile tile);
}
