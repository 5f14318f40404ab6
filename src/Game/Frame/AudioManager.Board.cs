/*
 * Holds the sounds of the board and picks the one that fits a move, a cascade or an activated
 * piece. All of them go out through PlaySound, which respects the player's sound setting.
 */
namespace Quenmara;

public sealed partial class AudioManager
{
    /// <summary>
    /// PlayPieceBurst caps its index at the last entry: with 4 sounds, cascades 0 to 5 play 0, 1,
    /// 2, 3, 3, 3. The list must not be empty.
    /// </summary>
    public readonly Sound[] pieceBurst = desk.sounds.List(nameof(pieceBurst));
    public readonly Sound pieceLand = desk.sounds[nameof(pieceLand)];
    public readonly Sound pieceSwap = desk.sounds[nameof(pieceSwap)];
    public readonly Sound pieceBack = desk.sounds[nameof(pieceBack)];
    public readonly Sound pieceStriped = desk.sounds[nameof(pieceStriped)];
    public readonly Sound pieceCross = desk.sounds[nameof(pieceCross)];
    public readonly Sound pieceCrossWide = desk.sounds[nameof(pieceCrossWide)];
    public readonly Sound pieceWrapped = desk.sounds[nameof(pieceWrapped)];
    public readonly Sound pieceColorBomb = desk.sounds[nameof(pieceColorBomb)];

    /// <summary>Each cascade after a swap sounds higher, up to the last one.</summary>
    public void PlayPieceBurst(uint cascade) => PlaySound(pieceBurst[Math.Min(cascade, (uint)pieceBurst.Length - 1)]);

    public void PlayPieceLand() => PlaySound(pieceLand);
    public void PlayPieceSwap() => PlaySound(pieceSwap);
    public void PlayPieceBack() => PlaySound(pieceBack);

    /// <summary>
    /// Both directions of a stripe share a sound, as do both sizes of a wrapped piece. Any type not
    /// named here gets the colour bomb's sound.
    /// </summary>
    public void PlayPieceActivation(Board.ActionType type) => PlaySound(type switch
    {
        Board.ActionType.ActivateStripedHorizontal or Board.ActionType.ActivateStripedVertical => pieceStriped,
        Board.ActionType.ActivateStripedCross => pieceCross,
        Board.ActionType.ActivateStripedCrossWide => pieceCrossWide,
        Board.ActionType.ActivateWrapped or Board.ActionType.ActivateWrappedWide => pieceWrapped,
        _ => pieceColorBomb,
    });
}
