namespace Quenmara;

public sealed partial class Board
{
    /// <summary>The combats of the tutorial that have a board of their own.</summary>
    public enum TutorialCombat : byte { None, First, Second, UnguidedPvp, SpecialStory }

    public enum ActionType : byte
    {
        Destroy, Replace, ActivateStripedHorizontal, ActivateStripedVertical, ActivateStripedCross, ActivateStripedCrossWide,
        ActivateWrapped, ActivateWrappedWide, ActivateColorBombFire, ActivateColorBombWind, ActivateColorBombLightning,
        ActivateColorBombEarth, ActivateColorBombWater, ActivateColorBombAll,

        /// <summary>The piece stays.</summary>
        Unblock,
    }

    /// <summary>What happened on a tile: which piece was removed, fired or freed, and for Replace which one came.</summary>
    public sealed class ActionDesc(ActionType type, Tile tile, Piece piece, Piece? newPiece)
    {
        public readonly ActionType type = type;
        public readonly Tile tile = tile;
        public readonly Piece piece = piece;
        public readonly Piece? newPiece = newPiece;

        /// <summary>For a piece that goes off: what it hits.</summary>
        public List<Tile> affectedTiles = [];

        /// <summary>All do, but those that only free it.</summary>
        public bool RemovesPiece => type != ActionType.Unblock;

        public bool IsActivation => type is > ActionType.Replace and < ActionType.Unblock;
    }

    /// <summary>What a swap is good for, the best first.</summary>
    public enum SwapPriority : byte
    {
        ColorBomb_ColorBomb, ColorBomb_Wrapped, ColorBomb_Striped, ColorBomb_Regular, Wrapped_Wrapped, Wrapped_Striped,
        Striped_Striped, MatchToColorBomb, MatchToWrapped, MatchToStriped, MatchWithWrapped, MatchWithStriped, MatchRegulars,
        Count,
    }
}
