using System.Net.NetworkInformation;

namespace Quenmara;

/// <summary>The way to the server, kept for the whole process so that nothing on its way is cut off by a restart in place.</summary>
public sealed class Network : IDisposable
{
    readonly HttpClient http;
    readonly List<Transfer> transfers = [];
    readonly bool isLocal;
    readonly TimeProvider time;
    long ticksAhead;

    public Network(string serverUrl, TimeProvider time, HttpMessageHandler? handler = null)
    {
        this.time = time;
        http = new(handler ?? new SocketsHttpHandler()) { Timeout = Timeout.InfiniteTimeSpan };
        isLocal = new Uri(serverUrl).IsLoopback;
    }

    /// <summary>Whether there is a network at all; a server on this computer needs none.</summary>
    public bool IsReachable => isLocal || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>By the clock of this computer, unless the server has shown that to be wrong.</summary>
    public DateTime ServerTime => time.GetUtcNow().UtcDateTime.AddTicks(ticksAhead);

    public Transfer Post(string url, RequestForm form)
    {
        transfers.RemoveAll(transfer => transfer.IsDone);
        var transfer = new Transfer(http, url, form.Fields, serverTime => ticksAhead = (serverTime - time.GetUtcNow()).Ticks);
        transfers.Add(transfer);
        return transfer;
    }

    public bool IsBusy => transfers.Exists(transfer => !transfer.IsDone);

    /// <summary>Lets what is on its way arrive before the game ends, for a moment at most.</summary>
    public Task Finish(TimeSpan patience) => Task.WhenAny(Task.WhenAll(transfers.Select(transfer => transfer.Done)), Task.Delay(patience));

    public void Dispose() => http.Dispose();
}
