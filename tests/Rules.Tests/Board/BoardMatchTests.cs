/*
 * Checks what matches and swaps clear, what they leave behind and in which order pieces go off.
 * Swap exchanges two neighbours and looks for matches, while FindActions does so without a swap;
 * both record their steps in actionDescs, one list for each level of a chain. No gravity is
 * applied here, so cleared cells stay visible as gaps in the drawings.
 */
namespace Quenmara.Tests;

using static Board.ActionType;

public sealed class BoardMatchTests
{
    [Theory]
    [InlineData("1 1 0 1", 3, 0, -1, 0, ". . . 0", 0u)]
    [InlineData("1 / 1 / 0 1 / 1", 1, 2, -1, 0, ". / . / 1- 0", 0u)]          // the stripe goes the way of the hand
    [InlineData("1 1 0 1 / . . 1", 2, 1, 0, -1, ". . 1| / . . 0", 0u)]
    [InlineData("1 1 0 1 / . . 1 / . . 1", 3, 0, -1, 0, ". . 1o 0", 0u)]      // an L
    [InlineData("0 1 / 1 0 1 / . 1 / . 1", 1, 0, 0, 1, "0 0 / . 1o", 0u)]     // a T
    [InlineData("1 1 0 1 1 / . . 1", 2, 1, 0, -1, ". . * / . . 0", 1u)]
    [InlineData(". . 1 / 1 1 0 1 1 / . . 1 / . . 1", 2, 0, 0, 1, ". . 0 / . . *", 1u)]
    [InlineData("1 1 0 1 1 / 0 0 1 0 0", 2, 0, 0, 1, ". . * / . . *", 2u)]
    [InlineData("1b 1 0 1", 3, 0, -1, 0, "1 . . 0", 0u)]
    [InlineData("1 1 0 1- / . . 2", 3, 0, -1, 0, ". . . . / . . 2", 0u)]      // goes off along its row
    [InlineData("1 2 * 1 1b / 1", 2, 0, 1, 0, ". 2 . . 1", 0u)]                 // a bomb takes the element that it meets
    public void What_a_swap_leaves_behind(string text, int x, int y, int stepX, int stepY, string expected, uint expectedColorBombs)
    {
        var board = Boards.Draw(text);
        // Three in a line leave nothing, four a striped piece, an L or T a wrapped one and five in
        // a line a colour bomb. colorBombs counts the bombs made, not those used, so the last row
        // expects 0.
        Assert.True(board.Swap(x, y, stepX, stepY, out uint colorBombs));
        Boards.AssertLooks(expected, board);
        Assert.Equal(expectedColorBombs, colorBombs);
    }

    [Fact]
    public void A_swap_that_does_nothing_goes_back()
    {
        var board = Boards.Draw(Boards.Still);
        Assert.False(board.Swap(3, 3, 0, 1, out _));
        // A failed swap leaves the pieces exchanged until RollbackSwap is called, which also ends
        // the player's swap.
        Assert.True(board.IsPlayerSwap());
        board.RollbackSwap();
        Assert.False(board.IsPlayerSwap());
        Assert.Equal(Boards.Draw(Boards.Still).ToString(), board.ToString());
    }

    /// <summary>
    /// The fixed piece is tried both as the one dragged and as its partner, and the last row steps
    /// over the edge of the board.
    /// </summary>
    [Theory]
    [InlineData("1b 2", 0, 1)]
    [InlineData("2 1b", 0, 1)]
    [InlineData("1 #", 0, 1)]
    [InlineData("1 .", 0, 1)]
    [InlineData("1 2", 0, -1)]
    public void Nothing_is_swapped_with_what_is_fixed_or_not_there(string text, int x, int step)
    {
        var board = Boards.Draw(text);
        Assert.False(board.Swap(board.GetTile(x, 0), step, 0));
        Assert.False(board.IsPlayerSwap());
    }

    [Theory]
    [InlineData("1- 2|", "...x... ...x... ...x... xxxxxxx ...x... ...x... ...x...")]
    [InlineData("1- 2o", "..xxx.. ..xxx.. xxxxxxx xxxxxxx xxxxxxx ..xxx.. ..xxx..")]
    [InlineData("1o 2|", "..xxx.. ..xxx.. xxxxxxx xxxxxxx xxxxxxx ..xxx.. ..xxx..")]
    [InlineData("1o 2o", "....... .xxxxx. .xxxxx. .xxxxx. .xxxxx. .xxxxx. .......")]
    [InlineData("2 *", "..x.... x....x. ...x... .xxx..x ....x.. ..x.... x....x.")]
    [InlineData("* 2", "..x.... x....x. ...x... .xxx..x ....x.. ..x.... x....x.")]
    [InlineData("* *", "xxxxxxx xxxxxxx xxxxxxx xxxxxxx xxxxxxx xxxxxxx xxxxxxx")]
    public void Two_special_pieces_go_off_as_one(string pair, string cleared)
    {
        // The pair stands in columns 2 and 3 of the middle row, so the blast centres on 3,3: two
        // stripes clear one row and one column, a stripe with a wrapped piece three of each, two
        // wrapped pieces a square of five by five.
        var board = Boards.DrawStill(3, $"1 2 {pair} 0 1 2");
        Assert.True(board.Swap(2, 3, 1, 0, out _));
        var rows = from y in Enumerable.Range(0, Board.Height)
                   select string.Concat(Enumerable.Range(0, Board.Width).Select(x => board.tiles[x, y].HasPiece() ? '.' : 'x'));
        Assert.Equal(cleared, string.Join(' ', rows));
    }

