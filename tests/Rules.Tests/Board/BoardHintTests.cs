/*
 * Checks which swap is suggested to the player, and how the plain pieces are dealt anew when there
 * is none. Boards are drawn from text, with rows parted by a slash or a line break, and
 * SuggestSwap returns the dragged piece and its partner. Seeds are fixed, so the tests that rely
 * on chance give the same result in every run.
 */
namespace Quenmara.Tests;

public sealed class BoardHintTests
{
    /// <summary>The better swap always stands in a corner of its own, beside the next worse one.</summary>
    [Theory]
    [InlineData("* * . . * 1o", "0,0-1,0")]
    [InlineData("1o * . . 2- *", "1,0-0,0")]
    [InlineData("2- * . . * 3", "1,0-0,0")]
    [InlineData("3 * 4 . 1o 2o / . . . . . . / 4", "1,0-2,0")]              // of its neighbours the commoner one
    [InlineData("1o 2o . . 1o 2-", "0,0-1,0")]
    [InlineData("2| 1o . . 2- 3-", "1,0-0,0")]
    [InlineData("2| 2- . 1 1 0 1 / . . . . . 1 / . . . . . 1", "0,0-1,0")]
    [InlineData("1 1 0 1 1 / . . 1 / . / 3 3 0 3 / . . 3 / . . 3", "2,1-2,0")]
    [InlineData("2 2 0 2 / . . 2 / . . 2 / 1 1 0 1 1b / . . . . 1", "3,0-2,0")]
    [InlineData("1 1 0 1 / . . 1 / . / 3 3o 0 3", "2,1-2,0")]
    [InlineData("3 3o 0 3 / . / 1 1- 0 1", "3,0-2,0")]
    [InlineData("1 1- 0 1 / . / 4 4 0 4", "3,0-2,0")]
    [InlineData("1 0 1 / . 1", "1,1-1,0")]                                   // into the gap
    [InlineData("1 0 . / 1 0 . / 3 1", "1,2-0,2")]
    [InlineData("1 1 0b 1 1 / . . 1 / . / 3 3 0 3", "3,3-2,3")]              // onto a block nothing can move
    public void The_best_swap_is_suggested(string text, string expected)
    {
        // The dragged piece comes first, and positions are column, then row: for \"1 0 1 / . 1\"
        // the lower 1 at 1,1 goes up to 1,0.
        var (dragged, other) = Boards.Draw(text).SuggestSwap()!.Value;
        Assert.Equal(expected, $"{dragged.tile!.x},{dragged.tile.y}-{other.tile!.x},{other.tile.y}");
    }

    [Fact]
    public void Equally_good_swaps_are_all_suggested_at_times()
    {
        // Both lines of three are worth the same, so over 30 seeds the row of the dragged piece
        // must be 0 at times and 2 at others.
        var suggested = Enumerable.Range(0, 30).Select(seed => Boards.Draw("1 1 0 1 / . / 2 2 0 2", seed).SuggestSwap()!.Value.dragged.tile!.y);
        Assert.Equal([0, 2], suggested.Distinct().Order());
    }

    [Fact]
    public void A_swap_is_suggested_when_there_is_one_and_it_does_something()
    {
        int without = 0;
        for (int seed = 0; seed < 300; seed++)
        {
            var board = Boards.Draw(SparseBoard(new Random(seed)), seed);
            // A board that already has a match says nothing about swaps and is passed over.
            if (board.FindActions(false, out _)) continue;
            // Finds the truth by trying every swap. Steps to the right and down are enough, since
            // they meet each pair of neighbours once.
            bool hasSwap = board.tiles.Cast<Tile>().Any(tile => Does(tile, 1, 0) || Does(tile, 0, 1));
            if (!hasSwap) without++;
            Assert.Equal(hasSwap, board.Validate());
            var suggested = board.SuggestSwap();
            Assert.Equal(hasSwap, suggested != null);
            if (suggested is not var (dragged, other)) continue;
            Tile from = dragged.tile!, to = other.tile!;
            Assert.True(board.Swap(from.x, from.y, to.x - from.x, to.y - from.y, out _));

            bool Does(Tile tile, int stepX, int stepY)
            {
                // Each try works on a fresh copy, so that it can't disturb the board or the next
                // try.
                var copy = Boards.Draw(board.ToString());
                return copy.Swap(copy.GetTile(tile.x, tile.y), stepX, stepY) && copy.FindActions(false, out _);
            }
        }
        Assert.InRange(without, 30, 200); // both cases were met
    }

    /// <summary>Full of holes, walls and blocks, so that moves are rare.</summary>
    static string SparseBoard(Random random)
    {
        // One board in three, on average, has special pieces and half its cells as walls; the
        // others have gaps and blocks instead.
        string[] cells = random.Next(3) == 0 ? ["0", "1-", "2", "3o", "#", "#", "#", "#"] : ["0", "1", "2", "3", "4", "1b", "2b", ".", "#", "#", "#"];
        return string.Join('\n', Enumerable.Range(0, Board.Height).Select(_ => string.Join(' ', random.GetItems(cells, Board.Width))));
    }

    [Fact]
    public void Without_a_swap_the_plain_pieces_are_dealt_anew()
    {
        var lines = new List<string>();
        var board = Boards.DrawStill(3, "1m 2b 3- # 0 1 2");
        board.log = lines.Add;
        Assert.Null(board.SuggestSwap());
        board.ReplaceChangeablePieces();
        Assert.Equal(["Match3: no valid swap.", "Recreate completed successfully: 0"], lines);
        // Of the 49 cells only the block, the striped piece and the wall are left out, so the 1m
        // is dealt anew as well.
        Assert.Equal(46, board.actionDescs[0].Count);
        Assert.All(board.actionDescs[0], action => Assert.Same(action.newPiece, action.tile.piece));
        Assert.Equal((Piece.Type.RegularLightning, Piece.Type.StripedHorizontalEarth), (board.tiles[1, 3].piece!.type, board.tiles[2, 3].piece!.type));
        Assert.Equal(1u, board.currentMultiTileScore);
        Assert.True(board.FindActions(false, out _) || board.SuggestSwap() != null);
    }

    [Fact]
    public void Where_nothing_can_be_dealt_nothing_is()
    {
        var board = Boards.Draw("1- . 2o . 3b #");
        board.ReplaceChangeablePieces();
        // Special and blocked pieces are kept, so not even an empty level of actions is recorded.
        Assert.Empty(board.actionDescs);
        Boards.AssertLooks("1- . 2o . 3b #", board);
    }

    [Fact]
    public void A_deal_without_a_move_is_taken_back()
    {
        var lines = new List<string>();
        var board = Boards.Draw("1 2 / 3 4", seed: 3);
        board.log = lines.Add;
        // The array runs down each column first, so the first two entries are the 1 and the 3,
        // which the first two actions must still name as their pieces.
        var before = board.tiles.Cast<Tile>().Select(tile => tile.piece).ToArray();
        board.ReplaceChangeablePieces();
        Assert.Equal(10, lines.Count); // four pieces never make a line
        Assert.Equal(before.Take(2), board.actionDescs[0].Take(2).Select(action => action.piece));
    }
}
