namespace Quenmara;

/// <summary>What a phone offers to its games. Here each is a small local class; a test puts in its own.</summary>
public sealed class Services(ISignIn signIn, Logger log, Stage stage) : IDisposable
{
    public ISignIn signIn = signIn;
    public IAnalytics analytics = new LogAnalytics(log);
    public IAdNetwork ads = new LocalAds(stage);
    public INotifications notifications = new LogNotifications(log);

    public void Dispose() => (signIn as IDisposable)?.Dispose();
}
