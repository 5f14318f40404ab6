/*
 * Checks what Board.Init lays out: random boards, boards drawn in part, and the fixed ones of the
 * tutorial. Further tests cover the pieces that come later in a tutorial combat, the counting of
 * layers, the draw of random elements and the grid's coordinates. Options such as
 * forbiddenPieceType and tutorialCombat are set before Init, which fills the tiles by them. Random
 * sources have fixed seeds, so a failure can be repeated.
 */
namespace Quenmara.Tests;

public sealed class BoardSetUpTests
{
    [Theory]
    [InlineData(Piece.Type.Count)]
    [InlineData(Piece.Type.RegularLightning)]
    public void A_board_of_any_pieces_holds_no_line_and_nothing_forbidden(Piece.Type forbidden)
    {
        for (int seed = 0; seed < 300; seed++)
        {
            // With Count no real type is forbidden, so that row only tests that no line arises.
            var board = new Board(new RandomUtil(new Random(seed))) { forbiddenPieceType = forbidden };
            // Without a map the whole board is filled at random, so each tile has a piece to look
            // at.
            board.Init(null, forceNoActions: true);
            Assert.DoesNotContain(board.tiles.Cast<Tile>(), tile => tile.piece!.type == forbidden);
            Assert.False(board.FindActions(false, out _));
        }
    }

    [Theory]
    [InlineData("? ? 3 / ? ? ? / ? ? ?", false)]
    [InlineData("? ? ? / ? ? ? / 3 ? 3-", false)]
    [InlineData("? ? ? / 3 3 ? / 3 3 3", true)]   // drawn so: it stays, and goes off at once
    [InlineData("3 3 ? / ? ? 3b / ? ? 3o", false)]
    [InlineData("? ? 3 / ? 3 3 / 3 ? ?", false)]
    public void Given_pieces_stay_and_the_others_make_room(string text, bool hasLine)
    {
        for (int seed = 0; seed < 300; seed++)
        {
            var board = new Board(new RandomUtil(new Random(seed)));
            var map = Board.Read(text.Replace('/', '\n'));
            board.Init(map, forceNoActions: true);
            // Count marks a cell drawn as ?, which may get any piece and is skipped. In "3 3 ?"
            // the third cell must not become a 3, since that would complete the row.
            foreach (var ((x, y), desc) in map)
                if (desc.pieceType != Piece.Type.Count) Assert.Equal(desc.pieceType, board.tiles[x, y].piece!.type);
            Assert.Equal(hasLine, board.FindActions(false, out _));
        }
    }

    [Theory]
    [InlineData(Board.TutorialCombat.First, "4 3 1 0 2 3 4", false)]
    [InlineData(Board.TutorialCombat.Second, "# 1 4 0 3 2 #", false)]
    [InlineData(Board.TutorialCombat.UnguidedPvp, "4 3 0 0 1 4 1", false)]
    [InlineData(Board.TutorialCombat.SpecialStory, "1 4 1 0 3 1 4", true)]
    public void The_tutorial_lays_its_own_boards_whoever_the_opponent_is(Board.TutorialCombat combat, string firstRow, bool canDrag)
    {
        var board = new Board(new RandomUtil(new Random(1))) { tutorialCombat = combat };
        // The map of walls stands for an opponent's own board. The expected first rows differ from
        // it, which shows that the tutorial's layout wins.
        board.Init(Board.Read("# # # # # # #"), forceNoActions: true);
        Assert.StartsWith(firstRow, string.Join(' ', board.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        foreach (var tile in board.tiles)
            if (tile.piece is { } piece) Assert.Equal((canDrag, canDrag), (piece.sourceDragAllowed, piece.targetDragAllowed));
        Assert.False(board.FindActions(true, out _));
        Assert.NotNull(board.SuggestSwap());
        // Three of the four boards forbid dragging, so the swap below needs this first.
        board.AllowDragForAllPieces(true);
        Assert.True(board.Swap(board.GetTile(1, 1), 0, 1));
    }

    [Fact]
    public void Between_the_first_two_swaps_of_the_second_tutorial_combat_no_fire_comes()
    {
        var board = new Board(new RandomUtil(new Random(1))) { tutorialCombat = Board.TutorialCombat.Second };
        board.Init(null, true);
        board.AllowDragForAllPieces(true);
        // Each step first looks for fire among 200 new pieces and then makes one swap that counts,
        // so the results belong to zero, one and two committed swaps.
        Assert.Equal([true, false, true], Enumerable.Range(0, 3).Select(_ =>
        {
            bool hasFire = Enumerable.Range(0, 200).Any(_ => board.CreateNewPiece(0, -1, Piece.Type.Count, false, true).type == Piece.Type.RegularFire);
            board.Swap(board.GetTile(3, 3), 1, 0);
            // If the swap rolled back here were counted, the second step would already stand after
            // two swaps and find fire again.
            board.RollbackSwap(); // doesn't count
            board.Swap(board.GetTile(3, 3), 1, 0);
            board.CommitSwap();
            return hasFire;
        }));
    }

    [Fact]
    public void Layers_of_multi_tiles_are_counted_and_go_one_by_one()
    {
        // Three layers on the first tile and one on the second make 4; the wall and the bomb add
        // nothing.
        var board = Boards.Draw("1mmm 2m # 3b");
        Assert.Equal((4u, 4u), (board.initialMultiTileScore, board.currentMultiTileScore));
        // Five rounds are more than the three layers need. The score is unsigned, so taking off a
        // layer too many would wrap to a huge number instead of ending at 0.
        for (int i = 0; i < 5; i++) foreach (var tile in board.tiles) tile.Activate();
        Assert.Equal((4u, 0u), (board.initialMultiTileScore, board.currentMultiTileScore));
        Boards.AssertLooks("1 2 # 3b", board);
    }

    [Theory]
    [InlineData(new[] { Piece.Type.RegularWater }, new[] { 0, 1, 2, 3 })]
    [InlineData(new[] { Piece.Type.RegularLightning, Piece.Type.Count }, new[] { 0, 1, 3, 4 })]
    [InlineData(new[] { Piece.Type.RegularLightning, Piece.Type.RegularEarth, Piece.Type.RegularWater }, new[] { 0, 1 })]
    [InlineData( // all of them: then the first two count
        new[] { Piece.Type.RegularFire, Piece.Type.RegularWind, Piece.Type.RegularLightning, Piece.Type.RegularEarth, Piece.Type.RegularWater },
        new[] { 2, 3, 4 })]
    public void Random_elements_are_equally_likely(Piece.Type[] forbidden, int[] expected)
    {
        var random = new RandomUtil(new Random(1));
        var draws = Enumerable.Range(0, 6000).Select(_ => (int)Piece.GetRandomRegularType(random, forbidden));
        var drawn = draws.CountBy(type => type).OrderBy(pair => pair.Key).ToArray();
        Assert.Equal(expected, drawn.Select(pair => pair.Key));
        // Scales each count by its fair share: with four types left that is 1500 of 6000, and 1350
        // to 1650 pass.
        Assert.All(drawn, pair => Assert.InRange(pair.Value * expected.Length / 6000f, 0.9f, 1.1f));
    }

    [Fact]
    public void Places_in_the_grid()
    {
        // World y grows upwards while rows are counted downwards: height 3 is row 0, and 1.2 is
        // row 2.
        Assert.Equal(new(-3, 3), Board.GridToWorldPosition(0, 0));
        Assert.Equal((1, 2), Board.WorldToGridPosition(new(-2.6f, 1.2f)));
    }
}
