/*
 * Plays the match-three board inside a real combat screen and compares the pieces of the board
 * with the views that show them. Play sets up a rival and a board, opens the combat and waits for
 * the player's turn; the tests then swap through the BoardHand, drag with the pointer or move a
 * piece directly. WaitForTurn lets a swap and its cascade run out, so positions and counts are
 * compared only when the board is at rest. On the fixed board, lifting the piece at (3, 4) by one
 * row puts four 1s side by side in the fourth row, and several tests rest on that swap.
 */
using System.Numerics;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class MatchThreeCombatTests : CombatTest
{
    /// <summary>Nothing matches here; around the fourth row some swaps do something.</summary>
    const string Calm = """
        0 1 2 3 4 0 1
        2 3 4 0 1 2 3
        4 0 1 2 3 4 0
        1 2 1 4 1 1 2
        3 4 0 1 2 3 4
        0 1 2 3 4 0 1
        2 3b 4 0 1 2 3
        """;

    /// <summary>
    /// A point on tile (0, 0) of the stage. A cell is 100 wide and high, so tile (5, 5) is hit at
    /// corner + (500, 500).
    /// </summary>
    static readonly Vector2 corner = new(124, 364);

    readonly BoardHand hand;

    public MatchThreeCombatTests() => hand = new(run);

    /// <summary>
    /// The tiles are set after the rival is met, since they belong to the opponent, and before the
    /// combat opens and lays out its board. With null the game makes its own.
    /// </summary>
    void Play(string? board)
    {
        CombatScreens.MeetRival(game);
        Rules.opponent!.predefinedTiles = board == null ? null : Board.Read(board);
        OpenCombat();
        WaitForTurn();
    }

    void WaitForTurn()
    {
        host.Frame(); // what was dragged reaches the board
        host.RunUntil(() => hand.IsMyTurn, "the player's turn");
    }

    PieceView View(int x, int y) => Combat.boardTurn.grid.ViewOf(hand.Board.tiles[x, y].piece!);

    /// <summary>
    /// The views are pooled and the unused ones stay in the tree, so only active ones count. The
    /// query runs anew at each use.
    /// </summary>
    IEnumerable<PieceView> ShownViews => Combat.FindAll<PieceView>().Where(view => view.Active);

    [Fact]
    public void However_long_it_is_played_what_shows_is_what_is()
    {
        Play(null);
        Array.Clear(Rules.perElementHandMinionCounts); // nothing is earned, and the minions never come
        // A fixed seed, so that each run makes the same choices.
        var random = new Random(3);
        int views = Combat.FindAll<PieceView>().Count();
        for (int i = 0; i < 120; i++)
        {
            // Each fourth turn, 30 of the 120, swaps a random tile with its right neighbour. Most
            // of that is refused, and in the last column there is no neighbour at all, so the way
            // back is tested as well.
            if (i % 4 > 0) hand.SwapWell();
            else hand.Swap(random.Next(Board.Width), random.Next(Board.Height), 1, 0);
            WaitForTurn();
            host.Run(0.3); // the last bursts end, and what was refused slips back
            foreach (var tile in hand.Board.tiles)
            {
                if (tile.piece is not { } piece) continue;
                var view = Combat.boardTurn.grid.ViewOf(piece);
                Assert.Equal(Board.GridToWorldPosition(tile.x, tile.y), view.At);
                Assert.True(view.Active && view.piece == piece && !piece.isOnItsWay);
            }
            // The loop proves that each piece has its view; the equal counts prove that no view is
            // left over from a piece that is gone.
            Assert.Equal(hand.Board.tiles.Cast<Tile>().Count(tile => tile.HasPiece()), ShownViews.Count());
        }
        Assert.Equal(views, Combat.FindAll<PieceView>().Count()); // the pool has sufficed
    }

    [Fact]
    public void A_screen_that_closes_in_a_cascade_takes_everything_back()
    {
        Play(Calm);
        hand.Swap(3, 4, 0, -1);
        // The screen is left while some view is still short of its target, so there are pieces
        // under way to take back.
        host.RunUntil(() => ShownViews.Any(view => view.At != view.piece.targetPosition), "pieces fall");
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        OpenHub();
        Assert.Empty(ShownViews);
        Assert.Empty(Combat.FindAll<SpecialTile>());
    }

    [Theory]
    [InlineData(0.69f, 0, 5, 5)]      // not far enough
    [InlineData(0.71f, 0, 6, 5)]
    [InlineData(-0.8f, 0, 4, 5)]
    [InlineData(0, 0.8f, 5, 6)]
    [InlineData(0.8f, -0.8f, 6, 5)]   // sideways comes first
    public void How_far_a_hand_must_go(float right, float down, int x, int y)
    {
        Play(Calm);
        var piece = hand.Board.tiles[5, 5].piece!;
        var from = corner + new Vector2(500, 500);
        // The limit lies between 69 and 71 pixels, about 0.7 of a cell. The piece changes its tile
        // at once, even if nothing matches, and the refused swap brings it back without being
        // counted.
        host.Drag(from, from + new Vector2(right, down) * 100, frames: 1);
        Assert.Equal((x, y), (piece.tile!.x, piece.tile.y));
        WaitForTurn();
        Assert.Equal((5, 5), (piece.tile.x, piece.tile.y)); // nothing came of it
        Assert.Equal(0u, Rules.currentMatchThreeSwapCounter);
    }

    [Fact]
    public void A_piece_follows_the_hand_and_its_neighbour_makes_room()
    {
        Play(Calm);
        var from = corner + new Vector2(300, 400);
        host.stage.pointer.Press(from);
        // Half a cell to the right: the view goes from 0 to 0.5, and the 8 pixels down are
        // ignored. Positions count from the middle tile with y upwards, so tile (3, 4) is at (0,
        // -1). Letting go where it began sends both pieces home.
        host.stage.pointer.Move(from + new Vector2(50, 8));
        Frames(20);
        Assert.Equal(new(0.5f, -1), View(3, 4).At);
        Assert.InRange(View(4, 4).At.X, 0.6f, 0.7f);
        host.stage.pointer.Release(from);
        Frames(30);
        Assert.Equal((new(0, -1), new(1, -1)), (View(3, 4).At, View(4, 4).At));
    }

    [Fact]
    public void A_blocked_piece_stays()
    {
        Play(Calm);
        // This is the piece marked b in the bottom row. Two frames later there is no swap and the
        // turn is still the player's.
        hand.Swap(1, 6, 1, 0);
        Frames(2);
        Assert.True(hand.IsMyTurn);
        Assert.False(hand.Board.IsPlayerSwap());
    }

    [Theory]
    [InlineData(1, 0, 1, 6)]     // sideways 0.094 s a cell
    [InlineData(0, 1, 1, 8)]     // down 0.133 s
    [InlineData(0, 3, 1, 24)]
    [InlineData(0, 3, 1.3f, 19)]
    public void How_long_a_way_takes(int x, int y, float speed, int frames)
    {
        Play(Calm);
        var tile = hand.Board.tiles[2, 2];
        var view = View(2, 2);
        // The piece is moved on the board only, and the view is then sent after it and updated by
        // hand. At 60 frames a second, 0.094 s is 5.6 frames, so 6, and three cells down take 24.
        // At a speed of 1.3 that is 18.5, so 19.
        tile.piece!.Move(hand.Board.tiles[2 + x, 2 + y]);
        view.speedModifier = speed;
        view.SetOut(falls: x == 0);
        int taken = 0;
        for (; !view.IsFinished(); taken++)
        {
            host.Frame();
            view.OnUpdate();
        }
        Assert.Equal(frames, taken);
        Assert.Equal(view.piece.targetPosition, view.At);
    }

    [Fact]
    public void A_hint_comes_after_five_seconds_and_goes_with_the_swap()
    {
        Play(Calm);
        host.Run(4.9);
        Assert.False(Combat.boardTurn.grid.pointer.Active);
        host.Run(0.2);
        Assert.True(Combat.boardTurn.grid.pointer.Active);
        // The hint points at tile (3, 4), the piece that makes the four when it goes up.
        Assert.Equal(new(0, -1), Combat.boardTurn.grid.pointer.At);
        hand.Swap(3, 4, 0, -1);
        WaitForTurn();
        Assert.False(Combat.boardTurn.grid.pointer.Active);
        Assert.InRange(Rules.currentMatchThreeScore, 4u, uint.MaxValue);
    }

    [Fact]
    public void Layers_and_chains_go_with_their_pictures()
    {
        // The layers add up to 6: two at (2, 3), one at (4, 3) and three at (4, 2). The match runs
        // through the first two and takes one from each, so Multi2 becomes Multi1 and the old
        // Multi1 goes. The three layers above and both chains lie outside it and stay.
        Play(Calm.Replace("1 2 1 4 1 1 2", "1 2b 1mm 4 1m 1 2").Replace("4 0 1 2 3 4 0", "4 0 1 2 3mmm 4 0"));
        Assert.Equal(["Blocked", "Blocked", "Multi1", "Multi2", "Multi3"], Pictures());
        hand.Swap(3, 4, 0, -1);
        host.RunUntil(() => hand.Board.currentMultiTileScore < 6, "layers go");
        host.Frame();
        Assert.Equal(["Blocked", "Blocked", "Multi1", "Multi3"], Pictures());

        IEnumerable<string> Pictures() =>
            Combat.FindAll<SpecialTile>().Select(tile => tile.PictureName!["UI3/MatchThree".Length..^"Tile".Length]).Order(StringComparer.Ordinal);
    }

    [Fact]
    public void Names_of_pictures()
    {
        // The numbers lie at the edges of runs of five: water ends those at 4, 14 and 19, fire
        // begins one at 5, and the bomb follows at 20.
        string[] names = ["RegularWater", "StripedHorizontalFire", "StripedVerticalWater", "WrappedWater", "ColorBomb"];
        Assert.Equal(names, new[] { 4, 5, 14, 19, 20 }.Select(type => PieceView.GetSpriteName((Piece.Type)type)));
    }
}
