/*
 * Runs one loop in the background, which the constructor starts: a round at once, then one after
 * each interval until DisposeAsync ends the waiting. A round collects mail, deletes what is too
 * old, and copies the file if something was written. DisposeAsync lets the loop finish before its
 * own last round, so two rounds never overlap.
 */
namespace Quenmara.Server;

/// <summary>Looks after the players' file at the start, then again and again, and at the end: old things go, and a copy is made.</summary>
public sealed class Caretaker : IAsyncDisposable
{
    static readonly TimeSpan Interval = TimeSpan.FromMinutes(10);

    readonly DatabaseFile file;
    readonly Database database;
    readonly Mail mail;
    readonly Visitors visitors;
    readonly ServerSettings settings;
    readonly ILogger log;
    readonly CancellationTokenSource end = new();
    readonly Task work;

    public Caretaker(DatabaseFile file, Database database, Mail mail, Visitors visitors, ServerSettings settings, ILogger log)
    {
        (this.file, this.database, this.mail, this.visitors, this.settings, this.log) = (file, database, mail, visitors, settings, log);
        // Comes last, because the loop starts at once and uses the fields set above.
        work = Task.Run(Work);
    }

    async Task Work()
    {
        using var timer = new PeriodicTimer(Interval);
        do await LookAfter();
        while (await NextTick(timer));
    }

    /// <summary>
    /// Turns the cancellation into false, so the loop ends normally and awaiting it doesn't throw.
    /// </summary>
    async Task<bool> NextTick(PeriodicTimer timer)
    {
        try { return await timer.WaitForNextTickAsync(end.Token); }
        catch (OperationCanceledException) { return false; }
    }

    async Task LookAfter()
    {
        try
        {
            visitors.ForgetIdle();
            var now = settings.Now;
            uint oldest = DateUtil.DateTimeToDaysExcludingMidnightTicks(now) - Score.Lifetime;
            foreach (var player in database.Read(players => players.NotToldBefore(oldest))) await mail.Collect(player, now); // while everybody's scores are known
            await database.Write(players =>
            {
                players.ForgetScoresBefore(oldest);
                players.ForgetSignInsBefore(DateUtil.DateTimeToSeconds(now) - SignIns.Lifetime);
            });
            // Asked after the deletions, so the copy has them too.
            if (database.TakeChanged()) file.Copy();
        }
        catch (Exception e)
        {
            // Caught within the round, so that one failure doesn't end the loop; the next tick
            // tries again.
            log.LogError("The players' file can't be looked after: {Reason}", e.Message);
        }
    }

    /// <summary>
    /// The database must still take writes when this is called, because the last round needs it.
    /// </summary>
    public async ValueTask DisposeAsync()
    {
        end.Cancel();
        await work;
        await LookAfter();
        end.Dispose();
    }
}
