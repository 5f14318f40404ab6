namespace Quenmara.Tools;

/// <summary>The way to the server, on which anything may happen to the next requests.</summary>
public sealed class Road : DelegatingHandler
{
    /// <summary>What happens to a request and its answer; the server answers when it is called.</summary>
    public Func<Func<Task<HttpResponseMessage>>, CancellationToken, Task<HttpResponseMessage>>? accident;

    public Road() : base(new SocketsHttpHandler()) { }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Task<HttpResponseMessage> Arrive() => base.SendAsync(request, cancellationToken);
        return accident?.Invoke(Arrive, cancellationToken) ?? Arrive();
    }
}
