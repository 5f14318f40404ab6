using System.Diagnostics;

namespace Quenmara.Tools;

/// <summary>Measures how long the rules of a full board think.</summary>
static class BoardCost
{
    const int Swaps = 3000;

    public static void Print()
    {
        var hints = new List<double>();
        var cascades = new List<double>();
        var board = new Board(new RandomUtil(new Random(1)));
        board.Init(null, forceNoActions: true);
        for (int i = 0; i < Swaps; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            var hint = board.SuggestSwap();
            hints.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            if (hint is not var (dragged, other))
            {
                board.ReplaceChangeablePieces();
                continue;
            }
            begun = Stopwatch.GetTimestamp();
            board.Swap(dragged.tile, other.tile!.x - dragged.tile!.x, other.tile.y - dragged.tile.y);
            while (board.FindActions(false, out _)) Fall(board);
            cascades.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        }
        Print("a hint", hints);
        Print("a cascade", cascades);
    }

    static void Fall(Board board)
    {
        board.CommitSwap();
        board.ApplyInitialGravity();
        do board.ApplyCrossGravity(); while (board.crossGravityTriggered);
    }

    static void Print(string what, List<double> costs)
    {
        costs.Sort();
        Console.WriteLine(FormattableString.Invariant($"{what,-12}{costs[costs.Count / 2],7:0.000} ms {costs[costs.Count * 95 / 100],7:0.000} ms"));
    }
}
