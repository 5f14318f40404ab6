namespace Quenmara;

public sealed partial class Tile
{
    /// <summary>A multi tile loses a layer with each piece that is removed on it. A wall never holds a piece.</summary>
    public enum Type : byte { Standard, Multi1, Multi2, Multi3, Wall }

    /// <summary>The piece of a blocked tile can't be swapped and stops those above it.</summary>
    public enum AuxType : byte { None, Blocked }

    /// <summary>One cell of a board that is laid out ahead.</summary>
    public readonly record struct Desc(Type type, AuxType auxType, Piece.Type pieceType);
}
