namespace Quenmara.Tests;

/// <summary>Boards drawn as text, as <see cref="Board.Read"/> takes them. Rows may be parted by / too, and cells left out are empty.</summary>
static class Boards
{
    /// <summary>Nothing matches here, and no swap does anything.</summary>
    public const string Still = """
        0 1 2 3 4 0 1
        2 3 4 0 1 2 3
        4 0 1 2 3 4 0
        1 2 3 4 0 1 2
        3 4 0 1 2 3 4
        0 1 2 3 4 0 1
        2 3 4 0 1 2 3
        """;

    static readonly Tile.Desc empty = new(Tile.Type.Standard, Tile.AuxType.None, Piece.Type.None);

    public static Board Draw(string text, int seed = 1, IBoardView? view = null)
    {
        var map = Board.Read(text.Replace('/', '\n'));
        for (uint x = 0; x < Board.Width; x++)
            for (uint y = 0; y < Board.Height; y++) map.TryAdd((x, y), empty);
        var board = new Board(new RandomUtil(new Random(seed)), view);
        board.Init(map, forceNoActions: false);
        return board;
    }

    /// <summary>The still board with one row changed.</summary>
    public static Board DrawStill(int row, string cells) =>
        Draw(string.Join('\n', Still.Split('\n').Select((line, y) => y == row ? cells : line)));

    /// <summary>Compares a whole board; a ? stands for any piece.</summary>
    public static void AssertLooks(string expected, Board board)
    {
        string[][] found = Cells(board.ToString()), drawn = Cells(expected), wanted = Cells(Draw(expected.Replace('?', '*')).ToString());
        for (int y = 0; y < drawn.Length; y++)
            for (int x = 0; x < drawn[y].Length; x++)
                if (drawn[y][x] == "?" && found[y][x] != ".") wanted[y][x] = found[y][x];
        Assert.Equal(Text(wanted), Text(found));

        static string[][] Cells(string text) =>
            [.. text.Split('\n', '/').Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))];

        static string Text(string[][] cells) => string.Join('\n', cells.Select(row => string.Join(' ', row)));
    }

    /// <summary>Drags a piece one step and carries out what it does, before anything falls.</summary>
    public static bool Swap(this Board board, int x, int y, int stepX, int stepY, out uint newColorBombCount)
    {
        Assert.True(board.Swap(board.GetTile(x, y), stepX, stepY));
        return board.FindActions(false, out newColorBombCount);
    }

    /// <summary>What a combat does after actions were found, without anybody watching, until nothing more happens by itself.</summary>
    public static void Settle(this Board board)
    {
        do
        {
            board.CommitSwap();
            foreach (var level in board.actionDescs) board.BreakLayers(level);
            board.Fall();
        }
        while (board.FindActions(false, out _));
    }
}
