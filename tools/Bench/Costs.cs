using System.Diagnostics;

namespace Quenmara.Tools;

/// <summary>What the same work cost each time, in milliseconds.</summary>
sealed class Costs(int expected = 0)
{
    readonly List<double> costs = new(expected);

    public int Count => costs.Count;

    public double First => costs[0];

    /// <summary>From a time stamp until now.</summary>
    public void Add(long begun) => costs.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);

    /// <summary>The median, what 95 % keep within, and the worst.</summary>
    public override string ToString()
    {
        double[] sorted = [.. costs.Order()];
        return $"{sorted[sorted.Length / 2],7:0.000} ms {sorted[sorted.Length * 95 / 100],7:0.000} ms {sorted[^1],7:0.000} ms";
    }
}
