namespace Quenmara.Server;

/// <summary>Something to write, whose outcome somebody waits for.</summary>
abstract class Job
{
    /// <summary>What fails leaves no trace, and the other jobs alone.</summary>
    public abstract void Run(Players players);

    public abstract void Answer();
    public abstract void Fail(Exception e);
}

sealed class Job<T>(Func<Players, T> work) : Job
{
    readonly TaskCompletionSource<T> answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
    T? result;
    Exception? failure;

    public Task<T> Done => answer.Task;

    public override void Run(Players players)
    {
        players.db.Execute($"savepoint job");
        try
        {
            result = work(players);
        }
        catch (Exception e)
        {
            failure = e;
            players.db.Execute($"rollback to job"); // fails in its turn if a full disk has ended the whole transaction
        }
        players.db.Execute($"release job");
    }

    public override void Answer()
    {
        if (failure == null) answer.SetResult(result!);
        else answer.SetException(failure);
    }

    public override void Fail(Exception e) => answer.SetException(failure ?? e);
}
