namespace Quenmara.Engine;

/// <summary>
/// All cores, for a piece of work whose steps need nothing of one another. Unlike the framework's own loops it allocates
/// nothing, so that every frame can use it.
/// </summary>
sealed class Crew(Action<int> work) : IThreadPoolWorkItem, IDisposable
{
    readonly ManualResetEventSlim finished = new();
    int left, undone;
    int called; // and haven't come yet: on a busy computer they may be late by many frames

    /// <summary>Does the steps from 0 up to, not including, the number given.</summary>
    public void Do(int steps)
    {
        if (steps == 0) return;
        finished.Reset();
        undone = steps;
        Volatile.Write(ref left, steps); // from here on a helper may take one, also one that comes late from the last time
        while (Volatile.Read(ref called) < Math.Min(steps, Environment.ProcessorCount) - 1) Call();
        Help();
        finished.Wait();
    }

    void Call()
    {
        Interlocked.Increment(ref called);
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    void IThreadPoolWorkItem.Execute()
    {
        Interlocked.Decrement(ref called);
        Help();
    }

    void Help()
    {
        for (int step; (step = Interlocked.Decrement(ref left)) >= 0;)
        {
            work(step);
            if (Interlocked.Decrement(ref undone) == 0) finished.Set();
        }
    }

    public void Dispose() => finished.Dispose();
}
