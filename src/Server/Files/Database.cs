using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>
/// The players' file in use. A disk syncs far more rarely than players save, so one writer commits whatever is waiting
/// together, and answers afterwards. Readers see the last commit, and wait for nobody.
/// </summary>
public sealed class Database : IDisposable
{
    const int MostTogether = 1000;

    readonly string file;
    readonly Players writer;
    readonly Thread thread;
    readonly BlockingCollection<Job> jobs = [];
    readonly ConcurrentBag<Players> readers = [];
    bool hasChanged = true;

    public Database(string file, bool isSynced)
    {
        this.file = file;
        writer = new(new(file, SqliteOpenMode.ReadWrite));
        writer.db.Execute($"pragma journal_mode = wal");
        writer.db.Execute(isSynced ? (FormattableString)$"pragma synchronous = full" : $"pragma synchronous = off");
        thread = new(WriteAll) { Name = nameof(Database), IsBackground = true };
        thread.Start();
    }

    /// <summary>It is on the disk when the task is done.</summary>
    public Task<T> Write<T>(Func<Players, T> work)
    {
        var job = new Job<T>(work);
        jobs.Add(job);
        return job.Done;
    }

    public Task Write(Action<Players> work) => Write(players =>
    {
        work(players);
        return true;
    });

    public T Read<T>(Func<Players, T> work)
    {
        if (!readers.TryTake(out var reader)) reader = new(new(file, SqliteOpenMode.ReadOnly));
        try { return work(reader); }
        finally { readers.Add(reader); }
    }

    /// <summary>Whether anything has been written since this was asked last.</summary>
    public bool TakeChanged() => Interlocked.Exchange(ref hasChanged, false);

    void WriteAll()
    {
        var together = new List<Job>();
        foreach (var first in jobs.GetConsumingEnumerable())
        {
            together.Add(first);
            while (together.Count < MostTogether && jobs.TryTake(out var next)) together.Add(next);
            Write(together);
            together.Clear();
        }
    }

    void Write(List<Job> together)
    {
        try
        {
            writer.db.Execute($"begin immediate");
            foreach (var job in together) job.Run(writer);
            writer.db.Execute($"commit");
        }
        catch (Exception e)
        {
            RollBack();
            foreach (var job in together) job.Fail(e);
            return;
        }
        Volatile.Write(ref hasChanged, true);
        foreach (var job in together) job.Answer();
    }

    /// <summary>A full disk has done it already.</summary>
    void RollBack()
    {
        try { writer.db.Execute($"rollback"); }
        catch (SqliteException) { }
    }

    /// <summary>What was asked for is still written.</summary>
    public void Dispose()
    {
        jobs.CompleteAdding();
        thread.Join();
        foreach (var reader in readers) reader.Dispose();
        writer.Dispose();
        jobs.Dispose();
    }
}
