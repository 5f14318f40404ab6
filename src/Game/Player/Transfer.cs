using System.Net;

namespace Quenmara;

/// <summary>One form on its way to the server and the answer on its way back. Its owner asks once a frame whether it is done.</summary>
public sealed class Transfer
{
    readonly CancellationTokenSource abort = new();
    readonly Task sending;

    /// <summary>None when no connection came about.</summary>
    public HttpStatusCode? StatusCode { get; private set; }

    public string? Body { get; private set; }

    /// <summary>A server that refuses whoever sends tells its time: perhaps the clock here is wrong.</summary>
    public Transfer(HttpClient http, string url, IEnumerable<KeyValuePair<string, string>> fields, Action<DateTimeOffset> onRefused) =>
        sending = Send(http, url, new FormUrlEncodedContent([.. fields]), onRefused);

    public bool IsDone => sending.IsCompleted;

    /// <summary>Done when the transfer is, well or badly.</summary>
    public Task Done => sending;

    public void Abort() => abort.Cancel();

    public void AbortAfter(TimeSpan time) => abort.CancelAfter(time);

    async Task Send(HttpClient http, string url, HttpContent form, Action<DateTimeOffset> onRefused)
    {
        try
        {
            using var answer = await http.PostAsync(url, form, abort.Token).ConfigureAwait(false);
            Body = answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync(abort.Token).ConfigureAwait(false) : null;
            if (answer is { StatusCode: HttpStatusCode.Unauthorized, Headers.Date: { } serverTime }) onRefused(serverTime);
            StatusCode = answer.StatusCode;
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException)
        {
            StatusCode = null;
        }
    }
}
