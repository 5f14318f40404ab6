/*
 * Plays 3,000 rounds on one board with a fixed seed, and times two things apart: the search for a
 * hint, and the suggested swap with all that falls after it.
 */
using System.Diagnostics;

namespace Quenmara.Tools;

/// <summary>Measures how long the rules of a full board think.</summary>
static class BoardCost
{
    const int Swaps = 3000;

    public static void Print()
    {
        Costs hints = new(), cascades = new();
        var board = new Board(new RandomUtil(new Random(1)));
        board.Init(null, forceNoActions: true);
        for (int i = 0; i < Swaps; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            var hint = board.SuggestSwap();
            hints.Add(begun);
            // Without a hint there is nothing to swap. The search still counts, but the round adds
            // no cascade, so there may be fewer cascades than hints.
            if (hint is not var (dragged, other))
            {
                board.ReplaceChangeablePieces();
                continue;
            }
            begun = Stopwatch.GetTimestamp();
            board.Swap(dragged.tile, other.tile!.x - dragged.tile!.x, other.tile.y - dragged.tile.y);
            while (board.FindActions(false, out _))
            {
                board.CommitSwap();
                board.Fall();
            }
            cascades.Add(begun);
        }
        Console.WriteLine($"{"a hint",-12}{hints}");
        Console.WriteLine($"{"a cascade",-12}{cascades}");
    }
}
