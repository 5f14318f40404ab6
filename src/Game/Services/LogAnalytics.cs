namespace Quenmara;

/// <summary>Events go to this computer's log and nowhere else.</summary>
public sealed class LogAnalytics(Logger log) : IAnalytics
{
    public void LogEvent(string name, params (string Name, object Value)[] parameters) =>
        log.Log($"[Event] {name} {string.Join(", ", parameters.Select(p => $"{p.Name} = {p.Value}"))}");

    public void FetchDeferredLink(Action<string?> answer) => answer(null);
}
