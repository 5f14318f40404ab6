/*
 * Plays long random games on drawn boards and checks after each accepted swap that the board still
 * agrees with what its view was told. The test class is itself that view: the board's callbacks
 * fill and empty shownPieces and shownTiles. When a swap does something, Settle repeats commit,
 * break, take away and fall until the player could move again; a swap that does nothing is rolled
 * back. AssertSound then compares tiles, pieces and score.
 */
namespace Quenmara.Tests;

/// <summary>Long games of random swaps, with a view that only counts.</summary>
public sealed class BoardPlayTests : IBoardView
{
    /// <summary>
    /// xUnit makes a new instance for each data row, so both sets start empty. Add returns false
    /// for a duplicate, which makes a second report of the same piece fail.
    /// </summary>
    readonly HashSet<Piece> shownPieces = [];
    readonly HashSet<Tile> shownTiles = [];

    void IBoardView.CreatePiece(Piece piece, bool show) => Assert.True(shownPieces.Add(piece));
    void IBoardView.CreateSpecialTile(Tile tile) => Assert.True(shownTiles.Add(tile));
    void IBoardView.MovePiece(Piece piece) => Assert.Contains(piece, shownPieces);
    void IBoardView.SwapPieces(Piece first, Piece second) => Assert.True(shownPieces.Contains(first) && shownPieces.Contains(second));
    void IBoardView.DestroyPiece(Piece piece) => Assert.True(shownPieces.Remove(piece));
    void IBoardView.DestroySpecialTile(Tile tile) => shownTiles.Remove(tile);

    [Theory]
    [InlineData("? ? ? ? ? ? ?")]
    [InlineData("# ? ? ? ? ? # / ? / ? ? # # # / ? ? ? # / ? / ? / # ? ? ? ? ? #")]
    [InlineData("?b ? ? ? ? ? ?b / ? / ? / ? ?b ?b # ?b ?b ? / . . . . . . . / . . . . . . .")]
    [InlineData("? ?m ?mm ?mmm ?mm ?m ? / ? / ?mmm ?mmm ?mb ?mm / # / ? # ? # ? # ?")]
    [InlineData("# # # # ? ? ? / # # # # ? # # / ? ? ? ? ? / ? ? ?b ? ?")]
    public void A_thousand_random_swaps_leave_a_sound_board(string text)
    {
        var random = new Random(7);
        var board = new Board(new RandomUtil(random), this);
        board.Init(Board.Read(text.Replace('/', '\n')), forceNoActions: true);
        Settle(board);
        int done = 0;
        for (int i = 0; i < 1000; i++)
        {
            var tile = board.tiles[random.Next(Board.Width), random.Next(Board.Height)];
            var (x, y) = random.GetItems([(1, 0), (-1, 0), (0, 1), (0, -1)], 1)[0];
            // The step is the difference of the two places: from (2, 3) to (3, 3) it is (1, 0).
            if (i % 2 == 1 && board.SuggestSwap() is var (dragged, other)) // else hardly any swap does something
                (tile, x, y) = (dragged.tile!, other.tile!.x - dragged.tile!.x, other.tile.y - dragged.tile.y);
            string before = board.ToString();
            if (!board.Swap(tile, x, y)) continue;
            if (board.FindActions(false, out _))
            {
                Settle(board);
                done++;
            }
            else
            {
                board.RollbackSwap();
                Assert.Equal(before, board.ToString());
            }
            AssertSound(board);
        }
        // The 500 odd turns take a suggested swap, so at least 400 successes can be asked for
        // although random swaps mostly fail.
        Assert.InRange(done, 400, 1000);
        // CleanUp has to report what is left on the board as destroyed, or the sets stay filled.
        board.CleanUp();
        Assert.Empty(shownPieces);
        Assert.Empty(shownTiles);
    }

    /// <summary>Until the player can move again, as in a combat.</summary>
    void Settle(Board board)
    {
        do
        {
            // The order matters: layers are broken while actionDescs is still filled, TakeAway
            // then empties it, and only after that do pieces fall into the gaps.
            do
            {
                board.CommitSwap();
                foreach (var level in board.actionDescs) board.BreakLayers(level);
                TakeAway(board);
                board.Fall();
            }
            while (board.FindActions(false, out _));
            if (board.SuggestSwap() != null) return;
            board.ReplaceChangeablePieces();
            TakeAway(board);
        }
        while (board.FindActions(false, out _) || board.SuggestSwap() == null);
    }

    void TakeAway(Board board)
    {
        // Pieces removed by an action must still be in the set here, so one that was also reported
        // through DestroyPiece, or is removed by two actions, fails.
        foreach (var action in board.actionDescs.SelectMany(level => level))
            if (action.RemovesPiece) Assert.True(shownPieces.Remove(action.piece));
        board.actionDescs.Clear();
    }

    void AssertSound(Board board)
    {
        Assert.False(board.FindActions(false, out _));
        Assert.Equal(shownPieces, board.tiles.Cast<Tile>().Where(tile => tile.HasPiece()).Select(tile => tile.piece!).ToHashSet());
        // The number of a multi tile's type is its count of layers left: 1mmm adds 3 and 2m adds
        // 1.
        Assert.Equal(board.currentMultiTileScore, (uint)board.tiles.Cast<Tile>().Where(tile => tile.IsMulti).Sum(tile => (int)tile.type));
        foreach (var tile in board.tiles)
        {
            if (tile.piece is not { } piece)
            {
                Assert.True(tile.type == Tile.Type.Wall || IsUnderRoof(board, tile), $"{tile.x}, {tile.y} stays empty:\n{board}");
                continue;
            }
            Assert.Same(tile, piece.tile);
            Assert.Equal(Board.GridToWorldPosition(tile.x, tile.y), piece.targetPosition);
            Assert.NotEqual(Tile.Type.Wall, tile.type);
        }
    }

    /// <summary>Nothing can come from above or aside.</summary>
    static bool IsUnderRoof(Board board, Tile tile) =>
        Enumerable.Range(tile.x - 1, 3).All(x => board.GetTile(x, tile.y - 1) is not { } above || above.BlocksGravity() || !above.HasPiece());
}
