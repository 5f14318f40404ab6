/*
 * Checks how pieces fall, slip sideways and are refilled. Boards are drawn as text, where a digit
 * is a piece, a dot a gap, # a wall, b a block and ? any new piece. Gravity is applied to the
 * drawing and the result compared with a second one.
 */
namespace Quenmara.Tests;

public sealed class BoardGravityTests
{
    [Fact]
    public void Pieces_fall_in_their_order_and_new_ones_follow()
    {
        var board = Boards.Draw("""
            1 . # 3 # # #
            2 1 . 4 # # #
            . . 2 . # # #
            . 2 . 0b # # #
            . 3 # . # # #
            . . 1 3 # # #
            . 4 . . # # #
            """);
        // In the fourth column the 3 and 4 come to rest on the block, while the 3 below it falls
        // to the bottom and leaves a gap.
        board.ApplyInitialGravity();
        Boards.AssertLooks("""
            ? ? # ? # # #
            ? ? . 3 # # #
            ? ? . 4 # # #
            ? 1 2 0b # # #
            ? 2 # . # # #
            1 3 . . # # #
            2 4 1 3 # # #
            """, board);
    }

    [Fact]
    public void What_can_not_fall_slips_aside()
    {
        var board = Boards.Draw("""
            # # 0 4 3 # #
            # # 1 # 2 # #
            # # 2 . 1 # #
            # # 3 . 0 # #
            # # # # # # #
            """);
        // The left 2 slips to the bottom of the middle column, then the right 2 lands on top of
        // it.
        board.ApplyCrossGravity();
        Assert.True(board.crossGravityTriggered);
        Boards.AssertLooks("""
            # # ? 4 ? # #
            # # 0 # 3 # #
            # # 1 2 1 # #
            # # 3 2 0 # #
            # # # # # # #
            """, board);
        board.ApplyCrossGravity();
        Assert.False(board.crossGravityTriggered);
    }

    [Fact]
    public void Under_a_roof_it_stays_empty_until_a_block_goes()
    {
        var board = Boards.Draw("""
            1 2 3 # # # #
            4b 0b 1b # # # #
            . . . # # # #
            # # # # # # #
            """);
        board.ApplyInitialGravity();
        board.ApplyCrossGravity();
        Assert.False(board.crossGravityTriggered);
        Assert.False(board.tiles[1, 2].HasPiece());
        board.tiles[0, 1].Unblock();
        board.FindActions(false, out _);
        board.Settle();
        // The third column is left out, as its block still stands.
        Assert.All(board.tiles.Cast<Tile>().Where(tile => tile.y < 3 && tile.x < 2), tile => Assert.True(tile.HasPiece()));
    }
}
