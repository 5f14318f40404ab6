namespace Quenmara.Engine.Synthesis;

/// <summary>A value that moves in time, written "start value:seconds value:seconds ...".</summary>
public sealed class Curve
{
    readonly float[] times, values;

    public Curve(string text)
    {
        string[][] points = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(point => point.Split(':'))];
        values = [.. points.Select(point => Number(point[0]))];
        times = new float[points.Length];
        for (int i = 1; i < points.Length; i++) times[i] = times[i - 1] + Number(points[i][1]);
    }

    public float Length => times[^1];
    public bool EndsInSilence => values.Length > 1 && values[^1] == 0;

    public float At(float time)
    {
        if (!Find(time, out int next, out float part)) return values[^1];
        return values[next - 1] + (values[next] - values[next - 1]) * part;
    }

    /// <summary>The value of a curve of frequencies, which moves from one to the next evenly to the ear.</summary>
    public float HertzAt(float time)
    {
        if (!Find(time, out int next, out float part)) return values[^1];
        return values[next - 1] * MathF.Pow(values[next] / values[next - 1], part);
    }

    /// <summary>Finds the point that the curve moves to and how much of the way it has gone; false when it stands still for good.</summary>
    bool Find(float time, out int next, out float part)
    {
        next = 0;
        while (next < times.Length && times[next] <= time) next++;
        bool moves = next < times.Length;
        part = moves ? (time - times[next - 1]) / (times[next] - times[next - 1]) : 0;
        return moves;
    }

    static float Number(string text) => float.Parse(text);
}
