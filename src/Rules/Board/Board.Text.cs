namespace Quenmara;

/// <summary>
/// Boards as people write them, a row a line: 0 to 4 for the elements; behind it - or | for a striped piece, o for a
/// wrapped one; * a colour bomb, ? any piece, . none, # a wall; then an m for each layer of the tile, b where it is blocked.
/// </summary>
public sealed partial class Board
{
    /// <exception cref="FormatException">Names the cell that can't be read.</exception>
    public static SortedList<(uint x, uint y), Tile.Desc> Read(string text)
    {
        var map = new SortedList<(uint x, uint y), Tile.Desc>();
        string[] rows = text.Split('\n');
        for (int y = 0; y < rows.Length; y++)
        {
            string[] cells = rows[y].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            for (int x = 0; x < cells.Length; x++) map.Add(((uint)x, (uint)y), ReadCell(cells[x]));
        }
        return map;
    }

    static Tile.Desc ReadCell(string cell)
    {
        if (cell == "#") return new(Tile.Type.Wall, Tile.AuxType.None, Piece.Type.None);
        var piece = cell[0] switch
        {
            '*' => Piece.Type.ColorBomb,
            '?' => Piece.Type.Count,
            '.' => Piece.Type.None,
            >= '0' and <= '4' => Piece.Type.RegularFire + (byte)(cell[0] - '0'),
            _ => throw new FormatException($"there is no piece {cell}"),
        };
        var (tile, aux) = (Tile.Type.Standard, Tile.AuxType.None);
        foreach (char mark in cell.AsSpan(1))
        {
            if (mark == 'm') tile++;
            else if (mark == 'b') aux = Tile.AuxType.Blocked;
            else piece += (byte)(mark switch
            {
                '-' => Piece.Type.StripedHorizontalFire,
                '|' => Piece.Type.StripedVerticalFire,
                'o' => Piece.Type.WrappedFire,
                _ => throw new FormatException($"{cell} has an unknown mark {mark}"),
            });
        }
        return new(tile, aux, piece);
    }

    public override string ToString() => string.Join('\n',
        from y in Enumerable.Range(0, Height)
        select string.Join(' ', Enumerable.Range(0, Width).Select(x => Write(tiles[x, y]).PadRight(2))).TrimEnd());

    static string Write(Tile tile)
    {
        if (tile.type == Tile.Type.Wall) return "#";
        string piece = tile.piece switch
        {
            null => ".",
            { type: Piece.Type.ColorBomb } => "*",
            var other => (int)other.GetTypeAsRegular() + other.GetKind() switch
            {
                Piece.Kind.Striped => other.IsStripedHorizontal() ? "-" : "|",
                Piece.Kind.Wrapped => "o",
                _ => "",
            },
        };
        return piece + new string('m', (int)tile.type) + (tile.IsBlocked() ? "b" : "");
    }
}
