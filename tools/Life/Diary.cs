namespace Quenmara.Tools;

/// <summary>What happened in a life, line by line, and what was wrong with it: each fault once, with how often it came.</summary>
/// <param name="tellsAll">Every press too, not just what came of it.</param>
public sealed class Diary(TextWriter page, TimeProvider time, bool tellsAll)
{
    const int RememberedDeeds = 8;

    readonly DateTimeOffset birth = time.GetUtcNow();
    readonly Dictionary<string, int> faults = [];
    readonly Queue<string> lastDeeds = [];

    public IReadOnlyDictionary<string, int> Faults => faults;

    public double Day => (time.GetUtcNow() - birth).TotalDays;

    public void Write(string line) => page.WriteLine($"day {Day,6:0.00}  {line}");

    /// <summary>A deed that explains a fault, should one follow.</summary>
    public void Remember(string deed)
    {
        lastDeeds.Enqueue(deed);
        if (lastDeeds.Count > RememberedDeeds) lastDeeds.Dequeue();
        if (tellsAll) Write($"   {deed}");
    }

    public void Complain(string fault)
    {
        faults[fault] = faults.GetValueOrDefault(fault) + 1;
        if (faults[fault] == 1) Write($"FAULT  {fault}\n  after  {string.Join("\n         ", lastDeeds)}");
    }

    public void Close()
    {
        Write(faults.Count == 0 ? "no faults" : $"{faults.Count} faults:");
        foreach (var (fault, count) in faults) page.WriteLine($"{count,6} x  {fault}");
    }
}