    [Fact]
    public void A_colour_bomb_makes_the_element_striped_by_turns()
    {
        var board = Boards.Draw("1- * / . . 1 / 1o / . . . . 1 / . 1b");
        board.Swap(0, 0, 1, 0, out _);
        // The dragged 1- goes off as it is. The other four are replaced row by row as horizontal,
        // vertical, horizontal and vertical, even the wrapped one; the last is blocked, so it is
        // only unblocked and remains as 1|.
        Assert.Equal(
            [
                ActivateStripedHorizontal, Replace, ActivateStripedHorizontal, Replace, ActivateStripedVertical,
                Replace, ActivateStripedHorizontal, Replace, Unblock, Destroy,
            ],
            board.actionDescs[0].Select(action => action.type));
        Boards.AssertLooks(". / . / . / . / . 1|", board); // set free, it waits for its turn
    }

    [Fact]
    public void A_colour_bomb_makes_the_element_wrapped_column_by_column()
    {
        var board = Boards.Draw("1o * . 2 / . . 1 / 1| . . . 2");
        board.Swap(0, 0, 1, 0, out _);
        // The dragged 1o needs no Replace, the other two do. The wrapped piece at 2,1 also reaches
        // the 2 at 3,0, while the one at 4,2 is too far away.
        Assert.Equal([Replace, ActivateWrapped, ActivateWrapped, Replace, ActivateWrapped, Destroy], board.actionDescs[0].Select(action => action.type));
        Boards.AssertLooks(". / . / . . . . 2", board);
    }

    // Without a swap the stripe's way is open, and so is its place.
    [Theory]
    [InlineData("1 1 1 1", "1- . . ., 1| . . ., . 1- . ., . 1| . ., . . 1- ., . . 1| ., . . . 1-, . . . 1|")]
    [InlineData("1b 1b 1b 1", "1 1 1 1-, 1 1 1 1|")]
    [InlineData("1b 1b 1b 1o", "1 1 1 1o")]         // a wrapped piece isn't replaced by less
    [InlineData("1b 1b 1b 1-", ". . . .")]          // nor a striped one by its like: it goes off
    public void What_chance_leaves_behind(string text, string expected)
    {
        var seen = new SortedSet<string>(StringComparer.Ordinal);
        for (int seed = 0; seed < 200; seed++)
        {
            var board = Boards.Draw(text, seed);
            Assert.True(board.FindActions(false, out _));
            seen.Add(board.ToString());
        }
        // The sets must be equal, so each expected look has to turn up within 200 seeds and no
        // other may. Four open places with two directions give the eight looks of the first row.
        // Drawing the expected text first brings it into the form that ToString writes.
        Assert.Equal(expected.Split(", ").Select(look => Boards.Draw(look).ToString()).Order(StringComparer.Ordinal), seen);
    }

    [Fact]
    public void A_dragged_special_piece_goes_off_and_the_reward_stands_beside_it()
    {
        for (int seed = 0; seed < 50; seed++)
        {
            var board = Boards.Draw("1 1 0 1 / . . 1| / . . 3", seed);
            board.Swap(2, 1, 0, -1, out _);
            // The dragged stripe clears its column, with the 0 it changed places with and the 3
            // below, so the new stripe can only survive elsewhere in the top row.
            Assert.False(board.tiles[2, 0].HasPiece() || board.tiles[2, 2].HasPiece());
            Assert.Equal(Piece.Type.StripedVerticalWind, Assert.Single(board.tiles.Cast<Tile>(), tile => tile.HasPiece()).piece!.type);
        }
    }

    [Fact]
    public void Before_the_first_swap_nothing_is_left_behind()
    {
        // A line of five and a line of four would otherwise leave a bomb and a stripe.
        var board = Boards.Draw("1 1 1 1 1 / 2 / 2 / 2 / 2");
        Assert.True(board.FindActions(skipRewards: true, out uint colorBombs));
        Boards.AssertLooks("", board);
        Assert.Equal(0u, colorBombs);
    }

    public static TheoryData<string, Board.ActionType[][]> Chains => new()
    {
        // a row, in it a column, in it a plain piece
        { "1 1 1- . 2| / . / . . . . 3", [[Destroy, Destroy, ActivateStripedHorizontal], [ActivateStripedVertical], [Destroy]] },
        // both go off, though the first one has already set off another
        { "1- 1 1| . 2o / . . . . . 4 / . . 3", [[ActivateStripedHorizontal, Destroy, ActivateStripedVertical], [ActivateWrapped, Destroy], [Destroy]] },
        // a bomb takes what there is most of
        { "1 1 1o / . . . * / . / 3 3 . 4 4 . 4", [[Destroy, Destroy, ActivateWrapped], [ActivateColorBombWater], [Destroy, Destroy, Destroy]] },
        // a block protects once, and holds back what goes off
        { "1 1 1- 2|b 3b 4", [[Destroy, Destroy, ActivateStripedHorizontal], [Unblock, Unblock, Destroy]] },
    };

    [Theory]
    [MemberData(nameof(Chains))]
    public void Level_by_level(string text, Board.ActionType[][] expected)
    {
        var board = Boards.Draw(text);
        Assert.True(board.FindActions(true, out _));
        // What a piece sets off belongs to the next level. In the third chain the wrapped piece
        // reaches the bomb, which takes the three 4s rather than the two 3s; in the last the
        // blocked stripe is only set free.
        Assert.Equal(expected, board.actionDescs.Select(level => level.Select(action => action.type).ToArray()));
    }
}
